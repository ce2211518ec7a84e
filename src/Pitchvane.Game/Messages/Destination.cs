namespace Pitchvane.Game;

/// <summary>
/// The rooms of the game that an answer can lead to. Which screen serves a room is the interface's business; an answer to
/// a room that has none yet is not offered.
/// </summary>
public enum Destination
{
    Nowhere,
    Player,
    Staff,
    Squad,
    Inbox,
    Home,
    You,
    Leagues,

    /// <summary>The club wants to know more about the user before it employs him; the value is the term on offer.</summary>
    Interview,

    /// <summary>This career ends and another begins; with a value of 1 the user keeps his reputation.</summary>
    NewCareer,
}

/// <summary>The way to a room, and about whom or what.</summary>
public readonly record struct Way(Destination To, Player? Player = null, Staff? Staff = null, Club? Club = null, int Value = 0);
