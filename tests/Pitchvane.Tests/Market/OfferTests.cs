using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

public class OfferTests : MarketWorld
{
    [Fact]
    public void Who_is_for_sale_goes_where_he_earns_most_and_the_others_search_on()
    {
        PlayerSearchRequest lost = Search(Rival), won = Search(Buyer);
        var player = Sell(Seller, PlayingPosition.CF, 72, 3_000_000);
        TransferMarket.MakeOffer(player, Offer(Rival, 9000, lost));
        TransferMarket.MakeOffer(player, Offer(Buyer, 9500, won));
        TransferMarket.MakeOffer(player, Offer(Ours, 9500));
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Equal((Buyer, 9500), (player._currentClub, player._wage));
        Assert.Equal(3_000_000, Seller._financeController._twTransferFeesIncome);
        Assert.Null(Buyer._squadController._activeSearch);
        Assert.Same(lost, Rival._squadController._activeSearch);
        Assert.Equal([Mail.MailType.TransferRejectedOutBid], Mails());
        Assert.Empty(TransferMarket.s_activeOffers);
    }

    [Fact]
    public void One_search_brings_one_player()
    {
        var search = Search(Buyer, PlayingPosition.Count);
        Player[] wanted = [.. Enumerable.Range(0, 3).Select(x => SquadWorld.AddPlayer(null, (PlayingPosition)(x + 4), 70))];
        foreach (var player in wanted) TransferMarket.MakeOffer(player, Offer(Buyer, 8000, search));
        TransferMarket.MakeOffer(wanted[2], Offer(Rival, 5000));
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Equal([Buyer, null, Rival], wanted.Select(x => x._currentClub));
    }

    [Fact]
    public void Who_has_ended_his_career_signs_for_nobody_and_the_user_hears_of_it()
    {
        var player = SquadWorld.AddPlayer(null, PlayingPosition.CF, 70);
        TransferMarket.MakeOffer(player, Offer(Buyer, 9000));
        TransferMarket.MakeOffer(player, Offer(Ours, 8000));
        player.Retire();
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.True(player.IsRetired);
        Assert.Equal([Mail.MailType.TransferCancelled], Mails());
    }

    [Fact]
    public void A_player_under_contract_costs_more_when_several_want_him()
    {
        var player = SquadWorld.AddPlayer(Seller, PlayingPosition.CF, 74);
        player._squadStatus = SquadStatus.Reserves;
        var offer = Offer(Buyer, 20_000);
        int alone = TransferMarket.GetBidAmount(player, offer, 1), contested = TransferMarket.GetBidAmount(player, offer, 2);
        Assert.InRange(contested, alone * 1.05f, alone * 1.25f);
        offer = Offer(Buyer, 20_000, Search(Buyer, price: player.GetMinTransferFee(false) - 1));
        TransferMarket.MakeOffer(player, offer);
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Same(Seller, player._currentClub);   // more than the club has
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void A_fee_that_was_agreed_is_paid_however_little_he_is_worth_to_us(bool isAgreed, bool isForSale)
    {
        var player = SquadWorld.AddPlayer(Seller, PlayingPosition.CF, 45);
        player._squadStatus = SquadStatus.FirstString;
        Assert.True(player.GetMinTransferFee(false) >= player.GetBaseValueToClub(Ours));
        if (isForSale) player.TransferListPlayer(1_500_000);
        TransferMarket.PlayerTransferBidMade(player, 900_000, isAgreed, newBid: true);
        TransferMarket.MakeOffer(player, Offer(Ours, 3000));
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Equal((isAgreed ? Ours : Seller, isAgreed ? 900_000 : 0),
            (player._currentClub, Seller._financeController._twTransferFeesIncome));
    }

    [Theory]
    [InlineData(400, 0.4f, true)]
    [InlineData(60, 0.4f, false)]
    [InlineData(400, 9f, false)]
    public void Offers_for_the_users_players_reach_him_unless_they_are_too_early_or_too_low(int daysHere, float cutOff, bool told)
    {
        User.transferOfferCutOffVal = cutOff;
        var player = Ours._squadController._allPlayers[9];
        player.SetContract(DateManager.gameDate.AddDays(-daysHere), new DateTime(2026, 6, 30));
        player._squadStatus = SquadStatus.FirstString;
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        Assert.Equal(told, TransferMarket.HasOfferBeenMadeForPlayer(player));
        Assert.Equal(told ? [Mail.MailType.TransferOfferReceived1] : [], Mails());
        if (!told) return;
        var bid = Bid.Of(MailManager.GetMail(false)[0]);
        Assert.InRange(bid.Fee, player.GetGenericPlayerValuation(), player.GetBaseValueToClub(Buyer));
        Assert.Equal(12_000, bid.Wage);
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.ManagerDontSellPlayer, Assert.Single(TickerTapeList.Messages).panelType);
        TransferMarket.MakeOffer(player, Offer(Rival, 15_000));
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Single(TransferMarket.s_activeOffers[player._pID].offers);
        Assert.Single(Mails());
    }

    [Fact]
    public void A_board_in_debt_sells_at_once_and_nothing_stays_open()
    {
        DateManager.SetDate(new DateTime(2024, 8, 10));
        User.userMessageData.DaysOverTransferBudget = 1;
        Ours._financeController._balance = -2_000_000_000;
        Ours._financeController._financialHealth = 5;
        var player = Ours._squadController._allPlayers[9];
        var search = Search(Buyer);
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000, search));
        Assert.Same(Buyer, player._currentClub);
        Assert.Contains(Mail.MailType.PlayerSoldByBoard, Mails());
        Assert.Empty(TransferMarket.s_activeOffers);
        Assert.Null(Buyer._squadController._activeSearch);
    }

    [Theory]
    [InlineData(-3, 3, 3.1f, true)]
    [InlineData(-3, 3, 2f, false)]
    [InlineData(-3, 5, 1.05f, true)]
    [InlineData(-1.5f, 4, 1.3f, false)]
    [InlineData(-1.5f, 5, 1.2f, true)]
    [InlineData(-0.5f, 5, 9f, false)]
    public void The_board_overrules_the_user_only_in_need_and_for_a_good_price(float thresholds, int health, float gain, bool sells)
    {
        var finance = Ours._financeController;
        finance._financialHealth = (sbyte)health;
        finance._balance = (int)(finance.GetThreshold() * thresholds);
        var player = Ours._squadController._allPlayers[9];
        player._squadStatus = SquadStatus.FirstString;
        var offer = (int)(player.GetGenericPlayerValuation() * gain);
        Assert.Equal(sells, TransferMarket.AreBoardSellingPlayer(Buyer, player, offer, 9000));
        Assert.Equal(sells, player._currentClub == Buyer);
        Assert.Equal(sells, Mails().Contains(Mail.MailType.TransferCompletedBoard));
    }

    [Theory]
    [InlineData(Mail.MailType.TransferOfferReceived1, 0, 1_100_000)]
    [InlineData(Mail.MailType.TransferOfferReceived1, 2, 750_000)]
    [InlineData(Mail.MailType.TransferOfferReceived1, 3, 0)]
    [InlineData(Mail.MailType.TransferOfferReceived2, 0, 0)]
    [InlineData(Mail.MailType.TransferOfferReceived2, 2, 850_000)]
    [InlineData(Mail.MailType.OfferWithNoFee, 0, 1_000_000)]
    public void What_is_asked_back_depends_on_the_bidder(Mail.MailType kind, int offerType, int expected) =>
        Assert.Equal(expected, TransferMarket.GetTransferNegotiationPayement(kind, 1_000_000, offerType));
}
