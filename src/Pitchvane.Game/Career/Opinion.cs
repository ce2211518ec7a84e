namespace Pitchvane.Game;

/// <summary>What fans and board say of the user aloud.</summary>
public enum Opinion : byte { Doubts, Waits, Believes }

/// <summary>It follows their trust and the table, but slowly: one match makes nobody's name, and unmakes none.</summary>
public static class Opinions
{
    /// <summary>From this trust on all is well, or at least not lost.</summary>
    public const int GoodTrust = 71, FairTrust = 46;

    /// <summary>So far trust must pass a limit before anybody talks differently.</summary>
    private const int steady = 5;

    private const int matchesOfATable = 5;

    /// <summary>
    /// Whoever is well behind what was asked for is sung about by nobody, however well he is liked. The first matches of a season
    /// make no table, and no hero.
    /// </summary>
    public static Opinion Follow(Opinion now, float trust, Club club)
    {
        var isEarly = club._leagueInfo.played is > 0 and < matchesOfATable;
        var lowest = Of(trust - steady);
        if (lowest == Opinion.Believes && (isEarly || club.GetRankDifference() > 0)) lowest = Opinion.Waits;
        var highest = Of(trust + steady);
        if (highest == Opinion.Believes && !isEarly && club.IsInTrouble) highest = Opinion.Waits;
        return (Opinion)Math.Min(Math.Max((byte)now, (byte)lowest), (byte)highest);
    }

    private static Opinion Of(float trust) =>
        trust >= GoodTrust ? Opinion.Believes : trust >= FairTrust ? Opinion.Waits : Opinion.Doubts;
}
