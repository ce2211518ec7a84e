namespace Pitchvane.Game;

/// <summary>A day of the month's page. The harder the squad works, the higher its band of colour stands.</summary>
public sealed class DiaryPanelEntry : Tile
{
    private static readonly Color outside = Color.Hex(0xE9E3D4);

    private readonly DiaryEntry entry;
    private readonly bool isOfMonth;

    public DiaryPanelEntry(DateTime date, DiaryEntry entry, bool isOfMonth, Action<DateTime>? chosen)
        : base(chosen is null ? null : () => chosen(date))
    {
        (this.entry, this.isOfMonth, Date, Clips) = (entry, isOfMonth, date, true);
        if (!isOfMonth) Enabled = false;
        var match = entry.todaysEvent is DiaryEvent.match or DiaryEvent.friendly ? FixtureManager.GetFixture(entry.eventParam) : null;
        if (match is not null && isOfMonth) Theme = Theme.Night;
        Add(new Text(isOfMonth ? $"{date.Day}" : Locale.ShortDate(date), Font.Head20.AsWritten).At(left: 10, top: 6));
        if (isOfMonth && MyClub?.GetContractsEndingOn(date).Any() == true) Add(new Icon("contract-expiring", 18).At(left: 38, top: 8));
        if (match is not null) ShowMatch(match);
        else if (Words is { Length: > 0 } words) Add(new Text(words, Font.Text14).At(left: 10, right: 6, bottom: Load < 0.1f ? 14 : 4));
        if (isOfMonth && !Ui.IsUpright) Add(new Row(gap: 6, height: 20) { EffectsOf(entry).Select(Effect) }.At(top: 8, right: 8));
    }

    public DateTime Date { get; }

    public DiaryEntry Entry => entry;

    /// <summary>Not one of the days after it that fill the last week.</summary>
    public bool IsOfMonth => isOfMonth;

    /// <summary>The one that the day beside the month is about.</summary>
    public bool IsChosen { get; set => SetLook(ref field, value); }

    /// <summary>How high the band stands, as a part of the whole.</summary>
    public static float LoadOf(DiaryEntry entry) => entry switch
    {
        { todaysEvent: DiaryEvent.recovery } => 0.19f,
        { Training: TrainingIntensity.dayOff } => 0.05f,
        { Training: TrainingIntensity.gamePrep } => 0.2f,
        { Training: TrainingIntensity.low } => 0.29f,
        { Training: TrainingIntensity.medium } => 0.43f,
        { Training: TrainingIntensity.high } => 0.55f,
        _ => 0,
    };

    public static string WordsFor(DiaryEntry entry) => entry switch
    {
        { todaysEvent: DiaryEvent.recovery } => Texts.Get("Recovery"),
        { Training: TrainingIntensity.dayOff } => Texts.Get("DayOff"),
        { Training: TrainingIntensity.gamePrep } => Texts.Get("UI_MatchPreparation"),
        { Training: TrainingIntensity.low } => Texts.Get("SessionLow"),
        { Training: TrainingIntensity.medium } => Texts.Get("SessionMedium"),
        { Training: TrainingIntensity.high } => Texts.Get("SessionHigh"),
        _ => "",
    };

    /// <summary>What such a day does to most of the squad.</summary>
    public static IEnumerable<(IconName Icon, bool IsGood)> EffectsOf(DiaryEntry entry) => entry switch
    {
        { todaysEvent: DiaryEvent.recovery } => [("fitness", true), ("sharpness", false)],
        { Training: TrainingIntensity.dayOff } => [("fitness", true), ("sharpness", false), ("morale-happy", true)],
        { Training: TrainingIntensity.low } => [("fitness", true), ("morale-happy", true)],
        { Training: TrainingIntensity.gamePrep or TrainingIntensity.medium } => [("fitness", true), ("sharpness", true)],
        { Training: TrainingIntensity.high } => [("sharpness", true)],
        _ => [],
    };

    private static Row Effect((IconName Icon, bool IsGood) effect) => new()
    {
        new Icon(effect.Icon, 14, Palette.InkSoft),
        new Text(effect.IsGood ? "+" : "−", Font.Bold14, effect.IsGood ? Palette.Good : Palette.Bad),
    };

    protected override Color TextColor => isOfMonth ? Colours.Text : Palette.InkFaint;

    private float Load => LoadOf(entry);

    private string Words => WordsFor(entry);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var sheet = isOfMonth ? Theme is null ? Palette.Sheet : Palette.PitchDeep : outside;
        canvas.Fill(box, sheet);
        if (Load > 0) PaintBand(canvas, box, DiaryManager.GetTrainingIntensityColour(entry), sheet);
        base.Paint(canvas, box);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        canvas.Frame(box with { Width = box.Width + 1, Height = box.Height + 1 }, Colours.Rule);
        if (IsChosen) canvas.Frame(box, Palette.ClubOnPaper, 3);
        base.PaintOver(canvas, box);
    }

    private void PaintBand(Canvas canvas, Rect box, Color colour, Color sheet)
    {
        var height = MathF.Max(Load < 0.1f ? 8 : 26, box.Height * Load);
        var band = new Rect(0, box.Height - height, box.Width, height);
        canvas.Fill(band, Color.Lerp(sheet, colour, isOfMonth ? 0.26f : 0.12f));
        canvas.Fill(band with { Height = 4 }, isOfMonth ? colour : Color.Lerp(sheet, colour, 0.5f));
    }

    /// <summary>Whoever waits for a draw has no name yet.</summary>
    private void ShowMatch(Fixture match)
    {
        var isHome = match._homeTeam == MyClub;
        var opponent = isHome ? match._awayTeam : match._homeTeam;
        var place = new Plate(Texts.Get(match.GetPlaceFor(MyClub)),
            isHome && isOfMonth ? Color.Hex(0xF3C13A) : Palette.NightRule.Fade(isOfMonth ? 1 : 0.2f), Font.Bold12, height: 20);
        place.Words.Color = isHome || !isOfMonth ? Palette.Ink : Palette.NightText;
        Add(place.At(top: 7, right: 7));
        var isLow = Ui.IsLow;
        Add(new Column(align: Align.Centre, justify: Justify.End, padding: new Sides(4, isLow ? 24 : 32, 4, 6))
        {
            new ClubBadge(opponent, isLow ? 26 : Ui.IsUpright ? 30 : 42).With(x => x.Alpha = isOfMonth ? 1 : 0.5f),
            new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Bold14, align: TextAlign.Centre) { IsName = true }
                .Margin(new Sides(Top: 4)),
            isLow ? null : new Text(CompetitionManager.GetCompetitionName(match._compID), Font.Text12,
                isOfMonth ? Palette.NightSoft : null, TextAlign.Centre),
        }.At(0, 0, 0, 0));
    }
}
