namespace Pitchvane.Game;

/// <summary>Money that moves within the open week.</summary>
public sealed partial class FinanceController
{
    public void ReceiveFunds(int amount) => _twOtherIncome += amount;

    public void RecieveSponshordhipBonus(int amount) => _twSponsorshipIncome += amount;

    public void AwardTvMoney(int amount) => _twTVIncome += amount;

    public void GrantAwardMoney(int amount) => _twCompetitionIncome += amount;

    public void AccrueOperatingCosts(int amount) => _twOperatingCosts += amount;

    public void SpendDevFunds(int amount) => _twDevCosts += amount;

    /// <summary>For work that the user has paid in part: the club's share takes nothing from the transfer budget.</summary>
    public void SpendDevFundsBesideBudget(int amount)
    {
        SpendDevFunds(amount);
        _transferBudget += amount;
    }

    public void PaySeverance(int amount) => _twTransferCosts += amount;

    public static int GetSigningOnFee(int wage, int term, bool signingFromAnotherClub) =>
        (int)(wage * term * weeksInYear * (signingFromAnotherClub ? 0.1f : 0.05f));

    public void FinePlayer(int fineAmount) => _lwWageFines += fineAmount;

    public void WitholdTransferFunds(int amount) => _witheldTransfer += amount;

    public void ReleaseWitheldTransferFunds(int amount) => _witheldTransfer = Math.Max(0, _witheldTransfer - amount);

    /// <summary>A founded club's first people come without fees, also for their agents.</summary>
    public void ResetTransferCosts() => _twTransferCosts = _twAgentCosts = 0;

    /// <summary>Outside the ledger.</summary>
    public void UpdateBalance(int amount)
    {
        var before = _balance;
        _balance = Clamp((long)_balance + amount);
        _outsideLedger += _balance - before;
    }

    /// <summary>By money that the ledger names.</summary>
    private void Settle(int amount)
    {
        UpdateBalance(amount);
        _outsideLedger -= amount;
    }

    public void SetSupplementaryPayment(int amount) => _supplementaryMoney = amount;

    public void PayEndOfSeasonRewardBonus() => _payHitSeasonTargetBonus = true;
}
