using System.Numerics;
using static Pitchvane.Game.Silhouette;

namespace Pitchvane.Game;

internal enum Sleeves { Plain, Second, LeftSecond, Rings, Line }

/// <summary>The second colour of a kit by its style, from the shoulders down to the hem.</summary>
/// <param name="Line">The width of a line along the sleeves.</param>
/// <param name="HasTrim">The sleeves end in the second colour.</param>
internal sealed record KitPattern(Vector2[][] Shapes, Sleeves Sleeves = Sleeves.Plain, float Line = 0, bool HasTrim = false)
{
    public static readonly KitPattern Plain = new([]);

    private static readonly KitPattern[] styles =
    [
        Plain,
        new([], HasTrim: true),
        new(Row(5, i => Box(42.5f + 38 * i, 180, 19, 380)), Sleeves.Line, 19),
        new(Row(14, i => Box(-30, 203 + 26 * i, 320, 13)), Sleeves.Rings),
        new([[new(64, 200), new(28, 300), new(-30, 300), new(-30, 200)], [new(192, 200), new(228, 300), new(290, 300), new(290, 200)]],
            Sleeves.Second),
        new([Box(-30, 180, 158, 380)], Sleeves.LeftSecond),
        new([Box(-30, 180, 158, 165), Box(128, 345, 158, 220)], Sleeves.LeftSecond),
        new([[new(60, 197), new(103, 190), new(290, 275), new(290, 303)]]),
        new([[new(43, 208), new(71, 201), new(128, 225), new(185, 201), new(213, 208), new(128, 244)]]),
        new(Row(13, i => Box(36.7f + 15 * i, 180, 2.6f, 380)), Sleeves.Line, 2.6f),
    ];

    public static KitPattern Of(int style)
    {
        var pattern = styles[Kit.KnownStyle(style)];
        return pattern with { Shapes = Array.ConvertAll(pattern.Shapes, x => Finer(x)) };
    }

    private static Vector2[][] Row(int count, Func<int, Vector2[]> shape) => [.. Enumerable.Range(0, count).Select(shape)];
}
