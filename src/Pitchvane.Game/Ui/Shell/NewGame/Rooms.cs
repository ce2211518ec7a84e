using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The house of a club cut open. A room is <see cref="High"/> units high and as wide as it is given.</summary>
internal static class Rooms
{
    public const float High = 536;

    private const float deskTop = 344;

    /// <summary>The club that all four work for plays in these.</summary>
    private static readonly (Color First, Color Second) colours = (Color.Hex(0x1D6B49), Color.Hex(0xF2EDE1));

    private static readonly Color ink = Palette.Ink, gold = Color.Hex(0xF3C13A), chalk = Color.Hex(0xDCE8E0), lime = Color.Hex(0xC9E265),
        grass = Color.Hex(0x2E8458), mownGrass = Color.Hex(0x38925F);

    /// <summary>The eleven on the manager's board.</summary>
    private static readonly (float X, float Y)[] magnets =
    [
        (330, 226), (290, 202), (316, 206), (344, 206), (370, 202), (290, 176), (318, 180), (344, 180), (370, 176), (316, 130), (346, 126),
    ];

    /// <summary>On the director's board: two who come, and two who go.</summary>
    private static readonly (Person Who, bool Comes, float Y)[] dealings =
    [
        (Wanted(3, 2, 11, 24), true, 84), (Wanted(7, 7, 27, 21), true, 172), (Wanted(2, 4, 8, 31), false, 84),
        (Wanted(9, 5, 16, 29), false, 172),
    ];

    /// <summary>Its ground at noon, for whoever has a window.</summary>
    public static GroundDay Outside { get; } = new(new(3, 3, 3, 3, 2, 2, 2), [], DayHour.Noon, default, default, colours, colours, false);

