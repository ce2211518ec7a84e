namespace Pitchvane.Game;

/// <summary>
/// The club's purse at the foot of a screen: what it holds and, while a deal lies on the table, what that would leave. Pressed, it
/// opens.
/// </summary>
public sealed class PurseStrip : Control
{
    public const float Tall = 72;

    private const float alone = 60, withWords = 172;

    private readonly Row clasp;
    private readonly Text words = new(Font.Bold14, Palette.Lime);
    private readonly Label borrowed = new("UI_OverdraftPays", Font.Text12, Color.Hex(0xF3C13A), lines: 2);
    private readonly PurseWarning warning = new();
    private readonly List<PursePocket> pockets = [];
    private (Club? Club, int Bank, int Promised, int Fees, int Wages) seen;
    private PurseChange onTable;

    public PurseStrip()
    {
        (Flow, Align, Height, Background, Theme) = (Flow.Row, Align.Stretch, Tall, Palette.Ink, Theme.On(Palette.Ink));
        Shrink = 0;
        Add(clasp = new Row(gap: 10, padding: new Sides(18, 4, 10, 0))
        {
            new Drawing(PaintPurse).Size(30, 26), new Column(grow: 1) { words, borrowed },
        });
        clasp.Shrink = 0;
        Add(warning);
    }

    /// <summary>What lies on the table, and when it would come true; without either, the table is empty.</summary>
    public void Show(PurseChange deal = default, string when = "")
    {
        (onTable, words.Value) = (deal, when);
        Refresh();
    }

    public void Refresh()
    {
        Visible = MyClub is not null;
        if (MyClub is not { } club) return;
        var purse = new Purse(club);
        seen = Glance(club, purse);
        if (!purse.Pockets.SequenceEqual(pockets.Select(x => x.Pocket))) Sew(purse);
        var isDeal = onTable != default;
        warning.Show(onTable.IsSpending ? purse.GetShortfall(onTable) : null);
        foreach (var pocket in pockets)
        {
            var change = purse.GetChange(pocket.Pocket, onTable);
            pocket.Show(purse[pocket.Pocket], change);
            pocket.Visible = (!Ui.IsUpright || !isDeal || change != 0) && !(warning.Visible && pocket.Pocket == Pocket.Bank);
        }
        words.Visible = words.Value.Length > 0;
        borrowed.Visible = purse.IsPaidByOverdraft(onTable);
        words.Lines = borrowed.Visible ? 2 : 3;
        clasp.Visible = !Ui.IsUpright || words.Visible;
        clasp.Width = words.Visible ? withWords : alone;
    }

    /// <summary>Money moves while the screen is shown, too. What a bank would add takes long to work out, and hangs on the rest.</summary>
    internal void Follow()
    {
        if (MyClub is null ? seen.Club is not null : seen != Glance(MyClub, new Purse(MyClub))) Refresh();
    }

    protected override void Clicked()
    {
        if (Ui.CloseList() || MyClub is not { } club) return;
        Ui.OpenList(new OpenPurse(new Purse(club)), this);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        canvas.Dash(Shape.Polyline(new(0, 5), new(box.Width, 5)), Color.Hex(0x5F6C64), 1.5f, 4, 4, round: false);
        if (IsHovered) canvas.Fill(box, Color.White.Fade(IsPressed ? 0.09f : 0.045f));
        if (IsFocused && Ui.ShowsFocus) canvas.Frame(box.Shrink(1), FocusColor, 2);
    }

    private static (Club, int, int, int, int) Glance(Club club, Purse purse) =>
        (club, purse[Pocket.Bank], purse[Pocket.Promised], purse[Pocket.Fees], purse[Pocket.Wages]);

    private void Sew(Purse purse)
    {
        pockets.ForEach(x => x.Remove());
        pockets.Clear();
        pockets.AddRange(purse.Pockets.Select(x => new PursePocket(x)));
        Add(pockets);
    }

    private static void PaintPurse(Canvas canvas, Rect box)
    {
        var (leather, flap) = (Color.Hex(0xB47A48), Color.Hex(0x8A5A34));
        canvas.FillShape(Shape.Svg("M3 4h22a2 2 0 0 1 2 2v3H3z"), flap);
        canvas.FillShape(Shape.Svg("M2 7h25a3 3 0 0 1 3 3v13a3 3 0 0 1 -3 3H3a3 3 0 0 1 -3 -3V6a3 3 0 0 0 3 2z"), leather);
        canvas.FillShape(Shape.Svg("M20 13h10v7H20a3.5 3.5 0 0 1 0 -7z"), flap);
        canvas.Disc(new(21, 16.5f), 1.8f, Color.Hex(0xF3C13A));
    }
}
