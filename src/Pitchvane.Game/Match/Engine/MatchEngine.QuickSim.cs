namespace Pitchvane.Game;

public partial class MatchEngine
{
    private const float GoalsAtHome = 1.5f, GoalsAway = 1.15f, GoalsPerPoint = 0.07f;

    /// <summary>Plays a fixture to its end and reports it; false when the result was only made up.</summary>
    [NotYet("plays the match tick by tick")]
    public bool QuickSimFixture(Fixture fixture, bool forceLoss, bool forceDebugSkip, bool simmingMissedFixture)
    {
        if (fixture is not { _homeTeam: { } home, _awayTeam: { } away }) return false;
        var lead = GoalsPerPoint * (home.GetClubRating() - away.GetClubRating());
        fixture._homeScore = DrawGoals(GoalsAtHome + lead);
        fixture._awayScore = DrawGoals(GoalsAway - lead);
        if (CompetitionManager.GoToExtraTime(fixture))
        {
            fixture._homePenalties = (byte)Rng.Next(3, 6);
            fixture._awayPenalties = (byte)(fixture._homePenalties == 5 ? 4 : fixture._homePenalties + 1);
            fixture._homeScore += fixture._homePenalties;
            fixture._awayScore += fixture._awayPenalties;
        }
        fixture._played = true;
        home._financeController.AddFixtureRevenue(fixture);
        away._financeController.AddFixtureRevenue(fixture);
        CompetitionManager.ReportMatchResult(fixture, false);
        foreach (var club in (ReadOnlySpan<Club>)[home, away])
            foreach (var player in club._squadController._allPlayers)
                if (player._squadStatus == SquadStatus.FirstString) player._seasonStats._matchesPlayed++;
        return false;
    }

    private static byte DrawGoals(float expected)
    {
        byte goals = 0;
        for (var chance = 0; chance < 10; chance++)
            if (Rng.Next(0f, 10f) < expected) goals++;
        return goals;
    }
}
