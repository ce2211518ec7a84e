namespace Pitchvane.Game;

/// <summary>A hand that nobody can read; it runs along its line when somebody signs.</summary>
internal sealed class Signature(Color ink, bool isOurs = false) : Element
{
    private const float wide = 220, seconds = 0.6f;

    private static readonly Shape hand = Shape.Svg("M4 40C16 12 30 4 28 20S8 44 14 44 34 24 38 30 32 46 42 40 52 26 58 32 54 46 66 38"
        + "C80 14 96 2 92 16S78 48 84 44 106 24 108 32 108 46 120 38 136 28 138 36 146 42 160 34 184 30 214 24");

    /// <summary>Two who sign one sheet don't write alike.</summary>
    private static readonly Shape ours = Shape.Svg("M8 6C10 22 8 36 4 46M2 12C20 0 44 4 36 18 30 28 16 28 12 28 24 30 32 40 42 44"
        + "C54 46 58 28 66 28S58 44 68 42C78 40 80 28 88 8 92 0 98 4 92 16 86 30 84 44 92 42S104 28 112 30 110 44 120 40"
        + "C128 36 130 30 138 30S140 42 150 40C168 36 150 50 110 50 150 46 190 44 214 46");

    private float written;

    public static Color Pen { get; } = Color.Hex(0x1B3F8B);

    /// <summary>Signed at once, or not at all.</summary>
    public Signature Show(bool isSigned)
    {
        SetLook(ref written, isSigned ? 1 : 0);
        return this;
    }

    public void Sign() => Motion.Start(seconds, x => SetLook(ref written, x), isEven: true);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var scale = box.Height / 52;
        canvas.Save();
        canvas.Clip(new Rect(0, -10, written * wide * scale, box.Height + 20));
        canvas.Scale(scale);
        canvas.StrokeShape(isOurs ? ours : hand, ink, 3);
        canvas.Restore();
    }
}