    /// <summary>Panels of wood; the frame and the curtains hang before the window.</summary>
    public static void Chairmans(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, 0, wide, High), Color.Hex(0x6B462B));
        for (var x = 10f; x < wide; x += 70)
        {
            canvas.Fill(new(x, 20, 58, 320), Color.Hex(0x7A5233));
            canvas.Fill(new(x, 20, 58, 4), Color.Hex(0x5A3921));
        }
    }

    public static void ChairmansWindow(Canvas canvas, float wide)
    {
        Frame(canvas, new(24, 56, wide - 48, 186), Color.Hex(0xE2C98F));
        foreach (var (x, way) in new[] { (14f, 1f), (wide - 14, -1f) })
            canvas.FillShape(Shape.Polygon(new(x, 46), new(x + 34 * way, 46), new(x + 22 * way, 170), new(x - 4 * way, 254), new(x, 254)),
                Color.Hex(0x7E2333));
        Desk(canvas, wide, Color.Hex(0x4A2F1C), Color.Hex(0x94683F));
        Lamp(canvas, wide / 2);
    }

    /// <summary>Who comes and who goes, pinned to a board.</summary>
    public static void Directors(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, 0, wide, High), Color.Hex(0xD5DED6));
        canvas.Fill(new(16, 40, wide - 32, 270), Color.Hex(0x9FAEA6), 3);
        canvas.Fill(new(22, 46, wide - 44, 258), Color.Hex(0xFBFBF7));
        foreach (var (who, comes, y) in dealings) PaintPhotograph(canvas, who, comes, comes ? 32 : wide - 94, y);
        Desk(canvas, wide, Color.Hex(0x3E5A50), Color.Hex(0x5E7F72));
        canvas.FillShape(Shape.Svg("M30 344v-22q0-8 8-8h44q8 0 8 8v22z"), ink);
        canvas.FillShape(Shape.Svg("M24 316q-4-16 10-18h52q14 2 10 18h-16v-8H40v8z"), Color.Hex(0x2B332F));
        canvas.Fill(new(wide - 96, 326, 64, 18), Color.Hex(0xF4F1E8), 2);
        canvas.Fill(new(wide - 90, 318, 58, 8), Color.Hex(0xE2B23A), 2);
        Lamp(canvas, wide / 2);
    }

    private static Person Wanted(int face, int skin, int hair, int age) =>
        new(new Appearance { Face = face, SkinColor = skin, HairStyle = hair, FacialHair = 7, HairColor = face % 8, Accessory = 7 },
            hair, age, new(colours.First, colours.Second));

    private static void PaintPhotograph(Canvas canvas, Person who, bool comes, float x, float y)
    {
        canvas.Fill(new(x - 1, y - 1, 64, 82), Color.Hex(0xC9D2CC));
        canvas.Fill(new(x, y, 62, 62), Color.Hex(0xE6DFCF));
        canvas.Draw(FaceCache.Get(who, Expression.Calm, 62), new Rect(x, y, 62, 62));
        canvas.Fill(new(x, y + 62, 62, 18), comes ? Palette.Good : Palette.Bad);
        canvas.Draw(Picture.Icon(comes ? "arrow-right" : "arrow-left"), Rect.Around(new(x + 31, y + 71), 16, 16), Color.White);
    }

    public static void Managers(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, 0, wide, High), Color.Hex(0xF3E8CB));
        canvas.Fill(new(0, 0, wide, 30), Color.Hex(0xE4D5AF));
    }

    public static void ManagersWindow(Canvas canvas, float wide)
    {
        Frame(canvas, new(34, 70, 196, 200), Color.Hex(0xFFFDF7));
        canvas.Save();
        canvas.Move(wide - 420, 0);
        canvas.Fill(new(262, 72, 136, 178), Color.Hex(0x8A5F38), 3);
        canvas.Fill(new(268, 78, 124, 166), Color.Hex(0x1D6B49));
        canvas.StrokeShape(Shape.Svg("M276 86h108v150H276zM276 161h108M306 86v22h48v-22M306 236v-22h48v22"), chalk, 2, round: false);
        canvas.Ring(new(330, 161), 16, chalk, 2);
        foreach (var (x, y) in magnets) canvas.Disc(new(x, y), 5.5f, gold);
        canvas.StrokeShape(Shape.Svg("M316 122q4-18 18-22"), lime, 3);
        canvas.Restore();
        Desk(canvas, wide, Color.Hex(0x7A5233), Color.Hex(0xA87B4E));
        Lamp(canvas, wide / 2);
    }

    /// <summary>No room at all: the training ground, with a goal, cones and the night's lights.</summary>
    public static void Coachs(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, 0, wide, High), Color.Hex(0xBFDDE8));
        canvas.Fill(new(0, 0, wide, 70), Color.Hex(0xA9D2E2));
        canvas.FillShape(Shape.Svg("M60 118q10-16 28-8 12-20 36-6 18-8 26 14z"), Color.White.Fade(0.6f));
        canvas.FillShape(Shape.Svg("M230 84q10-12 24-6 10-16 30-4 14-6 20 10z"), Color.White.Fade(0.6f));
        canvas.FillShape(Shape.Svg($"M0 190q60-26 120-8t110-6 {Math.Max(wide - 230, 1):0} 4v40H0z"), Color.Hex(0xB4CDBF));
        for (var i = 0; 42 * i < wide; i++) canvas.Disc(new(14 + i * 42, 206 - i % 3 * 4), 22, Color.Hex(i % 2 == 1 ? 0x4F8468 : 0x5C9173));
        canvas.Fill(new(0, 212, wide, High), grass);
        for (var i = 0; i < 5; i++)
        {
            var (near, far) = (-60 + i * 150, 90 + i * 70);
            canvas.FillShape(Shape.Polygon(new Vector2(near, High), new(far, 212), new(far + 35, 212), new(near + 80, High)), mownGrass);
        }
        canvas.StrokeShape(Shape.Svg("M34 262V172H156v90"), Color.Hex(0xF7F4EA), 5, round: false);
        for (var i = 0; i < 7; i++)
        {
            canvas.Line(40 + i * 19, 176, 40 + i * 19, 256, Color.Hex(0xF7F4EA), 0.8f);
            canvas.Line(38, 184 + i * 12, 154, 184 + i * 12, Color.Hex(0xF7F4EA), 0.8f);
        }
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(wide - 144, 300), (wide - 92, 288), (wide - 40, 302), (36, 318)])
        {
            canvas.FillShape(Shape.Polygon(new Vector2(x, y), new(x + 10, y - 26), new(x + 20, y)), Color.Hex(0xEE641C));
            canvas.FillShape(Shape.Polygon(new Vector2(x + 4, y - 12), new(x + 16, y - 12), new(x + 17, y - 6), new(x + 2, y - 6)),
                Color.White);
        }
        canvas.Fill(new(wide - 56, 40, 5, 180), Color.Hex(0x5C6F68));
        canvas.Fill(new(wide - 88, 24, 70, 46), Color.Hex(0x2B332F), 3);
        for (var i = 0; i < 6; i++) canvas.Disc(new(wide - 74 + i % 3 * 21, 36 + i / 3 * 21), 7, Color.Hex(0xC9D2CC));
        Desk(canvas, wide, Color.Hex(0x23694A), grass, 350);
    }

    private static void Frame(Canvas canvas, Rect window, Color color)
    {
        canvas.Frame(new(window.X - 10, window.Y - 10, window.Width + 20, window.Height + 22), color, 10);
        canvas.Fill(new(window.Centre.X - 4, window.Y, 8, window.Height), color);
    }

    private static void Desk(Canvas canvas, float wide, Color front, Color top, float y = deskTop)
    {
        canvas.Fill(new(0, y, wide, High - y), front);
        canvas.Fill(new(0, y, wide, 8), top);
    }

    private static void Lamp(Canvas canvas, float x)
    {
        canvas.Line(x, 0, x, 26, ink, 3);
        canvas.FillShape(Shape.Svg($"M{x - 34:0} 54q0-28 34-28t34 28z"), Color.Hex(0x2B332F));
        canvas.Fill(new(x - 26, 51, 52, 6), Color.Hex(0xFFF6D2), 3);
    }
}
