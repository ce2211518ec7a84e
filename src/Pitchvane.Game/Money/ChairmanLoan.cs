namespace Pitchvane.Game;

/// <summary>A bank's offer to a chairman whose club needs money.</summary>
public readonly record struct ChairmanLoan(int Amount, int Interest, int InterestPercentage, int Fee, int Term)
{
    /// <summary>In months.</summary>
    private const int shortTerm = 12, longTerm = 18;

    /// <summary>Repayments are whole pounds; what they leave of the loan, less than a pound a month, goes with the last.</summary>
    public static int GetMonthsLeft(int outstanding, int payment) =>
        outstanding < 1 || payment < 1 ? 0 : Math.Max(1, (outstanding - longTerm + payment - 1) / payment);

    public int MonthlyPayment => WithInterest(Amount / Term, InterestPercentage);

    /// <summary>What a part of the loan costs when it is paid back.</summary>
    public static int WithInterest(int repayment, int percentage) => repayment + GetInterest(repayment, percentage);

    public static int GetInterest(int repayment, int percentage) => (int)Math.Round((decimal)repayment * percentage / 100);

    public static ChairmanLoan Of(Club club, bool isLong) =>
        isLong ? Offer(club, 3, 0.1f, 12_000, longTerm) : Offer(club, 1.5f, 0.05f, 8000, shortTerm);

    /// <summary>The worse the club's health, the dearer.</summary>
    private static ChairmanLoan Offer(Club club, float thresholds, float rateStep, int fee, int term)
    {
        var finance = club._financeController;
        var amount = (int)Utils.RoundToSignificantFigure(finance.GetThreshold() * thresholds);
        var rate = finance._financialHealth * rateStep + 0.1f;
        var percentage = (int)MathF.Round(rate * 100);
        return new ChairmanLoan(amount, GetInterest(amount, percentage), percentage, fee, term);
    }
}
