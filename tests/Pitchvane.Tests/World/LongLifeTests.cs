using Pitchvane.Lab;

namespace Pitchvane.Tests.TheWorld;

/// <summary>Decades of a world in which nobody favours anybody.</summary>
public sealed class LongLifeTests
{
    private const int seasons = 30, longestReign = 6;

    [Fact, Trait("Category", "Measurement")]
    public void A_world_stays_fair_for_thirty_years()
    {
        using var folder = new OwnFolder();
        Rng.Seed(1);
        NewCareer.Begin(PVXUser.UserRole.Director);
        var start = WorldHealth.MeasureTiers();
        var years = Enumerable.Range(0, seasons).Select(_ => YearCommand.PlayYear()).ToList();
        Stage.Reset();
        TestWorld.Clear();

        Assert.All(years, x => Assert.InRange(x.Drift.oneKeeper, 0, 2));
        Assert.All(years, x => Assert.Equal(0, x.EmptyKeyRoles));
        var moved = start.Zip(years[14].Tiers).Count(x => Math.Abs(x.First.rating - x.Second.rating) > 1.5);
        Assert.InRange(moved, 0, start.Count / 5); // by seed, two to six of them swing that far
        var champions = years.ConvertAll(x => x.Champion);
        Assert.InRange(champions.Distinct().Count(), 5, 8);
        Assert.DoesNotContain(Enumerable.Range(0, seasons - longestReign),
            x => champions.Skip(x).Take(longestReign + 1).Distinct().Count() == 1);
    }
}
