using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Where nobody is for hire, on loan or looked at.</summary>
internal static partial class EmptyScenes
{
    private static readonly Color steel = Color.Hex(0x8FA3A0), pale = Color.Hex(0xE8DFC8);

    /// <summary>The train has gone, and nobody of ours was on it.</summary>
    public static void Platform(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), Color.Hex(0xCFE2E6));
        canvas.Disc(new(190, 330), 44, Color.Hex(0xFBEBC0));
        for (var x = -240 * MathF.Ceiling(half / 240); x < half; x += 240)
            canvas.Ellipse(new(x - 60, 404, 380, 260), Color.Hex((int)(x / 240) % 2 == 0 ? 0x8FB08F : 0xA3BF9C));
        PaintTrain(canvas);
        canvas.Fill(new(-half, 486, 2 * half, 14), Color.Hex(0xB9C4BE));
        for (var x = 20 - 60 * MathF.Ceiling(half / 60); x < half; x += 60) canvas.Fill(new(x, 452, 6, 48), Color.Hex(0xB9C4BE));
        canvas.Fill(new(-half, 500, 2 * half, 190), Color.Hex(0xD9CDB2));
        for (var x = -120 * MathF.Ceiling(half / 120); x < half; x += 120)
            canvas.FillShape(Shape.Polygon(new Vector2(x * 0.8f, 500), new(x * 0.8f + 3, 500), new(x + 5, 690), new(x, 690)),
                Color.Hex(0xC6B997));
        canvas.Fill(new(-half, 672, 2 * half, 12), paper);
        canvas.Fill(new(-half, 690, 2 * half, 26), Color.Hex(0x8E8369));
        canvas.Fill(new(-half, 716, 2 * half, 120), Color.Hex(0x5C5A4E));
        for (var x = -70 * MathF.Ceiling(half / 70); x < half; x += 70) canvas.Fill(new(x, 738, 26, 84), darkWood);
        foreach (var y in (ReadOnlySpan<int>)[748, 800]) canvas.Fill(new(-half, y, 2 * half, 9), Color.Hex(0xB8C2C0));
        PaintCanopy(canvas, half);
        PaintPlatformBench(canvas);
    }

    /// <summary>It could ring any moment.</summary>
    public static void Telephone(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), Color.Hex(0xDCCBA4));
        canvas.FillShape(Shape.Polygon(new Vector2(-120, 0), new(190, 0), new(-30, 580), new(-400, 580)), Color.Hex(0xE7DAB9));
        for (var x = -90 * MathF.Ceiling(half / 90); x < half; x += 90) canvas.Fill(new(x, 400, 4, 180), Color.Hex(0xB9A57C));
        canvas.Fill(new(-half, 392, 2 * half, 12), Color.Hex(0xB9A57C));
        canvas.FillShape(Shape.Svg("M-58 120H58V276L0 322-58 276z"), Palette.Club1);
        canvas.FillShape(Shape.Svg("M-58 160H58V194H-58z"), Palette.Club2);
        canvas.Fill(new(-72, 112, 144, 10), darkWood, 5);
        canvas.Fill(new(-half, 580, 2 * half, 256), wood);
        canvas.Fill(new(-half, 580, 2 * half, 12), paleWood);
        canvas.Ellipse(new(-190, 604, 380, 54), darkWood);
        canvas.StrokeShape(Shape.Svg("M-150 596q-40 8-30 30t34 8 30-16 34 14 32-18 36 16 34-16 30 12"), ink, 7);
        var (body, shade) = (Palette.Club1, Palette.Club1.Shaded(0.76f));
        canvas.FillShape(Shape.Svg("M-150 624L-112 476q6-20 28-20H84q22 0 28 20L150 624q2 14-14 14H-136q-16 0-14-14z"), body);
        canvas.FillShape(Shape.Svg("M70 456H84q22 0 28 20L150 624q2 14-14 14H92z"), shade);
        foreach (var x in (ReadOnlySpan<int>)[-78, 44]) canvas.Fill(new(x, 430, 34, 34), shade, 6);
        canvas.FillShape(Shape.Svg("M-176 428q-6-66 62-66H114q68 0 62 66 0 16-16 16H116q-14 0-14-14v-14q0-8-8-8H-94q-8 0-8 8v14"
            + "q0 14-14 14H-160q-16 0-16-16z"), body);
        canvas.FillShape(Shape.Svg("M-150 376q14-14 36-14H114q22 0 36 14z"), Color.Lerp(body, Color.White, 0.24f));
        canvas.Disc(new(0, 548), 62, pale);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(0.6f + i * 0.54f);
            canvas.Disc(new(44 * cos, 548 + 44 * sin), 10, shade);
        }
        canvas.Disc(new(0, 548), 24, Palette.Club2);
        PaintPad(canvas);
    }

    /// <summary>A scout's book, and no name in it.</summary>
    public static void Notebook(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), wood);
        for (var y = 0; y < High; y += 140)
        {
            canvas.Fill(new(-half, y, 2 * half, 136), y % 280 == 0 ? Color.Hex(0x93683F) : Color.Hex(0x8D623B));
            canvas.StrokeShape(Shape.Svg($"M{90 - half} {y + 60}q300-16 620 6M{half - 620} {y + 96}q260 14 560-4"), Color.Hex(0x825832), 3);
        }
        canvas.Save();
        canvas.Turn(-4, 0, 400);
        canvas.Fill(new(-318, 176, 652, 456), darkWood.Fade(0.6f), 12);
        canvas.Fill(new(-326, 164, 652, 456), Palette.Club1, 12);
        canvas.Fill(new(-312, 174, 308, 434), paper, 6);
        canvas.Fill(new(4, 174, 308, 434), paper, 6);
        canvas.FillShape(Shape.Svg("M-34 174H-4V608H-34zM4 174H22V608H4z"), Color.Hex(0xE9E1CD));
        for (var y = 250; y < 590; y += 38)
        {
            canvas.Fill(new(-290, y, 250, 2), Color.Hex(0xC9D5D8));
            canvas.Fill(new(30, y, 262, 2), Color.Hex(0xC9D5D8));
        }
        foreach (var x in (ReadOnlySpan<int>)[-256, 64]) canvas.Fill(new(x, 174, 2, 434), Color.Hex(0xE0A79C));
        canvas.FillShape(Shape.Svg("M196 164h34v494l-17-20-17 20z"), Palette.Club2);
        canvas.Restore();
        canvas.Save();
        canvas.Move(126, 420);
        canvas.Turn(-38, 0, 0);
        canvas.Fill(new(-130, -9, 236, 18), Color.Hex(0xE2B23A));
        canvas.Fill(new(-130, 3, 236, 6), Color.Hex(0xB98C2C));
        canvas.Fill(new(-154, -9, 26, 18), Color.Hex(0xD08A80), 5);
        canvas.FillShape(Shape.Svg("M106-9L142 0 106 9z"), pale);
        canvas.FillShape(Shape.Svg("M130-3L142 0 130 3z"), ink);
        canvas.Restore();
        canvas.Ring(new(-400, 610), 52, darkWood.Fade(0.5f), 7);
    }

    /// <summary>Through the glasses of whoever looks for players: a lawn, a goal and a crow.</summary>
    public static void Lookout(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 0, 2 * half, High), Color.Hex(0x14231D));
        var glasses = Shape.Svg("M-440 400a260 260 0 1 0 520 0a260 260 0 1 0-520 0zM-80 400a260 260 0 1 0 520 0a260 260 0 1 0-520 0z");
        canvas.StrokeShape(glasses, Color.Hex(0x0A1512), 34);
        canvas.Save();
        canvas.Clip(glasses);
        canvas.Fill(new(-440, 140, 880, 520), Color.Hex(0xBFDDE8));
        canvas.FillShape(Shape.Svg("M-300 240q14-24 46-14 22-32 62-8 34-14 50 22zM150 200q12-18 36-10 18-26 50-6 26-10 40 16z"),
            Color.Hex(0xE6F1F4));
        for (var x = -440; x < 460; x += 74)
        {
            canvas.Disc(new(x, 356 + x % 3 * 8), 52, Color.Hex(0x4E8A58));
            canvas.Disc(new(x + 20, 340 - x % 4 * 6), 32, Color.Hex(0x5F9B67));
        }
        canvas.Fill(new(-440, 392, 880, 270), Color.Hex(0x2F7E55));
        for (var i = -5; i < 6; i += 2)
            canvas.FillShape(Shape.Polygon(new Vector2(i * 70, 392), new((i + 1) * 70, 392), new((i + 1) * 150, 662), new(i * 150, 662)),
                Color.Hex(0x368A5E));
        canvas.Fill(new(-440, 452, 880, 6), paper);
        for (var x = -150; x <= 150; x += 20) canvas.Line(x, 314, x, 452, paper.Fade(0.5f), 1.5f);
        for (var y = 314; y < 452; y += 20) canvas.Line(-160, y, 160, y, paper.Fade(0.5f), 1.5f);
        canvas.StrokeShape(Shape.Svg("M-164 456V308H164V456"), paper, 9, round: false);
        canvas.FillShape(Shape.Svg("M-40 300q-18-8-20-26t16-24q12-6 18 4l14 2-12 6q2 8 18 14l26 16-30 2q-12 8-30 6z"), ink);
        canvas.Restore();
        canvas.StrokeShape(Shape.Svg("M-230 210q-90 40-110 130M130 210q-40 20-60 50"), Color.White.Fade(0.3f), 12);
    }

    private static void PaintTrain(Canvas canvas)
    {
        for (var i = 0; i < 3; i++)
        {
            canvas.Fill(new(196 + i * 92, 424, 86, 46), Palette.Club1, 6);
            canvas.Fill(new(196 + i * 92, 452, 86, 6), Palette.Club2);
            for (var x = 0; x < 3; x++) canvas.Fill(new(206 + i * 92 + x * 24, 432, 16, 14), Color.Hex(0xF7E7A6), 2);
        }
    }

    /// <summary>Its boards hang down in the club's colours, and a clock below them.</summary>
    private static void PaintCanopy(Canvas canvas, float half)
    {
        foreach (var x in (ReadOnlySpan<int>)[-310, 290])
        {
            canvas.Fill(new(x, 120, 20, 476), Palette.Pitch);
            canvas.Fill(new(x - 8, 580, 36, 20), Palette.PitchDeep);
            canvas.StrokeShape(Shape.Svg($"M{x + 10} 250q4-74 70-82M{x + 10} 250q-4-74-70-82"), Palette.Pitch, 9);
        }
        canvas.Fill(new(-half, 0, 2 * half, 130), Color.Hex(0x6F8078));
        canvas.Fill(new(-half, 118, 2 * half, 16), pale);
        for (var i = -(int)MathF.Ceiling(half / 40); i * 40 < half; i++)
            canvas.FillShape(Shape.Svg($"M{i * 40} 134h40v38l-20 18-20-18z"), i % 2 == 0 ? Palette.Club1 : Palette.Club2);
        canvas.Fill(new(-4, 170, 8, 50), ink);
        canvas.Disc(new(0, 268), 58, ink);
        canvas.Disc(new(0, 268), 49, paper);
        canvas.StrokeShape(Shape.Svg("M0 234V268L24 282"), ink, 6);
    }

    private static void PaintPlatformBench(Canvas canvas)
    {
        canvas.Ellipse(new(-176, 604, 352, 26), Color.Hex(0xBDAF8C));
        foreach (var x in (ReadOnlySpan<int>)[-146, 134]) canvas.Fill(new(x, 470, 12, 146), ink, 3);
        foreach (var y in (ReadOnlySpan<int>)[474, 502, 546]) canvas.Fill(new(-164, y, 328, 20), y == 546 ? paleWood : wood, 4);
        canvas.FillShape(Shape.Svg("M60 466h36v112q-18 8-36 0z"), Palette.Club1); // somebody has left his scarf
        for (var y = 480; y < 570; y += 30) canvas.Fill(new(60, y, 36, 13), Palette.Club2);
    }

    private static void PaintPad(Canvas canvas)
    {
        canvas.Save();
        canvas.Move(280, 640);
        canvas.Turn(8, 0, 0);
        canvas.Fill(new(-70, -34, 140, 92), Color.Hex(0xD9D2C2), 3);
        canvas.Fill(new(-74, -40, 140, 92), paper, 3);
        canvas.Fill(new(-74, -40, 140, 16), steel, 3);
        for (var y = -8; y < 44; y += 16) canvas.Fill(new(-62, y, 116, 2), Color.Hex(0xC9D5D8));
        canvas.Turn(-40, 0, 0);
        canvas.Fill(new(-60, 30, 104, 9), ink, 4);
        canvas.FillShape(Shape.Svg("M44 30l18 4.500-18 4.500z"), brass);
        canvas.Restore();
    }
}
