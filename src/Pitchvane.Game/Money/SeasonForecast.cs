namespace Pitchvane.Game;

/// <summary>How a season's books will look when it is over, if everything goes on as it has begun.</summary>
/// <param name="Tax">Less than nothing when some comes back.</param>
/// <param name="Lowest">The least that the bank will hold: today, before the league pays out, or in the end.</param>
/// <param name="Short">What a chairman will have to find by then, beyond what his bank lends him.</param>
public readonly record struct SeasonForecast(
    int Income, int Outgoings, int LoanRepayments, int Tax, int ClosingBalance, int Lowest, int Short)
{
    /// <summary>
    /// Whether the money lasts, the same wherever it is told; null when it does, or else what is missing, by its name. A chairman has to
    /// satisfy his bank every month, everybody else the board in June.
    /// </summary>
    public (Phrase Name, int Amount)? Shortfall => Short > 0 ? ("UI_ShortThisSeason", Short)
        : ClosingBalance < 0 ? ("UI_DebtAtSeasonsEnd", -ClosingBalance) : null;
}
