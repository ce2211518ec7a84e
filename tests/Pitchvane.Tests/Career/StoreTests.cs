using Pitchvane.Tests.Clubs;
using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Tests.Career;

/// <summary>Every paid action takes its price once and does its work; whoever can't pay loses nothing.</summary>
public sealed class StoreTests : IDisposable
{
    private readonly MoneyWorld world = new();

    private static PVXUser User => MoneyWorld.User;

    private static Club Club => MoneyWorld.Club;

    private static UserMessageData Story => User.userMessageData;

    private static Player Player => Club._squadController._allPlayers[0];

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(100, BoostReputation, 5_000), InlineData(1_000_001, BoostReputation, 200_000), InlineData(1_000_001, PlayerMoraleBoost, 80)]
    [InlineData(450_001, FitnessCamp, 15_000), InlineData(100, LuxuryRetreat, 8_000), InlineData(100, SquadRehabilitation, 1_000)]
    [InlineData(100, (StoreManager.PurchaseID)40, 0)]
    public void The_rich_pay_more(int coins, StoreManager.PurchaseID id, int price)
    {
        User._coins = coins;
        Assert.Equal(price, StoreManager.GetBasePrice(id));
    }

    public static TheoryData<StoreManager.PurchaseID, Func<double>, double> Works => new()
    {
        { BoostReputation, () => User.reputation, 5 },
        { FitnessCamp, () => Story.FitnessCampsThisSeason, 1 },
        { MoraleCamp, () => 0, 0 },
        { LuxuryRetreat, () => 0, 0 },
        { SquadRehabilitation, () => 0, 0 },
        { PRCampaign, () => User.userMoraleData.boardConfidenceInYou + User.userMoraleData.fansConfidenceInYou, 40 },
        { BillionaireInvestment, () => Story.BillionaireInvestmentsThisSeason, 1 },
        { LocalInvestment, () => Club._financeController._netOtherIncome > 0 ? 1 : 0, 1 },
        { GlobalInvestment, () => Story.GlobalInvestmentsThisSeason, 1 },
        { SupportersInvestment, () => Club._financeController._netOtherIncome > 0 ? 1 : 0, 1 },
        { CelebrityInvestment, () => Club._financeController._netOtherIncome > 0 ? 1 : 0, 1 },
        { MultiMillionareInvestment, () => Story.MillionaireInvestmentsThisSeason, 1 },
        { FanbaseIncrease, () => Club._fanbase, 6_172 },
        { StadiumUpgrade, () => User.constructionJobs.Count, 1 },
        { StadiumExpedite, () => User.constructionJobs.Count(x => x._expedited), 1 },
        { ManagerAwayTrip, () => 0, 0 },
        { LuxuryStay, () => Player._fitness, 4 },
        { RetrainPlayerFirstPos, () => 0, 0 },
        { RetrainPlayerSecondPos, () => 0, 0 },
        { RetrainPlayerThirdPos, () => 0, 0 },
        { RetrainPlayerFourthPos, () => 0, 0 },
        { ChooseAnyClubMode, () => User.AnyClubModePurchased ? 1 : 0, 1 },
        { EmergingMarketsCampaign, () => User.campaignController.emergingMarketsCampaignDaysLeft, 28 },
        { ClubRepBoost, () => Story.clubRepBoostDaysRemaining, 56 },
        { TicketSalesBoost, () => Story.ticketDemandBoostDaysRemaining, 70 },
    };

    [Theory, MemberData(nameof(Works))]
    public void An_action_is_paid_once_and_works(StoreManager.PurchaseID id, Func<double> measure, double change)
    {
        Club._fanbase = 123_459;
        User.reputation = 60;
        if (id == StadiumExpedite) ConstructionController.BeginNewConstructionJob(Club, ConstructionType.stadium, 5, 0, false, 1);
        var purchase = StoreManager.GetPurchaseData(id);
        var before = measure();

        User._coins = purchase._basePrice - 1;
        Assert.False(StoreManager.MakeCurrencyPurchase(purchase));
        Assert.Equal((purchase._basePrice - 1, before), (User._coins, measure()));

        User._coins = purchase._basePrice;
        Assert.True(StoreManager.MakeCurrencyPurchase(purchase));
        Assert.Equal((0, change), (User._coins, measure() - before));
    }

    [Theory]
    [InlineData(PlayerRehab), InlineData(TrainStaff), InlineData(MoraleBoost)]
    [InlineData(PlayerGrowthBoost), InlineData((StoreManager.PurchaseID)40)]
    public void What_needs_a_person_is_not_sold_alone(StoreManager.PurchaseID id)
    {
        User._coins = 100_000;
        Assert.False(StoreManager.MakeCurrencyPurchase(StoreManager.GetPurchaseData(id)));
        Assert.Equal(100_000, User._coins);
    }

    [Fact]
    public void Injuries_cost_by_the_day()
    {
        Player._injuryIndex = 0;
        Player._fitness = 59.9f;
        var days = Player.GetEstimatedDaysLeftUntilRecovery();
        Assert.Equal(days * 25 + 1_000, StoreManager.GetBasePrice(SquadRehabilitation));
        User._directorsPoints = 1;
        Assert.True(StoreManager.PurchasePersuadePlayerToBeFit(Player));
        Assert.Equal((70, false, 0), (Player._fitness, Player.IsInjured(), User._directorsPoints));
        Player._injuryIndex = 0;
        Player._fitness = 60;
        User._directorsPoints = 1;
        Assert.False(StoreManager.PurchasePersuadePlayerToBeFit(Player));
    }

    [Theory]
    [InlineData(80, 88, 90, 90)]
    [InlineData(95, 50, 95, 60)]
    public void A_player_takes_one_lesson_in_behaviour_a_season_to_heart(byte behaviour, byte personality, int better, int stronger)
    {
        (Player._behaviour, Player._personality) = (behaviour, personality);
        User._coins = 2_000;
        Assert.True(StoreManager.PurchasePlayerPsycologyBoost(Player));
        Assert.True(StoreManager.PurchasePlayerPsycologyBoost(Player));
        Assert.Equal((better, stronger, 0), (Player._behaviour, Player._personality, User._coins));
        Assert.Equal([Player._pID], Story.PlayerPsychologyBoostsThisSeason);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 2), InlineData(PVXUser.UserRole.Manager, 0)]
    public void The_old_captain_is_hurt(PVXUser.UserRole role, int price)
    {
        User.userRole = role;
        User._directorsPoints = price;
        var old = Club._squadController.GetCaptain()!;
        var successor = Club._squadController._allPlayers.Find(x => x != old)!;
        var morale = old._morale;
        Assert.True(StoreManager.PurchaseSetClubCaptain(successor));
        Assert.Equal((0, successor), (User._directorsPoints, Club._squadController.GetCaptain()));
        Assert.True(old._morale < morale);
    }

    [Fact]
    public void A_report_is_hurried_only_when_one_is_coming()
    {
        var stranger = MoneyWorld.Rival._squadController._allPlayers[0];
        User._directorsPoints = 5;
        Assert.False(StoreManager.PurchaseExpediteScoutReport(stranger));
        TransferMarket.AddScoutReport(stranger._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, StaffType.HeadScout, 7);
        Assert.True(StoreManager.PurchaseExpediteScoutReport(stranger));
        Assert.Equal(2, User._directorsPoints);
        Assert.False(TransferMarket.IsScoutReportInProgress(stranger._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport));
    }

    [Theory]
    [InlineData(80, 5), InlineData(70, 2), InlineData(50, 2)]
    public void Bigger_clubs_take_more_persuasion(int club, int points)
    {
        // A rating of 69.9.
        (User.userRole, User.managerReputation, User.managerialRating, User.currentAgent) = (PVXUser.UserRole.Manager, 69.8f, 70, -1);
        MoneyWorld.Rival._clubRating = club;
        Assert.Equal(points, StoreManager.GetPersuadeClubForManagementRoleCost(MoneyWorld.Rival));
    }

    [Fact]
    public void Camps_change_the_squad()
    {
        foreach (var player in Club._squadController._allPlayers)
            (player._fitness, player._matchSharpness, player._behaviour) = (60, 70, 50);
        StoreManager.DoTrainingCamp();
        Assert.Equal((80f, 90f, (byte)60), (Player._fitness, Player._matchSharpness, Player._behaviour));
        StoreManager.DoMoraleCamp();
        Assert.Equal((75f, 85f, (byte)65, 1),
            (Player._fitness, Player._matchSharpness, Player._behaviour, Story.SquadMoraleCampsThisSeason));
    }
}
