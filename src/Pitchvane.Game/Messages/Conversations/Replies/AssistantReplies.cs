using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>An assistant who could take the manager's place, for a time or for good, and one who has had enough.</summary>
internal static class AssistantReplies
{
    private const float raiseForStaying = 1.5f;

    public static readonly Reply[] Rows =
    [
        new(MakeAssistantManagerPromotionPermenant)
        {
            Does = _ => AskToStay(StaffType.Manager),
            Decline = _ => MyClub?._staffController.RestoreManagerToAssistantManager(),
        },
        new(PromoteAssistantManagerToManagerAllSeason)
        {
            Answers = talk =>
            [
                Ends("PermanentManager", () => AskToStay(Post.Of(talk))),
                new("InterimManager", () => PromoteForNow(Post.Of(talk)))
                {
                    Note = AgentTerms.SayPrice(MyClub?._staffController.GetPriceOfPromotion(Post.Of(talk)) ?? default),
                },
            ],
        },
        new(AssistantManPromoteOfferYes)
            { Accept = talk => PromoteForGood(talk.GetMsgStaff(), AssistantsAnswer.Of(talk)), Decline = DeclineHisTerms },
        new(AssistantManPromoteNo) { Does = talk => LeaveIfOffered(talk) },
        new(AssistantResigns) { Answers = talk => AnswerResignation(talk.GetMsgStaff()) },
    ];

    private static void AskToStay(StaffType post, bool hasResigned = false) =>
        MyClub?._staffController.AskToMakeAssistantManagerPromotionPermanent(hasResigned, post);

    private static Outcome PromoteForNow(StaffType post)
    {
        if (MyClub is not { } club) return Outcome.Settled;
        club._staffController.PromoteAssistantManagerToManager(post);
        if (club.GetStaffMember(StaffType.Manager) is { } manager) Print(NewsPaperHeadline.InterimManager, manager);
        return Outcome.To(Destination.StaffRoom);
    }

    private static Outcome PromoteForGood(Staff? assistant, AssistantsAnswer terms)
    {
        if (!Talk.IsOurs(assistant)) return Outcome.Settled;
        var (staff, post) = (MyClub!._staffController, assistant!.GetStaffRole(true));
        var isInterim = Talk.User.userMessageData.PromotedAssistantManagerToManager;
        if (!isInterim && !Staff.IsAssistantRole(post)) return Outcome.Settled;
        if (!isInterim) staff.PromoteAssistantManagerToManager(post, forGood: true);
        staff.MakeAssistantManagerPromotionPermanent(post, terms.Wage, terms.Years);
        return Outcome.To(Destination.StaffRoom);
    }

    private static void DeclineHisTerms(TickerTapeEntry talk)
    {
        if (!LeaveIfOffered(talk)) Say(MyClub, MakeAssistantManagerPromotionPermenant, "Decline", "AGREE");
    }

    /// <summary>He had handed in his resignation before they talked of promotion.</summary>
    private static bool LeaveIfOffered(TickerTapeEntry talk)
    {
        if (!AssistantsAnswer.Of(talk).HasResigned) return false;
        StaffReplies.Resign(talk.GetMsgStaff());
        return true;
    }

    /// <summary>While nobody manages the team, he can be asked to.</summary>
    private static Answer?[] AnswerResignation(Staff? assistant) =>
    [
        Ends("Acceptresignation", () => StaffReplies.Resign(assistant)),
        Staff.IsReal(StaffAt(StaffType.Manager)) ? null : Ends("OfferManager", () => OfferManagersPost(assistant)),
        Ends("OfferImprovedContract", () => RaiseWage(assistant)) with
        {
            Note = assistant is null ? default : AgentTerms.SayPrice(assistant.GetPriceOfSigning(GetRaisedWage(assistant), 1)),
        },
    ];

    private static void OfferManagersPost(Staff? assistant)
    {
        if (Talk.IsOurs(assistant)) AskToStay(assistant!.GetStaffRole(true), hasResigned: true);
    }

    private static void RaiseWage(Staff? assistant)
    {
        if (!Talk.IsOurs(assistant)) return;
        assistant!._wage = GetRaisedWage(assistant);
        assistant.ExtendContract(1, -1);
    }

    private static int GetRaisedWage(Staff assistant) => (int)Utils.RoundToSignificantFigure(assistant._wage * raiseForStaying);
}
