using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Ends the contract of somebody on the staff: what the board has to say to it, and who applies for his post.</summary>
internal static class StaffDismissal
{
    public static void Propose(Staff member, bool severance)
    {
        if (MyClub is not { } club || !Talk.IsOurs(member)) return;
        var role = member.GetStaffRole(true);
        if (FindObjection(club, member, role) is { } objection)
        {
            Write(objection, 3, Mail.WantsAttention);
            return;
        }
        CarryOut(member, severance);
        if (role == StaffType.Manager && club.AreWeOnALosingStreak())
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.FireManagerAfterLosingStreak);
        Write(MailType.TerminateContractAgreed, 2, Mail.Done, new(role));

        void Write(MailType kind, int expiry, int requiresAction, Post? post = null) => MailManager.AddMail(
            kind, MailManager.GetFromMyClubAddress(), expiry, 0, requiresAction, staff: member, carries: post);
    }

    public static void CarryOut(Staff member, bool severance)
    {
        if (member._currentClub is not { } club) return;
        var role = member.GetStaffRole(true);
        club._staffController.Fire(member, severance, retiring: false, firedByBoard: false);
        if (!Staff.IsReal(club.GetStaffMember(role)) && StaffTransferMarket.NeedToSetUpStaffApplicatsForRole(role, club))
            StaffTransferMarket.SetUpStaffApplicants(role);
    }

    /// <summary>
    /// The board spends what it has not got only to be rid of a manager, and protects whoever is better than he is. A chairman asks nobody.
    /// </summary>
    private static MailType? FindObjection(Club club, Staff member, StaffType role)
    {
        if (Talk.User.userRole == PVXUser.UserRole.Chairman
            || (Talk.User.userMessageData.PromotedAssistantManagerToManager && Staff.IsAssistantRole(role))) return null;
        var price = member.GetDefaultSeverence();
        if (role != StaffType.Manager && price > 0 && club._financeController.GetRemainingTransferBudget(true) < price)
            return MailType.TerminateContractBoardRefusal3;
        return Talk.User.InBoardroom && club.GetStaffMember(StaffType.Manager) is { } manager
            && member.GetRating() >= manager.GetRating() + 2
            ? MailType.TerminateContractBoardRefusal1
            : null;
    }
}
