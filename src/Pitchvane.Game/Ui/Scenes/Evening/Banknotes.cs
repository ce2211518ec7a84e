namespace Pitchvane.Game;

/// <summary>A pile of them, tied with a ribbon in the club's colour.</summary>
internal static class Banknotes
{
    public const float High = 66;

    private const int most = 8;

    public static void Paint(Canvas canvas, int bundles, Color ribbon)
    {
        if (bundles == 0) return;
        bundles = Math.Min(bundles, most);
        for (var i = 0; i < bundles; i++)
        {
            var y = 58 - i * 7;
            canvas.FillShape(Shape.Svg($"M4 {y}l62 0 18-16-62 0z"), Color.Hex(i % 2 == 1 ? 0x5C9A78 : 0x74AE8C));
            canvas.FillShape(Shape.Svg($"M4 {y}h62v5H4z"), Color.Hex(0x3E7658));
            canvas.FillShape(Shape.Svg($"M66 {y}l18-16v5l-18 16z"), Color.Hex(0x2F5E46));
        }
        var top = 58 - (bundles - 1) * 7;
        canvas.FillShape(Shape.Svg($"M28 {top}l18-16h12l-18 16z"), ribbon);
        canvas.FillShape(Shape.Svg($"M28 {top}h12v{bundles * 7 - 2}h-12z"), Color.Lerp(ribbon, Palette.Ink, 0.25f));
    }
}
