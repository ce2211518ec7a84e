using static Pitchvane.Game.AchievementManager;
using static Pitchvane.Game.AchievementManager.Achievement;

namespace Pitchvane.Game;

/// <summary>What a sticker shows: a trophy, a large figure, or else a sign.</summary>
internal readonly record struct StickerMotif(Picture? Trophy, string Figure, IconName Sign)
{
    private static readonly Dictionary<Achievement, string> figures = new()
    {
        [TenGamesUnbeaten] = "10",
        [Win3GamesInARow] = "3",
        [Win10GamesInARow] = "10",
        [Make500PassesInMatch] = "500",
        [Have20ShotsOnTargetInAMatch] = "20",
        [SeasonUnbeaten] = "0",
        [Play100ConsecutiveDays] = "100",
        [Play10Seasons] = "10",
        [Play20Seasons] = "20",
        [Win3LeagueTitles] = "3",
        [Win5LeagueTitles] = "5",
        [Win10LeagueTitles] = "10",
        [Achieve3Promotions] = "3",
        [Achieve3CupWins] = "3",
        [SignPlayer1Mil] = "1m",
        [SignPlayer10Mil] = "10m",
        [SignPlayer30Mil] = "30m",
        [SignPlayer50Mil] = "50m",
        [SellPlayerFor10Mil] = "10m",
        [SellPlayerFor20Mil] = "20m",
        [SellPlayerFor40Mil] = "40m",
        [HomeAttendance10000] = "10k",
        [HomeAttendance20000] = "20k",
        [HomeAttendance40000] = "40k",
        [HomeAttendance80000] = "80k",
        [Achieve1MilRevenue] = "1m",
        [Achieve100MilRevenue] = "100m",
        [Achieve1BilRevenue] = "1bn",
        [Generate10MillTransferProfit] = "10m",
        [Generate50MillTransferProfit] = "50m",
        [Sign50Players] = "50",
        [Sign100Players] = "100",
        [Have90PlusRatedSquad] = "90",
        [Have90PlusRatedStaff] = "90",
        [Sign10MillSponsorshipDeal] = "10m",
        [Sign100MillSponsorshipDeal] = "100m",
    };

    private static readonly Dictionary<Achievement, IconName> signs = new()
    {
        [MeetTarget] = "target",
        [GiantKiller] = "trend-up",
        [WinLeagueGame] = "match",
        [KeepCleanSheet] = "gloves",
        [ScoreLastMinuteWinner] = "clock",
        [WinOnPenalties] = "penalty",
        [ManagerOfTheMonth] = "manager",
        [ManagerOfTheYear] = "manager",
        [PlayerOfTheYear] = "star-player",
        [YoungPlayerOfTheYear] = "youth",
        [BounceBack] = "trend-up",
        [BackToBackPromotions] = "growth-to-come",
        [WinLeagueAndCupDouble] = "prize",
        [DoTheTreble] = "prize",
        [EarnNewContract] = "contract-signed",
        [FireManagerAfterLosingStreak] = "resign",
        [HireU23Manager] = "academy",
        [HireOverseasScout] = "international",
        [ManageClubInDifferentCountry] = "manager-trip",
        [PromoteYouthPlayer] = "youth",
        [UpgradeYouth] = "academy",
        [UpgradeTraining] = "training-ground",
        [UpgradeSeating] = "seating",
        [UpgradeFacilities] = "facilities",
        [StadiumSellOut] = "ticket",
        [BuyAClub] = "ownership",
        [SellAClub] = "handshake",
        [AvoidAdministration] = "bank",
        [TakeOutALoan] = "loan-money",
    };

    public static StickerMotif Of(Achievement x) => new(TrophyOf(x), figures.GetValueOrDefault(x, ""), signs.GetValueOrDefault(x, "medal"));

    private static Picture? TrophyOf(Achievement x)
    {
        if (x is WinChampionsLeague or WinEurpaLeague)
            return TrophyManager.GetTrophy(Country.Max, league: false, winnersCup: false, x == WinChampionsLeague ? 1 : 2);
        foreach (var (isLeague, all) in new[] { (true, League.titles), (false, CupData.cupWins) })
            foreach (var (country, wins) in all)
                if (Array.IndexOf(wins, x) is var tier and >= 0)
                    return TrophyManager.GetTrophy(country, isLeague, winnersCup: false, tier + 1);
        return null;
    }
}
