namespace Pitchvane.Game;

/// <summary>What is fixed about a league.</summary>
/// <param name="Clubs">Only the next season begins with another number.</param>
/// <param name="Friendlies">
/// Where its clubs are in each of the three weeks before the season: a group, one of the two pots that meet, and a place in the pot,
/// which decides who goes into the draw first.
/// </param>
/// <param name="Meetings">How often everybody plays everybody.</param>
/// <param name="OneDay">A round is played on one day, elsewhere on two.</param>
/// <param name="Bottom">The lowest league of its country: who goes down leaves the leagues.</param>
/// <param name="Split">One of two parallel leagues on consecutive tiers.</param>
/// <param name="PlayoffID">Where it isn't simply named after the league.</param>
public sealed record LeaguePlan(
    string ID, string Name, string ShortName, Country Country, int Tier, int Clubs, int Relegated, int Promoted,
    League.PlayoffType Playoffs = League.PlayoffType.None, string Friendlies = "", int Meetings = 2, bool OneDay = false,
    bool Bottom = false, bool Split = false, string? PlayoffID = null)
{
    private const int lowestWithBreaks = 2;

    /// <summary>It rests while the national teams play.</summary>
    public bool HasBreaks => Tier <= lowestWithBreaks;

    /// <summary>The number of fixture weeks within which its rounds lie.</summary>
    public int Weeks => FixtureGenerator.GetLeagueDuration(Tier);

    /// <summary>Whether its clubs stand in this place of a pot; those of a few stand in two and play twice.</summary>
    public bool IsInFriendlies(int week, string place) => Friendlies.Split(' ').ElementAtOrDefault(week)?.Contains(place) == true;
}
