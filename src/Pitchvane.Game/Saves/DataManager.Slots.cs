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

    /// <summary>When the settings were lost, the career itself says what the title has to know of it.</summary>
    public static void RecallNote(int slot)
    {
        var folder = SaveFolders.Get(slot, SaveFolders.GetLast(slot));
        if (Settings.Has(localSaveBadgePref + slot) || !Files.FolderExists(folder)) return;
        try
        {
            var version = SaveVersion.Read(folder);
            var user = PVXUser.Read(Files.ReadBytes(folder + PVXUser.userBinary), version);
            List<Club> clubs = [];
            LongWork.Finish(RecordFile.Read(folder + clubsBinary, version, clubs));
            SlotNote.Of(clubs.Find(x => x._clubID == user._club), user._gameDate).Write(slot);
        }
        catch (Exception e) // whatever is wrong with the save, loading it will tell
        {
            Log.Warning($"Slot {slot} says nothing: {e.Message}");
        }
    }

    /// <summary>For the settings: so much that the title can draw badge, cloth and ground without loading a career.</summary>
    private readonly record struct SlotNote(string Club, string GameDate, string Badge, string Ground)
    {
        public static SlotNote OfNow() => Of(MyClub, DateManager.gameDate.ToString("M/d/yyyy", DateCulture));

        public static SlotNote Of(Club? club, string gameDate) => new(club?._clubName ?? "", gameDate,
            club is null ? "" : $"{club.GetBadge()} {club._color1} {club._color2} {club._kitStyle}",
            club is null ? "" : $"{club.GetStadiumTier()} {club.GetSeatingTier()} {club._facilitiesLevel} {club._youthLevel} "
                + $"{club._trainingLevel} {club._fitnessLevel} {club._medicalLevel}");

        public void Write(int slot)
        {
            Settings.SetString(slot == 1 ? localSaveClubPref : localSaveClubPref2, Club);
            Settings.SetString(slot == 1 ? localSaveGameDatePref : localSaveGameDatePref2, GameDate);
            Settings.SetString(localSaveBadgePref + slot, Badge);
            Settings.SetString(localSaveGroundPref + slot, Ground);
        }
    }
}
