/*
 * Keeps the stadium's boards in two parallel arrays, sponsor places and revenues, that share one
 * index: 0 to 7 are the ordinary boards, and BoardOf puts the premium ones behind them. The
 * getters by slot serve both kinds; the getters by type only turn the type into a slot first.
 * Separate counters hold the offers left for boards, naming rights and the two premium types. The
 * counting methods return 0, so no slot is reported as available, and the signing and clearing
 * methods change nothing.
 */
namespace Pitchvane.Game;

/// <summary>The boards in the stadium: up to eight ordinary ones, then the two of <see cref="PremiumAdvertisingType"/>.</summary>
public sealed partial class FinanceController
{
    /// <summary>
    /// The getters check a slot against this count alone, so the written-out list of ids must keep
    /// exactly this length, 8 + 2 = 10.
    /// </summary>
    private const int boardCount = SponsorshipManager.stadiumAdvertisers + (int)PremiumAdvertisingType.max;

    /// <summary>Places in the list of sponsors; -1 for an empty board.</summary>
    public readonly int[] _stadiumAdvertisingIds = [-1, -1, -1, -1, -1, -1, -1, -1, -1, -1];

    /// <summary>What each deal is worth until the season's end; paid on signing.</summary>
    public readonly int[] _stadiumAdvertisingRevenue = new int[boardCount];

    // Offers still to come this season.
    public int _remainingStadiumAdvertisingOffers;
    public int _remainingStadiumNamingRightsOffers;
    public int _remainingStadiumScoreboardPartnerOffers;
    public int _remainingStadiumDigitalPartnerOffers;

    /// <summary>
    /// Past the last board the answer is -1, the same as for an empty one. The slot must not be
    /// negative, as only the upper end is checked.
    /// </summary>
    public int GetStadiumAdvertiser(int slot) => slot < boardCount ? _stadiumAdvertisingIds[slot] : -1;

    public int GetStadiumAdvertiserRevenue(int slot) => slot < boardCount ? _stadiumAdvertisingRevenue[slot] : 0;

    public int GetStadiumAdvertiser(PremiumAdvertisingType type) => GetStadiumAdvertiser(BoardOf(type));

    public int GetStadiumAdvertiserRevenue(PremiumAdvertisingType type) => GetStadiumAdvertiserRevenue(BoardOf(type));

    public int GetPremiumStadiumAdvertiser(PremiumAdvertisingType type) => GetStadiumAdvertiser(type);

    public int GetPremiumStadiumAdvertiserRevenue(PremiumAdvertisingType type) => GetStadiumAdvertiserRevenue(type);

    [NotYet("counts boards")]
    public int GetNumStadiumAdvertisingSlots() => 0;

    [NotYet("counts boards")]
    public int GetStadiumAdvertisingSlotsAvailable() => 0;

    public bool IsStadiumAdvertisingSlotAvailable() => GetStadiumAdvertisingSlotsAvailable() > 0;

    [NotYet("counts offers")]
    public int RecalculateRemainingAdvertisingOffers(bool renewal) => 0;

    public int GetRemaingAdvertisingOffers() => _remainingStadiumAdvertisingOffers;

    public void UseAdvertisingOffer()
    {
        // Stops at 0, so a further call cannot push the count below it.
        if (_remainingStadiumAdvertisingOffers > 0) _remainingStadiumAdvertisingOffers--;
    }

    public void SetRemainingAdvertisingOffers(PremiumAdvertisingType type, int amount)
    {
        // Stores the amount as given and replaces the old one; a type other than these two changes
        // nothing, just as its getter answers 0.
        if (type == PremiumAdvertisingType.ScoreboardPartner) _remainingStadiumScoreboardPartnerOffers = amount;
        else if (type == PremiumAdvertisingType.DigitalPartner) _remainingStadiumDigitalPartnerOffers = amount;
    }

    public int GetRemainingPremiumAdvertisingOffers(PremiumAdvertisingType type) => type switch
    {
        PremiumAdvertisingType.ScoreboardPartner => _remainingStadiumScoreboardPartnerOffers,
        PremiumAdvertisingType.DigitalPartner => _remainingStadiumDigitalPartnerOffers,
        _ => 0,
    };

    [NotYet("empties the boards")]
    public void ClearAllAdvertiseringSlots() { }

    [NotYet("finds advertisers")]
    public void UpdateStadiumAdvertoserEmails() { }

    [NotYet("signs advertisers")]
    public void UpdateStadiumAdvertiser(int sponsor, int revenue) { }

    [NotYet("signs advertisers")]
    public void UpdatePremiumStadiumAdvertiser(PremiumAdvertisingType type, int sponsor, int revenue) { }

    /// <summary>
    /// The type's number is added to the eight ordinary boards, so a type with value 1 lands on
    /// slot 9, the last one.
    /// </summary>
    private static int BoardOf(PremiumAdvertisingType type) => SponsorshipManager.stadiumAdvertisers + (int)type;
}
