namespace Pitchvane.Game;

/// <summary>What a player should be like, as a sentence says it.</summary>
internal static class PlayerWords
{
    private static readonly Phrase[] positions =
    [
        "UI_AGoalkeeper", "UI_ACentreBack", "UI_ALeftBack", "UI_ARightBack", "UI_ALeftWingBack", "UI_ARightWingBack",
        "UI_ADefensiveMidfielder", "UI_ACentralMidfielder", "UI_ALeftMidfielder", "UI_ARightMidfielder", "UI_AnAttackingMidfielder",
        "UI_ALeftWinger", "UI_ARightWinger", "UI_ACentreForward", "UI_APlayer",
    ];

    private static readonly Dictionary<PlayStyle, Phrase> styles = new()
    {
        [PlayStyle.max] = "UI_LikesAnyFootball",
        [PlayStyle.Possession] = "UI_LikesPassing",
        [PlayStyle.Direct] = "UI_LikesDirect",
        [PlayStyle.LongBall] = "UI_LikesLongBall",
        [PlayStyle.Counter] = "UI_LikesCounter",
    };

    public static IEnumerable<PlayStyle> Styles => styles.Keys;

    /// <summary>Count is any.</summary>
    public static string Position(PlayingPosition position) => Texts.Get(positions[(int)position]);

    public static string Style(PlayStyle style) => Texts.Get(styles[style]);

    /// <summary>0 and 99 or more are no limits.</summary>
    public static string Age(int from, int to) => (from > 0, to < 99) switch
    {
        (true, true) => Texts.Get("UI_AgedFromTo", from, to),
        (true, false) => Texts.Get("UI_AgedFrom", from),
        (false, true) => Texts.Get("UI_AgedTo", to),
        _ => Texts.Get("UI_OfAnyAge"),
    };

    public static string Rating(int from, int to) => (from > 0, to < 99) switch
    {
        (true, true) => Texts.Get("UI_RatedFromTo", from, to),
        (true, false) => Texts.Get("UI_RatedFrom", from),
        (false, true) => Texts.Get("UI_RatedTo", to),
        _ => Texts.Get("UI_OfAnyRating"),
    };
}
