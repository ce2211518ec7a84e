namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    private const int EnoughCandidates = 4;

    /// <summary>Who could fill a role at a club. The net is cast wider while too few are in it.</summary>
    /// <param name="underManager">Whose man he would be, if not the present manager's.</param>
    public static List<Staff> GetPotentialStaffForRole(Club forClub, StaffType staffType, bool interestedOnly,
        bool freeAgentsOnly, bool forceHireForMyClub, bool restrictByFacilities, Staff? underManager = null)
    {
        var appeal = forClub.GetManagerAttractivenessRating();
        float lowest = appeal - 0.1f * appeal, highest = appeal + 0.05f * appeal;
        if (forceHireForMyClub)
        {
            var rating = forClub.GetClubRating();
            lowest = Math.Min(lowest, rating - 0.12f * rating);
            highest = Math.Min(highest, rating - 0.06f * rating);
        }
        lowest = Math.Max(lowest, 50);
        highest = Math.Max(highest, 50);

        var result = new List<Staff>();
        var needsManagersStyle = staffType is StaffType.AssistantManager1 or StaffType.HeadCoach or StaffType.AcademyManager
            or StaffType.AssistantManager2;
        if (needsManagersStyle && (underManager ?? forClub.GetStaffMember(StaffType.Manager)) is { } manager)
            result = Find(manager._preferredPlaystyle);
        if (result.Count < EnoughCandidates) result = Find(null);
        if (result.Count < EnoughCandidates && (needsManagersStyle || !forceHireForMyClub))
        {
            lowest = appeal - 0.2f * appeal;
            result = Find(null);
        }
        return forClub == MyClub ? OrderByDesire(result, staffType) : result;

        List<Staff> Find(sbyte? playStyle) => FilterPotentialStaffForRole(staffType, DataManager.Staffs.FindAll(x =>
            (freeAgentsOnly ? x.IsFreeAgent : !x.IsRetired && x._clubID != forClub._clubID)
            && x._lastClub != forClub._clubID && (playStyle == null || x._preferredPlaystyle == playStyle)
            && IsWithin(x.GetRatingForRole(staffType), lowest, highest)), forClub, interestedOnly, restrictByFacilities);
    }

    public static List<Staff> FilterPotentialStaffForRole(StaffType role, List<Staff> staffPool, Club forClub,
        bool interestedOnly, bool restrictByFacilities)
    {
        Staff.ClubApproachResponse? wanted = interestedOnly ? Staff.ClubApproachResponse.Interested
            : forClub == MyClub ? Staff.ClubApproachResponse.Persuadable
            : null;
        return staffPool.FindAll(x => (wanted == null || x.GetApproachResponsForRole(forClub, role) == wanted)
            && (!restrictByFacilities || x.AreFacilitiesGoodEnoughForStaff(forClub)));
    }

    /// <summary>How far he is from what a club looks for: the lower, the better.</summary>
    public static int GetStaffSuitability(Staff staffMember, Club? forClub, StaffType forRole, Staff? underManager = null)
    {
        if (forClub == null) return 0;
        var score = Math.Abs(forClub.GetManagerAttractivenessRating() - (int)staffMember.GetRatingForRole(forRole));
        if ((underManager ?? forClub.GetStaffMember(StaffType.Manager)) is { } manager)
        {
            if (staffMember._preferredPlaystyle != manager._preferredPlaystyle) score += 2;
            if (staffMember._countryID != manager._countryID) score++;
        }
        if (staffMember._currentClub != null) score++;
        if (staffMember.IsDesiredRole(forRole, false)) score += 3;
        else if (staffMember.IsDesiredRole(forRole, true)) score -= 3;

        var finance = forClub._financeController;
        if (staffMember.GetCompensationValue(forClub, out var price) == Staff.StaffCompensationResponse.AcceptOffer
            && price - finance.GetRemainingTransferBudget(true) is var missing and > 0 && finance._transferBudget != 0)
            score += 100 * (missing / finance._transferBudget);
        return score;
    }

    public static Staff? FindNextBestStaffMemberForClub(Club? forClub, StaffType staffType, List<int>? rejectees,
        bool forceHireForMyClub, Staff? underManager = null)
    {
        if (forClub == null) return null;
        var mine = forClub == MyClub;
        var candidates = GetPotentialStaffForRole(forClub, staffType, mine, !mine, forceHireForMyClub, mine, underManager);
        var appeal = forClub.GetManagerAttractivenessRating();
        var isChoosy = mine && staffType != StaffType.Manager && !forceHireForMyClub;
        Staff? best = null;
        var bestScore = int.MaxValue;
        foreach (var staff in candidates)
        {
            var rating = staff.GetRatingForRole(staffType);
            if (isChoosy && rating + 10 < appeal && staff.GetRating() <= 75) continue;
            if (staff._currentClub != null && GetAffordableWage(forClub, rating, staffType) * 1.2f < staff._wage) continue;
            if (rejectees?.Contains(staff._staffID) == true) continue;
            var score = GetStaffSuitability(staff, forClub, staffType, underManager);
            if (score < bestScore) (best, bestScore) = (staff, score);
        }
        return best;
    }

    /// <summary>The name that the papers drop for a manager's job: rather a surprise than the obvious man.</summary>
    public static Staff? FindRumouredManagerForRole(Club forManagerOfClub)
    {
        var rating = forManagerOfClub.GetClubRating();
        float lowest = rating - 0.1f * rating, highest = 0.05f * rating + rating;
        Staff? named = null;
        var highestScore = -1;
        foreach (var staff in DataManager.Staffs)
        {
            if (staff.IsRetired || staff.GetStaffRole(true) != StaffType.Manager || staff._clubID == forManagerOfClub._clubID
                || staff._lastClub == forManagerOfClub._clubID)
                continue;
            var ability = staff.GetRatingForRole(StaffType.Manager);
            if (!IsWithin(ability, lowest, highest)) continue;
            var score = Math.Abs(rating - (int)ability);
            if (staff._currentClub != null) score += staff._currentClub._countryID == forManagerOfClub._countryID ? 2 : 4;
            if (staff._preferredPlaystyle != forManagerOfClub._playingStyle) score += 2;
            if (score <= highestScore) continue;
            if (staff.GetApproachResponsForRole(forManagerOfClub, StaffType.Manager) != Staff.ClubApproachResponse.Interested) continue;
            (named, highestScore) = (staff, score);
        }
        return named;
    }

    private static bool IsWithin(float rating, float lowest, float highest) => rating >= (int)lowest && rating <= (int)highest;

    private static int GetAffordableWage(Club club, float rating, StaffType role)
    {
        var share = (rating - club.GetClubRating()) * 0.0025f + 0.05f;
        return (int)(share * club._financeController._wageBudget / weeksInYear * Staff.GetWageModifier(role));
    }

    /// <summary>Those who want the role most first; second choices only while there are few.</summary>
    private static List<Staff> OrderByDesire(List<Staff> staff, StaffType role)
    {
        var ordered = staff.FindAll(x => x.IsDesiredRole(role, false));
        if (ordered.Count > 9) return ordered;
        ordered.AddRange(staff.FindAll(x => !x.IsDesiredRole(role, false) && x.IsDesiredRole(role, true)));
        return ordered;
    }
}
