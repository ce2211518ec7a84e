namespace Pitchvane.Game;

/// <summary>Seats sold for a match until today. Season tickets are there from the start, the others go within a fortnight.</summary>
/// <param name="All">All that there are.</param>
/// <param name="Visitors">Of those sold, the ones that the visitors' fans have bought.</param>
public readonly record struct SoldSeats(int Sold, int Visitors, int All)
{
    private const int daysOnSale = 14;

    /// <summary>Most people make up their minds in the last days.</summary>
    private const float lateness = 2.4f;

    /// <summary>One seat in ten is kept for the visitors, and one of their fans in thirty travels.</summary>
    public const int VisitorsShare = 10;

    private const int travellers = 30, seatsAtFinals = 100_000;

    public static SoldSeats Of(Fixture match, DateTime today)
    {
        if (match is not { _homeTeam: { } home, _awayTeam: { } away }) return default;
        var crowd = match.GetAttendance(false);
        var early = match._fixtureType == FixtureType.League ? Math.Min(home._financeController._seasonTicketSales, crowd) : 0;
        var part = MathF.Pow(1 - Math.Clamp((match._matchDate.Date - today.Date).Days, 0, daysOnSale) / (float)daysOnSale, lateness);
        var visitors = Math.Min(Math.Min(crowd - early, crowd / VisitorsShare), away._fanbase / travellers);
        var all = match.IsOnNeutralGround ? seatsAtFinals : home.GetCapacity(true);
        return new(early + (int)((crowd - early) * part), (int)(visitors * part), all);
    }
}
