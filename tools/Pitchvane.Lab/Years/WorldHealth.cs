/*
 * Sums up a season by joining a census taken earlier with the state of the clubs at the moment of
 * the call. Measure copies the census figures, counts and averages the rest from DataManager, and
 * Print writes the result as text; the attributes name the fields for JSON. It must run once last
 * season's ranks are set and before play goes on.
 */
using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>How a season left the world: its people as they were counted in September, its clubs on the last day.</summary>
public sealed record WorldHealth(
    [property: JsonProperty("squad")] WorldCensus.Sizes Squad,
    [property: JsonProperty("emptyKeyRoles")] int EmptyKeyRoles,
    [property: JsonProperty("drift")] WorldCensus.Numbers Drift,
    [property: JsonProperty("administration")] int Administration,
    [property: JsonProperty("dayMs")] WorldHealth.Times DayMs,
    [property: JsonProperty("champion")] string Champion,
    [property: JsonProperty("tiers")] List<WorldHealth.Tier> Tiers)
{
    public sealed record Times(double mean, double worst);

    /// <summary>
    /// These parameters carry no JsonProperty, so by default Newtonsoft writes their names as they
    /// stand, and renaming one changes the output.
    /// </summary>
    public sealed record Tier(string country, int tier, double rating, long balance);

    /// <summary>
    /// Needs at least one day's time, since Average and Max throw on an empty list, and an English
    /// first-tier club ranked first, or reading the champion's name fails.
    /// </summary>
    public static WorldHealth Measure(WorldCensus census, List<double> dayTimes) => new(
        census.Squad,
        census.EmptyKeyRoles,
        census.Drift,
        DataManager.Clubs.Count(x => x._financeController._financialHealth >= 5),
        new Times(Math.Round(dayTimes.Average(), 1), Math.Round(dayTimes.Max(), 1)),
        DataManager.Clubs.Find(x => x is { _countryID: Country.England, _tier: 1, _lastSeasonRank: 1 })!._clubName,
        MeasureTiers());

    /// <summary>
    /// Clubs without a league are left out. Countries follow the order of the enum, not the
    /// alphabet, and the average balance loses its fraction: 100 and 101 give 100.
    /// </summary>
    public static List<Tier> MeasureTiers() =>
    [
        .. DataManager.Clubs.Where(x => x._currentLeague != null).GroupBy(x => (x._countryID, x._tier))
            .OrderBy(x => x.Key._countryID).ThenBy(x => x.Key._tier)
            .Select(x => new Tier(x.Key._countryID.ToString(), x.Key._tier, Math.Round(x.Average(club => club.GetClubRating()), 1),
                (long)x.Average(club => (double)club._financeController._balance))),
    ];

    public void Print()
    {
        Console.WriteLine($"{DateManager.gameDate:d MMMM yyyy}: squads of {Squad.least} to {Squad.most} players, "
            + $"{Squad.median} in the middle; {EmptyKeyRoles} key posts empty, {Administration} clubs in ruin; "
            + $"a day took {DayMs.mean} ms, the worst {DayMs.worst} ms");
        Console.WriteLine($"  {Drift.rated80} players of 80 and more, {Drift.over35} of 35 and older, "
            + $"{Drift.aged18} of eighteen, {Drift.leftBacks} left-backs, {Drift.free} without a club; "
            + $"{Drift.oneKeeper} clubs with one keeper; {Champion} are England's champions");
        foreach (var tier in Tiers) Console.WriteLine($"  {tier.country,-12} {tier.tier}  rated {tier.rating,4:F1}  {tier.balance,15:N0}");
    }
}
