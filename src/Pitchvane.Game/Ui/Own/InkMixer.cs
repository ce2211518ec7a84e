namespace Pitchvane.Game;

/// <summary>One colour of a kit, mixed from red, green and blue.</summary>
internal sealed class InkMixer : Element
{
    private const float toneHeight = 28;

    private static readonly Phrase[] tones = ["UI_Red", "UI_Green", "UI_Blue"];

    private readonly ToneSlider[] sliders;
    private readonly Column swatch;
    private readonly Action changed;

    /// <param name="isWide">The sliders stand beside the colour with their names, not below it.</param>
    public InkMixer(Phrase name, Action changed, bool isWide)
    {
        this.changed = changed;
        sliders = [.. tones.Select((_, channel) => new ToneSlider(channel, value => Mix(channel, value)))];
        swatch = new Column(justify: Justify.End, padding: (8, 10)) { new Label(name, Font.Bold14) }.Corner(4);
        (Flow, Gap, Align) = (isWide ? Flow.Row : Flow.Column, isWide ? 16 : 10, Align.Stretch);
        Add(isWide ? swatch.Width(104) : swatch.Height(48));
        var lines = new Column(gap: isWide ? 8 : 6, grow: 1);
        for (var i = 0; i < sliders.Length; i++)
            lines.Add(isWide ? new Row(gap: 8) { new Label(tones[i], Font.Text14).Soft().Width(56), sliders[i].Grow() }
                : sliders[i].Tip(Texts.Get(tones[i])));
        Add(lines);
    }

    public Color Color
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < sliders.Length; i++) sliders[i].Value = ToneSlider.Part(value, i) * 255;
            Show();
        }
    }

    /// <summary>The names of the tones, for a row of narrow mixers.</summary>
    public static Column Names() => new(gap: 6, padding: new Sides(Top: 58))
    {
        tones.Select(x => new Label(x, Font.Text14).Soft().Height(toneHeight)),
    };

    /// <summary>A slider that is told its place says so too, and changes nothing.</summary>
    private void Mix(int channel, float value)
    {
        if (MathF.Round(ToneSlider.Part(Color, channel) * 255) == value) return;
        Color = ToneSlider.With(Color, channel, value / 255);
        changed();
    }

    private void Show()
    {
        foreach (var slider in sliders) slider.Mixed = Color;
        (swatch.Background, swatch.Theme) = (Color, Theme.On(Color));
        swatch.Frame(Palette.NeedsEdge(Color) ? Palette.InkFaint : Color.None);
    }
}
