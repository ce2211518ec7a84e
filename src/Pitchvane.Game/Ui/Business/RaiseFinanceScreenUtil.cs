using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>
/// Where money can be found: with friends of the club who want to invest or, for a chairman, at the bank and in his own circles.
/// </summary>
public sealed partial class RaiseFinanceScreenUtil : BasePanel
{
    protected override bool HasPurse => true;

    protected override void Created()
    {
        base.Created();
        PVXUser.OnFinanceAgreed += Renew;
        StoreManager.PurchaseMade += Renew;
    }

    private static void OnBankOverdraft() =>
        PanelManager.ShowTickerTapeMessage(Utils.BankManager, TickerTapePanelType.BankODApplied, "BtnNo", "BtnYes");

    private static void OnBankLoan(bool isLong) =>
        PanelManager.ShowTickerTapeMessage(isLong ? Utils.HeadOfLoans : Utils.BankManager, TickerTapePanelType.BankLoanApplied,
            "BtnNo", "BtnYes", carries: new LoanWish(isLong));

    private static void OnSupportersFundrasier(int coins, int money) =>
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.FundRaiserConfirm, "Decline", "ButtonOkay",
            carries: new CashInjection(coins, money));

    private static void OnCashInjection(int coins, int money, bool fromBillionaire) =>
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.CashInjConfirm, "Decline", "ButtonOkay",
            carries: new CashInjection(coins, money, fromBillionaire));
}
