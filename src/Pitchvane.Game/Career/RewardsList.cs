namespace Pitchvane.Game;

/// <summary>Rewards wait here until the user takes them, one at a time. Never saved.</summary>
public static class RewardsList
{
    private static readonly List<Reward> rewards = [];

    public static void NewReward(Reward.RewardType rewardType, int delay) => NewReward(rewardType, 0, "", delay);

    /// <summary>A delay below 1 puts it in front; -1 also shows it at once when nothing else is showing.</summary>
    public static void NewReward(Reward.RewardType rewardType, int arg1, string? stringArg, int delay)
    {
        if (rewardType == Reward.RewardType.Promotion && DataManager.CurrentUser is { RelegatedLastSeason: true })
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.BounceBack);
        var reward = new Reward(rewardType, arg1, stringArg ?? "");
        if (delay < 1) rewards.Insert(0, reward);
        else rewards.Add(reward);
        if (delay == -1) ShowNextReward();
    }

    [NotYet("hands the next reward to its pop-up")]
    public static void ShowNextReward() { }

    public static bool IsPendingReward() => rewards.Count > 0;

    public static Reward? GetNextEntry() => rewards.FirstOrDefault();

    public static void RemoveEntry(Reward reward) => rewards.Remove(reward);

    public static void RemoveEntriesOfType(Reward.RewardType type) => rewards.RemoveAll(x => x.rewardtype == type);

    public static void HardReset() => rewards.Clear();
}
