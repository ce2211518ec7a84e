namespace Pitchvane.Game;

public sealed partial class TrainingPlannerPanel
{
    private const float labelWidth = 92;

    private static readonly Phrase[] partsOfDay = ["UI_Morning", "UI_Midday", "UI_Afternoon"];

    private Card board = null!, side = null!;
    private ScrollArea sessions = null!;
    private Button submit = null!;
    private Text days = null!;
    private TrainingDayView? chosenView;

    protected override Element Layout()
    {
        board = new Card(gap: 0, grow: 1);
        side = new Card(padding: 0, gap: 0, width: Ui.IsUpright ? Length.Auto : 344);
        sessions = new ScrollArea(grow: 1);
        var page = new Page("Training", GoToLastPanel, "",
            [new Button("UI_WhatWeDoWell", OnTacticalEffectiveness, icon: "stats"),
                submit = new Button("UI_SetPlan", OnSubmit, ButtonStyle.Strong)])
        {
            board.Least(height: 620), side.Least(height: 420),
        };
        days = page.Band.Note;
        return page;
    }

    protected override void Fill()
    {
        days.Value = Ui.IsUpright || week.Days.Count == 0 ? ""
            : Texts.Get(week.Days.Count == 1 ? "UI_TomorrowAlone" : "UI_TomorrowToSunday");
        (submit.Visible, side.Visible) = (week.Days.Any(x => x.Event is DiaryEvent.training or DiaryEvent.recovery), week.Days.Count > 0);
        ShowWeek();
        side.Replace(chosenDay is null ? Nothing() : isChoosingPlayers ? Players(chosenDay) : Session(chosenDay));
    }

    /// <summary>The keyboard stays where it was.</summary>
    private void Refresh()
    {
        Fill();
        if (!isChoosingPlayers) Ui.Focus = chosenView?.ChosenTile;
    }

    private void ShowWeek()
    {
        chosenView = null;
        board.Padding = week.Days.Count == 0 ? 1 : (1, 17); // inside of its frame
        if (week.Days.Count == 0)
        {
            board.Replace([new EmptyNote(EmptyScenes.Tray, "UI_WeekIsOver", way: EmptyNote.To(Destination.Home, "UI_GoHome"))]);
            return;
        }
        var days = new Row(gap: 8, align: Align.Stretch, grow: 1) { Ui.IsUpright ? null : Captions() };
        foreach (var day in week.Days)
        {
            var view = new TrainingDayView(day, day == chosenDay ? chosenSlot : -1, slot => Choose(day, slot), act => Change(day, act));
            if (day == chosenDay) chosenView = view;
            days.Add(view);
        }
        board.Replace([days]);
    }

    private static Column Captions()
    {
        var captions = new Column(width: labelWidth)
        {
            new Element().Height(TrainingDayView.HeadHeight), Caption("UI_Effort").Height(TrainingDayView.EffortHeight),
        };
        foreach (var part in partsOfDay)
            captions.Add(new Column(justify: Justify.Centre, grow: 1) { Caption(part) }
                .With(x => (x.Basis, x.MinHeight, x.Margin) = (0, 66, new(Top: 8))));
        foreach (var figure in (Phrase[])["UI_Sharpness", "UI_Tactics", "UI_Mood"])
            captions.Add(Caption(figure).Height(TrainingDayView.FigureHeight));
        captions.Add(new Element().Height(TrainingDayView.FootHeight));
        return captions;
    }

    private static Text Caption(Phrase words) => new Label(words, Font.Bold14).Soft();

    private static IEnumerable<Element> Nothing() => [new Label("UI_NothingToPlan", lines: 0).Soft().Padding(18)];

    private IEnumerable<Element> Session(TrainingPlannerDay day)
    {
        var session = day.Sessions[chosenSlot];
        var needed = DiaryManager.GetPlayersNeededForSession(session);
        yield return Head(day, session);
        if (session != DiarySession.none)
        {
            yield return new Row(gap: 8, padding: (10, 16))
            {
                new Text(Texts.Get("UI_PlayerCount", day.CountPlayers(chosenSlot)), Font.Bold15),
                new Text(needed > 0 ? Texts.Get("UI_CountNeeded", needed) : "").Soft().Grow(),
                new Button("UI_Choose", () => ShowPlayers(true), size: ButtonSize.Small),
            };
            yield return new Line();
        }
        yield return SessionOption.Head();
        sessions.Replace(DiaryManager.GetAllAvailableSessionsForTrainingDay(day, chosenSlot)
            .Select(x => SessionOption.Of(x, x == session, OnSelected)));
        yield return sessions; // as far down as somebody has scrolled it
    }

    private Layers Head(TrainingPlannerDay day, DiarySession session)
    {
        var head = new Layers(height: 120, fill: Theme.Paper.SheetAlt);
        if (MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach)
        {
            var face = new Portrait(112);
            face.Avatar.SetFromStaff(coach);
            head.Add(face.At(right: 2, bottom: 0));
        }
        head.Add(new Column(gap: 3, padding: (16, 18), width: 226)
        {
            new Text(Texts.Get("UI_DayAndPart", Locale.Weekday(day.Date), Texts.Get(partsOfDay[chosenSlot])), Font.Text14).Soft(),
            new Text(session == DiarySession.none ? Texts.Get("UI_FreeDay") : DiaryManager.GetDiarySessionDetails(session),
                Font.Head22, lines: 2),
        });
        return head;
    }

    private IEnumerable<Element> Players(TrainingPlannerDay day)
    {
        var session = day.Sessions[chosenSlot];
        var needed = DiaryManager.GetPlayersNeededForSession(session);
        var players = DiaryManager.GetPlayersEligableActivity(session, fillWIthYouthIfSessionLow: true);
        var count = new Text(Font.Bold15);
        var warning = new Label("UI_TooFewPlayers", Font.Bold14, Palette.Bad, lines: 2);
        PlayerPicker picker = null!;
        var submitPlayers = new Button("UI_Done", () => OnSubmitPlayers(picker), ButtonStyle.Strong);
        picker = new PlayerPicker(players, players.Where(x => day.PlayersIn(chosenSlot)?.Contains(x._pID) != false), ShowCount, needed);
        ShowCount();
        return
        [
            Head(day, session),
            new Row(gap: 8, padding: (10, 16)) { count, new Text(needed > 0 ? Texts.Get("UI_CountNeeded", needed) : "").Soft() },
            new Line(),
            picker,
            new Row(gap: 10, padding: (12, 14), fill: Theme.Paper.SheetAlt)
            {
                warning.Grow(), new Spacer(), new Button("Back", () => ShowPlayers(false)), submitPlayers,
            },
        ];

        void ShowCount()
        {
            var selected = picker.Selected.Count;
            count.Value = Texts.Get("UI_PlayerCount", selected);
            (warning.Visible, submitPlayers.Enabled) = (selected < needed, selected >= needed && selected > 0);
        }
    }
}
