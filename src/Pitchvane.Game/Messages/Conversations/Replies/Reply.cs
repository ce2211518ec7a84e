using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the answers to some kinds of conversation do.</summary>
internal sealed class Reply(params Kind[] kinds)
{
    public Kind[] Kinds => kinds;

    /// <summary>The answer with this number was given, counted from 0 at the left. Says how that ended.</summary>
    public Func<TickerTapeEntry, int, Outcome>? Accept { get; init; }

    /// <summary>For what happens whichever answer is given, and is settled then.</summary>
    public Action<TickerTapeEntry> Does
    {
        init => Accept = (talk, _) => Replies.Settle(() => value(talk));
    }

    /// <summary>The back button was pressed.</summary>
    public Action<TickerTapeEntry>? Decline { get; init; }

    /// <summary>The room that every answer leads to; null when nobody is left to see there.</summary>
    public Func<TickerTapeEntry, Way?>? Leads { get; init; }

    /// <summary>The room in which it goes on; without it the answers are worth nothing.</summary>
    public Func<TickerTapeEntry, Destination>? Needs { get; init; }
}
