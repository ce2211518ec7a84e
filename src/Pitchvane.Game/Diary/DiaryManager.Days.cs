namespace Pitchvane.Game;

public sealed partial class DiaryManager
{
    [NotYet("lays out this month and the next")]
    public void InitialiseDiary() { }

    [NotYet("lays out next month")]
    public void SetupNextMonthsDiary(DateTime today) { }

    [NotYet("runs the day's plan")]
    public void Advance(int dayOfMonth, bool lastDayOfMonth) { }

    [NotYet("adds fixtures arranged since the diary was built")]
    public void UpdateForNewFixtures() { }

    [NotYet("sets today's event")]
    public void SetTodaysEvent(DiaryEvent diaryEvent, int param) => DiaryChanged?.Invoke();

    [NotYet("sets tomorrow's event")]
    public void SetTomorrowsEvent(DiaryEvent diaryEvent, int param) => DiaryChanged?.Invoke();

    [NotYet("tells a day's plan")]
    public DiaryEntry? GetDaysEvent(DateTime date) => null;
}
