namespace Pitchvane.Game;

/// <summary>The ledger: every line that money came in or went out by, last week and this season, cast up at the foot.</summary>
public sealed partial class FinancialBreakdown_Panel : FinancePage
{
    private static readonly Color baize = Color.Hex(0x17392B);

    protected override Color Ground => baize;

    protected override Element Show(Club club, PVXUser user)
    {
        var money = club._financeController;
        var forecast = money.GetForecast();
        Element[] pages = [MoneyIn(money), MoneyOut(money, user, forecast)];
        return Ui.IsUpright ? new Column(gap: 16, padding: 16) { pages } : new LedgerBook { pages };
    }
}
