using System.Numerics;
using static Pitchvane.Game.Silhouette;

namespace Pitchvane.Game;

/// <summary>
/// A player in motion, seen from any side. Head, arms and shirt are those of the standing figure; trunk and legs follow the joints.
/// The trunk is a row of ovals with a skin drawn tight round each pair.
/// </summary>
public sealed partial class FigureDrawing
{
    private const float eye = 2600, quarter = MathF.PI / 2, shirtEnds = 548;

    /// <summary>Print that lies farther round him can't be read.</summary>
    private const float mostAside = 1.25f;

    private const int around = 14;

    /// <summary>From the neck down: height, half the width and half the depth.</summary>
    private static readonly Vector3[] trunk =
    [
        new(207, 66, 34), new(224, 98, 44), new(262, 107, 54), new(320, 99, 55), new(390, 93, 51), new(450, 95, 50), new(500, 100, 52),
        new(shirtEnds, 106, 54),
    ];

    /// <summary>How far out the shade begins on the side away from the light, at the same heights.</summary>
    private static readonly float[] shadeBegins = [0.8f, 0.74f, 0.64f, 0.54f, 0.58f, 0.62f, 0.56f, 0.6f];

    /// <summary>Where everything of him is seen in one stance.</summary>
    private sealed class SeenAtPlay
    {
        private readonly Joints joints;

        public SeenAtPlay(Joints joints)
        {
            this.joints = joints;
            View = MathF.Atan2(Joints.Move(joints.Chest, 1, 0, 0).Z, Joints.Move(joints.Chest, 0, 0, 1).Z);
        }

        /// <summary>Round his chest, from its middle: which part of it the viewer sees before himself.</summary>
        public float View { get; }

        /// <summary>What comes nearer grows.</summary>
        public static float Near(Vector3 place) => eye / (eye - place.Z);

        public Vector3 At(Vector3 place)
        {
            var near = Near(place);
            var (x, y, z) = (place.X, joints.OnLawn(place).Y, place.Z);
            return new(x * near, y * near, z);
        }

        /// <summary>A place on the shirt. Above the waist it goes with the chest, below it with the hips.</summary>
        public Vector3 OnShirt(float angle, float y)
        {
            var girth = GirthAt(y);
            var (sin, cos) = MathF.SinCos(angle);
            var (x, z) = (girth.X * sin, girth.Y * cos);
            var low = Math.Clamp((y - 350) / 100, 0, 1);
            return At(Vector3.Lerp(joints.Above(x, y - 400, z), joints.Waist + Joints.Move(joints.Hips, x, y - 400, z), low));
        }
    }

    private static Vector2 GirthAt(float y)
    {
        var i = 0;
        while (i < trunk.Length - 2 && y > trunk[i + 1].X) i++;
        var (a, b) = (trunk[i], trunk[i + 1]);
        return Vector2.Lerp(new(a.Y, a.Z), new(b.Y, b.Z), Math.Clamp((y - a.X) / (b.X - a.X), 0, 1));
    }

    /// <summary>Of a point of the flat shirt, from the middle of the chest round to the back.</summary>
    private static float AngleOf(Vector2 point, bool isBack)
    {
        var angle = MathF.Asin(Math.Clamp((point.X - Middle) / GirthAt(point.Y).X, -1, 1));
        return isBack ? MathF.PI - angle : angle;
    }

    /// <summary>A shape of the flat shirt; what would be out of sight lies on the edge.</summary>
    private static Vector2[] OnShirt(SeenAtPlay seen, Vector2[] shape, bool isBack)
    {
        var mean = shape.Average(x => AngleOf(x, isBack));
        var aside = MathF.IEEERemainder(mean - seen.View, MathF.Tau);
        return Array.ConvertAll(shape, x =>
            Flat(seen.OnShirt(seen.View + Math.Clamp(aside + AngleOf(x, isBack) - mean, -quarter, quarter), x.Y)));
    }

    private void PaintTrunk(FigurePen pen, SeenAtPlay seen, Joints joints)
    {
        var rings = Array.ConvertAll(trunk, x => Ring(x.X, around));
        var skin = rings.Zip(rings.Skip(1), (a, b) => Hull([.. a, .. b])).ToArray();
        pen.Fill([Hull([.. Ring(520, 10), .. joints.Legs.SelectMany(x => Circle(seen.At(x.Hip), 46))])], null, outfit.Shorts);
        foreach (var arm in joints.Arms)
            pen.Limb([new(seen.At(joints.Above(arm.Side * 46, -168, 0)), 30), new(seen.At(arm.Shoulder), 28)], outfit.First);
        pen.Inside(skin, null, () =>
        {
            pen.Fill(skin, null, outfit.First);
            if (pattern.Shapes.Length > 0)
                foreach (var isBack in (ReadOnlySpan<bool>)[false, true])
                    pen.Fill(Array.ConvertAll(pattern.Shapes, x => OnShirt(seen, x, isBack)), null, outfit.Second);
            PrintChest(pen.Canvas, x => Printed(x, 0));
            PrintBack(pen.Canvas, x => Printed(x, MathF.PI));
            pen.Fill([ShadeAlong(rings)], null, shadow);
            foreach (var arm in joints.Arms)
                if (arm.Wrist.Z > 30) pen.Limb([Under(arm.Elbow, 22), Under(arm.Wrist, 17)], shadow);
        });

        Vector2? Printed(Vector2 point, float side)
        {
            var angle = side + AngleOf(point, isBack: false);
            return Math.Abs(MathF.IEEERemainder(angle - seen.View, MathF.Tau)) > mostAside ? null : Flat(seen.OnShirt(angle, point.Y));
        }

        Vector2[] Ring(float y, int points) =>
            [.. Enumerable.Range(0, points).Select(i => Flat(seen.OnShirt(i * MathF.Tau / points, y)))];

        Ball Under(Vector3 place, float radius) => new(seen.At(place) + new Vector3(16, 20, 0), radius);
    }

    /// <summary>A band along the trunk, on the side away from the light.</summary>
    private static Vector2[] ShadeAlong(Vector2[][] rings)
    {
        var middles = Array.ConvertAll(rings, x => x.Aggregate((a, b) => a + b) / x.Length);
        List<Vector2> inner = [], outer = [];
        for (var i = 0; i < rings.Length; i++)
        {
            var along = Vector2.Normalize(middles[Math.Min(i + 1, rings.Length - 1)] - middles[Math.Max(0, i - 1)]);
            var away = new Vector2(-along.Y, along.X);
            if (Vector2.Dot(away, FigurePen.TowardsLight) > 0) away = -away;
            var edge = rings[i].Max(x => Vector2.Dot(x - middles[i], away));
            inner.Add(middles[i] + away * edge * shadeBegins[i]);
            outer.Add(middles[i] + away * (edge + 60));
        }
        outer.Reverse();
        return [.. inner, .. outer];
    }

    private static Vector2[] Circle(Vector3 centre, float radius) => [.. Enumerable.Range(0, 8).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
        return Flat(centre) + new Vector2(cos, sin) * radius;
    })];

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
