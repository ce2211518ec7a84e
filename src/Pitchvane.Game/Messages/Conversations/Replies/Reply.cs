using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the answers to some kinds of conversation do.</summary>
internal sealed class Reply(params Kind[] kinds)
{
    public Kind[] Kinds => kinds;

    /// <summary>The answer with this number was given, counted from 0 at the left. Says how that ended.</summary>
    public Func<TickerTapeEntry, int, Outcome>? Accept { get; init; }

    /// <summary>The back button was pressed.</summary>
    public Action<TickerTapeEntry>? Decline { get; init; }

    /// <summary>The room that every answer leads to; null when nobody is left to see there.</summary>
    public Func<TickerTapeEntry, Way?>? Leads { get; init; }
}
