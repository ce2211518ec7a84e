namespace Pitchvane.Game;

/// <summary>
/// The gate of a ground, where a job begins and where it ends: in the club's colours or without them, by day or by night. It is
/// drawn in units of a stage 1440 wide, whose foot is at 752; the two wings of the gate come on top.
/// </summary>
internal static class ClubGate
{
    public const float Foot = 752;

    private const float middle = 770, half = 190, spring = 520, arch = 160;

    private static readonly float[] masts = [66, 508, 1180, 1384];

    private static readonly Color cream = Color.Hex(0xF2EDE1), nightSky = Color.Hex(0x0B1820);

    private static readonly Shape opening = Shape.Svg("M580 768V520A190 160 0 01960 520V768z");

    public enum Light { Day, Dull, Night, NightDull }

    public static void Paint(Canvas canvas, Club club, Light light)
    {
        var isNight = light is Light.Night or Light.NightDull;
        var isDull = light is Light.Dull or Light.NightDull;
        var (first, second) = (Seen(club.Colours.First), Seen(club.Colours.Second));
        canvas.Fill(new(-1000, -800, 3440, 1700), isNight ? Color.Hex(0x13242C) : Seen(Color.Hex(0xBFDDE8)));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(110, 120, 1), (560, 70, 0.8f), (1080, 150, 1.1f)])
        {
            var cloud = isNight ? Color.Hex(0x1A303A) : Seen(Color.Hex(0xE6F1F4));
            canvas.Fill(new(x, y, 250 * size, 34 * size), cloud, 17 * size);
            canvas.Fill(new(x + 50 * size, y - 22 * size, 130 * size, 50 * size), cloud, 25 * size);
        }
        if (!isNight) canvas.Disc(new(250, 92), 46, Seen(Color.Hex(0xFFF1B8)));
        foreach (var mast in masts) PaintMast(mast);
        PaintWall();
        canvas.FillShape(Shape.Polygon(new(464, 190), new(middle, 96), new(1076, 190)), first);
        canvas.FillShape(Shape.Polygon(new(520, 184), new(middle, 108), new(1020, 184)), Color.Lerp(first, Color.Black, 0.18f));
        canvas.Disc(new(middle, 158), 62, Seen(cream));
        canvas.SaveFaded(isDull ? 0.5f : 1);
        ClubBadge.Draw(canvas, Rect.Around(new(middle, 158), 82, 82), club);
        canvas.Restore();
        canvas.Fill(new(480, 234, 580, 84), first);
        var sign = TextBlock.Fit([new(club._clubName)], Font.Head66, 548, 1);
        canvas.Write(sign, new(496, 246, 548, 60), Seen(Palette.TextOn(club.Colours.First)), TextAlign.Centre);
        PaintPitch();
        canvas.Fill(new(-1000, 745, 3440, 200), isNight ? Color.Hex(0x1B2A2C) : Seen(Color.Hex(0xD6CBB2)));

        Color Seen(Color colour)
        {
            if (isNight) colour = Color.Lerp(colour, nightSky, 0.56f);
            return isDull ? Dull(colour) : colour;
        }

        void PaintMast(float x)
        {
            canvas.FillShape(Shape.Polygon(new(x - 5, 130), new(x + 5, 130), new(x + 11, 560), new(x - 11, 560)),
                Seen(Color.Hex(0x4A5A58)));
            canvas.Fill(new(x - 52, 48, 104, 84), Seen(Color.Hex(0x2F3D3B)), 4);
            PaintLamps(canvas, x, Seen(Color.Hex(0x5E6E6B)));
        }

        void PaintWall()
        {
            canvas.FillShape(Shape.Polygon(new(-720, 300), new(-720, 340), new(720, 196), new(2160, 340), new(2160, 300)), Seen(cream));
            canvas.Fill(new(-720, 300, 2880, 30), first);
            for (var x = -720f; x < 2160; x += 124)
                canvas.FillShape(Shape.Polygon(new(x + 20, 300), new(x + 70, 300), new(x + 50, 330), new(x, 330)), second);
            canvas.Fill(new(-720, 330, 2880, 430), Seen(Color.Hex(0xA4614A)));
            var random = new RandomSource(41);
            for (var i = 0; i < 240; i++)
            {
                var (row, column) = (random.Next(0, 20), random.Next(-10, 42));
                canvas.Fill(new(column * 46 + row % 2 * 23 - 20, 352 + row * 20, 42, 16),
                    Seen(Color.Hex(i % 3 == 0 ? 0xB37058 : 0x96553F)), 1);
            }
            canvas.Fill(new(-720, 330, 2880, 14), Seen(cream));
            foreach (var (x, name) in (ReadOnlySpan<(float, string)>)[(40, "A"), (1130, "B"), (1290, "C")])
            {
                canvas.Fill(new(x - 8, 476, 116, 290), Seen(cream));
                canvas.Fill(new(x, 484, 100, 282), Seen(Color.Hex(0x22302C)));
                canvas.Fill(new(x, 484, 100, 52), first);
                canvas.Write(name, new(x, 490, 100, 40), Font.Head38, Seen(Palette.TextOn(club.Colours.First)), TextAlign.Centre);
                for (var i = 0; i < 5; i++) canvas.Fill(new(x + 8, 566 + i * 36, 84, 8), Seen(Color.Hex(0x6E7E79)), 3);
            }
            canvas.Fill(new(480, 206, 580, 560), Seen(Color.Hex(0x8A4D39)));
            canvas.Fill(new(464, 190, 612, 26), Seen(cream));
        }

        void PaintPitch()
        {
            canvas.StrokeShape(opening, Seen(cream), 26);
            canvas.Save();
            canvas.Clip(opening);
            canvas.Fill(new(570, 340, 400, 440), isNight ? Color.Hex(0x0A1418) : Seen(Color.Hex(0xCFE6EE)));
            if (!isNight)
            {
                Color[] seats = [first, second, first, Seen(cream), first];
                for (var i = 0; i < 100; i++)
                {
                    var (row, seat) = (i / 20, i % 20);
                    canvas.Fill(new(570 + seat * 20 + row % 2 * 8, 470 + row * 20, 15, 14),
                        seats[(row + seat * (i % 3)) % seats.Length], 5);
                }
                canvas.Fill(new(570, 444, 400, 18), Seen(cream));
                canvas.Fill(new(570, 572, 400, 14), Seen(Color.Hex(0x1B3F8B)));
                canvas.Fill(new(570, 586, 400, 190), Seen(Color.Hex(0x2C8A5C)));
                for (var i = 0; i < 5; i++)
                    canvas.FillShape(Shape.Polygon(new(590 + i * 80, 586), new(630 + i * 80, 586), new(470 + i * 140, 770),
                        new(400 + i * 140, 770)), Seen(Color.Hex(0x267B52)));
                canvas.Fill(new(570, 612, 400, 4), Color.White);
                canvas.Frame(new(708, 560, 124, 54), Color.White, 6);
            }
            canvas.Restore();
        }
    }

    /// <summary>The four masts go out one after the other.</summary>
    public static void PaintLight(Canvas canvas, int lit)
    {
        for (var i = 0; i < masts.Length; i++)
        {
            if (i switch { 0 => 3, 1 => 0, 2 => 2, _ => 1 } >= lit) continue;
            var x = masts[i];
            PaintLamps(canvas, x, Color.Hex(0xFFF6CF));
            Spotlight.Paint(canvas, new(x, 132), new(x + (x < 720 ? 200 : -200), 780), 330, Color.Hex(0xFFF1C0).Fade(0.1f));
        }
    }

    private static void PaintLamps(Canvas canvas, float x, Color colour)
    {
        for (var i = 0; i < 12; i++) canvas.Disc(new(x - 36 + i % 4 * 24, 64 + i / 4 * 26), 9, colour);
    }

    /// <param name="open">From 0, shut, to 1.</param>
    public static void PaintWings(Canvas canvas, float open)
    {
        canvas.Save();
        canvas.Clip(opening);
        var width = half * (1 - 0.86f * open);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 0; i <= 7; i++)
                canvas.Fill(new(middle + side * (half - width * i / 7) - 4, spring - arch - 20, 8, 430), Palette.Ink, 2);
            foreach (var y in (ReadOnlySpan<float>)[540, 640, 740])
                canvas.Fill(new(side < 0 ? middle - half : middle + half - width, y, width, 10), Palette.Ink);
        }
        canvas.Restore();
    }

    private static Color Dull(Color colour)
    {
        var grey = 0.3f * colour.R + 0.59f * colour.G + 0.11f * colour.B;
        return Color.Lerp(colour, new(grey, grey, Math.Min(1, grey * 1.03f)), 0.92f);
    }
}
