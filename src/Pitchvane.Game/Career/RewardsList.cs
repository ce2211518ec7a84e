namespace Pitchvane.Game;

/// <summary>
/// Rewards wait here until the user takes them: money all at once, anything else one at a time. Of what a save still holds, the next
/// game just pays the money.
/// </summary>
public static class RewardsList
{
    private static readonly List<Reward> rewards = [];

    /// <summary>They lie before the user, who has not taken them yet.</summary>
    private static List<Reward> offered = [];

    public static IEnumerable<Reward.RewardType> Unpaid => offered.Concat(rewards).Select(x => x.rewardtype);

    public static IReadOnlyList<Reward> Offered => offered;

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

    /// <summary>When its turn has come; without a screen it goes on waiting.</summary>
    public static void ShowNextReward() => TickerTapeList.ShowNextMessage();

    /// <summary>A pop-up takes the next one, and with money all other money. What was left lying before it is not lost.</summary>
    public static Reward? Offer()
    {
        Claim();
        if (GetNextEntry() is not { } next) return null;
        offered = next.IsInPacket ? rewards.FindAll(x => x.IsInPacket) : [next];
        foreach (var reward in offered) rewards.Remove(reward);
        return next;
    }

    /// <summary>The user takes what lies before him, once.</summary>
    public static void Claim()
    {
        var taken = offered;
        offered = [];
        foreach (var reward in taken) Reward.Pay(reward.rewardtype);
    }

    /// <summary>Whoever wanted only the result of his match was on his way to it when they came: they are celebrated at home.</summary>
    public static void PutBack()
    {
        rewards.InsertRange(0, offered);
        offered = [];
    }

    /// <summary>Whoever leaves has his pay on his account; nobody hands him a bonus of the club that has sacked him.</summary>
    public static void SettleLastJob()
    {
        foreach (var reward in rewards.FindAll(x => x.IsPay))
        {
            rewards.Remove(reward);
            Reward.Pay(reward.rewardtype);
        }
    }

    public static bool IsPendingReward() => rewards.Count > 0;

    public static Reward? GetNextEntry() => rewards.FirstOrDefault();

    public static void RemoveEntry(Reward reward) => rewards.Remove(reward);

    public static void HardReset()
    {
        rewards.Clear();
        offered = [];
    }
}
