namespace Pitchvane.Game;

public static partial class AchievementManager
{
    /// <summary>Saved by position, all of them: never reorder, and a new one needs the next SAVE_VERSION.</summary>
    public enum Achievement
    {
        MeetTarget, GiantKiller, TenGamesUnbeaten, ManagerOfTheMonth, EarnNewContract, WinLeagueGame,
        KeepCleanSheet, DoTheTreble, WinE1, WinE2, WinE3, WinE4, WinE5, WinF1, WinF2, WinG1, WinG2, WinI1,
        WinI2, WinS1, WinS2, WinSco1, WinSco2, WinP1, WinN1, WinT1, WinR1, WinUS1, WinA1, WinB1, WinM1, WinEC1,
        WinEC2, WinEC3, WinEC4, WinFC1, WinGC1, WinIC1, WinSC1, WinAC1, WinBC1, WinMC1, WinNC1, WinPC1, WinRC1,
        WinScoC1, WinTC1, WinUSC1, WinChampionsLeague, WinEurpaLeague, WinLeagueAndCupDouble,
        FireManagerAfterLosingStreak, PromoteYouthPlayer, SignPlayer1Mil, SignPlayer10Mil, SignPlayer30Mil,
        SignPlayer50Mil, BounceBack, UpgradeYouth, UpgradeTraining, UpgradeSeating, UpgradeFacilities,
        Play100ConsecutiveDays, Play10Seasons, Play20Seasons, StadiumSellOut, HomeAttendance10000,
        HomeAttendance20000, HomeAttendance40000, HomeAttendance80000, SeasonUnbeaten, SellPlayerFor10Mil,
        SellPlayerFor20Mil, SellPlayerFor40Mil, Achieve1MilRevenue, Achieve100MilRevenue, Achieve1BilRevenue,
        HireU23Manager, HireOverseasScout, ManageClubInDifferentCountry, Make500PassesInMatch,
        Have20ShotsOnTargetInAMatch, Win3LeagueTitles, Win5LeagueTitles, Win10LeagueTitles,
        BackToBackPromotions, Achieve3Promotions, Achieve3CupWins, Win3GamesInARow, Win10GamesInARow,
        Generate10MillTransferProfit, Generate50MillTransferProfit, Sign50Players, Sign100Players,
        ScoreLastMinuteWinner, WinOnPenalties, Have90PlusRatedSquad, Have90PlusRatedStaff,
        Sign10MillSponsorshipDeal, Sign100MillSponsorshipDeal, BuyAClub, AvoidAdministration, SellAClub,
        TakeOutALoan, ManagerOfTheYear, YoungPlayerOfTheYear, PlayerOfTheYear, WinW1, WinWC1,
        NumAchievements,
    }
}
