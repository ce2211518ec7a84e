using Pitchvane.Tests.Market;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.SponsorshipType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class DecisionTests : MarketWorld
{
    private const int Yes = 1, No = 0;

    public DecisionTests() => User.userMoraleData.boardConfidenceInManager = 70;

    private static Player Striker => Ours._squadController._allPlayers[10];

    private static Staff Manager => Ours.GetStaffMember(StaffType.Manager)!;

    /// <summary>What came of it, but for the mail itself; also what is still on its way.</summary>
    private static Kind[] Answer(int which, Mail mail)
    {
        MailManager.ClearMail();
        MailManager.GetMail(false).Add(mail);
        Letter.Of(mail).Answers[which].Choose();
        for (var day = 0; day < 2; day++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            MailManager.AdvanceDate(1);
        }
        return [.. MailManager.GetMail(false).Where(x => x != mail).Select(x => x._mailType).Order()];
    }

    private static Mail Bid(Kind kind, int wage = 200_000, int fee = 5_000_000, int offerType = 0) =>
        new(kind, "x", 14, Mail.DecideNow, player: Striker, club: Buyer, carries: new Bid(fee, wage, offerType));

    [Theory]
    [InlineData(OfferWithNoFee, 200_000, TransferCompleted)]
    [InlineData(TransferOfferReceived2, 200_000, TransferCompleted)]
    [InlineData(TransferOfferReceived3, 200_000, TransferCompleted)]
    [InlineData(TransferOfferReceived3, 1, TransferAgreePayement)]   // he wants more than that
    public void A_bid_is_accepted(Kind kind, int wage, Kind outcome)
    {
        var player = Striker;
        TransferMarket.s_activeOffers[player._pID] = new PlayerOfferList { offeree = player, offers = [] };
        Assert.Equal([outcome], Answer(Yes, Bid(kind, wage)));
        Assert.Equal(outcome == TransferCompleted ? Buyer : Ours, player._currentClub);
        Assert.False(TransferMarket.HasOfferBeenMadeForPlayer(player));
    }

    /// <summary>The director sells at a good price, and asks about a bad one only where he trusts the user.</summary>
    [Theory]
    [InlineData(40_000_000, 50, TransferCompleted, TransferOfferDirectorNegSold)]
    [InlineData(50_000, 90, TransferOfferDirectorNegAsk)]
    [InlineData(50_000, 0, TransferOfferDirectorNegNotagreed)]
    public void A_director_haggles(int offer, int trust, params Kind[] outcome)
    {
        (User.userRole, User.sportingDirectorStyle, User.userMoraleData.boardConfidenceInYou) = (PVXUser.UserRole.Coach, 3, trust);
        var player = Striker;
        Assert.Equal(outcome, Answer(Yes, Bid(TransferOfferDirectorAsk, fee: offer)));
        Assert.Equal(outcome.Length == 2 ? Buyer : Ours, player._currentClub);
    }

    [Fact]
    public void Who_is_not_for_sale_is_left_in_peace_for_a_month()
    {
        var player = Striker;
        Answer(No, Bid(TransferOfferReceived1));
        Assert.Equal([0, 0, 1], new[] { 1, 26, 1 }.Select(days =>
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(days));
            TransferMarket.MakeOffer(player, Offer(Rival, 20_000));
            return MailManager.GetMail(false).Count;
        }));
    }

    [Fact]
    public void A_refused_bidder_who_wants_to_haggle_comes_back() =>
        Assert.Equal([TransferOfferReceived2], Answer(No, Bid(OfferWithNoFee, offerType: 1)));

    [Theory]
    [InlineData(PVXUser.UserRole.Director, TransferBlocked)]
    [InlineData(PVXUser.UserRole.Chairman, TransferBlockedChairman)]
    public void Nobody_goes_when_the_squad_is_small(PVXUser.UserRole role, Kind refusal)
    {
        User.userRole = role;
        Ours._squadController._allPlayers.RemoveRange(18, 4);
        Assert.Equal([refusal], Answer(Yes, Bid(OfferWithNoFee)));
        Assert.Same(Ours, Striker._currentClub);
    }

    [Fact]
    public void An_agent_is_paid_a_fifth_of_the_fee()
    {
        var player = Striker;
        var mail = new Mail(TransferAgreePayement, "x", 7, Mail.DecideNow, player: player, club: Buyer,
            carries: new Bid(0, Wage: 5_000, Price: 1_000_000));
        var costs = Ours._financeController._twTransferCosts;
        Assert.Equal([TransferCompleted], Answer(Yes, mail));
        Assert.Equal((200_000, Buyer), (Ours._financeController._twTransferCosts - costs, player._currentClub));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, true)]
    public void A_club_that_sales_have_made_rich_hears_what_its_board_keeps_of_the_next(int thresholds, bool isRich)
    {
        var money = Ours._financeController;
        money._netTransferFeesIncome = thresholds * money.GetThreshold();
        Answer(Yes, Bid(OfferWithNoFee, fee: 1_000_000));
        var letter = Letter.Of(MailManager.GetMail(false).Last(x => x._mailType == TransferCompleted)).Text;
        Assert.Equal(isRich, money._twOperatingCosts > 0);
        Assert.Equal(isRich,
            letter.Contains(Texts.Get("SaleUpkeep", Utils.GetFormattedCurrency(money._twOperatingCosts))));
    }

    /// <summary>Whoever has left in the meantime is not sold a second time.</summary>
    [Fact]
    public void Nothing_is_left_to_decide_about_somebody_elses_player()
    {
        var bid = Bid(OfferWithNoFee);
        Rival._squadController.Hire(Striker, 10_000, 0, 2, -1);
        Assert.Empty(Letter.Of(bid).Answers);
    }

    /// <summary>A striker's price is his wage by mood: 7,000.</summary>
    [Theory]
    [InlineData(7_000, StaffApproachSuccess)]
    [InlineData(6_999, StaffApproachFailed)]
    public void Staff_may_listen_and_decide_for_themselves(int wage, Kind outcome)
    {
        (Manager._wage, Manager.morale) = (10_000, 70);
        Manager.SetRating(40, StaffType.Manager);
        Assert.Equal([outcome], Answer(Yes, Approach(StaffApproachRequest, wage)));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 60, 140, StaffApproachStaffRequest)]
    [InlineData(PVXUser.UserRole.Director, 60, 400, null)]
    [InlineData(PVXUser.UserRole.Coach, 60, 140, StaffWantsDealDir)]
    [InlineData(PVXUser.UserRole.Coach, 30, 140, StaffApproachStaffResigns)]
    public void A_refused_approach_has_consequences(PVXUser.UserRole role, int morale, int days, Kind? outcome)
    {
        User.userRole = role;
        Manager.morale = morale;
        Manager.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddDays(days));
        var outcomes = Answer(No, Approach(StaffApproachRequest, 10_000));
        Assert.Equal(outcome, outcomes.Length == 0 ? null : outcomes[0]);
    }

    [Theory]
    [InlineData(49, StaffApproachStaffResigns)]
    [InlineData(50, null)]
    [InlineData(51, StaffApproachStaffWillLeave)]
    public void A_refused_raise_is_taken_by_mood(int morale, Kind? outcome)
    {
        Manager.morale = morale;
        var outcomes = Answer(No, Approach(StaffWantsBetterDeal, 10_000));
        Assert.Equal(outcome, outcomes.Length == 0 ? null : outcomes[0]);
    }

    private static Mail Approach(Kind kind, int wage) =>
        new(kind, "x", 14, Mail.DecideNow, staff: Manager, club: Buyer,
            carries: new StaffBid(100_000, wage, WageToStay: 15_000, YearsToStay: 1));

    /// <summary>An advertiser goes up when he offers less than a twentieth of what sponsors pay.</summary>
    [Theory]
    [InlineData(AdvertisingOffer, 0.4f, AdvertisingOfferIncrease)]
    [InlineData(AdvertisingOffer, 1.01f, AdvertisingOfferNotInterested)]
    [InlineData(AdvertisingOfferIncrease, 0.4f, AdvertisingOfferNotInterested)]
    public void A_refused_advertiser_raises_a_poor_offer_once(Kind asked, float share, Kind outcome)
    {
        var money = Ours._financeController;
        money._remainingStadiumAdvertisingOffers = 3;
        var offer = (int)(money.GetBaseSponsorshipAmount(SponsorshipType.max, annual: false) * 0.05f * share);
        var mail = new Mail(asked, "x", 7, Mail.DecideNow, staff: Manager, club: Ours, carries: new BoardOffers([new(Sponsor: 2, offer)]));
        Assert.Equal([outcome], Answer(No, mail));
    }

    [Fact]
    public void Whoever_cannot_pay_is_told_and_may_come_back()
    {
        var mail = new Mail(AdvertisingSpaceAvailable, "x", 7, Mail.WantsAttention, staff: Manager, club: Ours, carries: new Amount(2_000));
        MailManager.GetMail(false).Add(mail);
        User._coins = 10;
        var outcome = Letter.Of(mail).Answers[Yes].Choose();
        Assert.Equal((true, Texts.Get("UI_NotEnoughCoins"), Mail.WantsAttention),
            (outcome.IsRefused, outcome.Reason, mail._requiresAction));
        Assert.Equal([AdvertisingSpaceAvailable], Mails());
    }

    [Fact]
    public void An_accepted_sponsor_ends_all_talks_about_his_Space()
    {
        foreach (var (kind, space) in new[] { (SponsorOfferGood, ShirtS), (SponsorOfferNotGood, ShirtS), (SponsorOfferGood, Partner1) })
            MailManager.AddMail(kind, "x", club: Ours, carries: new SponsorTerms(space, Sponsor: 7, AWeek: 30_000, Years: 3));
        Letter.Of(MailManager.GetMail(false)[0]).Answers[Yes].Choose();
        Assert.Equal([Partner1], MailManager.GetMail(false).Select(x => SponsorTerms.Of(x).Space));
        Assert.Equal((7, 30_000),
            (Ours._financeController.GetSponsor(ShirtS), Ours._financeController.GetSponsorshipRevenue(ShirtS, false)));
    }

    [Fact]
    public void A_player_signs_for_what_his_letter_says()
    {
        var player = Striker;
        var end = player.GetContractExpiryYear();
        Answer(Yes, new Mail(PlayerWantsToEndCareerWithClub, "x", 7, Mail.WantsAttention, player: player,
            carries: new ContractTerms(12_000)));
        Assert.Equal((12_000, end + 5), (player._wage, player.GetContractExpiryYear()));
    }

    [Theory, InlineData(No), InlineData(Yes)]
    public void A_regular_whose_agent_has_an_answer_asks_for_none(int answer)
    {
        TickerTapeList.NewMessage(Striker, TickerTapeEntry.TickerTapePanelType.PlayerWantHigherWage, default, "ButtonOkay", 0, null, null);
        Answer(answer, new Mail(PlayerWantsImprovedContract, "x", 7, Mail.DecideNow, player: Striker, club: Ours,
            carries: new ContractTerms(12_000, Years: 1)));
        Assert.Empty(TickerTapeList.Messages);
    }

    /// <summary>Whoever looks at the offers and goes back has not answered them.</summary>
    [Fact]
    public void The_letter_about_loans_waits_for_the_last_answer()
    {
        var players = Ours._squadController._allPlayers[..2];
        foreach (var player in players) User.AddLoanOffer(player, Buyer, 12, 100, 0, 0);
        var mail = new Mail(LoanOffers, "x", 7, Mail.DecideNow);
        MailManager.GetMail(false).Add(mail);
        Assert.Equal(Destination.LoanOffers, Letter.Of(mail).Answers[Yes].Choose().Way?.To);
        foreach (var player in players)
        {
            Assert.True(mail.WaitsForUser && MailManager.DoesMailExist(LoanOffers));
            User.RemoveLoanOffer(player, Buyer);
        }
        Assert.False(MailManager.DoesMailExist(LoanOffers));
    }

    /// <summary>News is read; a decision waits, whatever else the user reads.</summary>
    [Theory, InlineData(MultipleStaffJobApply, Mail.DecideNow, Mail.Done), InlineData(OfferWithNoFee, Mail.DecideNow, Mail.DecideNow)]
    [InlineData(TransferOfferReceived1, Mail.DecideNow, Mail.DecideNow), InlineData(SponsorOfferGood, Mail.DecideNow, Mail.DecideNow)]
    [InlineData(LoanOffers, Mail.WantsAttention, Mail.Done)]
    public void A_mail_is_read_and_left(Kind kind, int before, int after)
    {
        var mail = new Mail(kind, "x", 7, before, player: Striker, staff: Manager, club: Buyer, carries: new Amount(1));
        MailManager.GetMail(false).Add(mail);
        var letter = Letter.Of(mail);
        letter.Open();
        letter.Leave();
        Assert.Equal((true, after, 1), (mail._read, mail._requiresAction, MailManager.GetMail(false).Count));
    }
}
