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

    /// <summary>What they get is agreed before the first of them goes, for every farewell changes how the others feel.</summary>
    private void Dismiss(StaffType[] posts)
    {
        var leaving = posts.Select(x => (Post: x, Member: _staffController._allStaff[(int)x]))
            .Where(x => Staff.IsReal(x.Member)).Select(x => (x.Post, x.Member, Severance: x.Member!.GetDefaultSeverence())).ToList();
        foreach (var (post, member, severance) in leaving)
        {
            _financeController.PaySeverance(severance);
            _staffController.Fire(member, severance: false, retiring: false, firedByBoard: true);
            MailManager.AddMail(Mail.MailType.TerminateContractAgreed, MailManager.GetFromMyClubAddress(), 2, 0, Mail.Done, staff: member,
                carries: new Post(post));
        }
    }
}
