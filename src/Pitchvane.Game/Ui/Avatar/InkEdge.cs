namespace Pitchvane.Game;

public static class InkEdge
{
    private static readonly Dictionary<(Picture, Color), Picture> shadows = [];
    private static readonly (float X, float Y)[] sides = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    /// <summary>Draws in a club's colour; one as pale as the paper, or like the ground it lies on, gets a thin line around it.</summary>
    public static void DrawEdged(this Canvas canvas, Picture picture, Rect place, Color color, Color? ground = null)
    {
        if (EdgeOf(color, ground) is { } ink)
        {
            var width = Math.Clamp(place.Width / 60, 0.5f, 1);
            if (!shadows.TryGetValue((picture, ink), out var shadow)) shadows[(picture, ink)] = shadow = picture.Recolour(_ => ink);
            foreach (var (x, y) in sides) canvas.Draw(shadow, place.Move(x * width, y * width));
        }
        canvas.Draw(picture, place, color);
    }

    private static Color? EdgeOf(Color color, Color? ground) => Palette.NeedsEdge(color) ? Palette.InkFaint
        : ground is { } under && MatchKits.ColorClash(color, under) ? Palette.TextOn(under) : null;
}
