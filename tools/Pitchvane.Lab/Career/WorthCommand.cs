using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>
/// What users are worth to their clubs: the points of their seasons less those of the same club in the same world without a user, at
/// clubs of all levels. Later seasons count where both play in the same division, since in another one points are worth something else.
/// The worlds are new, or as many years old as somebody asks for. It fails when a mean isn't fair, so it wants enough seasons for chance
/// to be small.
/// </summary>
internal static class WorthCommand
{
    /// <summary>So many clubs stand for all levels; each world has every second of them.</summary>
    private const int levels = 8;

    /// <summary>
    /// So far from what his board expects may somebody end who does what his staff advises. Below a first division his rivals come to
    /// their matches less rested, which is worth some two of these places.
    /// </summary>
    private const int mostPlaces = 4;

    /// <summary>So many standard errors may lie between a mean and its bound before chance no longer explains it.</summary>
    private const int standardErrors = 2;

    /// <summary>In so many seasons a board has seen enough of somebody who can't do it.</summary>
    private const int patience = 3;

    /// <summary>A lucky season deceives a board now and then: after those so many of them may still be there.</summary>
    private const double mostLasting = 0.1;

    /// <summary>So many points may somebody be worth to his club in his first season. Whoever does little may be lucky.</summary>
    private static readonly Dictionary<Conduct, (int Least, int? Most)> fair = new()
    {
        [Conduct.Idle] = (-8, null),
        [Conduct.Average] = (-4, null),
        [Conduct.Good] = (4, 15),
        [Conduct.Hopeless] = (-15, -4),
    };

    /// <summary>Seasons of one kind of user, on average, with the error that chance leaves in it.</summary>
    private sealed record Worth(UserRole Role, Conduct Conduct, int Season, double Points, double Error, double Places,
        double PlacesError)
    {
        /// <summary>
        /// What is wrong with it beyond what chance explains, if anything. Good users are compared with the average ones.
        /// </summary>
        public IEnumerable<string> FindFaults(IReadOnlyCollection<Worth> all)
        {
            var (least, most) = fair[Conduct];
            var (chance, chanceInPlaces) = (standardErrors * Error, standardErrors * PlacesError);
            if (Season == 1 || Conduct == Conduct.Idle)
            {
                if (Points + chance < least) yield return $"{least} at least";
                if (Points - chance > most) yield return $"{most} at most";
            }
            if (Conduct == Conduct.Average && Math.Abs(Places) - chanceInPlaces > mostPlaces) yield return $"{mostPlaces} places at most";
            if (Conduct == Conduct.Good && all.FirstOrDefault(x => (x.Role, x.Conduct, x.Season) == (Role, Conduct.Average, Season))
                is { } advised && advised.Points > Points + chance) yield return "less than by advice";
        }
    }

    public static int Run(Arguments arguments)
    {
        if (arguments.Has("part")) return PlayPart(arguments);
        var (lines, isWell) = AnotherLab.Share(["career", .. arguments.Given]);
        var seasons = lines.ConvertAll(x => JsonConvert.DeserializeObject<ClubSeason>(x)!);
        var without = seasons.Where(x => x.Conduct == Conduct.Nobody).ToLookup(x => (x.World, x.Club, x.Season, x.Tier));
        var byUser = seasons.Where(x => x.Conduct != Conduct.Nobody).ToLookup(x => (x.Role, x.Conduct, x.Season));
        var worths = byUser.OrderBy(x => x.Key)
            .Select(x => Weigh([.. x], [.. from his in x
                let others = without[(his.World, his.Club, his.Season, his.Tier)]
                where others.Any()
                select his.Points - others.Average(x => x.Points)])).ToList();
        var lasting = FindLasting(seasons);
        var isBlind = lasting.Count > mostLasting * seasons.Count(x => IsJudged(x) && x.Season == 1);
        var faults = worths.SelectMany(x => x.FindFaults(worths)).Count() + (isBlind ? 1 : 0);
        if (arguments.Json) Arguments.Print(new { worths, seasons });
        else
        {
            Console.WriteLine($"{seasons.Count} seasons; without a user {without.SelectMany(x => x).Average(x => x.Points):F1} points");
            foreach (var worth in worths) Print(worth, worths, [.. byUser[(worth.Role, worth.Conduct, worth.Season)]]);
            foreach (var he in lasting)
                Console.WriteLine($"{(isBlind ? "UNFAIR: a" : "A")} hopeless {he.Role} keeps his job at {he.Club}, world {he.World}");
        }
        return isWell && faults == 0 ? 0 : 1;
    }

