namespace Pitchvane.Game;

/// <summary>Which jobs the user's agent is to look for: better ones, and those in the user's country.</summary>
public sealed record JobWishes(bool AreBetter, bool AreAtHome) : IMailContent, ITalkContent
{
    public static JobWishes Of(Mail mail) => new(mail._value1 == 1, mail._value2 == 1);

    /// <summary>His agent has still to ask about the country.</summary>
    public static JobWishes Of(TickerTapeEntry talk) => new(talk.param1 == 1, AreAtHome: false);

    public void WriteTo(Mail mail) => (mail._value1, mail._value2) = (AreBetter ? 1 : 0, AreAtHome ? 1 : 0);

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = AreBetter ? 1 : 0;
}
