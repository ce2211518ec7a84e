namespace Pitchvane.Game;

/// <summary>What somebody is, as far as his clothes tell: people without a club's clothes have those of their trade.</summary>
public enum Trade
{
    /// <summary>He wears the everyday clothes of his own looks.</summary>
    None,

    /// <summary>A chairman, his board, and a user who owns his club.</summary>
    Chairman,

    /// <summary>Of players, of staff and of the user.</summary>
    Agent,

    /// <summary>Who buys into a club, and sponsors.</summary>
    Investor,

    /// <summary>Banks, administrators and finance directors.</summary>
    Banker,

    /// <summary>Reporters and commentators.</summary>
    Press,

    /// <summary>Who speaks for the stands.</summary>
    Fan,

    /// <summary>A youngster's mother or father.</summary>
    Parent,

    /// <summary>Managers, coaches and players out of work: the badge has been unpicked.</summary>
    Manager,
}
