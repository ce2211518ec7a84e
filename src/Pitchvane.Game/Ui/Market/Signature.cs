namespace Pitchvane.Game;

/// <summary>A hand that nobody can read; it runs along its line when somebody signs.</summary>
internal sealed class Signature(Color ink) : Element
{
    private const float wide = 220, seconds = 0.6f;

    private static readonly Shape hand = Shape.Svg("M4 40C16 12 30 4 28 20S8 44 14 44 34 24 38 30 32 46 42 40 52 26 58 32 54 46 66 38"
        + "C80 14 96 2 92 16S78 48 84 44 106 24 108 32 108 46 120 38 136 28 138 36 146 42 160 34 184 30 214 24");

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
        canvas.StrokeShape(hand, ink, 3);
        canvas.Restore();
    }
}
