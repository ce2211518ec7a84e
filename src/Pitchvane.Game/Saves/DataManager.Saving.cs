namespace Pitchvane.Game;

/// <summary>Saving a career: everything or nothing.</summary>
public static partial class DataManager
{
    public const int SAVE_VERSION = 3;

    /// <summary>The day from which the career would go on, should the game end now.</summary>
    public static DateTime LastSaved { get; private set; }

    /// <summary>
    /// Saves into the slot's other folder. Throws when anything could not be written; the save before it stays good. A new career
    /// replaces all that the slot held before, once it is safe itself.
    /// </summary>
    public static void SaveGame()
    {
        var folderBefore = GlobalFilePath;
        var isNew = folderBefore == SaveFolders.Root;
        var number = SaveFolders.GetOther(SaveFolders.GetLast(currentSaveSlot));
        try
        {
            GlobalFilePath = SaveFolders.Draft;
            Files.DeleteFolder(GlobalFilePath);
            WriteCareer();
            SaveVersion.Write(GlobalFilePath, SAVE_VERSION);
            SaveSeal.Write(GlobalFilePath);
            Files.ReplaceFolder(SaveFolders.Get(currentSaveSlot, number), GlobalFilePath);
            GlobalFilePath = SaveFolders.Get(currentSaveSlot, number);
            if (isNew) ForgetCareerBefore();
            TakeNote(number);
        }
        catch (Exception e)
        {
            GlobalFilePath = folderBefore;
            Log.Error("Save Failed");
            Drop(SaveFolders.Draft);
            throw new IOException("Game save failed due to: " + e.Message, e);
        }
        LastSaved = DateManager.gameDate;
        if (isNew) Drop(SaveFolders.Get(currentSaveSlot, SaveFolders.GetOther(number)));
    }

    /// <summary>The same for those who have to say why it failed.</summary>
    public static bool TrySave(out string? error)
    {
        try
        {
            SaveGame();
            error = null;
        }
        catch (IOException e)
        {
            Log.Error(e.ToString());
            error = e.Message;
        }
        return error is null;
    }

    /// <summary>What nobody needs any more must not fill the disk; that it does is no reason to fail.</summary>
    private static void Drop(string folder)
    {
        if (Files.Try(() => Files.DeleteFolder(folder)) is { } error) Log.Warning(error);
    }

    private static void WriteCareer()
    {
        var user = CurrentUser ?? throw new InvalidOperationException("there is no career");
        user.lastSaveDate = DateManager.gameDate.ToString("dddd d MMMM yyyy", DateCulture);
        WritePlayers(GlobalFilePath + playersBinary);
        WriteClubs(GlobalFilePath + clubsBinary);
        WriteStaff(GlobalFilePath + staffBinary);
        FixtureManager.SaveFixtureListBinary(GlobalFilePath + SaveFolders.FixtureFile);
        RecordFile.Write(GlobalFilePath + PVXUser.userBinary, [user]);
        var isWhole = StaffTransferMarket.Save() && TransferMarket.Save() && MailManager.Save() && TickerTapeList.Save() && PointsAdjustments.Save();
        if (!isWhole) throw new IOException("a file could not be written");
    }

    /// <summary>Tells the title what the slot holds, and last of all where the good save lies.</summary>
    private static void TakeNote(int number)
    {
        if (currentSaveSlot is 1 or 2)
        {
            Settings.SetString(currentSaveSlot == 1 ? localSaveClubPref : localSaveClubPref2, MyClub?._clubName ?? "");
            Settings.SetString(currentSaveSlot == 1 ? localSaveGameDatePref : localSaveGameDatePref2, DateManager.gameDate.ToString("M/d/yyyy", DateCulture));
            Settings.SetString(localSaveBadgePref + currentSaveSlot, DescribeBadge());
        }
        CarriedValues.Forget();
        SaveFolders.SetLast(currentSaveSlot, number);
        if (NotificationPopUp.s_lossForced || GameController.HasPlayedMyMatch) Settings.SetInt(GameController.ForceLossKey, 0); // this save knows how it ended
        if (!Settings.Save())
        {
            Settings.Reload();
            throw new IOException("the settings could not be written");
        }
        NotificationPopUp.s_lossForced = false;
    }

    /// <summary>Number and colours, so that the title can draw the badge without loading a club.</summary>
    private static string DescribeBadge() => MyClub is not { } club ? ""
        : $"{(club.IsCustomClub() ? CurrentUser!._clubBadge : club._clubID)} {club._color1} {club._color2}";
}
