namespace Pitchvane.Game;

/// <summary>The user's figures on the leaderboards.</summary>
public sealed partial class AchievementManager
{
    private const int leaderpointFloatingPointMultiplier = 10000;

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

    [NotYet("posts a figure to the leaderboards")]
    public static void PostToLeaderboard(int score, string leaderboard) { }
}
