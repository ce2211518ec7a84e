/// <summary>Drawing up a season, and taking its results into tables, cups and groups; the matches themselves are made up.</summary>
static class SeasonBench
{
    public static void Run()
    {
        Rng.Seed(1);
        DataManager.OpenDataSet(1);
        DataManager.CurrentUser = new PVXUser();
        Stopwatches.Measure("draw up a season", DrawUp);
        Stopwatches.Measure("draw up and report a season", () =>
        {
            DrawUp();
            for (var day = DateManager.gameDate; day.Month != 6 || day.Year == 2023; day = day.AddDays(1))
                foreach (var fixture in FixtureManager.GetFixturesForDate(day)) Report(fixture);
        });
    }

    private static void DrawUp()
    {
        foreach (var league in CompetitionManager.Leagues) league.PopulateLeague(newSeason: true);
        FixtureManager.GenerateFixtures(firstSeason: true);
    }

    private static void Report(Fixture fixture)
    {
        if (fixture._homeTeam is null || fixture._awayTeam is null) return;
        fixture._homeScore = (byte)Rng.Next(0, 4);
        fixture._awayScore = (byte)Rng.Next(0, 3);
        if (CompetitionManager.GoToExtraTime(fixture)) fixture._homeScore++;
        fixture._played = true;
        CompetitionManager.ReportMatchResult(fixture, false);
    }
}
