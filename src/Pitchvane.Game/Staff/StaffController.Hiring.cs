using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>Without them there is no football.</summary>
    private static readonly StaffType[] keyPosts =
        [StaffType.Manager, StaffType.HeadCoach, StaffType.AcademyManager, StaffType.AssistantManager1];

    /// <summary>
    /// Puts a staff member into a slot, out of his old club's if he has one. <see cref="StaffType.Max"/> keeps his role;
    /// a signing-on fee below 1 means the usual one. Whoever held the slot is free to go.
    /// </summary>
    public void Hire(Staff hiree, int wage, int fee, int term, int withAlternateSigningOnFee, StaffType intoRole)
    {
        var from = hiree._currentClub;
        var agent = Utils.GetAgent(hiree);
        if (intoRole == StaffType.Max) intoRole = hiree._position;
        if (from == null) Finance.ReleaseWitheldTransferFunds(fee); // his club has let him go meanwhile
        else
        {
            Finance.PayTransferFee(from, fee, agent, true);
            from._staffController.Leave(hiree, false, false, false, joinsOtherClub: true);
        }
        hiree.SetStaffRole(intoRole);
        hiree.SetClub(_parentClub);
        _allStaff[(int)intoRole]?.SetClub(null);
        _allStaff[(int)intoRole] = hiree;

        var today = DateManager.gameDate;
        hiree._wage = Math.Max(wage, Staff.minStaffWage);
        hiree.SetContract(today, new DateTime(today.Year + term, 6, 30));
        Finance.PayForSignature(wage, term, agent, withAlternateSigningOnFee, fromOtherClub: from != null);

        CloseSearches(intoRole);
        if (IsMyClub) OnMyClubHired(hiree);
        StaffTransferMarket.AddToGlobalTransferHistory(hiree, today, from, _parentClub, term);
        if (IsInMyLeague(_parentClub) || IsInMyLeague(from))
        {
            var kind = intoRole == StaffType.Manager
                ? SocialMediaNewsEntry.EntryType.NewsBarManagerAppointed
                : SocialMediaNewsEntry.EntryType.NewsBarStaffAppointed;
            SocialMediaNews.NewMessage(new(kind, _parentClub, staff: hiree) { Post = (intoRole, term) });
        }
        _parentClub.UpdateStaffRating();
    }

    /// <summary>Moves one of the club's own to another slot.</summary>
    public void ChangeStaffRole(Staff staff, StaffType newRole)
    {
        if (staff._currentClub != _parentClub || newRole is < 0 or >= StaffType.Max) return;
        var old = staff.GetStaffRole(true);
        if (old == newRole) return;
        _allStaff[(int)newRole]?.SetClub(null);
        _allStaff[(int)old] = null;
        _allStaff[(int)newRole] = staff;
        staff.SetStaffRole(newRole);
        if (ShouldHireCaretaker(old)) _allStaff[(int)old] = CreateCaretaker(old);
        if (IsMyClub) ClearApplications(newRole);
        if (IsMyClub && old == StaffType.Manager) EndInterim();
        else if (Staff.IsAssistantRole(old)) RestoreInterimManagerIfAsked();
        if (IsMyClub && IsSupportRole(old) && GenerateApplicantsForSupportStaffRole(old, true, 6)
            && !(old == StaffType.CommercialManager && DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach))
            PanelManager.ShowTickerTapeMessage(_parentClub, TickerTapePanelType.SupportStaffApplicants,
                null, "ButtonOkay", -1, new Post(old));
        _parentClub.UpdateStaffRating();
    }

    /// <summary>The first specialists of a newly founded club.</summary>
    public void HireFirstStaffForAnyClubMode()
    {
        StaffType[] roles = [StaffType.Physiotherapist, StaffType.AcademyManager, StaffType.HeadScout, StaffType.SportsScientist];
        foreach (var role in roles)
        {
            var candidates = StaffTransferMarket.GetPotentialStaffForRole(_parentClub, role, true, true, false, false);
            if (candidates.Count == 0) continue;
            var hiree = candidates[Rng.Next(0, candidates.Count)];
            hiree.GetNewMinimumAndAgentDemands(_parentClub, role, out _, out var wage);
            Hire(hiree, wage, 0, AgentTerms.GetRandomAgentTerm(hiree), -1, role);
        }
    }

    public void ForceHireManagerIfPositionVacant()
    {
        if (!Staff.IsReal(_allStaff[(int)StaffType.Manager])) ForceHire(FindFreeStaff(StaffType.Manager), StaffType.Manager);
    }

    /// <summary>One assistant is enough. Where nobody free suits the club, the one nearest in rating comes.</summary>
    public void FillKeyPosts()
    {
        foreach (var role in keyPosts)
        {
            var holder = role == StaffType.AssistantManager1 ? GetAssistantManager() : _allStaff[(int)role];
            if (!Staff.IsReal(holder)) ForceHire(FindFreeStaff(role) ?? FindNearestFreeStaff(role), role);
        }
    }

    private Staff? FindFreeStaff(StaffType role) =>
        StaffTransferMarket.FindNextBestStaffMemberForClub(_parentClub, role, null, false) is { IsFreeAgent: true } found ? found : null;

    private Staff? FindNearestFreeStaff(StaffType role)
    {
        var rating = _parentClub.GetClubRating();
        return DataManager.Staffs.Where(x => x.IsFreeAgent).MinBy(x => Math.Abs(x.GetRatingForRole(role) - rating));
    }

    private void ForceHire(Staff? hiree, StaffType role)
    {
        if (hiree == null) return;
        hiree.GetNewMinimumAndAgentDemands(_parentClub, role, out _, out var wage);
        Hire(hiree, wage, 0, AgentTerms.GetRandomAgentTerm(hiree), -1, role);
        StaffTransferMarket.NotifyActiveOffersOfStaffMovementWhenForceHiring(hiree);
    }

    private static bool IsInMyLeague(Club? club) => club?._currentLeague != null && club._currentLeague == MyClub?._currentLeague;

    /// <summary>Ends the searches that a hire answers. One real assistant can be enough.</summary>
    private void CloseSearches(StaffType role)
    {
        if (FindSearch(role) is { } answered)
        {
            _currentSearches.Remove(answered);
            StaffTransferMarket.RemoveSearchRequest(answered);
        }
        if (!Staff.IsAssistantRole(role)
            || (IsMyClub && DataManager.CurrentUser?._managerHireConditions < PVXUser.ManagerControl.ReleaseStaff))
            return;
        var other = role == StaffType.AssistantManager1 ? StaffType.AssistantManager2 : StaffType.AssistantManager1;
        if (!Staff.IsReal(_allStaff[(int)other]) || FindSearch(other) is not { } needless) return;
        needless._stage = TransferStage.AwaitingDeletion;
        _currentSearches.Remove(needless);
    }
}
