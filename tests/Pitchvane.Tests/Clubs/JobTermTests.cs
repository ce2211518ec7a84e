namespace Pitchvane.Tests.Clubs;

/// <summary>What a club pays the user, and what it costs to own it.</summary>
public sealed class JobTermTests : IDisposable
{
    private readonly MoneyWorld world = new(clubs: 20, role: PVXUser.UserRole.Manager);

    private static PVXUser User => MoneyWorld.User;

    private static Club Club => MoneyWorld.Club;

    public JobTermTests() => User.currentAgent = -1;

    public void Dispose() => world.Dispose();

    /// <summary>In the top division: to win it, to stay in the middle, to avoid relegation.</summary>
    [Theory]
    [InlineData(1, 100), InlineData(12, 200), InlineData(20, 200)]
    public void The_less_is_expected_the_more_a_win_pays(int expected, int bonus)
    {
        Club._expectedRank = (sbyte)expected;
        Assert.Equal(bonus, Club.GetWinBonusCalc());
    }

    [Theory]
    [InlineData(100, false, 3_500), InlineData(100, true, 14_000), InlineData(19, false, 1_000)]
    public void Hard_jobs_pay_for_success(int difficulty, bool anyClubMode, int bonus)
    {
        Club.caclulatedJobDifficulty = difficulty;
        Assert.Equal(bonus, Club.GetHitTargetBonusCalc(anyClubMode));
    }

    [Fact]
    public void The_wage_follows_the_clubs_and_the_users_standing()
    {
        var finance = Club._financeController;
        var budget = finance.GetWageBudget(finance.GetExpectationsModifier(Club.GetExpectedFinish(), false)) / 52 * 0.0005f;
        var wage = Club.GetMonthlyWageCalc();
        Assert.Equal(0, wage % 40);
        Assert.InRange(wage - Math.Clamp(budget + 280 + User.GetRating() * 10, 100, 3_000), -40, 40);
    }

    [Theory]
    [InlineData(12, 0, false, -1, 1), InlineData(13, 0, false, -1, 1.05f)]
    [InlineData(40, 1, true, 2, 1.55f), InlineData(10, -1, false, -1, 0.85f)]
    public void A_good_review_raises_the_pay(int score, int tierChange, bool final, int agent, float multiplier)
    {
        User.currentAgent = agent;
        Assert.Equal(multiplier, Club.GetNewContractScoreMultiplier(score, tierChange, final), 0.001f);
        User.monthlyWage = 3_000;
        Assert.Equal(2_500, Club.GetNewContractMonthlyWageCalc(100, 1, false));
        (User.monthlyWage, User.winBonus) = (1_000, 380);
        Assert.Equal((int)MathF.Round(multiplier * 100) * 10, Club.GetNewContractMonthlyWageCalc(score, tierChange, final));
        Assert.Equal(400, Club.GetNewContractWinBonusCalc(100, 1, false));
    }

    /// <summary>Who has worked without a wage is made his first offer then.</summary>
    [Fact]
    public void An_agent_who_asks_for_more_gets_more()
    {
        (User.monthlyWage, User.winBonus, User.playingAnyClubMode) = (0, 0, true);
        var (first, last) = (Offer(finalOffer: false), Offer(finalOffer: true));
        Assert.True(last.Wage > first.Wage && last.Win >= first.Win && last.Target > first.Target, $"{last} after {first}");

        static (int Wage, int Win, int Target) Offer(bool finalOffer) => (Club.GetNewContractMonthlyWageCalc(30, 0, finalOffer),
            Club.GetNewContractWinBonusCalc(30, 0, finalOffer), Club.GetNewContractHitTargetBonusCalc(30, 0, finalOffer));
    }

