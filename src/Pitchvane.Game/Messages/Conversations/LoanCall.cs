namespace Pitchvane.Game;

/// <summary>Another club would borrow a player, and haggles over how much of his wage it pays.</summary>
public sealed class LoanCall(Staff manager, LoanBid bid)
    : PhoneCall(new(manager._name, Utils.GetRoleString(manager), Person.Of(manager), bid.Borrower))
{
    public enum LoanNegotiationState { intro, loanAgreed, reOffer, pullOut }

    private const int leastFitPlayers = 19;

    private static readonly Phrase[] reOffers = ["Call_Reoffer", "Call_Reoffer1", "Call_Reoffer2"];

    private LoanNegotiationState negState;
    private int offerNumber = 1;
    private Phrase nextOffer;

    public Player Player => bid.Player;

    public int EndMonth { get; } = bid.Offer.expiryMonth != 0 ? bid.Offer.expiryMonth : DateManager.GetEndOfSeasonDate().Month;

    /// <summary>What the club pays towards the wage each week.</summary>
    public int WeeklyFee { get; private set; } = bid.Offer.baseWage;

    public int? FeeBefore { get; private set; }

    public override string Words => negState switch
    {
        LoanNegotiationState.intro => Texts.Get("Call_LoanOffer2", Money(WeeklyFee), (EndMonth - DateManager.gameDate.Month + 12) % 12),
        LoanNegotiationState.loanAgreed => Texts.Get("Call_OfferAgreed"),
        LoanNegotiationState.reOffer => Texts.Get(nextOffer, Money(WeeklyFee)),
        _ => Texts.Get("Call_NoOffer"),
    };

    public override void End() => bid.Reject();

    /// <summary>The user's own manager may have another opinion.</summary>
    protected override void Accept()
    {
        (negState, IsOver) = (LoanNegotiationState.loanAgreed, true);
        if (MyClub is not { } club) return;
        if (CanGo(club)) Lend();
        else if (club.GetStaffMember(StaffType.Manager) is { } ours)
            MailManager.AddMail(Mail.MailType.LoanEnquiryPlayerBlocked, Phrase.Plain(ours._name), 7, 0, Mail.WantsAttention, Player, ours);
    }

    protected override void Refuse()
    {
        (offerNumber, FeeBefore, WeeklyFee) = (offerNumber + 1, WeeklyFee, AgentTerms.Rounded(WeeklyFee + bid.Offer.increments));
        IsOver = WeeklyFee >= bid.Offer.maxOffer;
        negState = IsOver ? LoanNegotiationState.pullOut : LoanNegotiationState.reOffer;
        nextOffer = reOffers[offerNumber <= reOffers.Length ? offerNumber - 1 : Rng.Show.Next(0, reOffers.Length)];
    }

    private bool CanGo(Club club) => !Player.IsOnLoan() && (DataManager.CurrentUser is { InBoardroom: false }
        || (Player._squadStatus != SquadStatus.FirstString && club._squadController.GetAvailablePlayerCount() >= leastFitPlayers));

    private void Lend()
    {
        var share = (int)(100f * WeeklyFee / Math.Max(Player._wage, 1));
        bid.Borrower._squadController.Loan(Player, WeeklyFee, canRecall: true, optionToBuy: false, EndMonth);
        DataManager.CurrentUser?.ClearLoanOffersForPlayer(Player);
        MailManager.AddMail(Mail.MailType.LoanPlayerAgreed, MailManager.GetFromMyClubAddress(), 14, 0, Mail.Done, Player,
            club: bid.Borrower, carries: new Amount(share));
    }
}
