namespace Pitchvane.Game;

/// <summary>
/// The world's tables, one after another: the user's league, those below it, the others of his country from the top, and then
/// country by country, for ever.
/// </summary>
public sealed class LeagueTour(League start)
{
    private readonly record struct Stop(Country Country, int Tier, bool HasSeenOurs);

    private Stop now = new(start._country, start._tier, false);

    public League Current => Find(now);

    public League Next => Find(After(now));

    public void MoveOn() => now = After(now);

    private Stop After(Stop stop)
    {
        var next = stop with { Tier = stop.Tier + 1 };
        var isPastLast = next.Tier > CompetitionManager.GetLeagueCountForCountry(stop.Country);
        if (stop.HasSeenOurs || stop.Country != start._country)
            return isPastLast ? new(CountryAfter(stop.Country), 1, stop.HasSeenOurs) : next;
        if (isPastLast) next = next with { Tier = 1 };
        return next.Tier == start._tier ? new(CountryAfter(stop.Country), 1, true) : next;
    }

    private static Country CountryAfter(Country country)
    {
        var countries = CompetitionManager.Leagues.Select(x => x._country).Distinct().Order().ToList();
        return countries.Find(x => x > country) is not 0 and var next ? next : countries[0];
    }

    private static League Find(Stop stop) => CompetitionManager.GetLeague(stop.Country, stop.Tier)!;
}