    /// <summary>Those who can't do it and are still there.</summary>
    private static List<ClubSeason> FindLasting(List<ClubSeason> seasons) =>
        seasons.FindAll(x => IsJudged(x) && x is { Season: patience, IsSacked: false });

    /// <summary>A chairman dismisses nobody but others.</summary>
    private static bool IsJudged(ClubSeason season) => season is { Conduct: Conduct.Hopeless, Role: not UserRole.Chairman };

    /// <summary>A line for each season.</summary>
    private static int PlayPart(Arguments arguments)
    {
        using var data = new OwnData();
        var hasRole = Enum.TryParse<UserRole>(arguments.Get("role"), ignoreCase: true, out var wanted);
        var roles = hasRole ? [wanted] : Enum.GetValues<UserRole>();
        Conduct[] conducts = arguments.Has("idle") ? [Conduct.Idle]
            : Enum.TryParse<Conduct>(arguments.Get("skill"), ignoreCase: true, out var only) ? [only] : [.. fair.Keys];
        var users = roles.SelectMany(x => conducts, (role, conduct) => (role, conduct)).ToList();
        var seasons = arguments.GetInt("season", 1);
        foreach (var world in arguments.Share(Enumerable.Range(arguments.GetInt("seed", 1), arguments.GetInt("times", levels))))
        {
            ClubSeason.MakeWorld(world, arguments.GetInt("years", 0));
            var clubs = ClubSeason.ChooseClubs(levels).Where((_, level) => (level + world) % 2 == 0).ToList();
            foreach (var club in clubs)
            {
                // All of them are seen each time, so that chance hardly moves what everybody is compared with.
                foreach (var season in ClubSeason.Play(world, clubs, UserRole.Chairman, Conduct.Nobody, seasons)) Arguments.Print(season);
                foreach (var season in users.SelectMany(x => ClubSeason.Play(world, [club], x.role, x.conduct, seasons)))
                    Arguments.Print(season);
            }
        }
        return 0;
    }

    /// <summary>Each gain is one over the same club in the same world, so chance is in the gains alone.</summary>
    private static Worth Weigh(List<ClubSeason> seasons, List<double> gains)
    {
        var places = seasons.ConvertAll(x => (double)x.Place - x.Expected);
        return new(seasons[0].Role, seasons[0].Conduct, seasons[0].Season, gains.DefaultIfEmpty().Average(), GetError(gains),
            places.Average(), GetError(places));
    }

    private static double GetError(List<double> values)
    {
        var mean = values.DefaultIfEmpty().Average();
        return Math.Sqrt(values.Sum(x => (x - mean) * (x - mean)) / Math.Max(values.Count - 1, 1) / Math.Max(values.Count, 1));
    }

    private static void Print(Worth worth, List<Worth> all, List<ClubSeason> seasons)
    {
        var faults = string.Join(", ", worth.FindFaults(all));
        var verdict = faults.Length == 0 ? "fair" : $"UNFAIR ({faults})";
        Console.WriteLine($"{worth.Role,-9} {worth.Conduct,-9} season {worth.Season} {worth.Points,6:+0.0;-0.0} points ±{worth.Error:F1}, "
            + $"{verdict}; {worth.Places:+0.0;-0.0} places ±{worth.PlacesError:F1} from what the board expects, its trust "
            + $"{seasons.Average(x => x.Trust):F0}, {seasons.Count(x => x.IsSacked)} of {seasons.Count} sacked; "
            + $"morale {seasons.Average(x => x.Morale):F0}, fitness {seasons.Average(x => x.Fitness):F0}, "
            + $"tactics known to {seasons.Average(x => x.Prepared):P1}");
    }
}
