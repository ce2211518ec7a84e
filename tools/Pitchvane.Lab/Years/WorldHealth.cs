using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>How the world's clubs are at the end of a season.</summary>
public sealed record WorldHealth(
    [property: JsonProperty("squad")] WorldHealth.Sizes Squad,
    [property: JsonProperty("emptyKeyRoles")] int EmptyKeyRoles,
    [property: JsonProperty("administration")] int Administration,
    [property: JsonProperty("dayMs")] WorldHealth.Times DayMs,
    [property: JsonProperty("tiers")] List<WorldHealth.Tier> Tiers)
{
    public sealed record Sizes(int least, int median, int most);

    public sealed record Times(double mean, double worst);

    public sealed record Tier(string country, int tier, double rating, long balance);

    private static readonly StaffType[] keyRoles = [StaffType.Manager, StaffType.HeadCoach, StaffType.AcademyManager];

    /// <summary>From the smallest to the largest, of clubs that play in a league.</summary>
    public static List<int> MeasureSquads() =>
        [.. DataManager.Clubs.Where(x => x._currentLeague != null).Select(x => x._squadController.GetPlayerCount()).Order()];

    /// <summary>Squads are judged by those with which the clubs went into the season.</summary>
    public static WorldHealth Measure(List<int> sizes, List<double> dayTimes)
    {
        var leagues = DataManager.Clubs.Where(x => x._currentLeague != null).GroupBy(x => (x._countryID, x._tier))
            .OrderBy(x => x.Key._countryID).ThenBy(x => x.Key._tier)
            .Select(x => new Tier(x.Key._countryID.ToString(), x.Key._tier, Math.Round(x.Average(club => club.GetClubRating()), 1),
                (long)x.Average(club => (double)club._financeController._balance)));
        return new WorldHealth(
            new Sizes(sizes[0], sizes[sizes.Count / 2], sizes[^1]),
            DataManager.Clubs.Sum(CountEmptyPosts),
            DataManager.Clubs.Count(x => x._financeController._financialHealth >= 5),
            new Times(Math.Round(dayTimes.Average(), 1), Math.Round(dayTimes.Max(), 1)),
            [.. leagues]);
    }

    /// <summary>One assistant is enough, whichever of the two posts he holds.</summary>
    private static int CountEmptyPosts(Club club) =>
        keyRoles.Count(role => !Staff.IsReal(club._staffController._allStaff[(int)role]))
        + (Staff.IsReal(club._staffController.GetAssistantManager()) ? 0 : 1);

    public void Print()
    {
        Console.WriteLine($"{DateManager.gameDate:d MMMM yyyy}: squads of {Squad.least} to {Squad.most} players, {Squad.median} in the middle; "
            + $"{EmptyKeyRoles} key posts empty, {Administration} clubs in ruin; a day took {DayMs.mean} ms, the worst {DayMs.worst} ms");
        foreach (var tier in Tiers) Console.WriteLine($"  {tier.country,-12} {tier.tier}  rated {tier.rating,4:F1}  {tier.balance,15:N0}");
    }
}
