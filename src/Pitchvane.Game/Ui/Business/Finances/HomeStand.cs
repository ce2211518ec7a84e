namespace Pitchvane.Game;

/// <summary>The club's stand on a sunny afternoon, in its colours, with a roof to paint a name on and a screen along its foot.</summary>
internal static class HomeStand
{
    /// <summary>What is left for the sky above the roof, for the roof's front, and for the screen.</summary>
    public const float Sky = 58, Roof = 82, Screen = 46;

    private const float row = 21, seat = 16.4f;

    private static readonly Color shade = Color.Hex(0x26332E), step = Color.Hex(0x1B2622), steel = Color.Hex(0x7C857F);
    private static readonly Color[] faces = [Color.Hex(0xE8CDBE), Color.Hex(0xD9A684), Color.Hex(0xA9714B), Color.Hex(0x7A4B30),
        Color.Hex(0xF0D9CB)];
    private static readonly Color[] others = [Color.Hex(0xF4EEE0), Color.Hex(0x2F3E57), Color.Hex(0x5C665F)];

    /// <param name="end">How far the stand reaches; beyond it one sees trees, and a scoreboard so wide.</param>
    public static void Paint(Canvas canvas, Rect box, float end, float scoreboard)
    {
        PaintSky(canvas, box);
        PaintTrees(canvas, box, end);
        if (end < box.Width)
            foreach (var x in (float[])[box.Width - scoreboard + 12, box.Width - 86])
                canvas.Fill(new(x, box.Height / 2, 10, box.Height / 2 - 16), Palette.InkSoft);
        for (var x = 130f; x < end - 60; x += 200) PaintFlag(canvas, x, x % 400 > 200);
        canvas.Fill(new(0, Sky + Roof, end, box.Height - Sky - Roof), shade);
        canvas.Save();
        canvas.Clip(new Rect(0, Sky + Roof, end, box.Height - Sky - Roof - Screen));
        PaintPeople(canvas, end, Sky + Roof + 26, box.Height - Screen);
        canvas.Restore();
        for (var x = 80f; x < end; x += 160)
        {
            canvas.Fill(new(x, Sky + Roof, 7, box.Height - Sky - Roof - Screen), steel);
            canvas.Fill(new(x, Sky + Roof, 3, box.Height - Sky - Roof - Screen), Color.Hex(0xA9B3AC));
        }
        canvas.FillShape(Shape.Polygon(new(0, Sky), new(end, Sky), new(end + 24, Sky + 14), new(0, Sky + 14)), Color.Hex(0xE9E2D0));
        canvas.Fill(new(0, Sky + 14, end + 24, Roof - 22), Palette.Club1);
        canvas.Fill(new(0, Sky + Roof - 8, end + 24, 8), Palette.Club2);
        canvas.Fill(new(0, box.Height - Screen, end, Screen), Color.Hex(0x0B1411));
        for (var x = 0; x < end; x += 4) canvas.Fill(new(x, box.Height - Screen, 1, Screen), Color.Hex(0x14211C));
    }

    private static void PaintSky(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0xBFDDE8));
        canvas.Save();
        canvas.Move(0, -70);
        canvas.FillShape(Shape.Svg("M-40 132q70-44 150-6 60-46 150 0 80-30 140 12v30H-40z"
            + "M960 196q60-46 140-8 70-50 170 0 80-34 170 6 90-40 260 0v60H960z"), Color.Hex(0xE6F1F4));
        canvas.Restore();
    }

    private static void PaintTrees(Canvas canvas, Rect box, float end)
    {
        var dice = new Random(5);
        for (var x = end; x < box.Width + 40; x += 42)
        {
            var size = 28 + dice.NextSingle() * 14;
            canvas.Disc(new(x, box.Height - 78 - size * 0.2f), size, Color.Hex(0x4E8A58));
            canvas.Disc(new(x + size * 0.3f, box.Height - 86 - size * 0.5f), size * 0.6f, Color.Hex(0x5F9B67));
        }
        canvas.Fill(new(end, box.Height - 58, box.Width - end, 58), Color.Hex(0xA8674B));
        canvas.Fill(new(end, box.Height - 58, box.Width - end, 8), Color.Hex(0xC9A98A));
    }

    private static void PaintFlag(Canvas canvas, float x, bool isOther)
    {
        var (cloth, stripe) = isOther ? (Palette.Club2, Palette.Club1) : (Palette.Club1, Palette.Club2);
        canvas.Save();
        canvas.Move(x, 4);
        canvas.Fill(new(0, 0, 3, Sky), steel);
        canvas.FillShape(Shape.Svg("M3 2q14-5 26 0t24 0v24q-12 5-24 0t-26 0z"), cloth);
        canvas.FillShape(Shape.Svg("M3 10q14-5 26 0t24 0v8q-12 5-24 0t-26 0z"), stripe);
        canvas.Restore();
    }

    private static void PaintPeople(Canvas canvas, float end, float top, float bottom)
    {
        var dice = new Random(11);
        Color[] coats = [Palette.Club1, Palette.Club1, Palette.Club1, Color.Lerp(Palette.Club1, Color.White, 0.12f), Palette.Club2,
            .. others];
        for (var (y, odd) = (top, false); y < bottom; (y, odd) = (y + row, !odd))
        {
            canvas.Fill(new(0, y + 12, end, 4), step);
            for (var x = odd ? 18f : 10; x < end; x += seat)
            {
                if (dice.NextSingle() < 0.08f) continue;
                var (coat, face) = (coats[dice.Next(coats.Length)], faces[dice.Next(faces.Length)]);
                if (dice.NextSingle() < 0.07f)
                {
                    canvas.Line(x - 5, y + 6, x - 9, y - 6, coat, 3);
                    canvas.Line(x + 5, y + 6, x + 9, y - 6, coat, 3);
                }
                canvas.Disc(new(x, y + 9), 6.5f, coat);
                canvas.Fill(new(x - 6.5f, y + 9, 13, 4), coat);
                canvas.Disc(new(x, y - 2), 4.6f, face);
            }
        }
    }
}
