using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A shape of somebody's looks in its final colour.</summary>
internal sealed record Piece(string Name, Color Color, Vector2[][] Lines)
{
    public float Width => Lines.Length == 0 ? 0 : Lines.Max(x => x.Max(p => p.X)) - Lines.Min(x => x.Min(p => p.X));

    /// <summary>Of the same cloth, in the shade.</summary>
    public Color Shaded(float light = 0.87f) => Color.Shaded(light);
}

internal static class Shading
{
    public static Color Shaded(this Color color, float light = 0.87f) => color * new Color(light, light, light);
}
