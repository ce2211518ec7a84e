using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Tests.Clubs;

/// <summary>What the user can do about his club's money.</summary>
public sealed class MoneyDecisionTests : IDisposable
{
    private readonly MoneyWorld world = new(4);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(100, 120, true), InlineData(100, 110, false), InlineData(130, 140, false)]
    [InlineData(120, 60, false), InlineData(60, 80, true)]
    public void Fans_forgive_one_step_at_a_time(int from, int to, bool isAngry)
    {
        MoneyWorld.User.GatePrice = from;
        MoneyWorld.User.userMoraleData.fansConfidenceInYou = 80;
        TicketPricing.Set(to);
        Assert.Equal((to, isAngry), (MoneyWorld.User.GatePrice, MoneyWorld.User.userMoraleData.fansConfidenceInYou < 80));
    }

    /// <summary>Each price is confirmed by itself.</summary>
    [Theory]
    [InlineData(false, 110, 120), InlineData(true, 90, 100, 110), InlineData(true, 60, 70, 80, 90, 100), InlineData(false, 110, 90, 110)]
    public void Fans_remember_what_a_ticket_cost_when_the_season_began(bool isContent, params int[] prices)
    {
        MoneyWorld.User.userMoraleData.fansConfidenceInYou = 80;
        foreach (var price in prices) TicketPricing.Set(price);
        Assert.Equal(isContent, MoneyWorld.User.userMoraleData.fansConfidenceInYou == 80);
    }

    [Fact]
    public void A_step_of_money_moves_to_wages_and_back()
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget, money._initialTransferBudget, money._financialHealth) =
            (520_000_000, 260_000_000, 260_000_000, 3);
        var shifts = new BudgetShifts(MoneyWorld.Club);
        Assert.Equal((26_000_000, 500_000), (shifts.Step, shifts.WeeklyStep));
        shifts.MoveToWages();
        Assert.Equal((234_000_000, 26_000_000), (money._transferBudget, money._netWageChanges));
        shifts.MoveToTransfers();
        Assert.Equal((260_000_000, 0), (money._transferBudget, money._netWageChanges));
        money._transferBudget = 25_999_999;
        Assert.False(shifts.CanMoveToWages);
    }

    [Fact]
    public void Money_that_went_to_wages_by_mistake_comes_back_even_when_they_need_it()
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget, money._initialTransferBudget, money._financialHealth) =
            (52_000, 260_000_000, 260_000_000, 3);
        var shifts = new BudgetShifts(MoneyWorld.Club);
        Assert.False(shifts.CanMoveToTransfers);
        shifts.MoveToWages();
        Assert.NotEqual(0, money._netWageChanges);
        shifts.MoveToTransfers();
        Assert.Equal((260_000_000, 0, false), (money._transferBudget, money._netWageChanges, shifts.CanMoveToTransfers));
    }

    [Fact]
    public void A_chairman_takes_back_no_more_than_he_gave()
    {
        var money = MoneyWorld.Money;
        (money._wageBudget, money._transferBudget, money._initialTransferBudget) = (520_000_000, 10_000_000, 10_000_000);
        var shifts = new BudgetShifts(MoneyWorld.Club);
        Assert.True(shifts.ChangeAvailableFunds(1));
        Assert.Equal(11_000_000, money._transferBudget);
        for (var i = 0; i < 30; i++) shifts.ChangeAvailableFunds(1);
        Assert.Equal(20_000_000, money._transferBudget);
        for (var i = 0; i < 30; i++) shifts.ChangeAvailableFunds(-1);
        Assert.InRange(money._transferBudget, 0, 10_000_000);
    }

    /// <summary>Health and administration decide what the bank offers, warnings what friends and fans do.</summary>
    [Theory]
    [InlineData(3, -1, 0, 0, true, true, false, false, true)]
    [InlineData(1, 9, 0, 0, false, false, false, false, true)]
    [InlineData(5, -1, 2, 0, true, true, true, false, false)]
    [InlineData(5, -1, 3, 0, true, true, true, true, false)]
    [InlineData(5, -1, 0, 3, false, false, true, true, false)]
    [InlineData(5, -1, 0, 2, false, true, false, false, true)]
    public void A_chairman_finds_money_where_he_still_has_credit(sbyte health, int thresholds, sbyte warnings, sbyte status, bool overdraft,
        bool loan, bool fans, bool cash, bool billionaire)
    {
        var (money, story) = (MoneyWorld.Money, MoneyWorld.User.userMessageData);
        (money._financialHealth, money._balance) = (health, thresholds * money.GetThreshold());
        (story.OverdraftWarningsTriggered, story.OverdraftDefaultStatus) = (warnings, status);
        var means = new ChairmansMeans(MoneyWorld.Club, MoneyWorld.User);
        Assert.Equal((overdraft, loan, fans, cash, billionaire), (means.CanApplyForOverdraft, means.CanApplyForLoan, means.CanAskFans,
            means.CanInjectCash, means.CanFindBillionaire));
    }

    /// <summary>An owner has no contract that somebody could extend.</summary>
    [Theory]
    [InlineData(UserRole.Director, true)]
    [InlineData(UserRole.Chairman, false)]
    public void A_billionaire_wants_the_director_to_stay(UserRole role, bool isExtended)
    {
        MoneyWorld.User.userRole = role;
        MoneyWorld.Money.ClubInvestment(FinanceController.InvestmentType.Billionaire);
        Assert.Equal(isExtended, Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.ContractNewDealYou));
        Assert.Equal(isExtended, TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.NewBillionaireInvestment));
    }

    /// <summary>They are empty again on 7 June, and whoever has not written by then comes no more.</summary>
    [Theory]
    [InlineData(5, 10, true)]
    [InlineData(5, 11, false)]
    [InlineData(6, 7, false)]
    [InlineData(6, 8, true)]
    public void Nobody_pays_for_boards_that_the_season_is_too_short_for(int month, int day, bool isOpen)
    {
        (MoneyWorld.User.userRole, MoneyWorld.User._coins) = (UserRole.Director, 100_000);
        DateManager.SetDate(new DateTime(2024, month, day));
        Assert.Equal(isOpen, AdvertisingSales.OfferBoards());
        Assert.Equal(isOpen, AdvertisingSales.OfferPremium(PremiumAdvertisingType.ScoreboardPartner));
        Assert.Equal(isOpen, MoneyWorld.User._coins < 100_000);
    }

    [Fact]
    public void Boards_are_offered_round_once()
    {
        var money = MoneyWorld.Money;
        MoneyWorld.User.userRole = UserRole.Director;
        MoneyWorld.User._coins = 100_000;
        MoneyWorld.Hire(StaffType.CommercialManager, 70);
        Assert.True(AdvertisingSales.OfferBoards());
        var boards = money.GetNumStadiumAdvertisingSlots();
        Assert.Equal(3 * boards, money._remainingStadiumAdvertisingOffers);
        Assert.False(AdvertisingSales.OfferBoards());
        Assert.True(AdvertisingSales.OfferName());
        Assert.False(AdvertisingSales.OfferName());
        var price = StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumAdvertisingPush)
            + StoreManager.GetBasePrice(StoreManager.PurchaseID.NamingRights);
        Assert.Equal(100_000 - price, MoneyWorld.User._coins);
        Assert.Equal(Mail.WantsAttention, MoneyWorld.LastMail(Mail.MailType.StadiumNamingRights)._requiresAction);
    }

    [Theory]
    [InlineData(4, 30, false), InlineData(5, 1, true), InlineData(6, 8, true), InlineData(6, 9, false)]
    public void Nobody_invests_between_two_seasons(int month, int day, bool isClosed)
    {
        DateManager.SetDate(new DateTime(2025, month, day));
        Assert.Equal(isClosed, ClubInvestments.AreClosed);
    }
}
