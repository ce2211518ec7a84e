using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>A player whose contract is nearly over is not sold, and takes it as he is.</summary>
internal static class LastMonthsRules
{
    private const int MoraleAfterRefusal = 20;

    public static void Refuse(Mail mail)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { } player || mail.GetClub() is not { } bidder) return;
        var bid = Bid.Of(mail);
        var urges = bidder.GetClubRating() > club.GetClubRating() + 8 && UrgesSale(player);
        if (bid.OfferType != 0 && TransferMarket.IsOpen())
        {
            if (urges)
                PanelManager.ShowTickerTapeMessage(player, TickerTapePanelType.PlayerUrgesClubToAcceptOffer, null, "ButtonOkay", 0, bidder);
            Write(MailType.TransferOfferReceived2, 14, DecideNow);
            return;
        }
        if (TransferMarket.AreBoardSellingPlayer(bidder, player, bid.Fee, bid.Wage)) return;
        if (urges && player._morale > MoraleAfterRefusal) player.AdjustMorale(MoraleAfterRefusal - player._morale);
        if (Rng.Next(0, 100) > 50) Write(MailType.TransferOfferWithdrawn, 7, WantsAttention);
        if (bidder.GetClubRating() > player.GetRoundedOverallRating() + 10)
            MailManager.AddMail(MailType.PlayerInDemandWantsNewDeal, Utils.GetAgentName(player, false), 14, 1, Done, player,
                carries: new ContractTerms(AgentTerms.Rounded(player.GetDisgruntledWageDemand(bidder)),
                    AgentTerms.GetRandomAgentTerm(player.GetAge(), player.GetRemainingContractMonths())));

        void Write(MailType kind, int expiry, int requiresAction) => MailManager.AddMail(kind,
            GetManagerAtClubAddressLine(bidder), expiry, 1, requiresAction, player, club: bidder, carries: bid);
    }

    /// <summary>The less he plays, the likelier.</summary>
    private static bool UrgesSale(Player player)
    {
        if (player._morale < 50) return true;
        var mood = Rng.Next(0, 1000);
        return player._squadStatus switch
        {
            SquadStatus.FirstString => mood <= 400,
            SquadStatus.Reserves or SquadStatus.SecondString => mood <= 700,
            _ => false,
        };
    }
}
