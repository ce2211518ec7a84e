namespace Pitchvane.Game;

/// <summary>A hand that nobody can read.</summary>
internal static class Signature
{
    private static readonly Shape hand = Shape.Svg("M4 40C16 12 30 4 28 20S8 44 14 44 34 24 38 30 32 46 42 40 52 26 58 32 54 46 66 38"
        + "C80 14 96 2 92 16S78 48 84 44 106 24 108 32 108 46 120 38 136 28 138 36 146 42 160 34 184 30 214 24");

    public static readonly Color Pen = Color.Hex(0x1B3F8B);

    public static void Paint(Canvas canvas, Color ink, float scale = 1)
    {
        canvas.Scale(scale);
        canvas.StrokeShape(hand, ink, 3);
    }
}
