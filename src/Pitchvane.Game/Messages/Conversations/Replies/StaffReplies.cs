using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Staff who are to go, and staff who go by themselves.</summary>
internal static class StaffReplies
{
    /// <summary>What board and fans hold against a user who lets his manager go over money.</summary>
    private const float blame = 40;

    public static readonly Reply[] Rows =
    [
        new(ManagerStaffNotWanted, ManagerStaffNotWanted2) { Does = DismissUnwanted, Decline = KeepUnwanted },
        new(ManagerDemandsStaffTermination) { Does = DismissUnwanted, Decline = RefuseDemand },
        new(ManagerThreatensQuitStaffTermination) { Does = DismissUnwanted, Decline = CallHisBluff },
        new(ManagerResignsStaffTermination) { Does = talk => ResignInPublic(talk.GetMsgStaff()) },
        new(ManagerQuitsInterference, ManagerQuitsNoInvestmentAndBehindTarget, CoachResigns, ManagerQuitsNoStaff)
            { Does = talk => Resign(talk.GetMsgStaff()) },
        new(ManagerNotInPlace) { Answers = talk => [Ends("UI_FindSomebody", StaffTransferMarket.FindManager), Ends(talk.Yes)] },
        new(ManagerResignsUnhappy) { Does = _ => Resign(StaffAt(StaffType.Manager)) },
        new(ManagerContractExpireWontRenew) { Does = _ => LeaveAtTheEnd(StaffAt(StaffType.Manager)) },
        new(ManagerWantsImprovedDeal) { Does = RaiseWage, Decline = RefuseRaise },
        new(ManagerQuitThreatInterference) { Does = _ => Talk.User.userMessageData.ManagerQuitThreatInterferenceIssued = true },
    ];

    /// <summary>Whoever works somewhere else by now has nothing to resign from.</summary>
    public static void Resign(Staff? member, bool retiring = false)
    {
        if (Talk.IsOurs(member)) MyClub!._staffController.Fire(member, severance: false, retiring, firedByBoard: false);
    }

    private static void ResignInPublic(Staff? manager)
    {
        if (!Talk.IsOurs(manager)) return;
        Resign(manager);
        Newspaper.ClearNewspaperHeadline(NewsPaperHeadline.Managerleaves); // one page tells of it
        Print(NewsPaperHeadline.ManagerResigns, new(manager!, MyClub));
    }

    private static void LeaveAtTheEnd(Staff? manager)
    {
        if (Staff.IsReal(manager)) Resign(manager, manager.RetirementRoll());
    }

    private static void DismissUnwanted(TickerTapeEntry talk)
    {
        if (talk.AboutStaff is not { } unwanted || !Talk.IsOurs(unwanted)) return;
        var role = unwanted.GetStaffRole(true);
        StaffDismissal.CarryOut(unwanted, severance: true);
        if (Talk.User.InBoardroom) StaffTransferMarket.LetManagerReplace(unwanted, role);
    }

    /// <summary>A manager with a will of his own insists on his own people.</summary>
    private static void KeepUnwanted(TickerTapeEntry talk)
    {
        if (talk.AboutStaff is { } member && talk.GetMsgStaff()?._personality > Staff.Flexible
            && member.GetStaffRole(true) is StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.HeadCoach)
            Say(talk.Voice, ManagerDemandsStaffTermination, "Refuse", "Accept", carries: member);
        else Say(talk.Voice, ManagerStaffTerminationRejected);
    }

    /// <summary>Over somebody much worse than himself he puts his own post at stake.</summary>
    private static void RefuseDemand(TickerTapeEntry talk)
    {
        if (talk.AboutStaff is not { _currentClub: { } club } member) return;
        if (member.GetRating() < talk.GetMsgStaff()?.GetRating() - 4)
        {
            Say(talk.Voice, ManagerThreatensQuitStaffTermination, "Refuse", "AGREE", carries: member);
            return;
        }
        MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, -30);
        Say(talk.Voice, ManagerFuriousWithNoStaffTermination);
    }

    private static void CallHisBluff(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff() is not { } manager) return;
        TickerTapeList.RemoveEntriesFromStaff(manager);
        Say(manager, ManagerResignsStaffTermination);
    }

    private static void RaiseWage(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff() is { } member) member._wage = Amount.Of(talk);
    }

    private static void RefuseRaise(TickerTapeEntry talk)
    {
        if (!Talk.IsOurs(talk.GetMsgStaff())) return;
        ResignInPublic(talk.GetMsgStaff());
        MoraleManager.UpdateBoardConfidenceInYou(-blame);
        MoraleManager.UpdateFansConfidenceInYou(-blame);
    }
}
