namespace Pitchvane.Game;

/// <summary>A day at the training ground as a column: its effort, three sessions, and what they do to the squad.</summary>
public sealed class TrainingDayView : Column
{
    public const float HeadHeight = 44, EffortHeight = 112, FigureHeight = 50, FootHeight = 72;

    private static readonly (float Height, Color Colour)[] efforts =
        [(34, Color.Hex(0xE8BC6A)), (58, Color.Hex(0xDE9A2B)), (82, Color.Hex(0xD9772B)), (108, Color.Hex(0xC4503A))];

    private readonly TrainingPlannerDay day;
    private readonly Action<int>? chosen;
    private readonly Action<Action>? changed;

    /// <param name="chosen">A session was pressed; without it the day is only looked at.</param>
    /// <param name="changed">Wants to do something with the whole day.</param>
    public TrainingDayView(TrainingPlannerDay day, int chosenSlot = -1, Action<int>? chosen = null, Action<Action>? changed = null)
        : base(grow: 1)
    {
        (this.day, this.chosen, this.changed, Basis, MinWidth) = (day, chosen, changed, 0, 92);
        if (day.Event is DiaryEvent.match or DiaryEvent.friendly) ShowMatch();
        else if (day.HasSessions || day.Event == DiaryEvent.recovery) ShowSessions(chosenSlot);
        else ShowRest();
    }

    /// <summary>The session that was pressed last, for those who walk by keyboard.</summary>
    public Tile? ChosenTile { get; private set; }

    public static string LevelName(TrainingLevel level) => Texts.Get(level switch
    {
        TrainingLevel.Low => "EffectLow",
        TrainingLevel.Medium => "EffectMedium",
        TrainingLevel.High => "EffectHigh",
        _ => "VeryHigh",
    });

    private static bool IsNarrow => Ui.Size.X < 860;

    private Text Head =>
        new Text($"{Locale.ShortWeekday(day.Date)} {day.Date.Day}", Ui.IsUpright ? Font.Head20 : Font.Head28).Height(HeadHeight);

    private void ShowSessions(int chosenSlot)
    {
        var effects = day.Effects;
        var (height, colour) = efforts[(int)effects.Effort];
        if (day.Event == DiaryEvent.recovery)
            colour = DiaryManager.GetTrainingIntensityColour(new DiaryEntry { todaysEvent = DiaryEvent.recovery });
        Add(Head);
        Add(new Column(justify: Justify.End, height: EffortHeight)
        {
            new Column(justify: Justify.End, height: height, padding: (5, 10), fill: Color.Lerp(Palette.Sheet, colour, 0.26f))
            {
                new Element().Fill(colour).At(left: 0, top: 0, right: 0).Height(4), day.Event == DiaryEvent.recovery
                    ? new Label("Recovery", Font.Text14) : Level(effects.Effort, "UI_Effort", ""),
            },
        });
        for (var i = 0; i < DiaryEntry.dailySessions; i++) Add(Session(i, i == chosenSlot));
        Add(Figure(effects.Sharpening, "UI_Sharpness", "sharpness"));
        Add(Figure(effects.Teaching, "UI_Tactics", "tactics"));
        Add(Mood(effects));
        if (changed is not null)
            Add(Foot(day.HasSessions ? null : Act("UI_Train", day.SetTrainingDay, ButtonStyle.Strong), Act("DayOff", day.CancelSessions)));
    }

    /// <summary>On a day off, on a trip, or without a plan.</summary>
    private void ShowRest()
    {
        var (icon, words) = day.IsDayOff ? ("day-off", Texts.Get("DayOff"))
            : day.Away != DiaryEvent.none ? (DiaryDay.IconOf(day.Away), DiaryManager.GetEventStr(day.Away)) : ("", Texts.Get("UI_FreeDay"));
        var colour = day.IsDayOff ? DiaryManager.GetSessionColour(DiarySession.dayOff)
            : day.Away != DiaryEvent.none ? Color.Hex(0xF3C13A)
            : Palette.Rule;
        Add(Head);
        Add(new Element().Height(EffortHeight));
        Add(new Column(gap: 12, align: Align.Centre, justify: Justify.Centre, grow: 1,
            fill: Color.Lerp(Palette.Sheet, colour, day.IsDayOff ? 0.14f : 0.5f))
        {
            new Element().Fill(colour).At(left: 0, top: 0, bottom: 0).Width(6),
            icon.IsNothing ? null : new Icon(icon, 46, Palette.InkSoft),
            new Text(words, IsNarrow ? Font.Bold12 : Font.Bold17, align: TextAlign.Centre, lines: 3).Padding(new Sides(Left: 10, Right: 4)),
        }.Corner(4).Clip().Margin(new Sides(Top: 8)));
        if (day.IsDayOff)
        {
            Add(Figure(TrainingLevel.Low, "UI_Sharpness", "sharpness"));
            Add(Figure(TrainingLevel.Low, "UI_Tactics", "tactics"));
            Add(Mood(day.Effects));
        }
        else Add(new Element().Height(3 * FigureHeight));
        if (changed is not null) Add(day.IsDayOff ? Foot(Act("UI_Train", day.SetTrainingDay, ButtonStyle.Strong), day.CanDoRecoveryDay
            ? Act("Recovery", day.SetRecoveryDay) : null) : Foot());
    }

