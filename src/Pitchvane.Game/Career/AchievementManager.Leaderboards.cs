namespace Pitchvane.Game;

/// <summary>The user's figures on the leaderboards.</summary>
public static partial class AchievementManager
{
    public const int leaderpointFloatingPointMultiplier = 10000, leaderboardResults = 50;

    public static void PostReputationToLeaderboard(int reputation) => PostToLeaderboard(reputation, "Reputation");

    public static void PostRatingToLeaderboard(int rating) => PostToLeaderboard(rating, "Rating");

    public static void PostHighestPointsTotalToLeaderboard(int pointsTotal) =>
        PostToLeaderboard(pointsTotal, "Highest Points Total");

    public static void PostTrophyWinsToLeaderboard(int trophies) => PostToLeaderboard(trophies, "Trophies");

    public static void PostXPToLeaderboard(int xp) => PostToLeaderboard(xp, "XP");

    public static void PostWinsToLeaderboard(int wins) => PostToLeaderboard(wins, "Wins");

    public static void PostWinRatioToLeaderboard(int winRatio) => PostToLeaderboard(winRatio, "Win Ratio");

    public static void PostPPGSeasonToLeaderboard(float ppg) =>
        PostToLeaderboard((int)(ppg * leaderpointFloatingPointMultiplier), "Points Per Game Season");

    public static void PostPPGCareerToLeaderboard(float ppg) =>
        PostToLeaderboard((int)(ppg * leaderpointFloatingPointMultiplier), "Points Per Game Career");

    /// <summary>A career is played with and without an account; the boards only hear of it with one.</summary>
    public static void PostToLeaderboard(int score, string leaderboard)
    {
        if (CloudDataManager.IsSignedIn) Platform.Leaderboards.PostScore(leaderboard, score, () => { }, LeaderboardFailureCallback);
    }

    /// <summary>The best of a board, from the first place down.</summary>
    public static void GetLeaderboardTop(string leaderboard, Action<List<LeaderboardEntry>> displayCallback)
    {
        if (CloudDataManager.IsSignedIn)
            Platform.Leaderboards.ReadLeaderboard(leaderboard, leaderboardResults, displayCallback, LeaderboardFailureCallback);
        else Log.Info("GetLeaderboardTop, player not logged in!");
    }

    /// <summary>The user's own place.</summary>
    public static void GetPlayerLeaderboard(string leaderboard, Action<List<LeaderboardEntry>> displayCallback)
    {
        if (CloudDataManager.IsSignedIn) Platform.Leaderboards.ReadOwnPlace(leaderboard, displayCallback, LeaderboardFailureCallback);
        else Log.Info("GetPlayerLeaderboard, player not logged in!");
    }

    private static void LeaderboardFailureCallback(int code, string report) => Log.Warning($"LeaderboardFailureCallback: {report}");
}
