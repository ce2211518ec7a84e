namespace Pitchvane.Game;

public static partial class DateManager
{
    /// <summary>Ends today: everything that changes overnight, in this order.</summary>
    public static void AdvanceDate()
    {
        var user = DataManager.CurrentUser;
        user?.diary.Advance(gameDate.Day, lastDayOfMonth: gameDate.AddDays(1).Day == 1);
        gameDate = gameDate.AddDays(1);
        dayIndex++;
        if (gameDate is { Month: startMonth, Day: startDay })
        {
            dayIndex = 1;
            fixtureWeekOne = FindFixtureWeekOne(gameDate.Year);
        }
        DateChanged?.Invoke();
        MailManager.AdvanceDate(1);
        TickerTapeList.AdvanceDay();
        JobManager.UpdateJobs();
        TransferMarket.DailyUpdate();
        StaffTransferMarket.DailyUpdate();
        ConstructionController.UpdateConstruction();
        user?.UpdateRetraining();
        user?.AdvanceLoanOffers(1);
        user?.userMessageData.DailyUpdate();
        MoraleManager.AdvanceDay();
        SocialMediaNews.AdvanceDay();
        if (MyClub is { } myClub) AdvanceMyClub(myClub);
    }

    private static void AdvanceMyClub(Club club)
    {
        club._financeController.CheckForAndHandleAdministration();
        club._squadController.CheckForAndWarnAboutEndingContracts();
        club._staffController.CheckForAndWarnAboutEndingContracts(gameDate);
        club._financeController.CheckSponsorshipRenewals();
        club._financeController.UpdateStadiumAdvertoserEmails();
        club.CheckDailyMessage();
        DataManager.CurrentUser?.CheckForAndHandleOverdraftExpiry();
    }
}
