namespace Pitchvane.Game;

/// <summary>A figure of each side with the home side's on the left, and between them a bar in the colours of both kits.</summary>
public sealed class ShareBar : Element
{
    private const float Thickness = 6;

    private readonly Text home, away;
    private readonly Drawing bar;
    private (float Home, float Away) shown = (-1, -1);

    public ShareBar(Phrase caption, bool isSmall)
    {
        (Flow, Align, Gap) = (Flow.Row, Align.Centre, 12);
        var font = isSmall ? Font.Bold14 : Font.Head22.Counting;
        Add(home = new Text(font, align: TextAlign.Centre).Width(isSmall ? 40 : 64));
        Add(new Column(gap: isSmall ? 0 : 5, grow: 1)
        {
            new Label(caption, isSmall ? Font.Text14 with { LineHeight = 18 } : Font.Text17, align: TextAlign.Centre).Soft(),
            (bar = new Drawing(PaintBar).Height(Thickness)),
        });
        Add(away = new Text(font, align: TextAlign.Centre).Width(isSmall ? 40 : 64));
    }

    public void Show(float ours, float theirs, string unit)
    {
        if (shown == (ours, theirs)) return;
        shown = (ours, theirs);
        (home.Value, away.Value) = ($"{ours}{unit}", $"{theirs}{unit}");
        bar.Repaint();
    }

    private void PaintBar(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box, Thickness / 2);
        var part = shown.Home + shown.Away <= 0 ? 0.5f : shown.Home / (shown.Home + shown.Away);
        canvas.Fill(box, MatchColours.OnNight(MatchKits.Away));
        canvas.Fill(box with { Width = box.Width * part }, MatchColours.OnNight(MatchKits.Home));
        canvas.Fill(new(box.Width * part - 1, 0, 2, box.Height), Colours.Sheet);
        canvas.Restore();
    }
}
