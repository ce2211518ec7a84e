namespace Pitchvane.Engine;

/// <summary>A number between two buttons, for what is bargained over. Held down, a button goes on.</summary>
public sealed class Stepper : Element
{
    private readonly (long From, long To, long Step) range;
    private readonly Func<long, string> format;
    private readonly Action<long>? changed;
    private readonly Text number;
    private readonly Button less, more;
    private long value;

    public Stepper(long value, long from, long to, long step, Func<long, string> format, Action<long>? changed = null)
    {
        (this.value, range, this.format, this.changed) = (value, (from, to, step), format, changed);
        (Flow, Align, Gap) = (Flow.Row, Align.Centre, 12);
        Add(less = Button("minus", -1));
        Add(number = new Text(format(value), Font.Head34.AsWritten, align: TextAlign.Centre) { Grow = 1 });
        Add(more = Button("plus", 1));
        ShowRange();
    }

    /// <summary>Setting it tells nobody.</summary>
    public long Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, range.From, range.To);
            number.Value = format(this.value);
            ShowRange();
        }
    }

    private StepButton Button(IconName icon, int way) => new(icon, () => Step(way));

    private void Step(int way)
    {
        var before = value;
        Value += way * range.Step;
        if (value != before) changed?.Invoke(value);
    }

    private void ShowRange() => (less.Enabled, more.Enabled) = (value > range.From, value < range.To);
}
