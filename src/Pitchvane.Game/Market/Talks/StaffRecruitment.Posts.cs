using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Which posts are free for somebody, and the two short ways to a contract: at once, or through the director.</summary>
public static partial class StaffRecruitment
{
    private const int assistants = 2;

    /// <summary>With what he would be worth in each. One of the user's own looks at posts other than his.</summary>
    public static List<(StaffType Post, int Rating)> GetPostsFor(Staff member)
    {
        if (MyClub is not { } club) return [];
        var own = member._currentClub == club ? member.GetStaffRole(true) : StaffType.Max;
        return [.. (member.GetPotentialRolesForStaff() ?? []).Order().Where(IsOffered).Select(x => (x, (int)member.GetRatingForRole(x)))];

        bool IsOffered(StaffType post)
        {
            if (post == StaffType.AssistantManager2 || post == own) return false;
            var offers = StaffTransferMarket.NumOpenOffersForStaffInThisRole(post);
            if (post != StaffType.AssistantManager1) return offers == 0 && IsFree(club, post);
            return own != StaffType.AssistantManager2 && offers < assistants - GetAssistants(club);
        }
    }

    /// <summary>
    /// Somebody without a club who would do small work can be hired on the spot; null for anybody else. The signature costs what it
    /// always does.
    /// </summary>
    public static (int Wage, int Years, int ToSign)? GetQuickTerms(Staff member)
    {
        var post = member.GetStaffRole(false);
        if (member._currentClub is not null || !StaffController.IsSupportRole(post)
            || MyClub is not { } club || !IsFree(club, post)) return null;
        member.GetNewMinimumAndAgentDemands(club, post, out _, out var wage);
        var years = Rng.Next(1, 3);
        return (wage, years, club._financeController.GetSignatureCost(wage, years, Utils.GetAgent(member)));
    }

    public static void HireAtOnce(Staff member, int wage, int years)
    {
        if (MyClub is not { } club) return;
        club._staffController.Hire(member, wage, 0, years, -1, StaffType.Max);
        StaffTransferMarket.NotifyActiveOffersOfStaffMovementWhenForceHiring(member);
        PanelManager.ShowQuickHireMessage(member);
    }

    /// <summary>A coach signs nobody himself: his director names a wage, if the board lets him.</summary>
    public static void BidAsDirector(Staff member, StaffType post)
    {
        if (MyClub is not { } club) return;
        member.GetNewMinimumAndAgentDemands(club, post, out var demand, out _);
        var board = AgentTerms.Rounded(FinanceController.GetBoardRecommendWageForStaffFromClub(member, club, post));
        var wage = AgentTerms.Rounded(board <= demand ? demand * Rng.Next(0.9f, 1.1f) : demand);
        if (club._financeController.GetProjectedSurplusDeficitWithThreshold(1.12f, 1.12f) < DateManager.GetWeeksUntilEndOfSeason() * wage)
            MailManager.AddMail(member._currentClub is null ? MailType.BoardBlocksContractBudget : MailType.YourTransferBlocked,
                MailManager.GetFromMyClubAddress(), 5, 0, WantsAttention, staff: member);
        else if (StaffTransferMarket.IsPlayerBidOpen(member, out var state) && state == StaffTransferState.wagesProposed)
            PanelManager.ShowWarning(club, Texts.Get("OfferForStaffMemberPending"));
        else
            Replies.Say(club, TickerTapeEntry.TickerTapePanelType.DirectorBidMadeFreeStaff,
                carries: new DirectorsStaffBid(member, wage, post));
    }

    private static bool IsFree(Club club, StaffType post) => !Staff.IsReal(club._staffController._allStaff[(int)post]);

    private static int GetAssistants(Club club) =>
        (IsFree(club, StaffType.AssistantManager1) ? 0 : 1) + (IsFree(club, StaffType.AssistantManager2) ? 0 : 1);
}
