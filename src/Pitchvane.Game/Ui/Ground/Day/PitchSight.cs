using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Where the places of a pitch appear in a picture that looks along it. They are given in metres: ahead of the centre spot, to
/// the right of it, and above the grass.
/// </summary>
public sealed class PitchSight(Space space, float width, float height)
{
    public const float HalfLength = 52.5f, HalfWidth = 34;

    private const int steps = 16;

    public Vector2 At(float ahead, float right, float above = 0) => space.PlaceOf(new(ahead, above, right), width, height) ?? default;

    /// <summary>Where a cell of a formation lies for the side that plays away from the eye.</summary>
    public static (float Ahead, float Right) PlaceOf(PitchCoord cell) =>
        (Math.Max((cell.y + 0.5f) * 2 * HalfLength / MatchEngine.PitchLength, 8) - HalfLength, (cell.x - 10) * 3.1f);

    /// <summary>A part of the grass between two lines across and two along.</summary>
    public Shape Area(float from, float left, float to, float right) =>
        Shape.Polygon(At(from, left), At(to, left), At(to, right), At(from, right));

    /// <summary>A way over the grass, or through the air: it passes near the middle point.</summary>
    public Vector2[] Way(Vector3 from, Vector3 by, Vector3 to)
    {
        var points = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var part = (float)i / steps;
            var place = Vector3.Lerp(Vector3.Lerp(from, by, part), Vector3.Lerp(by, to, part), part);
            points[i] = At(place.X, place.Y, place.Z);
        }
        return points;
    }
}
