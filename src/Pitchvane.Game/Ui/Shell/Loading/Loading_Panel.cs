namespace Pitchvane.Game;

/// <summary>Shown between two scenes: how far the work is, and something worth knowing meanwhile.</summary>
public sealed class Loading_Panel : BasePanel
{
    private static readonly PhraseFamily<int> hints = new("Hints{0}", Enumerable.Range(1, 25));

    /// <summary>The loader's steps in their order.</summary>
    private static readonly Phrase[] steps = ["LoadingUser", "LoadingStaff", "LoadingClubs", "LoadingPlayers", "LoadingFixtures"];

    private readonly int hint = Rng.Show.Next(1, hints.Count + 1);
    private Scenery tunnel = null!;
    private Label step = null!;

    protected override bool AllowBackOnEsc => false;

    /// <summary>From 0 to 1.</summary>
    internal static float Progress => (Array.IndexOf(steps, DataManager.ProgressText) + 1f) / (steps.Length + 1);

    protected override Element Layout() => new Layers
    {
        (tunnel = new Scenery((canvas, box) => Tunnel.Paint(canvas, box, Progress))),
        new Scenery(WaitingPlayers.Paint),
        new Column(gap: 4, padding: (16, 40), fill: Palette.Club1, align: Align.Centre)
        {
            (step = new Label("", Font.Head38, align: TextAlign.Centre)),
            new Label(hints[hint], Font.Text17, align: TextAlign.Centre, lines: 0) { MaxWidth = Sign - 80 },
            new Element().At(left: 0, top: 0, right: 0).Height(6).Fill(Palette.Club2),
        }.Corner(4).Clip().In(Theme.On(Palette.Club1)).Width(Sign).With(x => x.Place = new(Length.Part(0.5f), 30, default, default, 0.5f)),
    };

    /// <summary>What hangs from the ceiling.</summary>
    private static float Sign => Math.Min(688, Ui.Size.X - 48);

    protected override void Fill() => ShowStep();

    protected override void ActivePanelUpdate()
    {
        if (step.Value != Step) ShowStep();
    }

    /// <summary>What is being done.</summary>
    internal static Phrase Step => DataManager.ProgressText.IsNothing ? "LoadingPlain" : DataManager.ProgressText;

    private void ShowStep()
    {
        step.Value = Step;
        tunnel.PaintAnew();
    }
}
