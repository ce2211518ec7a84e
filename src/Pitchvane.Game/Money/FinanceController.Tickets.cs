namespace Pitchvane.Game;

/// <summary>Ticket prices and season tickets.</summary>
public sealed partial class FinanceController
{
    /// <summary>A season ticket costs four fifths of the single ones.</summary>
    private const double seasonTicketDiscount = 0.8;

    public static int GetBaseVenueTicketPrice(Club ground) => ground._fanbase / 50_000 + 18;

    /// <summary>At the user's club, with its cents.</summary>
    public static float GetActualTicketPrice(PVXUser.GatePriceEnum forGatePrice) =>
        MyClub is { } club ? (int)forGatePrice / 100f * GetBaseVenueTicketPrice(club) : 0;

    /// <summary>Only the user changes his prices.</summary>
    public static int GetHomeVenueTicketPrice(Club ground) =>
        DataManager.CurrentUser is { } user && user._club == ground._clubID && MyClub is not null
            ? (int)GetActualTicketPrice((PVXUser.GatePriceEnum)user.GatePrice)
            : GetBaseVenueTicketPrice(ground);

    public static int GetNeutralVenueTicketPrice(Club homeTeam, Club awayTeam) => (homeTeam._fanbase + awayTeam._fanbase) / 50_000 + 30;

    public int GetDefaultSeasonTicketPrice() => (int)(GetHomeVenueTicketPrice(_parentClub) * seasonTicketDiscount * HomeLeagueGames);

    public int GetSeasonTicketPrice(PVXUser.GatePriceEnum forGatePrice) =>
        (int)(GetActualTicketPrice(forGatePrice) * seasonTicketDiscount * HomeLeagueGames);

    public void FinaliseSeasonTicketSales()
    {
        _seasonTicketSales = (int)Math.Min(_parentClub.GetTicketDemand() * GetSeasonTicketShare(), _parentClub.GetCapacity(false) * 0.9f);
        var revenue = (int)(GetHomeVenueTicketPrice(_parentClub) * seasonTicketDiscount * HomeLeagueGames * _seasonTicketSales);
        if (IsMyClub && DataManager.CurrentUser is { userRole: <= PVXUser.UserRole.Chairman })
            MailManager.AddMail(Mail.MailType.SeasonTicketSales, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention,
                club: _parentClub, carries: new TicketSales(_seasonTicketSales, revenue));
        _twGateIncome += revenue;
    }

    private int HomeLeagueGames => _parentClub._currentLeague is { } league ? league.GetTeamCount() - 1 : 0;

    /// <summary>The share of the fans who want to come that buys for the whole season; a good commercial manager raises it.</summary>
    private float GetSeasonTicketShare()
    {
        if (!IsMyClub || _parentClub.GetStaffMember(StaffType.CommercialManager) is not { } seller) return 0.5f;
        var lead = seller.GetRating() - _parentClub.GetClubRating();
        return lead < -5 ? 0.4f : Math.Min(lead, 5) / 50f + 0.5f;
    }
}
