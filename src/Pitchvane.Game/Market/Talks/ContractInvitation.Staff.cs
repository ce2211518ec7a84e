namespace Pitchvane.Game;

/// <summary>The user's own staff, about the post they hold or another one.</summary>
public static partial class ContractInvitation
{
    /// <summary>False when somebody has said why not, or when a coach has been sent to his director.</summary>
    public static bool IsAccepted(Staff member)
    {
        if (!HasClubsBlessing(member)) return false;
        var agent = Utils.GetAgent(member);
        var isPaidFor = DataManager.CurrentUser!.HasPaidToApproachPlayerStaff(member._staffID);
        if (!isPaidFor && !member._retiring && !member.IsStaffMemberAtractedToNewContract())
            PanelManager.ShowWarning(agent, Texts.Get("ThankYouClientNotInterestedNewChallenge"));
        else if (!isPaidFor && (member._retiring || member.IsPastContractDeadline()))
            PanelManager.ShowWarning(agent, Texts.Get("ThankYouClientNotInterestedWillLeave"), member, offeringNewRole: false);
        else if (member.GetRemainingContractMonths() > monthsBeforeRenewal)
            PanelManager.ShowWarning(agent, Texts.Get("ThankYouClientNotInterestedYearsLeft"));
        else if (DataManager.CurrentUser!.userRole == PVXUser.UserRole.Coach)
            PanelManager.ShowTickerTapeMessage(MyClub, TickerTapeEntry.TickerTapePanelType.ExtendStaffDealAsCoach,
                "Back", null, -1, member);
        else return true;
        return false;
    }

    /// <summary>Whether he wants to hear of another post at all.</summary>
    public static bool IsOpenToNewPost(Staff member)
    {
        if (!HasClubsBlessing(member)) return false;
        if (DataManager.CurrentUser!.HasPaidToApproachPlayerStaff(member._staffID)
            || (member.IsStaffMemberAtractedToNewContract() && !member._retiring && !member.IsPastContractDeadline())
            || !StaffRecruitment.GetPostsFor(member).Exists(x => IsWorthTaking(member, x.Post))) return true; // he'll turn each down
        PanelManager.ShowWarning(Utils.GetAgent(member), Texts.Get("ThanksForInterestClientLeaveEndOfDeal"), member, offeringNewRole: true);
        return false;
    }

    /// <summary>Nobody changes for a post that is less than his own.</summary>
    public static bool WouldTake(Staff member, StaffType post)
    {
        if (IsWorthTaking(member, post)) return true;
        PanelManager.ShowWarning(Utils.GetAgent(member), Texts.Get("StaffRejectsOfferLowRep"));
        return false;
    }

    private static bool IsWorthTaking(Staff member, StaffType post) => member.GetStaffRoleChangeValue(post) >= 0;

    private static bool HasClubsBlessing(Staff member)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is null || member._currentClub != club) return false;
        var isNeeded = StaffTransferMarket.IsIntegralStaffRole(member.GetStaffRole(true));
        if ((DateManager.IsOutOfSeason() ? Texts.Get("NoTransactions") : BoardVeto.OfSpending(isNeeded)) is not { } veto) return true;
        PanelManager.ShowWarning(club, veto);
        return false;
    }
}
