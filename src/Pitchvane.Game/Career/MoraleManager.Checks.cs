using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Who speaks up about the mood.</summary>
public static partial class MoraleManager
{
    private const int weeksBetweenSquadTalks = 12, weeksBetweenManagerTalks = 9, matchesToSingAbout = 3;

    /// <summary>Before that nobody knows a new manager's ways, nor he those of his players.</summary>
    private const int daysToSettle = 14;

    public static void PostMoraleUpdateChecks()
    {
        CheckAverageSquadMorale(MyClub);
        CheckManagerMorale(MyClub);
    }

    public static void CheckAverageSquadMorale(Club? myClub)
    {
        if (myClub == null || DataManager.UserMsgData() is not { } story || DateManager.gameDate.Month is 6 or 7) return;
        var week = DateManager.GetWeek();
        if (story.LastSquadMoraleMessage != 0 && week < story.LastSquadMoraleMessage + weeksBetweenSquadTalks) return;
        if (myClub._squadController._allPlayers.Count == 0 || myClub._squadController.GetSquadMorale() is >= 50 and <= 80) return;
        if (InBoardroom && myClub.GetStaffMember(StaffType.Manager)?.GetTimeInJob() < daysToSettle) return;
        if (!FixtureManager.AnyRemainingSeasonFixturesForClub(myClub._clubID)
            && !FixtureManager.MatchPlayedInLastXDaysForClub(7, myClub._clubID)) return;
        var isHappy = myClub._squadController.GetSquadMorale() > 80;
        if (isHappy && !HasReasonToSing(myClub)) return;
        if (!isHappy && !HasRoomTomorrow(DiaryEvent.squadMoraleCamp)) return;

        story.LastSquadMoraleMessage = week;
        if (isHappy)
            PanelManager.ShowTickerTapeMessage(myClub.GetAssistantManager(),
                TickerTapePanelType.SquadMoraleHigh, "ButtonOkay", "View Squad", 1);
        else
            PanelManager.ShowTickerTapeMessage(myClub.GetManagerOrAssistant(),
                TickerTapePanelType.ManagerRequestMoraleCamp, "BtnNo", "BtnYes", 1,
                new Amount(StoreManager.GetBasePrice(StoreManager.PurchaseID.MoraleCamp)));
    }

    /// <summary>A night out lifts any squad, but nobody boasts of it at the bottom of the table, nor after a month without a win.</summary>
    private static bool HasReasonToSing(Club club) => club.GetRankDifference() <= 0
        && (club._leagueInfo.played == 0
            || FixtureManager.GetResults(club._clubID).Take(matchesToSingAbout).Any(x => x.GetWinner() == club));

    public static void CheckManagerMorale(Club? myClub)
    {
        if (myClub?.GetStaffMember(StaffType.Manager) is not { IsCaretaker: false, morale: < unhappyManager } manager
            || !InBoardroom || manager.GetTimeInJob() < daysToSettle) return;
        if (DataManager.UserMsgData() is not { } story
            || DateManager.GetWeek() < story.LastManagerMoraleMessage + weeksBetweenManagerTalks
            || !HasRoomTomorrow(DiaryEvent.managerAwayTrip)) return;
        PanelManager.ShowTickerTapeMessage(myClub.GetAssistantManager(), TickerTapePanelType.ManagerMoraleLow, "BtnNo",
            "BtnYes", 1, new Amount(StoreManager.GetBasePrice(StoreManager.PurchaseID.ManagerAwayTrip)));
        story.LastManagerMoraleMessage = DateManager.GetWeek();
    }

    private static bool HasRoomTomorrow(DiaryEvent trip) => DataManager.CurrentUser!.diary.HasRoomTomorrow(trip);

    /// <summary>Whoever wants to leave asks to be put up for sale, unless he is already, or the club can't sell him.</summary>
    public static void SeasonPlayerMoraleChecks()
    {
        foreach (var player in MyClub?._squadController._allPlayers ?? [])
            if (player._morale < 25 && player._squadStatus != SquadStatus.Prospects && player.IsPoachable())
                PanelManager.ShowTickerTapeMessage(player, TickerTapePanelType.PlayerUnhappy, "Refuse", "AGREE");
    }
}
