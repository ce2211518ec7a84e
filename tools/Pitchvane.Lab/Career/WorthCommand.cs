using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>
/// What users are worth to their clubs: the points of their first season less those of the same club in the same world without a
/// user, at clubs of all levels. The worlds are new, or as many years old as somebody asks for. It fails when somebody costs or
/// brings more than is fair, chance allowed for: a mean is still fair when no more than two standard errors lie between.
/// </summary>
internal static class WorthCommand
{
    /// <summary>So many clubs stand for all levels; each world has every second of them.</summary>
    private const int levels = 8;

    private const int standardErrors = 2;

    /// <summary>So many points somebody with this conduct may be worth to his club. Whoever does little may be lucky.</summary>
    private static readonly Dictionary<Conduct, (int Least, int? Most)> fair = new()
    {
        [Conduct.Idle] = (-8, null),
        [Conduct.Average] = (-4, null),
        [Conduct.Good] = (4, 12),
        [Conduct.Hopeless] = (-12, -4),
    };

    /// <summary>On average, with the error that chance leaves in it.</summary>
    private sealed record Worth(UserRole Role, Conduct Conduct, double Points, double Error)
    {
        public bool IsFair => Points + standardErrors * Error >= fair[Conduct].Least
            && !(Points - standardErrors * Error > fair[Conduct].Most);
    }

    public static int Run(Arguments arguments)
    {
        if (arguments.Has("part")) return PlayPart(arguments);
        var (lines, isWell) = AnotherLab.Share(["career", .. arguments.Given]);
        var seasons = lines.ConvertAll(x => JsonConvert.DeserializeObject<ClubSeason>(x)!);
        var without = seasons.Where(x => x.Conduct == Conduct.Nobody).ToDictionary(x => (x.World, x.Club), x => x.Points);
        var byUser = seasons.Where(x => x.Conduct != Conduct.Nobody).ToLookup(x => (x.Role, x.Conduct));
        var worths = byUser.OrderBy(x => x.Key)
            .Select(x => Weigh(x.Key, [.. x.Select(season => (double)season.Points - without[(season.World, season.Club)])])).ToList();
        if (arguments.Json) Arguments.Print(new { worths, seasons });
        else
        {
            Console.WriteLine($"{seasons.Count} seasons; without a user {without.Values.Average():F1} points");
            foreach (var worth in worths) Print(worth, [.. byUser[(worth.Role, worth.Conduct)]]);
        }
        return isWell && worths.TrueForAll(x => x.IsFair) ? 0 : 1;
    }

    /// <summary>A line for each season.</summary>
    private static int PlayPart(Arguments arguments)
    {
        using var data = new OwnData();
        var hasRole = Enum.TryParse<UserRole>(arguments.Get("role"), ignoreCase: true, out var wanted);
        var roles = hasRole ? [wanted] : Enum.GetValues<UserRole>();
        Conduct[] conducts = arguments.Has("idle") ? [Conduct.Idle] : [.. fair.Keys];
        var users = roles.SelectMany(x => conducts, (role, conduct) => (role, conduct))
            .Prepend((role: UserRole.Chairman, conduct: Conduct.Nobody)).ToList();
        foreach (var world in arguments.Share(Enumerable.Range(arguments.GetInt("seed", 1), arguments.GetInt("times", levels))))
        {
            ClubSeason.MakeWorld(world, arguments.GetInt("years", 0));
            foreach (var club in ClubSeason.ChooseClubs(levels).Where((_, level) => (level + world) % 2 == 0))
                foreach (var (role, conduct) in users) Arguments.Print(ClubSeason.Play(world, club, role, conduct));
        }
        return 0;
    }

    /// <summary>Each gain is one over the same club in the same world, so chance is in the gains alone.</summary>
    private static Worth Weigh((UserRole Role, Conduct Conduct) user, List<double> gains)
    {
        var mean = gains.Average();
        return new(user.Role, user.Conduct, mean,
            Math.Sqrt(gains.Sum(x => (x - mean) * (x - mean)) / Math.Max(gains.Count - 1, 1) / gains.Count));
    }

    private static void Print(Worth worth, List<ClubSeason> seasons)
    {
        var (least, most) = fair[worth.Conduct];
        var (verdict, range) = (worth.IsFair ? "fair" : "UNFAIR", most is null ? $"{least} or more" : $"{least} to {most}");
        Console.WriteLine($"{worth.Role,-9} {worth.Conduct,-9} {worth.Points,6:+0.0;-0.0} points ±{worth.Error:F1}, {verdict} ({range}); "
            + $"{seasons.Average(x => x.Place - x.Expected):+0.0;-0.0} places from what the board expects, its trust "
            + $"{seasons.Average(x => x.Trust):F0}, {seasons.Count(x => x.IsSacked)} of {seasons.Count} sacked; "
            + $"morale {seasons.Average(x => x.Morale):F0}, fitness {seasons.Average(x => x.Fitness):F0}, "
            + $"tactics known to {seasons.Average(x => x.Prepared):P1}");
    }
}
