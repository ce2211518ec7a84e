using static Pitchvane.Game.ConstructionType;

namespace Pitchvane.Tests.Clubs;

public sealed class UpgradeTests : IDisposable
{
    private readonly MoneyWorld world = new();

    public UpgradeTests()
    {
        (Club._stadiumLevel, Club._facilitiesLevel, Club._trainingLevel, Club._youthLevel, Club._fitnessLevel, Club._medicalLevel) =
            (11, 1, 3, 3, 2, 4);
        (User._coins, Money._balance) = (350_000, 500_000_000);
    }

    private static Club Club => MoneyWorld.Club;

    private static PVXUser User => MoneyWorld.User;

    private static FinanceController Money => MoneyWorld.Money;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, stadium, 2, 4_000_000, 400_000, 18, 30_000)]
    [InlineData(11, stadium, 5, 150_000_000, 15_000_000, 24, 70_000)]
    [InlineData(26, stadium, 7, 576_000_000, 57_600_000, 24, 100_000)]
    [InlineData(11, academy, 4, 9_500_000, 2_375_000, 0, 20_000)]
    public void Whoever_puts_in_coins_leaves_the_club_a_part_of_the_bill(
        int level, ConstructionType type, int newLevel, int cost, int rest, int months, int coins)
    {
        Club._stadiumLevel = (sbyte)level;
        var offer = new UpgradeOffer(Club, type, newLevel);
        Assert.Equal((cost, rest, months, coins), (offer.Cost, offer.DiscountedCost, offer.DiscountedMonths, offer.CoinCost));
    }

    [Theory]
    [InlineData(3, 3, "", "MustUpgradeTrainingGroundFirst")]
    [InlineData(4, 3, "MustUpgradeYouthAcademyFirst", "")]
    [InlineData(2, 4, "", "MustUpgradeTrainingGroundFirst")]
    [InlineData(6, 6, "FullyUpgraded", "FullyUpgraded")]
    public void The_academy_follows_the_training_ground(int training, int youth, string trainingWaits, string academyWaits)
    {
        (Club._trainingLevel, Club._youthLevel) = ((sbyte)training, (sbyte)youth);
        Assert.Equal(Texts.Get(trainingWaits), BuildingState.Of(Club, trainingGround).Obstacle ?? "");
        Assert.Equal(Texts.Get(academyWaits), BuildingState.Of(Club, academy).Obstacle ?? "");
    }

    [Fact]
    public void The_club_pays_once_and_builds_once()
    {
        var offer = new UpgradeOffer(Club, seating, 3);
        Assert.True(offer.PayWithMoney());
        Assert.Equal(-offer.Cost, Money.GetCurrentWeekPending());
        Assert.False(offer.PayWithMoney());
        var job = Assert.Single(User.constructionJobs);
        Assert.Equal((3, 2 * (49 * 3 - 42) + 49), (job._newLevel, job._jobLength));
        Assert.Equal(350_000, User._coins);
    }

    [Fact]
    public void Work_for_coins_costs_the_club_its_share_and_none_of_the_transfer_budget()
    {
        var left = Money.GetRemainingTransferBudget(true);
        var offer = new UpgradeOffer(Club, trainingGround, 4);
        Assert.True(offer.PayWithCoins());
        Assert.Equal((offer.DiscountedCost, 0, 0), (Money._twDevCosts, Money._twOperatingCosts, Money._twOtherIncome));
        Assert.Equal(left, Money.GetRemainingTransferBudget(true));
    }

    [Theory]
    [InlineData(0, 8)]
    [InlineData(1, 8)]
    [InlineData(7, 7)]
    public void Work_takes_as_many_weeks_as_was_said(int daysPassed, int left)
    {
        var job = new ConstructionJob(Club._clubID, fitness, duration: 56, newLevel: 3, expedited: false);
        job._daysPassed = (short)daysPassed;
        Assert.Equal(left, job.GetRemainingWeeks());
    }

    [Theory]
    [InlineData(stadium, 4, 434)]
    [InlineData(facilities, 2, 210)]
    [InlineData(trainingGround, 4, 336)]
    [InlineData(academy, 4, 336)]
    [InlineData(fitness, 3, 196)]
    [InlineData(medical, 5, 308)]
    public void Work_is_done_on_the_day_that_was_announced(ConstructionType type, int newLevel, int days)
    {
        Assert.Equal(days, new UpgradeOffer(Club, type, newLevel).Days);
        ConstructionController.BeginNewConstructionJob(Club, type, newLevel, 0, false, 1);
        for (var day = 1; day < days; day++) ConstructionController.UpdateConstruction();
        Assert.Single(User.constructionJobs);
        ConstructionController.UpdateConstruction();
        Assert.Empty(User.constructionJobs);
    }

    [Fact]
    public void A_stadium_for_coins_is_paid_off_month_by_month_and_keeps_its_builder_in_office()
    {
        User.userRole = PVXUser.UserRole.Director;
        var until = User.contractExpiry = DateManager.gameDate.Year + 1;
        Assert.True(new UpgradeOffer(Club, stadium, 4).PayWithCoins());
        Assert.Equal((350_000 - 50_000, until + 1), (User._coins, User.contractExpiry));
        for (var day = 0; day < 24 * 30; day++) ConstructionController.UpdateConstruction();
        Assert.Equal(24 * (Club.GetNewStadiumCost(4) / 10 / 24), -Money.GetCurrentWeekPending());
        Assert.Equal(4, Club.GetStadiumTier());
        Assert.Equal(0, User.userMessageData.StadiumConstructionPaymentDaysRemaining);
    }

    [Fact]
    public void An_owner_who_builds_a_stadium_hears_of_no_contract_and_of_all_that_he_will_pay_this_season()
    {
        User.userRole = PVXUser.UserRole.Chairman;
        DateManager.SetDate(new DateTime(2024, 10, 1));
        var foreseen = Money.GetForecast().Outgoings;
        Assert.True(new UpgradeOffer(Club, stadium, 4).PayWithCoins());
        Assert.Equal(8 * (Club.GetNewStadiumCost(4) / 10 / 24), Money.GetForecast().Outgoings - foreseen);
        Assert.False(MailManager.DoesMailExist(Mail.MailType.StadiumUpgradeNewContract));
    }

    [Fact]
    public void Nothing_is_ordered_that_cannot_be_paid_or_built()
    {
        User._coins = 9_999;
        Assert.False(new UpgradeOffer(Club, seating, 2).PayWithCoins());
        Assert.False(new UpgradeOffer(Club, facilities, 3).PayWithMoney()); // a level left out
        Assert.False(new UpgradeOffer(Club, stadium, 7).PayWithMoney());
        Money._balance = 0;
        Assert.False(new UpgradeOffer(Club, facilities, 2).PayWithMoney());
        Money._balance = 500_000_000;
        DateManager.SetDate(new DateTime(2024, 6, 5));
        Assert.False(new UpgradeOffer(Club, facilities, 2).PayWithMoney());
        Assert.Equal((9_999, 0, 0), (User._coins, Money.GetCurrentWeekPending(), User.constructionJobs.Count));
    }

    [Theory]
    [InlineData(fitness, 30, 1_250)]
    [InlineData(medical, 5, 250)]
    [InlineData(academy, 30, 1_000)]
    [InlineData(stadium, 434, 21_500)]
    public void Haste_costs_by_the_day(ConstructionType type, int days, int price) =>
        Assert.Equal(price, StoreManager.GetExpeditePrice(new ConstructionJob(Club._clubID, type, days, 2, false)));

    [Fact]
    public void A_stadium_is_hurried_for_one_price()
    {
        var job = ConstructionController.BeginNewConstructionJob(Club, stadium, 4, 0, false, 1);
        Assert.Equal(StoreManager.GetExpeditePrice(job), StoreManager.GetPurchaseData(StoreManager.PurchaseID.StadiumExpedite)._basePrice);
    }

    [Fact]
    public void A_coach_asks_for_stands_and_orders_a_gym()
    {
        User.userRole = PVXUser.UserRole.Coach;
        Assert.Equal((true, false), (UpgradeRequest.CanAsk(Club, seating), UpgradeRequest.CanAsk(Club, fitness)));
        UpgradeRequest.Ask(seating);
        Assert.Equal((seating, seating),
            (UpgradeRequest.Pending, BuildingRequest.Of(MoneyWorld.LastMail(Mail.MailType.UpgradeRequestHCMan))));
        UpgradeRequest.Withdraw();
        Assert.Equal(max, UpgradeRequest.Pending);
        ConstructionController.BeginNewConstructionJob(Club, seating, 2, 0, false, 1);
        Assert.False(UpgradeRequest.CanAsk(Club, seating));
    }
}
