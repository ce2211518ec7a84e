using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Market;

/// <summary>What other clubs bid for the user's players, how often, and who has something to say about it.</summary>
public class BidForOursTests : MarketWorld
{
    private readonly Player player;

    public BidForOursTests()
    {
        player = Ours._squadController._allPlayers[9];
        player.SetContract(DateManager.gameDate.AddYears(-2), new DateTime(2027, 6, 30));
        player._squadStatus = SquadStatus.FirstString;
    }

    private static List<Bid> Bids => [.. MailManager.GetMail(false)
        .Where(x => x._mailType == Mail.MailType.TransferOfferReceived1).Select(Bid.Of)];

    [Fact]
    public void Our_players_have_their_price_from_the_first_day_of_a_window()
    {
        foreach (var x in Ours._squadController._allPlayers) (x._listedValue, x._squadStatus) = (0, SquadStatus.None);
        DateManager.SetDate(new DateTime(2024, 6, 30));
        LongWork.Finish(GameController.Instance!.OpenTransferWindow(new DateTime(2024, 7, 1)));
        Assert.All(Ours._squadController._allPlayers, x => Assert.Equal(x.GetMinTransferFee(false), x.AskingPrice));
    }

    [Fact]
    public void Whoever_comes_back_from_a_loan_costs_what_he_is_worth_and_not_his_wage()
    {
        var price = player.AskingPrice;
        Buyer._squadController.Loan(player, 5_000, canRecall: true, optionToBuy: false, 0);
        Assert.Equal(player.ContractWage, player.AskingPrice);
        Ours._squadController.RetrieveLoan(player, earlyRecall: true);
        Assert.Equal(price, player.AskingPrice);
    }

    [Theory]
    [InlineData(50_000_000, 50_000_000)]
    [InlineData(4_560_000, 4_500_000)]
    [InlineData(100_000, 0)]
    [InlineData(-1, 0)]
    public void No_club_bids_more_than_it_has_left_for_fees(int left, int most)
    {
        Buyer._financeController._transferBudget = left;
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        Assert.Equal(most > 0 ? 1 : 0, Bids.Count);
        Assert.All(Bids, x => Assert.InRange(x.Fee, 1, most));
        if (most == 0) return;
        var talks = new ReceivedOfferTalks(MailManager.GetMail(false).Find(x => x._mailType == Mail.MailType.TransferOfferReceived1)!);
        for (talks.Open(); talks.IsOpen; talks.Reject()) Assert.InRange(talks.LastOffer, 1, most);
    }

    /// <summary>The player or the bidder may have become another while the letter lay there.</summary>
    [Theory]
    [InlineData(90)]
    [InlineData(50)]
    public void What_a_letter_bids_is_what_the_talks_begin_with(int ratingByThen)
    {
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        var letter = MailManager.GetMail(false).Find(x => x._mailType == Mail.MailType.TransferOfferReceived1)!;
        var bid = Letter.Of(letter).Bid;
        player._overall = ratingByThen;
        var talks = new ReceivedOfferTalks(letter);
        talks.Open();
        Assert.Equal((bid, bid), (Letter.Of(letter).Bid, talks.LastOffer));
    }

    [Fact]
    public void A_club_that_has_spent_its_money_elsewhere_withdraws()
    {
        var final = new Mail(Mail.MailType.TransferOfferReceived3, "x", 14, Mail.DecideNow, player: player, club: Buyer,
            carries: new Bid(5_000_000, Wage: 200_000));
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        MailManager.GetMail(false).Add(final);
        Buyer._financeController._transferBudget = 1_000;
        Letter.Of(final).Answers[1].Choose();
        Assert.Same(Ours, player._currentClub);
        TransferMarket.DailyUpdate();
        Assert.Equal([Mail.MailType.TransferOfferWithdrawn, Mail.MailType.TransferOfferWithdrawn], Mails());
    }

