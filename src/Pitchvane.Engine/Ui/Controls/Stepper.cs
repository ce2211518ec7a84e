namespace Pitchvane.Engine;

/// <summary>A number between two buttons, for what is bargained over. Held down, a button goes on.</summary>
public sealed class Stepper : Element
{
    private const float FirstPause = 0.4f;
    private const float Pause = 0.08f;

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

    private Button Button(string icon, int way) => new StepButton(icon, () => Step(way));

    private void Step(int way)
    {
        var before = value;
        Value += way * range.Step;
        if (value != before) changed?.Invoke(value);
    }

    private void ShowRange() => (less.Enabled, more.Enabled) = (value > range.From, value < range.To);

    private sealed class StepButton(string icon, Action step) : Button("", step, ButtonStyle.Strong, icon, width: 44)
    {
        private bool hasRepeated;

        protected internal override void PointerDown(System.Numerics.Vector2 point)
        {
            hasRepeated = false;
            Wait(FirstPause);
        }

        protected internal override void Clicked()
        {
            if (!hasRepeated) base.Clicked();
            hasRepeated = false;
        }

        private void Wait(float seconds) => Motion.Start(seconds, _ => { }, () =>
        {
            if (!IsPressed || !IsActive) return;
            hasRepeated = true;
            base.Clicked();
            Wait(Pause);
        });
    }
}
