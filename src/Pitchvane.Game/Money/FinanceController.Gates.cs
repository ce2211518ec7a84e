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
        if (f._homeTeam is not { } home || f._awayTeam is not { } away) return;
        var sharing = homeTakesGate;
        if (f._compID is { Length: > 3 })
        {
            GrantAwardMoney(CompetitionManager.GetPrematchAward(f));
            sharing = CompetitionManager.GetRevenueType(f);
        }
        switch (sharing)
        {
            case neutralGround:
                _neutralGateReceiptsCollected++;
                AddSharedGate(f, home, GetNeutralVenueTicketPrice(home, away));
                break;
            case gateIsShared:
                _awayGateReceiptsCollected++;
                AddSharedGate(f, home, GetHomeVenueTicketPrice(home));
                break;
            case homeTakesGate when home == _parentClub:
                _homeGateReceiptsCollected++;
                AddHomeGate(f, GetHomeVenueTicketPrice(home));
                break;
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

    private void AddSharedGate(Fixture fixture, Club home, int price)
    {
        var crowd = fixture.GetAttendance(false);
        _twGateIncome += (int)(crowd * (double)price * gateShare) / 2;
        _twMerchIncome += (int)(crowd * 0.55 * home._facilitiesLevel * home._staffController.GetCommercialLevel());
        _seasonTotalTicketPrice += price;
    }

    /// <summary>Who holds a season ticket has paid, but buys scarves like everybody else.</summary>
    private void AddHomeGate(Fixture fixture, int price)
    {
        var crowd = fixture.GetAttendance(false);
        var paying = fixture._fixtureType == FixtureType.League ? Math.Max(crowd - _seasonTicketSales, 0) : crowd;
        _twGateIncome += GetHomeGate(paying, price);
        _twMerchIncome += GetHomeMerchandise(crowd);
        _seasonTotalTicketPrice += price;
    }

    private static int GetHomeGate(int paying, int price) => (int)(price * gateShare * paying);

    private int GetHomeMerchandise(int crowd) =>
        (int)(_parentClub._staffController.GetCommercialLevel() * (crowd * 1.1f * _parentClub._facilitiesLevel));
}
