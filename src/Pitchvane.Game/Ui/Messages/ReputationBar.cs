namespace Pitchvane.Game;

/// <summary>A reputation on its way from what it was to what it is.</summary>
internal sealed class ReputationBar : Column
{
    private readonly float before, now;
    private readonly Text figure = new(Font.Head38.AsWritten);
    private readonly Drawing bar;
    private float shown;

    public ReputationBar(float before, float now) : base(gap: 10)
    {
        (this.before, this.now, shown) = (before, now, before);
        figure.Color = now < before ? Palette.Bad : Palette.Good;
        Add(new Row(gap: 18)
        {
            new Label("UI_Reputation", Font.Text17).Grow(),
            new Text($"{(int)before}", Font.Head28.AsWritten, Palette.InkFaint),
            figure,
        });
        Add(bar = new Drawing(PaintBar).Height(20));
        MoveTo(0);
    }

    public void MoveTo(float part)
    {
        shown = before + (now - before) * part;
        figure.Value = $"{(int)shown}";
        bar.Repaint();
    }

    private void PaintBar(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box, 4);
        canvas.Fill(box, Theme.Paper.Track);
        canvas.Fill(box with { Width = box.Width * Math.Max(before, shown) / 100 }, now < before ? Palette.Bad : Palette.NightGood);
        canvas.Fill(box with { Width = box.Width * Math.Min(before, shown) / 100 }, Palette.Ink);
        canvas.Restore();
    }
}
