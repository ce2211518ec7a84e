using static Pitchvane.Game.Mishaps;

namespace Pitchvane.Game;

public static partial class DateManager
{
    /// <summary>Ends today: everything that changes overnight, in this order. Whatever breaks, the next day comes.</summary>
    public static void AdvanceDate()
    {
        var user = DataManager.CurrentUser;
        Try(Visitor.WriteDownNewsOfToday);
        Try(() => user?.diary.Advance(gameDate.Day, lastDayOfMonth: gameDate.AddDays(1).Day == 1));
        gameDate = gameDate.AddDays(1);
        dayIndex++;
        if (gameDate is { Month: startMonth, Day: startDay })
        {
            dayIndex = 1;
            fixtureWeekOne = FindFixtureWeekOne(gameDate.Year);
        }
        Try(() => DateChanged?.Invoke());
        Try(() => MailManager.AdvanceDate(1));
        Try(TickerTapeList.AdvanceDay);
        Try(JobManager.UpdateJobs);
        Try(TransferMarket.DailyUpdate);
        Try(StaffTransferMarket.DailyUpdate);
        Try(ConstructionController.UpdateConstruction);
        Try(() => user?.UpdateRetraining());
        Try(() => user?.AdvanceLoanOffers(1));
        Try(() => user?.userMessageData.DailyUpdate());
        Try(MoraleManager.AdvanceDay);
        Try(SocialMediaNews.AdvanceDay);
        if (MyClub is { } myClub) AdvanceMyClub(myClub);
        Try(TickerTapeList.HaltForWhoeverWaits);
    }

    private static void AdvanceMyClub(Club club)
    {
        Try(club._financeController.CheckForAndHandleAdministration);
        Try(club._squadController.CheckForAndWarnAboutEndingContracts);
        Try(() => club._staffController.CheckForAndWarnAboutEndingContracts(gameDate));
        Try(club._staffController.SeeToEmptyPosts);
        Try(club._financeController.CheckSponsorshipRenewals);
        Try(club._financeController.UpdateStadiumAdvertoserEmails);
        Try(club.CheckDailyMessage);
        Try(() => DataManager.CurrentUser?.CheckForAndHandleOverdraftExpiry());
    }
}
