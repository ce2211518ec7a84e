using static Pitchvane.Game.JobsScreen_Panel;

namespace Pitchvane.Game;

/// <summary>Which clubs the user is shown when he looks for one: by what he asks of a job, or by what his agent has found.</summary>
public static class JobSearch
{
    private const int mostShown = 25, page = 11, inRow = 4, rows = 3, agentsBest = 30, agentsRest = 31, fewestFound = 12, farAbove = 6;

    /// <summary>So many vacancies are no lost causes.</summary>
    internal const int FewestEasy = 3;

    /// <summary>How many come from home and from elsewhere, first of the clubs that would have him, then of those that wouldn't.</summary>
    private static readonly int[] shares = [8, 4, 8, 4];

    private static PVXUser User => DataManager.CurrentUser!;

    public static List<Club> Find(CareerModeSelection kind) => kind switch
    {
        CareerModeSelection.Standard => FillPage(User.IsNewcomer ? FindFirst() : FindVacancies()),
        CareerModeSelection.Easy => Merge(x => x.GetJobDifficulty() < 70, x => x.GetJobDifficulty()),
        CareerModeSelection.Hard => Merge(x => x.GetJobDifficulty() > 40, x => -x.GetJobDifficulty()),
        CareerModeSelection.CashStrapped => Merge(x => x._financeController.IsWeak,
            x => -x._financeController._financialHealth, x => x._financeController.GetRemainingTransferBudget(excludeWitheld: false)),
        CareerModeSelection.StrongSquad => Merge(_ => true, x => -x.GetClubRating()),
        CareerModeSelection.ErraticBoards => Merge(x => x._boardStyle == 5, _ => 0),
        CareerModeSelection.SupportiveBoards => Merge(x => x._boardStyle == 2, _ => 0),
        CareerModeSelection.HighestPaid => Merge(_ => true, x => -x.GetMonthlyWageCalc()),
        CareerModeSelection.GoodFacilities => Merge(_ => true, x => -(x.GetStadiumTier() + x.GetSeatingTier()
            + x._facilitiesLevel + x._trainingLevel + x._youthLevel + x._fitnessLevel + x._medicalLevel)),
        _ => [],
    };

    /// <summary>
    /// Whoever would have him comes first, and of those the kindest; always in the same order. The club that he has just left is last.
    /// </summary>
    public static List<Club> Sort(IEnumerable<Club> clubs) =>
    [
        .. clubs.OrderBy(User.HasManangedClubInTheLastYear).ThenByDescending(x => User.CanApplyForJob(x) && HasHisJob(x))
            .ThenByDescending(User.CanApplyForJob).ThenBy(x => x.GetJobKindness()).ThenBy(x => x.GetJobDifficulty()).ThenBy(x => x._clubID),
    ];

    /// <summary>
    /// The one that is read in full. A newcomer's is a kind one, if need be one that wouldn't pay him yet: a squad too weak for its board
    /// would cost him his job before he has learnt it.
    /// </summary>
    public static Club? FindLead(IReadOnlyList<Club> sorted) =>
        (User.IsNewcomer && !IsKind(sorted.FirstOrDefault()) ? FindKindStart(sorted) : null) ?? sorted.FirstOrDefault();

    /// <summary>Every club of a league by name.</summary>
    public static List<Club> Browse(League? league) =>
        league is null ? [] : [.. league.GetLeagueTable().OrderBy(x => x._clubName, StringComparer.CurrentCulture)];

    /// <summary>Clubs at home that are still out of reach, the nearest first.</summary>
    public static List<Club> FindLocked(IReadOnlyCollection<Club> besides, int most) =>
    [
        .. DataManager.Clubs.Where(x => x != MyClub && x._countryID == User._prefCountry && User.CanTakeJobAtThisStageOfSeason(x)
            && !User.CanApplyForJob(x) && !besides.Contains(x)).OrderByDescending(HasHisJob).ThenBy(x => x.GetClubRating())
            .Take(Math.Max(most, 0)),
    ];

    /// <summary>What an agent finds without being too particular: better clubs first, or those that need somebody most.</summary>
    public static List<Club> FindForAgent(JobWishes wishes)
    {
        var open = FindReachable().FindAll(User.CanTakeJobAtThisStageOfSeason);
        var found = open;
        if (wishes.AreAtHome)
        {
            found = open.FindAll(x => x._countryID == User._prefCountry);
            if (found.Count < fewestFound) found.AddRange(open.Except(found).Take(fewestFound - found.Count).ToList());
        }
        return wishes.AreBetter ? [.. found.Take(agentsBest)] : [.. Enumerable.Reverse(found).Take(agentsRest)];
    }

    /// <summary>
    /// The clubs that an agent can talk to, the best first: they would have the user, aren't far above him, and look for nobody by
    /// themselves.
    /// </summary>
    internal static List<Club> FindReachable()
    {
        var vacant = JobManager.GetJobs().Select(x => x?._club).ToHashSet();
        return
        [
            .. DataManager.Clubs
                .Where(x => User.CanApplyForJob(x) && User.MayApplyAt(x) && IsNear(x)
                    && x.GetClubRating() - User.MaxRatedJobYouCanApplyFor() < farAbove && !vacant.Contains(x))
                .OrderByDescending(x => x.GetClubRating()),
        ];
    }

