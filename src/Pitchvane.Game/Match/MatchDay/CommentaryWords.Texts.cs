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
        redCards = new("FKR_{0}", Enumerable.Range(1, 5)),
        injuries = new("Hurt_{0}", Enumerable.Range(1, 5));

    /// <summary>Finishes with the head, and with the foot; the others may be either. Of free kicks, those that somebody meets.</summary>
    private static readonly int[] headers = [2, 12, 13, 14, 15, 22, 30], volleys = [16, 21, 28], metFreeKicks = [4, 5, 8, 9, 10];

    /// <summary>He is alone with the keeper; he has somebody around him.</summary>
    private static readonly int[] isAlone = [3, 15, 17, 22, 30], isMarked = [6, 8, 14, 18, 21, 23, 31];

    /// <summary>What no clip shows of short and long shots, finishes, goals and saves.</summary>
    private static readonly int[]
        neverSeenShort = [12, 19, 26], neverSeenLong = [8, 9, 13, 18], neverSeenFinish = [7, 11, 17, 24], neverSeenGoal = [9, 12],
        neverSeenSave = [3];

    /// <summary>What can be said of a ball, by where everybody has seen it go.</summary>
    private static readonly Dictionary<SeenShot.Miss, int[]> seenMisses = new()
    {
        [SeenShot.Miss.Wide] = [1, 3, 6, 9, 10, 11, 13, 14, 15, 18, 19],
        [SeenShot.Miss.Over] = [2, 10, 11, 13, 14, 15, 19],
        [SeenShot.Miss.Post] = [4, 10, 11, 13, 19, 20],
    };

    /// <summary>These finishes also name whoever brought the ball in.</summary>
    private static readonly int[] needsCrosser = [1, 3, 8, 12, 18, 19, 20, 29];

    private static readonly int[] calmGoals = [2, 3, 4, 6, 8, 11, 12, 14, 16];

    /// <summary>Of a save, and of one that only parried.</summary>
    private static readonly int[][] namesKeeper = [[1, 2, 3, 4, 5, 10], [2, 3]];

    /// <summary>The same for a ball that was brought in and that nobody has shot.</summary>
    private static readonly int[][] fitsCatch = [[2, 4, 5, 9, 10], [2, 3, 5, 8]];
}
