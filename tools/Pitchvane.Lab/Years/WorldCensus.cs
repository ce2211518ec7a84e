namespace Pitchvane.Lab;

/// <summary>Who is there on 1 September, when squads and staff are complete. Years are compared by it.</summary>
public sealed record WorldCensus(WorldCensus.Sizes Squad, int EmptyKeyRoles, WorldCensus.Numbers Drift)
{
    private static readonly StaffType[] keyRoles = [StaffType.Manager, StaffType.HeadCoach, StaffType.AcademyManager];

    public static WorldCensus Take()
    {
        var players = DataManager.Players.FindAll(x => x.IsProfessional);
        // Whom the user lacks is his own affair.
        var others = DataManager.Clubs.FindAll(x =>
            x != GameController.Instance!._myClub && x._clubID != TransferMarket.YouthPoolClubID);
        return new(MeasureSquads(), others.Sum(CountEmptyPosts), new(
            players.Count(x => x._overall >= 80),
            players.Count(x => x.GetAge() >= 35),
            players.Count(x => x.IsFreeAgent),
            others.Count(x => x._squadController._allPlayers.Count(y => y._position == PlayingPosition.GK) <= 1),
            players.Count(x => x.GetAge() == 18),
            players.Count(x => x._position == PlayingPosition.LB)));
    }

    /// <summary>Of clubs that play in a league.</summary>
    public static Sizes MeasureSquads()
    {
        var sizes = DataManager.Clubs.Where(x => x._currentLeague != null)
            .Select(x => x._squadController.GetPlayerCount()).Order().ToList();
        return new(sizes[0], sizes[sizes.Count / 2], sizes[^1]);
    }

    /// <summary>One assistant is enough, whichever of the two posts he holds.</summary>
    private static int CountEmptyPosts(Club club) =>
        keyRoles.Count(role => !Staff.IsReal(club._staffController._allStaff[(int)role]))
        + (Staff.IsReal(club._staffController.GetAssistantManager()) ? 0 : 1);

    public sealed record Sizes(int least, int median, int most);

    public sealed record Numbers(int rated80, int over35, int free, int oneKeeper, int aged18, int leftBacks);
}
