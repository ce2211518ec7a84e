namespace Pitchvane.Game;

/// <summary>The first five kicks of each side in a shoot-out.</summary>
public sealed class PenaltyDisplay : Element
{
    private const int kicks = 5;
    private const float mark = 22, apart = 28, between = 60;

    private readonly List<bool>[] results = [[], []];

    public PenaltyDisplay() => (Visible, Width, Height) = (false, 2 * kicks * apart + between, mark + 4);

    public void AddResult(bool home, bool goal)
    {
        var side = results[home ? 0 : 1];
        if (side.Count < kicks) side.Add(goal);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        for (var side = 0; side < 2; side++)
            for (var i = 0; i < kicks; i++)
            {
                var centre = new System.Numerics.Vector2((side == 0 ? 0 : kicks * apart + between) + (i + 0.5f) * apart, box.Height / 2);
                if (i >= results[side].Count) canvas.Ring(centre, mark / 2 - 2, Colours.Track, 2);
                else
                {
                    var isIn = results[side][i];
                    canvas.Disc(centre, mark / 2, isIn ? Palette.NightGood : Palette.NightBad);
                    canvas.Draw(Picture.Icon(isIn ? "check" : "close"), Rect.Around(centre, mark - 6, mark - 6), Palette.Ink);
                }
            }
    }
}
