using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user's manager thinks of the staff, and what the staff thinks of losing him.</summary>
public sealed partial class StaffController
{
    private const int WeeksBetweenStaffChecks = 6;

    public void CheckManagerWantsStaff(Staff newManager)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        var week = DateManager.GetWeek();
        if (story.LastManagerStaffCheck > 0 && week - story.LastManagerStaffCheck < WeeksBetweenStaffChecks) return;

        var attractiveness = _parentClub.GetClubAttractiveness();
        var kind = TickerTapePanelType.ManagerStaffNotWanted;
        foreach (var staff in _allStaff)
        {
            if (!Staff.IsReal(staff) || staff._position == StaffType.Manager || IsSupportRole(staff._position)
                || !IsBelow(newManager, staff) || attractiveness - 2 <= staff.GetRating())
                continue;
            PanelManager.ShowTickerTapeMessage(newManager, kind, "Reject", "AGREE", 2, staff);
            kind = TickerTapePanelType.ManagerStaffNotWanted2;
        }
        if (GetLowRatedStaff().Count > 0)
            PanelManager.ShowTickerTapeMessage(newManager, TickerTapePanelType.StaffNotGoodEnough, null, "ButtonOkay", 2);
        story.LastManagerStaffCheck = week + 1;
    }

    /// <summary>Support staff clearly below the manager, or below the assistant where the user manages himself.</summary>
    public List<Staff> GetLowRatedStaff()
    {
        List<Staff> low = [];
        var reference = IsMyClub && InManagerMode ? GetAssistantManager() : _allStaff[0];
        if (!Staff.IsReal(reference)) return low;
        foreach (var staff in _allStaff)
        {
            if (Staff.IsReal(staff) && IsSupportRole(staff._position) && IsBelow(reference, staff)) low.Add(staff);
        }
        return low;
    }

    public void CheckAssistantAndCoachAfterFiringManager(bool wouldNotRenew)
    {
        var anger = Rng.Next(0, 100) - (wouldNotRenew ? 10 : 0);
        StaffType[] followers = [StaffType.HeadCoach, StaffType.AssistantManager1, StaffType.AssistantManager2];
        foreach (var role in followers)
        {
            if (_allStaff[(int)role] is not { } staff || !Staff.IsReal(staff) || staff.morale > anger || staff._retiring
                || staff._wontRenew || staff.IsPastContractDeadline())
                continue;
            if (role == StaffType.HeadCoach)
                PanelManager.ShowTickerTapeMessage(staff, TickerTapePanelType.CoachResigns, null, "ButtonOkay", 1);
            else PanelManager.ShowTickerTapeMessage(staff, TickerTapePanelType.AssistantResigns, null, null, 1);
        }
    }

    /// <summary>Weaker by far, long enough here to be judged, and not about to leave anyway.</summary>
    private static bool IsBelow(Staff reference, Staff staff) =>
        staff.GetRating() < reference.GetRating() - 4 && staff.GetRating() <= 80 && staff.GetTimeInJob() >= 180
        && staff.GetRemainingContractDays() >= 31;
}
