namespace Pitchvane.Game;

public sealed partial class FixtureGenerator
{
    /// <summary>
    /// Looks for games within a day of a new cup tie. The tie gives way to another cup game and to an international break;
    /// any other game gives way to the tie, if it can. Where no later day is free, the one before may be.
    /// </summary>
    public static void ResheduleGameIfCupClash(Fixture newFixture)
    {
        if (newFixture._homeTeam is null || newFixture._awayTeam is null || !IsCupFixture(newFixture)) return;
        var date = newFixture._matchDate;
        if (CompetitionManager.IsInternationalBreak(date))
        {
            RescheduleMatch(newFixture, 0, freeDaysDesiredBetweenMatches + 1);
            return;
        }

        var clashes = FindClashes(newFixture);
        var nearest = -1;
        foreach (var clash in clashes)
        {
            var days = (clash._matchDate - date).Days;
            if (nearest == -1 || days < nearest) nearest = days;
        }
        if (!clashes.Exists(IsCupFixture))
        {
            foreach (var clash in clashes) RescheduleMatch(clash, nearest, 2);
            if (FindClashes(newFixture).Count == 0) return;
        }
        RescheduleMatch(newFixture, nearest, 2);
        if (date.AddDays(-1) <= DateManager.gameDate || FindClashes(newFixture).Count == 0) return;
        newFixture._matchDate = date.AddDays(-1);
        if (FindClashes(newFixture).Count > 0) newFixture._matchDate = date;
    }

    /// <summary>A continental match keeps its day: what its clubs play within a day of it is played later.</summary>
    public static void PutOthersOff(Fixture continental)
    {
        FixtureManager.PutOthersOff(continental);
        foreach (var clash in FindClashes(continental)) RescheduleMatch(clash, 0, freeDaysDesiredBetweenMatches + 1);
    }

    /// <summary>Moves a game to the nearest later day that leaves both clubs free days around it, if there is one in time.</summary>
    public static void RescheduleMatch(Fixture? resheduleFixture, int daysUntilNearestGame, int daysDesiredBetweenMatches)
    {
        if (resheduleFixture is not { _played: false, _homeTeam: { } home, _awayTeam: { } away } fixture) return;
        if (GetDeadline(fixture) is not { } deadline) return;
        var respectBreaks = home.GetTier(true) < 3 || away.GetTier(true) < 3;
        var taken = FixtureManager.OfClub(fixture._homeTeamID).Concat(FixtureManager.OfClub(fixture._awayTeamID))
            .Where(x => x != fixture).Select(x => x._matchDate.Date).ToHashSet();

        var first = fixture._matchDate.AddDays(1);
        for (var gap = daysDesiredBetweenMatches; gap > 0 && first <= deadline; gap = gap - 1 < daysUntilNearestGame ? 0 : gap - 1)
        {
            var date = first;
            do
            {
                if (IsFree(date, gap))
                {
                    fixture._matchDate = date;
                    return;
                }
                date = date.AddDays(1);
            }
            while (date < deadline);
        }

        bool IsFree(DateTime date, int gap)
        {
            if (respectBreaks && (CompetitionManager.IsInternationalBreak(date.AddDays(-gap))
                || CompetitionManager.IsInternationalBreak(date.AddDays(gap)))) return false;
            for (var day = -gap; day <= gap; day++)
                if (taken.Contains(date.Date.AddDays(day))) return false;
            return true;
        }
    }

    /// <summary>What the two clubs play within a day of a game.</summary>
    private static List<Fixture> FindClashes(Fixture game)
    {
        var (from, to) = (game._matchDate.AddDays(-freeDaysDesiredBetweenMatches), game._matchDate.AddDays(freeDaysDesiredBetweenMatches));
        return [.. new[] { game._homeTeamID, game._awayTeamID }
            .SelectMany(x => FixtureManager.GetAllFixturesForClubBetweenDates(x, from, to)).Where(x => x._gameID != game._gameID)];
    }

    private static bool IsCupFixture(Fixture fixture) => CompetitionManager.GetCupFixtureDetails(fixture, out _, out _);

    /// <summary>The last day to which a game may move without upsetting its competition; none when it must stay.</summary>
    private static DateTime? GetDeadline(Fixture fixture)
    {
        if (!IsCupFixture(fixture))
        {
            var games = FixtureManager.GetAllFixturesForClubInCompetition(fixture._homeTeamID, fixture._compID);
            return games.Count == 0 ? null : games.Max(x => x._matchDate).AddDays(-1);
        }
        if (CompetitionManager.Cups.Find(x => x._compID == fixture._compID) is not { } cup) return null;
        if (fixture._round == cup.GetRoundCount())
        {
            var endOfMay = new DateTime(DateManager.GetEndOfSeasonDate().Year, 5, 31);
            var inAMonth = fixture._matchDate.AddDays(30);
            return inAMonth < endOfMay ? inAMonth : endOfMay;
        }
        var next = FixtureManager.InCompetition(fixture._compID).Where(x => x._round == fixture._round + 1).ToList();
        if (next.Count == 0) return null;
        var mayBeReplayed = !fixture.IsReturn && cup.GetRound(fixture._round)?._roundType == CupData.RoundType.ReplayOnDraw;
        return next.Min(x => x._matchDate).AddDays(mayBeReplayed ? -4 : -1);
    }
}
