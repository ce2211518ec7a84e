namespace Pitchvane.Tests;

/// <summary>A season has every competition in it, or it doesn't begin.</summary>
public class SeasonDrawTests
{
    [Fact]
    public void What_breaks_is_drawn_again_and_only_friendlies_may_be_missing_then()
    {
        using var world = new ClubWorld();
        var whole = FixtureManager.AllFixtures.Count;
        var draws = FixtureGenerator.Instance.GetDraws();
        for (var i = 0; i < draws.Count; i++)
        {
            DrawUp(i, failures: 1);
            Assert.Equal(whole, FixtureManager.AllFixtures.Count);
            if (draws[i].Competition != Catalogue.Friendly)
            {
                Assert.Throws<TimeoutException>(() => DrawUp(i, failures: 2));
                continue;
            }
            DrawUp(i, failures: 2);
            Assert.Equal(2, FixtureManager.GetAllFixturesForCompetition("F").DistinctBy(x => x._round).Count());
        }
    }

    [Fact]
    public void Without_a_cup_there_is_no_season()
    {
        using var world = new ClubWorld();
        CompetitionManager.Cups[^1]._rounds[0]._targetDates = [];
        Assert.ThrowsAny<Exception>(() => FixtureManager.GenerateFixtures(firstSeason: true));
        Assert.Empty(FixtureManager.AllFixtures);
    }

    private static void DrawUp(int broken, int failures)
    {
        FixtureManager.HardReset();
        var draws = FixtureGenerator.Instance.GetDraws();
        var draw = draws[broken];
        draws[broken] = draw with { Work = () => (failures-- > 0 ? () => throw new TimeoutException() : draw.Work)() };
        FixtureGenerator.Instance.Hold(draws);
    }
}
