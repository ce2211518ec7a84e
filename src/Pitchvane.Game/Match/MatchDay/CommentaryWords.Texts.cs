namespace Pitchvane.Game;

public sealed partial class CommentaryWords
{
    private static readonly PhraseFamily<int>
        corners = new("CO_{0}", Enumerable.Range(1, 7)),
        shortShots = new("SS_{0}", Enumerable.Range(1, 32)),
        longShots = new("LS_{0}", Enumerable.Range(1, 20)),
        freeKicks = new("FKS_{0}", Enumerable.Range(1, 11)),
        penalties = new("PE_{0}", Enumerable.Range(1, 3)),
        rebounds = new("RS_{0}", Enumerable.Range(1, 6)),
        finishes = new("CR_{0}", Enumerable.Range(1, 31)),
        misses = new("MS_{0}", Enumerable.Range(1, 20)),
        saves = new("KS_{0}", Enumerable.Range(1, 10)),
        parries = new("SR_{0}", Enumerable.Range(1, 10)),
        goals = new("GS_{0}", Enumerable.Range(1, 16)),
        penaltyFouls = new("PF_{0}", Enumerable.Range(1, 5)),
        yellowCards = new("FKY_{0}", Enumerable.Range(1, 5)),
        redCards = new("FKR_{0}", Enumerable.Range(1, 5));

    /// <summary>These finishes also name whoever brought the ball in.</summary>
    private static readonly int[] needsCrosser = [1, 3, 8, 12, 18, 19, 20, 29];

    private static readonly int[] calmGoals = [2, 3, 4, 6, 8, 11, 12, 14, 16];

    /// <summary>Of a save, and of one that only parried.</summary>
    private static readonly int[][] namesKeeper = [[1, 2, 3, 4, 5, 10], [2, 3]];
}
