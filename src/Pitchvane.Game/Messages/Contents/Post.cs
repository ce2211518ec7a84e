namespace Pitchvane.Game;

/// <summary>The post that is, or was, somebody's on the staff.</summary>
public sealed record Post(StaffType Type) : IMailContent, ITalkContent
{
    public static StaffType Of(Mail mail) => (StaffType)mail._value1;

    public static StaffType Of(TickerTapeEntry talk) => (StaffType)talk.param1;

    public void WriteTo(Mail mail) => mail._value1 = (int)Type;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = (int)Type;
}
