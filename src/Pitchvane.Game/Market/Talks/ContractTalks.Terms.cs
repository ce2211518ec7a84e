using static Pitchvane.Game.WageOfferState;

namespace Pitchvane.Game;

/// <summary>The figures on the table, and what they cost the club.</summary>
public sealed partial class ContractTalks
{
    private const int maxTerm = 5;
    private const float usualSigningOnFee = 0.1f;

    private readonly int startingWage, maxWage, startingSigningOnFee, minTerm;

    /// <summary>Only what is said and signed goes in the steps in which wages are paid.</summary>
    private int wage;

    public int OfferedWage => AgentTerms.RoundWage(AgentTerms.Rounded(wage));

    public int SigningOnFee { get; private set; }

    /// <summary>In years; 0 is half a year.</summary>
    public int Term { get; private set; }

    public int AskedWage { get; }

    public int AskedTerm { get; }

    public int AskedSigningOnFee => GetUsualSigningOnFee(AskedWage, AskedTerm);

    /// <summary>What the board would offer.</summary>
    public int SuggestedWage { get; }

    /// <summary>A renewal goes on from the contract that he has.</summary>
    public DateTime Expiry => IsRenewal ? atFirst.End.AddYears(Term) : new DateTime(DateManager.gameDate.Year + Term, 6, 30);

    public int AnnualWage => OfferedWage * weeksInYear;

    public int AgentsFee => Client.Club._financeController.GetAgentFee(OfferedWage, Term, Utils.GetAgent(Client.Style));

    /// <summary>A contract may end before the year does.</summary>
    public int Year1Cost => Math.Min(AgentsFee + SigningOnFee + AnnualWage, TotalContractCost);

    public int TotalContractCost => AgentsFee + SigningOnFee + (int)((Expiry - DateManager.gameDate).TotalDays / 365.25 * AnnualWage);

    /// <summary>What was agreed with his club.</summary>
    public int Fee { get; }

    public int ExtraWage => OfferedWage - (IsRenewal ? startingWage : 0);

    /// <summary>What a signature under these terms would cost the club.</summary>
    public PurseChange Costs => PurseChange.Pay(Fee + SigningOnFee + AgentsFee + SideCosts.Now,
        ExtraWage + SideCosts.AWeek - Client.StandInsWage);

    /// <summary>Neither the board nor the bank would stop a signature under these terms.</summary>
    public bool IsAffordable => Client.GetObstacle(OfferedWage) != FreeAgentBidResponse.BoardBlockOffer
        && (Client.IsNeeded || UserMessageData.WillBankSanctionSpendingOnPlayers(-Costs.Fees));

    /// <summary>For whoever goes and comes with him.</summary>
    private (int Now, int AWeek) SideCosts =>
        Client.People is { } people ? (people.Severance + people.GetFees(Term), people.ExtraWage) : default;

    private float Weeks => AgentTerms.GetYears(Term) * weeksInYear;

    private int OfferedPackage => (int)(Weeks * wage) + SigningOnFee;

    private int LeastWage => (int)(0.75f * startingWage);

    private int LeastSigningOnFee => AgentTerms.Rounded(0.5f * startingSigningOnFee);

    private int MostSigningOnFee => Math.Max(AgentTerms.Rounded(1.5f * startingSigningOnFee), AskedSigningOnFee);

    public void IncreaseWage() => SetWage(Math.Min(wage + Utils.GetSignificantFigureInterval(wage, true), maxWage));

    public void DecreaseWage() => SetWage(Math.Max(wage - Utils.GetSignificantFigureInterval(wage, false), LeastWage));

    /// <summary>As near to it as he may go.</summary>
    public void OfferWage(int amount) => SetWage(Math.Clamp(amount, LeastWage, maxWage));

    public void IncreaseSigningFee()
    {
        var raised = SigningOnFee + Utils.GetSignificantFigureInterval(SigningOnFee, true);
        if (IsOpen && raised <= MostSigningOnFee) SigningOnFee = raised;
    }

    public void DecreaseSigningFee()
    {
        if (IsOpen) SigningOnFee = Math.Max(SigningOnFee - Utils.GetSignificantFigureInterval(SigningOnFee, false), LeastSigningOnFee);
    }

    public void OfferSigningFee(int amount)
    {
        if (IsOpen) SigningOnFee = Math.Clamp(amount, LeastSigningOnFee, MostSigningOnFee);
    }

    public void IncreaseTerm() => OfferTerm(Term + 1);

    public void DecreaseTerm() => OfferTerm(Term - 1);

    public void OfferTerm(int years)
    {
        if (IsOpen) Term = Math.Clamp(years, minTerm, maxTerm);
    }

    private void SetWage(int amount)
    {
        if (IsOpen) wage = amount;
    }

    private static int GetUsualSigningOnFee(int wage, int term) =>
        AgentTerms.Rounded(AgentTerms.GetYears(term) * wage * weeksInYear * usualSigningOnFee);

    /// <summary>
    /// What the agent wants for a contract of this length, all of it together. Whatever his mood, what he has asked for is enough; only
    /// a longer contract may cost more.
    /// </summary>
    private (int Wage, int SigningOnFee, int Total) GetWantedPackage(int leastWage)
    {
        var wanted = Math.Max(AgentTerms.GetDesiredWage(Client.GetDemands().Least, Term), leastWage);
        if (Term <= AskedTerm) wanted = Math.Min(wanted, AskedWage);
        var wages = (int)(Weeks * wanted);
        var signingOnFee = AgentTerms.Rounded(usualSigningOnFee * wages);
        return (wanted, signingOnFee, wages + signingOnFee);
    }

    /// <summary>So close to a deal he asks for what is missing, and no more.</summary>
    private void MeetHalfWay()
    {
        State = finalOffer;
        if (Term < desiredTerm.Min) Term++;
        if (Term > desiredTerm.Max) Term--;
        var wanted = GetWantedPackage(leastWage: 0);
        wage = AgentTerms.RoundWage(Math.Max(Math.Max(2 * wanted.Wage - wage, wage), Client.LeastInNewPost));
        var missing = (wanted.Total - OfferedPackage) / Weeks;
        if (missing <= 0) return;
        var raised = AgentTerms.Rounded(missing + wage);
        wage = raised == wage ? raised + Utils.GetSignificantFigureInterval(missing + raised, true) : raised;
    }

    /// <summary>He has lost patience: now it is what he asked for, whatever was said since.</summary>
    private void DictateTerms(WageOfferState state)
    {
        State = state;
        wage = AgentTerms.RoundWage(AgentTerms.Rounded(Client.GetDemands().Demand));
        Term = Math.Clamp(Term, desiredTerm.Min, desiredTerm.Max);
        SigningOnFee = GetUsualSigningOnFee(wage, Term);
    }
}
