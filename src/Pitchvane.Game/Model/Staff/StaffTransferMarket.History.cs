/*
 * Gives access to the shared list of moves; the add and update calls leave it unchanged.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("the latest moves of staff")]
    public static void AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term) { }

    [NotYet("the latest moves of staff")]
    public static void UpdateGlobalStaffTransferHistory() { }

    /// <summary>
    /// Hands out the static list itself, so a caller that sorts or clears it does so for all
    /// readers.
    /// </summary>
    public static List<StaffTransferHistory> GetGlobalStaffTransferHistory() => globalStaffTransferHistory;
}
