using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>
/// What becomes of a league's best squad in a season when the computer runs it, and when its director or manager closes
/// whatever waits for him and does nothing else.
/// </summary>
public static class IdleCommand
{
    private const int leagueOfNewcomers = 4, lowestLeague = 7;

    private readonly record struct Figures(
        [property: JsonProperty("points")] double Points,
        [property: JsonProperty("morale")] double Morale,
        [property: JsonProperty("fitness")] double Fitness);

    public static int Run(Arguments arguments)
    {
        using var data = new OwnData();
        var times = arguments.GetInt("times", 1);
        var (computer, director, manager) = (Measure(null), Measure(PVXUser.UserRole.Director), Measure(PVXUser.UserRole.Manager));
        if (arguments.Json) Arguments.Print(new { computer, director, manager });
        else Console.WriteLine($"computer  {computer}\ndirector  {director}\nmanager   {manager}");
        return 0;

        Figures Measure(PVXUser.UserRole? role)
        {
            var seasons = Enumerable.Range(arguments.GetInt("seed", 1), times).Select(x => PlaySeason(role, x)).ToList();
            return new(Average(x => x.Points), Average(x => x.Morale), Average(x => x.Fitness));

            double Average(Func<Figures, double> figure) => Math.Round(seasons.Average(figure), 1);
        }
    }

    /// <summary>Without a role the user works elsewhere in the country, so that the club's matches are played as in his career.</summary>
    private static Figures PlaySeason(PVXUser.UserRole? role, int seed)
    {
        Rng.Seed(seed);
        NewCareer.Begin(role ?? PVXUser.UserRole.Chairman);
        var club = FindBest(leagueOfNewcomers);
        NewCareer.TakeJob(role is null ? FindBest(lowestLeague) : club);
        List<(float Morale, float Fitness)> kickOffs = [];
        while (DateManager.gameDate < new DateTime(DateManager.startYear + 1, 6, 1))
        {
            NewCareer.Answer();
            if (FixtureManager.GetFixturesForDate(DateManager.gameDate)
                .Exists(x => x is { _played: false, _fixtureType: not FixtureType.Friendly } && x.Involves(club)))
            {
                club._squadController.AutoSelectSquad(club.GetDefaultSelectionPrefence());
                var players = club._squadController._matchSquad._activePlayers.OfType<Player>().ToList();
                kickOffs.Add((players.Average(x => x._morale), players.Average(x => x.Condition)));
            }
            NewCareer.PassDay();
        }
        return new(club._leagueInfo.points, kickOffs.Average(x => x.Morale), kickOffs.Average(x => x.Fitness));

        static Club FindBest(int tier) => CompetitionManager.GetLeague(Country.England, tier)!._teams.MaxBy(x => x.GetClubRating())!;
    }
}
