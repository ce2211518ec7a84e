namespace Pitchvane.Game;

/// <summary>How much or how many; the words of the letter say of what.</summary>
public sealed record Amount(int Value) : IMailContent
{
    public static int Of(Mail mail) => mail._value1;

    public void WriteTo(Mail mail) => mail._value1 = Value;
}
