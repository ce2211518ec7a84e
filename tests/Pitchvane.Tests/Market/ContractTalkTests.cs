using static Pitchvane.Game.WageOfferState;

namespace Pitchvane.Tests.Market;

public class ContractTalkTests : MarketWorld
{
    private static Player Wanted => Seller._squadController._allPlayers[4];

    [Theory]
    [InlineData(20, 50)]
    [InlineData(75, 100)]
    [InlineData(125, 100)]
    [InlineData(12_325, 12_300)]
    public void Wages_go_in_fifties(int wage, int rounded) => Assert.Equal(rounded, AgentTerms.RoundWage(wage));

    [Theory]
    [InlineData(0, 8_000)]
    [InlineData(1, 8_500)]
    [InlineData(5, 12_000)]   // 12,500 in whole thousands, to the even one
    public void Who_is_bound_for_longer_wants_more(int years, int wage) => Assert.Equal(wage, AgentTerms.GetDesiredWage(10_000, years));

    [Theory]
    [InlineData(7_000, ultimatum, 30, "RejectOffer")]
    [InlineData(8_000, improveWageOffer, 60, "ImproveWageOffer")]
    [InlineData(9_000, finalOffer, 70, "FinalOffer")]
    [InlineData(9_500, feeAgreed, 100, "AcceptOffer", "signed 9500 2 100000")]
    public void An_agent_answers_by_what_the_whole_contract_is_worth(
        int wage, WageOfferState answer, int confidence, params string[] events)
    {
        var client = new HagglerClient(Ours, wage);
        var talks = Sit(client);
        talks.Submit();
        Assert.Equal((answer, confidence), (talks.State, Utils.GetAgentConfidenceInYou(1)));
        Assert.Equal(events, client.Events);
    }

    [Fact]
    public void What_an_agent_asks_for_can_be_offered_and_is_enough_whatever_his_mood()
    {
        var client = new HagglerClient(Ours, boardsWage: 7_000);
        var talks = Sit(client);
        client.Moods.Enqueue(20_000);
        talks.OfferWage(talks.AskedWage);
        talks.OfferSigningFee(talks.AskedSigningOnFee);
        talks.Submit();
        Assert.Equal(["AcceptOffer", "signed 12000 2 120000"], client.Events);
    }

    [Fact]
    public void No_agent_turns_down_what_he_then_names_as_his_last_word()
    {
        var client = new HagglerClient(Ours, boardsWage: 9_000);
        var talks = Sit(client);
        client.Moods.Enqueue(10_000);
        client.Moods.Enqueue(9_000);
        talks.Submit();
        Assert.Equal(["FinalOffer", "signed 9000 2 95000"], client.Events);
    }

    [Theory, InlineData(40, true), InlineData(60, false)]
    public void No_agent_calls_an_unhappy_client_happy(int morale, bool isUnhappy)
    {
        var player = Ours._squadController._allPlayers[4];
        player._morale = morale;
        Phrase[] complaints = ["ContractOfferRenewalIntroUnhappy", "ContractOfferRenewalIntroUnhappy2"];
        Assert.Equal(isUnhappy, complaints.Select(x => $"{x}").Contains(new PlayerClient(player, Ours).Introduction));
    }

    [Fact]
    public void Where_the_offer_falls_short_is_where_he_wants_more()
    {
        var talks = Sit(new HagglerClient(Ours, 8_500));
        talks.DecreaseSigningFee();
        talks.Submit();
        Assert.Equal(improveSignOnFeeOffer, talks.State);
        talks.DecreaseTerm();
        talks.Submit();
        Assert.Equal(increaseTerm, talks.State);
        for (var i = 0; i < 5; i++) talks.IncreaseTerm();
        Assert.Equal(5, talks.Term);
        talks.Submit();
        Assert.Equal(decreaseTerm, talks.State);
    }

    [Fact]
    public void Nobody_hears_the_same_offer_twice_nor_is_offered_more_than_he_asks()
    {
        var talks = Sit(new HagglerClient(Ours, 8_000));
        talks.Submit();
        talks.Submit();
        Assert.Equal(ultimatum, talks.State);
        Assert.Equal(talks.AskedWage, Sit(new HagglerClient(Ours, 30_000)).OfferedWage);
    }

    [Fact]
    public void His_last_word_is_taken_as_it_stands_or_left()
    {
        var client = new HagglerClient(Ours, 9_000);
        var talks = Sit(client);
        talks.Submit();
        talks.IncreaseWage();
        Assert.Equal((10_000, (Phrase)"PullOut"), (talks.OfferedWage, talks.Back));
        talks.Submit();
        talks.Submit();
        Assert.Equal(["FinalOffer", "signed 10000 2 95000"], client.Events);

        client = new HagglerClient(Ours, 9_000);
        talks = Sit(client);
        talks.Submit();
        talks.Decline();
        talks.Submit();
        Assert.Equal(["FinalOffer", "no deal"], client.Events);
        Assert.Equal(30, Utils.GetAgentConfidenceInYou(1));
    }

