using static Pitchvane.Game.Replies;
using static Pitchvane.Game.Staff.ClubApproachResponse;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>How somebody else's staff, or nobody's, join the user's club: the club names a price, he a post, his agent the terms.</summary>
public static partial class StaffRecruitment
{
    private const int weak = 75;

    private static bool IsChairman => Talk.User.userRole == PVXUser.UserRole.Chairman;

    private static bool IsCoach => Talk.User.userRole == PVXUser.UserRole.Coach;

    /// <summary>He need not ask anybody: his club has agreed a price, or he has none.</summary>
    public static bool IsFreeToTalk(Staff member) => member._currentClub is null || StaffTransferMarket.HasHadBidAccepted(member);

    /// <summary>Somebody far below the manager, whom he only takes as a favour. A user who manages himself needn't be asked.</summary>
    public static bool IsWeakSigning(Staff member) =>
        MyClub is { } club && member._currentClub != club
        && club.GetStaffMember(StaffType.Manager) is { IsYourself: false } manager && Staff.IsReal(manager)
        && member.GetRating() <= weak && member.GetRating() + 10 < manager.GetRating();

    /// <summary>True when a post can be talked about, or the price with his club; otherwise somebody has said why not.</summary>
    public static bool IsWelcome(Staff member)
    {
        if (MyClub is not { } club) return false;
        var isPaidFor = Talk.User.HasPaidToApproachPlayerStaff(member._staffID);
        var agent = Utils.GetAgent(member);
        var isSupport = StaffController.IsSupportRole(member.GetStaffRole(true));
        if (GetClubsObjection(member, club) is { } objection) PanelManager.ShowWarning(club, objection);
        else if (!isPaidFor && StaffController.IsKeyRole(member.GetStaffRole(true)) && IsWeakSigning(member))
            PanelManager.ShowWarning(club.GetStaffMember(StaffType.Manager), Texts.Get("ManagerNoHire"), member, offeringNewRole: false);
        else if (!isSupport && TransferMarket.HasReachedMaxDailyOffers())
            PanelManager.ShowWarning(club, Texts.Get("NoMoreOffersCanBeMadeToday"));
        else if (!isSupport && !isPaidFor && Utils.HasAgentLostConfidenceInYou(member))
            PanelManager.ShowWarning(agent, Texts.Get("AgentBusy"));
        else if (member._currentClub is null) return true;
        else if (StaffTransferMarket.IsPlayerBidOpen(member, out var state))
        {
            if (state == StaffTransferState.feeAccepted) return true;
            PanelManager.ShowWarning(club, Texts.Get("OfferForStaffMemberPending"));
        }
        else if (StaffTransferMarket.GetNumPlayerBids(member) >= TransferMarket.MostBids)
            PanelManager.ShowWarning(agent, Texts.Get("NotAcceptingOffersFromYouAtThisTime"));
        else if (WouldComeInVain(member, club)) PanelManager.ShowWarning(club, Texts.Get("U23ManagerFinanceInsufficient"));
        else if (member.GetCompensationValue(club, out _) == Staff.StaffCompensationResponse.RejectOffer)
            Say(member._currentClub, StaffApproachDeclined, carries: member);
        else return true;
        return false;
    }

    /// <summary>True when only the terms are left to talk about; otherwise he, his agent or the director has the word.</summary>
    public static bool IsInterested(Staff member, StaffType post)
    {
        if (MyClub is not { } club) return false;
        var agent = Utils.GetAgent(member);
        var answer = member.GetApproachResponsForRole(club, post);
        if (!CanPayFor(post, club)) PanelManager.ShowWarning(club, Texts.Get("U23ManagerFinanceInsufficient"));
        else if (answer == NotInterested && member._currentClub is null && member._lastClub == club._clubID)
            PanelManager.ShowWarning(agent, Texts.Get("NoWayBackToClub"));
        else if (answer == NotInterested && member._currentClub is null) Say(agent, NoInterestInJoiningClubOfYourSize);
        else if (answer == NotInterested) Say(agent, StaffMemberNotInterested);
        else if (answer == Persuadable && IsCoach)
            Say(club, DirectorPlayerNeedsPersuading, "No Thanks", "BtnYes", carries: new Persuasion(member, post));
        else if (answer == Persuadable) Say(agent, ThanksPersuade, "ButtonOkay", "Persuade", carries: new Persuasion(member, post));
        else if (post == StaffType.Manager) Interview(member, club);
        else return true;
        return false;
    }

    /// <summary>An under-23 manager wants a second team.</summary>
    private static bool CanPayFor(StaffType post, Club club) =>
        post != StaffType.U23Manager || IsChairman || !club._financeController.IsWeak;

    /// <summary>Nobody buys somebody out who would come for no other post than one that the club can't pay.</summary>
    private static bool WouldComeInVain(Staff member, Club club) =>
        GetPostsFor(member).FindAll(x => member.GetApproachResponsForRole(club, x.Post) != NotInterested) is { Count: > 0 } posts
        && posts.TrueForAll(x => !CanPayFor(x.Post, club));

    private static string? GetClubsObjection(Staff member, Club club)
    {
        if (BoardVeto.OfSpending(StaffTransferMarket.IsIntegralStaffRole(member.GetStaffRole(true))) is { } veto) return veto;
        var free = (member.GetPotentialRolesForStaff() ?? []).Where(x => IsFree(club, x)).ToList();
        if (free.Count == 0) return Texts.Get("NoRolesAvailable");
        return free.Where(x => x != StaffType.AssistantManager2).Sum(StaffTransferMarket.NumOpenOffersForStaffInThisRole) < free.Count
            ? null
            : Texts.Get("MadeOfferForThisRoleAlready", StaffController.GetStaffRoleString(member.GetStaffType()));
    }

    /// <summary>The less the club has to offer a manager, the more he wants to decide himself. If he agrees, his terms come next.</summary>
    private static void Interview(Staff manager, Club club)
    {
        var appeal = club.GetClubRating() - (int)manager.GetRatingForRole(StaffType.Manager) - manager._personality;
        var score = Math.Clamp(appeal + (manager._currentClub is null ? 7 : 5),
            (int)PVXUser.ManagerControl.TeamSelection, (int)PVXUser.ManagerControl.None);
        if (score == (int)PVXUser.ManagerControl.None)
        {
            Say(manager, ManagerIntInterested, carries: new ManagersDemand((PVXUser.ManagerControl)score));
            return;
        }
        Say(manager, ManagerIntSummary, "Decline", "AGREE", delay: 0, carries: new ManagersDemand((PVXUser.ManagerControl)score));
    }
}
