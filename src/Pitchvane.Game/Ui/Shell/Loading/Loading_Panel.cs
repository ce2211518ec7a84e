namespace Pitchvane.Game;

/// <summary>Shown between two scenes: how far the work is, and something worth knowing meanwhile.</summary>
public sealed class Loading_Panel : BasePanel
{
    private const int HintCount = 25;

    /// <summary>The loader's steps in their order.</summary>
    private static readonly string[] steps = ["LoadingUser", "LoadingStaff", "LoadingClubs", "LoadingPlayers", "LoadingFixtures"];

    private readonly int hint = Rng.Show.Next(1, HintCount + 1);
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
            new Label($"Hints{hint}", Font.Text17, align: TextAlign.Centre, lines: 0) { IsSoft = true, MaxWidth = 560, Margin = new(Top: 12) },
        },
    }.In(Theme.Night);

    protected override void Fill() => ShowStep();

    protected override void ActivePanelUpdate()
    {
        if (step.Value != Step) ShowStep();
    }

    /// <summary>The key of what is being done.</summary>
    internal static string Step => DataManager.ProgressText.Length > 0 ? DataManager.ProgressText : "LoadingPlain";

    private void ShowStep()
    {
        step.Value = Step;
        bar.GoTo(Progress);
        tunnel.PaintAnew();
    }
}
