using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A man at play as a row of angles, in degrees: on the way from one stance to another every joint glides. Limbs are those on the
/// viewer's left and right while he faces him.
/// </summary>
/// <param name="Body">Turned to the right, leaning forward, rolled to the right.</param>
/// <param name="Spine">Bent forward, aside, twisted.</param>
/// <param name="Head">Turned as it is seen, tilted, nodding.</param>
/// <param name="Legs">Thigh forward and outward, knee bent, toes down.</param>
/// <param name="Arms">Forward, outward, turned in, elbow bent.</param>
/// <param name="Air">How far his lowest point is above the lawn, in units of the body.</param>
public sealed record Stance(
    Vector3 Body, Vector3 Spine, Vector3 Head, (Vector4 Left, Vector4 Right) Legs, (Vector4 Left, Vector4 Right) Arms, float Air = 0)
{
    public static readonly Stance
        Stands = new(default, default, default, Both(new(0, 3, 2, 0)), Both(new(4, 8, 0, 12))),
        Strides = new(new(14, 10, 0), new(8, 0, 10), new(4, 2, 4), (new(62, 2, 78, 20), new(-24, 4, 34, 46)),
            (new(-46, 14, 0, 74), new(52, 12, 0, 82)), 26),
        DrawsBack = new(new(24, 4, 9), new(6, -10, -22), new(-8, 6, 7), (new(-46, 22, 92, 40), new(20, 2, 30, -8)),
            (new(-34, 48, 0, 40), new(30, 92, 0, 22))),
        Strikes = new(new(4, -6, 13), new(18, -14, 12), new(4, 2, 8), (new(44, 16, 20, 46), new(12, 2, 24, -4)),
            (new(24, 40, 0, 34), new(-26, 88, 0, 26))),
        Follows = new(new(-12, -10, 12), new(24, -12, 22), new(14, -2, 0), (new(84, -14, 14, 42), new(-6, 4, 14, 40)),
            (new(52, 30, 0, 30), new(-40, 76, 0, 22)), 34),
        Wheels = new(new(20, 6, -7), new(-6, 4, -8), new(-6, -4, -6), (new(-22, 4, 74, 40), new(52, 6, 62, 6)),
            (new(12, 104, 0, 10), new(16, 112, 0, 8)), 24),
        Jumps = new(new(8, 0, 0), new(-10, 0, 0), new(10, 0, -8), Both(new(-8, 6, 50, 40)), Both(new(20, 60, 0, 60)), 60),
        Heads = new(new(4, 8, 4), new(26, 0, 8), new(6, 0, 10), (new(-20, 6, 70, 40), new(14, 6, 40, 40)), Both(new(-20, 50, 0, 50)), 190),
        Cheers = new(new(-8, -4, 4), new(-6, 4, -8), new(4, -2, -6), (new(-18, 4, 70, 40), new(30, 6, 44, 20)),
            (new(10, 146, 0, 12), new(10, 138, 0, 16)), 40),
        IsReady = new(new(0, 10, 0), new(26, 0, 0), new(0, 0, -4), Both(new(44, 24, 62, -18)), Both(new(34, 40, 10, 58))),
        PushesOff = new(new(6, 6, 34), new(10, 10, 0), new(10, -8, -4), (new(-6, 30, 12, 40), new(62, 20, 84, 10)),
            (new(10, 118, 60, 22), new(10, 134, 60, 14))),
        Flies = new(new(12, -6, 66), new(-12, 12, 6), new(12, -30, -8), (new(-16, 18, 18, 50), new(40, 4, 78, 44)),
            (new(6, 168, 90, 14), new(0, 176, 90, 4)), 330),
        Lies = new(new(10, 4, 86), new(10, -4, 0), new(4, -30, 2), (new(50, 12, 78, 40), new(10, 0, 26, 44)),
            (new(26, 24, 40, 34), new(0, 174, 90, 8))),
        Dribbles = new(new(-22, 14, 4), new(12, 2, 10), new(12, 2, 8), (new(-30, 4, 66, 46), new(52, 4, 52, 4)),
            (new(48, 22, 0, 74), new(-42, 26, 0, 62)), 12),
        Slides = new(new(-52, -58, 0), new(34, 0, 0), new(24, -4, 6), (new(18, 28, 160, 74), new(39, 4, 4, -24)),
            (new(64, 70, 0, 24), new(-14, 30, 0, 10))),
        Trips = new(new(-66, 0, -58), new(-18, 4, 0), new(24, 34, -8), (new(-10, 16, 30, 50), new(-34, 8, 74, 50)),
            (new(118, 34, 0, 16), new(96, 30, 0, 34)), 230),
        IsHurt = new(new(44, 0, -84), new(40, 0, 0), new(14, 40, 4), (new(78, 4, 92, 40), new(104, 6, 100, 40)),
            (new(44, 6, 0, 58), new(48, 0, 0, 62))),
        Sits = new(new(-44, -22, 0), new(14, 0, 0), new(22, 4, -8), (new(62, 40, 154, 70), new(72, 8, 16, 0)),
            (new(24, 70, 40, 84), new(-16, 46, 0, 60))),
        ShowsCard = new(new(12, -2, 0), new(-3, -2, 0), new(-4, -2, 4), (new(2, 6, 3, 0), new(8, 6, 8, 0)),
            (new(172, 8, 0, 4), new(34, 62, 0, 8))),
        Despairs = new(new(0, -4, 0), new(-4, 0, 0), new(0, 0, -6), Both(new(0, 8, 2, 0)), Both(new(30, 112, 84, 132))),
        Walks = new(new(18, 4, 0), new(2, 0, 4), new(-6, 0, 4), (new(28, 2, 18, -8), new(-18, 2, 24, 24)),
            (new(-20, 10, 0, 24), new(34, 10, 0, 40)));

    /// <summary>His back is seen.</summary>
    public bool FacesAway => MathF.Abs(Body.X) > 90;

    /// <summary>The other way round: for a left foot, or a dive to the other side.</summary>
    public Stance Mirrored => this with
    {
        Body = new(-Body.X, Body.Y, -Body.Z),
        Spine = new(Spine.X, -Spine.Y, -Spine.Z),
        Head = new(-Head.X, -Head.Y, Head.Z),
        Legs = (Legs.Right, Legs.Left),
        Arms = (Arms.Right, Arms.Left),
    };

    /// <param name="turn">A half turn shows nothing but his back.</param>
    public Stance FromBehind(float turn = 180) =>
        this with { Body = Body with { X = Body.X + turn }, Head = new(0, Head.Y / 2, 0) };

    public static Stance Between(Stance a, Stance b, float t) => ReferenceEquals(a, b) ? a : new(
        Vector3.Lerp(a.Body, b.Body, t), Vector3.Lerp(a.Spine, b.Spine, t), Vector3.Lerp(a.Head, b.Head, t),
        (Vector4.Lerp(a.Legs.Left, b.Legs.Left, t), Vector4.Lerp(a.Legs.Right, b.Legs.Right, t)),
        (Vector4.Lerp(a.Arms.Left, b.Arms.Left, t), Vector4.Lerp(a.Arms.Right, b.Arms.Right, t)), float.Lerp(a.Air, b.Air, t));

    private static (Vector4, Vector4) Both(Vector4 limb) => (limb, limb);
}
