namespace Pitchvane.Game;

/// <summary>After a load: back to work.</summary>
public static partial class DataManager
{
    /// <summary>The user comes back to his office.</summary>
    public static void OpenCareer()
    {
        GameController.Create();
        if (LastLoad == LoadResult.EarlierSave) LeaveDamagedSave();
        Aftermath.Recall();
        CaretakersTactics.Recall();
        MoodAtPost.Recall();
        SocialMediaNews.Recall();
        JobManager.Recall();
        CurrentUser?.TakeUnpaidRewards();
        CurrentUser?.RememberBadges();
        if (CurrentUser is { IsOutOfWork: true }) GameController.Instance?.WatchVacancies(); // the next new one is news
        if (CurrentUser is not { IsOutOfWork: false }) return;
        CheckCurrentLoanPlayers();
        TransferMarket.EndBrokenTalks();
        StaffTransferMarket.EndBrokenTalks();
        PVXNotificationManager.CheckNotificationPrompts(currentSaveSlot);
        PVXNotificationManager.SetUpReturnNotifications(currentSaveSlot);
    }

    /// <summary>From now on the save that was opened is the slot's last one, and the title tells of it.</summary>
    private static void LeaveDamagedSave()
    {
        SaveFolders.SetLast(currentSaveSlot, GlobalFilePath == SaveFolders.Get(currentSaveSlot, 1) ? 1 : 2);
        SlotNote.OfNow().Write(currentSaveSlot);
        Settings.Save();
    }

    /// <summary>The user hears how his lent players do.</summary>
    public static void CheckCurrentLoanPlayers()
    {
        if (CurrentUser is not { } user || MyClub is not { } club) return;
        foreach (var player in club._squadController._loanedOut) user.LoanOutPlayer(player);
    }
}
