namespace Pitchvane.Game;

/// <summary>One answer that a mail, a conversation or a call offers, what it costs and what it does.</summary>
public sealed record Answer(Phrase Caption, Func<Outcome> Choose)
{
    public int Coins { get; init; }

    /// <summary>Directors' points.</summary>
    public int Points { get; init; }

    /// <summary>What speaks for or against it, in a few words.</summary>
    public Phrase Note { get; init; }

    /// <summary>It is highlighted in place of the first one: nobody goes wrong with it.</summary>
    public bool IsAdvised { get; init; }

    /// <summary>The place that it promises or the football that it chooses, for those who lay it on a table; 0 for all others.</summary>
    public int StandsFor { get; init; }

    /// <summary>What the board gives or takes for it.</summary>
    public PurseChange Budgets { get; init; }

    /// <summary>The room where it goes on.</summary>
    public Destination LeadsTo { get; init; }

    /// <summary>Going there is no answer yet: whoever comes back can still give one.</summary>
    public bool IsSettledThere { get; init; }

    /// <summary>It is a nod, or leads to a room that is open anyway.</summary>
    public bool ChangesNothing { get; init; }

    /// <summary>It destroys what nobody can bring back.</summary>
    public bool IsFinal { get; init; }

    /// <summary>Nothing is lost when it is given by a quick hand.</summary>
    public bool IsHarmless => !IsFinal && Coins + Points == 0;

    /// <summary>A message whose answer fails is over, so that nobody is ever stuck with it.</summary>
    public Outcome Give()
    {
        try
        {
            return Choose();
        }
        catch (Exception e)
        {
            Log.Error($"The answer {Caption} failed: {e}");
            return Outcome.Settled;
        }
    }
}

/// <summary>How an answer ended: settled, refused for want of something, or on the way to another room.</summary>
public readonly record struct Outcome
{
    public static Outcome Settled => default;

    public bool IsRefused { get; private init; }

    /// <summary>Why, in words for the player; the message stays open.</summary>
    public string Reason { get; private init; }

    public Way? Way { get; private init; }

    public static Outcome Refused(string reason) => new() { IsRefused = true, Reason = reason };

    public static Outcome To(Way way) => new() { Way = way };

    public static Outcome To(Destination to) => To(new Way(to));
}
