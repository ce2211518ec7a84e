using static Pitchvane.Game.DiaryEvent;

namespace Pitchvane.Tests.Diary;

/// <summary>What the user can put on the days of a month, what it costs, and when it counts.</summary>
public sealed class MonthPlanTests : IDisposable
{
    private static readonly DateTime july = new(2023, 7, 1);

    private readonly TestWorld world = new();
    private readonly Club club = DataManager.Clubs.First(x => x is { _countryID: Country.England, _tier: 2 });
    private readonly PVXUser user = new()
    {
        trainingIntensity = 1,
        U23OpponentClubID = -1,
        _coins = 100_000,
        userRole = PVXUser.UserRole.Manager,
    };

    public MonthPlanTests()
    {
        DataManager.CurrentUser = user;
        GameController.Create()._myClub = club;
        DateManager.SetDate(new DateTime(2023, 6, 15));
        FixtureManager.HardReset();
        AddMatch(new DateTime(2023, 8, 5));
        user.diary.InitialiseDiary();
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(9, "")]
    [InlineData(8, "")]
    [InlineData(6, "teamNightOut")]
    [InlineData(5, "squadMoraleCamp,squadRecoveryResort,teamBuildingBreak,staffBreak,teamNightOut")]
    [InlineData(4, "squadStaffLuxeryBreak,squadMoraleCamp,squadRecoveryResort,teamBuildingBreak,staffBreak,teamNightOut,trainingCamp")]
    public void Only_what_fits_before_the_next_match_can_be_added(int day, string offered)
    {
        DateManager.SetDate(new DateTime(2023, 9, 1));
        AddMatch(new DateTime(2023, 9, 9));
        user.diary.InitialiseDiary();
        Assert.Equal(offered, Offers(day));
        user.userRole = PVXUser.UserRole.Director;
        Assert.Equal(day <= 6, Offers(day).Contains("managerAwayTrip"));
        user.diary.thisMonthsDiary[day - 3].SetEvent(teamNightOut, -1);
        Assert.Equal("", Offers(day)); // they are only just back
    }

    [Fact]
    public void A_month_is_paid_for_when_it_is_confirmed_and_not_before()
    {
        var plan = MonthPlan.OfNextMonth();
        var before = plan.CoinCost;
        user.diary.nextMonthsDiary[0].todaysSessions[0] = DiarySession.gym; // its first week is planned
        plan.SetEvent(july.AddDays(5), trainingCamp);
        Assert.Equal((3600, 54_000 / 2), (plan.CoinCost - before, plan.ClubCost));
        Assert.Equal([trainingCamp, trainingCamp, trainingCamp], plan.Days.GetRange(5, 3).Select(x => x.Away));
        Assert.NotEqual(trainingCamp, user.diary.nextMonthsDiary[5].todaysEvent);

        user._coins = 3599;
        Assert.False(plan.Confirm());
        Assert.Equal(3599, user._coins);
        user._coins = 3600;
        Assert.True(plan.Confirm());
        Assert.Equal((0, trainingCamp), (user._coins, user.diary.nextMonthsDiary[5].todaysEvent));
        Assert.Equal(DiarySession.gym, user.diary.nextMonthsDiary[0].todaysSessions[0]);
        Assert.Equal(0, MonthPlan.OfNextMonth().CoinCost); // paid once

        var other = MonthPlan.OfNextMonth();
        other.ClearEvent(july.AddDays(5));
        Assert.True(other.Confirm());
        Assert.Equal((3600, 0), (user._coins, MonthPlan.OfNextMonth().CoinCost));
    }

    /// <summary>A cup tie comes in the way of a trip, or he leaves the club before another: coins come back to whoever paid them.</summary>
    [Theory]
    [InlineData(DiaryEntry.usersTrip, 1_800)]
    [InlineData(DiaryEntry.clubsTrip, 0)]
    public void Only_the_users_own_trips_are_refunded(int whose, int refund)
    {
        user.diary.nextMonthsDiary[10].SetEvent(teamNightOut, whose);
        Assert.Equal(0, MonthPlan.OfNextMonth().CoinCost);
        user._coins = 0;
        AddMatch(july.AddDays(10));
        user.diary.UpdateForNewFixtures();
        Assert.Equal((match, refund), (user.diary.nextMonthsDiary[10].todaysEvent, user._coins));
        user.diary.nextMonthsDiary[20].SetEvent(teamNightOut, whose);
        user.diary.CancelTrips();
        Assert.Equal((none, 2 * refund), (user.diary.nextMonthsDiary[20].todaysEvent, user._coins));
    }

    /// <summary>On the evening of the first day given the month is laid out, and whatever was planned for it is gone.</summary>
    [Theory]
    [InlineData(6, 15)]
    [InlineData(8, 23)]
    [InlineData(9, 22)]
    [InlineData(2, 20)]
    public void Nobody_plans_a_month_before_it_is_laid_out(int month, int day)
    {
        DateManager.SetDate(new DateTime(2023, month, day));
        Assert.False(MonthPlan.IsNextMonthOpen);
        DateManager.SetDate(new DateTime(2023, month, day + 1));
        Assert.True(MonthPlan.IsNextMonthOpen);
    }

    [Fact]
    public void What_is_taken_off_a_month_leaves_room_for_training()
    {
        var plan = MonthPlan.OfNextMonth();
        var before = Describe(plan);
        plan.SetEvent(july.AddDays(20), squadStaffLuxeryBreak);
        plan.ClearEvent(july.AddDays(20));
        Assert.Equal(before, Describe(plan));
        plan.SetEvent(july.AddDays(20), squadStaffLuxeryBreak);
        plan.ClearAll();
        Assert.Equal(before, Describe(plan));
    }

