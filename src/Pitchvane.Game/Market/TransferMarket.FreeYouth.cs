namespace Pitchvane.Game;

public static partial class TransferMarket
{
    /// <summary>An academy that plays nowhere: its youngsters wait there for a club.</summary>
    public const int YouthPoolClubID = 159;

    private const int fewProspects = 8, fullSquad = 36;

    /// <summary>When a window has closed, free youngsters go to clubs with room for prospects; the user chooses for himself.</summary>
    public static void DistributeFreeYouth()
    {
        var players = DataManager.Players.FindAll(x => x._clubID == YouthPoolClubID && x.GetAge() <= 22 && !x.IsOnLoan()
            && !openPlayerBids.ContainsKey(x._pID));
        var clubs = DataManager.Clubs.FindAll(x => x != MyClub && x.GetStaffMember(StaffType.U23Manager) != null
            && x._squadController.GetProspectPlayers().Count < fewProspects && x._financeController.GetRemainingWageBudget(true) > 0);
        Utils.Shuffle(clubs);
        var turn = 0;
        foreach (var player in players)
        {
            if (clubs.Count == 0) return;
            var club = clubs[turn];
            club._squadController.Hire(player, player.GetWageEstimateForClub(club, false), 0, -1, -1);
            if (club._financeController.GetRemainingWageBudget(true) < 0 || club._squadController.GetPlayerCount() > fullSquad)
                clubs.RemoveAt(turn);
            if (++turn >= clubs.Count) turn = 0;
        }
    }
}
