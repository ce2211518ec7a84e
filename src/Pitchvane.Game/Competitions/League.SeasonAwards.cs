namespace Pitchvane.Game;

public sealed partial class League
{
    private const int OldestYoungster = 21;

    /// <summary>The best of the season; the user's achievements come with them.</summary>
    public void GetBestOfLeagueWinners(out Staff? bestManager, out Player? topScorer, out Player? bestPlayer, out Player? bestYoungPlayer)
    {
        var players = GetLeaguePlayers().FindAll(x => x._currentClub != null);
        var young = players.FindAll(x => x.GetAge() <= OldestYoungster);
        bestManager = GetManagerOfTheSeason();
        topScorer = players.FindAll(x => x._seasonStats._leagueGoals > 0).MaxBy(x => x._seasonStats._leagueGoals);
        bestPlayer = FindStar(players);
        bestYoungPlayer = FindStar(young) ?? young.MaxBy(x => x.GetRoundedOverallRating());
        Honour(bestManager?._currentClub, AchievementManager.Achievement.ManagerOfTheYear);
        Honour(bestPlayer?._currentClub, AchievementManager.Achievement.PlayerOfTheYear);
        Honour(bestYoungPlayer?._currentClub, AchievementManager.Achievement.YoungPlayerOfTheYear);
    }

    private static Player? FindStar(List<Player> players) =>
        players.FindAll(x => x._seasonStats._starPlayer > 0).MaxBy(x => x._seasonStats._starPlayer);

    private static void Honour(Club? club, AchievementManager.Achievement achievement)
    {
        if (club != null && club == MyClub) AchievementManager.UnlockAchievement(achievement);
    }
}
