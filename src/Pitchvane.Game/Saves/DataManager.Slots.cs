namespace Pitchvane.Game;

/// <summary>Careers on disk: which slots hold one.</summary>
public static partial class DataManager
{
    public const int SAVE_SLOTS = 2;
    public const string localSaveClubPref = "LocalSaveClub";
    public const string localSaveClubPref2 = "LocalSaveClub2";
    public const string localSaveGameDatePref = "LocalSaveGameDate";
    public const string localSaveGameDatePref2 = "LocalSaveGameDate2";
    public const string localSaveBadgePref = "LocalSaveBadge";
    public const string localSaveGroundPref = "LocalSaveGround";

    /// <summary>The key of what the loader is busy with, for the loading screen; nothing when it is idle.</summary>
    public static Phrase ProgressText { get; set; }

    /// <summary>1 or 2.</summary>
    public static int currentSaveSlot = 1;

    public static int GetSaveVersion(int slot) => SaveVersion.Read(SaveFolders.Get(slot, SaveFolders.GetLast(slot)));

    /// <summary>Says when the slot's last career was saved.</summary>
    public static void DoesLocalSaveExist(int slot, Action<int, DateTime> exists, Action<int> notFound)
    {
        var last = SaveFolders.GetLast(slot);
        if (!SaveFolders.HoldsCareer(slot, last)) last = SaveFolders.GetOther(last);
        if (SaveFolders.HoldsCareer(slot, last)) exists(slot, SaveFolders.GetTime(slot, last));
        else notFound(slot);
    }
}
