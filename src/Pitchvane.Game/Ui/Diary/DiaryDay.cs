using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>A day beside the month's page: what it holds, what could be put on it, and what that costs and does.</summary>
public static class DiaryDay
{
    private static readonly IconName[] effectIcons = ["fitness", "sharpness", "morale-happy", "card"];
    private static readonly Phrase[] effectNames = ["UI_Fitness", "UI_Sharpness", "UI_Mood", "UI_Behaviour"];

    public static IconName IconOf(DiaryEvent activity) => activity switch
    {
        squadStaffLuxeryBreak => "luxury-break",
        squadMoraleCamp => "morale-camp",
        squadRecoveryResort => "recovery-resort",
        managerAwayTrip => "manager-trip",
        teamBuildingBreak => "team-building",
        squadRehab => "squad-rehab",
        staffBreak => "staff-break",
        teamNightOut => "night-out",
        trainingCamp => "training-camp",
        _ => "friendly",
    };

    /// <param name="isTold">Somebody says what such a day does.</param>
    public static Column Head(DateTime date, DiaryEntry entry, bool isTold)
    {
        var head = new Column(gap: 4, padding: (16, 18), fill: Theme.Paper.SheetAlt)
        {
            new Text(Locale.Weekday(date), Font.Text14).Soft(), new Text(Locale.Date(date), Font.Head28),
        };
        if (entry.todaysEvent is DiaryEvent.match or friendly && FixtureManager.GetFixture(entry.eventParam) is { } match)
            head.Add(Match(match));
        else if (DiaryPanelEntry.WordsFor(entry) is { Length: > 0 } words)
        {
            var colour = DiaryManager.GetTrainingIntensityColour(entry);
            head.Add(new Row(gap: 10, padding: new Sides(Top: 8))
            {
                new Element().Size(16, 16).Fill(colour).Corner(2),
                new Text(entry.Training is null or TrainingIntensity.dayOff
                    ? words
                    : Texts.Get("UI_TrainingOf", words)),
            });
            if (!isTold) head.Add(new Text(ConsequenceOf(entry), Font.Text14, lines: 0).Soft());
        }
        if (MyClub?.GetContractsEndingOn(date).ToList() is { Count: > 0 } names)
            head.Add(new Column(padding: new Sides(Top: 8))
            {
                new Label("UI_ContractsEnding", Font.Bold15), new Text(Locale.List(names), Font.Text14, lines: 0),
            });
        if (DataManager.CurrentUser!.diary.GetDaysEvent(date) is { } day && day.todaysEvent == entry.todaysEvent)
            head.Add(day.Work.Select(SessionPlate.Of));
        return head;
    }

    /// <param name="boosts">What can begin today, at the full price.</param>
    public static Element Offers(MonthPlan plan, DateTime date, List<DiaryEvent> boosts, Action<DiaryEvent> add,
        Action remove, Action editFriendly)
    {
        var entry = plan.On(date);
        List<Element> rows = [];
        var offers = plan.GetOffers(date);
        if (offers.Count + boosts.Count > 0) rows.Add(Caption(boosts.Count > 0 ? "UI_BeginToday" : "UI_PutOnDay"));
        foreach (var offer in offers.OrderByDescending(x => x == friendly)) rows.Add(Row(offer,
            Price(DiaryManager.GetActivityIAPCost(offer, 0, true), offer == friendly, () => add(offer))));
        foreach (var boost in boosts)
            rows.Add(Row(boost, Price(DiaryManager.GetActivityIAPCost(boost, 0, false), false, () => add(boost))));
        if (!plan.IsReadOnly && entry.todaysEvent > DiaryEvent.match)
        {
            var isFixed = entry.todaysEvent == friendly && plan.IsFriendlyFixed(entry.eventParam);
            rows.Add(Row(entry.todaysEvent, isFixed ? null : new Button("UI_Remove", remove, size: ButtonSize.Small)));
            if (entry.todaysEvent == friendly) rows.Add(new Row(padding: (12, 16)) { new Button("UI_OtherOpponent", editFriendly) });
        }
        if (rows.Count == 0 && plan.IsReadOnly && MyClub is { _squadController: var squad })
        {
            rows.Add(new Column(gap: 14, padding: 18)
            {
                new Label("UI_SquadToday", Font.Bold15), HomeCards.Gauge("UI_Fitness", squad.GetSquadFitness()),
                HomeCards.Gauge("UI_Sharpness", squad.GetAverageSquadSharpness()),
                HomeCards.Gauge("UI_Mood", squad.GetAverageSquadMorale()),
            });
        }
        if (rows.Count == 0) rows.Add(new Label("UI_NoRoomForMore", lines: 0).Soft().Padding(18));
        return new ScrollArea { rows };
    }

    public static Row Key() => new(padding: (12, 16), justify: Justify.Between, fill: Theme.Paper.SheetAlt)
    {
        effectIcons.Zip(effectNames, (icon, name) => new Row(gap: 4) { new Icon(icon, 14), new Label(name, Font.Text12) }),
    };