    [Fact]
    public void With_other_offers_he_sleeps_on_it()
    {
        var client = new HagglerClient(Ours, 9_500, otherOffers: true);
        var talks = new ContractTalks(client);
        while (talks.IsIntroduction) talks.GoOn();
        Assert.Equal(otherBidsIntro, talks.State);
        talks.Submit();
        talks.Decline();
        Assert.Equal(consideringBids, talks.State);
        Assert.Equal(["filed 9500 2 100000"], client.Events);
    }

    [Theory, InlineData(10, 13), InlineData(30, 31)]
    public void An_agent_names_the_last_day_on_which_there_is_something_to_sign(int day, int last)
    {
        DateManager.SetDate(new DateTime(2024, 8, day));
        TransferTalks.SendAcceptableOffer(Wanted, 1_000_000, firstBid: true);
        Assert.Contains(Locale.Date(new DateTime(2024, 8, last)),
            Letter.Of(MailManager.GetMail(Mail.MailType.ContractOfferInterested)!).Text);
    }

    [Fact]
    public void Whoever_has_made_his_offer_is_not_asked_for_it_again()
    {
        TransferTalks.SendAcceptableOffer(Wanted, 1_000_000, firstBid: true);
        Assert.Contains(Mail.MailType.ContractOfferInterested, Mails());
        new PlayerClient(Wanted, Ours).FileOffer(5000, term: 2, signingOnFee: 0);
        Assert.True(TransferMarket.HasOfferBeenMadeForPlayer(Wanted));
        Assert.DoesNotContain(Mail.MailType.ContractOfferInterested, Mails());
    }

    [Fact]
    public void A_signing_is_paid_once_and_by_the_figures_on_the_table()
    {
        var player = Wanted;
        TransferMarket.PlayerTransferBidMade(player, 1_000_000, accepted: true, newBid: true);
        var talks = Sit(new PlayerClient(player, Ours));
        var finance = Ours._financeController;
        Agree(talks);
        Assert.Equal((Ours, talks.OfferedWage, talks.Expiry), (player._currentClub, player._wage, player._contractEndDate));
        Assert.Equal((1_000_000 + talks.SigningOnFee, talks.AgentsFee), (finance._twTransferCosts, finance._twAgentCosts));
        Assert.False(TransferMarket.IsPlayerBidOpen(player, out _));
        talks.Submit();
        Assert.Equal(1_000_000 + talks.SigningOnFee, finance._twTransferCosts);
        Squads.SquadWorld.AssertInStep();
    }

    public static TheoryData<Action<Player>> Disturbances => new(
        x => Rival._squadController.Hire(x, 20_000, 2_000_000, 3, -1),
        _ =>
        {
            DateManager.SetDate(new DateTime(2024, 9, 1));
            TransferMarket.ClearPlayerBids();
        },
        x => Ours._squadController.Hire(x, 20_000, 1_000_000, 3, -1),
        x => Seller._squadController.ReleasePlayer(x, severance: false, null, 0),
        _ => GameController.Instance!._myClub = null);

    [Theory]
    [MemberData(nameof(Disturbances))]
    public void Nothing_is_signed_once_things_have_moved_on(Action<Player> disturb)
    {
        var player = Wanted;
        TransferMarket.PlayerTransferBidMade(player, 1_000_000, accepted: true, newBid: true);
        var talks = Sit(new PlayerClient(player, Ours));
        disturb(player);
        var (club, costs) = (player._currentClub, Ours._financeController._twTransferCosts);
        talks.Submit();
        Assert.Equal(tooLate, talks.State);
        Assert.Equal((club, costs), (player._currentClub, Ours._financeController._twTransferCosts));
    }

    [Fact]
    public void No_fee_is_paid_with_money_that_has_gone_on_somebody_else()
    {
        TransferMarket.PlayerTransferBidMade(Wanted, 1_000_000, accepted: true, newBid: true);
        var talks = Sit(new PlayerClient(Wanted, Ours));
        Assert.True(talks.IsAffordable);
        Ours._financeController._twTransferCosts = Ours._financeController._transferBudget - 900_000;
        Assert.False(talks.IsAffordable);
    }

    [Fact]
    public void A_renewal_goes_on_from_the_old_contract_and_must_be_affordable()
    {
        var player = Ours._squadController._allPlayers[3];
        var end = player._contractEndDate;
        Ours._financeController._transferBudget = -50_000_000;
        var talks = Sit(new PlayerClient(player, Ours));
        talks.IncreaseWage();
        talks.Submit();
        Assert.Equal(blocked, talks.State);
        Assert.Equal([Mail.MailType.BoardBlocksContractBudget], Mails());

        Ours._financeController._transferBudget = 50_000_000;
        talks = Sit(new PlayerClient(player, Ours));
        Agree(talks);
        Assert.Equal((end.AddYears(talks.Term), talks.OfferedWage), (player._contractEndDate, player._wage));
    }

