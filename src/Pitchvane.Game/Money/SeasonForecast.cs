namespace Pitchvane.Game;

/// <summary>How a season's books will look when it is over, if everything goes on as it has begun.</summary>
public readonly record struct SeasonForecast(int Income, int Outgoings, int LoanRepayments, int ClosingBalance);
