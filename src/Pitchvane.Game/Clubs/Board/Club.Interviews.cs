using static Pitchvane.Game.PVXUser.ManagerControl;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>What a new manager was promised before he came: whom he may send away, and whose football is played.</summary>
    public void CarryOutNewManagersInterviewRequests()
    {
        if (DataManager.CurrentUser is not { _managerHireConditions: var promised } user) return;
        Dismiss(ManagersPeople.GetPostsToClear(promised));
        if (promised > Philosophy || GetStaffMember(Manager) is not { IsCaretaker: false } manager) return;
        user.PreferredPlaystyle = manager.GetPreferredPlaystyle(withoutIntervention: true);
        user.ForceManagerToMatchYourPlayStyle = user.ForceCoachToMatchYourPlayStyle = 0;
    }

    private void Dismiss(StaffType[] posts)
    {
        foreach (var post in posts)
        {
            if (_staffController._allStaff[(int)post] is not { IsCaretaker: false } member) continue;
            _staffController.Fire(member, severance: true, retiring: false, firedByBoard: true);
            MailManager.AddMail(Mail.MailType.TerminateContractAgreed, MailManager.GetFromMyClubAddress(), 2, 0, Mail.Done, staff: member,
                carries: new Post(post));
        }
    }
}
