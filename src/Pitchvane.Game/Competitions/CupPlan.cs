namespace Pitchvane.Game;

/// <summary>What is fixed about a domestic cup. Of those who are in play, half come through a round.</summary>
/// <param name="FirstHolder">The club that has it when a career begins; -1 where nobody asks.</param>
/// <param name="Qualifying">So many rounds come before the first one that is counted.</param>
public sealed record CupPlan(
    string ID, string Name, string ShortName, Country Country, int Tier, int FirstHolder, CupRound[] Rounds, int Qualifying = 0);

/// <summary>The day of a cup's round, and who comes in with it.</summary>
public sealed record CupRound(int Week, DayOfWeek Day, params (int Tier, CupData.RankPref Order, int Count)[] Entrants)
{
    /// <summary>The day of the second leg, if there is one.</summary>
    public (int Week, DayOfWeek Day)? Return { get; init; }

    /// <summary>The tiers whose leagues don't play then; without them, all that have sent clubs so far.</summary>
    public int[]? KeptFree { get; init; }

    /// <summary>The best of a tier last season.</summary>
    public static (int Tier, CupData.RankPref Order, int Count) Top(int tier, int count) => (tier, CupData.RankPref.Top, count);

    /// <summary>The worst.</summary>
    public static (int Tier, CupData.RankPref Order, int Count) Bottom(int tier, int count) => (tier, CupData.RankPref.Bottom, count);
}
