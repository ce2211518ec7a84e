namespace Pitchvane.Tests;

public class FixtureGeneratorTests
{
    [Theory]
    [InlineData("2023-06-07", "2023-07-04")]
    [InlineData("2025-06-07", "2025-07-01")]
    public void The_season_starts_on_the_first_tuesday_of_July(string today, string weekOne)
    {
        using var world = new ClubWorld();
        DateManager.SetDate(DateTime.Parse(today));
        FixtureGenerator.Instance.Reset();
        Assert.Equal(DateTime.Parse(weekOne), FixtureGenerator.weekOne);
        var monday = FixtureGenerator.GetGameDateFromTargetDate(new(1, DayOfWeek.Monday, 1, 1));
        Assert.Equal(DateTime.Parse(weekOne).AddDays(6), monday);
    }

    [Theory]
    [InlineData("2024-07-06", "2023-07-04")]
    [InlineData("2024-07-07", "2024-07-02")]
    [InlineData("2024-06-20", "2023-07-04")]
    public void A_loaded_season_ends_in_early_July(string today, string weekOne)
    {
        using var world = new ClubWorld();
        DateManager.SetDate(DateTime.Parse(today));
        FixtureGenerator.UpdateStartDates();
        Assert.Equal(DateTime.Parse(weekOne), FixtureGenerator.weekOne);
    }

    [Fact]
    public void Seeds_alternate_home_and_away()
    {
        (int, int)[][] four = [[(0, 3), (1, 2)], [(3, 2), (0, 1)], [(1, 3), (2, 0)], [(3, 0), (2, 1)], [(2, 3), (1, 0)], [(3, 1), (0, 2)]];
        Assert.Equal(four, FixtureGenerator.GenerateMatchSeeds(4, 2));
        var five = FixtureGenerator.GenerateMatchSeeds(5, 2);
        Assert.Equal(10, five.Length);
        Assert.Equal([(0, 5), (1, 4), (2, 3)], five[0]);
        var twenty = FixtureGenerator.GenerateMatchSeeds(20, 2);
        Assert.All(Enumerable.Range(0, 20), team => Assert.Equal(19, twenty.Sum(round => round.Count(x => x.Home == team))));
    }

    [Fact]
    public void The_season_keeps_its_calendar()
    {
        using var world = new ClubWorld();
        var premier = FixtureManager.GetAllFixturesForCompetition("E_1");
        Assert.Equal(new DateTime(2023, 8, 5), premier.Min(x => x._matchDate));
        Assert.Equal(10, premier.Count(x => x._matchDate == premier.Max(game => game._matchDate)));
        Assert.All(
            FixtureManager.GetAllFixturesForCompetition("E_4"),
            x => Assert.True(x._matchDate.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Tuesday));
        Assert.Equal(new DateTime(2023, 7, 29), Assert.Single(FixtureManager.GetAllFixturesForCompetition("ES"))._matchDate);

        var generator = FixtureGenerator.Instance;
        var tuesday = FixtureGenerator.GetGameDateFromTargetDate(new(9, DayOfWeek.Tuesday, 1, 1));
        for (var day = 0; day < 7; day++)
        {
            Assert.True(generator.IsDateOccupied(tuesday.AddDays(day), "N_2"));
            Assert.False(generator.IsDateOccupied(tuesday.AddDays(7 + day), "N_2"));
        }

        var friendlies = FixtureManager.GetAllFixturesForCompetition("F");
        Assert.Equal(1080, friendlies.Count);
        Assert.All(
            friendlies.Where(x => x._homeTeam!._tier == 1 || x._awayTeam!._tier == 1),
            x => Assert.Equal(DayOfWeek.Saturday, x._matchDate.DayOfWeek));
    }

    /// <summary>Friendlies of clubs in two groups, continental draws and replays all come in each other's way.</summary>
    [Theory, InlineData(1), InlineData(16)]
    public void Everybody_rests_for_a_day_between_matches(int seed)
    {
        using var world = new ClubWorld(seed);
        ClubWorld.PlayUntil(new DateTime(2024, 4, 30));
        Assert.All(DataManager.Clubs, club =>
        {
            var days = FixtureManager.GetAllFixturesForClub(club._clubID).Select(x => x._matchDate.Date)
                .Where(x => x <= DateManager.gameDate).Order().ToList();
            Assert.DoesNotContain(days.Zip(days.Skip(1)), x => (x.Second - x.First).Days < 2);
        });
    }

    [Fact]
    public void A_league_game_gives_way_to_a_new_cup_tie()
    {
        using var world = new ClubWorld();
        var league = FixtureManager.GetAllFixturesForClubInCompetition(36, "E_1")[12];
        var tie = FixtureManager.GetAllFixturesForCompetition("E_1C").Last();
        tie.SetClubs(DataManager.GetClub(36)!, DataManager.GetClub(90)!);
        tie._matchDate = league._matchDate.AddDays(-1);
        var old = league._matchDate;

        FixtureGenerator.ResheduleGameIfCupClash(tie);
        Assert.Equal(old.AddDays(-1), tie._matchDate);
        Assert.True(league._matchDate > old);
        foreach (var club in (int[])[league._homeTeamID, league._awayTeamID])
        {
            Assert.DoesNotContain(
                FixtureManager.GetAllFixturesForClub(club),
                x => x != league && Math.Abs((x._matchDate.Date - league._matchDate.Date).Days) < 2);
        }
    }
}
