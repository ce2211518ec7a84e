namespace Pitchvane.Game;

/// <summary>Coming back day after day is rewarded. The settings remember when the user last looked into the slot's career.</summary>
public static class DailyVisits
{
    private const int poorEnough = 99_999, daysForAchievement = 100;

    private static string LastVisitKey => DataManager.currentSaveSlot == 1 ? "LastLogOn" : "LastLogOn2";

    /// <summary>The first day of a career brings nothing yet.</summary>
    public static void Begin() => Settings.SetString(LastVisitKey, Clock.LocalNow.ToString(DataManager.DateCulture));

    /// <summary>Pays what today's first visit brings.</summary>
    public static void Welcome(PVXUser user)
    {
        var today = Clock.LocalNow.Date;
        var hasComeBefore = DateTime.TryParse(Settings.GetString(LastVisitKey), DataManager.DateCulture, out var last);
        if (hasComeBefore && last.Date == today) return;
        Begin();
        if (hasComeBefore && last.Date > today) return; // the clock was ahead then: the count goes on from today
        user.coinsEarnedTodayViaAds = 0;
        user.ConsecutiveDaysPlayed = hasComeBefore && last.Date.AddDays(1) == today ? user.ConsecutiveDaysPlayed + 1 : 1;
        if (!hasComeBefore) return;
        if (user.ConsecutiveDaysPlayed >= daysForAchievement)
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.Play100ConsecutiveDays);
        Pay(user);
    }

    /// <summary>What looking in again tomorrow brings; whoever has plenty gets nothing.</summary>
    public static int GetNext(PVXUser user) => !user.DailyBonusStarted ? Reward.GetRewardAmount(Reward.RewardType.Daily)
        : user._coins <= poorEnough ? Reward.GetRewardAmount(Reward.RewardType.DailyWithBonus) : 0;

    private static void Pay(PVXUser user)
    {
        if (user.DailyBonusStarted)
        {
            if (user._coins <= poorEnough) RewardsList.NewReward(Reward.RewardType.DailyWithBonus, -1);
            return;
        }
        var amount = Reward.GetRewardAmount(Reward.RewardType.Daily);
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapeEntry.TickerTapePanelType.DailyBonus,
            null, "ButtonOkay", 0, new Amount(amount));
        user.DailyBonusStarted = true;
        user.AddCoins(amount, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
    }
}
