namespace Pitchvane.Game;

public static partial class DataManager
{
    /// <summary>Everybody of the management trade who works or looks for work.</summary>
    public static readonly List<Staff> _managersOrdered = [];

    public static void StaffRetired(Staff staff) => _managersOrdered.Remove(staff);

    public static short GetNextFreeStaffID()
    {
        if (Staffs.Count == 0) return 0;
        var highest = short.MinValue;
        foreach (var staff in Staffs) highest = Math.Max(highest, staff._staffID);
        return (short)(highest + 1);
    }

    public static void OrderManagers()
    {
        _managersOrdered.Clear();
        foreach (var staff in Staffs)
        {
            if (!staff.IsRetired && !staff.IsCaretaker && staff.GetStaffType() == StaffType.Manager) _managersOrdered.Add(staff);
        }
    }
}
