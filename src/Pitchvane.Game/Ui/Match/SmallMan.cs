using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A player as small as he is seen from the stand, in the shirt of his club.</summary>
internal static class SmallMan
{
    /// <summary>From his soles to his hair.</summary>
    public const float Tall = 40;

    private static readonly Color boots = Color.Hex(0x17201C), shadow = Color.Hex(0x06241A).Fade(0.4f);

    private static readonly Shape shirt = Shape.Svg("M-7.5-29q7.5-3 15 0l-1.5 11h-12z"),
        shorts = Shape.Svg("M-6-19h12l1.5 6.5h-6.5l-1-2-1 2h-6.5z"),
        hair = Shape.Svg("M-5.6-34.5a5.6 5.6 0 0111.2 0q-3-3.4-5.6-3t-5.6 3z");

    /// <param name="feet">Where he stands.</param>
    /// <param name="size">1 is <see cref="Tall"/>.</param>
    /// <param name="stride">The moment of his step, from 0 to 1.</param>
    public static void Draw(Canvas canvas, Vector2 feet, float size, int look, Outfit kit, float stride = 0.1f, bool runsLeft = false)
    {
        var face = Appearance.Unpack(look);
        var skin = Complexion.Skin(face.SkinColor)(Color.Hex(0xE8CDBE));
        var step = MathF.Sin(stride * MathF.Tau);
        canvas.Save();
        canvas.Move(feet.X, feet.Y);
        canvas.Scale(runsLeft ? -size : size, size);
        canvas.Ellipse(new(-7, -3.6f, 24, 7.2f), shadow);
        Leg(-step);
        Limb(skin, 3, new(-5, -25), new(-7 - step * 3, -18));
        Leg(step);
        canvas.FillShape(shorts, kit.Shorts);
        canvas.Save();
        canvas.Clip(shirt);
        var pattern = kit.Shirt > 2 ? ClothPatterns.Of(kit.Shirt - 1, 0) : ClothPattern.Plain;
        new Cloth(pattern, kit.First, kit.Second).Draw(canvas, new(-8, -31, 16, 14));
        canvas.Restore();
        Limb(skin, 3, new(6, -26), new(8 + step * 3, -19.5f));
        canvas.Disc(new(0.8f, -34.5f), 5.4f, skin);
        canvas.Move(0.8f, 0);
        canvas.FillShape(hair, Complexion.Hair(face.HairColor)(Color.Hex(0xCEC8CA)));
        canvas.Restore();

        void Leg(float swing)
        {
            var lift = Math.Max(0, -swing) * 3;
            var (knee, foot) = (new Vector2(swing * 5 + 1.5f, -8.5f), new Vector2(swing * 8 - 1.5f * Math.Abs(swing), -2 - lift));
            Limb(skin, 4, new(0, -15), knee);
            Limb(kit.First, 3.6f, knee, foot);
            Limb(boots, 3, foot with { Y = -1.5f - lift }, foot + new Vector2(2.4f, 1));
        }

        void Limb(Color color, float width, Vector2 from, Vector2 to) => canvas.StrokeShape(Shape.Polyline(from, to), color, width);
    }
}
