using static Pitchvane.Game.Country;

namespace Pitchvane.Tests.TheWorld;

/// <summary>The packaged world awake: what somebody who knows football expects of its clubs.</summary>
public sealed class NewGameTests
{
    [Theory, InlineData(1), InlineData(2)]
    public void Clubs_are_as_good_as_they_should_be(int cast)
    {
        using var world = new TestWorld(cast);
        var english = Enumerable.Range(1, 7).Select(x => DataManager.Clubs.Where(y => y._countryID == England && y._tier == x)
            .Average(y => y.GetClubRating())).ToList();
        Assert.Equal(english[..6].OrderDescending(), english[..6]);
        Assert.InRange(english[0], 77, 84);
        Assert.InRange(english[6], 50, 60); // below 60 a club takes anybody
        Assert.InRange(DataManager.Clubs.Max(x => x.GetClubRating()), 84, 90);
        foreach (var league in CompetitionManager.Leagues.GroupBy(x => x._country))
            Assert.True(DataManager.Clubs.Exists(x => x._countryID == league.Key && x.GetClubRating() <= 68),
                $"No club of {league.Key} takes a beginner");
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Nobody_starts_broke(int cast)
    {
        using var world = new TestWorld(cast);
        foreach (var club in DataManager.Clubs.Where(x => x._clubID != 159))
        {
            var money = club._financeController;
            Assert.True(money.GetTotalWageBill(true) <= money.GetWeeklyWageBudget() * 1.15f, $"{club._clubName} pays more than it has");
            Assert.True(money._transferBudget > 0, $"{club._clubName} cannot buy anybody");
        }
        var stars = DataManager.Players.Where(x => x._overall >= 85 && x._currentClub != null).Average(x => x._wage);
        var others = DataManager.Players.Where(x => x._overall < 60 && x._currentClub != null).Average(x => x._wage);
        Assert.True(stars > 20 * others, $"Stars earn {stars:F0}, others {others:F0}");
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Squads_suit_their_managers(int cast)
    {
        using var world = new TestWorld(cast);
        var left = 0;
        foreach (var club in DataManager.Clubs)
        {
            club._squadController.UpdateSquadStatuses(true);
            var eleven = club._squadController._allPlayers.FindAll(x => x._squadStatus == SquadStatus.FirstString);
            Assert.InRange(eleven.Count, 10, 11);
            Assert.Single(eleven, x => x._position == PlayingPosition.GK);
            left += club._squadController._allPlayers.OrderByDescending(x => x._overall).Take(11)
                .Count(x => x._squadStatus == SquadStatus.Surplus);
        }
        Assert.True(left < 100, $"{left} of the best players have no place");
    }

    [Theory, InlineData(Portugal, Brazil), InlineData(Spain, Argentina), InlineData(Germany, Austria), InlineData(England, Scotland)]
    public void Players_come_from_where_one_expects_them(Country country, Country neighbour)
    {
        using var world = new TestWorld();
        var nations = DataManager.Players.Where(x => x._currentClub is { _tier: 1 } club && club._countryID == country)
            .CountBy(x => x._countryID).OrderByDescending(x => x.Value).ToList();
        Assert.Equal(country, nations[0].Key);
        Assert.Contains(neighbour, nations.Take(10).Select(x => x.Key));
    }
}
