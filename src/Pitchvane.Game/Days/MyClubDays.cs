using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the calendar brings the user's club, and whom it lets speak.</summary>
internal static class MyClubDays
{
    private static Phrase Okay => "ButtonOkay";

    private static bool InBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    public static void AskForSeasonTicketPrice(Club club)
    {
        if (club.GetStaffMember(StaffType.CommercialManager) is { } manager)
            MailManager.AddMail(Mail.MailType.SetSeasonTicketPrice, manager._name, 7, 0, Mail.DecideNow);
    }

    /// <summary>Whoever has come since the older ones left got two new years on his first day.</summary>
    public static void TakeInYouth()
    {
        var isNew = DataManager.CurrentUser?.GetTimeInCurrentJob() <= 15;
        if (isNew && Array.Exists(YouthManager.secondYearScholars, x => x is not null)) return;
        YouthManager.GenerateNewYouthAtStartOfSeason();
        GameController.saveAtEndOfDay = true;
    }

    public static void RemindChairmanOfBudget(Club club)
    {
        if (DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman })
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.AdvisorBudgetDeadline, null, Okay);
    }

    public static void AskToShare(Club club)
    {
        if (club._leagueRank <= 6 && Platform.Sharing.IsAvailable)
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.ShareRequest, null, Okay);
    }

    public static void InviteToCommunity(Club club)
    {
        if (club._leagueRank <= 12 && GameReplies.HasPages)
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.CommunityJoin, "Decline", null);
    }

    /// <summary>The worse its money, the likelier a club is sold; it happens once in a job.</summary>
    public static void SeeWhetherClubIsSold(Club club)
    {
        if (DataManager.CurrentUser is not { playingAnyClubMode: false, userMessageData.BoardTakenOver: false } user) return;
        if (user.userRole == PVXUser.UserRole.Chairman || club.IsCustomClub()) return;
        if (Rng.Next(1f, 380f) < club._financeController._financialHealth * 1.5f) club.SetupNewBoard();
    }

    public static void PayUser()
    {
        if (DataManager.CurrentUser?.GetMonthlyWage() > 0) RewardsList.NewReward(Reward.RewardType.MonthlyWage, 0);
    }

    public static void ShowSeasonAwards(Club club)
    {
        club._currentLeague?.GetBestOfLeagueWinners(out _, out _, out _, out _);
        SeasonAwards.Announce();
        GameController.Instance?.HaltAdvance();
    }

    /// <summary>Whoever picks the side hears it from his assistant.</summary>
    public static void PointToLoans(Club club)
    {
        var speaker = club.GetStaffMember(InBoardroom ? StaffType.Manager : StaffType.AssistantManager1);
        if (speaker != null && club._squadController.GetNumLoanedPlayers() > 0)
            PanelManager.ShowTickerTapeMessage(speaker, TickerTapePanelType.LoanWatch, null, Okay);
    }

    public static void SendYearsAccounts() =>
        MailManager.AddMail(Mail.MailType.EndOfYearFinance, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention);

    /// <summary>A good coach of the second team finds somebody more often; in June nobody can sign.</summary>
    public static void HearU23Manager(Club club)
    {
        if (DataManager.CurrentUser is not { recievePlayerRecommendations: true } || DateManager.gameDate.Month == 6) return;
        if (club.GetStaffMember(StaffType.U23Manager) is not { } coach) return;
        if (DateManager.dayIndex % Math.Max(8, club.GetClubRating() - coach.GetRating() + 14) == 0)
            TransferMarket.FindU23PlayerToRecommend(TransferMarket.IsOpen());
    }

    public static void ReportOnSquad(Club club)
    {
        if (InBoardroom)
            PanelManager.ShowTickerTapeMessage(club.GetStaffMember(StaffType.Manager), TickerTapePanelType.ManagersSquadReport,
                Okay, "Squad Report");
    }
}
