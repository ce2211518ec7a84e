namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    private const int HighestRequestID = 1_000_000;
    private const int daysRequiredForDrasticRecruitment = 60;

    public static void AddSearchRequest(StaffSearchRequest request)
    {
        request._requestID = IDIter++;
        if (IDIter > HighestRequestID) IDIter = 0;
        request._stage = TransferStage.Searching;
        (SearchRequests[(int)request._type] ??= []).Add(request);
    }

    public static StaffSearchRequest? DoesRequestExistForClub(Club myClub, StaffType staffType)
    {
        if (staffType >= StaffType.Max || SearchRequests[(int)staffType] is not { } requests) return null;
        for (var i = requests.Count - 1; i >= 0; i--)
        {
            if (requests[i]._requesteeID == myClub._clubID) return requests[i];
        }
        return null;
    }

    public static void RemoveSearchRequest(StaffSearchRequest request)
    {
        request._stage = TransferStage.AwaitingDeletion;
        SearchRequests[(int)request._type]?.Remove(request);
    }

    public static void ClearSearchRequests()
    {
        foreach (var requests in SearchRequests) requests?.Clear();
    }

    /// <summary>The ratings that a search looks at; the longer it lasts, the lower they go.</summary>
    public static void GetSearchRequestMinMaxRating(StaffSearchRequest searchRequest, out float min, out float max)
    {
        var club = searchRequest._requestee!;
        float rating = club.GetClubRating();
        var decline = Math.Min(searchRequest._totalDays * 0.5f * 0.005f, 0.2f);
        if (IsDrastic(searchRequest))
        {
            min = Math.Max(decline * (rating - 12), 46);
            max = Math.Max(decline * (rating - 5), 56);
            return;
        }
        min = Math.Max(Math.Max((1 - decline) * rating, rating - 5), 46);
        max = Math.Max(Math.Max((1.05f - decline) * club.GetClubAttractiveness(), (1.06f - decline) * rating), 53);
    }

    /// <summary>Free managers and coaches, and those who have been at their club for half a year.</summary>
    public static List<Staff> GetBasePoolForSearchRequests() =>
        DataManager._managersOrdered.FindAll(x => x.IsFreeAgent || x.GetTimeInJob() >= 181);

    /// <summary>He would come, and the club can pay him.</summary>
    private static bool IsSuitable(in Candidate candidate, StaffType role, StaffSearchRequest request, float clubAttractiveness)
    {
        var club = request._requestee!;
        return (candidate.IsFree || !IsDrastic(request))
            && candidate.Role.Answer(club.GetClubRating(), clubAttractiveness) == Staff.ManagementRoleResponse.Accept
            && candidate.LowestWage <= club._staffController.GetWageOffer(candidate.Role.Rating, role);
    }

    /// <summary>A computer's club that has searched in vain for so long takes anybody without a job.</summary>
    private static bool IsDrastic(StaffSearchRequest request) =>
        request._totalDays > daysRequiredForDrasticRecruitment && request._requestee != MyClub;

    /// <summary>Somebody for a role, with what doesn't depend on the club that asks.</summary>
    private readonly struct Candidate
    {
        public readonly Staff Staff;
        public readonly Staff.RoleView Role;
        public readonly bool IsFree;

        /// <summary>What a club must be ready to pay. Who has more than a year to go leaves only for much more.</summary>
        public readonly float LowestWage;

        public Candidate(Staff staff, StaffType role)
        {
            Staff = staff;
            Role = staff.ViewRole(role);
            IsFree = staff.IsFreeAgent;
            LowestWage = staff.GetMinimumWage();
            if (!IsFree)
                LowestWage = Math.Max(LowestWage, staff._wage / (staff.GetRemainingContractMonths() > 12 ? 0.7f : 1));
        }
    }
}
