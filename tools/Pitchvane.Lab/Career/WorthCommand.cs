using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>
/// What users are worth to their clubs: the points of a season with them less those of the same club without a user, at clubs of
/// all levels. It fails when somebody costs or brings more than is fair.
/// </summary>
internal static class WorthCommand
{
    private const int clubs = 8;

    /// <summary>So many points somebody with this conduct may be worth to his club.</summary>
    private static readonly Dictionary<Conduct, (int Least, int Most)> fair = new()
    {
        [Conduct.Idle] = (-8, 4),
        [Conduct.Average] = (-4, 8),
        [Conduct.Good] = (4, 12),
        [Conduct.Hopeless] = (-99, -4),
    };

    /// <summary>On average, with the error that chance leaves in it.</summary>
    private sealed record Worth(UserRole Role, Conduct Conduct, double Points, double Error)
    {
        public bool IsFair => Points + 2 * Error >= fair[Conduct].Least && Points - 2 * Error <= fair[Conduct].Most;
    }

    public static int Run(Arguments arguments)
    {
        if (arguments.Has("part")) return PlayPart(arguments);
        var (lines, isWell) = AnotherLab.Share(["career", .. arguments.Given]);
        var seasons = lines.ConvertAll(x => JsonConvert.DeserializeObject<ClubSeason>(x)!);
        var without = seasons.Where(x => x.Conduct == Conduct.Nobody).GroupBy(x => x.Club)
            .ToDictionary(x => x.Key, x => x.Average(season => season.Points));
        var byUser = seasons.Where(x => x.Conduct != Conduct.Nobody).ToLookup(x => (x.Role, x.Conduct));
        var worths = byUser.OrderBy(x => x.Key)
            .Select(x => Weigh(x.Key, [.. x.Select(season => season.Points - without[season.Club])])).ToList();
        if (arguments.Json) Arguments.Print(new { without, worths, seasons });
        else
        {
            Console.WriteLine($"{seasons.Count} seasons. Without a user:");
            foreach (var (club, points) in without) Console.WriteLine($"{club,-22} {points,5:F1} points");
            foreach (var worth in worths) Print(worth, [.. byUser[(worth.Role, worth.Conduct)]]);
        }
        return isWell && worths.TrueForAll(x => x.IsFair) ? 0 : 1;
    }

    /// <summary>A line for each season.</summary>
    private static int PlayPart(Arguments arguments)
    {
        using var data = new OwnData();
        var names = arguments.Get("club") is { } name ? [name] : ClubSeason.ChooseClubs(clubs);
        var hasRole = Enum.TryParse<UserRole>(arguments.Get("role"), ignoreCase: true, out var wanted);
        var roles = hasRole ? [wanted] : Enum.GetValues<UserRole>();
        Conduct[] conducts = arguments.Has("idle") ? [Conduct.Idle] : [.. fair.Keys];
        var users = roles.SelectMany(x => conducts, (role, conduct) => (role, conduct))
            .Prepend((role: UserRole.Chairman, conduct: Conduct.Nobody));
        var work = from seed in Enumerable.Range(arguments.GetInt("seed", 1), arguments.GetInt("times", 1))
                   from club in names
                   from user in users
                   select (club, user, seed);
        foreach (var (club, user, seed) in arguments.Share(work)) Arguments.Print(ClubSeason.Play(club, user.role, user.conduct, seed));
        return 0;
    }

    /// <summary>As many seasons were played without him.</summary>
    private static Worth Weigh((UserRole Role, Conduct Conduct) user, List<double> gains)
    {
        var mean = gains.Average();
        return new(user.Role, user.Conduct, mean, Math.Sqrt(2 * gains.Average(x => (x - mean) * (x - mean)) / gains.Count));
    }

    private static void Print(Worth worth, List<ClubSeason> seasons)
    {
        var (least, most) = fair[worth.Conduct];
        Console.WriteLine($"{worth.Role,-9} {worth.Conduct,-9} {worth.Points,6:+0.0;-0.0} points ±{worth.Error:F1}"
            + $"{(worth.IsFair ? "" : $", UNFAIR: {least} to {most} would be fair")}; morale {seasons.Average(x => x.Morale):F0}, "
            + $"fitness {seasons.Average(x => x.Fitness):F0}, tactics known to {seasons.Average(x => x.Prepared):P1}");
    }
}
