namespace Pitchvane.Game;

/// <summary>How much or how many; the words say of what.</summary>
public sealed record Amount(int Value) : IMailContent, ITalkContent
{
    public static int Of(Mail mail) => mail._value1;

    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(Mail mail) => mail._value1 = Value;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Value;
}
