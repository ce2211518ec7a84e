using static Pitchvane.Game.PlayerBidState;

namespace Pitchvane.Tests.Market;

public class BidTests : MarketWorld
{
    private static readonly DateTime today = new(2024, 7, 15);

    private static Player Wanted => Seller._squadController._allPlayers[4];

    [Fact]
    public void The_market_remembers_how_far_the_user_is()
    {
        TransferMarket.PlayerTransferBidMade(Wanted, 1_000_000, false, false);
        AssertBid(none, 1, 1_000_000);
        TransferMarket.PlayerTransferBidMade(Wanted, 1_500_000, false, false);
        AssertBid(none, 1, 1_500_000);
        TransferMarket.PlayerTransferBidMade(Wanted, 2_000_000, true, true);
        AssertBid(feeAccepted, 0, 2_000_000);
        TransferMarket.PlayerWagesProposed(Wanted, true);
        AssertBid(feeAccepted, 0, 2_000_000);
        TransferMarket.PlayerWagesProposed(Wanted, false);
        AssertBid(wagesProposed, 0, 2_000_000);
        TransferMarket.PlayerWagesRejected(Wanted);
        AssertBid(feeAccepted, 0, 2_000_000);
        TransferMarket.ClearPlayerBid(Wanted);
        TransferMarket.StopPlayerTransferBidsThisWindow(Wanted);
        AssertBid(none, 3, 2_000_000);
        TransferMarket.ClearPlayerBids();
        AssertBid(none, 0, 0);
    }

    [Theory]
    [InlineData(3, false, true)]
    [InlineData(4, false, false)]
    [InlineData(4, true, true)]   // somebody else has offered: he still decides
    public void An_unanswered_bid_lapses_on_the_fourth_day(int days, bool contested, bool open)
    {
        TransferMarket.SetManagerRequest(Wanted, TransferPrio.Reserve);
        MailManager.ClearMail();
        TransferMarket.PlayerTransferBidMade(Wanted, 1_000_000, true, true);
        if (contested) TransferMarket.MakeOffer(Wanted, Offer(Buyer, 5000));
        DateManager.SetDate(today.AddDays(days));
        TransferMarket.UpdatePlayerBids();
        Assert.Equal(open, TransferMarket.IsPlayerBidOpen(Wanted, out _));
        Assert.Equal(open ? [] : [Mail.MailType.YourTransferFailed], Mails());
    }

    [Fact]
    public void Talks_with_a_free_agent_survive_the_window()
    {
        var free = Squads.SquadWorld.AddPlayer(null, PlayingPosition.CF);
        TransferMarket.PlayerWagesProposed(free, false);
        TransferMarket.PlayerWagesProposed(Wanted, false);
        DateManager.SetDate(today.AddDays(30));
        TransferMarket.ClearPlayerBids();
        TransferMarket.UpdatePlayerBids();
        Assert.Equal([free._pID], TransferMarket.openPlayerBids.Keys);
    }

    [Fact]
    public void Whoever_has_agreed_only_a_fee_when_the_window_closes_is_told()
    {
        TransferMarket.PlayerTransferBidMade(Wanted, 1_000_000, accepted: true, newBid: true);
        MailManager.AddMail(Mail.MailType.ContractOfferInterested, "x", 3, player: Wanted);
        TransferMarket.EndPlayerBids();
        Assert.Equal([Mail.MailType.YourTransferFailed], Mails());
    }

    [Fact]
    public void Whoever_has_agreed_only_a_fee_hears_at_once_that_another_club_has_signed_the_player()
    {
        TransferMarket.PlayerTransferBidMade(Wanted, 1_000_000, accepted: true, newBid: true);
        MailManager.AddMail(Mail.MailType.ContractOfferInterested, "x", 3, player: Wanted);
        TransferMarket.InformMyClubIfNeeded(Seller, Buyer, Wanted, ourOffer: null, Offer(Buyer, 5000));
        Assert.Equal([Mail.MailType.YourTransferFailed], Mails());
    }

    private static void AssertBid(PlayerBidState state, int bids, int fee)
    {
        TransferMarket.IsPlayerBidOpen(Wanted, out var now);
        Assert.Equal((state, bids, fee), (now, TransferMarket.GetNumPlayerBids(Wanted), TransferMarket.GetLastPlayerBidAmount(Wanted)));
    }
}
