namespace Pitchvane.Game;

public sealed partial class TrainingSchedulePanel
{
    private static readonly Phrase[] intensities = ["VeryIntense", "Balanced", "Relaxed"];

    private static readonly (IconName Icon, Phrase Name)[] focuses =
    [
        ("balanced", "Balanced"), ("defending", "Defending"), ("play-short", "Possession"),
        ("attacking", "Attacking"), ("finishing", "Finishing"),
        ("tactics", "UI_Tactics"), ("set-piece", "UI_SetPieces"), ("morale-happy", "UI_Mood"), ("fitness", "UI_Fitness"),
    ];

    private readonly List<Tile> intensityToggles = [], focusToggles = [];
    private Element coach = null!, condition = null!, today = null!, focus = null!;
    private Button planner = null!;

    protected override Element Layout()
    {
        intensityToggles.Clear();
        focusToggles.Clear();
        for (var i = 0; i < intensities.Length; i++) intensityToggles.Add(Intensity(i));
        for (var i = 0; i < focuses.Length; i++) focusToggles.Add(Focus(i));
        planner = new Button("UI_PlanWeek", PanelManager.Show<TrainingPlannerPanel>, ButtonStyle.Strong);
        var columns = Ui.IsUpright ? 3 : focuses.Length / 3;
        return new Page("Training Schedule", GoToLastPanel, actions: [planner])
        {
            Ui.IsUpright ? new Row(gap: 16, align: Align.Stretch) { Coach().Width(240), Squad().Grow() }
                : new Column(gap: 16, width: 300) { Coach().Grow(), Squad() },
            new Column(gap: 16, grow: 1)
            {
                new Card("UI_HowHard", gap: 12, grow: 1)
                {
                    new Row(gap: 12, align: Align.Stretch, grow: 1) { intensityToggles },
                }.Least(height: 250),
                (focus = new Card("UI_OnWhat", gap: 12)
                {
                    new Grid([.. Enumerable.Repeat(Length.Rest, columns)], gap: 10) { focusToggles },
                }),
            },
            new Card("UI_Today", gap: 8, width: Ui.IsUpright ? Length.Auto : 260) { (today = new Column(grow: 1)) }.Least(height: 560),
        };
    }

    private Layers Coach() => (Layers)(coach = new Layers(height: Ui.IsUpright ? 220 : Length.Auto).Clip().Corner(4));

    private Card Squad() => new("UI_Squad", gap: 12) { (condition = new Column(gap: 12)) };

    protected override void Fill()
    {
        var isDugout = DataManager.CurrentUser is { InBoardroom: false };
        (focus.Visible, planner.Visible) = (isDugout, isDugout);
        coach.Replace([TacticalEffectivenessPanel.HeadCoach()]);
        var squad = MyClub?._squadController;
        condition.Replace([HomeCards.Gauge("UI_Fitness", squad?.GetSquadFitness() ?? 0),
            HomeCards.Gauge("UI_Sharpness", squad?.GetAverageSquadSharpness() ?? 0)]);
        today.Replace(MyClub is not null && DataManager.CurrentUser?.diary.GetScheduleForToday() is { } entry
            ? [new TrainingDayView(new(DateManager.gameDate, entry))] : []);
        UpdateToggles();
    }

    private void UpdateToggles()
    {
        if (!IsShown || DataManager.CurrentUser is not { } user) return;
        for (var i = 0; i < intensityToggles.Count; i++) intensityToggles[i].Selected = i == user.trainingIntensity;
        for (var i = 0; i < focusToggles.Count; i++) focusToggles[i].Selected = i == user.TrainingFocus;
    }

    /// <summary>With the fortnight that leads up to a match.</summary>
    private Tile Intensity(int intensity)
    {
        var days = new Row(gap: 3, align: Align.End, grow: 1);
        foreach (var day in DiaryManager.GetBuildUp(intensity)) days.Add(new BuildUpDay(day));
        return new Tile(() => OnToggleIntensity(intensity), grow: 1, padding: (14, 16))
        {
            new Column(gap: 12, grow: 1)
            {
                new Label(intensities[intensity], Font.Head22), days.Least(height: 90),
                new Label("UI_FortnightBeforeMatch", Font.Text12, lines: 2).Soft(),
            },
        }.Frame(Theme.Paper.Rule).Corner(4).With(x => (x.Basis, x.Align) = (0, Align.Stretch));
    }

    private Tile Focus(int chosen) => new Tile(() => OnToggleFocus(chosen), gap: 12, padding: (0, 14), height: 52)
    {
        new Icon(focuses[chosen].Icon, 22), new Label(focuses[chosen].Name, Font.Bold15).Grow(),
    }
        .Frame(Theme.Paper.Rule).Corner(4);

    /// <summary>As high as on the month's page.</summary>
    private sealed class BuildUpDay : Element
    {
        private readonly DiaryEntry day = new();

        public BuildUpDay(TrainingIntensity intensity)
        {
            day.SetEvent(DiaryEvent.training, (int)intensity);
            (Grow, Height) = (1, Length.Part(1));
        }

        protected override void Paint(Canvas canvas, Rect box)
        {
            var colour = DiaryManager.GetTrainingIntensityColour(day);
            var height = box.Height * DiaryPanelEntry.LoadOf(day) / 0.55f;
            canvas.Fill(new(0, box.Height - height, box.Width, height), Color.Lerp(Palette.Sheet, colour, 0.4f));
            canvas.Fill(new(0, box.Height - height, box.Width, 4), colour);
        }
    }
}
