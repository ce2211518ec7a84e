namespace Pitchvane.Game;

/// <summary>What tickets at one price would bring at the matches of the league that they can still be sold for.</summary>
/// <param name="Step">In per cent of the usual price.</param>
/// <param name="SeasonTickets">Nothing while those of this season are good.</param>
/// <param name="Demand">Who would come to one match.</param>
/// <param name="Crowd">Those of them for whom there is a seat.</param>
/// <param name="Trust">How the fans' trust in the user would change.</param>
public sealed record TicketForecast(int Step, int Price, int SeasonTickets, int Gate, int Merchandise, int Demand, int Crowd, float Trust)
{
    public int Takings => SeasonTickets + Gate + Merchandise;
}
