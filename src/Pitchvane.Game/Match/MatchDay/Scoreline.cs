namespace Pitchvane.Game;

/// <summary>How scores are written everywhere: the goals of play, and the kicks of a shoot-out apart from them.</summary>
public static class Scoreline
{
    /// <summary>"1-1".</summary>
    public static string Write(object home, object away) => Texts.Get("ScoreForm", home, away);

    /// <summary>"Holmesea 3-1 Garstow, 4-4 on aggregate, 5-4 on penalties".</summary>
    public static string WithClubs(Fixture match) => AndKicks(AndBothLegs(Goals(match), match), match);

    /// <summary>As a headline has room for it: "Holmesea 3-1 Garstow, 5-4 on penalties".</summary>
    public static string Headline(Fixture match) => AndKicks(Goals(match), match);

    /// <summary>"1-1"; the goals of the club that looks back at it come first.</summary>
    public static string OfPlay(Fixture match, Club? seenBy = null) =>
        IsSeenFromAway(match, seenBy) ? Write(match.AwayGoals, match.HomeGoals) : Write(match.HomeGoals, match.AwayGoals);

    /// <summary>"3-1 on penalties"; nothing when there was no shoot-out.</summary>
    public static string OfKicks(Fixture match, Club? seenBy = null) => !match.WentToPenalties() ? "" : Texts.Get("OnPenalties",
        IsSeenFromAway(match, seenBy) ? Write(match.AwayKicks, match.HomeKicks) : Write(match.HomeKicks, match.AwayKicks));

    /// <summary>Adds the kicks, where there were any, to what tells of the goals.</summary>
    public static string AndKicks(string goals, Fixture match) =>
        match.WentToPenalties() ? Texts.Get("ScoreOnPenalties", goals, Write(match.HomeKicks, match.AwayKicks)) : goals;

    /// <summary>"4-4 on aggregate", given the goals of the second leg so far; nothing where there is only one game.</summary>
    public static string OfBothLegs(Fixture match, int home, int away) =>
        match.IsSecondLegMatch() ? Texts.Get("OnAggregate", Add(match, home, away)) : "";

    public static string OfBothLegs(Fixture match) => AndAwayGoals(OfBothLegs(match, match.HomeGoals, match.AwayGoals), match);

    /// <summary>Adds the goals of both legs, where there are two, to what tells of the second.</summary>
    public static string AndBothLegs(string goals, Fixture match) => !match.IsSecondLegMatch() ? goals
        : AndAwayGoals(Texts.Get("ScoreOnAggregate", goals, Add(match, match.HomeGoals, match.AwayGoals)), match);

    /// <summary>Or nobody understands why one of two who are level is out.</summary>
    private static string AndAwayGoals(string told, Fixture match) =>
        match.WasDecidedByAwayGoals ? Texts.Get("OnAwayGoals", told) : told;

    private static string Add(Fixture match, int home, int away)
    {
        match.GetAggregateScore(home, away, out var allHome, out var allAway);
        return Write(allHome, allAway);
    }

    private static string Goals(Fixture match) =>
        Texts.Get("NewsHeadlineScore", match._homeTeam?._clubName, match.HomeGoals, match._awayTeam?._clubName, match.AwayGoals);

    private static bool IsSeenFromAway(Fixture match, Club? club) => club is not null && match._awayTeam == club;
}
