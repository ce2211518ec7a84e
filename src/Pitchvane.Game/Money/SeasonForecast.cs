namespace Pitchvane.Game;

/// <summary>How a season's books will look when it is over, if everything goes on as it has begun.</summary>
/// <param name="Tax">Less than nothing when some comes back.</param>
/// <param name="Lowest">The least that the bank will hold: today, or before the league pays out.</param>
public readonly record struct SeasonForecast(int Income, int Outgoings, int LoanRepayments, int Tax, int ClosingBalance, int Lowest);