    [Fact]
    public void A_camp_moves_to_another_day_with_room_for_it()
    {
        var plan = MonthPlan.OfNextMonth();
        plan.SetEvent(july.AddDays(20), trainingCamp);
        Assert.True(plan.CanMove(july.AddDays(20), july.AddDays(22)));
        Assert.False(plan.CanMove(july.AddDays(5), july.AddDays(22))); // nothing begins there
        plan.Move(july.AddDays(20), july.AddDays(22));
        Assert.Equal([training, training, trainingCamp, none, none, training], plan.Days.GetRange(20, 6).Select(x => x.todaysEvent));
    }

    [Fact]
    public void Friendlies_are_called_off_when_nobody_confirms_the_month()
    {
        var first = Play(MonthPlan.OfNextMonth(), july.AddDays(11));
        Assert.Equal((friendly, recovery), (first.Days[11].todaysEvent, first.Days[12].todaysEvent));
        Assert.Equal((int)TrainingIntensity.gamePrep, first.Days[10].eventParam);
        first.Confirm();

        var second = MonthPlan.OfNextMonth();
        var (game, opponent) = (FixtureManager.GetFixture(second.Days[11].eventParam)!,
            DataManager.Clubs.First(x => x != club && x._tier == 4));
        Assert.Equal((0, true), (second.GetCoinCost(second.Days[11]), second.IsFriendlyFixed(game._gameID)));
        var (home, away) = (game._homeTeam, game._awayTeam);
        Assert.True(second.SetFriendly(july.AddDays(11), opponent, atHome: false));
        Assert.Equal((opponent, club), (game._homeTeam, game._awayTeam));
        Play(second, july.AddDays(20));
        second.Discard();
        Assert.Equal((home, away), (game._homeTeam, game._awayTeam));
        Assert.Equal([game], FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, "F"));
    }

    [Fact]
    public void Nobody_goes_into_a_season_without_three_friendlies()
    {
        var plan = MonthPlan.OfNextMonth();
        foreach (var day in (int[])[7, 14, 21])
        {
            Assert.False(plan.CanPlayerProceed);
            Play(plan, july.AddDays(day));
        }
        Assert.True(plan.CanPlayerProceed);
    }

    [Fact]
    public void Opponents_have_time_and_are_neither_neighbours_nor_old_acquaintances()
    {
        var day = july.AddDays(11);
        var busy = DataManager.Clubs.First(x => x is { _countryID: Country.England, _tier: 1 });
        var match = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League, _matchDate = day.AddDays(2) };
        match.SetClubs(busy, DataManager.Clubs.Last(x => x is { _countryID: Country.England, _tier: 1 }));
        FixtureManager.AddFixtures([match]);
        var found = FriendlyOpponents.GetPotentialFriendlyOpponentsForDate(club, day);
        Assert.Equal(24, found.Count);
        Assert.Equal(found.OrderByDescending(x => x._fanbase), found);
        Assert.DoesNotContain(found, x => x == club || x == busy || x._currentLeague is null
            || (x._countryID == club._countryID && x._tier == club._tier));
        Assert.All(found.Where(x => x._countryID != club._countryID), x => Assert.InRange(x._tier, 1, 2));
    }

    [Theory]
    [InlineData(150_000, 2, Country.England, true, 0)]
    [InlineData(1_500_000, 2, Country.England, true, 2000)]
    [InlineData(1_500_000, 2, Country.England, false, 0)]
    [InlineData(1_500_000, 2, Country.Spain, true, 2000)]
    [InlineData(6_000_000, 1, Country.Spain, true, 14_000)]
    [InlineData(9_000_000, 4, Country.England, true, 0)]
    public void Famous_opponents_cost_more(int fans, sbyte tier, Country country, bool atHome, int fee)
    {
        var opponent = new Club { _fanbase = fans, _tier = tier, _countryID = country };
        Assert.Equal(fee, FriendlyOpponents.GetFriendlyOpponentFee(club, opponent, atHome, isFixedFriendly: false));
        Assert.Equal(0, FriendlyOpponents.GetFriendlyOpponentFee(club, opponent, atHome, isFixedFriendly: true));
    }

    private MonthPlan Play(MonthPlan plan, DateTime day)
    {
        Assert.Contains(friendly, plan.GetOffers(day));
        Assert.True(plan.SetFriendly(day, FriendlyOpponents.GetPotentialFriendlyOpponentsForDate(club, day)[0], atHome: true));
        return plan;
    }

    private string Offers(int day) =>
        string.Join(',', DiaryManager.GetPotentialEventsForDay(user.diary.thisMonthsDiary, new DateTime(2023, 9, day),
            forwardPlanningOnly: true, boostsOnly: false));

    private static string Describe(MonthPlan plan) => string.Join(' ', plan.Days.Select(x => $"{x.todaysEvent}{x.eventParam}"));

    private void AddMatch(DateTime day)
    {
        var fixture = new Fixture { _compID = club._currentLeague?._compID, _fixtureType = FixtureType.League, _matchDate = day };
        fixture.SetClubs(club, DataManager.Clubs.First(x => x != club && x._currentLeague == club._currentLeague));
        FixtureManager.AddFixtures([fixture]);
    }
}
