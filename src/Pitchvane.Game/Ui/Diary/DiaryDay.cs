using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Game;

/// <summary>A day beside the month's page: what it holds, what could be put on it, and what that costs and does.</summary>
public static class DiaryDay
{
    private static readonly string[] effectIcons = ["fitness", "sharpness", "morale-happy", "card"];
    private static readonly Phrase[] effectNames = ["UI_Fitness", "UI_Sharpness", "UI_Mood", "UI_Behaviour"];

    public static string IconOf(DiaryEvent activity) => activity switch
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

    public static Column Head(DateTime date, DiaryEntry entry)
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
            head.Add(Consequence(entry));
        }
        if (MyClub?.GetContractsEndingOn(date).ToList() is { Count: > 0 } names)
            head.Add(new Column(padding: new Sides(Top: 8))
            {
                new Label("UI_ContractsEnding", Font.Bold15), new Text(Locale.List(names), Font.Text14, lines: 0),
            });
        if (DataManager.CurrentUser!.diary.GetDaysEvent(date) is { } day && day.todaysEvent == entry.todaysEvent)
            head.Add(day.todaysSessions.Where(x => x is not (DiarySession.none or DiarySession.dayOff)).Select(SessionPlate.Of));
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

    private static Element Consequence(DiaryEntry entry) => new Label(entry switch
    {
        { todaysEvent: recovery } => "UI_RecoveryDoes",
        { Training: TrainingIntensity.dayOff } => "UI_DayOffDoes",
        { Training: TrainingIntensity.gamePrep } => "UI_PreparationDoes",
        { Training: TrainingIntensity.low } => "UI_LowDoes",
        { Training: TrainingIntensity.medium } => "UI_MediumDoes",
        _ => "UI_HighDoes",
    }, Font.Text14, lines: 0).Soft();

    private static Row Match(Fixture match)
    {
        var isHome = match._homeTeam == MyClub;
        var opponent = isHome ? match._awayTeam : match._homeTeam;
        return new Row(gap: 12, padding: new Sides(Top: 8))
        {
            new ClubBadge(opponent, 40),
            new Column(grow: 1)
            {
                new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Bold17) { IsName = true },
                new Text($"{Texts.Get(match.GetPlaceFor(MyClub))} · {match.GetTitle()}", Font.Text14).Soft(),
            },
        };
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
