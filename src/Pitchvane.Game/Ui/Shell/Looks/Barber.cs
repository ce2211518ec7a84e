using System.Numerics;

namespace Pitchvane.Game;

/// <summary>At the barber's: a tiled wall, the mirror with its bulbs, and a shelf with his tools.</summary>
internal static class Barber
{
    public static readonly Person Person = new(new Appearance
    {
        Face = 10,
        SkinColor = 7,
        HairStyle = 55,
        FacialHair = 2,
        HairColor = 1,
        Accessory = 3,
        Clothes = 3,
    }, 333, 59, new(Color.Hex(0xF4F1E8), Color.White), Mood.Content);

    /// <summary>From the upper edge of the shelf down to the floor, and from the mirror's edge to its glass.</summary>
    public const float BelowShelf = 208, Bulbs = 68;

    private static readonly (float X, float Top, int Colour)[] houses =
        [(18, 120, 0xB5694B), (64, 134, 0xD9C49A), (110, 120, 0x8E5A44), (156, 134, 0xC98E6A)];

    private static readonly Color wood = Color.Hex(0x6A4529), lightWood = Color.Hex(0x8B6040), gold = Color.Hex(0xD9B04A);
    private static readonly Color steel = Color.Hex(0x98A098), cloth = Color.Hex(0xDDD2BA), frame = Color.Hex(0xF7F1E2);

