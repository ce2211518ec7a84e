namespace Pitchvane.Game;

public sealed partial class StaffController
{
    public int GetAverageStaffMorale() => GetAverageMorale(false);

    public int GetAverageMajorStaffMorale() => GetAverageMorale(true);

    public void BoostStaffMoraleByAmount(float amount)
    {
        foreach (var staff in _allStaff) staff?.morale = Math.Min(staff.morale + amount, 100);
    }

    /// <summary>The staff takes to a user who is above the club, and not to one below.</summary>
    public void AdjustStaffMoraleForAnyClubMode()
    {
        var change = (DataManager.CurrentUser?.GetRating() ?? 0) - _parentClub.GetClubRating();
        foreach (var staff in _allStaff) staff?.morale = Math.Clamp(staff.morale + change, 45, 85);
    }

    private int GetAverageMorale(bool majorOnly)
    {
        float sum = 0;
        var count = 0;
        foreach (var staff in _allStaff)
        {
            if (staff is null or { IsYourself: true } || (majorOnly && !staff.IsMajorStaffMember())) continue;
            sum += staff.morale;
            count++;
        }
        return count == 0 ? 0 : (int)(sum / count);
    }
}
