namespace Pitchvane.Game;

/// <summary>
/// The vacancies that a director or chairman hears of: twelve at a time, most of them in the country of his choice.
/// </summary>
public static class JobManager
{
    public const int JobCount = 12;

    private const int EXPIRY_INTERVAL = 7, fewestCandidates = 12;

    /// <summary>From how many of the best candidates a place is filled when the country of his choice has no more.</summary>
    private static readonly int[] choice = [10, 10, 20, 20, 20, 20, 20, 20, 20, 20, 12, 10];

    private static Job?[] _currentJobs = new Job?[JobCount];

    private static PVXUser? Seeker => DataManager.CurrentUser is { InBoardroom: true } user ? user : null;

    public static void HardReset() => _currentJobs = new Job?[JobCount];

    /// <summary>For the save, by their places; an empty one has no club.</summary>
    internal static List<(int Club, int DaysOpen)> Keep() => [.. _currentJobs.Select(x => (x?._club._clubID ?? -1, x?._expiry ?? 0))];

    /// <summary>After a load the user reads the adverts that he knows.</summary>
    public static void Recall()
    {
        if (DataManager.CurrentUser is not { vacancies: { Count: JobCount } kept }) return;
        for (var place = 0; place < JobCount; place++)
            _currentJobs[place] = DataManager.GetClub(kept[place].Club) is { } club ? new(club, kept[place].DaysOpen) : null;
    }

    /// <summary>Some places can be empty.</summary>
    public static Job?[] GetJobs()
    {
        if (DataManager.CurrentUser is { } user) Drop(x => !user.CanTakeJobAtThisStageOfSeason(x._club));
        if (Array.IndexOf(_currentJobs, null) >= 0) GenerateVacancies();
        return _currentJobs;
    }

    /// <summary>Where the newest vacancy stands.</summary>
    public static int GetLastJobIndex() => Array.IndexOf(_currentJobs, _currentJobs.MaxBy(x => x?._expiry));

    public static void ClearJobs() => Array.Clear(_currentJobs);

    public static void UpdateJobs()
    {
        if (Seeker is not { } user) return;
        Drop(x => --x._expiry <= 0 || x._club._clubID == user._club || !user.CanTakeJobAtThisStageOfSeason(x._club));
        if (Array.IndexOf(_currentJobs, null) >= 0) GenerateVacancies();
    }

    /// <summary>Fills the empty places. The first new vacancy stays open for eight weeks, each further one a week less.</summary>
    public static void GenerateVacancies()
    {
        if (Seeker is not { } user) return;
        Drop(x => x._club._clubID == user._club);
        var free = FindFree(user);
        List<Club> candidates =
        [
            .. free.Where(x => user.CanApplyForJob(x) && !user.HasManangedClubInTheLastYear(x)).OrderBy(x => x.GetTier(true))
                .ThenByDescending(x => x.GetClubRating()),
        ];
        if (candidates.Count < fewestCandidates)
        {
            Log.Warning("Not enough clubs to generate vacancies, grabbing all available clubs as a starting point");
            candidates = [.. free];
        }
        var preferred = FindPreferred(user, candidates, free);
        var easy = JobSearch.FindEasy();
        var expiry = Job.LongestOpen;
        for (var place = 0; place < JobCount; place++)
        {
            var (atHome, anywhere) = place < JobSearch.FewestEasy && candidates.Exists(easy.Contains)
                ? (preferred.FindAll(easy.Contains), candidates.FindAll(easy.Contains))
                : (preferred, candidates);
            var isPreferred = place < 10 && atHome.Count > 0;
            var from = isPreferred ? atHome : anywhere;
            if (from.Count == 0) continue;
            var club = from[Rng.Next(0, isPreferred ? from.Count : Math.Min(from.Count, choice[place]))];
            if (_currentJobs[place] is not null) continue;
            _currentJobs[place] = new Job(club, expiry);
            preferred.Remove(club);
            candidates.Remove(club);
            expiry -= EXPIRY_INTERVAL;
        }
    }

    /// <summary>Clubs that could look for somebody, and don't yet.</summary>
    private static List<Club> FindFree(PVXUser user)
    {
        var taken = _currentJobs.Select(x => x?._club).ToHashSet();
        return DataManager.Clubs.FindAll(x => x._clubID != user._club && !taken.Contains(x) && user.CanTakeJobAtThisStageOfSeason(x));
    }

    /// <summary>Somebody at home always has an open door, and be it the weakest club of the country.</summary>
    private static List<Club> FindPreferred(PVXUser user, List<Club> candidates, List<Club> free)
    {
        List<Club> preferred = [.. candidates.Where(IsOpen).OrderByDescending(x => x.GetClubRating())];
        if (preferred.Count == 0 && DataManager.Clubs.Where(IsOpen).MinBy(x => x.GetClubRating()) is { } weakest && free.Contains(weakest))
            preferred.Add(weakest);
        return preferred;

        bool IsOpen(Club club) => club._countryID == user._prefCountry
            && user.CanTakeJobAtThisStageOfSeason(club) && !user.HasManangedClubInTheLastYear(club);
    }

    private static void Drop(Predicate<Job> isGone)
    {
        for (var i = 0; i < JobCount; i++)
            if (_currentJobs[i] is { } job && isGone(job)) _currentJobs[i] = null;
    }
}
