namespace Pitchvane.Game;

public static partial class AchievementManager
{
    public static AchievementRewardType GetAchievementRewardType(Achievement achievement) => GetReward(achievement).Type;

    public static float GetAchievementRewardAmount(Achievement achievement) => GetReward(achievement).Amount;

    /// <summary>Pays once; false when there is nothing to pay for.</summary>
    public static bool ClaimReward(Achievement achievement)
    {
        if (DataManager.CurrentUser is not { } user || user.achievementProgress[(int)achievement] is not { completed: true }
            || user.achievementAwardGiven[(int)achievement]) return false;
        user.achievementAwardGiven[(int)achievement] = true;
        var amount = (int)GetAchievementRewardAmount(achievement);
        switch (GetAchievementRewardType(achievement))
        {
            case AchievementRewardType.Coins:
                user.AddCoins(amount, PVXUser.CoinsEarnedMethod.InGame, storeBackup: false);
                break;
            case AchievementRewardType.DirectorsPoints:
                user.AddDP(amount, storeBackup: false);
                break;
            case AchievementRewardType.Tactical:
                user.AdjustManagerialRating(amount);
                break;
            case AchievementRewardType.XP:
                user.AddXP(amount);
                break;
            default:
                return true;
        }
        RewardsList.NewReward(Reward.RewardType.Achievement, (int)achievement, null, -1);
        return true;
    }

    private static (AchievementRewardType Type, float Amount) GetReward(Achievement achievement) => achievement switch
    {
        Achievement.KeepCleanSheet or Achievement.Make500PassesInMatch or Achievement.Have20ShotsOnTargetInAMatch
            or Achievement.ScoreLastMinuteWinner or Achievement.WinOnPenalties
            => (AchievementRewardType.Coins, 200),
        Achievement.SellPlayerFor10Mil or Achievement.Achieve1MilRevenue or Achievement.HireU23Manager
            or Achievement.HireOverseasScout or Achievement.Have90PlusRatedSquad or Achievement.Have90PlusRatedStaff
            or Achievement.YoungPlayerOfTheYear
            => (AchievementRewardType.Coins, 500),
        Achievement.WinLeagueGame or Achievement.FireManagerAfterLosingStreak or Achievement.HomeAttendance10000
            or Achievement.HomeAttendance20000 or Achievement.HomeAttendance40000 or Achievement.SellPlayerFor20Mil
            or Achievement.Achieve100MilRevenue or Achievement.Win3GamesInARow
            or Achievement.Generate10MillTransferProfit or Achievement.Sign10MillSponsorshipDeal
            or Achievement.ManagerOfTheYear or Achievement.PlayerOfTheYear
            => (AchievementRewardType.Coins, 1000),
        Achievement.PromoteYouthPlayer or Achievement.SignPlayer1Mil or Achievement.Achieve3CupWins
            or Achievement.Generate50MillTransferProfit
            => (AchievementRewardType.Coins, 1500),
        Achievement.SignPlayer10Mil or Achievement.Play100ConsecutiveDays or Achievement.StadiumSellOut
            or Achievement.HomeAttendance80000 or Achievement.SellPlayerFor40Mil or Achievement.Achieve3Promotions
            => (AchievementRewardType.Coins, 2000),
        Achievement.MeetTarget or Achievement.SignPlayer30Mil or Achievement.SignPlayer50Mil
            or Achievement.Achieve1BilRevenue or Achievement.Win3LeagueTitles
            or Achievement.Sign100MillSponsorshipDeal
            => (AchievementRewardType.Coins, 3000),
        Achievement.Play10Seasons
            => (AchievementRewardType.Coins, 4000),
        Achievement.Win5LeagueTitles or Achievement.Win10GamesInARow
            => (AchievementRewardType.Coins, 5000),
        Achievement.Play20Seasons
            => (AchievementRewardType.Coins, 8000),
        Achievement.SeasonUnbeaten
            => (AchievementRewardType.Coins, 10000),
        Achievement.UpgradeYouth or Achievement.UpgradeTraining or Achievement.UpgradeSeating
            or Achievement.UpgradeFacilities
            => (AchievementRewardType.DirectorsPoints, 1),
        Achievement.TakeOutALoan
            => (AchievementRewardType.DirectorsPoints, 2),
        Achievement.SellAClub
            => (AchievementRewardType.DirectorsPoints, 3),
        Achievement.BuyAClub
            => (AchievementRewardType.DirectorsPoints, 5),
        Achievement.GiantKiller or Achievement.TenGamesUnbeaten or Achievement.ManagerOfTheMonth
            or Achievement.WinSco1 or Achievement.WinSco2
            => (AchievementRewardType.XP, 200),
        Achievement.EarnNewContract or Achievement.WinEC2 or Achievement.WinEC3 or Achievement.WinEC4
            or Achievement.WinAC1 or Achievement.WinBC1 or Achievement.WinMC1 or Achievement.WinNC1
            or Achievement.WinPC1 or Achievement.WinRC1 or Achievement.WinScoC1 or Achievement.WinTC1
            or Achievement.WinUSC1 or Achievement.WinWC1
            => (AchievementRewardType.XP, 250),
        Achievement.WinE3 or Achievement.WinE4 or Achievement.WinE5 or Achievement.WinF2 or Achievement.WinG2
            or Achievement.WinI2 or Achievement.WinS2 or Achievement.WinP1 or Achievement.WinM1
            => (AchievementRewardType.XP, 300),
        Achievement.WinE2 or Achievement.WinS1 or Achievement.WinN1 or Achievement.WinT1 or Achievement.WinR1
            or Achievement.WinUS1 or Achievement.WinA1 or Achievement.WinB1 or Achievement.WinEC1
            or Achievement.WinFC1 or Achievement.WinGC1 or Achievement.WinIC1 or Achievement.WinSC1
            or Achievement.BounceBack or Achievement.ManageClubInDifferentCountry or Achievement.Sign50Players
            or Achievement.WinW1
            => (AchievementRewardType.XP, 500),
        Achievement.WinE1 or Achievement.WinF1 or Achievement.WinG1 or Achievement.WinI1
            or Achievement.BackToBackPromotions or Achievement.Sign100Players or Achievement.AvoidAdministration
            => (AchievementRewardType.XP, 1000),
        Achievement.DoTheTreble or Achievement.WinEurpaLeague
            => (AchievementRewardType.XP, 2000),
        Achievement.WinLeagueAndCupDouble
            => (AchievementRewardType.XP, 2500),
        Achievement.Win10LeagueTitles
            => (AchievementRewardType.XP, 3000),
        Achievement.WinChampionsLeague
            => (AchievementRewardType.XP, 4000),
        _ => (AchievementRewardType.None, 0),
    };
}
