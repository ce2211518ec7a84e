/*
 * Draws a volume slider from 0 to 100: a groove, a filled part up to the value, and a knob that
 * shows the disabled, hovered and focused states.
 */
namespace Pitchvane.Game;

/// <summary>A volume as on the announcer's desk.</summary>
internal sealed class Fader : Slider
{
    private static readonly Color groove = Color.Hex(0x0E1512);

    public Fader(Action<float> changed) : base(0, 100, 100, changed) => Height = 36;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (middle, at) = (box.Height / 2, PlaceOf(Value));
        canvas.Fill(new(0, middle - 4, box.Width, 8), groove, 4);
        canvas.Fill(new(0, middle - 4, at, 8), IsActive ? Palette.Lime : Colours.Faint, 4);
        // The knob is centred on the value but kept inside the box: at 0 it starts at 0, not at
        // -14. A box narrower than 28 would make Math.Clamp throw.
        var knob = new Rect(Math.Clamp(at - 14, 0, box.Width - 28), 0, 28, box.Height);
        canvas.Fill(knob, !IsActive ? Colours.Faint : IsHovered || IsPressed ? Color.White : Palette.Sheet, 4);
        canvas.Fill(new(knob.X + 6, middle - 2, 16, 4), Palette.Ink);
        if (IsFocused && Ui.ShowsFocus) canvas.Frame(knob, FocusColor, 3, 4);
    }
}
