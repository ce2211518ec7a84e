using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>An assistant in the manager's place, for a time or for good, and the user in it himself.</summary>
public sealed partial class StaffController
{
    private const int wageMultiplierWhenPromotingToManager = 2;

    private static bool IsInterimRunning
    {
        get => DataManager.UserMsgData()?.PromotedAssistantManagerToManager ?? false;
        set
        {
            if (DataManager.UserMsgData() is { } story) story.PromotedAssistantManagerToManager = value;
        }
    }

    /// <param name="forGood">His next contract is agreed.</param>
    public void PromoteAssistantManagerToManager(StaffType assistantRole, bool forGood = false)
    {
        if (assistantRole is < 0 or >= StaffType.Max || _allStaff[(int)assistantRole] is not { } assistant) return;
        IsInterimRunning = true;
        _allStaff[0]?.SetClub(null);
        _allStaff[0] = assistant;
        assistant.SetStaffRole(StaffType.Manager);
        assistant._wage *= wageMultiplierWhenPromotingToManager;
        _allStaff[(int)assistantRole] = ShouldHireCaretaker(assistantRole) ? CreateCaretaker(assistantRole) : null;
        if (!forGood && IsLeavingThisSummer(assistant)) assistant.ExtendContract(1, -1);
        _parentClub.UpdateStaffRating();
    }

    /// <summary>Whoever would leave in the summer signs for another year.</summary>
    public PurseChange GetPriceOfPromotion(StaffType assistantRole)
    {
        if (GetStaffMember(assistantRole) is not { } assistant) return default;
        var wage = (int)Utils.RoundToSignificantFigure(assistant._wage * wageMultiplierWhenPromotingToManager);
        return IsLeavingThisSummer(assistant) ? assistant.GetPriceOfSigning(wage, 1) : PurseChange.Pay(0, wage - assistant._wage);
    }

    /// <summary>Sends the manager back to an assistant's post; while both are taken the user is asked to free one.</summary>
    public void RestoreManagerToAssistantManager()
    {
        if (_allStaff[0] is not { } manager) return;
        StaffType target;
        if (!Staff.IsReal(_allStaff[(int)StaffType.AssistantManager1])) target = StaffType.AssistantManager1;
        else if (!Staff.IsReal(_allStaff[(int)StaffType.AssistantManager2])) target = StaffType.AssistantManager2;
        else
        {
            if (!MailManager.DoesMailExist(MailType.InterimManagerReturns))
                MailManager.AddMail(MailType.InterimManagerReturns, MailManager.GetFromMyClubAddress(), 7, 0, DecideNow, staff: manager);
            return;
        }

        EndInterim();
        var displaced = _allStaff[(int)target];
        if (displaced != null)
        {
            Finance.PaySeverance(displaced.GetDefaultSeverence());
            displaced.SetClub(null);
        }
        _allStaff[(int)target] = manager;
        manager.SetStaffRole(target);
        manager._wage /= wageMultiplierWhenPromotingToManager;
        _allStaff[0] = CreateCaretaker(StaffType.Manager);
        MailManager.AddMail(MailType.AssistantManagerReturns, MailManager.GetFromMyClubAddress(), 7, 1, WantsAttention,
            staff: manager, fixedString: displaced?._name ?? "");
        _parentClub.UpdateStaffRating();
    }

    /// <summary>For what he has asked.</summary>
    public void MakeAssistantManagerPromotionPermanent(StaffType assistantRole, int wage, int years)
    {
        if (GetInterimManager(assistantRole) is not { } manager) return;
        manager._wage = wage;
        manager.SetContract(manager._contractStartDate, new DateTime(DateManager.gameDate.Year + years, 6, 30));
        EndInterim();
        EndSearchForManager();
        ClearApplications(StaffType.Manager);
    }

    public void AskToMakeAssistantManagerPromotionPermanent(bool assistantOfferedResignation, StaffType assistantRole)
    {
        if (GetInterimManager(assistantRole) is not { } manager) return;
        if (manager.GetRating() < _parentClub.GetClubRating() - 2)
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.AssistantManPromoteNo, null, "ButtonOkay", -1,
                new AssistantsAnswer(assistantOfferedResignation));
        else
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.AssistantManPromoteOfferYes, "BtnNo", "BtnYes", -1,
                new AssistantsAnswer(assistantOfferedResignation, Years: 2, CalcManagerWageWhenPromotingAsssistant(manager)));
    }

    /// <summary>The user takes the team himself. The club's own manager stays in the world, outside the slots.</summary>
    public void SetPlayerAsManager(int term, int wage)
    {
        if (DataManager.CurrentUser is not { } user) return;
        user.managerModeWages = wage;
        _allStaff[0] = user.GetYourselfAsManager(term, wage);
        _allStaff[0]!.SetClub(_parentClub);
        ForgetMessages();
    }

    public void RestoreNonPlayerManager()
    {
        if (InManagerMode && IsMyClub)
        {
            _allStaff[0] = DataManager.CurrentUser!.GetYourselfAsManager(2, PVXUser.GetWageAsManager(_parentClub));
        }
        else
        {
            _allStaff[0] = DataManager.Staffs.Find(x => x._clubID == _parentClub._clubID && x._position == StaffType.Manager);
            _allStaff[0]?.SetClub(_parentClub);
        }
        ForgetMessages();
    }

    public void RemoveYouAsManager() => _allStaff[0] = CreateCaretaker(StaffType.Manager);

    private static bool IsLeavingThisSummer(Staff member) => member.GetContractExpiryYear() <= DateManager.GetEndOfSeasonDate().Year;

    private Staff? GetInterimManager(StaffType assistantRole) =>
        GetStaffMember(IsInterimRunning ? StaffType.Manager : assistantRole);

    /// <summary>A manager's pay, from what he earned as an assistant.</summary>
    private int CalcManagerWageWhenPromotingAsssistant(Staff manager)
    {
        var basis = manager._position == StaffType.Manager ? manager._wage / wageMultiplierWhenPromotingToManager : manager._wage;
        var factor = 2 + (manager.GetRating() - _parentClub.GetClubRating()) / 20f;
        return (int)Math.Max(Utils.RoundToSignificantFigure(factor * basis), Staff.minStaffWage);
    }

    /// <summary>An assistant's post has come free while the interim manager waits for one.</summary>
    private void RestoreInterimManagerIfAsked()
    {
        if (IsMyClub && IsInterimRunning && MailManager.DoesMailExist(MailType.InterimManagerReturns))
            RestoreManagerToAssistantManager();
    }

    private static void EndInterim()
    {
        IsInterimRunning = false;
        MailManager.ClearMailOfType(MailType.InterimManagerReturns);
    }

    private static void ForgetMessages()
    {
        MailManager.ClearMail(true);
        TickerTapeList.ClearAllMessages();
        Newspaper.ClearNewspaperHeadlines();
    }
}
