namespace Pitchvane.Game;

public enum BidState
{
    introPause, makeInitialOffer, improveOffer, finalOffer, ultimatum, ultimatumStarPlayer, feeAgreed, agentRejected, blocked,
}

/// <summary>
/// The user bids for another club's player. Its manager takes a fair fee, asks for more, or names his last word; nobody
/// haggles over a star.
/// </summary>
public sealed class PlayerBidTalks : IFeeTalks
{
    private const float Insult = 0.75f;

    private readonly Club buyer = MyClub!;
    private readonly int minOffer, maxOffer;
    private readonly Manner manner = new();
    private int offer;

    public PlayerBidTalks(Player player, int startValue = -1)
    {
        Player = player;
        var value = TransferTalks.RoundTransferFee(player.GetGenericPlayerValuation());
        minOffer = (int)Utils.RoundToSignificantFigure(value * 0.2f);
        maxOffer = (int)Math.Min(value * 8L, int.MaxValue);
        if (!IsChairman) (minOffer, maxOffer) = (Math.Min(minOffer, Means), Math.Min(maxOffer, Means));
        maxOffer = TransferTalks.RoundDown(maxOffer);
        offer = startValue == -1 ? Math.Min(value, maxOffer) : startValue;
    }

    public Player Player { get; }

    public BidState State { get; private set; }

    public bool HasBegun => State != BidState.introPause;

    /// <summary>What the user would pay now.</summary>
    public int Fee => TransferTalks.RoundTransferFee(offer);

    public int Lowest => minOffer;

    public int Highest => maxOffer;

    /// <summary>What has been turned down, in order, and how he took it.</summary>
    public List<(int Fee, Mood Mood)> Refused { get; } = [];

    public bool IsOpen => State is BidState.makeInitialOffer or BidState.improveOffer;

    /// <summary>His last word can only be taken or left.</summary>
    public bool IsLastWord => State is BidState.finalOffer or BidState.ultimatum or BidState.ultimatumStarPlayer;

    /// <summary>Neither the board nor the bank would stop a bid like this.</summary>
    public bool IsAffordable => BoardVeto.OfFee(Fee, buyer) is null;

    public string Words => State switch
    {
        BidState.makeInitialOffer => Texts.Get(Player._squadStatus switch
        {
            SquadStatus.Reserves or SquadStatus.Surplus =>
                manner.Of("MakeOfferReserves", "MakeOfferReserves2", "MakeOfferReserves3", "MakeOfferReserves4"),
            SquadStatus.Prospects => manner.Of("MakeOfferProspects", "MakeOfferProspects2", "MakeOfferProspects3", "MakeOfferProspects4"),
            _ => manner.Of("MakeOfferFirstString", "MakeOfferFirstString2", "MakeOfferFirstString3", "MakeOfferFirstString4"),
        }, Player._playerName),
        BidState.improveOffer => Texts.Get(manner.Of("ImproveOffer", "ImproveOffer2", "ImproveOffer3", "ImproveOffer4")),
        BidState.finalOffer => Texts.Get(manner.Of("FinalOffer", "FinalOffer2", "FinalOffer3"), Money),
        BidState.ultimatum => Texts.Get(manner.Of("Ultimatum", "Ultimatum2", "Ultimatum3"), Money),
        BidState.ultimatumStarPlayer => Texts.Get("UltimatumStarPlayer", Player._playerName, Money),
        BidState.feeAgreed => Texts.Get(manner.Of("FeeAgreed", "FeeAgreed2", "FeeAgreed3", "FeeAgreed4")),
        BidState.agentRejected => Texts.Get(manner.Of("AgentRejected", "AgentRejected2", "AgentRejected3")),
        _ => "",
    };

    public Mood Mood => State switch
    {
        BidState.improveOffer => Mood.Content,
        BidState.ultimatum => Mood.Angry,
        BidState.ultimatumStarPlayer => Mood.Proud,
        BidState.feeAgreed => Mood.Overjoyed,
        BidState.agentRejected => Mood.Worried,
        _ => Mood.Neutral,
    };

    private static bool IsChairman => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman;

    private int Means => BoardVeto.GetMeans(buyer);

    private string Money => Money(Fee);

    private float Wanted => Player.GetMinFeeThatTheClubWillAccept();

    private int MinUltimatumFee => TransferTalks.RoundTransferFee((int)(Wanted * 1.2f));

    public void Open()
    {
        if (State != BidState.introPause) return;
        State = Player.IsStarPlayer() ? BidState.ultimatumStarPlayer : BidState.makeInitialOffer;
        if (State == BidState.ultimatumStarPlayer) offer = TransferTalks.RoundTransferFee((int)Wanted);
    }

    public void IncreaseOffer() => offer = Math.Min(offer + Utils.GetSignificantFigureInterval(offer, true), maxOffer);

    public void DecreaseOffer() => offer = Math.Max(offer - Utils.GetSignificantFigureInterval(offer, false), minOffer);

    /// <summary>As near to this fee as he may go.</summary>
    public void Offer(int fee)
    {
        if (IsOpen) offer = Math.Clamp(TransferTalks.RoundTransferFee(fee), minOffer, maxOffer);
    }

    /// <summary>Puts the fee on the table. Somebody else's money has limits: then the bid never reaches the other club.</summary>
    public void Submit()
    {
        if (!IsOpen && !IsLastWord || Player._currentClub is null) return;
        var isFirst = State == BidState.makeInitialOffer;
        if (isFirst) TransferMarket.PlayerOrStaffOfferMade();
        if (!CanPay(Fee)) Block(isFirst);
        else if (IsLastWord || Fee >= Wanted) Agree(isFirst);
        else if (Fee < Insult * Wanted)
            Refuse(isFirst, CanPay(MinUltimatumFee) ? BidState.ultimatum : BidState.agentRejected, MinUltimatumFee);
        else if (isFirst) Refuse(isFirst, BidState.improveOffer, offer);
        else Refuse(isFirst, CanPay(GetFinalOfferAmount(offer)) ? BidState.finalOffer : BidState.agentRejected, GetFinalOfferAmount(offer));
    }

    /// <summary>Whoever leaves an ultimatum on the table need not come back before the window has shut.</summary>
    public void Leave()
    {
        if (State == BidState.ultimatum) TransferMarket.StopPlayerTransferBidsThisWindow(Player);
    }

    /// <summary>As far above what he wants as the last bid lay below it.</summary>
    private int GetFinalOfferAmount(int lastOffer) => (int)(2 * Wanted) - lastOffer;

    private bool CanPay(int fee) => IsChairman || TransferTalks.RoundTransferFee(fee) <= Means;

    private void Agree(bool isFirst)
    {
        TransferTalks.SendAcceptableOffer(Player, Fee, isFirst);
        State = BidState.feeAgreed;
    }

    private void Refuse(bool isFirst, BidState answer, int next)
    {
        var refused = Fee;
        TransferMarket.PlayerTransferBidMade(Player, refused, accepted: false, newBid: isFirst);
        State = answer;
        Refused.Add((refused, Mood));
        if (IsLastWord) offer = next;
    }

    private void Block(bool isFirst)
    {
        var board = MailManager.GetFromMyClubAddress();
        MailManager.AddMail(Mail.MailType.YourTransferBlocked, board, 3, 0, Mail.Done, Player, carries: new Bid(Fee));
        PanelManager.ShowNotification($"{board}", Texts.Get("Offerreceived"), false);
        TransferMarket.PlayerTransferBidMade(Player, Fee, accepted: false, newBid: isFirst);
        State = BidState.blocked;
    }
}
