/*
 * Holds the club's deals in three parallel arrays of six, where the number of a SponsorshipType is
 * the index for sponsor, expiry year and revenue. A deal is whole only when all three entries at
 * one index are changed together. The signing methods leave the arrays alone, and the valuing
 * methods return 0 for each type.
 */
namespace Pitchvane.Game;

/// <summary>Six sponsors at the most, by <see cref="SponsorshipType"/>.</summary>
public sealed partial class FinanceController
{
    /// <summary>Places in the list of sponsors; -1 for none.</summary>
    public readonly int[] _sponsorshipIds = [-1, -1, -1, -1, -1, -1];

    /// <summary>The deals end on 30 June; -1 without one.</summary>
    public readonly int[] _sponsorshipExpiryYears = [-1, -1, -1, -1, -1, -1];

    /// <summary>For the stadium's name it is what the whole deal is worth.</summary>
    public readonly int[] _sponsorshipRevenueWeekly = new int[6];

    /// <summary>
    /// Hands out the array itself and no copy, so a write through it changes the club's deals; the
    /// two properties below do the same.
    /// </summary>
    public int[] sponsorshipIds => _sponsorshipIds;

    public int[] sponsorshipExpiryYears => _sponsorshipExpiryYears;

    public int[] sponsorshipRevenueWeekly => _sponsorshipRevenueWeekly;

    /// <summary>
    /// The type's number must lie from 0 to 5, or the index throws. The result may be -1, so test
    /// it before using it as a place in a list.
    /// </summary>
    public int GetSponsor(SponsorshipType type) => _sponsorshipIds[(int)type];

    /// <summary>
    /// Gives the present game date for each type without reading _sponsorshipExpiryYears, so the
    /// result does not show whether a deal exists.
    /// </summary>
    [NotYet("tells when a deal ends")]
    public DateTime GetSponsorExpiry(SponsorshipType type) => DateManager.gameDate;

    [NotYet("signs sponsors")]
    public void UpdateSponsorship(SponsorshipType type, int sponsor, int expiryYear, int revenue) { }

    [NotYet("signs sponsors")]
    public void SetSponsorsForNewManager() { }

    [NotYet("rewards big deals")]
    public static void CheckForSponsorshipAchievements(int totalRevenue) { }

    [NotYet("values sponsors")]
    public int GetSponsorshipRevenue(SponsorshipType type, bool annual) => 0;

    [NotYet("values sponsors")]
    public int GetBaseSponsorshipAmount(SponsorshipType type, bool annual) => 0;

    [NotYet("values sponsors")]
    public int GetBaseAmountForNewContract(SponsorshipType type) => 0;

    [NotYet("values sponsors")]
    public float GetBoardExpectations(SponsorshipType type) => 0;

    [NotYet("values sponsors")]
    public int GetBoardSponsorshipExpectations(SponsorshipType type, bool annual) => 0;

    [NotYet("values sponsors")]
    public int GetPremiumSponsorshipAmount(PremiumAdvertisingType type, bool annual) => 0;

    /// <summary>
    /// The cast cuts the fraction off towards zero and does not round up: 1999.9 gives 1999.
    /// </summary>
    [NotYet("values sponsors")]
    public static int RoundSponsorship(float amount) => (int)amount;
}
