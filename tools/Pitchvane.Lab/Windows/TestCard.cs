using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>
/// Shows whether a window is drawn to its last pixel and feels the pointer where it is: lines one pixel thin, upright above and
/// level below, a red edge, and nine blue spots that turn green under the pointer and yellow with every other click.
/// </summary>
internal sealed class TestCard : Layers
{
    public static readonly Color Calm = Color.Bytes(0, 0, 255), Lit = Color.Bytes(0, 255, 0), Clicked = Color.Bytes(255, 255, 0);
    private static readonly Color edge = Color.Bytes(255, 0, 0);

    public TestCard()
    {
        var spots = new Grid([Length.Rest, Length.Rest, Length.Rest], [Length.Rest, Length.Rest, Length.Rest]);
        for (var i = 0; i < 9; i++) spots.Add(new Row(justify: Justify.Centre) { new Spot() });
        Add(spots);
    }

    /// <summary>What belongs there, as long as no spot does.</summary>
    public static Color At(int x, int y, int width, int height)
    {
        if (x == 0 || y == 0 || x == width - 1 || y == height - 1) return edge;
        return (y < height / 2 ? x : y) % 2 == 0 ? Color.Black : Color.White;
    }

    /// <summary>The middles of the spots, in pixels.</summary>
    public static IEnumerable<Vector2> Spots(int width, int height) =>
        Enumerable.Range(0, 9).Select(i => new Vector2(width * (i % 3 * 2 + 1) / 6f, height * (i / 3 * 2 + 1) / 6f));

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (width, height) = ((int)MathF.Round(box.Width * Ui.PixelScale), (int)MathF.Round(box.Height * Ui.PixelScale));
        canvas.Save();
        canvas.Scale(1 / Ui.PixelScale);
        canvas.Fill(new(0, 0, width, height), edge);
        canvas.Fill(new(1, 1, width - 2, height - 2), Color.Black);
        for (var x = 1; x < width - 1; x += 2) canvas.Fill(new(x, 1, 1, height / 2 - 1), Color.White);
        for (var y = height / 2 | 1; y < height - 1; y += 2) canvas.Fill(new(1, y, width - 2, 1), Color.White);
        canvas.Restore();
    }

    private sealed class Spot : Control
    {
        private bool isClicked;

        public Spot() => (Width, Height) = (24, 24);

        protected override void Clicked()
        {
            isClicked = !isClicked;
            _ = Clipboard.Text; // nobody has copied anything, and the window stays all the same
            Repaint();
        }

        protected override void Paint(Canvas canvas, Rect box)
        {
            isClicked &= IsHovered;
            canvas.Fill(box, isClicked ? TestCard.Clicked : IsHovered ? Lit : Calm);
        }
    }
}
