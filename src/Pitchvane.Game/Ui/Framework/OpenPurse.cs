namespace Pitchvane.Game;

/// <summary>The purse, opened: a note in each pocket, and on the leather what it is made of.</summary>
internal sealed class OpenPurse : ScrollArea
{
    private static readonly Color flap = Color.Hex(0x6E4526), lining = Color.Hex(0x8A5A34), leather = Color.Hex(0xA66E3F);
    private static readonly Color rim = Color.Hex(0xC08650), seam = Color.Hex(0xD9A871);

    private static readonly Phrase[] meanings = ["UI_AboutBank", "UI_AboutPromised", "UI_AboutFees", "UI_AboutWages", "UI_AboutLoan"];

    public OpenPurse(Purse purse) : base(grow: 0)
    {
        (Background, Theme) = (lining, Theme.On(leather));
        var pockets = purse.Pockets.ToList();
        Add(new Grid([.. Enumerable.Repeat(Engine.Length.Rest, Ui.IsUpright ? 2 : pockets.Count)], gap: 16, padding: (28, 40))
        {
            pockets.Select(x => Pocket(purse, x)),
        });
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        canvas.Fill(box with { Height = 150 }, flap);
        foreach (var y in (float[])[14, box.Height - 12])
            canvas.Dash(Shape.Polyline(new(16, y), new(box.Width - 16, y)), seam, 2, 9, 7, round: false);
    }

    private static Column Pocket(Purse purse, Pocket pocket) => new()
    {
        new Column(gap: 4, padding: new Sides(16, 14, 16, 10), fill: Color.Hex(0xFDFBF5))
        {
            new Label(Purse.NameOf(pocket), Font.Bold17),
            new Text(Money(purse[pocket]), Font.Head38.AsWritten, Sums.Warning(purse[pocket])) { IsName = true },
        }.Margin((0, 8)).In(Theme.Paper),
        new Leather
        {
            new Label(meanings[(int)pocket], Font.Text17, lines: 3).Least(height: 66),
            purse.PartsOf(pocket).Select(x => Facts.Line(x.Name, Money(x.Amount))),
        },
    };

    private sealed class Leather : Column
    {
        public Leather() : base(gap: 4, padding: new Sides(20, 26, 20, 24), grow: 1) => MinHeight = 200;

        protected override void Paint(Canvas canvas, Rect box)
        {
            canvas.Fill(box, leather, 10);
            canvas.Fill(box with { Height = 8 }, rim, 3);
            var (right, bottom) = (box.Width - 8, box.Height - 8);
            canvas.Dash(Shape.Polyline(new(8, 14), new(8, bottom), new(right, bottom), new(right, 14)), seam.Fade(0.8f), 2, 6, 5,
                round: false);
        }
    }
}
