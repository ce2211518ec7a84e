using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// What an empty page looks at: the closed gate of a ground for whoever has no club, a tray without letters, a door with nobody behind
/// it. Each is drawn round its middle, <see cref="High"/> high, and goes on to both sides.
/// </summary>
internal static partial class EmptyScenes
{
    public const float High = 836;

    private static readonly Color ink = Palette.Ink, paper = Color.Hex(0xFBF8F0), lamp = Color.Hex(0xFFF3C9), brass = Color.Hex(0xE2B23A),
        brick = Color.Hex(0x9B573E), darkBrick = Color.Hex(0x743D2A),
        paleWood = Color.Hex(0xA8774A), wood = Color.Hex(0x8A5F38), darkWood = Color.Hex(0x6E4B2E);

    /// <param name="half">How far it is from the middle to either side.</param>
    public static void Gate(Canvas canvas, float half)
    {
        Wide(0, High, Color.Hex(0xF3DDAF));
        Wide(0, 130, Color.Hex(0x8FB4C4));
        Wide(130, 110, Color.Hex(0xE9C79B));
        canvas.Disc(new(90, 236), 46, Color.Hex(0xFBEBC0));
        canvas.FillShape(Shape.Polygon(new(-half, 330), new(70 - half, 256), new(half - 70, 256), new(half, 330)), Color.Hex(0x8A9C94));
        Wide(326, 100, Color.Hex(0xA9B5AC));
        for (var x = 4 - half; x < half; x += 26)
            for (var y = 344; y < 400; y += 20) canvas.Fill(new(x, y, 18, 10), Color.Hex(0x93A29A));
        Wide(424, 240, Color.Hex(0x7DA07E));
        Wide(424, 8, Color.Hex(0x6C8E6E));
        canvas.FillShape(Shape.Polygon(new Vector2(-64, 424), new(64, 424), new(154, 674), new(-154, 674)), Color.Hex(0xCDBF9C));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) PaintWall(canvas, side, half);
        for (var i = 0; i < 11; i++)
        {
            var x = -145 + i * 29;
            var above = MathF.Sqrt(Math.Max(0, 1 - x * x / 22500f)) * 46;
            canvas.Fill(new(x - 4, 330 - above, 8, 330 + above), ink);
            canvas.FillShape(Shape.Polygon(new Vector2(x - 8, 334 - above), new(x, 308 - above), new(x + 8, 334 - above)), ink);
        }
        canvas.Fill(new(-158, 440, 316, 9), ink);
        canvas.Fill(new(-158, 622, 316, 9), ink);
        canvas.StrokeShape(Shape.Svg("M-30 508q10 34 30 34t30-34"), Color.Hex(0x8FA3A0), 8);
        canvas.Fill(new(-19, 538, 38, 34), brass, 5);
        canvas.Disc(new(0, 552), 5, Color.Hex(0x3A2A1C));
        canvas.Fill(new(-2, 552, 4, 11), Color.Hex(0x3A2A1C));
        Wide(664, 172, Color.Hex(0xB8AA88));
        Wide(664, 8, Color.Hex(0xA39573));
        PaintCat(canvas);

