namespace Pitchvane.Tests.Diary;

/// <summary>The month's page says with a sign what a day does to fitness, sharpness and mood; this is what it does.</summary>
public sealed class DayEffectTests : IDisposable
{
    private const int weeks = 30;
    private const double noticed = 0.4, hardlyNoticed = 1.6;

    private static readonly DateTime sunday = new(2023, 10, 1);

    private readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(DiaryEvent.recovery, -1)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.dayOff)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.gamePrep)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.low)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.medium)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.high)]
    public void The_page_tells_the_truth(DiaryEvent activity, int param)
    {
        var (user, squad) = (new PVXUser { U23OpponentClubID = -1 }, DataManager.Clubs[0]._squadController._allPlayers);
        var diary = user.diary;
        DataManager.CurrentUser = user;
        GameController.Create()._myClub = DataManager.Clubs[0];
        FixtureManager.HardReset();
        diary.Teach(1.04f); // who lacks tactics works on nothing else
        double fitness = 0, sharpness = 0, mood = 0;
        for (var week = 0; week < weeks; week++)
        {
            DateManager.SetDate(sunday);
            diary.InitialiseDiary();
            foreach (var day in diary.thisMonthsDiary) day.SetEvent(activity, param);
            diary.PlanWeekAhead(sunday);
            foreach (var player in squad) (player._fitness, player._matchSharpness, player._morale) = (80, 78, 70);
            DateManager.SetDate(sunday.AddDays(2));
            diary.Advance(3, lastDayOfMonth: false);
            (fitness, sharpness, mood) = (
                fitness + squad.Average(x => x._fitness) - 80,
                sharpness + squad.Average(x => x._matchSharpness) - 78,
                mood + squad.Average(x => x._morale) - 70);
        }
        var said = DiaryPanelEntry.EffectsOf(diary.thisMonthsDiary[2]).ToDictionary(x => x.Icon, x => x.IsGood);
        foreach (var (icon, change) in (ReadOnlySpan<(string, double)>)
            [("fitness", fitness / weeks), ("sharpness", sharpness / weeks), ("morale-happy", mood / weeks)])
        {
            if (said.TryGetValue(icon, out var isGood))
                Assert.True(isGood ? change > noticed : change < -noticed, $"{icon} changes by {change}");
            else Assert.InRange(change, -hardlyNoticed, hardlyNoticed);
        }
    }
}
