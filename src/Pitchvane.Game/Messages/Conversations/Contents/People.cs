namespace Pitchvane.Game;

public sealed partial class Player : ITalkContent
{
    void ITalkContent.WriteTo(TickerTapeEntry talk) => talk.param1 = _pID;
}

public sealed partial class Staff : ITalkContent
{
    void ITalkContent.WriteTo(TickerTapeEntry talk) => talk.param1 = _staffID;
}

public sealed partial class Club : ITalkContent
{
    void ITalkContent.WriteTo(TickerTapeEntry talk) => talk.param1 = _clubID;
}
