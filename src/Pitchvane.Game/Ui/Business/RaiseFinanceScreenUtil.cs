using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Where money can be found: with friends of the club who want to invest or, for a chairman, at the bank and in his own circles.</summary>
public sealed partial class RaiseFinanceScreenUtil : BasePanel
{
    private const int bankManager = 10, headOfLoans = 11;

    protected override void Created()
    {
        base.Created();
        PVXUser.OnFinanceAgreed += Renew;
        StoreManager.PurchaseMade += Renew;
    }

    protected override void Destroyed()
    {
        PVXUser.OnFinanceAgreed -= Renew;
        StoreManager.PurchaseMade -= Renew;
        base.Destroyed();
    }

    private static void OnBankOverdraft() => PanelManager.ShowTickerTapeMessage(bankManager, TickerTapePanelType.BankODApplied, "BtnNo", "BtnYes");

    private static void OnBankLoan(bool isLong) =>
        PanelManager.ShowTickerTapeMessage(isLong ? headOfLoans : bankManager, TickerTapePanelType.BankLoanApplied, "BtnNo", "BtnYes", param1: isLong ? 1 : 0);

    private static void OnSupportersFundrasier(int coins, int money) =>
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.FundRaiserConfirm, "Decline", "ButtonOkay", param1: coins, param2: money);

    private static void OnCashInjection(int coins, int money, bool fromBillionaire) =>
        PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.CashInjConfirm, "Decline", "ButtonOkay", param1: coins, param2: money,
            param3: fromBillionaire ? 1 : 0);
}