    /// <summary>Nobody asks a man to go down by more than a division.</summary>
    internal static bool IsNear(Club club) => MyClub is null || club.GetTier(true) <= MyClub.GetTier(true) + 1;

    /// <summary>The easier half of all jobs that he could have.</summary>
    internal static HashSet<Club> FindEasy()
    {
        var open = DataManager.Clubs.FindAll(x => User.CanApplyForJob(x) && User.CanTakeJobAtThisStageOfSeason(x));
        return [.. open.OrderBy(x => x.GetJobDifficulty()).Take((open.Count + 1) / 2)];
    }

    /// <summary>
    /// Whoever begins reads the adverts of the country that he chose: kind, fair and hard ones of clubs that would have him. Another
    /// newcomer reads others; he himself finds the same ones whenever he looks. Where hardly any of them has the job that he wants, a row
    /// stays free for those out of reach that have it.
    /// </summary>
    private static List<Club> FindFirst()
    {
        var chance = new RandomSource(User._avatar);
        var open = DataManager.Clubs.FindAll(x => x._countryID == User._prefCountry && User.CanTakeJobAtThisStageOfSeason(x)
            && User.CanApplyForJob(x));
        var best = open.FindAll(HasHisJob);
        if (best.Count >= inRow) open = best;
        return
        [
            .. open.GroupBy(x => x.GetJobKindness()).SelectMany(x => Draw([.. x], x.Key == JobKindness.Kind ? inRow : inRow - 1, chance))
                .OrderBy(x => x.GetJobDifficulty()).Take(best.Count < inRow ? page - inRow : page),
        ];
    }

    private static bool IsKind(Club? club) => club?.GetJobKindness() == JobKindness.Kind;

    /// <summary>
    /// In the lowest division that has any, the one that forgives most: the smallest could go down in spite of him. Of equals it is the
    /// one that asks for least, since whoever is good for the first place can only fall.
    /// </summary>
    private static Club? FindKindStart(IEnumerable<Club> clubs) => clubs.Where(x => IsKind(x) && User.IsHeardBy(x) && HasHisJob(x))
        .MaxBy(x => (x.GetTier(true), x.GetPlacesToSpare(), x.GetExpectedFinishLowerBound()));

    /// <summary>Some clubs can be bought, and some employ a coach but no manager.</summary>
    private static bool HasHisJob(Club club) => User.userRole switch
    {
        PVXUser.UserRole.Chairman => User.CanAfford(club.GetTakoverCost()),
        PVXUser.UserRole.Director => true,
        var role => club.GetManagerRoleAtClub() == role,
    };

    private static IEnumerable<Club> Draw(List<Club> clubs, int most, RandomSource chance)
    {
        for (; most > 0 && clubs.Count > 0; most--)
        {
            var club = chance.Pick(clubs.FindAll(HasHisJob) is { Count: > 0 } best ? best : clubs);
            clubs.Remove(club);
            yield return club;
        }
    }

    /// <summary>
    /// What is left of the page shows places out of reach: a row of each sort, and where there are only two sorts more of them. One
    /// club is read in full and needs no place in a row.
    /// </summary>
    private static List<Club> FillPage(List<Club> clubs)
    {
        if (User.IsNewcomer && !IsKind(FindLead(Sort(clubs))) && FindKindStart(FindLocked(clubs, int.MaxValue)) is { } kind)
            clubs.Add(kind);
        foreach (var mostInSort in new[] { inRow, page })
            foreach (var club in FindLocked(clubs, int.MaxValue))
                if (clubs.Count < page && Sort([.. clubs, club]) is var all && FindLead(all) is var lead
                    && all.Where(x => x != lead).GroupBy(x => x.GetJobKindness()).ToList() is var sorts
                    && sorts.All(x => x.Count() <= mostInSort) && sorts.Sum(x => (x.Count() + inRow - 1) / inRow) <= rows) clubs.Add(club);
        return clubs;
    }

    private static List<Club> FindVacancies() => User.InBoardroom
        ? [.. JobManager.GetJobs().OfType<Job>().Where(x => x._expiry > 0).Select(x => x._club)]
        : ManagerVacancies.Find();

    private static List<Club> Merge(Predicate<Club> fits, Func<Club, long> order, Func<Club, long>? thenBy = null)
    {
        var groups = DataManager.Clubs.Where(x => x._currentLeague is not null && fits(x)).OrderBy(order).ThenBy(thenBy ?? (_ => 0))
            .ToLookup(x => (User.CanApplyForJob(x) ? 0 : 2) + (x._countryID == User._prefCountry ? 0 : 1));
        var queues = Enumerable.Range(0, shares.Length).Select(x => new Queue<Club>(groups[x])).ToArray();
        List<Club> merged = [];
        for (var i = 0; i < shares.Length; i++)
            for (var taken = 0; taken < shares[i] && queues[i].TryDequeue(out var club); taken++) merged.Add(club);
        while (merged.Count < mostShown - 1)
        {
            if (queues[0].TryDequeue(out var home)) merged.Add(home);
            if (Array.Find(queues, x => x != queues[0] && x.Count > 0) is not { } next) break;
            merged.Add(next.Dequeue());
        }
        return merged;
    }
}
