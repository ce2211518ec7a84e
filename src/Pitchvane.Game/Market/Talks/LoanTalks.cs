namespace Pitchvane.Game;

public enum LoanNegState { introPause, intro, showOffers, loanAgreed }

/// <summary>What a lender offers: what we pay each week, until when, and what else is in the small print.</summary>
public sealed record LoanDeal(int Wage, int Month, bool CanRecall, bool CanBuy)
{
    /// <summary>What remains of it when he has got his wage goes to his club.</summary>
    public int GetFee(Player player) => Math.Max(Wage - player._wage, 0);

    public DateTime Ends => Player.GetLoanExpiryDate(Month);
}

/// <summary>Another club's manager says on what terms he would lend one of his players.</summary>
public sealed class LoanTalks(Player player, Club borrower) : IFeeTalks
{
    private readonly Club? lender = player._currentClub;
    private readonly Manner manner = new();

    public Player Player => player;

    public LoanNegState State { get; private set; }

    public IReadOnlyList<LoanDeal> Deals { get; private set; } = [];

    public bool HasBegun => State != LoanNegState.introPause;

    public string Words => State switch
    {
        LoanNegState.intro => Texts.Get(IsProspect ? manner.Of("LoanIntroProspect", "LoanIntroProspect2")
            : manner.Of("LoanIntroUnwanted", "LoanIntroUnwanted2"), player._playerName),
        LoanNegState.showOffers => Texts.Get("LoanOffer"),
        LoanNegState.loanAgreed => Texts.Get(manner.Of("LoanConfirmed", "LoanConfirmed2")),
        _ => "",
    };

    public Mood Mood => State == LoanNegState.loanAgreed ? Mood.Overjoyed : IsProspect ? Mood.Content : Mood.Neutral;

    private bool IsProspect => player._squadStatus == SquadStatus.Prospects;

    public void Open() => State = LoanNegState.intro;

    public void NameTerms()
    {
        Deals = MakeDeals();
        State = LoanNegState.showOffers;
    }

    /// <summary>Nobody can be borrowed twice, nor from a club that he has left.</summary>
    public void Take(LoanDeal deal)
    {
        if (State != LoanNegState.showOffers || player._currentClub != lender
            || player.IsOnLoan() || !borrower._squadController.CanLoan()) return;
        borrower._squadController.Loan(player, deal.Wage, deal.CanRecall, deal.CanBuy, deal.Month);
        State = LoanNegState.loanAgreed;
    }

    /// <summary>For a prospect the lender wants matches, for somebody he can spare his money.</summary>
    private List<LoanDeal> MakeDeals()
    {
        float estimate = player.GetWageEstimateForClub(borrower, forInit: false);
        var share = Math.Min(estimate + (player._wage - estimate) / (IsProspect ? 6 : 3), 3 * player._wage);
        var seasonEnd = DateManager.GetEndOfSeasonDate().Month;
        return (IsProspect, DateManager.gameDate.Month == 1) switch
        {
            (true, true) => [Deal(1, TransferTalks.GetLoanEndDate(1).Month, false, false), Deal(1.4f, seasonEnd, true, false)],
            (true, false) => [Deal(1, seasonEnd, false, false), Deal(1.25f, 12, true, false)],
            (false, true) => [Deal(1, seasonEnd, true, true)],
            _ => [Deal(1, seasonEnd, true, true), Deal(1.25f, 12, true, true)],
        };

        LoanDeal Deal(float part, int month, bool canRecall, bool canBuy) =>
            new((int)Utils.RoundToSignificantFigure(share * part), month, canRecall, canBuy);
    }
}
