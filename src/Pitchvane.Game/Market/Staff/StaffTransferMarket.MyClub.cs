using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>
/// The searches of the user's club: the manager appoints or recommends, and the board steps in when the user waits too long.
/// </summary>
public static partial class StaffTransferMarket
{
    private const float MoraleWithoutManager = -5;

    public static void ProcessSearchesForMyClub()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return;
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (!StaffController.IsKeyRole(role) || SearchRequests[(int)role] is not { Count: > 0 } requests
                || NumOpenOffersForStaffInThisRole(role) > 0)
                continue;
            for (var i = requests.Count - 1; i >= 0; i--)
            {
                // A hire may shorten the list.
                if (i >= requests.Count) continue;
                var request = requests[i];
                if (!request._active || request._requesteeID != club._clubID || !ProcessMySearch(club, user, request)) continue;
                if (i < requests.Count && requests[i] == request) request._searchDuration++;
            }
        }
    }

    /// <summary>True when the day counts as one of waiting.</summary>
    private static bool ProcessMySearch(Club club, PVXUser user, StaffSearchRequest request)
    {
        var role = request._type;
        var days = request._searchDuration;
        if (role == StaffType.Manager)
        {
            if (user.userRole != PVXUser.UserRole.Chairman) return !IsForcedDay(request, 14) || !ForceHire(club, user, request);
            WarnChairman(club, days);
            return true;
        }

        var manager = club.GetStaffMember(StaffType.Manager);
        if (!Staff.IsReal(manager)) return false;
        if (user._managerHireConditions <= PVXUser.ManagerControl.HireMajorStaff)
        {
            AppointByManager(club, manager, role, request._rejectees);
            return false;
        }
        if (role is not (StaffType.AssistantManager1 or StaffType.HeadCoach or StaffType.AcademyManager)) return true;
        if (IsForcedDay(request, 12)) return !ForceHire(club, user, request);
        if (days is 1 or 7 && user.InBoardroom) Recommend(club, manager, request);
        return true;
    }

    /// <summary>A chairman without a manager leaves it to the club to find one.</summary>
    public static void FindManager()
    {
        if (MyClub is { } club && DataManager.CurrentUser is { } user && DoesRequestExistForClub(club, StaffType.Manager) is { } request)
            ForceHire(club, user, request);
    }

    /// <summary>Nobody fills this post over the user's head.</summary>
    public static void LeaveToUser(StaffType role)
    {
        if (MyClub is { } club && DoesRequestExistForClub(club, role) is { } request) request._isLeftToUser = true;
    }

    /// <summary>
    /// The best specialist who wants the job and would come, unless the user is in talks with somebody. A club that is nearly broke saves
    /// his wage.
    /// </summary>
    public static void ChooseApplicant(StaffType role)
    {
        if (IsHoliday || MyClub is not { _financeController._financialHealth: < FinanceController.VeryPoor } club
            || NumOpenOffersForStaffInThisRole(role) > 0) return;
        var best = DataManager.Staffs.Where(x => x._position == role && x.IsFreeAgent
            && x.GetApproachResponsForRole(club, role) == Staff.ClubApproachResponse.Interested).MaxBy(x => x.GetRating());
        if (best is not null) FillPost(club, best, role);
    }

    /// <summary>Nobody is hired over the user's head in June and the first week of July.</summary>
    private static bool IsHoliday => DateManager.gameDate is { Month: 6 } or { Month: 7, Day: <= 7 };

    private static bool IsForcedDay(StaffSearchRequest request, int patience)
    {
        var days = request._searchDuration;
        return !request._isLeftToUser && !IsHoliday && (days == patience || (days > patience && days % 3 == 0));
    }

    private static void WarnChairman(Club club, int days)
    {
        if (days < 1 || days % 14 != 0) return;
        if (days % 42 == 0)
        {
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NoManagerHired);
        }
        else if (days % 28 == 0 && FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID))
        {
            if (club._squadController.GetCaptain() is not { } captain) return;
            PanelManager.ShowTickerTapeMessage(captain, TickerTapePanelType.ManagerNotInPlacePlayer, null,
                "ButtonOkay");
        }
        else
        {
            PanelManager.ShowTickerTapeMessage(club, TickerTapePanelType.ManagerNotInPlace, null, "UI_ChooseMyself");
        }
        MoraleManager.AdjustAllStaffMoraleByPercentage(club, MoraleWithoutManager);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, MoraleWithoutManager);
        MoraleManager.UpdateFansConfidenceInYou(MoraleWithoutManager);
    }

    /// <summary>A manager who has had somebody dismissed knows whom he wants instead. If nobody would come, the post is open.</summary>
    public static void LetManagerReplace(Staff dismissed, StaffType role)
    {
        if (MyClub is { } club && club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager)
            AppointByManager(club, manager, role, [dismissed._staffID]);
    }

    private static void AppointByManager(Club club, Staff manager, StaffType role, List<int> rejectees)
    {
        if (FindNextBestStaffMemberForClub(club, role, rejectees, false) is not { } hiree) return;
        var term = Math.Max((int)MathF.Round(manager.GetRemainingContractMonths() / 12f), 1);
        HireAtOnce(club, hiree, role, term, out _, out var fee);
        MailManager.AddMail(fee >= 1 ? MailType.StaffTransferComplete : MailType.NewContractOfferConfirmed,
            MailManager.GetFromMyClubAddress(), 5, 1, Done, staff: hiree);
    }

    /// <summary>Somebody as good as any club would take; if none of them would come, whoever does.</summary>
    private static bool ForceHire(Club club, PVXUser user, StaffSearchRequest request)
    {
        if ((FindNextBestStaffMemberForClub(club, request._type, request._rejectees, forceHireForMyClub: false)
            ?? FindNextBestStaffMemberForClub(club, request._type, request._rejectees, forceHireForMyClub: true)) is not { } hiree)
            return false;
        if (request._type == StaffType.Manager) user.managerInterviewConditions = PVXUser.ManagerControl.None;
        FillPost(club, hiree, request._type);
        return true;
    }

    private static void FillPost(Club club, Staff hiree, StaffType role)
    {
        HireAtOnce(club, hiree, role, AgentTerms.GetRandomAgentTerm(hiree), out var wage, out var fee);
        MailManager.AddMail(MailType.ManagerForceHire, MailManager.GetFromMyClubAddress(), 7, 0, Done, staff: hiree,
            club: club, carries: new StaffBid(fee, wage));
    }

    private static void HireAtOnce(Club club, Staff hiree, StaffType role, int term, out int wage, out int fee)
    {
        hiree.GetNewMinimumAndAgentDemands(club, role, out _, out wage);
        fee = hiree.GetFee(club);
        club._financeController.WitholdTransferFunds(fee);
        club._staffController.Hire(hiree, wage, fee, term, -1, role);
        NotifyActiveOffersOfStaffMovementWhenForceHiring(hiree);
    }

    private static void Recommend(Club club, Staff manager, StaffSearchRequest request)
    {
        if (FindNextBestStaffMemberForClub(club, request._type, request._rejectees, false) is not { } candidate) return;
        MailManager.AddMail(MailType.ManagerStaffRecommend, manager._name, 14, 0, Done, staff: candidate, club: club,
            carries: new Post(request._type));
        request._rejectees.Add(candidate._staffID);
    }
}
