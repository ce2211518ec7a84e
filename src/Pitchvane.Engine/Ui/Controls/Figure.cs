namespace Pitchvane.Engine;

/// <summary>A number that counts up or down when it changes.</summary>
public sealed class Figure : Text
{
    private readonly Func<long, string> format;

    public Figure(long value, Func<long, string> format, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
        : base(format(value), font, color, align) => (Number, this.format) = (value, format);

    public long Number { get; }

    /// <summary>On its way.</summary>
    internal void Show(double number) => Value = format((long)Math.Round(number));
}