    [Theory]
    [InlineData(Mail.MailType.TransferOfferReceived1)]
    [InlineData(Mail.MailType.TransferOfferDirectorNegAsk)]
    [InlineData(Mail.MailType.TransferAgreePayement)]
    [InlineData(Mail.MailType.TransferCompletedAdvisor)]
    public void Whoever_waits_for_our_answer_buys_nobody_else_meanwhile(Mail.MailType question)
    {
        var other = Sell(Seller, PlayingPosition.CF, 72, 3_000_000);
        MailManager.AddMail(question, "x", 14, 0, Mail.DecideNow, player, club: Buyer, carries: new Bid(5_000_000, 12_000));
        Assert.Same(Seller, ClubAfterOffer());
        MailManager.DestroyMail(MailManager.GetMail(false)[0]);
        Assert.Same(Buyer, ClubAfterOffer());

        Club? ClubAfterOffer()
        {
            TransferMarket.MakeOffer(other, Offer(Buyer, 9_000));
            LongWork.Finish(TransferMarket.ProcessOffers(false));
            return other._currentClub;
        }
    }

    [Fact]
    public void Whom_the_user_may_buy_after_a_loan_waits_for_his_answer()
    {
        var lent = Sell(Seller, PlayingPosition.CF, 72, 3_000_000);
        lent._optionToBuy = true;
        Seller._squadController.SendLoanToBuyMail(lent, Seller);
        var price = Letter.Of(MailManager.GetMail(false)[0]).Header;
        lent._squadStatus = SquadStatus.Surplus; // he is worth less now, but their word stands
        Assert.Equal(price, Letter.Of(MailManager.GetMail(false)[0]).Header);
        Assert.Same(Seller, ClubAfterOffer());
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuy, lent);
        Assert.Same(Buyer, ClubAfterOffer());

        Club? ClubAfterOffer()
        {
            TransferMarket.MakeOffer(lent, Offer(Buyer, 9_000));
            LongWork.Finish(TransferMarket.ProcessOffers(false));
            return lent._currentClub;
        }
    }

    [Fact]
    public void A_price_on_the_list_is_what_bids_move_towards_and_never_pass()
    {
        var price = (int)Utils.RoundToSignificantFigure(player.GetGenericPlayerValuation() / 2);
        player.TransferListPlayer(price);
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        Assert.Equal(price, Assert.Single(Bids).Fee);
        var letter = MailManager.GetMail(false)[0];
        for (var seed = 1; seed < 30; seed++)
        {
            Rng.Seed(seed);
            var talks = new ReceivedOfferTalks(letter);
            for (talks.Open(); talks.IsOpen; talks.Reject()) Assert.InRange(talks.LastOffer, price / 2, price);
            talks = new ReceivedOfferTalks(letter);
            talks.Open();
            while (talks.Figure <= price) talks.IncreaseOffer();
            talks.RequestFee();
            Assert.NotEqual(TransferOfferState.requestFeeAgreed, talks.State);
        }
    }

    [Theory]
    [InlineData(3, 1f, false)]
    [InlineData(3, 1.2f, true)]
    [InlineData(31, 1f, true)]
    public void A_bid_that_was_refused_comes_back_higher_or_after_a_month(int daysLater, float price, bool comes)
    {
        var asked = player.GetGenericPlayerValuation() / 2;
        player.TransferListPlayer(asked);
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        MailManager.DestroyMail(MailManager.GetMail(false)[0]);
        DateManager.SetDate(DateManager.gameDate.AddDays(daysLater));
        player._listedValue = (int)(asked * price);
        TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
        Assert.Equal(comes ? 1 : 0, Bids.Count);
        if (comes) return;
        TransferMarket.MakeOffer(player, Offer(Rival, 12_000));
        Assert.Single(Bids);
    }

    /// <summary>Manager and player say it once, and nothing about somebody whom the user wants to sell.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Nobody_pleads_twice_in_a_window(bool isListed, int pleas)
    {
        (Buyer._clubRating, User.transferOfferCutOffVal) = (99, 0);
        if (isListed) player.TransferListPlayer(player.GetGenericPlayerValuation());
        for (var month = 0; month < 2; month++)
        {
            DateManager.SetDate(new DateTime(2024, 7, 1).AddDays(31 * month));
            TransferMarket.MakeOffer(player, Offer(Buyer, 12_000));
            MailManager.DestroyMail(Assert.Single(MailManager.GetMail(false)));
        }
        Assert.Equal((pleas, pleas), (Count(ManagerDontSellPlayer), Count(PlayerWantsToJoinClub)));

        static int Count(TickerTapeEntry.TickerTapePanelType kind) => TickerTapeList.Messages.Count(x => x.panelType == kind);
    }
}
