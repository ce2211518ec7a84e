namespace Pitchvane.Engine;

/// <summary>A number that counts up or down when it changes.</summary>
public sealed class Figure : Text
{
    private readonly Func<long, string> format;
    private Motion? motion;
    private long shown;

    public Figure(long value, Func<long, string> format, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
        : base(format(value), font, color, align) => (shown, Number, this.format) = (value, value, format);

    public long Number { get; private set; }

    public void GoTo(long number)
    {
        var from = shown;
        Number = number;
        motion?.Stop();
        motion = Motion.Start(0.6f, x => Show(from + (Number - from) * (double)x));
    }

    /// <summary>On its way.</summary>
    internal void Show(double number) => Value = format(shown = (long)Math.Round(number));
}
