using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

public class TransferWindowTests : MarketWorld
{
    [Theory]
    [InlineData("2024-06-30", false, 0, 0)]
    [InlineData("2024-07-01", true, 0, 61)]
    [InlineData("2024-08-29", true, 59, 2)]
    [InlineData("2024-08-31", true, 61, 0)]
    [InlineData("2024-09-01", false, 0, 0)]
    [InlineData("2025-01-01", true, 0, 30)]
    [InlineData("2025-02-01", false, 0, 0)]
    public void The_market_is_open_in_summer_and_in_January(string date, bool open, int daysInto, int daysLeft)
    {
        DateManager.SetDate(DateTime.Parse(date));
        Assert.Equal((open, daysInto, daysLeft),
            (TransferMarket.IsOpen(), TransferMarket.DaysIntoWindow(), TransferMarket.GetDaysLeftOfTransferWindow()));
    }

    [Fact]
    public void A_managers_wish_lasts_five_cycles_and_his_morale_follows_the_outcome()
    {
        var manager = Ours.GetStaffMember(StaffType.Manager)!;
        manager.morale = 50;
        var wish = Seller._squadController._allPlayers[3];
        TransferMarket.SetManagerRequest(wish, TransferPrio.Reserve);
        for (var steps = 0; steps < 13; steps++)
        {
            Assert.True(TransferMarket.IsManagerReqActive());
            TransferMarket.TransferWindowUpdate();
        }
        TransferMarket.TransferWindowUpdate();
        Assert.False(TransferMarket.IsManagerReqActive());
        Assert.Equal(49.75f, manager.morale);
        Assert.True(TransferMarket.WasPlayerRecentManagerRequest(wish._pID, out var priority));
        Assert.Equal(TransferPrio.Reserve, priority);
    }

    [Fact]
    public void After_three_offers_the_day_is_done_unless_a_mail_waits()
    {
        for (var offers = 0; offers < 3; offers++)
        {
            Assert.False(TransferMarket.HasReachedMaxDailyOffers());
            TransferMarket.PlayerOrStaffOfferMade();
        }
        Assert.True(TransferMarket.HasReachedMaxDailyOffers());
        Assert.True(TransferMarket.NeedToAdvanceNow());
        MailManager.AddMail(Mail.MailType.CupDraw, "", 5, 0, Mail.DecideNow);
        Assert.False(TransferMarket.NeedToAdvanceNow());
        TransferMarket.DailyUpdate();
        Assert.False(TransferMarket.HasReachedMaxDailyOffers());
    }

    [Fact]
    public void A_window_opens_with_plans_and_closes_with_nothing_left_open()
    {
        var game = GameController.Instance!;
        DataManager.Players.RemoveAll(x => x._position == PlayingPosition.LB);
        DataManager.Clubs.ForEach(x => x._squadController._allPlayers.RemoveAll(player => player._position == PlayingPosition.LB));
        Seller._squadController._allPlayers[5].BlockTransfers();
        DateManager.SetDate(new DateTime(2024, 6, 30));
        foreach (var day in (DateTime[])[new(2024, 1, 20), new(2024, 6, 30)])
            TransferMarket.AddToTransferHistory(Seller._squadController._allPlayers[6], day, Buyer, null, 0);
        LongWork.Finish(game.OpenTransferWindow(new DateTime(2024, 7, 1)));
        Assert.Equal(6, Assert.Single(TransferMarket.transferHistory).timeStamp.Month);
        Assert.Contains(Mail.MailType.TransferWindowOpenSummer, Mails());
        Assert.Equal(PlayingPosition.LB, Buyer._squadController._activeSearch!._position);
        Assert.True(Seller._squadController._allPlayers[5].IsPoachable());

        DateManager.SetDate(new DateTime(2024, 8, 31));
        LongWork.Finish(game.CloseTransferWindow());
        Assert.Contains(Mail.MailType.TransferWindowClosed, Mails());
        Assert.Null(Buyer._squadController._activeSearch);
        Assert.All(TransferMarket.s_searchRequests.Values, Assert.Empty);
        Assert.Empty(TransferMarket.s_transferList);
        Assert.Contains(Buyer._squadController._allPlayers, x => x.GetAge() == 17);
    }

    /// <summary>The user looks after himself.</summary>
    [Fact]
    public void Nobody_else_goes_into_a_season_with_one_keeper()
    {
        foreach (var club in DataManager.Clubs)
            club._squadController._allPlayers.Remove(club._squadController._allPlayers.Find(x => x._position == PlayingPosition.GK)!);
        var free = new[] { 68, 66, 85 }.Select(x => SquadWorld.AddPlayer(null, PlayingPosition.GK, x)).ToList();
        DateManager.SetDate(new DateTime(2024, 8, 31));
        LongWork.Finish(GameController.Instance!.CloseTransferWindow());
        Assert.Equal([1, 2, 2, 2],
            DataManager.Clubs.Select(x => x._squadController._allPlayers.Count(player => player._position == PlayingPosition.GK)));
        Assert.Equal([Buyer, Seller, null], free.Select(x => x._currentClub));
        Assert.Contains(Rival._squadController._allPlayers, x => x._position == PlayingPosition.GK && x.GetAge() == 17);
    }

    [Theory]
    [InlineData("2024-11-05")]
    [InlineData("2024-07-20")]
    public void A_coach_hears_of_his_free_agent_within_three_days_at_any_time(string date)
    {
        DateManager.SetDate(DateTime.Parse(date));
        User.userRole = PVXUser.UserRole.Coach;
        var player = SquadWorld.AddPlayer(null, PlayingPosition.CF, 70);
        var talk = new TickerTapeEntry { panelType = TickerTapeEntry.TickerTapePanelType.DirectorBidMadeFree };
        new DirectorsBid(player, new Bid(Fee: 0, Wage: 9_000)).WriteTo(talk);
        Replies.To(talk)[0].Choose();
        for (var day = 0; day < 3; day++)
        {
            LongWork.Finish(GameController.Instance!.ProcessTransferWindow(DateManager.gameDate));
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
        }
        Assert.Equal((Ours, 9_000), (player._currentClub, player._wage));
    }

    [Fact]
    public void The_warning_can_be_read_until_the_window_is_shut()
    {
        DateManager.SetDate(new DateTime(2024, 8, 29));
        GameController.Instance!.WarnAboutClosingTransferWindow();
        for (var day = 30; day <= 31; day++)
        {
            MailManager.AdvanceDate(1);
            Assert.Contains(Mail.MailType.TransferWindowClosing, Mails());
        }
        MailManager.AdvanceDate(1);
        Assert.DoesNotContain(Mail.MailType.TransferWindowClosing, Mails());
    }
}
