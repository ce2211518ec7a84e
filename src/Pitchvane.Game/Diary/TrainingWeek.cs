namespace Pitchvane.Game;

/// <summary>The rest of the week, from tomorrow to Sunday, as the user plans it.</summary>
public sealed class TrainingWeek
{
    private readonly List<TrainingPlannerDay> days = [];

    public TrainingWeek()
    {
        var date = DateManager.gameDate;
        foreach (var entry in DataManager.CurrentUser?.diary.GetScheduleForRestOfThisWeek(date) ?? [])
            days.Add(new(date = date.AddDays(1), entry, days));
    }

    public IReadOnlyList<TrainingPlannerDay> Days => days;

    public void Submit() => days.ForEach(x => x.ApplyChanges());
}
