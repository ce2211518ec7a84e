using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>Plays whole seasons of the world in date order and checks that every league still has its clubs.</summary>
public static class SeasonCommand
{
    public static int Run(Arguments arguments)
    {
        NewWorld.Open(seed: arguments.GetInt("seed", 1));
        Country? country = null;
        if (arguments.Get("country") is { } name)
        {
            if (!Enum.TryParse<Country>(name, ignoreCase: true, out var found) || CompetitionManager.GetLeagueCountForCountry(found) == 0)
            {
                Console.Error.WriteLine($"No league is played in {name}");
                return 2;
            }
            country = found;
        }

        Season.Begin(country);
        var clock = Stopwatch.StartNew();
        var fixtures = 0;
        for (var year = 0; year < arguments.GetInt("years", 1); year++)
        {
            Season.Play();
            fixtures += FixtureManager.AllFixtures.Count(x => x._played);
            if (!arguments.Json) SeasonReport.Print(country);
            Season.Change();
        }

        var leagues = CompetitionManager.Leagues.ConvertAll(x => new { id = x._compID, clubs = x._teams.Count, expected = x._teamCount });
        if (arguments.Json)
            Arguments.Print(new { fixtures, seconds = Math.Round(clock.Elapsed.TotalSeconds, 2), leagues });
        else
            Console.WriteLine($"\n{fixtures} fixtures in {clock.Elapsed.TotalSeconds:F1} seconds; {leagues.Count} leagues");
        var wrong = leagues.Where(x => x.clubs != x.expected).ToList();
        foreach (var league in wrong) Console.Error.WriteLine($"{league.id} has {league.clubs} clubs, not {league.expected}");
        return wrong.Count == 0 ? 0 : 1;
    }
}
