namespace Pitchvane.Game;

/// <summary>
/// One pocket of the purse: its name and what it holds. A deal that touches it shows what it would leave, its own sum small beside
/// it and, in the bar, in yellow.
/// </summary>
internal sealed class PursePocket : Column
{
    private const float timeToChange = 0.25f, edge = 16;

    public static readonly Color Alarm = Color.Hex(0x4A1D18), PaleRed = Color.Hex(0xFF9C8A);

    private static readonly Color yellow = Color.Hex(0xF3C13A), red = Color.Hex(0xD8503F);

    private readonly Text holds = new(Ui.IsUpright ? Font.Head22.Counting : Font.Head28.Counting) { IsName = true };
    private readonly Text sum = new(Ui.IsUpright ? Font.Bold12 : Font.Bold14);
    private Motion? motion;
    private double shown;
    private int has, change;
    private bool isNew = true;

    public PursePocket(Pocket pocket) : base(padding: Edges, grow: 1)
    {
        (Pocket, Basis) = (pocket, 0);
        Add(new Label(Purse.NameOf(pocket), Ui.IsUpright ? Font.Text12 : Font.Text14, lines: Ui.IsUpright ? 2 : 1).Soft());
        Add(Ui.IsUpright ? new Column { holds, sum } : new Row(gap: 6, align: Align.End) { holds.Grow(), sum });
    }

    public static Sides Edges => new(edge, Ui.IsUpright ? 6 : 13, 14, 0);

    public Pocket Pocket { get; }

    private int Leaves => FinanceController.Clamp((long)has + change);

    private bool IsShort => change != 0 && Leaves < 0;

    /// <summary>The number runs to what would be left.</summary>
    public void Show(int amount, int deal)
    {
        (has, change) = (amount, deal);
        sum.Value = deal == 0 ? "" : Sums.Signed(deal);
        sum.Color = IsShort ? PaleRed : yellow;
        holds.Color = Leaves < 0 ? PaleRed : null;
        motion?.Stop();
        var (from, to) = (isNew ? Leaves : shown, Leaves);
        isNew = false;
        if (from == to) Run(to);
        else motion = Motion.Start(timeToChange, x => Run(from + (to - from) * x));
        Repaint();
    }

    private void Run(double amount) => holds.Value = Money((long)Math.Round(shown = amount));

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (change != 0) canvas.Fill(box, IsShort ? Alarm : Color.Hex(0x26332D));
        canvas.Dash(Shape.Polyline(new(0, 12), new(0, box.Height - 8)), Color.Hex(0x4F5B54), 1.5f, 4, 4, round: false);
        if (change == 0) return;
        var bar = new Rect(edge, box.Height - 8, box.Width - edge - 14, 4);
        double most = Math.Max(1, Math.Max(has, Leaves));
        canvas.Fill(bar, Color.Hex(0x3B4943));
        canvas.Fill(Part(Math.Max(has, Leaves)), IsShort ? red : yellow);
        canvas.Fill(Part(Math.Min(has, Leaves)), Palette.Lime);

        Rect Part(int amount) => bar with { Width = (float)(Math.Max(0, amount) / most) * bar.Width };
    }
}