    /// <summary>Whoever leads the training says what such a day does.</summary>
    public static Element Coach(DiaryEntry entry)
    {
        var figure = new StandingFigure { Units = Ui.IsLow ? 290 : 320, Top = Ui.IsLow ? 82 : 96, Facing = -8 };
        figure.Avatar.Show(Person.Of(MyClub!.GetStaffMember(StaffType.HeadCoach)!));
        var words = DiaryPanelEntry.WordsFor(entry).Length > 0 ? ConsequenceOf(entry) : SquadNews.Of(MyClub);
        return new Layers(height: Ui.IsLow ? 220 : 280)
        {
            new Scenery((canvas, box) => Backdrop.PaintBehindSpeaker(canvas, box, Avatar3D.AvatarBackground.LockerRoom)),
            figure.At(left: 0, top: 0, right: 0, bottom: 0),
            words.Length == 0 ? null
                : new Bubble { new Text(words, Font.Text15, lines: 0) }.Padding((10, 14)).At(left: 14, top: 12, right: 14),
        }.Clip();
    }

    /// <param name="offers">Lines that need the room more than he does.</param>
    public static bool HasRoomForCoach(DiaryEntry entry, int offers) =>
        !Ui.IsUpright && offers <= (Ui.IsLow ? 2 : 4) && (!Ui.IsLow || entry.todaysEvent is not (DiaryEvent.match or friendly))
        && MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach && Staff.IsReal(coach);

    private static string ConsequenceOf(DiaryEntry entry) => Texts.Get(entry switch
    {
        { todaysEvent: recovery } => "UI_RecoveryDoes",
        { Training: TrainingIntensity.dayOff } => "UI_DayOffDoes",
        { Training: TrainingIntensity.gamePrep } => "UI_PreparationDoes",
        { Training: TrainingIntensity.low } => "UI_LowDoes",
        { Training: TrainingIntensity.medium } => "UI_MediumDoes",
        _ => "UI_HighDoes",
    });

    /// <summary>The opponent before his cloth.</summary>
    private static Element Match(Fixture match)
    {
        var opponent = match.GetOpponentOf(MyClub);
        var cloth = Cloth.Of(opponent);
        return new Layers(height: Ui.IsLow ? 140 : 164)
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)),
            new Column(gap: 4, align: Align.Centre, justify: Justify.Centre)
            {
                new ClubBadge(opponent, Ui.IsLow ? 60 : 84) { IsOnCloth = true },
                new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Head28, align: TextAlign.Centre) { IsName = true },
                new Text($"{Texts.Get(match.GetPlaceFor(MyClub))} · {match.GetTitle()}", Font.Text14, align: TextAlign.Centre),
            }.At(0, 0, 0, 0),
        }.In(cloth.Colours).Corner(4).Clip().Margin(new Sides(Top: 8));
    }

    private static Element Caption(Phrase words) => new Row(padding: (12, 16)) { new Label(words, Font.Bold15) };

    private static Button Price(int coins, bool isFriendly, Action add)
    {
        var button = new Button(isFriendly ? "UI_Choose" : default, add, size: ButtonSize.Small) { Padding = (0, 10), Width = Length.Auto };
        if (!isFriendly) button.Add([new Icon("coin", 15, Palette.Warn), new Text(Locale.Number(coins), Font.Bold14)]);
        return button;
    }

    private static Column Row(DiaryEvent activity, Button? button) => new()
    {
        new Line(),
        new Row(gap: 12, padding: (12, 16))
        {
            new Layers(width: 44, height: 44, fill: Color.Hex(0xF0E7D2))
            {
                new Icon(IconOf(activity), 26).Centred(Length.Part(0.5f), Length.Part(0.5f)),
            }.Corner(4),
            new Column(gap: 5, grow: 1)
            {
                new Row(gap: 8, height: 32)
                {
                    new Text(activity == friendly ? Texts.Get("Friendly") : DiaryManager.GetEventStr(activity), Font.Bold15).Grow(), button,
                },
                new Row(gap: 8, wraps: true)
                {
                    new Text(Texts.Get("UI_DaysAmount", DiaryManager.GetActivityDuration(activity)), Font.Text14).Soft(), Effects(activity),
                },
            },
        },
    };

    private static IEnumerable<Element> Effects(DiaryEvent activity)
    {
        float[] changes = [DiaryManager.GetFitnessChange(activity), DiaryManager.GetSharpnessChange(activity),
            DiaryManager.GetMoraleChange(activity),
            DiaryManager.GetBehaviourChange(activity)];
        for (var i = 0; i < changes.Length; i++)
            if (changes[i] != 0)
                yield return new Row(gap: 2)
                {
                    new Icon(effectIcons[i], 16, Palette.InkSoft),
                    new Text($"{changes[i]:+0;−0}", Font.Bold14, changes[i] > 0 ? Palette.Good : Palette.Bad),
                }.Tip($"{effectNames[i]}");
    }
}
