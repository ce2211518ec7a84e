namespace Pitchvane.Game;

/// <summary>Money or an honour on its way to the user.</summary>
public sealed record Reward(Reward.RewardType rewardtype, int extraRewardInfo = 0, string extraRewardInfoString = "")
{
    public enum RewardType
    {
        None, Daily, MatchWin, ManagerOfTheMonth, HitSeasonTarget, Promotion, WinLeague, WinMinorCup, WinMajorCup,
        WinChampionsLeague, ReturnBonus, MatchDraw, MonthlyWage, Badge, Achievement, Trophy, SigningOnFee, DailyDP, Dividend,
        Renumeration, MatchWinXP, JobChange, DailyWithBonus, Relegation,
    }

    public enum RewardItemType { Coins, Dp, Xp, Job }

    /// <summary>What a contract promises, month by month and match by match.</summary>
    public bool IsPay => rewardtype is RewardType.MatchWin or RewardType.MatchWinXP or RewardType.MatchDraw or RewardType.MonthlyWage
        or RewardType.HitSeasonTarget;

    /// <summary>All such come in one envelope. A title, a fall and a new job are moments of their own.</summary>
    public bool IsInPacket => !IsTitle && !CrossesLine && GetRewardAmount(rewardtype) > 0;

    /// <summary>The competition is named with it.</summary>
    public bool IsTitle => rewardtype is (>= RewardType.WinLeague and <= RewardType.WinChampionsLeague) or RewardType.Trophy;

    public bool CrossesLine => rewardtype is RewardType.Promotion or RewardType.Relegation;

    public static int GetRewardAmount(RewardType type) => type switch
    {
        RewardType.Daily => 400,
        RewardType.MatchWin => DataManager.CurrentUser?.GetWinBonus() ?? 0,
        RewardType.ManagerOfTheMonth => 250,
        RewardType.HitSeasonTarget => DataManager.CurrentUser?.GetHitTargetBonus() ?? 0,
        RewardType.Promotion or RewardType.WinMinorCup => 750,
        RewardType.WinLeague or RewardType.WinMajorCup or RewardType.ReturnBonus => 1000,
        RewardType.WinChampionsLeague => 2000,
        RewardType.MonthlyWage => DataManager.CurrentUser?.GetMonthlyWage() ?? 0,
        RewardType.SigningOnFee or RewardType.Renumeration => DataManager.CurrentUser?.GetSigningOnBonus() ?? 0,
        RewardType.DailyDP => 1,
        RewardType.Dividend => DataManager.CurrentUser?.lastDividend ?? 0,
        RewardType.MatchWinXP => DataManager.CurrentUser?.GetWinBonusXP() ?? 0,
        RewardType.DailyWithBonus => 600,
        _ => 0,
    };

    /// <summary>Honours and a change of job pay nothing.</summary>
    public static void Pay(RewardType type)
    {
        if (DataManager.CurrentUser is not { } user || GetRewardAmount(type) is not (> 0 and var amount)) return;
        switch (GetRewardType(type))
        {
            case RewardItemType.Dp:
                user.AddDP(amount, storeBackup: true);
                break;
            case RewardItemType.Xp:
                user.AddXP(amount);
                break;
            case RewardItemType.Coins:
                user.AddCoins(amount, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
                break;
        }
    }

    public static RewardItemType GetRewardType(RewardType type) => type switch
    {
        RewardType.DailyDP => RewardItemType.Dp,
        RewardType.MatchWinXP => RewardItemType.Xp,
        RewardType.JobChange => RewardItemType.Job,
        _ => RewardItemType.Coins,
    };
}
