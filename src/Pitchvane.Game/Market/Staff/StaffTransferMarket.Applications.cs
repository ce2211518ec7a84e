using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>People who apply at the user's club, and what its screens ask about roles.</summary>
public static partial class StaffTransferMarket
{
    private const int staffRoleApplicants = 5;

    public static bool NeedToSetUpStaffApplicatsForRole(StaffType role, Club? forClub) => role switch
    {
        StaffType.OverseasScout or StaffType.U23Manager => false,
        >= StaffType.GKCoach and <= StaffType.YouthScout => false,
        StaffType.AssistantManager1 or StaffType.AssistantManager2 when forClub != null =>
            !Staff.IsReal(forClub._staffController.GetAssistantManager()),
        _ => true,
    };

    /// <summary>Mails the user the first free agents who would come.</summary>
    public static void SetUpStaffApplicants(StaffType staffType)
    {
        if (MyClub is not { } club) return;
        var candidates = GetPotentialStaffForRole(club, staffType, true, false, false, true);
        var applicants = candidates.Where(x => x._currentClub == null).Take(staffRoleApplicants).ToList();
        if (applicants.Count == 0) return;
        MailManager.AddMail(MailType.MultipleStaffJobApply, MailManager.GetFromMyClubAddress(), 7, 1, Done,
            staff: candidates[0], carries: new Post(staffType), fixedString: StaffController.ListIDs(applicants));
    }

    public static bool IsIntegralStaffRole(StaffType role) => role is not (StaffType.OverseasScout or StaffType.U23Manager
        or StaffType.YouthScout or (>= StaffType.DefensiveCoach and <= StaffType.SetPieceCoach));

    /// <summary>The user's offers that wait for an answer. Either assistant role counts for both.</summary>
    public static int NumOpenOffersForStaffInThisRole(StaffType role)
    {
        if (MyClub is not { } club) return 0;
        var count = 0;
        foreach (var list in ActiveOffers.Values)
        {
            if (list.offeree?.GetStaffType() != Staff.GetRoleType(role)) continue;
            foreach (var offer in list.offers)
            {
                if (offer._club == club && Staff.IsSameWish(role, offer.role)) count++;
            }
        }
        return count;
    }
}