    [Theory]
    [InlineData(11, 2f, true), InlineData(11, 0.5f, false), InlineData(13, 2f, false)]
    public void A_club_over_its_budgets_keeps_those_who_would_leave_while_their_wages_fit(int monthsLeft, float budget, bool isKept)
    {
        var (player, money) = (Ours._squadController._allPlayers[3], Ours._financeController);
        player._contractEndDate = DateManager.gameDate.AddMonths(monthsLeft);
        money._wageBudget = (int)(budget * 52 * money.GetTotalWageBill(includeLoanees: true));
        money._transferBudget = -2 * money._wageBudget;
        Assert.Equal(isKept ? FreeAgentBidResponse.None : FreeAgentBidResponse.BoardBlockOffer,
            new PlayerClient(player, Ours).GetObstacle(player._wage + 50));
    }

    /// <summary>Neither spends what is not there; whoever is needed is signed all the same.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Chairman, 0, true)]
    [InlineData(PVXUser.UserRole.Chairman, -90_000_000, false)]
    [InlineData(PVXUser.UserRole.Director, -90_000_000, true)]
    public void A_bank_has_a_say_in_an_owners_contracts(PVXUser.UserRole role, int balance, bool isAffordable)
    {
        (User.userRole, Ours._financeController._balance) = (role, balance);
        var renewal = Sit(new PlayerClient(Ours._squadController._allPlayers[3], Ours));
        var manager = Sit(new StaffClient(Ours.GetStaffMember(StaffType.Manager)!, StaffType.Manager, Ours));
        Assert.Equal((isAffordable, true), (renewal.IsAffordable, manager.IsAffordable));
    }

    [Fact]
    public void A_scholar_signs_his_first_contract()
    {
        var scholar = Squads.SquadWorld.AddPlayer(null, PlayingPosition.CF, rating: 60, age: 18);
        scholar.SetAsUserYouth(2);
        var talks = Sit(new PlayerClient(scholar, Ours));
        Agree(talks);
        Assert.Equal((Ours, false), (scholar._currentClub, scholar.IsScholar));
        Assert.InRange(talks.Term, 1, 2);
    }

    [Fact]
    public void A_post_must_be_free_before_somebody_new_takes_it()
    {
        var physio = new Staff
        {
            _staffID = 90,
            _name = "F.Physio",
            _position = StaffType.Physiotherapist,
            _clubID = Club.FREE_AGENT,
            _preferredPlaystyle = 1,
            _dob = new DateTime(1980, 1, 1),
        };
        physio.SetRating(68, StaffType.Physiotherapist);
        DataManager.Staffs.Add(physio);
        var slots = Ours._staffController._allStaff;
        slots[(int)StaffType.Physiotherapist] = new Staff { _staffID = 91, _currentClub = Ours, _clubID = Ours._clubID };
        var talks = Sit(new StaffClient(physio, StaffType.Physiotherapist, Ours));
        talks.Submit();
        talks.Submit();
        Assert.Equal(makeInitialOffer, talks.State);
        slots[(int)StaffType.Physiotherapist] = null;
        Agree(talks);
        Assert.Equal((physio, Ours), (slots[(int)StaffType.Physiotherapist], physio._currentClub));
    }

    [Fact]
    public void Another_clubs_coach_comes_for_what_it_was_promised()
    {
        var coach = new Staff
        {
            _staffID = 92,
            _name = "T.Coach",
            _position = StaffType.HeadCoach,
            _currentClub = Seller,
            _clubID = Seller._clubID,
            _preferredPlaystyle = 1,
            _dob = new DateTime(1980, 1, 1),
        };
        coach.SetRating(68, StaffType.HeadCoach);
        coach._wage = 2_000;
        coach.SetContract(new DateTime(2023, 7, 1), new DateTime(2026, 6, 30));
        DataManager.Staffs.Add(coach);
        Seller._staffController._allStaff[(int)StaffType.HeadCoach] = coach;
        Ours._staffController._allStaff[(int)StaffType.HeadCoach] = null;
        var talks = Sit(new StaffClient(coach, StaffType.HeadCoach, Ours));
        talks.Submit();
        Assert.Equal(tooLate, talks.State);

        StaffTransferMarket.PlayerBidMade(coach, 300_000, accepted: true);
        talks = Sit(new StaffClient(coach, StaffType.HeadCoach, Ours));
        Agree(talks);
        Assert.Equal((Ours, 300_000 + talks.SigningOnFee), (coach._currentClub, Ours._financeController._twTransferCosts));
        Assert.Equal(300_000, Seller._financeController._twTransferFeesIncome);
    }

    private static ContractTalks Sit(ContractClient client)
    {
        Utils.ResetAllAgentsConfidenceInYou();
        var talks = new ContractTalks(client);
        while (talks.IsIntroduction) talks.GoOn();
        return talks;
    }

    /// <summary>Somebody who gives way in everything.</summary>
    private static void Agree(ContractTalks talks)
    {
        for (var i = 0; i < 40 && !talks.IsOver; i++)
        {
            if (talks.State == increaseTerm) talks.IncreaseTerm();
            else if (talks.State == decreaseTerm) talks.DecreaseTerm();
            else talks.IncreaseWage();
            talks.Submit();
        }
        Assert.Equal(feeAgreed, talks.State);
    }
}
