namespace Pitchvane.Game;

/// <summary>One day of the strip: the opponent, or what the squad does.</summary>
public sealed class CalendarEntry : Element
{
    /// <summary>As high as today stands.</summary>
    public const float Tallest = 310;

    private const float gap = 4;

    private readonly Text day = new(Font.Head38.AsWritten), weekday = new(Font.Head22);
    private readonly Column content = new(gap: 12, align: Align.Centre, justify: Justify.Centre, grow: 1);
    private readonly Row marks = new(gap: 10, height: 22);
    private float today;
    private bool isMatch;

    public CalendarEntry()
    {
        (Padding, Gap, Clips) = ((16, 14), 6, true);
        Add([new Row(gap: 6, align: Align.End) { day, weekday.Soft() }, content, marks]);
    }

    public DateTime Date { get; private set; }

    protected override bool IsSolid => false;

    public void SetDate(DateTime date)
    {
        Date = date;
        day.Value = $"{date.Day}";
        weekday.Value = Locale.ShortWeekday(date);
        var club = MyClub;
        var fixture = club is null ? null : FixtureManager.GetAllFixturesForClub(club._clubID).Find(x => x._matchDate.Date == date.Date);
        isMatch = fixture is not null;
        Theme = isMatch ? Theme.Night with { Sheet = Palette.Pitch } : Theme.Paper;
        content.Replace(club is null ? [] : fixture is null ? Activity(DataManager.CurrentUser?.diary.GetDaysEvent(date)) : Opponent(fixture, club));
        marks.Replace(
        [
            isMatch ? Mark(fixture!._homeTeam == club ? "home-game" : "away-game", fixture._homeTeam == club ? "UI_HomeShort" : "UI_AwayShort", Palette.NightText) : null,
            date.Month is 7 or 8 or 1 ? Mark("transfer-window", "UI_TransferWindow", isMatch ? Palette.NightText : Palette.Good) : null,
            CompetitionManager.IsInternationalBreak(date) ? Mark("international-break", "UI_Internationals", isMatch ? Palette.NightText : Color.Hex(0x2B6CB0)) : null,
        ]);
        foreach (var mark in marks.Children.Skip(1).OfType<Row>()) mark.Children[^1].Visible = false; // no room for the words of a second one
    }

    /// <summary>Today is 1; what has passed or is to come 0.</summary>
    public void PlaceAt(float x, float width, float height, float today)
    {
        this.today = today;
        this.At(left: x + gap, top: (Tallest - height) / 2).Size(width - 2 * gap, height);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, isMatch ? Palette.Pitch : Palette.Sheet, 3);
        if (today > 0.5f) canvas.Frame(box, Palette.Lime, 4, 3);
    }

    private static IEnumerable<Element> Opponent(Fixture fixture, Club club)
    {
        var opponent = fixture._homeTeam == club ? fixture._awayTeam : fixture._homeTeam;
        return [new ClubBadge(opponent, 76), new Text(opponent?._clubName ?? "", Font.Head20, align: TextAlign.Centre, lines: 2)];
    }

    /// <summary>What the squad does on a day without a match.</summary>
    public static (string Icon, string Words) Describe(DiaryEntry? entry) => entry switch
    {
        { todaysEvent: DiaryEvent.recovery } => ("massage", Texts.Get("UI_Recovery")),
        { Training: TrainingIntensity.dayOff } => ("day-off", Texts.Get("UI_DayOff")),
        { Training: TrainingIntensity.gamePrep } => ("tactics", Texts.Get("UI_MatchPreparation")),
        { Training: TrainingIntensity.low } => ("stretching", Texts.Get("UI_LightTraining")),
        { Training: TrainingIntensity.high } => ("gym", Texts.Get("UI_HardTraining")),
        { Training: not null } => ("running", Texts.Get("UI_Training")),
        { Away: not DiaryEvent.none and var away } => (DiaryDay.IconOf(away), DiaryManager.GetEventStr(away)),
        _ => ("", ""),
    };

    private static IEnumerable<Element> Activity(DiaryEntry? entry)
    {
        var (icon, words) = Describe(entry);
        if (icon.Length == 0) return [];
        var colour = entry!.Away != DiaryEvent.none ? Color.Hex(0xD6DFEE) : DiaryManager.GetTrainingIntensityColour(entry);
        return
        [
            new Layers(width: 74, height: 74, fill: colour) { new Icon(icon, 40, Palette.TextOn(colour)).Centred(Length.Part(0.5f), Length.Part(0.5f)) }.Corner(3),
            new Text(words, Font.Bold15, align: TextAlign.Centre, lines: 2),
        ];
    }

    private static Row Mark(string icon, Phrase key, Color colour) => new(gap: 5) { new Icon(icon, 14, colour), new Label(key, Font.Bold12, colour) };
}
