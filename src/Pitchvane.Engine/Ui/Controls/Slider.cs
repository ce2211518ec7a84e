using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>A number between two others, by hand or arrow keys.</summary>
public class Slider : Control
{
    private const float Knob = 9;
    private readonly Action<float>? changed;
    private readonly float step;

    public Slider(float from, float to, float value, Action<float>? changed = null, float step = 1)
        : this(from, to, step, [Math.Clamp(value, from, to)]) => this.changed = changed;

    private protected Slider(float from, float to, float step, float[] values)
    {
        (From, To, this.step, Values) = (from, to, step, values);
        (Height, MinWidth) = (28, 80);
    }

    public float From { get; }

    public float To { get; }

    public float Value
    {
        get => Values[^1];
        set => Set(Values.Length - 1, value);
    }

    private protected float[] Values { get; }

    private protected int Active { get; private set; }

    protected internal override bool KeepsArrows => true;

    protected internal override bool KeepsDrag => true;

    protected internal override float ContentWidth() => 200;

    protected internal override bool KeyDown(Key key)
    {
        var by = key switch { Key.Left or Key.Down => -step, Key.Right or Key.Up => step, _ => 0 };
        if (by != 0) Set(Active, Values[Active] + by);
        return by != 0;
    }

    protected internal override void PointerDown(Vector2 point)
    {
        var value = ValueAt(point.X);
        Active = Values.Length == 2
            && (Math.Abs(value - Values[1]) < Math.Abs(value - Values[0]) || Values[0] == Values[1] && value > Values[0]) ? 1 : 0;
        Set(Active, value);
    }

    protected internal override void Dragged(Vector2 point) => Set(Active, ValueAt(point.X));

    private protected virtual void Tell() => changed?.Invoke(Value);

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var colours = Colours;
        var strong = IsActive ? colours.Strong : colours.Faint;
        var middle = box.Height / 2;
        var (start, end) = (Values.Length == 2 ? PlaceOf(Values[0]) : 0, PlaceOf(Value));
        canvas.Fill(new(0, middle - 2, box.Width, 4), colours.Track, 2);
        canvas.Fill(new(start, middle - 2, end - start, 4), strong, 2);
        for (var i = 0; i < Values.Length; i++)
        {
            var at = new Vector2(PlaceOf(Values[i]), middle);
            if (IsActive && (IsHovered || IsPressed) && i == Active)
                canvas.Disc(at, Knob + 5, colours.Text.Fade(IsPressed ? 0.16f : 0.08f));
            canvas.Disc(at, Knob, colours.Sheet);
            var isFocused = IsFocused && Ui.ShowsFocus && i == Active;
            canvas.Ring(at, Knob - 1, isFocused ? FocusColor : strong, isFocused ? 3 : 2);
        }
    }

    private void Set(int which, float value)
    {
        value = From + MathF.Round((value - From) / step) * step;
        value = Math.Clamp(value, which == 1 ? Values[0] : From, which == 0 && Values.Length == 2 ? Values[1] : To);
        if (value == Values[which]) return;
        Values[which] = value;
        Repaint();
        Tell();
    }

    private float ValueAt(float x) => From + (x - Knob) / Math.Max(1, Bounds.Width - 2 * Knob) * (To - From);

    protected float PlaceOf(float value) => Knob + (value - From) / (To - From) * (Bounds.Width - 2 * Knob);
}

/// <summary>Two knobs on one line: from here to there.</summary>
public sealed class RangeSlider(float from, float to, float low, float high, Action<float, float>? changed = null, float step = 1)
    : Slider(from, to, step, [low, high])
{
    public float Low => Values[0];

    public float High => Values[1];

    private protected override void Tell() => changed?.Invoke(Low, High);
}
