namespace Pitchvane.Tests;

public class StaffMarketTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Clubs_fill_their_key_posts_within_weeks()
    {
        for (var i = 1; i <= 30; i++) StaffWorld.AddClub(i, 55 + i % 15)._financeController._financialHealth = 4;
        StaffType[] roles = [StaffType.Manager, StaffType.HeadCoach, StaffType.AcademyManager, StaffType.AssistantManager1];
        foreach (var role in roles)
        {
            for (var i = 0; i < 120; i++) StaffWorld.AddStaff(role, null, 50 + i % 30);
        }
        StaffWorld.Start();
        PassDays(70);

        foreach (var club in DataManager.Clubs)
        {
            Assert.Equal(0, club._staffController.GetNumKeyStaffRolesUnfilled());
            Assert.Equal(0, club._financeController._witheldTransfer);
            Assert.DoesNotContain(club._staffController._currentSearches, x => StaffWorld.Holder(club, x._type) is { _staffID: >= 0 });
        }
        AssertSlotsAndPeopleAgree();
    }

    [Fact]
    public void The_best_offer_wins_and_the_others_search_on()
    {
        Club poor = StaffWorld.AddClub(1), rich = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager);
        StaffWorld.Start();
        var offers = new[] { poor, rich }.Select(x => Offer(manager, x, x == rich ? 9000 : 8000)).ToList();
        StaffTransferMarket.ProcessOffers();

        Assert.Same(rich, manager._currentClub);
        Assert.Equal(TransferStage.AwaitingDeletion, offers[1]._stage);
        Assert.Equal((TransferStage.Searching, true, 0), (offers[0]._stage, offers[0]._active, offers[0]._searchDuration));
        Assert.Equal([manager._staffID], offers[0]._rejectees);
        Assert.Equal(0, poor._financeController._witheldTransfer);
        Assert.Empty(StaffTransferMarket.ActiveOffers);
    }

    [Theory]
    [InlineData(75, 350, true)]
    [InlineData(75.5f, 350, false)]
    [InlineData(75, 395, false)]
    public void Happy_or_bound_staff_of_the_user_hears_no_offers(float morale, int daysLeft, bool filed)
    {
        Club mine = StaffWorld.AddClub(1), bidder = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager, mine);
        StaffWorld.Start(mine);
        manager.morale = morale;
        manager.SetContract(manager._contractStartDate, DateManager.gameDate.AddDays(daysLeft));
        Offer(manager, bidder, 5000, 10_000);
        Assert.Equal(filed, StaffTransferMarket.HasOfferBeenMadeForStaffMember(manager));
        Assert.Equal(filed ? 10_000 : 0, bidder._financeController._witheldTransfer);

        StaffTransferMarket.ProcessOffers();
        Assert.Equal(filed, StaffWorld.Mails().Contains(Mail.MailType.StaffApproachRequest));
        Assert.Same(mine, manager._currentClub);
        Assert.Equal(0, bidder._financeController._witheldTransfer);
    }

    [Fact]
    public void Whoever_is_asked_for_is_left_in_peace_for_a_month()
    {
        Club mine = StaffWorld.AddClub(1), first = StaffWorld.AddClub(2), second = StaffWorld.AddClub(3);
        var manager = StaffWorld.AddStaff(StaffType.Manager, mine);
        StaffWorld.Start(mine);
        manager.morale = 50;
        manager.SetContract(manager._contractStartDate, DateManager.gameDate.AddDays(300));
        Assert.Equal([1, 1, 2], new[] { 0, 29, 1 }.Select(days =>
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(days));
            Offer(manager, days == 0 ? first : second, 5000, 10_000);
            StaffTransferMarket.ProcessOffers();
            return StaffWorld.Mails().Count(x => x == Mail.MailType.StaffApproachRequest);
        }));
    }

    [Fact]
    public void A_forced_hire_ends_the_offers_of_others()
    {
        Club bidder = StaffWorld.AddClub(1), hiring = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager);
        StaffWorld.Start();
        Squads.SquadWorld.Rate(manager, (int)hiring.GetManagerAttractivenessRating(), StaffType.Manager);
        var search = Offer(manager, bidder, 5000, 10_000);
        hiring._staffController.ForceHireManagerIfPositionVacant();
        Assert.Same(hiring, manager._currentClub);
        Assert.Empty(StaffTransferMarket.ActiveOffers);
        Assert.Equal((0, true), (bidder._financeController._witheldTransfer, search._active));
    }

    /// <summary>However far the free ones are from what the club looks for. One assistant is enough.</summary>
    [Fact]
    public void No_season_begins_with_an_empty_key_post()
    {
        var club = StaffWorld.AddClub(1);
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager2, club);
        var free = new[] { 50, 55, 55, 55 }.Select(x => StaffWorld.AddStaff(StaffType.HeadCoach, null, x)).ToList();
        StaffWorld.Start();
        club._staffController.FillKeyPosts();
        Assert.Equal([true, false, false, false], free.Select(x => x.IsFreeAgent));
        Assert.Equal([assistant, .. free[1..]], club._staffController._allStaff.OfType<Staff>().OrderBy(x => x._staffID));
    }

    [Theory]
    [InlineData(0, 85, 90.1f)]
    [InlineData(40, 80, 81.6f)]
    [InlineData(61, 46, 56)]
    public void The_longer_a_search_the_lower_it_looks(int days, float lowest, float highest)
    {
        var club = StaffWorld.AddClub(1, 85);
        StaffWorld.Start();
        StaffTransferMarket.GetSearchRequestMinMaxRating(new StaffSearchRequest { _requestee = club, _totalDays = days },
            out var min, out var max);
        Assert.Equal(lowest, min, 0.01f);
        Assert.True(days > 60 ? max == highest : max > highest - 0.01f);
    }

    [Fact]
    public void Approaches_go_stale_after_three_days()
    {
        Club mine = StaffWorld.AddClub(1), other = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager, other);
        StaffWorld.Start(mine);
        StaffTransferMarket.PlayerBidMade(manager, 50_000, true);
        StaffTransferMarket.PlayerWagesProposed(manager, true, StaffType.Manager);
        Assert.True(StaffTransferMarket.IsPlayerBidOpen(manager, out var state));
        Assert.Equal((StaffTransferState.wagesProposed, 50_000, 1),
            (state, StaffTransferMarket.GetLastPlayerBidAmount(manager), StaffTransferMarket.GetNumPlayerBids(manager)));

        DateManager.SetDate(DateManager.gameDate.AddDays(3));
        StaffTransferMarket.DailyUpdate();
        Assert.True(StaffTransferMarket.HasHadBidAccepted(manager));
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        StaffTransferMarket.FileClubOffer(manager, mine, request: null, StaffType.Manager, 5_000, 50_000);
        StaffTransferMarket.DailyUpdate();
        Assert.True(StaffTransferMarket.HasHadBidAccepted(manager)); // it is he who takes his time
        StaffTransferMarket.ActiveOffers.Clear();
        MailManager.AddMail(Mail.MailType.ContractOfferInterested, "x", 7, 0, Mail.Done, staff: manager);
        StaffTransferMarket.DailyUpdate();
        Assert.False(StaffTransferMarket.HasHadBidAccepted(manager));
        Assert.Equal([Mail.MailType.StaffTransferFailed], StaffWorld.Mails());
    }

    /// <summary>Through a coach's director, too. Nobody is paid for a man whom his club has let go.</summary>
    [Fact]
    public void Money_for_an_offer_is_set_aside_until_it_is_answered()
    {
        Club mine = StaffWorld.AddClub(1), other = StaffWorld.AddClub(2);
        Staff coach = StaffWorld.AddStaff(StaffType.HeadCoach, other), assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, other);
        StaffWorld.Start(mine);
        StaffTransferMarket.PlayerBidMade(coach, 50_000, true);
        StaffTransferMarket.PlayerBidMade(assistant, 20_000, true);
        TickerTapeList.ClearAllMessages();
        PanelManager.ShowTickerTapeMessage(mine, TickerTapeEntry.TickerTapePanelType.DirectorBidMadeFreeStaff, null, "ButtonOkay", 0,
            new DirectorsStaffBid(coach, 5_000, StaffType.HeadCoach));
        Replies.To(Assert.Single(TickerTapeList.Messages))[0].Choose();
        Assert.Equal(50_000, mine._financeController._witheldTransfer);
        new StaffClient(assistant, StaffType.AssistantManager1, mine).Sign(2_000, 2, 5_000);
        Assert.Equal((mine, 50_000), (assistant._currentClub, mine._financeController._witheldTransfer));
        other._staffController.Fire(coach, severance: true, retiring: false, firedByBoard: true);
        StaffTransferMarket.ProcessOffers();
        Assert.Equal((mine, 0), (coach._currentClub, mine._financeController._witheldTransfer));
        Assert.Empty(StaffTransferMarket.openPlayerBids);
    }

    [Theory, InlineData(null, "E_NewContractOfferRejected"), InlineData(9_000, "E_ContractRejectedOutBid")]
    public void Nobody_is_said_to_have_signed_elsewhere_who_has_not(int? rivalsWage, string news)
    {
        Club mine = StaffWorld.AddClub(1), rival = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager);
        StaffWorld.Start(mine);
        StaffTransferMarket.FileClubOffer(manager, mine, request: null, StaffType.Manager, 1, 0);
        if (rivalsWage is { } wage) Offer(manager, rival, wage);
        StaffTransferMarket.ProcessOffers();
        Assert.Equal(Texts.Get(news), Letter.Of(Assert.Single(MailManager.GetMail(false))).Text);
    }

    [Fact]
    public void An_unfiltered_list_shows_who_would_come()
    {
        var mine = StaffWorld.AddClub(1, 90);
        StaffWorld.AddStaff(StaffType.Manager, mine);
        var free = StaffWorld.AddStaff(StaffType.Manager, null, 60);
        var scout = StaffWorld.AddStaff(StaffType.HeadScout, null, 60);
        StaffWorld.Start(mine);
        Assert.Equal([free, scout], StaffTransferMarket.GetAvailableStaff(new StaffFilter()));
        Assert.Equal([scout], StaffTransferMarket.GetAvailableStaff(new StaffFilter { _staffRole = StaffType.HeadScout, _minRating = 55 })
            .Where(x => x == scout || x == free));
    }

    private static void PassDays(int days)
    {
        for (var i = 0; i < days; i++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            if (DateManager.dayIndex % 3 == 0) StaffTransferMarket.ProcessOffers();
            else StaffTransferMarket.ProcessSearches();
            foreach (var club in DataManager.Clubs) club._staffController.ProcessStaffActions(false);
        }
    }

    private static StaffSearchRequest Offer(Staff staff, Club club, int wage, int fee = 0)
    {
        var request = new StaffSearchRequest
        {
            _requestee = club,
            _requesteeID = club._clubID,
            _type = staff._position,
            _stage = TransferStage.OfferMade,
        };
        StaffTransferMarket.AddSearchRequest(request);
        club._staffController.AddSearchRequest(request);
        request._stage = TransferStage.OfferMade;
        StaffTransferMarket.FileClubOffer(staff, club, request, staff._position, wage, fee);
        return request;
    }

    private static void AssertSlotsAndPeopleAgree()
    {
        foreach (var club in DataManager.Clubs)
        {
            for (var role = StaffType.Manager; role < StaffType.Max; role++)
            {
                if (StaffWorld.Holder(club, role) is { _staffID: >= 0 } staff)
                    Assert.Equal((role, club._clubID, club), (staff._position, staff._clubID, staff._currentClub));
            }
        }
        foreach (var staff in DataManager.Staffs)
            Assert.True(staff._currentClub == null ? staff.IsFreeAgent : StaffWorld.Holder(staff._currentClub, staff._position) == staff);
    }
}
