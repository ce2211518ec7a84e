namespace Pitchvane.Game;

/// <summary>What sponsors are worth to a club.</summary>
public sealed partial class FinanceController
{
    private const int mostSponsorship = 7_500_000;

    /// <summary>Each slot's part of all the money that sponsors give.</summary>
    private static readonly float[] slotShares = [0.2f, 0.3f, 0.1f, 0.08f, 0.05f];

    /// <summary>
    /// What the signed deals bring. A week knows neither the stadium's name nor its boards: they pay by the season.
    /// </summary>
    public int GetSponsorshipRevenue(SponsorshipType type, bool annual)
    {
        var revenue = type switch
        {
            SponsorshipType.max => _sponsorshipRevenueWeekly.Take((int)SponsorshipType.NamingRights).Sum(),
            SponsorshipType.NamingRights => 0,
            _ => _sponsorshipRevenueWeekly[(int)type],
        };
        if (!annual) return revenue;
        if (revenue > 0) revenue *= weeksInYear;
        if (type is SponsorshipType.NamingRights or SponsorshipType.max) revenue += GetNamingRightsThisSeason();
        if (type == SponsorshipType.max) revenue += _stadiumAdvertisingRevenue.Sum();
        return revenue;
    }

    /// <summary>What a deal is usually worth at a club of this size.</summary>
    public int GetBaseSponsorshipAmount(SponsorshipType type, bool annual)
    {
        if (type == SponsorshipType.NamingRights) return GetPremiumSponsorshipAmount(PremiumAdvertisingType.max, annual);
        float fans = _parentClub._fanbase, tier = _parentClub.GetFinancialTier();
        var usual = fans / 30 + fans / tier / ((tier - 0.5f) * 5) / tier * (_parentClub.GetStadiumTier() * 0.5f);
        float amount = Math.Min((int)usual + 3000, mostSponsorship);
        if (!IsMyClub) amount *= _parentClub._staffController.GetCommercialLevel();
        if (annual) amount *= weeksInYear;
        return RoundSponsorship(type < SponsorshipType.NamingRights ? slotShares[(int)type] * amount : amount);
    }

    /// <summary>For the big boards and, with any other type, the stadium's name.</summary>
    public int GetPremiumSponsorshipAmount(PremiumAdvertisingType type, bool annual)
    {
        var value = (_parentClub._fanbase + 200_000) * 1.6f * (8 - _parentClub._tier) * _parentClub.GetStadiumTier() * 0.5f;
        if (!annual) value /= weeksInYear;
        return RoundSponsorship(value * type switch
        {
            PremiumAdvertisingType.ScoreboardPartner => 0.15f,
            PremiumAdvertisingType.DigitalPartner => 0.1f,
            _ => 1,
        });
    }

    /// <summary>A better commercial manager than the club deserves makes sponsors generous.</summary>
    public int GetBaseAmountForNewContract(SponsorshipType type)
    {
        var bonus = CommercialManager is { } seller
            ? Math.Clamp(2 * (seller.GetRating() - _parentClub.GetClubRating()), -25, 25)
            : 0;
        return (int)(GetBaseSponsorshipAmount(type, false) * (1 + bonus / 100f));
    }

    public float GetBoardExpectations(SponsorshipType type) => GetBaseAmountForNewContract(type) * 1.15f;

    public static int RoundSponsorship(float amount) =>
        (int)Utils.RoundToIncrement(amount, amount switch { < 200 => 10, < 1000 => 50, _ => 100 });

    /// <summary>The deal is paid in thirds over its last three seasons; in the June in which it ends nothing is left to pay.</summary>
    private int GetNamingRightsThisSeason() =>
        GetSponsor(SponsorshipType.NamingRights) != -1
        && GetSponsorExpiry(SponsorshipType.NamingRights).Year - DateManager.GetSeasonYear(DateManager.gameDate) is >= 1 and <= 3
            ? _sponsorshipRevenueWeekly[(int)SponsorshipType.NamingRights] / 3
            : 0;
}