        void Wide(float y, float height, Color color) => canvas.Fill(new(-half, y, 2 * half, height), color);
    }

    public static void Tray(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), Color.Hex(0x2B4A3D));
        for (var x = -240 - 100 * MathF.Ceiling(half / 100); x < half; x += 100) canvas.Fill(new(x, 40, 84, 330), Color.Hex(0x24403A));
        canvas.Fill(new(-half, 404, 2 * half, 12), Color.Hex(0x1C332E));
        PaintNight(canvas);
        canvas.FillShape(Shape.Svg("M36 262H150L232 560H-190z"), Color.Hex(0xF6E2A8).Fade(0.2f));
        canvas.StrokeShape(Shape.Svg("M160 540V330q0-60-44-76"), Color.Hex(0xB98C2C), 9);
        canvas.FillShape(Shape.Svg("M32 264q10-56 60-56t60 56z"), Color.Hex(0xF3C13A));
        canvas.Fill(new(34, 260, 116, 8), lamp, 4);
        canvas.Fill(new(-half, 540, 2 * half, 296), darkWood);
        canvas.Fill(new(-half, 540, 2 * half, 10), wood);
        canvas.Fill(new(116, 548, 88, 16), Color.Hex(0xB98C2C), 8);
        for (var i = 0; i < 3; i++)
        {
            canvas.Save();
            canvas.Move(0, 418 + i * 52);
            canvas.FillShape(Shape.Svg("M-152 0h222l24 30h-272z"), Color.Hex(0xB98654));
            canvas.FillShape(Shape.Svg("M-140 5h198l18 20h-238z"), wood);
            canvas.Fill(new(-178, 30, 272, 13), Color.Hex(0xD9A972), 2);
            canvas.Fill(new(-178, 38, 272, 6), paleWood);
            canvas.Restore();
        }
        canvas.Fill(new(-176, 436, 10, 140), Color.Hex(0xC99160));
        canvas.Fill(new(82, 436, 10, 140), paleWood);
        PaintMug(canvas);
    }

    public static void Door(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), Color.Hex(0xD9C6A0));
        canvas.Fill(new(-half, 640, 2 * half, 196), Color.Hex(0x7F8F87));
        canvas.Fill(new(-half, 628, 2 * half, 14), Color.Hex(0xB8A67F));
        canvas.Fill(new(-134, 150, 268, 492), Color.Hex(0x5E3E26));
        canvas.Fill(new(-116, 168, 232, 474), Color.Hex(0x2A3A34));
        foreach (var (path, color) in (ReadOnlySpan<(string, int)>)
        [
            ("M-116 168L-52 258V470L-116 642z", 0x37493F), ("M116 168L52 258V470L116 642z", 0x1F2D27), ("M-52 258h104v212h-104z", 0x4A5F54),
            ("M-52 470h104l64 172h-232z", 0x8E9C8F), ("M-24 470h48l30 172h-108z", 0xC3CBB4), ("M-116 168h232l-64 90h-104z", 0x17231E),
            ("M-20 196h40l-8 22h-24z", 0xFFF3C9), ("M-34 420h68v8h-68z", 0xA8774A), ("M-30 428h6v36h-6zM24 428h6v36h-6z", 0x6E4B2E),
            ("M116 168L196 128V690L116 642z", 0xA8774A), ("M130 196l50-24v190l-50 16zM130 408l50-10v220l-50-22z", 0x8A5F38),
        ])
            canvas.FillShape(Shape.Svg(path), Color.Hex(color));
        canvas.Fill(new(-14, 306, 28, 40), Palette.Club2, 2);
        canvas.Fill(new(-10, 310, 20, 32), paper);
        canvas.Disc(new(184, 410), 8, brass);
        canvas.FillShape(Shape.Svg("M-116 656h210l26 44h-262z"), Palette.Club1);
        canvas.FillShape(Shape.Svg("M-110 664h198l4 8h-208z"), Palette.Club2);
        canvas.Fill(new(-212, 250, 60, 9), darkWood);
        canvas.StrokeShape(Shape.Svg("M-200 259v14q0 8 8 8M-172 259v14q0 8 8 8"), Color.Hex(0x5C665F), 4);
    }

    /// <summary>From the pillar of the gate to the edge of the picture.</summary>
    private static void PaintWall(Canvas canvas, int side, float half)
    {
        var from = side < 0 ? -half : 168;
        canvas.Fill(new(from, 410, half - 168, 262), brick);
        for (var y = 410; y < 660; y += 29) canvas.Fill(new(from, y, half - 168, 3), Color.Hex(0x84462F));
        var pillar = side < 0 ? -190 : 158;
        canvas.Fill(new(pillar, 300, 32, 372), Color.Hex(0x8E4F38));
        canvas.Fill(new(pillar + 20, 300, 12, 372), darkBrick);
        canvas.Fill(new(pillar - 6, 288, 44, 16), Color.Hex(0xE8DFC8));
        canvas.Disc(new(pillar + 16, 272), 15, Color.Hex(0xE8DFC8));
    }

    private static void PaintCat(Canvas canvas)
    {
        canvas.Save();
        canvas.Move(-92, 716);
        canvas.FillShape(Shape.Svg("M-20 0q-8-40 12-58l-4-20 12 8q7-3 14 0l12-8-3 20q5 10-3 19 16 16 12 39z"), ink);
        canvas.StrokeShape(Shape.Svg("M28-4q26 4 28-18t14-14"), ink, 7);
        canvas.Disc(new(-1, -58), 2.2f, Color.Hex(0xF3C13A));
        canvas.Disc(new(9, -58), 2.2f, Color.Hex(0xF3C13A));
        canvas.Restore();
        canvas.Disc(new(112, 690), 22, Color.Hex(0xF4F1E8));
        canvas.FillShape(Shape.Svg("M112 680l9.500 7-3.600 11h-11.800l-3.600-11z"), ink);
    }

    /// <summary>It is late: the moon, and the lights of the training pitch.</summary>
    private static void PaintNight(Canvas canvas)
    {
        canvas.Fill(new(-206, 136, 176, 226), paper);
        canvas.Fill(new(-196, 146, 156, 206), Color.Hex(0x12302A));
        canvas.Fill(new(-196, 146, 156, 70), Palette.Night);
        canvas.Disc(new(-80, 186), 17, Color.Hex(0xFBEBC0));
        canvas.Disc(new(-88, 181), 15, Palette.Night);
        canvas.FillShape(Shape.Svg("M-196 318q40-22 80-8t76-6v48h-156z"), Palette.Pitch);
        canvas.Fill(new(-170, 250, 4, 66), Color.Hex(0x41504A));
        canvas.Fill(new(-180, 240, 24, 14), lamp, 2);
        canvas.Fill(new(-121, 146, 6, 206), paper);
        canvas.Fill(new(-196, 246, 156, 6), paper);
        canvas.Fill(new(-214, 360, 192, 12), Color.Hex(0xC9BC9E));
    }

    private static void PaintMug(Canvas canvas)
    {
        canvas.Save();
        canvas.Move(-160, 652);
        canvas.StrokeShape(Shape.Svg("M44 14h10q8 0 8 9v8q0 9-8 9h-10"), paper, 7);
        canvas.FillShape(Shape.Svg("M0 0h48v50q0 8-8 8h-32q-8 0-8-8z"), paper);
        canvas.Fill(new(0, 20, 48, 9), Palette.Club2);
        canvas.StrokeShape(Shape.Svg("M16-10q-6-9 0-17t0-17M32-10q-6-9 0-17t0-17"), Color.Hex(0xC7D5CC), 3);
        canvas.Move(230, 28);
        canvas.Turn(-16, 0, 0);
        canvas.Fill(new(-70, -5, 120, 10), ink, 5);
        canvas.FillShape(Shape.Svg("M50-5l20 5-20 5z"), brass);
        canvas.Restore();
    }
}
