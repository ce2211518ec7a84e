/*
 * Returns a new empty list for any filter, null included.
 */
namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    [NotYet("the list of available staff")]
    public static List<Staff> GetAvailableStaff(StaffFilter? filter) => [];
}
