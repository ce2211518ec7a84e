/*
 * Books transfer fees and agents' cuts in the club's _tw counters. PayTransferFee enters a fee as
 * a cost here and as income at the payee, which is then charged for the agent. Both ways of paying
 * an agent end in BookAgentFee, so the rule for administration holds for transfers and contracts
 * alike.
 */
namespace Pitchvane.Game;

/// <summary>Transfer fees and what agents take of them.</summary>
public sealed partial class FinanceController
{
    private const float shareWithoutAgent = 0.1f;

    /// <summary>The selling club pays the agent.</summary>
    public void PayTransferFee(Club? payee, int amount, int agent, bool usingWitheldFunds)
    {
        if (usingWitheldFunds) ReleaseWitheldTransferFunds(amount);
        _twTransferCosts += amount;
        // Without a payee the cost stands, but no income and no agent's fee is booked anywhere.
        if (payee is null) return;
        payee._financeController.ReceiveTransferFee(amount);
        payee._financeController.PayAgentFee(amount, agent);
    }

    [NotYet("takes a fee and puts part of it into the transfer budget")]
    public void ReceiveTransferFee(int amount) => _twTransferFeesIncome += amount;

    public int GetAgentFee(int amount, int agent) => (int)(GetAgentShare(agent) * amount);

    /// <summary>
    /// Takes a share of the pay over the whole term, at 52 weeks a year: a wage of 1,000 for 2
    /// years at a share of 0.1 gives 10,400. A term of 0 counts as half a year, here 2,600, so that
    /// the fee does not vanish.
    /// </summary>
    public int GetAgentFee(int wage, int term, int agent) =>
        (int)(term != 0 ? wage * term * 52 * GetAgentShare(agent) : wage * 52 * 0.5f * GetAgentShare(agent));

    public void PayAgentFee(int amount, int agent) => BookAgentFee(GetAgentFee(amount, agent));

    public void PayAgentFee(int wage, int term, int agent) => BookAgentFee(GetAgentFee(wage, term, agent));

    private void BookAgentFee(int fee)
    {
        _twAgentCosts += fee;
        // InAdministration looks at the user's record whichever club asks, so IsMyClub must be
        // tested too, or another club's fee would come off the user's funds.
        if (IsMyClub && InAdministration && DataManager.CurrentUser is { } user) user._adminFundsRecieved -= fee;
    }

    /// <summary>
    /// An agent of -1 means none, yet a tenth is still charged.
    /// </summary>
    private static float GetAgentShare(int agent) => agent == -1 ? shareWithoutAgent : Utils.GetAgentFee(agent);

    /// <summary>Of the user's club; no other goes into administration.</summary>
    private static bool InAdministration => DataManager.UserMsgData() is { OverdraftDefaultStatus: 3 };
}
