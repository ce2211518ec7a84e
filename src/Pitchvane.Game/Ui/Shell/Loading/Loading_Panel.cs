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
    private Bar bar = null!;

    protected override bool AllowBackOnEsc => false;

    /// <summary>From 0 to 1.</summary>
    internal static float Progress => (Array.IndexOf(steps, DataManager.ProgressText) + 1f) / (steps.Length + 1);

    protected override Element Layout() => new Layers
    {
        (tunnel = new Scenery((canvas, box) => Tunnel.Paint(canvas, box, Progress))),
        new Column(gap: 12, align: Align.Centre, justify: Justify.End, padding: new Sides(24, 24, 24, 48))
        {
            (step = new Label("", Font.Head34, align: TextAlign.Centre)),
            (bar = new Bar(0, Palette.Lime, 8, 480)),
            new Label(hints[hint], Font.Text17, align: TextAlign.Centre, lines: 0) { IsSoft = true, MaxWidth = 560, Margin = new(Top: 12) },
        },
    }.In(Theme.Night);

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
        bar.GoTo(Progress);
        tunnel.PaintAnew();
    }
}
