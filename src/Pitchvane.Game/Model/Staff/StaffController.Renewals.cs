/*
 * Takes the renewal and retirement calls for a season's end without changing contracts, slots or
 * the _retiring flags.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("renewals and retirements in June")]
    public void FinalStaffContractsExpiringReminder() { }

    [NotYet("renewals and retirements in June")]
    public void RetireRetirees(bool firstSeason) { }

    [NotYet("renewals and retirements in June")]
    public void RenegotiateContractsAndDetermineRetirees(bool firstSeason) { }
}
