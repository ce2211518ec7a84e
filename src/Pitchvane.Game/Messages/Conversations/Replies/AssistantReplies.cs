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
        new(PromoteAssistantManagerToManagerAllSeason) { Accept = (talk, answer) => Promote((StaffType)talk.param1, forNow: answer == 1) },
        new(AssistantManPromoteOfferYes) { Accept = (talk, _) => PromoteForGood(talk.GetMsgStaff()), Decline = DeclineHisTerms },
        new(AssistantManPromoteNo) { Does = talk => LeaveIfOffered(talk, talk.param1) },
        new(AssistantResigns) { Accept = (talk, answer) => Settle(() => AnswerResignation(talk.GetMsgStaff(), answer)) },
    ];

    private static void AskToStay(StaffType post, bool hasResigned = false) =>
        MyClub?._staffController.AskToMakeAssistantManagerPromotionPermanent(hasResigned, post);

    private static Outcome Promote(StaffType post, bool forNow)
    {
        if (!forNow) return Settle(() => AskToStay(post));
        if (MyClub is not { } club) return Outcome.Settled;
        club._staffController.PromoteAssistantManagerToManager(post);
        if (club.GetStaffMember(StaffType.Manager) is { } manager) Print(NewsPaperHeadline.InterimManager, manager._staffID);
        return Outcome.To(Destination.StaffRoom);
    }

    private static Outcome PromoteForGood(Staff? assistant)
    {
        if (!Talk.IsOurs(assistant)) return Outcome.Settled;
        var (staff, post) = (MyClub!._staffController, assistant!.GetStaffRole(true));
        var isInterim = Talk.User.userMessageData.PromotedAssistantManagerToManager;
        if (!isInterim && !Staff.IsAssistantRole(post)) return Outcome.Settled;
        if (!isInterim) staff.PromoteAssistantManagerToManager(post);
        staff.MakeAssistantManagerPromotionPermanent(post);
        return Outcome.To(Destination.StaffRoom);
    }

    private static void DeclineHisTerms(TickerTapeEntry talk)
    {
        if (!LeaveIfOffered(talk, talk.param3)) Say(MyClub, MakeAssistantManagerPromotionPermenant, "Decline", "AGREE");
    }

    /// <summary>He had handed in his resignation before they talked of promotion.</summary>
    private static bool LeaveIfOffered(TickerTapeEntry talk, int hasResigned)
    {
        if (hasResigned != 1) return false;
        StaffReplies.Resign(talk.GetMsgStaff());
        return true;
    }

    /// <summary>While nobody manages the team, he can be asked to.</summary>
    private static void AnswerResignation(Staff? assistant, int answer)
    {
        if (!Talk.IsOurs(assistant)) return;
        if (answer == 0)
        {
            StaffReplies.Resign(assistant);
        }
        else if (answer == 1 && !Staff.IsReal(StaffAt(StaffType.Manager)))
        {
            AskToStay(assistant!.GetStaffRole(true), hasResigned: true);
        }
        else
        {
            assistant!.ExtendContract(1, -1);
            assistant._wage = (int)Utils.RoundToSignificantFigure(assistant._wage * raiseForStaying);
        }
    }
}
