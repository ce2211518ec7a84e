namespace Pitchvane.Engine;

/// <summary>How much of something there is, from 0 to 1. It fills when the value changes.</summary>
public sealed class Bar : Element
{
    private Motion? motion;
    private float shown;

    public Bar(float value, Color? color = null, float height = 6, Length width = default)
    {
        (Height, Width, Color) = (height, width, color);
        shown = Value = Math.Clamp(value, 0, 1);
    }

    public float Value { get; private set; }

    public Color? Color { get; set => SetLook(ref field, value); }

    /// <summary>In place of a colour: which one it has of those that hold where it stands.</summary>
    public Func<Theme, Color>? ColorFrom { get; init; }

    public void GoTo(float value)
    {
        var from = shown;
        Value = Math.Clamp(value, 0, 1);
        motion?.Stop();
        motion = Motion.Start(0.4f, x => Show(from + (Value - from) * x));
    }

    /// <summary>On its way.</summary>
    internal void Show(double part)
    {
        shown = (float)part;
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box, box.Height / 2);
        canvas.Fill(box, Background ?? Colours.Track);
        canvas.Fill(box with { Width = Ui.Snap(box.Width * shown) }, Color ?? ColorFrom?.Invoke(Colours) ?? Colours.Strong);
        canvas.Restore();
    }
}
