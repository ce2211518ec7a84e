using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the user can answer in conversations of some kinds.</summary>
internal sealed class Reply(params Kind[] kinds)
{
    public Kind[] Kinds => kinds;

    /// <summary>From left to right. Null stands for one that makes no sense just now.</summary>
    public Func<TickerTapeEntry, Answer?[]> Answers { get; init; } = talk => [Replies.Ends(talk.Yes)];

    /// <summary>For an only answer, whose words came with the conversation: says how it ended.</summary>
    public Func<TickerTapeEntry, Outcome> Accept
    {
        init => Answers = talk => [new(talk.Yes, () => value(talk)) { Coins = Costs?.Invoke(talk) ?? 0 }];
    }

    /// <summary>What to accept costs the user himself, for the answer to say so.</summary>
    public Func<TickerTapeEntry, int>? Costs { get; init; }

    /// <summary>For an only answer that cannot be refused.</summary>
    public Action<TickerTapeEntry> Does
    {
        init => Answers = talk => [Replies.Ends(talk.Yes, () => value(talk))];
    }

    /// <summary>For an only answer that leads to another room; to none when nobody is left to see there.</summary>
    public Func<TickerTapeEntry, Way?> Leads
    {
        init => Answers = talk => [Replies.Leads(talk.Yes, value(talk))];
    }

    /// <summary>What the only answer does happens anyway: nobody needs to be asked for it.</summary>
    public bool IsNews { get; init; }

    /// <summary>The back button was pressed.</summary>
    public Action<TickerTapeEntry>? Decline { get; init; }
}
