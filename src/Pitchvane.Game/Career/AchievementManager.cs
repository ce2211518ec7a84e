namespace Pitchvane.Game;

/// <summary>The user's achievements; their progress lies in the user record.</summary>
public static partial class AchievementManager
{
    public enum AchievementRewardType { Coins, DirectorsPoints, Tactical, XP, None }

    private static readonly PhraseFamily<Achievement> achievementNames =
        new("{0}", Enum.GetValues<Achievement>().Except([Achievement.ManagerOfTheMonth, Achievement.NumAchievements]));

    public static void UnlockAchievement(Achievement achievement)
    {
        if (DataManager.CurrentUser is { playingAnyClubMode: false }) SetAchievementProgress(achievement, 100);
    }

    public static void SetAchievementProgress(Achievement achievement, double progress)
    {
        if (DataManager.CurrentUser?.achievementProgress is { } all)
            (all[(int)achievement] ??= new PVXAchievement()).ReportProgress(progress, achievement);
    }

    public static int GetNumUnclaimedAchievementRewards()
    {
        if (DataManager.CurrentUser is not { } user) return 0;
        var unclaimed = 0;
        for (var i = 0; i < user.achievementProgress.Length; i++)
            if (user.achievementProgress[i] is { completed: true } && !user.achievementAwardGiven[i]) unclaimed++;
        return unclaimed;
    }

    public static string GetAchievementWonString(Achievement achievement) => achievement switch
    {
        Achievement.ManagerOfTheMonth => Texts.Get("ManagerOfTheMonthDesc"),
        _ when achievementNames.Has(achievement) => Texts.Get(achievementNames[achievement]),
        _ => achievement.ToString(),
    };
}
