namespace Pitchvane.Game;

public static class InkEdge
{
    private const int mostShadows = 500;

    private static readonly Dictionary<(Picture, Color), Picture> shadows = [];
    private static readonly (float X, float Y)[] sides =
        [(-1, 0), (1, 0), (0, -1), (0, 1), (-0.7f, -0.7f), (0.7f, -0.7f), (-0.7f, 0.7f), (0.7f, 0.7f)];

    /// <summary>Draws in a club's colour; one as pale as the paper, or like the ground it lies on, gets a thin line around it.</summary>
    public static void DrawEdged(this Canvas canvas, Picture picture, Rect place, Color color, Color? ground = null)
    {
        if (EdgeOf(color, ground) is { } ink) canvas.DrawRim(picture, place, ink, Math.Clamp(place.Width / 60, 0.5f, 1));
        canvas.Draw(picture, place, color);
    }

    /// <summary>What shows of a picture's outline in one colour, with the picture itself drawn over it.</summary>
    public static void DrawRim(this Canvas canvas, Picture picture, Rect place, Color color, float width)
    {
        if (!shadows.TryGetValue((picture, color), out var shadow))
        {
            if (shadows.Count > mostShadows) shadows.Clear();
            shadows[(picture, color)] = shadow = picture.Recolour(_ => color);
        }
        foreach (var (x, y) in sides) canvas.Draw(shadow, place.Move(x * width, y * width));
    }

    private static Color? EdgeOf(Color color, Color? ground) => Palette.NeedsEdge(color) ? Palette.InkFaint
        : ground is { } under && MatchKits.ColorClash(color, under) ? Palette.TextOn(under) : null;
}
