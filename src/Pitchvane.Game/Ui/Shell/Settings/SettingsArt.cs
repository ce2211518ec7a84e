/*
 * Paints six decorative strips, each 96 high and as wide as the box it gets, out of plain shapes
 * in fixed coordinates. Flags spreads its poles over the whole width; the other five hand their
 * drawing to Middle, which fills the background and moves the origin to the middle of the top
 * edge, so that x runs negative to the left and the picture stays centred at any width. Shapes
 * painted later cover earlier ones, so the order of the calls is part of each picture.
 */
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The painted boards over the settings: things that stand around a ground, on a strip 96 high.</summary>
internal static class SettingsArt
{
    private static readonly Color wall = Color.Hex(0x1D4636), beam = Color.Hex(0x2F6450),
        cream = Color.Hex(0xF7F2E6), creamShade = Color.Hex(0xD9D0BB);
    private static readonly Color gold = Color.Hex(0xF3C13A), red = Color.Hex(0x8E1B2E),
        darkRed = Color.Hex(0x5C1622), steel = Color.Hex(0x98A098);

    private static readonly Country[] nations =
        [Country.Brazil, Country.England, Country.Germany, Country.Netherlands, Country.France,
            Country.Scotland, Country.Argentina, Country.Spain];

    /// <summary>Flags on the roof of the stand.</summary>
    public static void Flags(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.PitchDeep);
        // The spare half step leaves room on the right for the last flag. At a width of 850 a step
        // is 100, the poles stand from 60 to 760 and the last flag ends at 794.5.
        var step = box.Width / (nations.Length + 0.5f);
        for (var i = 0; i < nations.Length; i++)
        {
            var x = step * (i + 0.6f);
            canvas.Fill(new(x, 18, 2.5f, 62), cream);
            canvas.Disc(new(x + 1.2f, 17), 3, gold);
            canvas.Draw(AvatarManager.GetFlag(nations[i]), new Rect(x + 2.5f, 22 + i % 2 * 3, 32, 24));
        }
        // Painted after the poles, whose feet reach down to 80, to hide them behind the wall that
        // starts at 78.
        canvas.Fill(new(0, 78, box.Width, 18), wall);
        canvas.Fill(new(0, 78, box.Width, 5), beam);
    }

    /// <summary>Two horns on a mast, heard to the last row.</summary>
    public static void Speaker(Canvas canvas, Rect box) => Middle(canvas, box, () =>
    {
        canvas.Fill(new(-3, 20, 6, 76), steel);
        // Each x is multiplied by side, so one set of numbers gives both the right horn and its
        // mirror image.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.FillShape(Shape.Polygon(new(side * 4, 34), new(side * 44, 16), new(side * 44, 68), new(side * 4, 50)), cream);
            canvas.FillShape(Shape.Polygon(new(side * 4, 44), new(side * 44, 48), new(side * 44, 68), new(side * 4, 50)), creamShade);
            canvas.Ellipse(Rect.Around(new(side * 44, 42), 14, 54), darkRed);
            // Three arcs of 70 degrees, 56, 92 and 128 across, that fade from 0.9 to 0.4. Starting
            // at 145 or -35 centres them on 180 or 0 degrees, straight out from each horn.
            for (var i = 0; i < 3; i++)
                canvas.StrokeShape(Shape.Arc(Rect.Around(new(side * 44, 42), 56 + i * 36, 56 + i * 36), side < 0 ? 145 : -35, 70),
                    Palette.Lime.Fade(0.9f - i * 0.25f), 4);
        }
        // Comes last to cover the inner ends of both horns.
        canvas.Fill(new(-9, 30, 18, 24), steel, 3);
    });

    /// <summary>A television camera over the pitch.</summary>
    public static void Camera(Canvas canvas, Rect box) => Middle(canvas, box, () =>
    {
        canvas.FillShape(Shape.Svg("M-4 66L-34 96h10L2 70l26 26h10L8 66z"), steel);
        canvas.Fill(new(-46, 22, 78, 44), cream, 5);
        canvas.Fill(new(-46, 52, 78, 14), creamShade, 5);
        canvas.FillShape(Shape.Svg("M32 34l26-9v40l-26-9z"), steel);
        canvas.Fill(new(56, 20, 7, 48), Color.Hex(0x5C665F), 2);
        canvas.Fill(new(-84, 26, 32, 26), steel, 3);
        canvas.Fill(new(-80, 30, 24, 18), Palette.Pitch);
        canvas.Line(-68, 30, -68, 48, cream, 1.5f);
        canvas.Disc(new(-32, 38), 5, Color.Hex(0xE0452F));
        canvas.Fill(new(-18, 12, 30, 10), steel, 3);
    });

    /// <summary>Stopwatch and whistle.</summary>
    public static void Watch(Canvas canvas, Rect box) => Middle(canvas, box, () =>
    {
        canvas.Fill(new(-54, 2, 12, 12), gold, 2);
        canvas.Disc(new(-48, 50), 38, gold);
        canvas.Disc(new(-48, 50), 31, cream);
        for (var i = 0; i < 12; i++)
        {
            // Twelve marks 30 degrees apart, clockwise from the top because y grows downwards: for
            // i = 3 way is (1, 0) and the mark runs from x = -25 to -20 at y = 50.
            var way = Vector2.Transform(new(0, -1), Matrix3x2.CreateRotation(i * MathF.PI / 6));
            var (from, to) = (new Vector2(-48, 50) + way * 23, new Vector2(-48, 50) + way * 28);
            canvas.Line(from.X, from.Y, to.X, to.Y, Palette.Ink, 2);
        }
        canvas.Line(-48, 50, -48, 30, Palette.Ink, 3);
        canvas.Line(-48, 50, -34, 58, red, 3);
        canvas.StrokeShape(Shape.Svg("M64 40C96 10 120 30 150 6"), Palette.Lime, 4);
        canvas.Disc(new(44, 58), 25, steel);
        canvas.FillShape(Shape.Svg("M44 33h52v18H66z"), steel);
        canvas.Disc(new(44, 58), 11, Palette.PitchDeep);
        canvas.Disc(new(44, 62), 6, cream);
    });

    /// <summary>The drawer in which the career lies.</summary>
    public static void Cabinet(Canvas canvas, Rect box) => Middle(canvas, box, () =>
    {
        canvas.Fill(new(-130, 14, 260, 82), Color.Hex(0x5C665F), 4);
        for (var i = 0; i < 3; i++)
        {
            // Drawers 76 wide with gaps of 8 start at -122, -38 and 46, which leaves 8 free at
            // both ends of the cabinet.
            var x = -122 + i * 84;
            var isOpen = i == 1;
            if (isOpen)
                foreach (var (at, color) in (ReadOnlySpan<(float, Color)>)[(4, gold), (12, cream), (20, red)])
                    canvas.Fill(new(x + at, 2 + at, 56, 40), color, 2);
            // The front comes after the papers and hides their lower parts, so they seem to stick
            // out of the open drawer.
            canvas.Fill(new(x, isOpen ? 34 : 22, 76, 66), isOpen ? steel : Color.Hex(0x7A847D), 3);
            canvas.Fill(new(x + 22, isOpen ? 46 : 34, 32, 12), cream);
            canvas.Fill(new(x + 26, isOpen ? 66 : 54, 24, 5), Palette.Ink, 2);
        }
    });

    /// <summary>The telephone in the secretary's office.</summary>
    public static void Telephone(Canvas canvas, Rect box) => Middle(canvas, box, () =>
    {
        // The origin is in the middle here, so the table has to start at minus half the width.
        canvas.Fill(new(-box.Width / 2, 86, box.Width, 10), Color.Hex(0x7A5233));
        canvas.FillShape(Shape.Svg("M-34 40h68l22 46H-56z"), red);
        canvas.FillShape(Shape.Svg("M-66 22q66-24 132 0v16a6 6 0 01-6 6H40a6 6 0 01-6-6v-6q-34-8-68 0v6a6 6 0 01-6 6h-20a6 6 0 01-6-6z"),
            red);
        canvas.FillShape(Shape.Svg("M-66 34v4a6 6 0 006 6h20a6 6 0 006-6v-4zM66 34v4a6 6 0 01-6 6H40a6 6 0 01-6-6v-4z"), darkRed);
        canvas.Disc(new(0, 64), 17, cream);
        for (var i = 0; i < 9; i++)
            canvas.Disc(new Vector2(0, 64) + Vector2.Transform(new(0, -11.5f), Matrix3x2.CreateRotation(i * 0.6f)), 2.6f, darkRed);
        canvas.StrokeShape(Shape.Svg("M56 80C80 60 84 100 104 78C116 66 126 84 140 76"), Palette.Ink, 3);
    });

    /// <summary>Drawn around the middle of the strip.</summary>
    private static void Middle(Canvas canvas, Rect box, Action paint)
    {
        canvas.Fill(box, Palette.PitchDeep);
        // Moved back by the same amount afterwards, so a paint action must leave the origin where
        // it found it.
        canvas.Move(box.Width / 2, 0);
        paint();
        canvas.Move(-box.Width / 2, 0);
    }
}
