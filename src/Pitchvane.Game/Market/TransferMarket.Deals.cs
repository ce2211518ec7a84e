using System.Collections;

namespace Pitchvane.Game;

/// <summary>The end of the cycle: who gets whom.</summary>
public static partial class TransferMarket
{
    public static IEnumerator ProcessOffers(bool endOfWindow)
    {
        foreach (var (_, list) in s_activeOffers.ToArray())
        {
            if (list.offeree is not { } player || player.IsOnLoan() || player.IsTransferLocked()) continue;
            if (player._currentClub == null || player._currentClub != MyClub) Settle(player, list.offers);
            yield return null;
        }
        ClearActiveOffers(endOfWindow);
    }

    /// <summary>A club bids more than it must, and more again when it isn't alone. The user bids what he has bid.</summary>
    public static int GetBidAmount(Player player, PlayerTransferOffer offer, int numBids)
    {
        if (offer._club is not { } bidder) return 0;
        if (bidder == MyClub) return GetLastPlayerBidAmount(player);
        float least = player.GetMinTransferFee(false);
        var bid = (int)((player.GetBaseValueToClub(bidder) / least / 10 + 1) * least);
        if (offer._linkedRequest != null) bid = Math.Min(bid, offer._linkedRequest._maxPrice);
        if (numBids >= 2) bid = (int)(bid * 1.15f);
        return TransferTalks.RoundTransferFee(bid);
    }

    /// <summary>After the move: tells the user how his own offer fared.</summary>
    public static void InformMyClubIfNeeded(Club? oldClub, Club? joiningClub, Player player, PlayerTransferOffer? ourOffer,
        PlayerTransferOffer? winningOffer)
    {
        if (joiningClub != null && joiningClub == MyClub)
        {
            MailFromAgent(Mail.MailType.ContractOfferAccepted);
            ClearPlayerBid(player);
            return;
        }
        if (ourOffer == null)
        {
            if (joiningClub != null && HasHadBidAccepted(player)) LoseBid(player); // his club had agreed on a fee with the user, too
            return;
        }
        if (player._currentClub == null || winningOffer == null || player.IsTransferListed())
            MailFromAgent(Mail.MailType.TransferCancelled);
        else if (oldClub == null) MailFromAgent(Mail.MailType.ContractRejectedOutBid);
        else
            MailManager.AddMail(Mail.MailType.TransferRejectedOutBid, oldClub._clubName, 7, 0, Mail.WantsAttention, player, club: oldClub);
        ClearPlayerBid(player);

        void MailFromAgent(Mail.MailType kind) =>
            MailManager.AddMail(kind, Utils.GetAgentName(player, false), 3, 0, Mail.WantsAttention, player);
    }

    /// <summary>Whom the user had on loan with the right to buy him nobody else gets before he has answered.</summary>
    internal static bool IsPromised(Player player) =>
        player._optionToBuy && MailManager.DoesMailForPlayerExist(Mail.MailType.LoanToBuy, player);

    /// <summary>An offer is void when the club has found somebody else since: one search brings one player.</summary>
    private static void Settle(Player player, List<PlayerTransferOffer> allOffers)
    {
        var seller = player._currentClub;
        var bidders = seller is null ? [] : GetBiddersForOurs();
        var isPromised = IsPromised(player);
        var offers = allOffers.FindAll(x => !x.isVoid && (x._linkedRequest is not { } search || IsOpen(search))
            && (x._club is not { } club || (!bidders.Contains(club) && (!isPromised || club == MyClub))));
        var contracted = seller != null && !player.IsTransferListed();
        var (winner, fee) = player.IsRetired ? default
            : contracted ? FindHighestBid(player, offers)
            : WithPrice(player, FindHighestWage(offers));
        var ours = offers.Find(x => x._club != null && x._club == MyClub);
        if (winner != null)
        {
            winner._club!._squadController.Hire(player, winner._wageAmount, fee, winner.GetTerm() ?? -1, winner._signingOnFee);
            if (winner._linkedRequest is { } search && IsOpen(search)) RemoveSearchRequest(search);
        }
        if (winner != null || contracted || ours != null) InformMyClubIfNeeded(seller, winner?._club, player, ours, winner);
    }

    /// <summary>The first among equals.</summary>
    private static PlayerTransferOffer? FindHighestWage(List<PlayerTransferOffer> offers)
    {
        PlayerTransferOffer? best = null;
        foreach (var offer in offers)
            if (offer._club != null && offer._wageAmount > (best?._wageAmount ?? 0)) best = offer;
        return best;
    }

    /// <summary>Whoever is up for sale costs what is asked, unless his club has agreed on another fee with the user.</summary>
    private static (PlayerTransferOffer? Offer, int Fee) WithPrice(Player player, PlayerTransferOffer? offer) => (offer,
        player._currentClub == null ? 0
        : offer?._club == MyClub && HasHadBidAccepted(player) ? GetLastPlayerBidAmount(player)
        : player.AskingPrice);

    private static (PlayerTransferOffer? Offer, int Fee) FindHighestBid(Player player, List<PlayerTransferOffer> offers)
    {
        (PlayerTransferOffer? Offer, int Fee) best = default;
        var least = player.GetMinTransferFee(false);
        foreach (var offer in offers)
        {
            if (offer._club is not { } bidder || !CanPay(offer, bidder)) continue;
            var bid = GetBidAmount(player, offer, offers.Count);
            if (best.Offer == null || bid > best.Fee || (bid == best.Fee && offer._wageAmount > best.Offer._wageAmount))
                best = (offer, bid);
        }
        return best;

        // With the user, or his director, the seller has agreed on a fee already, whatever the player may be worth to them.
        bool CanPay(PlayerTransferOffer offer, Club bidder) => bidder == MyClub ? HasHadBidAccepted(player)
            : least <= (offer._linkedRequest?._maxPrice ?? int.MaxValue) && least < player.GetBaseValueToClub(bidder);
    }
}
