using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A palm and five rows of balls, the nearest drawn last.</summary>
internal static class HandPainter
{
    /// <summary>Each finger's knuckle, towards the thumb and from the wrist, its length and its radius.</summary>
    private static readonly Vector4[] fingerRoots =
        [new(13, 40, 35, 6), new(4.5f, 43, 40, 6.1f), new(-4.5f, 41.5f, 37, 5.8f), new(-13, 37, 29, 5.1f)];

    /// <summary>Balls within the palm: towards the thumb, from the wrist, and how large.</summary>
    private static readonly Vector3[] palmBalls =
    [
        new(4, -2, 11), new(-4, -2, 11), new(12, 14, 9.5f), new(13, 38, 6.6f),
        new(4.5f, 41, 6.6f), new(-4.5f, 40, 6.4f), new(-13, 35, 6), new(-12, 14, 9),
    ];

    private static readonly Vector3 bends = new(1, 1.15f, 0.75f), bones = new(0.44f, 0.31f, 0.25f), taper = new(0.98f, 0.92f, 0.8f);

    private readonly record struct Part(Ball[] Balls, float Root, float Depth);

    /// <param name="side">-1 the hand on the viewer's left, 1 the other.</param>
    public static void Paint(
        FigurePen pen, Vector3 wrist, Vector3 fingers, Vector3 palm, int side, HandShape shape, float size, (Color Lit, Color Shade) skin)
    {
        var ahead = Ball.Unit(fingers);
        var inward = Ball.Unit(palm - ahead * Vector3.Dot(palm, ahead));
        var thumb = Vector3.Cross(ahead, inward) * side;

        Span<Part> parts =
            [Finger(0), Finger(1), Finger(2), Finger(3), Thumb(), new([], 0, At(0, 22, 0).Z + (inward.Z > 0 ? -6 : 6) * size)];
        parts.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        foreach (var part in parts)
            if (part.Balls.Length == 0) PaintPalm();
            else PaintFinger(part);

        Vector3 At(float across, float along, float over) => wrist + (thumb * across + ahead * along + inward * over) * size;

        Part Finger(int i)
        {
            var (across, along, length, radius) = (fingerRoots[i].X, fingerRoots[i].Y, fingerRoots[i].Z, fingerRoots[i].W);
            var straight = Ball.Unit(ahead + thumb * (shape.Spread * (1.5f - i)));
            var balls = new Ball[5];
            (balls[0], balls[1]) = (new(At(across * 0.9f, along - 12, 0), radius * size), new(At(across, along, 0), radius * size));
            var bent = 0f;
            for (var joint = 0; joint < 3; joint++)
            {
                bent += shape.Curl[i] * bends[joint];
                var (sin, cos) = MathF.SinCos(bent);
                var bone = (straight * cos + inward * sin) * (length * bones[joint] * size);
                balls[joint + 2] = new(balls[joint + 1].At + bone, radius * taper[joint] * size);
            }
            return new(balls, 0.96f, (balls[1].At.Z + balls[4].At.Z) / 2 + i * 0.01f);
        }

        Part Thumb()
        {
            var (sin, cos) = MathF.SinCos(shape.Thumb.X + 0.35f);
            var first = Ball.Unit(thumb * sin + ahead * cos + inward * shape.Thumb.Y);
            var second = Ball.Unit(first + ahead * 0.35f);
            var root = At(11, 9, 3);
            var joint = root + first * 20 * size;
            var (middle, tip) = (joint + second * 17 * size, joint + second * 26 * size);
            Ball[] balls = [new(root, 9 * size), new(joint, 7.2f * size), new(middle, 6.4f * size), new(tip, 5 * size)];
            return new(balls, 0.6f, (root.Z + joint.Z) / 2);
        }

        // Where a finger grows out of the palm it has no shade.
        void PaintFinger(Part finger)
        {
            pen.Limb(finger.Balls, skin.Lit, skin.Shade, thin: 0.17f);
            pen.Limb([finger.Balls[0], finger.Balls[1] with { Radius = finger.Balls[1].Radius * finger.Root }], skin.Lit);
        }

        void PaintPalm()
        {
            Span<Ball> balls = stackalloc Ball[palmBalls.Length];
            for (var i = 0; i < balls.Length; i++) balls[i] = new(At(palmBalls[i].X, palmBalls[i].Y, 0), palmBalls[i].Z * size);
            pen.Hull(balls, skin.Lit, skin.Shade);
        }
    }
}
