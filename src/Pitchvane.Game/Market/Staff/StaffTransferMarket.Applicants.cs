using System.Collections;
using System.Runtime.InteropServices;

namespace Pitchvane.Game;

/// <summary>The daily pass that finds applicants for the searches of the computer's clubs.</summary>
public static partial class StaffTransferMarket
{
    private const int ApplicantCount = 10;
    private const int MatchingNationalityApplicants = 3;
    private const int MatchingRegionApplicants = 2;
    private const int DaysToFirstApplicants = 4;
    private const int MostRejectees = 20;

    // Reused by every pass: it looks at thousands of people for hundreds of clubs.
    private static readonly List<Staff> shortlist = [];
    private static readonly List<Candidate> pool = [];

    public static void ProcessSearches() => LongWork.Finish(LookForApplicants());

    public static IEnumerator LookForApplicants()
    {
        List<Staff>? people = null;
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (!StaffController.IsKeyRole(role) || SearchRequests[(int)role] is not { Count: > 0 } requests) continue;
            if (role == StaffType.AssistantManager2 && IsAssistantMissing()) continue;
            var asked = false;
            for (var i = requests.Count - 1; i >= 0; i--)
            {
                var request = requests[i];
                if (request._stage == TransferStage.AwaitingDeletion)
                {
                    requests.RemoveAt(i);
                    continue;
                }
                request._requestee ??= DataManager.GetClub(request._requesteeID);
                if (!request._active || request._requestee == null || request._requestee == MyClub) continue;
                request._searchDuration++;
                request._totalDays++;
                if (request._searchDuration < DaysToFirstApplicants) continue;

                if (!asked) FillPool(people ??= GetBasePoolForSearchRequests(), role);
                asked = true;
                FindApplicants(request, role);
            }
            yield return null;
        }
    }

    /// <summary>Nobody is hired as a second assistant while clubs have none at all: there are not enough.</summary>
    private static bool IsAssistantMissing() => SearchRequests[(int)StaffType.AssistantManager1]?
        .Exists(x => x._requestee is { } club && !Staff.IsReal(club._staffController.GetAssistantManager())) == true;

    private static void FillPool(List<Staff> people, StaffType role)
    {
        pool.Clear();
        foreach (var staff in people) pool.Add(new Candidate(staff, role));
    }

    private static void FindApplicants(StaffSearchRequest request, StaffType role)
    {
        var club = request._requestee!;
        shortlist.Clear();
        if (FillShortlist(request, role) is { } bestFree)
        {
            request._applicants.Add(new StaffKeyPair(bestFree));
            shortlist.Remove(bestFree);
        }
        var region = Utils.GetRegionFromCountry(club._countryID);
        TakeNeighbours(request, MatchingNationalityApplicants, x => x == club._countryID);
        TakeNeighbours(request, MatchingRegionApplicants, x => x != club._countryID && Utils.GetRegionFromCountry(x) == region);
        while (request._applicants.Count < ApplicantCount && shortlist.Count > 0) Take(request, Rng.Next(0, shortlist.Count));

        if (request._applicants.Count == 0)
        {
            request._searchDuration = 0;
        }
        else
        {
            request._active = false;
            request._stage = TransferStage.ApplicantsFound;
        }
        if (request._rejectees.Count > MostRejectees) request._rejectees.Clear();
    }

    /// <summary>Lists who is good enough but not too good; returns the best of those without a job.</summary>
    private static Staff? FillShortlist(StaffSearchRequest request, StaffType role)
    {
        GetSearchRequestMinMaxRating(request, out var min, out var max);
        var attractiveness = request._requestee!.GetClubAttractiveness();
        Staff? best = null;
        var bestRating = 0;
        foreach (ref readonly var candidate in CollectionsMarshal.AsSpan(pool))
        {
            var rating = candidate.Role.Rating;
            if (rating < min || rating > (candidate.IsFree ? max + 2 : max)) continue;
            var staff = candidate.Staff;
            if (candidate.IsFree && IsRuledOut(request, staff)) continue;
            if (!IsSuitable(candidate, role, request, attractiveness)) continue;
            shortlist.Add(staff);
            if (candidate.IsFree && (best == null || rating > bestRating || (rating == bestRating && Rng.Next(0, 2) == 1)))
                (best, bestRating) = (staff, (int)rating);
        }
        return best;
    }

    private static void TakeNeighbours(StaffSearchRequest request, int most, Predicate<Country> isNear)
    {
        for (int i = 0, taken = 0; i < shortlist.Count && taken < most;)
        {
            if (!isNear(shortlist[i]._countryID)) i++;
            else if (Take(request, i)) taken++;
        }
    }

    /// <summary>Moves somebody from the shortlist to the applicants, or off it when the club has done with him.</summary>
    private static bool Take(StaffSearchRequest request, int index)
    {
        var staff = shortlist[index];
        shortlist.RemoveAt(index);
        if (IsRuledOut(request, staff)) return false;
        request._applicants.Add(new StaffKeyPair(staff));
        return true;
    }

    private static bool IsRuledOut(StaffSearchRequest request, Staff staff) =>
        staff._lastClub == request._requesteeID || request._rejectees.Contains(staff._staffID);
}
