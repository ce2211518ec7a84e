/*
 * Compares squads with and without daily planning by playing a manager's first months once per
 * seed and averaging the results. Run turns the plan into a DayPlanner or null, and PlayAutumn
 * takes the strongest fourth-tier club through to the new year. Since both plans use the same
 * seeds, two runs with equal arguments start from the same worlds.
 */
using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>
/// What planning is worth: how a manager's squad comes into August, and what it has won by the new year, when he plans
/// its days or leaves them alone.
/// </summary>
internal static class PlanCommand
{
    private const int leagueOfNewcomers = 4;

    private readonly record struct Figures(
        [property: JsonProperty("fitness")] double Fitness,
        [property: JsonProperty("sharpness")] double Sharpness,
        [property: JsonProperty("morale")] double Morale,
        [property: JsonProperty("points")] double Points);

    public static int Run(Arguments arguments)
    {
        // A missing plan fails the first test as well; the second only gives the value a non-null
        // name.
        if (arguments.Get("plan") is not ("none" or "sensible") || arguments.Get("plan") is not { } plan)
        {
            Console.Error.WriteLine("A plan is none or sensible");
            return 2;
        }
        using var data = new OwnData();
        // Seed 5 with times 3 plays seeds 5, 6 and 7, each with a fresh planner. Average needs at
        // least one autumn.
        var autumns = Enumerable.Range(arguments.GetInt("seed", 1), arguments.GetInt("times",
            1)).Select(x => PlayAutumn(plan == "sensible" ? new DayPlanner() : null, x)).ToList();
        var figures = new Figures(Average(x => x.Fitness), Average(x => x.Sharpness), Average(x => x.Morale), Average(x => x.Points));
        if (arguments.Json) Arguments.Print(figures);
        else Console.WriteLine(figures);
        return 0;

        double Average(Func<Figures, double> figure) => Math.Round(autumns.Average(figure), 1);
    }

    private static Figures PlayAutumn(DayPlanner? planner, int seed)
    {
        Rng.Seed(seed);
        NewCareer.Begin(PVXUser.UserRole.Manager);
        var club = CompetitionManager.GetLeague(Country.England, leagueOfNewcomers)!._teams.MaxBy(x => x.GetClubRating())!;
        NewCareer.TakeJob(club);
        var (squad, figures) = (club._squadController, default(Figures));
        while (DateManager.gameDate.Year == DateManager.startYear)
        {
            NewCareer.Answer();
            // Taken before that day is planned or played; the points stay 0 until the loop ends.
            if (DateManager.gameDate is { Month: 8, Day: 15 }) figures = new(squad.GetSquadFitness(),
                squad._allPlayers.Average(x => x._matchSharpness), squad.GetSquadMorale(), 0);
            // Planning comes before PassDay, so that the plan is there when the day is played.
            planner?.PlanDay();
            NewCareer.PassDay();
        }
        return figures with { Points = club._leagueInfo.points };
    }
}
