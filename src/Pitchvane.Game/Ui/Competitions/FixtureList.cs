namespace Pitchvane.Game;

/// <summary>The matches of a competition, a month or a club, in the order in which they are read.</summary>
public static class FixtureList
{
    /// <summary>A line of the list: a match, or the name of the round that begins.</summary>
    public sealed record Line(Fixture? Fixture, string Round = "");

    /// <param name="leagueID">Empty for every competition.</param>
    /// <param name="month">0 for any.</param>
    public static List<Line> OnChangeLeague(string leagueID, int month, bool yourClubOnly)
    {
        var club = MyClub;
        if (yourClubOnly && club is null) return [];
        var fixtures = Find(leagueID, yourClubOnly ? club : null).Where(x => month == 0 || x._matchDate.Month == month);
        if (leagueID == Catalogue.Friendly)
        {
            if (club is not null && !yourClubOnly)
                fixtures = fixtures.Where(x => x._homeTeam?._countryID == club._countryID || x._awayTeam?._countryID == club._countryID);
            return [.. fixtures.OrderBy(x => x._homeTeam?._countryID).ThenBy(x => x._homeTeam?.GetTier(false)).Select(x => new Line(x))];
        }
        var isCup = leagueID.Length > 0 && CompetitionManager.GetCompetitionType(leagueID)
            is FixtureType.DomCup or FixtureType.Euro or FixtureType.Champs or FixtureType.Copa;
        List<Line> lines = [];
        var round = 0;
        foreach (var fixture in fixtures.OrderBy(x => x._matchDate))
        {
            if (isCup && fixture._round != round)
            {
                round = fixture._round;
                lines.Add(new Line(null, MatchDays.RoundOf(fixture)));
            }
            lines.Add(new Line(fixture));
        }
        return lines;
    }

    /// <summary>A league's play-offs belong to it.</summary>
    private static IEnumerable<Fixture> Find(string leagueID, Club? club)
    {
        if (leagueID.Length == 0) return club is null ? FixtureManager.AllFixtures : FixtureManager.GetAllFixturesForClub(club._clubID);
        var fixtures = FixtureManager.GetAllFixturesForCompetition(leagueID);
        if (CompetitionManager.GetLeagueByID(leagueID) is { } league)
            fixtures.AddRange(FixtureManager.GetAllFixturesForCompetition(league._playoffID));
        return club is null ? fixtures : fixtures.Where(x => x.Involves(club));
    }
}
