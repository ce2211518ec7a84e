namespace Pitchvane.Game;

public enum TransferOfferState
{
    introPause, makeInitialOffer, improveOffer, ultimatum, withdraw, feeAgreed, requestFeeAgreed, requestFeeRejected,
}

/// <summary>
/// A club wants one of the user's players. It opens below what it would pay and raises with each refusal, until its patience
/// ends; the user may name a fee of his own once.
/// </summary>
public sealed class ReceivedOfferTalks(Mail offer) : IFeeTalks
{
    private const int LastWordOnHighDemand = 30;

    private static readonly float[] raises = [1.1f, 1.15f, 1.2f];

    private readonly Bid bid = Bid.Of(offer);
    private readonly Manner manner = new();
    private readonly int term = AgentTerms.GetRandomAgentTerm(offer.GetPlayer()!);
    private int fullOffer, bids, maxBids, minOffer, maxOffer;
    private bool isRefused, hasNamedFee;

    public Player Player { get; } = offer.GetPlayer()!;

    public Club Bidder { get; } = offer.GetClub()!;

    public TransferOfferState State { get; private set; }

    public bool HasBegun => State != TransferOfferState.introPause;

    /// <summary>What the bidder would pay today.</summary>
    public int LastOffer { get; private set; }

    /// <summary>What lay on the table before he raised; 0 at first.</summary>
    public int OfferBefore { get; private set; }

    /// <summary>The figure that the user has before him: the offer, or what he would ask.</summary>
    public int Figure { get; private set; }

    /// <summary>A bid stands, and a fee can be named.</summary>
    public bool IsOpen => State is TransferOfferState.makeInitialOffer or TransferOfferState.improveOffer;

    private bool HasRaised => bids > 1;

    public bool CanReject => IsOpen || State == TransferOfferState.ultimatum;

    public string Words => State switch
    {
        TransferOfferState.makeInitialOffer => Texts.Get(manner.Of("TransferOfferIntro", "TransferOfferIntro2", "TransferOfferIntro3",
            "TransferOfferIntro4", "TransferOfferIntro5", "TransferOfferIntro6"), Player._playerName, Money(Figure)),
        TransferOfferState.improveOffer => Texts.Get(manner.Again(bids, "E_TransferOfferReceived2", "TransferRaised2", "TransferRaised3",
            "TransferRaised4", "TransferRaised5", "TransferRaised6"), Money(Figure), Player._playerName),
        TransferOfferState.ultimatum => Texts.Get(
            manner.Of("TransferUltimatum", "TransferUltimatum2", "TransferUltimatum3"), Money(Figure)),
        TransferOfferState.withdraw when HasRaised => Texts.Get(
            manner.Of("E_TransferOfferWithdrawn", "TransferWithdrawn2", "TransferWithdrawn3")),
        TransferOfferState.withdraw when isRefused => Texts.Get(
            manner.Of("E_TransferOfferWithdrawn", "TransferWithdrawn3", hasNamedFee ? "TransferWithdrawn2" : "TransferWithdrawn4")),
        TransferOfferState.withdraw => Texts.Get("E_TransferOfferWithdrawn"),
        TransferOfferState.feeAgreed => Texts.Get("TransferAgreed", Money(Figure), Player._playerName),
        TransferOfferState.requestFeeAgreed => Texts.Get("TransferRequestAgreed", Money(Figure)),
        TransferOfferState.requestFeeRejected => Texts.Get("TransferCantAgree"),
        _ => "",
    };

    public Mood Mood => State switch
    {
        TransferOfferState.makeInitialOffer => Mood.Content,
        TransferOfferState.ultimatum => Mood.Worried,
        TransferOfferState.withdraw or TransferOfferState.requestFeeRejected => Mood.Angry,
        TransferOfferState.feeAgreed or TransferOfferState.requestFeeAgreed => Mood.Overjoyed,
        _ => Mood.Neutral,
    };

