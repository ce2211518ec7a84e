using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Tests.Market;

/// <summary>How players are put up for sale and asked for, by users of every kind.</summary>
public class AskingPriceTests : MarketWorld
{
    private static Player Mine => Ours._squadController._allPlayers[12];

    [Theory]
    [InlineData(UserRole.Chairman, 18, null)]
    [InlineData(UserRole.Director, 18, Mail.MailType.TransferListBlocked)]
    [InlineData(UserRole.Manager, 18, Mail.MailType.TransferBlockedChairman)]
    [InlineData(UserRole.Manager, 19, null)]
    public void A_small_squad_sells_nobody_unless_it_belongs_to_the_user(UserRole role, int squad, Mail.MailType? refusal)
    {
        User.userRole = role;
        var player = Mine;
        Ours._squadController._allPlayers.RemoveRange(0, Ours._squadController._allPlayers.Count - squad);
        new AskingPrice(player).List();
        Assert.Equal(refusal is null, player.IsTransferListed());
        if (refusal is { } mail) Assert.Contains(mail, Mails());
    }

    [Fact]
    public void Nobody_is_listed_above_his_value_or_below_half_of_it()
    {
        var value = Mine.GetGenericPlayerValuation();
        var price = new AskingPrice(Mine);
        for (var i = 0; i < 100; i++) price.Increase();
        Assert.InRange(price.Fee, 1.8f * value, 2.2f * value);
        price.List();
        Assert.Equal(value, Mine._listedValue);
        for (var i = 0; i < 100; i++) price.Decrease();
        Assert.InRange(price.Fee, 0.45f * value, 0.55f * value);
    }

    [Fact]
    public void A_director_bids_for_a_coach()
    {
        User.userRole = UserRole.Coach;
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        Utils.ResetAllAgentsConfidenceInYou();
        var player = Seller._squadController._allPlayers.First(x => !x.IsStarPlayer()
            && x.GetApproachResponsForRole(Ours) == Player.ClubApproachResponse.Interested);
        Assert.True(PlayerApproach.CanAskDirector(player) && !PlayerApproach.CanBid(player));
        Assert.False(PlayerApproach.IsWelcome(player));
        var proposal = Assert.Single(TickerTapeList.Messages);
        var (target, bid) = DirectorsBid.Of(proposal)!;
        Assert.Equal((TickerTapePanelType.DirectorBidMade, player), (proposal.panelType, target));
        Assert.True(bid.Fee >= 0.9f * player.GetMinFeeThatTheClubWillAccept() && bid.Wage > 0);
        TransferMarket.PlayerTransferBidMade(player, fee: 400_000, accepted: true, newBid: true); // his club has named a price after a loan
        PlayerApproach.IsWelcome(player);
        Assert.Contains(TickerTapeList.Messages, x => DirectorsBid.Of(x)?.Bid.Fee == 400_000);
    }

    [Fact]
    public void Somebody_who_will_soon_be_free_is_kept_in_mind()
    {
        DateManager.SetDate(new DateTime(2025, 3, 1));
        var player = Seller._squadController._allPlayers.First(
            x => x.GetApproachResponsForRole(Ours) == Player.ClubApproachResponse.Interested);
        player.SetContract(new DateTime(2022, 7, 1), new DateTime(2025, 6, 30));
        player.SetWontRenewContract();
        Assert.True(PlayerApproach.CanRegisterInterest(player));
        PlayerApproach.ChangeInterest(player);
        Assert.True(TransferMarket.HasInterest(player) && TransferMarket.IsShortlisted(player));
        PlayerApproach.ChangeInterest(player);
        Assert.False(TransferMarket.HasInterest(player));
    }
}
