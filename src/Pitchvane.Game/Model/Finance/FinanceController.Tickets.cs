/*
 * Answers ticket prices and match averages with 0, whatever club or price setting is passed in.
 * Season ticket sales and fixtures are accepted without booking any income.
 */
namespace Pitchvane.Game;

/// <summary>Tickets and what matches bring.</summary>
public sealed partial class FinanceController
{
    [NotYet("prices tickets")]
    public static int GetBaseVenueTicketPrice(Club ground) => 0;

    [NotYet("prices tickets")]
    public static float GetActualTicketPrice(PVXUser.GatePriceEnum forGatePrice) => 0;

    [NotYet("prices tickets")]
    public static int GetHomeVenueTicketPrice(Club ground) => 0;

    /// <summary>
    /// Needs both teams, where the base and home prices go by the club that owns the ground.
    /// </summary>
    [NotYet("prices tickets")]
    public static int GetNeutralVenueTicketPrice(Club homeTeam, Club awayTeam) => 0;

    [NotYet("prices tickets")]
    public int GetDefaultSeasonTicketPrice() => 0;

    [NotYet("prices tickets")]
    public int GetSeasonTicketPrice(PVXUser.GatePriceEnum forGatePrice) => 0;

    [NotYet("sells season tickets")]
    public void FinaliseSeasonTicketSales() { }

    [NotYet("books what a match brings")]
    public void AddFixtureRevenue(Fixture f) { }

    /// <summary>
    /// This average and the two after it are fixed at 0, so a caller that divides by one of them
    /// must check first.
    /// </summary>
    [NotYet("averages the gates")]
    public float GetGateReceiptsPerGame() => 0;

    [NotYet("averages the gates")]
    public float GetMerchRevenuePerGame() => 0;

    [NotYet("averages the gates")]
    public float GetAverageTicketPrice() => 0;
}
