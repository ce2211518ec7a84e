namespace Pitchvane.Game;

/// <summary>The clock of a live match as people say it.</summary>
public static class MatchTime
{
    /// <summary>Half-time, and the breaks of a match that goes on: 1 to 4.</summary>
    public static readonly PhraseFamily<int> Breaks = new("MatchBreak_{0}", Enumerable.Range(1, 4));

    private const int extraTime = 3, shootout = 4;

    private static readonly PhraseFamily<int> periods = new("MatchPeriod_{0}", Enumerable.Range(1, shootout));

    /// <summary>What the clock counts, or that it has stopped and kicks are counted.</summary>
    public static Phrase Period(MatchEngine match) => periods[match._isShootOut ? shootout : Math.Min(match._stateIndex, extraTime)];

    /// <summary>The minute that runs: 12', or 45'+2 while time is added.</summary>
    public static string Minute(MatchEngine match) =>
        match._isShootOut ? LastMinute(match) : match.GetMatchTimeString(abbr: true).Replace('"', '\'');

    /// <summary>The one that a period has ended with.</summary>
    public static string LastMinute(MatchEngine match) => $"{match.GetMatchTime() / 60}'";
}
