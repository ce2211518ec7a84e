namespace Pitchvane.Game;

/// <summary>How much red, green or blue is in a colour; the line shows what each place would make of it.</summary>
internal sealed class ToneSlider(int channel, Action<float> changed) : Slider(0, 255, 0, changed)
{
    private const int Steps = 16;

    /// <summary>The colour as it is.</summary>
    public Color Mixed { get; set => SetLook(ref field, value); }

    public static float Part(Color color, int channel) => channel switch { 0 => color.R, 1 => color.G, _ => color.B };

    public static Color With(Color color, int channel, float part) => channel switch
    {
        0 => color with { R = part },
        1 => color with { G = part },
        _ => color with { B = part },
    };

    protected override void Paint(Canvas canvas, Rect box)
    {
        var middle = box.Height / 2;
        var line = new Rect(0, middle - 8, box.Width, 16);
        canvas.Save();
        canvas.Clip(line, 2);
        for (var i = 0; i < Steps; i++)
            canvas.Fill(new(line.Width * i / Steps, line.Y, line.Width / Steps + 1, line.Height), With(Mixed, channel, i / (Steps - 1f)));
        canvas.Restore();
        canvas.Frame(line, Palette.Ink.Fade(0.3f), 1, 2);
        var knob = new Rect(PlaceOf(Value) - 7, middle - 14, 14, 28);
        canvas.Fill(knob, IsHovered || IsPressed ? Palette.SheetAlt : Color.White, 4);
        canvas.Frame(knob, IsFocused && Ui.ShowsFocus ? FocusColor : Palette.Ink, IsFocused && Ui.ShowsFocus ? 3 : 2, 4);
    }
}
