using static Pitchvane.Game.BidState;

namespace Pitchvane.Tests.Market;

public class PlayerBidTests : MarketWorld
{
    private static Player Wanted => Seller._squadController._allPlayers.First(x => !x.IsStarPlayer());

    [Theory]
    [InlineData(1.1f, feeAgreed)]
    [InlineData(0.85f, improveOffer)]
    [InlineData(0.85f, finalOffer, 0.85f)]
    [InlineData(0.85f, feeAgreed, 1.1f)]
    [InlineData(0.5f, ultimatum)]
    [InlineData(0.85f, ultimatum, 0.5f)]
    public void A_manager_answers_by_what_he_would_take(float part, BidState answer, float? next = null)
    {
        User.userRole = PVXUser.UserRole.Chairman;
        var player = Wanted;
        var talks = Bid(player, part);
        if (next is { } second)
        {
            Assert.Equal(improveOffer, talks.State);
            MoveTo(talks, player, second);
            talks.Submit();
        }
        Assert.Equal(answer, talks.State);
        if (!talks.IsLastWord) return;
        Assert.True(talks.Fee > player.GetMinFeeThatTheClubWillAccept());
        talks.Submit();
        Assert.Equal(feeAgreed, talks.State);
    }

    [Fact]
    public void Whoever_leaves_an_ultimatum_need_not_come_back()
    {
        User.userRole = PVXUser.UserRole.Chairman;
        var player = Wanted;
        Bid(player, 0.5f).Leave();
        Assert.Equal(3, TransferMarket.GetNumPlayerBids(player));
    }

    [Fact]
    public void Nobody_spends_what_the_club_does_not_have()
    {
        User.userRole = PVXUser.UserRole.Director;
        Ours._financeController._transferBudget = 0;
        var player = Wanted;
        var talks = new PlayerBidTalks(player, 2 * player.GetGenericPlayerValuation() + 50_000_000);
        talks.Open();
        talks.Submit();
        Assert.Equal(blocked, talks.State);
        Assert.Contains(Mail.MailType.YourTransferBlocked, Mails());
        Assert.False(TransferMarket.HasHadBidAccepted(player));
    }

    [Fact]
    public void No_money_is_offered_twice()
    {
        User.userRole = PVXUser.UserRole.Coach;
        var means = new Purse(Ours)[Pocket.Fees];
        Assert.Null(BoardVeto.OfFee(means, Ours));
        var (player, other) = (Wanted, Seller._squadController._allPlayers[7]);
        TransferMarket.PlayerTransferBidMade(player, means / 2, accepted: true, newBid: true);
        TransferMarket.PlayerWagesProposed(player, rejectedOutright: false);
        Assert.NotNull(BoardVeto.OfFee(means, Ours));
        TransferMarket.PlayerTransferBidMade(other, means, accepted: true, newBid: true);
        Assert.Equal((true, false), (new PlayerClient(player, Ours).GetObstacle(0) == FreeAgentBidResponse.None,
            new PlayerClient(other, Ours).GetObstacle(0) == FreeAgentBidResponse.None));
    }

    /// <summary>What his club would take at least is its secret.</summary>
    [Fact]
    public void Whoever_has_what_a_player_is_worth_can_ask_for_him()
    {
        User.userRole = PVXUser.UserRole.Director;
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        Utils.ResetAllAgentsConfidenceInYou();
        var player = Seller._squadController._allPlayers.First(x => x.GetMinFeeThatTheClubWillAccept() > x.GetGenericPlayerValuation()
            && x.GetApproachResponsForRole(Ours) != Player.ClubApproachResponse.NotInterested);
        Ours._financeController._transferBudget += player.GetGenericPlayerValuation() - new Purse(Ours)[Pocket.Fees];
        Assert.True(PlayerApproach.IsWelcome(player));
    }

    /// <summary>A fee is rounded after it was reckoned; what the club has may lie between.</summary>
    [Fact]
    public void Nobody_asks_for_a_last_word_that_the_board_would_not_pay()
    {
        User.userRole = PVXUser.UserRole.Director;
        var player = Wanted;
        var (fee, named) = (player.GetMinFeeThatTheClubWillAccept(), 0);
        for (var bid = 0.8f; bid < 0.95f; bid += 0.03f)
            for (var room = 1.05f; room < 1.25f; room += 0.005f)
            {
                Ours._financeController._transferBudget += (int)(room * fee) - new Purse(Ours)[Pocket.Fees];
                var talks = Bid(player, bid);
                talks.Submit();
                if (!talks.IsLastWord) continue;
                named++;
                talks.Submit();
                Assert.Equal(feeAgreed, talks.State);
            }
        Assert.True(named > 0);
    }

    private static PlayerBidTalks Bid(Player player, float part)
    {
        var talks = new PlayerBidTalks(player, (int)(part * player.GetMinFeeThatTheClubWillAccept()));
        talks.Open();
        talks.Submit();
        return talks;
    }

    private static void MoveTo(PlayerBidTalks talks, Player player, float part)
    {
        var target = part * player.GetMinFeeThatTheClubWillAccept();
        while (talks.Fee < target) talks.IncreaseOffer();
        while (talks.Fee > target) talks.DecreaseOffer();
        if (part > 1) talks.IncreaseOffer();
    }
}
