namespace Pitchvane.Game;

/// <summary>The club's own open searches: opening them, and choosing among the applicants that the market found.</summary>
public sealed partial class StaffController
{
    private const int LowestScore = -10_000;

    public void ProcessStaffActions(bool myClub)
    {
        if (myClub) ProcessSearchRequestsForMyClub();
        else ProcessSearchRequests();
    }

    public void ProcessSearchRequests()
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (!IsKeyRole(role) || Staff.IsReal(_allStaff[(int)role]) || FindSearch(role) != null
                || !ContinueSearchRequestForStaffAtClub(role, _parentClub))
                continue;
            OpenSearch(role);
        }
        for (var i = _currentSearches.Count - 1; i >= 0; i--)
        {
            var request = _currentSearches[i];
            if (request._stage == TransferStage.AwaitingDeletion) _currentSearches.RemoveAt(i);
            else if (request._stage == TransferStage.ApplicantsFound && request._applicants.Count > 0) ChooseApplicant(request);
        }
    }

    /// <summary>The wage with which the club goes after somebody.</summary>
    public int GetWageOffer(Staff forStaff, StaffType forRole) => GetWageOffer(forStaff.GetRatingForRole(forRole), forRole);

    internal int GetWageOffer(float rating, StaffType forRole)
    {
        var ahead = Math.Max((int)rating - _parentClub.GetClubRating(), -4);
        return (int)((0.07f + 0.003f * ahead) * Finance._wageBudget / weeksInYear * Staff.GetWageModifier(forRole));
    }

    public bool AddSearchRequest(StaffSearchRequest request)
    {
        if (FindSearch(request._type) != null) return false;
        _currentSearches.Add(request);
        return true;
    }

    public void ClearSearchRequests(bool removeFromMarket)
    {
        if (removeFromMarket)
        {
            foreach (var request in _currentSearches) StaffTransferMarket.RemoveSearchRequest(request);
        }
        _currentSearches.Clear();
    }

    /// <summary>Manager, head coach and academy manager are always needed; the others when the club is well enough off.</summary>
    private static bool ContinueSearchRequestForStaffAtClub(StaffType role, Club forClub)
    {
        if (role is StaffType.Manager or StaffType.HeadCoach or StaffType.AcademyManager) return true;
        if (!IsKeyRole(role) || DateManager.gameDate is { Month: 6, Day: <= 21 }) return false;
        var strain = 6 * forClub._financeController._financialHealth + 4 * forClub.GetTier(true);
        return role switch
        {
            StaffType.AssistantManager1 => strain < 24 || !Staff.IsReal(forClub._staffController.GetAssistantManager()),
            StaffType.AssistantManager2 => strain < 24,
            _ => strain < 30,
        };
    }

    private StaffSearchRequest? FindSearch(StaffType role)
    {
        foreach (var request in _currentSearches)
        {
            if (request._type == role) return request;
        }
        return null;
    }

    private void OpenSearch(StaffType role)
    {
        var request = new StaffSearchRequest
        {
            _active = true,
            _requestee = _parentClub,
            _requesteeID = _parentClub._clubID,
            _type = role,
        };
        StaffTransferMarket.AddSearchRequest(request);
        _currentSearches.Add(request);
    }

    private void ChooseApplicant(StaffSearchRequest request)
    {
        if (!IsMyClub) BriefCaretaker(); // others may have come since his last match
        // The longer the search, the more the club pays.
        var urgency = 1 + Math.Min(0.015f * request._totalDays, 2);
        var rejected = request._rejectees.Count;
        Staff? best = null;
        var bestScore = LowestScore;
        foreach (var applicant in request._applicants)
        {
            if (applicant._staff is not { } staff) continue;
            if (ScoreApplicant(staff, request._type, urgency, rejected) is not { } score)
            {
                request._rejectees.Add(staff._staffID);
            }
            else if (score > bestScore)
            {
                (best, bestScore) = (staff, score);
            }
        }
        request._applicants.Clear();
        if (best == null) request.SearchAgain();
        else if (OfferPost(best, request, urgency)) request._stage = TransferStage.OfferMade;
        else request.SearchAgainWithout(best);
    }

    /// <summary>How well an applicant suits the club; null when it can't pay him.</summary>
    private int? ScoreApplicant(Staff staff, StaffType role, float urgency, int rejected)
    {
        var score = staff._countryID == _parentClub._countryID ? _parentClub.GetTier(true) : 0;
        if (role == StaffType.Manager) score += staff._preferredPlaystyle == _parentClub._playingStyle ? 1 : 0;
        else if (_allStaff[0]?._preferredPlaystyle == staff._preferredPlaystyle) score += 2;

        var wage = GetWageOffer(staff, role);
        if (staff.GetMinimumWage() > wage) return null;
        var left = Finance.GetRemainingWageBudget(true) - wage + (_allStaff[(int)role]?._wage ?? 0);
        if (left > 0) score += 2;
        else score -= (int)(left / Math.Max((float)Finance.GetWeeklyWageBudget(), 1) / -0.02f) + 4;

        var rating = staff.GetRatingForRole(role);
        var clubRating = _parentClub.GetClubRating();
        if (staff.IsFreeAgent)
        {
            score += Math.Min(rejected + 2, 7);
        }
        else
        {
            var price = (staff.GetRemainingContract() + 10) * (int)(((rating - clubRating) * 0.05f + 1) * staff._wage) / 4;
            var affordable = Math.Max(Finance.GetRemainingTransferBudget(true), 24 * Finance.GetAverageWage());
            if ((int)(urgency * price) > affordable) return null;
            score -= (int)(urgency * wage) < staff._wage ? 11 : 1;
        }
        var ahead = (int)rating - clubRating;
        return score + (ahead < 1 ? 2 * ahead - 1 : ahead + 1);
    }

    /// <summary>False when his club doesn't even listen.</summary>
    private bool OfferPost(Staff staff, StaffSearchRequest request, float urgency)
    {
        var wage = GetWageOffer(staff, request._type);
        var fee = 0;
        if (!staff.IsFreeAgent)
        {
            var ahead = Math.Max((int)staff.GetRatingForRole(request._type) - _parentClub.GetClubRating(), -20);
            var weeks = Math.Min(staff.GetRemainingContract(), 104) + 10;
            fee = Math.Max(5 * wage, weeks * (int)((ahead * 0.05f + 1) * wage) / 4);
        }
        return StaffTransferMarket.FileClubOffer(staff, _parentClub, request, request._type, (int)(urgency * wage),
            (int)(urgency * fee));
    }
}
