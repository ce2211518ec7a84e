namespace Pitchvane.Game;

/// <summary>The fans, and how many of them want to see a match.</summary>
public sealed partial class Club
{
    private const float normalDesire = 0.0225f;

    private static readonly int[] pricesToTry = [60, 80, 100, 120, 140];

    /// <summary>The share of its fans who want a ticket.</summary>
    public float FanDesire
    {
        get
        {
            if (IsMyClub && DataManager.CurrentUser is { } user) return GetFanDesireForPlayerClub(user.GatePrice);
            var mood = 1 + 0.004f * _seasonStats.won + 0.001f * _seasonStats.drawn - 0.005f * _seasonStats.lost;
            return Math.Clamp(mood, 0.85f, 1.05f) * normalDesire;
        }
    }

    /// <summary>For ticket prices in per cent of the normal ones.</summary>
    /// <param name="changeOfTrust">In the user, if it is about to change.</param>
    public float GetFanDesireForPlayerClub(int gatePrice, float changeOfTrust = 0)
    {
        var desire = normalDesire * (gatePrice is >= 60 and <= 140 && gatePrice % 10 == 0 ? 2 - gatePrice / 100f : 1);
        if (DataManager.CurrentUser is not { userMoraleData: var trust, userMessageData: var story }) return desire;
        return desire * ((trust.fansConfidenceInManager + trust.fansConfidenceInYou + changeOfTrust) * 0.5f * 0.005f + 0.8f)
            * story.GetTicketSalesBoostMultiplier();
    }

    public int GetTicketDemand() => (int)(FanDesire * _fanbase);

    public int GetTicketDemand(int gatePrice, float changeOfTrust = 0) =>
        (int)(GetFanDesireForPlayerClub(gatePrice, changeOfTrust) * _fanbase);

    /// <summary>The price at which most fans come.</summary>
    public int GetOptimalTicketPrice() => pricesToTry.MaxBy(x => GetTicketDemand(x));

    /// <summary>What a visitor spends in the ground.</summary>
    public float GetMatchdayRevenuePerHead(int facilitiesLevel)
    {
        var rating = IsMyClub && GetStaffMember(StaffType.CommercialManager) is { } seller ? seller.GetRating() : GetClubRating();
        return facilitiesLevel * 2.5f * (rating / 100f);
    }

    public float GetMatchdayRevenuePerHead() => GetMatchdayRevenuePerHead(_facilitiesLevel);

    public void AdjustFanbase(int amount) => _fanbase = GetFanbaseWith(amount);

    /// <summary>The bigger a club, the slower it grows and shrinks.</summary>
    public int GetFanbaseWith(int amount)
    {
        var damping = amount > 0
            ? _fanbase switch { > 4_500_000 => 0.2f, > 4_000_000 => 0.4f, > 3_500_000 => 0.6f, > 3_000_000 => 0.8f, _ => 1 }
            : _fanbase switch { > 4_200_000 => 0.6f, > 3_400_000 => 0.8f, _ => 1 };
        return KeepFanbase(_fanbase + (int)(amount * damping));
    }

    /// <summary>A factor: 1.05 is 5 % more.</summary>
    public void AdjustFanbaseByPercentage(float percentage, bool withDampening)
    {
        var target = _fanbase * percentage;
        if (withDampening) AdjustFanbase((int)target - _fanbase);
        else _fanbase = KeepFanbase(target);
    }

    public bool CanIncreaseFanbase() => _fanbase < 4_500_000;

    private static int KeepFanbase(double fans) => (int)Math.Clamp(fans, minFanbase, maxFanbase);
}
