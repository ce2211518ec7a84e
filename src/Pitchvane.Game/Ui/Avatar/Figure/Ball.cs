using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What limbs are made of: rows of these with a skin drawn tight around them.</summary>
internal readonly record struct Ball(Vector3 At, float Radius)
{
    /// <summary>An elbow or a knee without a corner: a short bow takes the place of the middle ball.</summary>
    public static Ball[] Bend(Ball from, Ball middle, Ball to, float bow = 24)
    {
        var (a, b) = (Toward(middle.At, from.At, bow), Toward(middle.At, to.At, bow));
        return
        [
            from,
            new(a, float.Lerp(middle.Radius, from.Radius, 0.15f)),
            new((a + 2 * middle.At + b) / 4, middle.Radius),
            new(b, float.Lerp(middle.Radius, to.Radius, 0.15f)),
            to,
        ];
    }

    public static Vector3 Toward(Vector3 from, Vector3 to, float by) => from + Unit(to - from) * by;

    /// <summary>Of length 1; nothing stays nothing.</summary>
    public static Vector3 Unit(Vector3 v) => v == default ? v : Vector3.Normalize(v);
}
