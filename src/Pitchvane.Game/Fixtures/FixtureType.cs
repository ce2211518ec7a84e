namespace Pitchvane.Game;

/// <summary>Kinds of match, as stored in the fixture file.</summary>
public enum FixtureType : byte
{
    Friendly = 0,
    DomCup = 1,
    League = 2,
    Playoffs = 3,
    Euro = 4,
    Champs = 5,
    Copa = 6,
    WinnersCup = 7,
    SuperCup = 8,
    U23 = 9,
}
