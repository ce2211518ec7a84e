using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>The plain heads of the design pictures.</summary>
internal static class ProofFaces
{
    private static readonly Color[] skins = [Color.Hex(0xE8B98F), Color.Hex(0xD9A377), Color.Hex(0x8A5A3B), Color.Hex(0xF0C9A4)];
    private static readonly Color[] hairs = [Color.Hex(0x3A2418), Color.Hex(0x15110F), Color.Hex(0x6E3F1E), Color.Hex(0xB9853C)];
    private static readonly Color dark = Color.Hex(0x15110F);
    private static readonly Shape smallHair = Shape.Svg("M19 34c-2-18 8-24 18-24s20 6 18 24c-3-9-7-12-18-12s-15 3-18 12z");

    public static void Small(Canvas canvas, Rect box, int index)
    {
        Fit(canvas, box, new(18, 8, 38, 46));
        canvas.Ellipse(new(21, 16, 32, 38), skins[index % 4]);
        canvas.FillShape(smallHair, hairs[index % 4]);
        canvas.Disc(new(31, 37), 2, Color.Black);
        canvas.Disc(new(43, 37), 2, Color.Black);
        canvas.Restore();
    }

    public static void Large(Canvas canvas, Rect box)
    {
        Fit(canvas, box, new(0, 0, 74, 78));
        canvas.FillShape(Shape.Svg("M6 78c0-17 12-21 31-21s31 4 31 21z"), Palette.Club1);
        canvas.FillShape(Shape.Svg("M28 57h18l-9 9z"), Palette.Club2);
        canvas.FillShape(Shape.Svg("M30 50h14v10c-3 4-11 4-14 0z"), Color.Hex(0x754A2E));
        canvas.Ellipse(new(20.5f, 15, 33, 40), Color.Hex(0x8A5A3B));
        canvas.FillShape(Shape.Svg("M20 32c-1-16 8-22 17-22s18 6 17 22c-3-8-6-10-17-10s-14 2-17 10z"), dark);
        canvas.Disc(new Vector2(31, 36), 2, Color.Black);
        canvas.Disc(new Vector2(43, 36), 2, Color.Black);
        canvas.StrokeShape(Shape.Svg("M27 31q4-2 7 0M40 31q4-2 7 0"), dark, 1.8f, round: false);
        canvas.StrokeShape(Shape.Svg("M32 46q5 3 10 0"), Color.Hex(0x4A1F16), 1.8f, round: false);
        canvas.Restore();
    }

    private static void Fit(Canvas canvas, Rect box, Rect drawing)
    {
        var place = drawing.FitInto(box);
        canvas.Save();
        canvas.Clip(box);
        canvas.Move(place.X, place.Y);
        canvas.Scale(place.Width / drawing.Width);
        canvas.Move(-drawing.X, -drawing.Y);
    }
}