    public void Open()
    {
        if (State != TransferOfferState.introPause) return;
        TransferTalks.GetInitialOffer(Player, Bidder, bid.Fee, bid.OfferType, out fullOffer, out maxBids);
        Figure = LastOffer = TransferTalks.GetOpening(Player, Bidder, bid);
        fullOffer = Math.Max(fullOffer, LastOffer);
        (bids, minOffer, maxOffer) =
            (1, TransferTalks.RoundTransferFee(fullOffer / 4), (int)Utils.RoundToSignificantFigure(fullOffer * 4f));
        State = TransferTalks.CanPay(Bidder, Math.Max(bid.Fee, LastOffer))
            ? TransferOfferState.makeInitialOffer
            : TransferOfferState.withdraw;
    }

    public void IncreaseOffer()
    {
        if (IsOpen) Figure = Math.Min(Figure + Utils.GetSignificantFigureInterval(Figure, true), maxOffer);
    }

    public void DecreaseOffer()
    {
        if (IsOpen) Figure = Math.Max(Figure - Utils.GetSignificantFigureInterval(Figure, false), minOffer);
    }

    /// <summary>Takes what is offered, whatever figure the user has played with. True when the talks are over and done with.</summary>
    public bool Accept()
    {
        if (CanReject)
        {
            StandBy(TransferOfferState.feeAgreed);
            return false;
        }
        if (State == TransferOfferState.introPause) return false;
        if (State is TransferOfferState.feeAgreed or TransferOfferState.requestFeeAgreed) SaleRules.Accept(offer, Figure, Figure, term);
        else SellOverHisHead();
        MailManager.DestroyMail(offer);
        return true;
    }

    public void Reject()
    {
        isRefused = true;
        if (State == TransferOfferState.ultimatum) State = TransferOfferState.withdraw;
        if (!IsOpen) return;
        Figure = LastOffer;
        if (bids == maxBids || (int)Utils.RoundToSignificantFigure(fullOffer * 1.1f) < Figure || !Raise())
            State = Rng.Next(0, 100) < 50 ? TransferOfferState.withdraw : TransferOfferState.ultimatum;
    }

    /// <summary>The further the fee lies above what the bidder has in hand, the less he likes it.</summary>
    public void RequestFee()
    {
        if (!IsOpen) return;
        hasNamedFee = true;
        float asked = Figure, full = fullOffer;
        if (asked >= 0.9f * full && Rng.Next(0, 100) < LastWordOnHighDemand) StandBy(TransferOfferState.ultimatum);
        else if (asked <= LastOffer) TakeFigure();
        else if (TransferTalks.Limit(Player, Bidder, Figure) < Figure) StandBy(TransferOfferState.requestFeeRejected);
        else if (asked * 0.9f < LastOffer)
        {
            if (Rng.Next(0, 100) < 25) TakeFigure();
            else StandBy(TransferOfferState.ultimatum);
        }
        else if (asked < 0.75f * full) TakeFigure();
        else if (asked < 0.9f * full ? Rng.Next(0, 100) > 49 : asked >= 1.1f * full || Rng.Next(0, 100) > 19)
            StandBy(TransferOfferState.requestFeeRejected);
        else TakeFigure();
    }

    /// <summary>He writes his cheque anew.</summary>
    private void TakeFigure() => (LastOffer, State) = (Figure, TransferOfferState.requestFeeAgreed);

    /// <summary>What counts is the bidder's own last offer, never the fee that he has just refused.</summary>
    private void StandBy(TransferOfferState state)
    {
        Figure = LastOffer;
        State = state;
    }

    /// <summary>False when he is where he cannot go any higher.</summary>
    private bool Raise()
    {
        var raised = (int)Utils.RoundToSignificantFigure(LastOffer * raises[Rng.Next(0, raises.Length)]);
        raised = TransferTalks.Limit(Player, Bidder, raised);
        if (raised <= LastOffer) return false;
        bids++;
        OfferBefore = LastOffer;
        Figure = LastOffer = raised;
        State = TransferOfferState.improveOffer;
        return true;
    }

    /// <summary>A board in money trouble may take what its man has turned down.</summary>
    private void SellOverHisHead()
    {
        if (SaleRules.CanSpare(Player) && TransferTalks.GetPlayerAcceptedWage(Player) <= bid.Wage)
            TransferMarket.AreBoardSellingPlayer(Bidder, Player, Figure, bid.Wage);
    }
}
