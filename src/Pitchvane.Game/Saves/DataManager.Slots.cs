namespace Pitchvane.Game;

/// <summary>Careers on disk: which slots hold one, and the ways into it and out again.</summary>
public static partial class DataManager
{
    public const int SAVE_SLOTS = 2;
    public const string localSaveClubPref = "LocalSaveClub";
    public const string localSaveClubPref2 = "LocalSaveClub2";
    public const string localSaveGameDatePref = "LocalSaveGameDate";
    public const string localSaveGameDatePref2 = "LocalSaveGameDate2";
    public const string localSaveBadgePref = "LocalSaveBadge";

    /// <summary>The window stands wide; upright otherwise.</summary>
    public static bool Landscape => !Ui.IsUpright;

    /// <summary>The key of what the loader is busy with, for the loading screen; nothing when it is idle.</summary>
    public static Phrase ProgressText { get; set; }

    /// <summary>1 or 2.</summary>
    public static int currentSaveSlot = 1;

    /// <summary>From the title into a slot's career, or into a new one when the slot is free.</summary>
    public static void PostLogin(bool loadLocal, int saveVersion, int saveSlot, int dataSet)
    {
        if (Settings.GetInt(CopiedKey) != 1) SetDataSet(dataSet);
        WorldLoader.Start(LoadData1(loadLocal, saveVersion, saveSlot));
    }

    public static int GetSaveVersion(int slot) => slot is 1 or 2 ? Settings.GetInt("SaveVersion" + slot, SAVE_VERSION) : SAVE_VERSION;

    /// <summary>Says when the slot's last career was saved.</summary>
    public static void DoesLocalSaveExist(int slot, Action<int, DateTime> exists, Action<int> notFound)
    {
        var last = SaveFolders.GetLast(slot);
        if (!SaveFolders.HoldsCareer(slot, last)) last = SaveFolders.GetOther(last);
        if (SaveFolders.HoldsCareer(slot, last)) exists(slot, SaveFolders.GetTime(slot, last));
        else notFound(slot);
    }

    public static void DoesLocalBinarySaveExist(int slot, Action<int> exists, Action<int> notFound) =>
        DoesLocalSaveExist(slot, (found, _) => exists(found), notFound);

    /// <summary>Offers a new career in place of one that cannot be read.</summary>
    public static void RestartLoadProcess() => PanelManager.Get<SelectDataSetPanel>()?.Show(currentSaveSlot);

    /// <summary>Turns the window, now and at every start.</summary>
    public static void SwitchOrientation(bool landscape)
    {
        WindowShape.Turn(upright: !landscape);
        Settings.SetInt("Orientation", landscape ? 0 : 1);
        Settings.Save();
    }
}
