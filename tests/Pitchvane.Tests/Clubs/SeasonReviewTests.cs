using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Talk = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Clubs;

/// <summary>What the board makes of the user's season, and how it greets a new man.</summary>
public sealed class SeasonReviewTests : IDisposable
{
    private readonly MoneyWorld world = new(clubs: 20, role: UserRole.Manager);

    private static PVXUser User => MoneyWorld.User;

    private static Club Club => MoneyWorld.Club;

    private static IEnumerable<Talk> Talks => TickerTapeList.Messages.Select(x => x.panelType);

    public SeasonReviewTests()
    {
        User.currentAgent = 1;
        User.ClearCurrentClubRecords();
        User.userMessageData.BoardQuestionConfdenceInYouWeek = 40;
        DateManager.SetDate(new DateTime(2025, 5, 30));
        MoneyWorld.Money._financialHealth = MoneyWorld.Money.GetCurrentFinancialHealth();
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 2, 10, 0, EndSeasonContractNoDeal), InlineData(1, 2, 9, 0, EndSeasonContractDismiss)]
    [InlineData(1, 2, 9, 22, EndOfSeasonBoardBenefit), InlineData(1, 0, 12, 0, EndSeasonContractNewDeal)]
    [InlineData(1, 0, 11, 0, EndSeasonExpireDismiss), InlineData(1, 0, 24, 0, ContractExpireNewDealOffer)]
    [InlineData(5, 1, 26, 0, ContractNew2YearOffer), InlineData(5, 3, 26, 0, EndSeasonContractNewDeal)]
    [InlineData(5, 3, 17, 0, EndSeasonContractDismiss)]
    public void The_score_decides_on_the_contract(sbyte boardStyle, int years, int score, int lastScore, Talk verdict)
    {
        Club._boardStyle = boardStyle;
        User.contractExpiry = 2025 + years;
        User.reviewScoreOneYearAgo = lastScore;
        if (score < 20) DisappointTheBoard();
        SetScore(score);
        Club.EndOfSeasonReview();
        Assert.Contains(verdict, Talks);
        Assert.Equal((score, lastScore), (User.reviewScoreOneYearAgo, User.reviewScoreTwoYearsAgo));
        Assert.Equal(verdict is EndSeasonContractDismiss or EndSeasonExpireDismiss or EndOfSeasonBoardBenefit,
            Club.WillBeFiredOrReleased());
        Assert.All(TickerTapeList.Messages, x => Assert.InRange(x.delay, 8, 14));
    }

    [Fact]
    public void Nobody_has_spent_too_much_because_his_board_builds()
    {
        DateManager.SetDate(new DateTime(2025, 6, 5));
        var money = MoneyWorld.Money;
        (money._balance, money._wageBudget, money._transferBudget) = (1_000_000, 800_000, 200_000);
        money.SpendDevFunds(money.GetUnspentForBuilding());
        money.UpdateWeeklyFinances();
        money._netWageCosts = 995_000;
        Assert.False(money.HasOverspent);
    }

    /// <summary>The last weekly close may fall into June, when forecasts already look at the next season.</summary>
    [Theory]
    [InlineData(30, 1_000_000, false), InlineData(36, 1_000_000, false), InlineData(36, 1_000_001, true)]
    public void Only_who_has_spent_more_than_his_budgets_is_told_so(int dayOfMay, int wages, bool isTold)
    {
        DateManager.SetDate(new DateTime(2025, 5, 1).AddDays(dayOfMay - 1));
        (MoneyWorld.Money._wageBudget, MoneyWorld.Money._transferBudget, MoneyWorld.Money._netWageCosts) = (800_000, 200_000, wages);
        Club.EndOfSeasonReview();
        Assert.Equal(isTold, Talks.Contains(EndSeasonReviewFinance5));
    }

    /// <summary>A small score alone sends nobody away who has given his board no reason.</summary>
    [Theory]
    [InlineData(2, false, 4, 20, EndSeasonContractNoDeal), InlineData(0, false, 4, 20, EndSeasonContractNewDeal)]
    [InlineData(2, false, 6, 20, EndSeasonContractNoDeal), InlineData(2, false, 7, 20, EndSeasonContractDismiss)]
    [InlineData(2, false, 12, 60, EndSeasonContractNoDeal), InlineData(2, false, 12, 59, EndSeasonContractDismiss)]
    [InlineData(0, true, 4, 20, EndSeasonExpireNewDeal1Year), InlineData(0, true, 12, 20, EndSeasonExpireDismiss)]
    public void Nobody_goes_who_came_near_what_he_was_asked_for_or_is_trusted(int years, bool guest, int place, int trust, Talk verdict)
    {
        (Club._boardStyle, Club._leagueRank, Club._expectedRank) = (5, (sbyte)place, 4);
        (User.contractExpiry, User.playingAnyClubMode, User.userMoraleData.boardConfidenceInYou) = (2025 + years, guest, trust);
        (User.reviewScoreOneYearAgo, User.reviewScoreTwoYearsAgo) = (0, 0);
        Club._clubRating = (int)User.GetRating();
        Club.EndOfSeasonReview();
        Assert.Contains(verdict, Talks);
        Assert.Equal(verdict is EndSeasonContractDismiss or EndSeasonExpireDismiss, Club.WillBeFiredOrReleased());
    }

    /// <summary>Two places short, which is near enough, but not for somebody who was further away last year.</summary>
    [Theory]
    [InlineData("6/8/2023", -3, false, EndSeasonContractDismiss), InlineData("6/8/2023", -3, true, EndSeasonContractNoDeal)]
    [InlineData("6/8/2023", -2, false, EndSeasonContractNoDeal), InlineData("6/8/2024", -3, false, EndSeasonContractNoDeal)]
    public void A_board_that_is_let_down_again_does_not_forget_it(string start, int leadLastYear, bool hitLastYear, Talk verdict)
    {
        (Club._boardStyle, Club._leagueRank, Club._expectedRank) = (5, 6, 4);
        (User.contractExpiry, User.userMoraleData.boardConfidenceInYou) = (2027, 30);
        (User.LastSeasonTargetRankDiff, User.HitTargets) = (leadLastYear, hitLastYear);
        (User.reviewScoreOneYearAgo, User._currentClubRecords) = (0, new ClubRecord { _startDate = start });
        Club._clubRating = (int)User.GetRating();
        Club.EndOfSeasonReview();
        Assert.Contains(verdict, Talks);
    }

    /// <summary>From February on, once, and to his face, but not in the week in which he was hired. Nobody judges an owner.</summary>
    [Theory]
    [InlineData(UserRole.Director, 12, true), InlineData(UserRole.Manager, 12, true), InlineData(UserRole.Coach, 12, true)]
    [InlineData(UserRole.Chairman, 12, false), InlineData(UserRole.Director, 5, false), InlineData(UserRole.Director, 12, true, 25)]
    public void Whoever_would_have_to_go_in_June_hears_of_it_in_time(UserRole role, sbyte place, bool isAtStake, int cameInJanuary = 1)
    {
        var start = new DateTime(2025, 1, cameInJanuary);
        DateManager.SetDate(start);
        User.ClearCurrentClubRecords();
        (User.userRole, User.contractExpiry, User.userMoraleData.boardConfidenceInYou) = (role, 2027, 30);
        (Club._boardStyle, Club._leagueRank, Club._expectedRank) = (5, place, 4);
        User.userMessageData.BoardQuestionConfdenceInYouWeek = -1;
        Assert.False(Club.WillBeFiredOrReleased());
        for (var day = new DateTime(2025, 1, 27); day.Month < 5; day = day.AddDays(7))
        {
            DateManager.SetDate(day);
            Club.CheckDailyMessage();
            Assert.Equal(isAtStake && day.Month > 1 && day >= start.AddDays(28) ? 1 : 0, Talks.Count(x => x == BoardConfidenceInYou));
        }
        Assert.Equal(isAtStake, Club.WillBeFiredOrReleased());
        if (isAtStake)
            Assert.Equal(Texts.Get("BoardConfidenceInYouTable", 8),
                TickerTapeList.Messages.First(x => x.panelType == BoardConfidenceInYou).GetMessage());
    }

    /// <summary>However much he has built.</summary>
    [Theory]
    [InlineData(0, false, 5, ContractExpireNewDealOffer), InlineData(0, false, 6, EndSeasonContractNewDeal)]
    [InlineData(1, false, 5, ContractNew2YearOffer), InlineData(1, false, 6, EndSeasonContractNewDeal)]
    [InlineData(0, true, 5, ContractExpireNewDealOffer), InlineData(0, true, 6, EndSeasonExpireNewDeal1Year)]
    public void Whoever_is_far_below_his_target_gets_a_year_on_present_terms_at_best(int years, bool guest, int place, Talk verdict)
    {
        (Club._boardStyle, Club._leagueRank, Club._expectedRank) = (1, (sbyte)place, 1);
        (User.contractExpiry, User.playingAnyClubMode) = (2025 + years, guest);
        Array.Fill(User.upgradesThisSeason, true);
        Assert.True(Club.GetSeasonReviewScore() > 34);
        Club.EndOfSeasonReview();
        Assert.Equal(place > 5, Talks.Contains(EndSeasonReviewTarget3));
        Assert.Contains(verdict, Talks);
    }

    [Theory]
    [InlineData(35, 0, ContractExpireNewDealOffer), InlineData(27, 20, BoardOfferChooseAnyClub)]
    [InlineData(27, 0, ContractExpireNewDealOffer), InlineData(21, 0, EndSeasonExpireNewDeal1Year)]
    [InlineData(20, 20, EndSeasonExpireDismissRep), InlineData(20, 5, EndSeasonExpireDismiss)]
    public void A_guest_must_earn_his_contract(int score, int behindClub, Talk verdict)
    {
        (User.playingAnyClubMode, Club._clubRating) = (true, (int)User.GetRating() + behindClub);
        // A missed target, less the more months he had for it, and four points for each thing that he built.
        DisappointTheBoard();
        var built = (score - 11) / 4;
        StartJob((18 - score + 4 * built) * 30);
        for (var i = 1; i <= built; i++) User.upgradesThisSeason[i] = true;
        Assert.Equal(score, Club.GetSeasonReviewScore());
        Club.EndOfSeasonReview();
        Assert.Contains(verdict, Talks);
    }

    [Theory]
    [InlineData(29, 39), InlineData(30, 30)]
    public void Friends_on_the_board_help_the_weak(int before, int after)
    {
        SetScore(before);
        User.userMessageData.TalkToBoardDirectorBacked = true;
        Assert.Equal(after, Club.GetSeasonReviewScore());
    }

    [Theory]
    [InlineData(240, 10), InlineData(250, 0)]
    public void Whoever_came_late_had_less_time(int days, int points)
    {
        StartJob(days);
        Assert.Equal(points, Club.GetMidSeasonTakeOverConsolationPoints());
    }

    [Fact]
    public void A_chairman_answers_to_nobody()
    {
        User.userRole = UserRole.Chairman;
        (Club._leagueRank, Club._expectedRank) = (3, 9);
        Club.EndOfSeasonReview();
        Assert.Equal([AdvisorTargets, AdvisorBudgets, AdvisorSetBudgets, AdvisorBoardTargets], Talks);
        Assert.Equal((true, 6), (User.HitTargets, User.LastSeasonTargetRankDiff));
    }

    /// <summary>By the place that his squad is good for among 20: the boldest target that it can meet.</summary>
    [Theory, InlineData(1, 0), InlineData(6, 2), InlineData(9, 3), InlineData(11, 3), InlineData(19, 3)]
    public void A_chairman_is_advised_to_aim_as_high_as_his_squad_is_good_for(int place, int advised)
    {
        (User.userRole, Club._expectedRank) = (UserRole.Chairman, 4);
        foreach (var (i, club) in DataManager.Clubs.Index()) club._clubRating = i == 0 ? 60 : i < place ? 70 : 50;
        MoneyWorld.Money._supplementaryMoney = 20_000_000;
        Club.EndOfSeasonReview();
        var answers = Replies.To(TickerTapeList.Messages.First(x => x.panelType == AdvisorTargets));
        Assert.Equal(advised, answers.FindIndex(x => x.IsAdvised));
        answers[advised].Choose();
        Assert.Equal(Texts.Get("UI_ForNewWages", Utils.GetFormattedCurrency(new Purse(Club)[Pocket.Wages])), $"{answers[advised].Note}");
        Assert.Equal(20_000_000, MoneyWorld.Money._supplementaryMoney);
    }

    [Theory, InlineData(UserRole.Manager), InlineData(UserRole.Chairman)]
    public void June_names_every_target_and_what_became_of_it(UserRole role)
    {
        User.userRole = role;
        var rating = Club.GetClubRating();
        User.targets.SetNewTarget(TargetsController.TargetType.ImproveSquadRating, rating);
        User.targets.SetNewTarget(TargetsController.TargetType.RunCommunityCampaign, 1);
        User.targets.SetNewTarget(TargetsController.TargetType.RunSocialMediaCampaign, 0);
        Club.EndOfSeasonReview();
        User.targets.SetupSeasonTargets();
        Assert.Equal(Texts.Get("EndSeasonReviewTargets", $"{Texts.Get("SocialMediaCampaign")}, {Texts.Get("Squad")}",
            Texts.Get("CommunityCampaign")), TickerTapeList.Messages.First(x => x.panelType == EndSeasonReviewTargets).GetMessage());
    }

    /// <summary>By then his board expects less of the next season, or more.</summary>
    [Theory, InlineData(4, 6, false), InlineData(12, 8, true)]
    public void On_the_last_day_the_wall_shows_the_season_that_is_over(sbyte expected, sbyte place, bool hit)
    {
        (Club._expectedRank, Club._leagueRank, Club._leagueInfo.played) = (expected, place, 38);
        User.targets.SetNewTarget(TargetsController.TargetType.LeagueTarget, expected);
        Club.FinalWeeklyUpdate();
        DateManager.SetDate(new DateTime(2025, 6, 7));
        Assert.Equal((hit, !hit), (User.targets.HasHitTarget(0, out _, out var asked, out _), User.targets.IsMissed(0)));
        Assert.Equal(Utils.GetExpectedFinishAsString(Club.GetExpectedFinish(expected, 1, Club._countryID), Club._countryID), asked);
    }

    [Theory]
    [InlineData(UserRole.Director, 43_999, 15_000), InlineData(UserRole.Director, 44_000, 10_000), InlineData(UserRole.Director, 55_000, 0)]
    [InlineData(UserRole.Chairman, 0, 10_000), InlineData(UserRole.Manager, 0, 0)]
    public void The_first_job_comes_with_a_gift(UserRole role, int coins, int gift)
    {
        (User.userRole, User._coins) = (role, coins);
        Club.SetupNewClubMessage(false, 2);
        Assert.Equal(gift, TickerTapeList.Messages.Where(x => x.panelType == CoinRewardSup).Sum(Amount.Of));
        Assert.Contains(role == UserRole.Chairman ? AdvisorIntroduction : BoardWelcome, Talks);
    }

    [Theory]
    [InlineData(6, 10, BoardTargetForSlot, true), InlineData(6, 11, TargetsSetMidSeason, true)]
    [InlineData(4, 1, BoardTargetsLateInSeason, false)]
    public void Targets_wait_for_the_next_season_in_spring(int month, int day, Talk talk, bool targets)
    {
        DateManager.SetDate(new DateTime(2025, month, day));
        Club.SetupNewClubMessage(false, 2);
        Assert.Contains(talk, Talks);
        Assert.Equal(targets, User.targets.GetTarget(0) != TargetsController.TargetType.None);
    }

    [Fact]
    public void New_owners_come_once_and_give_everybody_a_chance()
    {
        User.contractExpiry = 2025;
        User.userMoraleData.boardConfidenceInYou = 0;
        for (var i = 0; i < 50; i++)
        {
            User.userMessageData.BoardTakenOver = false;
            Club._boardStyle = (sbyte)(i % 5 + 1);
            DateManager.SetDate(new DateTime(2024, 12, 30));
            Club.SetupNewBoard();
            Assert.DoesNotContain(NewBoardWantsNewDirector, Talks);
            Assert.InRange(Club._boardStyle, 1, 5);
            Assert.InRange(Club._boardType, 1, 5);
            Assert.Equal(75 - 5 * Club._boardStyle, User.userMoraleData.boardConfidenceInYou);
        }
        var talks = TickerTapeList.Messages.Count;
        Club.SetupNewBoard();
        Assert.Equal(talks, TickerTapeList.Messages.Count);

        (User.userMessageData.BoardTakenOver, User.userMoraleData.boardConfidenceInYou) = (false, 10);
        DateManager.SetDate(new DateTime(2025, 5, 30));
        Club.SetupNewBoard();
        Assert.Contains(NewBoardWantsNewDirector, Talks);
    }

    /// <summary>Every five points between user and club count one.</summary>
    private static void SetScore(int score)
    {
        Club._clubRating = (int)User.GetRating();
        Club._clubRating -= 5 * (score - Club.GetSeasonReviewScore());
        Assert.Equal(score, Club.GetSeasonReviewScore());
    }

    private static void DisappointTheBoard() =>
        (Club._leagueRank, Club._expectedRank, User.userMoraleData.boardConfidenceInYou) = (5, 1, 0);

    private static void StartJob(int daysAgo)
    {
        var today = DateManager.gameDate;
        DateManager.SetDate(today.AddDays(-daysAgo));
        User.ClearCurrentClubRecords();
        DateManager.SetDate(today);
    }
}