    private void ShowMatch()
    {
        var match = FixtureManager.GetFixture(day.Param);
        (Background, Theme, Clips) = (Palette.PitchDeep, Theme.Night, true);
        Add(new Drawing(PaintPitch).At(0, 0, 0, 0));
        Add(Head.Padding((0, 8)));
        Add(new Column(gap: 12, align: Align.Centre, justify: Justify.Centre, padding: (0, 6), grow: 1)
        {
            Side(match?._homeTeam), new Label("UI_Versus", Font.Head28, Palette.Lime), Side(match?._awayTeam),
        });
        Add(new Column(padding: (18, 6))
        {
            new Text(CompetitionManager.GetCompetitionName(match?._compID), Font.Text14, align: TextAlign.Centre).Soft(),
            new Text(match is null or { _fixtureType: FixtureType.Friendly } ? "" : MatchDays.RoundOf(match),
                Font.Text14, align: TextAlign.Centre).Soft(),
        });
    }

    private static Column Side(Club? club) => new(gap: 8, align: Align.Centre)
    {
        new ClubBadge(club, Ui.IsUpright ? 44 : 64),
        new Text(club?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Head20, align: TextAlign.Centre, lines: 3),
    };

    private static void PaintPitch(Canvas canvas, Rect box)
    {
        for (var stripe = 0; stripe < 8; stripe += 2)
            canvas.Fill(box with { Y = box.Height * stripe / 8, Height = box.Height / 8 }, Color.Hex(0x143A2C));
        canvas.Fill(new(0, box.Height / 2, box.Width, 2), Color.White.Fade(0.15f));
        canvas.Ring(box.Centre, box.Width * 0.4f, Color.White.Fade(0.15f), 2);
    }

    private Element Session(int slot, bool isChosen)
    {
        var session = day.Sessions[slot];
        var colour = DiaryManager.GetSessionColour(session);
        var canChange = chosen is not null && day.HasSessions;
        var tile = new Tile(canChange ? () => chosen!(slot) : null, grow: 1)
        {
            Enabled = canChange,
            Margin = new(Top: 8),
            Basis = 0,
            MinHeight = 66,
            Align = Align.Stretch,
        };
        if (isChosen) ChosenTile = tile;
        if (session == DiarySession.none)
        {
            tile.Add(new Column(align: Align.Centre, justify: Justify.Centre, grow: 1)
            {
                new Label("UI_FreeDay").Soft(),
            }.Frame(Theme.Paper.FieldEdge).Corner(4));
            return isChosen ? tile.Frame(Palette.ClubOnPaper, 3) : tile;
        }
        tile.Add(new Column(padding: new Sides(15, 9, 8, 8), grow: 1, fill: SessionPlate.Ground(session))
        {
            new Element().Fill(colour).At(left: 0, top: 0, bottom: 0).Width(6),
            new Text(DiaryManager.GetDiarySessionDetails(session), IsNarrow ? Font.Bold12 : Ui.Size.X < 1400 ? Font.Bold14 : Font.Bold15,
                lines: 2) { IsName = true }, new Spacer(),
            new Row(gap: 5) { new Icon("squad", 16, Palette.InkSoft), new Text($"{day.CountPlayers(slot)}", Font.Text14, Palette.InkSoft) },
        }.Corner(4).Clip());
        if (isChosen) tile.Add(new Element().Frame(Palette.ClubOnPaper, 3).Corner(4).At(0, 0, 0, 0));
        return tile;
    }

    private Column Figure(TrainingLevel level, Phrase of, IconName icon) => new(gap: 5, justify: Justify.Centre, height: FigureHeight)
    {
        Level(level, of, icon), new SegmentedProgressBar(4, (int)level + 1, height: 6),
    };

    private Row Mood(TrainingEffects effects) => new(gap: 6, height: FigureHeight)
    {
        PlayerInfoEntry.MoodIcon((Utils.MoraleState)effects.GetMood(isWholeDay: true), 26),
        new Text(Locale.Decimal(Math.Abs(effects.Morale), "0.##"), Font.Text14).Soft().Grow(),
        Name("UI_Mood", ""),
    };

    private Row Level(TrainingLevel level, Phrase of, IconName icon) =>
        new(gap: 6) { new Text(LevelName(level), Font.Text14).Grow(), Name(of, icon) };

    /// <summary>A wide week is named at its side, a day on its own says everything itself.</summary>
    private Element? Name(Phrase what, IconName icon) =>
        chosen is null ? new Label(what, Font.Text14).Soft()
            : Ui.IsUpright && !icon.IsNothing ? new Icon(icon, 14, Palette.InkSoft)
            : null;

    private static Column Foot(params ReadOnlySpan<Element?> buttons)
    {
        var foot = new Column(gap: 4, justify: Justify.Centre, height: FootHeight);
        foreach (var button in buttons) foot.Add(button);
        return foot;
    }

    private Button Act(Phrase caption, Action act, ButtonStyle style = ButtonStyle.Plain) =>
        new(caption, () => changed!(act), style, size: ButtonSize.Small);
}
