namespace Pitchvane.Game;

/// <summary>What a match brings each of its two clubs.</summary>
public sealed partial class FinanceController
{
    /// <summary>What the club keeps of the money at the gate; the rest goes to those who stage the match.</summary>
    public const double gateShare = 0.45;

    /// <summary>How a competition shares the gate.</summary>
    private const int homeTakesGate = 0, gateIsShared = 1, neutralGround = 2;

    public void AddFixtureRevenue(Fixture f)
    {
        if (f._homeTeam is null || f._awayTeam is null) return;
        if (GetTakings(f, _seasonTicketSales) is not { Price: > 0 } takings) return;
        _twGateIncome += takings.Gate;
        _twMerchIncome += takings.Merchandise;
        _seasonTotalTicketPrice += takings.Price;
        switch (GetSharing(f))
        {
            case neutralGround: _neutralGateReceiptsCollected++; break;
            case gateIsShared: _awayGateReceiptsCollected++; break;
            default: _homeGateReceiptsCollected++; break;
        }
    }

    /// <summary>At a home match of the league, for today's price and fans.</summary>
    public int GetGateReceiptsPerGame() =>
        GetHomeGate(Math.Max(UsualCrowd - _seasonTicketSales, 0), GetHomeVenueTicketPrice(_parentClub));

    public int GetMerchRevenuePerGame() => GetHomeMerchandise(UsualCrowd);

    /// <summary>Of the season's matches that brought gate money.</summary>
    public float GetAverageTicketPrice()
    {
        var games = _netHomeGateReceiptsCollected + _netAwayGateReceiptsCollected + _netNeutralGateReceiptsCollected;
        return games == 0 ? 0 : (float)_netSeasonTotalTicketPrice / games;
    }

    private int UsualCrowd => Math.Min(_parentClub.GetTicketDemand(), _parentClub.GetCapacity(usableToday: true));

    private static int GetSharing(Fixture f) => f._compID is { Length: > 3 } ? CompetitionManager.GetRevenueType(f) : homeTakesGate;

    /// <summary>What a match brings this one of its two clubs, and what a ticket costs; visitors in the league get nothing.</summary>
    /// <param name="holders">They have paid for the season, but buy scarves like everybody else.</param>
    private (int Gate, int Merchandise, int Price) GetTakings(Fixture f, int holders)
    {
        var (home, crowd) = (f._homeTeam!, f.GetAttendance(onMatchCompletion: false));
        var price = GetHomeVenueTicketPrice(home);
        switch (GetSharing(f))
        {
            case neutralGround: return Share(GetNeutralVenueTicketPrice(home, f._awayTeam!));
            case gateIsShared: return Share(price);
            case homeTakesGate when home == _parentClub:
                var paying = f._fixtureType == FixtureType.League ? Math.Max(crowd - holders, 0) : crowd;
                return (GetHomeGate(paying, price), GetHomeMerchandise(crowd), price);
            default: return default;
        }

        (int, int, int) Share(int ticketPrice) => ((int)(crowd * (double)ticketPrice * gateShare) / 2,
            (int)(crowd * 0.55 * home._facilitiesLevel * home._staffController.GetCommercialLevel()), ticketPrice);
    }

    private static int GetHomeGate(int paying, int price) => (int)(price * gateShare * paying);

    private int GetHomeMerchandise(int crowd) =>
        (int)(_parentClub._staffController.GetCommercialLevel() * (crowd * 1.1f * _parentClub._facilitiesLevel));
}
