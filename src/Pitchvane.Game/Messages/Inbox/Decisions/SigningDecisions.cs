using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Players whom the user's club could have, for good or for a time.</summary>
internal static class SigningDecisions
{
    public static readonly Decision[] Rows =
    [
        new(ManagerSigningReq1stString, ManagerSigningReqReserve, ManagerSigningReq1stStringUpgrade, ManagerSigningReqReserveUpgrade,
            U23ManagerSigningReq, U23ManagerSigningReqSS) { Left = Ends("Decline", Forget), Right = ViewProfile },
        new(ScoutYouthPlayerRecommend2, YourTransferBlocked, BoardBlocksContractBudget)
            { Left = Stays("BackToInbox"), Right = ViewProfile },
        new(ScoutPlayerRecommend) { Right = ViewProfile },
        new(TransferTargets, CostliestPlaces, AgentPlayerOffers, AgentplayersExpiring, AgentplayersUnhappy)
            { Left = Stays("BackToInbox"), Right = Leads("PlayerShortlists", Destination.Targets) },
        new(PlayerPreInterest) { Left = Ends("No Thanks", LoseInterest), Right = ViewProfile },
        new(ContractOfferInterested) { Left = Ends("PullOut", ClearBid), Right = ViewProfile },
        new(LoanOfferClub)
        {
            Left = Ends("Decline"), Right = Ends("Accept", Borrow), Changes = x => PurseChange.Pay(0, LoanTerms.Of(x).WeeklyFee),
        },
        new(LoanToBuy) { Left = Stays("Decline"), Right = Ends("Accept", Buy) },
    ];

    /// <summary>For which a player can be kept after his loan. What his club has written down stands.</summary>
    public static int GetPriceAfterLoan(Mail mail, Player player) => Bid.Of(mail).Fee is > 0 and var fee ? fee
        : (int)Utils.RoundToSignificantFigure(player.GetMinFeeThatTheClubWillAccept());

    /// <summary>The talks about the person are over.</summary>
    public static void ClearBid(Mail mail)
    {
        if (mail.GetPlayer() is { } player) TransferMarket.ClearPlayerBid(player);
        else if (mail.GetStaff() is { } member) StaffTransferMarket.ClearPlayerBid(member);
    }

    /// <summary>Whoever has said no may be asked anew. What was agreed stands, however often the user reads of it.</summary>
    public static void ForgetRefusal(Mail mail)
    {
        var isAgreed = mail.GetPlayer() is { } player ? TransferMarket.HasHadBidAccepted(player)
            : mail.GetStaff() is { } member && StaffTransferMarket.HasHadBidAccepted(member);
        if (!isAgreed) ClearBid(mail);
    }

    private static void Forget(Mail mail)
    {
        if (mail.GetPlayer() is { } player) TransferMarket.RemoveShortlistedPlayer(player);
    }

    private static void LoseInterest(Mail mail)
    {
        if (mail.GetPlayer() is { } player) TransferMarket.CancelInterest(player);
    }

    private static void Borrow(Mail mail)
    {
        if (mail.GetPlayer() is { } player && !player.IsOnLoan())
            MyClub?._squadController.Loan(player, LoanTerms.Of(mail).WeeklyFee, canRecall: true, optionToBuy: false, monthExpires: 0);
    }

    private static void Buy(Mail mail)
    {
        if (mail.GetPlayer() is { } player) TransferTalks.SendAcceptableOffer(player, GetPriceAfterLoan(mail, player), firstBid: true);
    }
}
