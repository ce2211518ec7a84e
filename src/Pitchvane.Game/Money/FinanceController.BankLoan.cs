namespace Pitchvane.Game;

public sealed partial class FinanceController
{
    /// <summary>A chairman pays back his bank loan month by month; the last instalment is what is left.</summary>
    public void UpdateMonthlyFinances()
    {
        if (!IsMyClub || DataManager.CurrentUser is not { userRole: PVXUser.UserRole.Chairman, _bankLoanOutstanding: >= 1 } user) return;
        var isLast = ChairmanLoan.GetMonthsLeft(user._bankLoanOutstanding, user._bankLoanMonthlyPayment) == 1;
        var payment = isLast ? user._bankLoanOutstanding : user._bankLoanMonthlyPayment;
        user._bankLoanOutstanding -= payment;
        _twInterestCharged += ChairmanLoan.GetInterest(payment, user._bankLoanInterestRate);
        _twLoanRepayements += payment;
    }
}
