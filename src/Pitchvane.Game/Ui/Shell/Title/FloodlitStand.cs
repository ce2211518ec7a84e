using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A ground at night with the game's name on the roof of its stand. Drawn in units of its own, in which the stand is 1040
/// wide around 720 and the touchline lies at 538.
/// </summary>
internal static class FloodlitStand
{
    public const float Touchline = 538;

    private const float Middle = 720, HalfWidth = 524, Far = 4000;

    private static readonly Color frame = Color.Hex(0x2F6450), chalk = Color.Hex(0xF7F2E6),
        farWall = Color.Hex(0x0D251C), farRoof = Color.Hex(0x17382B);
    private static readonly Font letters = new(Face.Condensed, 252, 252, 6, Capitals: true);

    /// <summary>How large it is drawn, so that the name and the whole stand find room above the touchline.</summary>
    public static float ScaleIn(float width, float touchline) => Math.Min((width - 32) / (2 * HalfWidth), touchline / Touchline);

    /// <param name="touchline">Where in the box the pitch begins.</param>
    public static void Paint(Canvas canvas, Rect box, float touchline)
    {
        var scale = ScaleIn(box.Width, touchline);
        canvas.Fill(box, Palette.Night);
        canvas.Save();
        canvas.Move(box.Width / 2, touchline);
        canvas.Scale(scale);
        canvas.Move(-Middle, -Touchline);
        var foot = Touchline + (box.Height - touchline) / scale;
        // In a narrow window the masts move in and rise above the name.
        var mast = Math.Min(602, box.Width / scale / 2 - 76);
        var lamps = mast < 602 ? -90f : 104;
        for (var side = -1; side <= 1; side += 2)
            canvas.FillShape(Shape.Polygon(new(Middle + side * mast, lamps + 14),
                new(Middle + side * 880, foot), new(Middle - side * 40, foot)),
                Palette.Lime.Fade(0.045f));
        PaintStand(canvas);
        if (lamps < 0) PaintMasts(canvas, mast, lamps);
        PaintName(canvas);
        PaintPitch(canvas, foot);
        if (lamps > 0) PaintMasts(canvas, mast, lamps);
        canvas.Restore();
    }

    private static void PaintStand(Canvas canvas)
    {
        foreach (var side in (ReadOnlySpan<float>)[-Far, 1230])
        {
            canvas.Fill(new(side, 372, side < 0 ? Far + 210 : Far, 140), farWall);
            canvas.Fill(new(side, 366, side < 0 ? Far + 210 : Far, 16), farRoof);
        }
        canvas.Fill(new(212, 360, 1016, 152), Color.Hex(0x0C231B));
        Crowd.Paint(canvas, 220, 394, seats: 104, rows: 8);
        for (var i = 0; i <= 8; i++) canvas.Fill(new(216 + i * 125.5f, 368, 4, 130), Color.Hex(0x2B5041));
        canvas.FillShape(Shape.Svg("M196 340H1244l-14 30H210z"), Color.Hex(0x1D4636));
        canvas.Fill(new(196, 340, 1048, 8), frame);
        for (var i = 0; i < 20; i++) canvas.Line(218 + i * 52.9f, 340, 218 + i * 52.9f, 316, frame, 3);
        canvas.Line(208, 328, 1232, 328, frame, 3);
    }

    /// <summary>The letter I carries a weather vane with a ball on top.</summary>
    private static void PaintName(Canvas canvas)
    {
        var name = TextBlock.Set("Pitchvane", letters);
        var left = Middle - (name.Width - letters.Spacing) / 2;
        canvas.Write(name, new(left, 91, name.Width, letters.LineHeight), chalk);
        canvas.Save();
        canvas.Move(left + (name.EdgeOf(1) + name.EdgeOf(2) - letters.Spacing) / 2, 0);
        canvas.Fill(new(-3, 44, 6, 102), chalk);
        canvas.FillShape(Shape.Svg("M-74 84H62v8H-74zM56 68l34 20-34 20zM-92 66h30l14 22-14 22h-30l14-22z"), Palette.Lime);
        canvas.Disc(new(0, 38), 19, chalk);
        canvas.FillShape(Shape.Svg("M0 29l8.5 6.2-3.2 10h-10.6l-3.2-10z"), Palette.Night);
        for (var seam = 0; seam < 5; seam++)
        {
            canvas.Fill(new(-1.2f, 19, 2.4f, 10), Palette.Night);
            canvas.Turn(72, 0, 38);
        }
        canvas.Restore();
    }

    private static void PaintPitch(Canvas canvas, float foot)
    {
        const float Top = 524, Vanishing = 120, Wide = 144;
        canvas.Fill(new(-Far, 496, 2 * Far + 1440, 30), Color.Hex(0x071510));
        for (var i = -12; i <= 16; i++) canvas.Fill(new(i * 288 - 1, 496, 2, 30), farRoof);
        for (var i = -24; i < 28; i++)
        {
            var (from, to) = (-360 + i * Wide, -360 + (i + 1) * Wide);
            canvas.FillShape(Shape.Polygon(At(from, Top), At(to, Top), At(to, foot), At(from, foot)),
                Color.Hex(i % 2 == 0 ? 0x13412E : 0x164B35));
        }
        canvas.Fill(new(-Far, 534, 2 * Far + 1440, 4), Color.Hex(0xDCE8E0).Fade(0.5f));

        static Vector2 At(float x, float y) => new(Middle + (x - Middle) * (y - Vanishing) / (900 - Vanishing), y);
    }

    private static void PaintMasts(Canvas canvas, float aside, float lamps)
    {
        PaintMast(canvas, Middle - aside, lamps, 1);
        PaintMast(canvas, Middle + aside, lamps, -1);
    }

    private static void PaintMast(Canvas canvas, float x, float lamps, int lean)
    {
        canvas.FillShape(Shape.Svg($"M{x - 5} 500L{x - 2} {lamps + 46}h4L{x + 5} 500z"), Palette.NightRule);
        var slope = lean * MathF.Tan(5 * MathF.PI / 180);
        canvas.FillShape(Shape.Polygon(Lamp(-62, -48), Lamp(62, -48), Lamp(62, 40), Lamp(-62, 40)), Color.Hex(0x1B3A2E));
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 5; i++)
                canvas.Disc(Lamp(-46 + i * 23, -31 + row * 26), 9, (row + i * 2) % 7 == 3 ? Palette.Lime : Color.Hex(0xF6FAE6));

        Vector2 Lamp(float across, float down) => new(x + across, lamps + down + across * slope);
    }
}
