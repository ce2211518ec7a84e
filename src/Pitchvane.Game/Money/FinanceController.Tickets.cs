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

    /// <summary>For whoever pays this much at the gate.</summary>
    public int GetSeasonTicketPrice(int ticketPrice) => (int)(ticketPrice * seasonTicketDiscount * HomeLeagueGames);

    /// <summary>After the last match at home, and until the middle of June, whatever is sold is for the next season.</summary>
    public bool AreSeasonTicketsToCome =>
        _seasonTicketSales == 0 || HomeLeagueGamesLeft == 0 || DateManager.gameDate is { Month: 6, Day: <= 15 };

    /// <summary>At the user's club, for a price in per cent of the usual one.</summary>
    public TicketForecast ForecastTickets(int step)
    {
        var trust = TicketPricing.GetChangeOfTrust(step);
        var (price, demand) = ((int)GetActualTicketPrice((PVXUser.GatePriceEnum)step), _parentClub.GetTicketDemand(step, trust));
        var isNextSeason = AreSeasonTicketsToCome;
        var crowd = Math.Min(demand, _parentClub.GetCapacity(usableToday: !isNextSeason));
        var (holders, games) = isNextSeason
            ? (CountSeasonTickets(demand), HomeLeagueMatches.Count() is > 0 and var all ? all : HomeLeagueGames)
            : (_seasonTicketSales, HomeLeagueGamesLeft);
        return new(step, price, isNextSeason ? GetSeasonTicketRevenue(price, holders) : 0,
            GetHomeGate(Math.Max(crowd - holders, 0), price) * games, GetHomeMerchandise(crowd) * games, demand, crowd, trust);
    }

    public void FinaliseSeasonTicketSales()
    {
        _seasonTicketSales = CountSeasonTickets(_parentClub.GetTicketDemand());
        var revenue = GetSeasonTicketRevenue(GetHomeVenueTicketPrice(_parentClub), _seasonTicketSales);
        if (IsMyClub && DataManager.CurrentUser is { InBoardroom: true })
            MailManager.AddMail(Mail.MailType.SeasonTicketSales, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention,
                club: _parentClub, carries: new TicketSales(_seasonTicketSales, revenue));
        _twGateIncome += revenue;
    }

    private int CountSeasonTickets(int demand) =>
        (int)Math.Min(demand * GetSeasonTicketShare(), _parentClub.GetCapacity(false) * 0.9f);

    private int GetSeasonTicketRevenue(int ticketPrice, int sold) => (int)(ticketPrice * seasonTicketDiscount * HomeLeagueGames * sold);

    private int HomeLeagueGames => _parentClub._currentLeague is { } league ? league.GetTeamCount() - 1 : 0;

    private int HomeLeagueGamesLeft => HomeLeagueMatches.Count(x => !x._played);

    /// <summary>All of a season's: in a small league everybody comes twice.</summary>
    private IEnumerable<Fixture> HomeLeagueMatches => FixtureManager.GetAllFixturesForClub(_parentClub._clubID)
        .Where(x => x._fixtureType == FixtureType.League && x._homeTeam == _parentClub);

    /// <summary>The share of the fans who want to come that buys for the whole season; a good commercial manager raises it.</summary>
    private float GetSeasonTicketShare()
    {
        if (!IsMyClub || _parentClub.GetStaffMember(StaffType.CommercialManager) is not { } seller) return 0.5f;
        var lead = seller.GetRating() - _parentClub.GetClubRating();
        return lead < -5 ? 0.4f : Math.Min(lead, 5) / 50f + 0.5f;
    }
}
