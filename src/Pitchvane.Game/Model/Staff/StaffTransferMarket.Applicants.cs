/*
 * Walks the market's requests role by role, ages those of clubs other than the user's and, from
 * the fourth pass on, looks for applicants. One pool of people serves the whole pass and is rated
 * afresh for each role that needs it. FillShortlist narrows the pool for one club, then
 * FindApplicants draws from the shortlist in order: the best free agent, compatriots, people of
 * the region, then anybody at random. The shortlist and the ratings are shared static buffers, so
 * passes must not overlap.
 */
namespace Pitchvane.Game;

/// <summary>The daily pass that finds applicants for the searches of the computer's clubs.</summary>
public static partial class StaffTransferMarket
{
    /// <summary>
    /// The best free agent, three compatriots and two from the region make six at most, so a
    /// request that starts empty leaves at least four places to the random draw.
    /// </summary>
    private const int ApplicantCount = 10;
    private const int MatchingNationalityApplicants = 3;
    private const int MatchingRegionApplicants = 2;
    private const int DaysToFirstApplicants = 4;
    private const int MostRejectees = 20;

    // Reused by every pass: it looks at thousands of people for hundreds of clubs.
    private static readonly List<Staff> shortlist = [];
    /// <summary>
    /// Runs parallel to the pool: entry i is the rating of pool[i] for the role rated last.
    /// </summary>
    private static float[] poolRatings = [];

    public static void ProcessSearches()
    {
        // Fetched at the first request that is due, so a pass with none due never builds the pool.
        List<Staff>? pool = null;
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (!StaffController.IsKeyRole(role) || SearchRequests[(int)role] is not { Count: > 0 } requests) continue;
            var rated = false;
            // Runs backwards so that RemoveAt does not make the loop skip the next request.
            for (var i = requests.Count - 1; i >= 0; i--)
            {
                var request = requests[i];
                if (request._stage == TransferStage.AwaitingDeletion)
                {
                    requests.RemoveAt(i);
                    continue;
                }
                // The club is left out of the JSON, so a request read back has just the id; the
                // reference is restored from it here.
                request._requestee ??= DataManager.GetClub(request._requesteeID);
                // Skipped before the counters, so a paused request or one of the user's club does
                // not age.
                if (!request._active || request._requestee == null || request._requestee == MyClub) continue;
                request._searchDuration++;
                request._totalDays++;
                // A new request counts 1, 2 and 3 without a search and gets its first on the
                // fourth pass.
                if (request._searchDuration < DaysToFirstApplicants) continue;

                pool ??= GetBasePoolForSearchRequests();
                // Once per role is enough, as its requests share the ratings; the next role
                // overwrites them.
                if (!rated) RatePool(pool, role);
                rated = true;
                FindApplicants(request, role, pool);
            }
        }
    }

    private static void RatePool(List<Staff> pool, StaffType role)
    {
        // The array grows but never shrinks, so entries from pool.Count onwards may be left over
        // from a larger pool and must not be read.
        if (poolRatings.Length < pool.Count) poolRatings = new float[pool.Count];
        for (var i = 0; i < pool.Count; i++) poolRatings[i] = pool[i].GetRatingForRole(role);
    }

    private static void FindApplicants(StaffSearchRequest request, StaffType role, List<Staff> pool)
    {
        var club = request._requestee!;
        shortlist.Clear();
        if (FillShortlist(request, role, pool) is { } bestFree)
        {
            // Added without going through Take, because FillShortlist has already checked free
            // agents with IsRuledOut.
            request._applicants.Add(new StaffKeyPair(bestFree));
            // Otherwise the later draws could add the same person again.
            shortlist.Remove(bestFree);
        }
        var region = Utils.GetRegionFromCountry(club._countryID);
        TakeNeighbours(request, MatchingNationalityApplicants, x => x == club._countryID);
        // Compatriots are excluded because some may be left over: of five, three are taken above,
        // and the other two must not use up the region's places. They can still be drawn at
        // random.
        TakeNeighbours(request, MatchingRegionApplicants, x => x != club._countryID && Utils.GetRegionFromCountry(x) == region);
        while (request._applicants.Count < ApplicantCount && shortlist.Count > 0) Take(request, Rng.Next(0, shortlist.Count));

        if (request._applicants.Count == 0)
        {
            // The request stays active and waits four more passes; _totalDays keeps running, so a
            // second search comes at day 8.
            request._searchDuration = 0;
        }
        else
        {
            // Inactive requests are skipped by ProcessSearches, so the applicants found here are
            // not added to on the next pass.
            request._active = false;
            request._stage = TransferStage.ApplicantsFound;
        }
        // At 21 names the list is emptied, so those people may apply again from the next search
        // on; this one has already used the full list.
        if (request._rejectees.Count > MostRejectees) request._rejectees.Clear();
    }

    /// <summary>Lists who is good enough but not too good; returns the best of those without a job.</summary>
    private static Staff? FillShortlist(StaffSearchRequest request, StaffType role, List<Staff> pool)
    {
        var club = request._requestee!;
        GetSearchRequestMinMaxRating(request, out var min, out var max);
        var clubRating = club.GetClubRating();
        var attractiveness = club.GetClubAttractiveness();
        Staff? best = null;
        var bestRating = 0;
        for (var i = 0; i < pool.Count; i++)
        {
            var rating = poolRatings[i];
            // The wider bound lets free agents rate up to 2 above max. With a band of 60 to 70, a
            // free agent of 71.5 goes on, while an employed person of 71.5 is dropped by the check
            // below.
            if (rating < min || rating > max + 2) continue;
            var staff = pool[i];
            var isFree = staff._clubID == Club.FREE_AGENT;
            // Free agents are checked for refusal now, since one of them is returned as the best;
            // employed people are checked later, in Take.
            if (isFree ? IsRuledOut(request, staff) : rating > max) continue;
            if (!IsSuitable(staff, role, request, clubRating, attractiveness)) continue;
            shortlist.Add(staff);
            // An equal rating replaces the current best when the random draw is 1, so pool order
            // does not settle ties alone.
            if (isFree && (best == null || rating > bestRating || (rating == bestRating && Rng.Next(0, 2) == 1)))
                (best, bestRating) = (staff, (int)rating);
        }
        return best;
    }

    private static void TakeNeighbours(StaffSearchRequest request, int most, Predicate<Country> isNear)
    {
        // The index moves on only past people who are not near. Take removes the entry in either
        // case, so the next person slides into the same index.
        for (int i = 0, taken = 0; i < shortlist.Count && taken < most;)
        {
            if (!isNear(shortlist[i]._countryID)) i++;
            else if (Take(request, i)) taken++;
        }
    }

    /// <summary>Moves somebody from the shortlist to the applicants, or off it when the club has done with him.</summary>
    private static bool Take(StaffSearchRequest request, int index)
    {
        // The person leaves the shortlist before the check, so the random loop gets shorter even
        // on a refusal and must end.
        var staff = shortlist[index];
        shortlist.RemoveAt(index);
        if (IsRuledOut(request, staff)) return false;
        request._applicants.Add(new StaffKeyPair(staff));
        return true;
    }

    /// <summary>
    /// Covers those whose last club was this one as well as those already turned down; emptying
    /// _rejectees does not bring back the former.
    /// </summary>
    private static bool IsRuledOut(StaffSearchRequest request, Staff staff) =>
        staff._lastClub == request._requesteeID || request._rejectees.Contains(staff._staffID);
}
