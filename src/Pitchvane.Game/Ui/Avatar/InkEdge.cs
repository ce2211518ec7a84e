namespace Pitchvane.Game;

public static class InkEdge
{
    private static readonly Color ink = Palette.InkFaint;
    private static readonly Dictionary<Picture, Picture> shadows = [];
    private static readonly (float X, float Y)[] sides = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    /// <summary>Draws in a club's colour; one as pale as the paper gets a thin line around it.</summary>
    public static void DrawEdged(this Canvas canvas, Picture picture, Rect place, Color color)
    {
        if (Palette.NeedsEdge(color))
        {
            var width = Math.Clamp(place.Width / 60, 0.5f, 1);
            if (!shadows.TryGetValue(picture, out var shadow)) shadows[picture] = shadow = picture.Recolour(_ => ink);
            foreach (var (x, y) in sides) canvas.Draw(shadow, place.Move(x * width, y * width));
        }
        canvas.Draw(picture, place, color);
    }
}