    [Theory]
    [InlineData(60, 0), InlineData(300, 0.5f), InlineData(900, 1)]
    public void Whoever_stays_longer_is_courted_more(int days, float share)
    {
        Assert.Equal(Utils.RoundToIncrement(share * 3 * Club.GetMonthlyWageCalc(), 100),
            Club.GetSigningOnBonusCalc(MoneyWorld.Rival, Club, days));
        Assert.Equal(0, Club.GetSigningOnBonusCalc(Club, Club, days));
    }

    [Fact]
    public void A_newcomer_gets_the_full_signing_on_fee_on_his_first_day()
    {
        User.ClearCurrentClubRecords();
        Assert.Equal(Utils.RoundToIncrement(3 * Club.GetMonthlyWageCalc(), 100), Club.GetSigningOnBonusCalc(null, Club, 0));
        User._playerClubRecords.Add(new PVXUser.ClubRecord { _clubID = 2, _startDate = "9/1/2024" });
        Assert.Equal(0, Club.GetSigningOnBonusCalc(null, Club, 0));
    }

    [Theory]
    [InlineData(6, 1, 63, 1), InlineData(10, 1, 63, 2), InlineData(10, 7, 63, 1), InlineData(10, 7, 61, 2), InlineData(10, 7, 57, 3)]
    [InlineData(10, 7, 63, 2, true), InlineData(10, 7, 57, 4, true)]
    public void Better_users_sign_for_longer_and_newcomers_too(int month, int day, int clubRating, int years, bool isNewcomer = false)
    {
        if (!isNewcomer) User._playerClubRecords.Add(new PVXUser.ClubRecord { _clubID = 2, _startDate = "9/1/2022" });
        // A rating of 60.
        (User.managerReputation, User.managerialRating) = (60, 60);
        DateManager.SetDate(new DateTime(2024, month, day));
        Club._clubRating = clubRating;
        Assert.Equal(years, Club.GetDefaultDirectorJobTerm(InterviewPanel.InterviewType.Standard));
    }

    [Theory]
    [InlineData(0, 22_000), InlineData(600, 110_000)]
    public void Owners_earn_their_share_with_time(int days, int price)
    {
        (Club._boardType, Club._financeController._financialHealth, Club._clubRating) = (5, 1, 99); // nobody at home is better
        Club._financeController._balance = Club._financeController.GetThreshold();
        Assert.Equal(155_000, Club.GetTakoverCost());
        var start = DateManager.gameDate.AddDays(-days).ToString("M/d/yyyy", DataManager.DateCulture);
        User._currentClubRecords = new PVXUser.ClubRecord { _startDate = start };
        Assert.Equal(price, Club.GetSellClubCost());
    }

    /// <summary>The cup has five rounds; the club went out in the one given.</summary>
    [Theory]
    [InlineData(10, 1, 5, true, true), InlineData(11, 8, 1, true, false), InlineData(11, 9, 3, true, true)]
    [InlineData(11, 9, 4, true, false), InlineData(11, 9, 4, false, true)]
    public void Nobody_sells_in_a_good_season(int month, int rank, int round, bool othersStillPlay, bool forSale)
    {
        var cup = new CupData(new("E_1C", "Cup", "Cup", Country.England, 1, -1, []));
        for (var i = 1; i <= 5; i++) cup._rounds.Add(new CupData.Round { _roundIndex = i });
        CompetitionManager.Cups.Add(cup);
        FixtureManager.AddFixtures([Play(Club, MoneyWorld.Rival, true),
            Play(DataManager.Clubs[2], DataManager.Clubs[3], !othersStillPlay)]);
        DateManager.SetDate(new DateTime(2024, month, 1));
        Club._leagueRank = (sbyte)rank;
        Assert.Equal(forSale, Club.CanBuyClubToday());

        Fixture Play(Club home, Club away, bool played) => new()
        {
            _compID = "E_1C",
            _round = (byte)round,
            _matchDate = DateManager.gameDate.AddDays(1),
            _homeTeam = home,
            _homeTeamID = home._clubID,
            _awayTeam = away,
            _awayTeamID = away._clubID,
            _played = played,
            _awayScore = 1,
        };
    }
}
