namespace Pitchvane.Game;

/// <summary>What stands on a scout's desk while he is not on the road.</summary>
internal static class ScoutsTable
{
    private const float drawnFor = 160;

    private static readonly Color leather = Color.Hex(0xC2B89F), edge = Color.Hex(0xAFA48A),
        strap = Color.Hex(0x8C8269), steam = Color.Hex(0xC9C0AC);

    /// <summary>His mug, or the suitcase that nobody packs.</summary>
    public static void Paint(Canvas canvas, Rect box, bool isThere)
    {
        canvas.Scale(box.Width / drawnFor);
        canvas.Line(12, 88, 148, 88, Palette.Rule, 4);
        if (isThere) PaintMug(canvas);
        else PaintSuitcase(canvas);
    }

    private static void PaintMug(Canvas canvas)
    {
        canvas.FillShape(Shape.Svg("M34 30h72v46a8 8 0 01-8 8H42a8 8 0 01-8-8z"), Palette.ClubOnPaper);
        canvas.FillShape(Shape.Svg("M92 30h14v46a8 8 0 01-8 8h-6z"), Color.Lerp(Palette.ClubOnPaper, Palette.InkSoft, 0.3f));
        canvas.FillShape(Shape.Svg("M106 40h10a14 14 0 010 28h-10v-7h9a7 7 0 000-14h-9z"), Palette.ClubOnPaper);
        foreach (var x in (ReadOnlySpan<int>)[52, 70, 88]) canvas.StrokeShape(Shape.Svg($"M{x} 20c-5-5 5-8 0-14"), steam, 3);
    }

    private static void PaintSuitcase(Canvas canvas)
    {
        canvas.StrokeShape(Shape.Svg("M64 34v-8a6 6 0 016-6h20a6 6 0 016 6v8"), edge, 6);
        canvas.Fill(new(36, 34, 88, 52), leather, 6);
        canvas.FillShape(Shape.Svg("M108 34h10a6 6 0 016 6v40a6 6 0 01-6 6h-10z"), edge);
        canvas.Fill(new(52, 34, 6, 52), strap);
        canvas.Fill(new(98, 34, 6, 52), strap);
    }
}
