using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The measures of a man's and a woman's body. One unit is 1.83 mm: a man's hair begins at 18, his chin is at 181, the
/// shoulders at 215, the waist at 400, the knees at 738, the soles at 976. Joints are so far out from the middle.
/// </summary>
/// <param name="Half">Half the width of the trunk at each height.</param>
/// <param name="Side">Its outline from the armpit down.</param>
/// <param name="Cap">How far out the shoulder of the flat picture reaches; beyond it the arm's own ball makes it round.</param>
/// <param name="Arm">Its radius at shoulder, elbow and wrist.</param>
/// <param name="Leg">Its radius at hip, knee and ankle.</param>
internal sealed record BodyShape(
    Profile Half, Vector2[] Side, float Cap, Vector2 Shoulder, float UpperArm, float Forearm, Vector3 Arm, float Hand,
    float Hip, Vector3 Leg)
{
    public const float Middle = 128, Hair = 18, Soles = 976;

    /// <summary>From hair to chin, and not quite as wide.</summary>
    public const float Face = 163;

    public static readonly BodyShape
        Man = new(
            new((180, 37), (196, 42), (205, 75), (212, 92), (222, 112), (262, 110), (300, 101), (340, 97), (400, 92), (440, 92), (500, 96),
            (552, 101), (660, 112)),
            [new(112, 256), new(104, 274), new(99, 294), new(97, 340), new(92, 400), new(92, 440), new(96, 500)],
            112, new(103, 246), 144, 126, new(29, 21, 16.5f), 0.95f, 41, new(46, 33, 24)),
        Woman = new(
            new((180, 32), (194, 42), (199, 64), (207, 84), (216, 100), (262, 98), (304, 86), (340, 80), (392, 69), (440, 76), (500, 88),
            (552, 91), (660, 104)),
            [new(100, 262), new(93, 277), new(86, 298), new(80, 340), new(69, 392), new(76, 440), new(88, 500)],
            100, new(88, 242), 138, 118, new(27, 17, 13.5f), 0.8f, 37, new(44, 30, 20));

    /// <summary>Half the depth of the trunk.</summary>
    public static readonly Profile Depth = new((180, 22), (205, 28), (230, 38), (270, 50), (340, 52), (420, 46), (552, 48));

    /// <summary>An arm is never quite stretched.</summary>
    public float Reach => UpperArm + Forearm - 0.5f;
}
