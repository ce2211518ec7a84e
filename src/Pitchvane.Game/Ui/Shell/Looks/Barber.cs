using System.Numerics;

namespace Pitchvane.Game;

/// <summary>At the barber's: a tiled wall, the mirror with its bulbs, and a shelf with his tools.</summary>
internal static class Barber
{
    /// <summary>From the upper edge of the shelf down to the floor, and from the mirror's edge to its glass.</summary>
    public const float BelowShelf = 192, Bulbs = 68;

    private static readonly Color wood = Color.Hex(0x6A4529), lightWood = Color.Hex(0x8B6040), gold = Color.Hex(0xD9B04A);
    private static readonly Color steel = Color.Hex(0x98A098), cloth = Color.Hex(0xDDD2BA);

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

    /// <summary>The light lies across it in two stripes.</summary>
    public static void Glass(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0xC7DAD6));
        var lean = box.Height * 0.63f;
        foreach (var (x, width) in new[] { (24f, 70f), (114f, 22f) })
            canvas.FillShape(Shape.Polygon(new Vector2(x, box.Height), new(x + lean, 0), new(x + lean + width, 0),
                new(x + width, box.Height)), Color.White.Fade(0.35f));
    }

    /// <summary>A name on the front of the shelf.</summary>
    public static void Mark(Element name, bool isChosen) =>
        (name.Background, name.Theme) = (isChosen ? Palette.Club2 : Color.None, Theme.On(isChosen ? Palette.Club2 : wood));

    /// <summary>What stands for a part of the looks, on the lower edge of the box.</summary>
    public static void PaintTool(Canvas canvas, Rect box, LookPart part)
    {
        canvas.Save();
        canvas.Move(box.Width / 2 - 50, box.Height);
        if (part == LookPart.Face) PaintTowels(canvas);
        else if (part == LookPart.Hair) PaintScissors(canvas);
        else if (part == LookPart.Beard) PaintRazorAndBrush(canvas);
        else if (part == LookPart.Glasses) PaintGlasses(canvas);
        else PaintClothes(canvas);
        canvas.Restore();
    }

    private static void PaintTowels(Canvas canvas)
    {
        foreach (var middle in new Vector2[] { new(31, -19), new(69, -19), new(50, -51) })
        {
            canvas.Disc(middle, 19, cloth);
            canvas.Disc(middle - new Vector2(2, 2), 17, Color.White);
            canvas.Ring(middle - new Vector2(2, 2), 10, cloth, 2.5f);
            canvas.Ring(middle - new Vector2(2, 2), 4, cloth, 2.5f);
        }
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

    private static void PaintRazorAndBrush(Canvas canvas)
    {
        canvas.Fill(new(14, -92, 6, 56), steel);
        canvas.Fill(new(8, -36, 18, 36), Palette.Ink, 6);
        canvas.Fill(new(2, -100, 30, 12), Color.Hex(0xC9CFCB));
        canvas.Fill(new(2, -91, 30, 3), Color.Hex(0x7E8A84));
        canvas.FillShape(Shape.Svg("M46-44q-4-40 2-48 16-8 32 0 6 8 2 48z"), Palette.SheetAlt);
        canvas.FillShape(Shape.Svg("M72-94l8 2q6 8 2 48H70z"), cloth);
        canvas.FillShape(Shape.Svg("M44-46h40l-4 14 4 26a6 6 0 01-6 6H50a6 6 0 01-6-6l4-26z"), Palette.Club1);
        canvas.FillShape(Shape.Svg("M70-46h14l-4 14 4 26a6 6 0 01-6 6h-8z"), Palette.Club1.Shaded(0.78f));
    }

    private static void PaintGlasses(Canvas canvas)
    {
        canvas.Fill(new(6, -8, 88, 8), Color.Hex(0xC9BC9E));
        canvas.Fill(new(12, -13, 76, 6), cloth);
        canvas.Draw(AvatarManager.GetAccessory(0)!, new Rect(0, -46, 100, 34));
    }

    private static void PaintClothes(Canvas canvas)
    {
        foreach (var (top, height, color) in new[]
        {
            (-22f, 22f, Color.Hex(0x3E4A52)), (-44, 22, Palette.SheetAlt), (-72, 28, Palette.Club1),
        })
        {
            canvas.Fill(new(8, top, 84, height), color.Shaded(0.78f), 5);
            canvas.Fill(new(8, top, 64, height), color, 5);
        }
        canvas.FillShape(Shape.Svg("M32-74h36l-8 16-10-8-10 8z"), Color.Lerp(Palette.Club1, Color.White, 0.14f));
        canvas.FillShape(Shape.Svg("M46-68h8l3 24H43z"), Palette.Ink);
    }
}
