/// <summary>What all clubs of the world cost each day and week.</summary>
static class ClubBench
{
    public static void Run()
    {
        Rng.Seed(1);
        DateManager.SetDate(DateManager.GetGameStartDate());
        DataManager.Clubs.Clear();
        DataManager.Players.Clear();
        SquadBench.MakeWorld();
        Stopwatches.Measure("a new game's clubs", () =>
        {
            foreach (var club in DataManager.Clubs) club._initialised = false;
            Club.InitialiseAll(true);
        });
        foreach (var day in new[] { DayOfWeek.Monday, DayOfWeek.Tuesday })
            Stopwatches.Measure($"clubs on a {day}", () => DataManager.Clubs.ForEach(x => x.DailyUpdate(day)));
        Stopwatches.Measure("weekly close", () => DataManager.Clubs.ForEach(x => x.WeeklyUpdate()));
        Stopwatches.Measure("new budgets", () => DataManager.Clubs.ForEach(x => x._financeController.CalculateBudgets(true, false)));
        Stopwatches.Measure("attractiveness", () => DataManager.Clubs.ForEach(x => x.GetClubAttractiveness()));
        Stopwatches.Measure("write all clubs", () =>
        {
            var pass = new RecordPass(1 << 20);
            DataManager.Clubs.ForEach(x => x.PassFields(pass));
        });
    }
}