    public static void Wall(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Rule);
        for (var row = 0; row * 40 < box.Height; row++)
            for (var i = 0; i * 80 - 40 < box.Width; i++)
                canvas.Fill(new(i * 80 - row % 2 * 40 + 1, row * 40 + 1, 78, 38),
                    Color.Hex((i * 7 + row * 3) % 11 == 0 ? 0xEBE1CB : 0xF3ECDC), 2);
        var shelf = box.Height - BelowShelf;
        canvas.Fill(new(0, shelf, box.Width, BelowShelf), wood);
        canvas.Fill(new(0, shelf, box.Width, 14), lightWood);
        canvas.Fill(new(0, shelf + 14, box.Width, 6), Color.Hex(0x4F331E));
    }

    public static void Mirror(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wood, 8);
        canvas.Fill(new(0, 0, box.Width, 8), lightWood, 4);
        for (var i = 0; i < 5; i++)
            foreach (var x in new[] { Bulbs / 2, box.Width - Bulbs / 2 })
            {
                var middle = new Vector2(x, box.Height * (0.1f + 0.2f * i));
                canvas.Disc(middle, 17, gold);
                canvas.Disc(middle, 13, Color.Hex(0xFFF6D2));
            }
    }

    /// <summary>What the mirror shows of his shop: the pole at the door, and the street in the window.</summary>
    public static void Shop(Canvas canvas, Rect box)
    {
        var size = box.Height / 520;
        canvas.Scale(size);
        var wide = box.Width / size;
        canvas.Fill(new(0, 0, wide, 520), Color.Hex(0xBFD2CC));
        canvas.Fill(new(0, 330, wide, 190), Color.Hex(0x8FA79E));
        canvas.Fill(new(0, 322, wide, 10), Color.Hex(0x7C9188));
        canvas.Save();
        canvas.Move(wide - 236, 0);
        canvas.Fill(new(0, 56, 210, 190), frame);
        canvas.Fill(new(10, 66, 190, 170), Color.Hex(0xCFE6EE));
        foreach (var (x, top, colour) in houses)
        {
            canvas.Fill(new(x, top, 40, 236 - top), Color.Hex(colour));
            canvas.Fill(new(x + 8, 142, 9, 14), Color.Hex(0xFFF6D2));
            canvas.Fill(new(x + 24, 142, 9, 14), Color.Hex(0x5C6F78));
        }
        canvas.Fill(new(102, 56, 7, 190), frame);
        canvas.Restore();
        canvas.Save();
        canvas.Clip(new Rect(14, 40, 34, 190), 17);
        canvas.Fill(new(14, 40, 34, 190), Color.Hex(0xF7F4EA));
        for (var y = 30f; y < 350; y += 40)
        {
            canvas.FillShape(Shape.Polygon(new(14, y), new(48, y - 26), new(48, y - 12), new(14, y + 14)), Palette.Bad);
            canvas.FillShape(Shape.Polygon(new(14, y + 20), new(48, y - 6), new(48, y + 6), new(14, y + 32)), Color.Hex(0x1559B5));
        }
        canvas.Restore();
        foreach (var y in (ReadOnlySpan<float>)[34, 226]) canvas.Fill(new(10, y, 42, 10), gold, 3);
    }

    /// <summary>The light lies across the glass in two stripes.</summary>
    public static void Glass(Canvas canvas, Rect box)
    {
        var (wide, high) = (box.Width, box.Height);
        canvas.FillShape(Shape.Polygon(new(wide, high * 0.58f), new(wide * 0.78f, high), new(wide * 0.9f, high), new(wide, high * 0.8f)),
            Color.White.Fade(0.22f));
        canvas.FillShape(Shape.Polygon(new(wide, high * 0.85f), new(wide * 0.92f, high), new(wide * 0.95f, high), new(wide, high * 0.9f)),
            Color.White.Fade(0.22f));
    }

    /// <summary>What stands on the shelf, on the lower edge of the box.</summary>
    public static void Tools(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Move(0, box.Height);
        canvas.Scale(Math.Min(1, box.Width / 560));
        foreach (var (x, height, colour) in (ReadOnlySpan<(float, float, int)>)[(20, 42, 0x1D6B49), (54, 50, 0xB86A00), (88, 38, 0x1559B5)])
        {
            canvas.Fill(new(x, -height, 26, height), Color.Hex(colour), 5);
            canvas.Fill(new(x + 7, -height - 12, 12, 14), Palette.Ink, 2);
            canvas.Fill(new(x, -height * 0.62f, 26, height * 0.3f), frame);
        }
        foreach (var x in (ReadOnlySpan<float>)[166, 204])
        {
            canvas.Disc(new(x, -18), 18, Color.White);
            canvas.Ring(new(x, -18), 10, cloth, 2.5f);
            canvas.Ring(new(x, -18), 4, cloth, 2.5f);
        }
        canvas.Save();
        canvas.Move(260, 0);
        PaintScissors(canvas);
        canvas.Restore();
        canvas.Fill(new(386, -16, 78, 7), Palette.Ink);
        for (var i = 0; i < 15; i++) canvas.Fill(new(387 + i * 5, -16, 2.5f, 14), Palette.Ink);
        canvas.FillShape(Shape.Svg("M516 0q-6-30 4-40h30q10 10 4 40z"), Color.Hex(0xF7F2E6));
        canvas.Fill(new(522, -28, 28, 28), Palette.Club1, 4);
        canvas.Restore();
    }

    private static void PaintScissors(Canvas canvas)
    {
        canvas.FillShape(Shape.Svg("M36-48L22-96h9l16 48z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M60-50l4-42h12l-4 42z"), Palette.Club1);
        canvas.Ring(new(21, -91), 8, Palette.Ink, 5);
        canvas.Ring(new(38, -93), 8, Palette.Ink, 5);
        canvas.FillShape(Shape.Svg("M40-86l8 38h-8l-6-36z"), Color.Hex(0x3A443F));
        canvas.Fill(new(22, -62, 56, 62), Color.Hex(0xD3E6EA), 6);
        canvas.FillShape(Shape.Svg("M22-44h56v38a6 6 0 01-6 6H28a6 6 0 01-6-6z"), Color.Hex(0x3E8FB0));
        canvas.FillShape(Shape.Svg("M64-44h14v38a6 6 0 01-6 6H62z"), Color.Hex(0x2F7391));
        canvas.Fill(new(18, -66, 64, 9), steel, 3);
    }
}
