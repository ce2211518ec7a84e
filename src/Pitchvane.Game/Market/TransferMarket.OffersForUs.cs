using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>A club wants one of the user's players.</summary>
public static partial class TransferMarket
{
    private static void BringBeforeUser(PVXUser user, Club myClub, Player player, PlayerTransferOffer offer, Club bidder)
    {
        var valuation = player.GetGenericPlayerValuation();
        var fee = TransferTalks.Limit(player, bidder, GetFeeForOurPlayer(player, bidder, valuation));
        var least = user.transferOfferCutOffVal * (player.IsTransferListed() ? Math.Min(player.AskingPrice, valuation) : valuation);
        if (player.GetTimeInJob() < leastDaysBeforeSale || fee < Math.Max((int)least, 1) || IsAnswered(player, bidder, fee)) return;
        s_activeOffers[player._pID] = new PlayerOfferList { offeree = player, offers = [offer] };

        if (user.userMessageData.DaysOverTransferBudget >= 1 && DateManager.gameDate.Month is 1 or 8
            && myClub._financeController.ShouldForceSell())
        {
            SellByBoard(player, bidder, fee, offer._wageAmount);
            s_activeOffers.Remove(player._pID);
            return;
        }
        if (!user.InBoardroom && HandleTransferForManagerRole(player, bidder, fee, offer._wageAmount, valuation))
        {
            if (!MailManager.DoesMailForPlayerExist(Mail.MailType.TransferOfferDirectorAsk, player)) OfferAnswered(player, bidder, fee);
            return;
        }
        MailManager.AddMail(Mail.MailType.TransferOfferReceived1, Mail.GetManagerAtClubAddressLine(bidder), 14, 0, Mail.DecideNow,
            player, club: bidder, carries: TransferTalks.MakeBid(player, bidder, fee, offer._wageAmount));
        if (!player.IsTransferListed()) LetThemPlead(user, myClub, player, bidder);
    }

    /// <summary>The manager would keep him, he would go: each says so once.</summary>
    private static void LetThemPlead(PVXUser user, Club myClub, Player player, Club bidder)
    {
        var talk = TalkAbout(player);
        if (user.InBoardroom && !talk.managerHasPleaded) talk.managerHasPleaded = LetManagerObject(myClub, player);
        if (talk.playerHasPleaded || bidder.GetClubRating() <= myClub.GetClubRating() + 8) return;
        talk.playerHasPleaded = true;
        PanelManager.ShowTickerTapeMessage(player, TickerTapePanelType.PlayerWantsToJoinClub, null, "ButtonOkay", 0, bidder);
    }

    /// <summary>Whoever needs him much more than others pays part of the difference, within reason.</summary>
    private static int GetFeeForOurPlayer(Player player, Club bidder, int valuation)
    {
        if (player.IsTransferListed()) return player.AskingPrice;
        var value = player.GetBaseValueToClub(bidder);
        if (1.4f * valuation >= value) return TransferTalks.RoundTransferFee(value);
        var star = player.GetRoundedOverallRating() > 84;
        var extra = star ? (int)((value - valuation) / 2.5f) : (value - valuation) / 4;
        var most = Math.Min((star ? 2L : 4) * valuation, Rng.Next(160_000_000, 180_000_000));
        return TransferTalks.RoundTransferFee((int)Math.Min(valuation + extra, most));
    }

    /// <summary>They keep their money together until the user has answered.</summary>
    private static HashSet<Club> GetBiddersForOurs() =>
        [.. MailManager.GetMail(false).Where(x => MailManager.IsOpenSale(x._mailType)).Select(x => x.GetClub()).OfType<Club>()];

    /// <summary>Whoever has spent the money all the same.</summary>
    private static void WithdrawBids()
    {
        foreach (var mail in MailManager.GetMail(false).FindAll(x => MailManager.IsBid(x._mailType)))
        {
            if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } bidder) continue;
            if (TransferTalks.CanPay(bidder, Bid.Of(mail).Fee)) continue;
            MailManager.DestroyMail(mail);
            TellOfWithdrawal(player, bidder);
        }
    }

    public static void TellOfWithdrawal(Player player, Club bidder) => MailManager.AddMail(Mail.MailType.TransferOfferWithdrawn,
        Mail.GetManagerAtClubAddressLine(bidder), 7, 0, Mail.WantsAttention, player, club: bidder);

    private static void SellByBoard(Player player, Club buyer, int fee, int wage)
    {
        buyer._squadController.Hire(player, wage, fee, -1, -1);
        MailManager.AddMail(Mail.MailType.PlayerSoldByBoard, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention, player,
            club: buyer, carries: new Bid(fee));
    }

    private static bool LetManagerObject(Club myClub, Player player)
    {
        TickerTapePanelType? objection = player._squadStatus switch
        {
            SquadStatus.FirstString => TickerTapePanelType.ManagerDontSellPlayer,
            SquadStatus.SecondString or SquadStatus.Reserves when player.GetRoundedOverallRating() > myClub.GetClubRating() - 4 =>
                TickerTapePanelType.ManagerDontSellPlayerRes,
            _ => null,
        };
        if (objection is null) return false;
        PanelManager.ShowTickerTapeMessage(myClub.GetStaffMember(StaffType.Manager), objection.Value, "ButtonOkay",
            "PlayerProfile", 0, player);
        return true;
    }
}
