namespace Pitchvane.Game;

/// <summary>Careers on disk: which slots hold one, and the ways into it and out again.</summary>
public static partial class DataManager
{
    public const int SAVE_SLOTS = 2;
    public const string localSaveClubPref = "LocalSaveClub";
    public const string localSaveClubPref2 = "LocalSaveClub2";
    public const string localSaveGameDatePref = "LocalSaveGameDate";
    public const string localSaveGameDatePref2 = "LocalSaveGameDate2";

    /// <summary>The window stands wide; upright otherwise.</summary>
    public static bool Landscape { get; private set; } = true;

    /// <summary>The key of what the loader is busy with, for the loading screen; nothing when it is idle.</summary>
    public static string ProgressText { get; set; } = "";

    /// <summary>1 or 2.</summary>
    public static int currentSaveSlot = 1;

    [NotYet("loads a career, or a new world when the slot is free")]
    public static void PostLogin(bool loadLocal, int saveVersion, int saveSlot, int dataSet)
    {
        currentSaveSlot = saveSlot;
        OpenDataSet(dataSet);
        CurrentUser = new PVXUser();
        Scenes.Load(SceneName.UserCreation);
    }

    [NotYet("the version of a slot's save")]
    public static int GetSaveVersion(int slot) => 1;

    [NotYet("looks for a slot's save")]
    public static void DoesLocalSaveExist(int slot, Action<int, DateTime> exists, Action<int> notFound)
    {
        if (Settings.Has(slot == 1 ? localSaveGameDatePref : localSaveGameDatePref2)) exists(slot, new DateTime(2026, 3, 12));
        else notFound(slot);
    }

    [NotYet("offers a new career in place of one that cannot be read")]
    public static void RestartLoadProcess() => PanelManager.Get<SelectDataSetPanel>()?.Show(currentSaveSlot);

    /// <summary>Turns the window, now and at every start.</summary>
    public static void SwitchOrientation(bool landscape)
    {
        Landscape = landscape;
        WindowShape.Turn(upright: !landscape);
        Settings.SetInt("Orientation", landscape ? 0 : 1);
        Settings.Save();
    }

    [NotYet("empties a slot, keeping what the user takes along")]
    public static void Restart(bool backUpRep, int saveSlot) { }

    /// <summary>Throws when the save failed; the one before it stays good.</summary>
    [NotYet("saves the career")]
    public static void SaveGame() { }
}
