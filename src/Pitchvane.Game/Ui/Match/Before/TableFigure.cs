using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A player as a table-top figure on its round base, as managers push them about.</summary>
internal static class TableFigure
{
    private static readonly Color baseTop = Color.Hex(0xF4F1E8), baseEdge = Color.Hex(0xC9C3B2), boots = Color.Hex(0x1B1B1B);

    /// <param name="foot">The middle of the base.</param>
    /// <param name="size">How wide the base is.</param>
    public static void Draw(Canvas canvas, Vector2 foot, float size, int look, Outfit kit)
    {
        var face = Appearance.Unpack(look);
        var skin = Complexion.Skin(face.SkinColor)(Color.Hex(0xE8CDBE));
        var hair = Complexion.Hair(face.HairColor)(Color.Hex(0xCEC8CA));
        canvas.Save();
        canvas.Move(foot.X, foot.Y);
        canvas.Scale(size / 50);
        canvas.Ellipse(new(-14, -2, 52, 18), Color.Black.Fade(0.25f));
        canvas.Ellipse(new(-25, -8, 50, 22), baseEdge);
        canvas.Ellipse(new(-25, -12, 50, 22), baseTop);
        Leg(canvas, -8, skin, kit.Second);
        Leg(canvas, 2, skin, kit.Second);
        canvas.Fill(new(-9.5f, -28, 19, 10), kit.Shorts, 2);
        canvas.FillShape(Shape.Polygon(new(-10, -50), new(10, -50), new(15, -37), new(10.5f, -35),
            new(9.5f, -26), new(-9.5f, -26), new(-10.5f, -35), new(-15, -37)), kit.First);
        canvas.Fill(new(-15, -38, 5, 2.5f), kit.Second);
        canvas.Fill(new(10, -38, 5, 2.5f), kit.Second);
        canvas.Fill(new(-14.5f, -36, 4, 9), skin, 2);
        canvas.Fill(new(10.5f, -36, 4, 9), skin, 2);
        canvas.Fill(new(-3, -54, 6, 6), skin);
        canvas.Ellipse(new(-7.5f, -69, 15, 17), skin);
        canvas.Save();
        canvas.Clip(new Rect(-9, -72, 18, 9));
        canvas.Ellipse(new(-8.5f, -71, 17, 18), hair);
        canvas.Restore();
        canvas.Restore();
    }

    private static void Leg(Canvas canvas, float x, Color skin, Color sock)
    {
        canvas.Fill(new(x, -20, 6, 10), skin);
        canvas.Fill(new(x, -13, 6, 11), sock);
        canvas.Fill(new(x - 1, -4, 8, 4), boots, 2);
    }
}
