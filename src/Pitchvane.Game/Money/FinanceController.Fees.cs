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
        if (payee is null) return;
        payee._financeController.ReceiveTransferFee(amount);
        payee._financeController.PayAgentFee(amount, agent);
    }

    /// <summary>Part of the fee may be spent on new players.</summary>
    public void ReceiveTransferFee(int amount)
    {
        _transferBudget += GetReinvestment(amount);
        _twTransferFeesIncome += amount;
        if (!IsMyClub || DataManager.CurrentUser is not { } user) return;
        if (InAdministration) user._adminFundsRecieved += amount;
        else if (GetTransferProfitLoss() > 2 * GetThreshold()) _twOperatingCosts += (int)(Rng.Next(0.05f, 0.1f) * amount);
    }

    /// <summary>To the pound: a part of a round sum is round.</summary>
    public int GetAgentFee(int amount, int agent) => (int)((decimal)GetAgentShare(agent) * amount);

    /// <summary>A contract without a year lasts half of one.</summary>
    public int GetAgentFee(int wage, int term, int agent) =>
        (int)((decimal)GetAgentShare(agent) * wage * weeksInYear * (term != 0 ? term : 0.5m));

    /// <summary>What a contract costs on the day it is signed: his agent's share, and a fee for the man himself.</summary>
    /// <param name="signingOnFee">Below 1 it is the usual one.</param>
    public int GetSignatureCost(int wage, int years, int agent, int signingOnFee = -1, bool fromOtherClub = false) =>
        GetAgentFee(wage, years, agent) + (signingOnFee >= 1 ? signingOnFee : GetSigningOnFee(wage, years, fromOtherClub));

    public void PayForSignature(int wage, int years, int agent, int signingOnFee, bool fromOtherClub = false)
    {
        var agentsShare = GetAgentFee(wage, years, agent);
        BookAgentFee(agentsShare);
        _twTransferCosts += GetSignatureCost(wage, years, agent, signingOnFee, fromOtherClub) - agentsShare;
    }

    public void PayAgentFee(int amount, int agent) => BookAgentFee(GetAgentFee(amount, agent));

    /// <summary>What the board leaves of a fee for new players; less once the season's sales have brought a lot.</summary>
    public int GetReinvestment(int fee)
    {
        var share = IsMyClub
            ? GetFinancialHealthModifier(FinancialHealthMod.TransferReinvest, _parentClub)
            : 1.25f - 0.25f * _financialHealth;
        var isRich = IsMyClub && GetTransferIncome() + fee > 3 * GetThreshold() && GetProjectedSurplusDeficit() >= 1;
        return (int)((isRich ? share * 0.25f : share) * fee);
    }

    private void BookAgentFee(int fee)
    {
        _twAgentCosts += fee;
        if (IsMyClub && InAdministration && DataManager.CurrentUser is { } user) user._adminFundsRecieved -= fee;
    }

    private static float GetAgentShare(int agent) => agent == -1 ? shareWithoutAgent : Utils.GetAgentFee(agent);

    /// <summary>The user's club; no other goes into administration.</summary>
    private static bool InAdministration => DataManager.UserMsgData() is { InAdministration: true };
}
