namespace Pitchvane.Game;

/// <summary>The days to come, today first: what the squad does, and whom it meets, in his colours.</summary>
internal sealed class WeekRibbon : Row
{
    private static float MatchShare => Ui.IsUpright ? 2.1f : 1.6f;

    private readonly Row days = new(align: Align.Stretch, grow: 1);
    private readonly Dictionary<DateTime, Element> shown = [];
    private Motion? gliding;

    public WeekRibbon() : base(align: Align.Stretch, height: Ui.IsLow && !Ui.IsUpright ? 56 : 60, fill: Palette.PitchDeep)
    {
        Theme = Theme.Night;
        Add(days.Clip());
        Add(new Column(gap: 2, justify: Justify.Centre, padding: (0, 14))
        {
            HomeCards.WayTo("UI_Diary", () => Destinations.Go(new Way(Destination.Diary))),
            HomeCards.WayTo("Training", PanelManager.Show<TrainingSchedulePanel>).Shown(DataManager.CurrentUser is { InBoardroom: false }),
            new Line().At(0, 0, default, 0),
        });
    }

    private static int Count => Ui.IsUpright ? 4 : 7;

    /// <summary>Days that were there already glide to their new places.</summary>
    public void Show(Club club)
    {
        var before = shown.ToDictionary(x => x.Key, x => x.Value.Bounds.X);
        shown.Clear();
        var fixtures = FixtureManager.GetAllFixturesForClub(club._clubID);
        for (var i = 0; i < Count; i++)
        {
            var date = DateManager.gameDate.Date.AddDays(i);
            var match = fixtures.Find(x => x._matchDate.Date == date);
            shown[date] = match is null ? Day(date) : Match(match, club);
        }
        days.Replace(shown.Values);
        if (before.Count == 0 || before.ContainsKey(DateManager.gameDate.Date) && before[DateManager.gameDate.Date] == 0) return;
        Ui.Layout();
        gliding?.Stop(); // the day before is still on its way, and both would move the same days
        gliding = Motion.Start(0.25f, x =>
        {
            foreach (var (date, day) in shown)
                day.Offset = new((before.GetValueOrDefault(date, days.Bounds.Width) - day.Bounds.X) * (1 - x), 0);
        });
    }

    private static Tile Day(DateTime date)
    {
        var day = DataManager.CurrentUser?.diary.GetDaysEvent(date);
        var words = day switch
        {
            { Away: not DiaryEvent.none and var away } => DiaryManager.GetEventStr(away),
            { todaysEvent: DiaryEvent.recovery } => Texts.Get("UI_Recovery"),
            { Training: TrainingIntensity.dayOff } => Texts.Get("UI_DayOff"),
            { Training: TrainingIntensity.gamePrep } => Texts.Get("UI_MatchPreparation"),
            { Training: TrainingIntensity.low } => Texts.Get("UI_LightTraining"),
            { Training: TrainingIntensity.high } => Texts.Get("UI_HardTraining"),
            { Training: not null } => Texts.Get("UI_Training"),
            _ => Texts.Get(date.Month == 6 ? "UI_Holidays" : "UI_DayOff"),
        };
        var padding = new Sides(Left: Ui.IsUpright ? 8 : 14, Right: 4);
        return new Tile(() => Destinations.Go(new Way(Destination.Diary)), padding: padding, grow: 1)
        {
            new Column(grow: 1, justify: Justify.Centre)
            {
                new Row(gap: 6, align: Align.Baseline) { Date(date) }, new Text(words, Font.Text14) { IsName = true, IsSoft = true },
            },
            new Line().At(0, 0, default, 0),
        }.With(x => x.Basis = 0).Tip(string.Join(" · ", day?.Work.Select(DiaryManager.GetDiarySessionDetails) ?? []));
    }

    private static ClubBar Match(Fixture match, Club club)
    {
        var isHome = match._homeTeam == club;
        var opponent = isHome ? match._awayTeam : match._homeTeam;
        var news = match._played ? Scoreline.OfPlay(match, club) : Locale.Time(match.KickOff);
        return new ClubBar(opponent, Length.Auto, tab: 0, far: 74)
        {
            new Tile(() => Destinations.Go(Way.ToMatch(match)), gap: 10, grow: 1)
            {
                new Column(align: Align.Centre) { Date(match._matchDate, isMatch: true) }.Most(width: 54),
                new Column(grow: 1)
                {
                    new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Head20) { IsName = true },
                    new Text(Locale.Aside(Texts.Get(match.GetPlaceFor(club)), news), Font.Text14),
                },
                new ClubBadge(opponent, 30) { IsOnCloth = true },
            },
        }.With(x => (x.Grow, x.Basis, x.Padding) = (MatchShare, 0, new(Left: 14, Right: 12)));
    }

    private static Text[] Date(DateTime date, bool isMatch = false) =>
    [
        date.Date != DateManager.gameDate.Date ? new Text(Locale.ShortWeekday(date), Font.Bold14)
            : new Label("UI_Today", Font.Bold14, isMatch ? null : Palette.Lime, TextAlign.Centre),
        new Text($"{date.Day}", Font.Head22.AsWritten),
    ];
}
