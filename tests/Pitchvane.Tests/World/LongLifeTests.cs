using Pitchvane.Lab;

namespace Pitchvane.Tests.TheWorld;

/// <summary>Decades of a world in which nobody favours anybody.</summary>
public sealed class LongLifeTests
{
    private const int seasons = 30, longestReign = 6;

    /// <summary>Otherwise whoever keeps his men has the best side of his division without lifting a finger.</summary>
    [Fact, Trait("Category", "Slow")]
    public void Nobodys_rivals_fall_apart_in_the_first_summer()
    {
        using var folder = new OwnFolder();
        Rng.Seed(1);
        NewCareer.Begin(PVXUser.UserRole.Director);
        var divisions = DataManager.Clubs.Where(x => x is { _countryID: Country.England, _currentLeague: not null })
            .GroupBy(x => x._tier).Select(x => x.ToList()).ToList();
        var start = divisions.ConvertAll(Strength);
        NewCareer.TakeJob(divisions[0][^1]);
        while (DateManager.gameDate < new DateTime(DateManager.startYear, 9, 2))
        {
            NewCareer.Answer();
            NewCareer.PassDay();
        }
        var lost = start.Zip(divisions.ConvertAll(Strength), (before, now) => before - now).ToList();
        Stage.Reset();
        TestWorld.Clear();
        Assert.All(lost, x => Assert.InRange(x, -1.25f, 1.25f)); // by luck one in fifty loses a little more than a point

        static float Strength(List<Club> clubs) =>
            clubs.Average(x => x._squadController._allPlayers.Select(player => player._overall).OrderDescending().Take(11).Average());
    }

    [Fact, Trait("Category", "Measurement")]
    public void A_world_stays_fair_for_thirty_years()
    {
        using var folder = new OwnFolder();
        Rng.Seed(1);
        NewCareer.Begin(PVXUser.UserRole.Director);
        var start = WorldHealth.MeasureTiers();
        var staff = DataManager.Staffs.Count;
        var years = Enumerable.Range(0, seasons).Select(_ => YearCommand.PlayYear()).ToList();
        var newStaff = DataManager.Staffs.Count - staff;
        Stage.Reset();
        TestWorld.Clear();

        Assert.All(years, x => Assert.InRange(x.Drift.oneKeeper, 0, 2));
        Assert.All(years, x => Assert.Equal(0, x.EmptyKeyRoles));
        Assert.InRange(newStaff, 0, staff / 10); // whoever retires makes room for somebody
        var moved = start.Zip(years[14].Tiers).Count(x => Math.Abs(x.First.rating - x.Second.rating) > 1.5);
        Assert.InRange(moved, 0, start.Count / 5); // by seed, two to six of them swing that far
        var champions = years.ConvertAll(x => x.Champion);
        Assert.InRange(champions.Distinct().Count(), 5, 8);
        Assert.DoesNotContain(Enumerable.Range(0, seasons - longestReign),
            x => champions.Skip(x).Take(longestReign + 1).Distinct().Count() == 1);
    }
}
