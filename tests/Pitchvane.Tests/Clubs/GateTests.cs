namespace Pitchvane.Tests.Clubs;

public sealed class GateTests : IDisposable
{
    private readonly MoneyWorld world = new(20);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Prices_follow_fans_and_the_users_setting()
    {
        MoneyWorld.User.GatePrice = (int)PVXUser.GatePriceEnum.Increase2;
        Assert.Equal(38, FinanceController.GetBaseVenueTicketPrice(MoneyWorld.Club));
        Assert.Equal(45, FinanceController.GetHomeVenueTicketPrice(MoneyWorld.Club));
        Assert.Equal(38, FinanceController.GetHomeVenueTicketPrice(MoneyWorld.Rival));
        Assert.Equal(70, FinanceController.GetNeutralVenueTicketPrice(MoneyWorld.Club, MoneyWorld.Rival));
        Assert.Equal(684, MoneyWorld.Money.GetSeasonTicketPrice(45));
    }

    [Theory]
    [InlineData(2_222_230, 25_000)]
    [InlineData(4_444_450, 35_100)]
    public void Half_of_the_fans_buy_for_the_season_while_there_are_seats(int fans, int sold)
    {
        var club = MoneyWorld.Rival;
        (club._stadiumLevel, club._fanbase) = (21, fans);
        club._financeController.FinaliseSeasonTicketSales();
        Assert.Equal(sold, club._financeController._seasonTicketSales);
        Assert.Equal((int)((fans / 50_000 + 18) * 0.8 * 19 * sold), club._financeController._twGateIncome);
    }

    [Fact]
    public void Season_ticket_holders_have_paid_and_visitors_get_nothing()
    {
        var (home, away) = (MoneyWorld.Rival, DataManager.Clubs[2]);
        var game = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League, _homeTeam = home, _awayTeam = away };
        var crowd = game.GetAttendance(false);
        home._financeController._seasonTicketSales = crowd - 1_000;
        home._financeController.AddFixtureRevenue(game);
        away._financeController.AddFixtureRevenue(game);
        Assert.Equal((int)(38 * 0.45 * 1_000), home._financeController._twGateIncome);
        Assert.Equal((1, 38), (home._financeController._homeGateReceiptsCollected, home._financeController._seasonTotalTicketPrice));
        Assert.Equal(0, away._financeController.GetCurrentWeekPending());
    }

    /// <summary>Season tickets have been paid for long before; one visitor more or less is the rounding's.</summary>
    [Fact]
    public void What_a_match_will_bring_is_what_it_brings()
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        (money._seasonTicketSales, money._netGateIncome, money._netHomeGateReceiptsCollected) = (club.GetTicketDemand() / 2, 9_000_000, 1);
        money.AddFixtureRevenue(
            new Fixture { _compID = "E_1", _fixtureType = FixtureType.League, _homeTeam = club, _awayTeam = MoneyWorld.Rival });
        Assert.InRange(money._twGateIncome - money.GetGateReceiptsPerGame(), 0, FinanceController.GetHomeVenueTicketPrice(club));
        Assert.InRange(money._twMerchIncome - money.GetMerchRevenuePerGame(), 0, 5);
    }

    [Theory]
    [InlineData(80, 0)]
    [InlineData(110, 0)]
    [InlineData(120, -20)]
    public void What_a_ticket_price_promises_is_what_it_brings(int price, float trust)
    {
        var (money, fans) = (MoneyWorld.Money, MoneyWorld.User.userMoraleData);
        fans.fansConfidenceInYou = 60;
        var next = money.ForecastTickets(price);
        TicketPricing.Set(price);
        money.FinaliseSeasonTicketSales();
        Assert.Equal((trust, trust), (next.Trust, fans.fansConfidenceInYou - 60));
        Assert.Equal((next.SeasonTickets, next.Gate, next.Merchandise),
            (money._twGateIncome, money.GetGateReceiptsPerGame() * 19, money.GetMerchRevenuePerGame() * 19));

        FixtureManager.AddFixtures([new Fixture
        {
            _compID = "E_1",
            _fixtureType = FixtureType.League,
            _homeTeam = MoneyWorld.Club,
            _homeTeamID = MoneyWorld.Club._clubID,
            _awayTeam = MoneyWorld.Rival,
            _awayTeamID = MoneyWorld.Rival._clubID,
        }]);
        var rest = money.ForecastTickets(price);
        Assert.Equal((0, money.GetGateReceiptsPerGame()), (rest.SeasonTickets, rest.Gate));
        DateManager.SetDate(new DateTime(2024, 6, 10)); // the new fixtures are known before the new season tickets are sold
        Assert.Equal(next.SeasonTickets, money.ForecastTickets(price).SeasonTickets);
    }

    [Fact]
    public void Cup_opponents_share_the_gate()
    {
        CompetitionManager.Cups.Add(new CupData(new("E_1C", "Cup", "Cup", Country.England, 1, -1, [])));
        for (var round = 1; round < 3; round++)
            CompetitionManager.Cups[0]._rounds.Add(new CupData.Round { _roundIndex = round });
        var game = new Fixture { _compID = "E_1C", _homeTeam = MoneyWorld.Rival, _awayTeam = DataManager.Clubs[2] };
        var (home, away) = (game._homeTeam._financeController, game._awayTeam._financeController);
        home.AddFixtureRevenue(game);
        away.AddFixtureRevenue(game);
        Assert.Equal((int)(game.GetAttendance(false) * 38 * 0.45) / 2, home._twGateIncome);
        Assert.Equal((home._twGateIncome, home._twMerchIncome, 1),
            (away._twGateIncome, away._twMerchIncome, away._awayGateReceiptsCollected));
    }
}
