namespace Pitchvane.Game;

/// <summary>A page of the season's ceremony: whose honours it shows, and in which competitions.</summary>
public sealed record AwardsPage(Country? Country, IReadOnlyList<string> Competitions, bool IsFirstOfCountry)
{
    /// <summary>The only page without competitions.</summary>
    public ClubSeason? Ours { get; private init; }

    private const int leaguesOnEnglishPage = 4, bestRated = 10;

    public bool IsOfCups => Country is { } country && Competitions.SequenceEqual(GetCups(country));

    /// <summary>The user's club first, the world, home, then every other country with a league; England has three pages.</summary>
    public static List<AwardsPage> GetCeremony(Country home, Club? club) =>
    [
        .. club is null ? Array.Empty<AwardsPage>() : [new(null, [], true) { Ours = ClubSeason.Of(club) }],
        new(null, [.. CompetitionManager.ContinentalIDs], true), .. OfCountry(home),
        .. Enum.GetValues<Country>()
            .Where(x => x != home && x < Game.Country.Max && CompetitionManager.GetLeagueCountForCountry(x) > 0).SelectMany(OfCountry),
    ];

    /// <summary>Of the ten best-rated players of the first divisions, the one who shone most often.</summary>
    public static Player? GetPlayerOfTheYear() => DataManager.Players
        .Where(x => x._currentClub is { _currentLeague._tier: 1 } && x._seasonStats is { _matchesPlayed: > 0, _starPlayer: > 0 })
        .OrderByDescending(x => x.GetRoundedOverallRating()).Take(bestRated).MaxBy(x => x._seasonStats._starPlayer);

    private static IEnumerable<AwardsPage> OfCountry(Country country)
    {
        var leagueCount = CompetitionManager.GetLeagueCountForCountry(country);
        List<string> leagues = [.. Enumerable.Range(1, leagueCount).Select(x => CompetitionManager.GetLeagueID(country, x))];
        List<string> cups = [.. GetCups(country)];
        if (country != Game.Country.England) return [new(country, [.. leagues, .. cups], true)];
        return
        [
            new(country, [.. leagues.Take(leaguesOnEnglishPage)], true),
            new(country, [.. leagues.Skip(leaguesOnEnglishPage)], false),
            new(country, cups, false),
        ];
    }

    /// <summary>The super cup last, where there is one.</summary>
    public static IEnumerable<string> GetCups(Country country)
    {
        for (var tier = 1; tier <= CompetitionManager.GetCupCountForCountry(country); tier++)
            yield return CompetitionManager.GetCupID(country, tier);
        if (CompetitionManager.GetCountryWinnersCupID(country) is { Length: > 0 } superCup) yield return superCup;
    }
}
