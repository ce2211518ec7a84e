using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>Where somebody is seen: the size of a unit of his body, the middle of it, his soles, and how far he is turned.</summary>
internal readonly record struct Placement(float Size, float X, float Soles, float Turn)
{
    private const float MetresPerUnit = 0.001827f;

    /// <summary>One eye fits all places: so far before the middle of the room, and seeing 60 degrees from top to bottom.</summary>
    private const float EyeDistance = 1.56f, HalfView = 30 * MathF.PI / 180;

    /// <summary>Metres to the left, up and towards the eye, and degrees to the left, by position.</summary>
    private static readonly (float X, float Y, float Z, float Turn)[] all =
    [
        (0.4f, -1.24f, -2, -20),
        (1.2f, -0.9f, 0, -45),
        (0, -0.9f, 0, 0),
        (0, -1.43f, 0.6f, 0),
        (0, -0.5f, 0, 0),
        (0, -1.38f, 0.48f, 0),
        (0.28f, -1.13f, -1.16f, -16),
        (1.22f, -1.02f, -1.35f, -43),
        (1.37f, -1.07f, -1.6f, -30),
        (0.03f, -1.31f, 0.33f, -7.09f),
        (0, -1.37f, 0.24f, 0),
        (0.32f, -1.43f, 0.7f, -22),
        (0.06f, -1.44f, 0.66f, -9),
        (0, -1.37f, 0.5f, 0),
        (0.28f, -1.16f, -1.52f, -16),
        (1.22f, -1.14f, -1.35f, -43),
        (1.02f, -1.11f, -1.07f, -48),
    ];

    /// <summary>In a picture of this size.</summary>
    public static Placement Of(AvatarPosition position, Rect picture)
    {
        var (x, y, z, turn) = all[(int)position];
        var away = EyeDistance - z;
        var metre = picture.Height / (2 * MathF.Tan(HalfView) * away);
        return new(metre * MetresPerUnit, picture.Centre.X - x * metre, picture.Centre.Y - y * metre,
            -turn - MathF.Atan2(x, away) * 180 / MathF.PI);
    }
}
