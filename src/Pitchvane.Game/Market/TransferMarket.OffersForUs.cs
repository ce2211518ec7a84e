using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>A club wants one of the user's players.</summary>
public static partial class TransferMarket
{
    private static void BringBeforeUser(PVXUser user, Club myClub, Player player, PlayerTransferOffer offer, Club bidder)
    {
        if (IsLeftInPeace(player)) return;
        var valuation = player.GetGenericPlayerValuation();
        var fee = GetFeeForOurPlayer(player, bidder, valuation);
        if (player.GetTimeInJob() < leastDaysBeforeSale || fee < (int)(user.transferOfferCutOffVal * valuation)) return;
        s_activeOffers[player._pID] = new PlayerOfferList { offeree = player, offers = [offer] };

        if (user.userMessageData.DaysOverTransferBudget >= 1 && DateManager.gameDate.Month is 1 or 8
            && myClub._financeController.ShouldForceSell())
        {
            SellByBoard(player, bidder, fee, offer._wageAmount);
            s_activeOffers.Remove(player._pID);
            return;
        }
        if (user.userRole is PVXUser.UserRole.Manager or PVXUser.UserRole.Coach
            && HandleTransferForManagerRole(player, bidder, fee, offer._wageAmount, valuation))
        {
            if (!MailManager.DoesMailForPlayerExist(Mail.MailType.TransferOfferDirectorAsk, player)) OfferAnswered(player);
            return;
        }
        MailManager.AddMail(Mail.MailType.TransferOfferReceived1, Mail.GetManagerAtClubAddressLine(bidder), 14, 0, Mail.DecideNow,
            player, club: bidder, carries: new Bid(fee, offer._wageAmount, OfferType: Rng.Next(0, 4)));
        if (user.userRole is PVXUser.UserRole.Director or PVXUser.UserRole.Chairman) LetManagerObject(myClub, player);
        if (bidder.GetClubRating() > myClub.GetClubRating() + 8)
            PanelManager.ShowTickerTapeMessage(player, TickerTapePanelType.PlayerWantsToJoinClub, null, "ButtonOkay", 0, bidder);
    }

    /// <summary>Whoever needs him much more than others pays part of the difference, within reason.</summary>
    private static int GetFeeForOurPlayer(Player player, Club bidder, int valuation)
    {
        if (player.IsTransferListed()) return TransferTalks.RoundTransferFee(player.GetMinTransferFee(true));
        var value = player.GetBaseValueToClub(bidder);
        if (1.4f * valuation >= value) return TransferTalks.RoundTransferFee(value);
        var star = player.GetRoundedOverallRating() > 84;
        var extra = star ? (int)((value - valuation) / 2.5f) : (value - valuation) / 4;
        var most = Math.Min((star ? 2L : 4) * valuation, Rng.Next(160_000_000, 180_000_000));
        return TransferTalks.RoundTransferFee((int)Math.Min(valuation + extra, most));
    }

    private static void SellByBoard(Player player, Club buyer, int fee, int wage)
    {
        buyer._squadController.Hire(player, wage, fee, -1, -1);
        MailManager.AddMail(Mail.MailType.PlayerSoldByBoard, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention, player,
            club: buyer, carries: new Bid(fee));
    }

    private static void LetManagerObject(Club myClub, Player player)
    {
        TickerTapePanelType? objection = player._squadStatus switch
        {
            SquadStatus.FirstString => TickerTapePanelType.ManagerDontSellPlayer,
            SquadStatus.SecondString or SquadStatus.Reserves when player.GetRoundedOverallRating() > myClub.GetClubRating() - 4 =>
                TickerTapePanelType.ManagerDontSellPlayerRes,
            _ => null,
        };
        if (objection != null)
            PanelManager.ShowTickerTapeMessage(myClub.GetStaffMember(StaffType.Manager), objection.Value, "ButtonOkay",
                "PlayerProfile", 0, player);
    }
}
