using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user hears of his staff's contracts through the year.</summary>
public sealed partial class StaffController
{
    private const int daysToAnswer = 30;

    /// <summary>The day on which those go who have not signed again.</summary>
    public static DateTime GetLastDayOfContracts(int year) => new(year, 6, 9);

    public IEnumerable<Staff> FindEndingContracts(int year) =>
        _allStaff.OfType<Staff>().Where(x => x is { IsCaretaker: false, IsYourself: false } && x.GetContractExpiryYear() <= year);

    /// <summary>Who has made up his mind to go never heard the user's offer: with him his predecessor has signed once more.</summary>
    public void KeepThoseWhoWouldGo()
    {
        foreach (var staff in _allStaff)
            if (staff is { IsCaretaker: false, IsYourself: false, _retiring: false } && staff.IsPastContractDeadline())
                staff.ExtendContract(1, -1);
    }

    /// <summary>
    /// In good time, again when the season ends, and for the last time two days before: all of them in one letter. A manager is left
    /// out when the board is about to speak of him.
    /// </summary>
    public void RemindOfEndingContracts()
    {
        if (!IsMyClub) return;
        var isManagerSpokenOf = TickerTapeList.IsTickerTapePending(TickerTapePanelType.ManagerContractExpireRenew)
            || TickerTapeList.IsTickerTapePending(TickerTapePanelType.ManagerContractExpireWontRenew);
        var names = string.Join(", ", FindEndingContracts(DateManager.gameDate.Year)
            .Where(x => !isManagerSpokenOf || x._position != StaffType.Manager).Select(x => x._name));
        if (names.Length > 0)
            MailManager.AddMail(MailType.StaffContractsExpiring, MailManager.GetFromMyClubAddress(), 7, 0, WantsAttention,
                fixedString: names);
    }

    public void ManagerContractReminder(int delay)
    {
        var manager = GetStaffMember(StaffType.Manager);
        if (!Staff.IsReal(manager) || manager.GetContractExpiryYear() > DateManager.gameDate.Year) return;
        var kind = manager._retiring || manager._wontRenew || manager.IsPastContractDeadline()
            ? TickerTapePanelType.ManagerContractExpireWontRenew
            : TickerTapePanelType.ManagerContractExpireRenew;
        PanelManager.ShowTickerTapeMessage(_parentClub, kind, null, "ButtonOkay", delay);
    }

    public void CheckForAndWarnAboutEndingContracts(DateTime today)
    {
        var manager = GetStaffMember(StaffType.Manager);
        if (manager != null && IsDirectorOrChairman) CheckIfManagerIsPoached(manager, today);
        foreach (var staff in _allStaff)
        {
            if (!Staff.IsReal(staff) || staff._retiring
                || (InManagerMode && staff._position is StaffType.Manager or StaffType.CommercialManager))
                continue;
            WarnAboutEndingContract(staff, manager);
        }
    }

    private static void CheckIfManagerIsPoached(Staff manager, DateTime today)
    {
        if (today is not { Day: 15, Month: >= 2 and <= 5 }) return;
        var chance = manager.GetChanceOfStaffBeingPoached();
        if (chance < 1 || Rng.Next(0, manager.GetRemainingContractDays() + 250) >= chance) return;
        if (manager._currentClub!._staffController.FindPoacherForManagerOrSetWontRenew(manager)) return;
        AgentWrites(MailType.PlayerUnhappyNoDeal, manager);
        MoraleManager.UpdateStaffMoraleAfterRefusedTransferOrContract(manager);
        manager.SetWontRenewContract();
    }

    private static void WarnAboutEndingContract(Staff staff, Staff? manager)
    {
        var isManager = staff._position == StaffType.Manager;
        var left = staff.GetRemainingContractDays() - staff.GetDaysToContractDeadline();
        if (DataManager.CurrentUser?.IsOnFirstMorning == true && staff.IsStaffMemberAtractedToNewContract())
            left = left switch { -1 => 0, >= 0 and < daysToAnswer => daysToAnswer, _ => left };
        switch (left)
        {
            case -1 when staff.IsStaffMemberAtractedToNewContract():
                AgentWrites(MailType.PlayerUnhappyNoDeal, staff);
                MoraleManager.UpdateStaffMoraleAfterRefusedTransferOrContract(staff);
                break;
            case 1 when isManager && IsDirectorOrChairman && staff.IsStaffMemberAtractedToNewContract():
                PanelManager.ShowTickerTapeMessage(staff, TickerTapePanelType.ManagerContractUp, "ButtonOkay", "ViewProfile", 0);
                break;
            case daysToAnswer:
                var wantsDeal = staff.IsStaffMemberAtractedToNewContract();
                AgentWrites(wantsDeal ? MailType.PlayerWantsDeal : MailType.PlayeDoesntWantDeal, staff);
                if (!wantsDeal) staff.SetWontRenewContract(); // nobody is blamed later for an offer that he was told to save
                break;
            case 35 when manager != null && !isManager && IsDirectorOrChairman && staff.IsStaffMemberAtractedToNewContract()
                && staff.GetRating() > manager.GetRating():
                MailManager.AddMail(MailType.ManagerNewStaffDealRequest, manager._name, 7, 0, Done, staff: staff);
                break;
            case 65 when manager != null && !isManager && IsDirectorOrChairman && 0.94f * manager.GetRating() > staff.GetRating():
                MailManager.AddMail(MailType.ManagerNoNewStaffDealRequest_EmailB, manager._name, 7, 0, Done, staff: staff);
                break;
        }
    }

    private static void AgentWrites(Mail.MailType kind, Staff staff) =>
        MailManager.AddMail(kind, Utils.GetAgentName(staff, false), 7, 0, Done, staff: staff);
}
