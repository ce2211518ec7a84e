namespace Pitchvane.Game;

/// <summary>A bound book that lies open, with a ribbon in the club's second colour. Its two pages stand in the braces.</summary>
internal sealed class LedgerBook : Element
{
    private const float Cover = 16, Leaves = 20;

    private static readonly Color paper = Color.Hex(0xFBF8F0), edge = Color.Hex(0xCFC4AB), leaf = Color.Hex(0xE5DCC8);

    public LedgerBook() => (Flow, Align, Padding) = (Flow.Row, Align.Stretch, (Cover + 8, Cover + Leaves));

    public override void Add(Element? child)
    {
        if (child is not null) (child.Grow, child.Basis) = (1, 0);
        base.Add(child);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var middle = box.Width / 2;
        canvas.Fill(box.Shrink(Cover), Color.Lerp(Palette.Club1, Color.Black, 0.16f), 6);
        canvas.Fill(new(middle - 8, Cover, 16, box.Height - 2 * Cover), Color.Lerp(Palette.Club1, Color.Black, 0.36f));
        var pages = new Rect(Cover + 8, Cover + 8, box.Width - 2 * (Cover + 8), box.Height - 2 * (Cover + 8));
        Color[] leaves = [edge, leaf, paper];
        for (var i = 0; i < leaves.Length; i++) canvas.Fill(new(pages.X + 6 * i, pages.Y, pages.Width - 12 * i, pages.Height), leaves[i]);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        var (middle, height) = (box.Width / 2, box.Height - 2 * (Cover + 8));
        foreach (var (left, width, shade) in ((float, float, float)[])[(-22, 22, 0.045f), (-9, 9, 0.07f), (0, 7, 0.03f)])
            canvas.Fill(new(middle + left, Cover + 8, width, height), Palette.Ink.Fade(shade));
        canvas.Save();
        canvas.Move(middle - 720, Cover - 16);
        canvas.Scale(1, (box.Height - 4) / 832);
        canvas.FillShape(ribbon, Palette.Club2);
        canvas.FillShape(ribbonShade, Color.Lerp(Palette.Club2, Color.Black, 0.14f));
        canvas.Restore();
    }

    private static readonly Shape ribbon = Shape.Svg("M714 16h12C726 236 742 456 738 829l-7-7-6 8C729 456 713 236 714 16z"),
        ribbonShade = Shape.Svg("M714 16h5C719 236 734 456 731 822l-6 8C729 456 713 236 714 16z");
}
