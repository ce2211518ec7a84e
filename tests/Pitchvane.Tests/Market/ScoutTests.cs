using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;

namespace Pitchvane.Tests.Market;

public class ScoutTests : MarketWorld
{
    private static Player Watched => Seller._squadController._allPlayers[4];

    [Theory]
    [InlineData(60, false, StaffType.HeadScout, 400, 2)]
    [InlineData(60, true, StaffType.HeadScout, 600, 2)]
    [InlineData(20, false, StaffType.HeadScout, 1400, 4)]
    [InlineData(95, false, StaffType.HeadScout, 0, 1)]
    public void Good_scouts_are_quick_and_cheap(int rating, bool abroad, StaffType role, int cost, int days)
    {
        var scout = AddScout(role, rating);
        Ours._squadController._allPlayers.ForEach(x => x._overall = 70);
        Ours.UpdateClubRating();
        if (abroad) Seller._countryID = Country.Brazil;
        for (var i = 0; i < 2; i++) TransferMarket.AddScoutReport(9000 + i, ScoutReport, role, 3);
        Assert.Equal((cost, days), (TransferMarket.GetScoutReportCost(Watched, role), TransferMarket.GetScoutReportDuration(Watched)));
        Assert.Equal(rating, scout.GetRating());
    }

    [Fact]
    public void Two_reports_that_come_together_are_announced_once()
    {
        AddScout(StaffType.HeadScout, 60);
        TransferMarket.AddScoutReport(Watched._pID, ScoutReport, StaffType.HeadScout, 2);
        TransferMarket.AddScoutReport(Watched._pID, PotentialReport, StaffType.HeadScout, 2);
        TransferMarket.UpdateScoutReports();
        Assert.False(Watched.PlayerScouted());
        TransferMarket.UpdateScoutReports();
        Assert.True(Watched.PlayerScouted() && Watched._potentialScouted);
        Assert.Equal([Mail.MailType.ScoutReportComp], Mails());
        Watched.Retire();
        Assert.Empty(TransferMarket.scoutReports);
    }

    [Fact]
    public void A_scout_comes_home_every_third_day_for_fifteen_days()
    {
        var scout = AddScout(StaffType.HeadScout, 70);
        (scout.ScoutingAtHome, scout.ScoutingAbroad) = (6, 140);   // one player at a time, but a good one
        var search = new UserPlayerSearchRequest
        {
            _positions = [PlayingPosition.CB, PlayingPosition.CM],
            _country = Country.England,
            _transferNotLoan = true,
            _maxPrice = -1,
            _maxWage = -1,
        };
        TransferMarket.AddScoutSearch(scout, search);
        TransferMarket.AddScoutSearch(scout, new UserPlayerSearchRequest());   // he is busy
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.GenericWarning, Assert.Single(TickerTapeList.Messages).panelType);
        for (var day = 1; day <= 15; day++)
        {
            TransferMarket.OutOfTransferWindowUpdate();
            Assert.Equal(day / 3, TransferMarket.playerShortlist.Count);
        }
        Assert.Null(TransferMarket.headScoutSearch);
        Assert.Contains(TickerTapeList.Messages, x => x.panelType == TickerTapeEntry.TickerTapePanelType.ScoutAssignmentEnded);
        foreach (var id in search.playersFound)
        {
            var player = DataManager.GetPlayer(id)!;
            Assert.True(player._position is PlayingPosition.CB or PlayingPosition.CM
                && player._currentClub != Ours && player.PlayerScouted());
        }
    }

    /// <summary>Between windows too: somebody who could be lent when the next one opens, is of use today and would fit in.</summary>
    [Theory]
    [InlineData(SquadStatus.Prospects, 67, 1, true)]
    [InlineData(SquadStatus.Prospects, 60, 1, false)]
    [InlineData(SquadStatus.Prospects, 67, 3, false)]
    [InlineData(SquadStatus.Reserves, 67, 1, false)]
    public void A_scout_looks_for_somebody_to_borrow(SquadStatus status, float rating, int style, bool isFound)
    {
        DateManager.SetDate(new DateTime(2024, 11, 10));
        DataManager.Players.ForEach(x => x._squadStatus = SquadStatus.FirstString);
        Ours.GetStaffMember(StaffType.Manager)!._preferredPlaystyle = 1;
        var scout = AddScout(StaffType.HeadScout, 70);
        var player = Squads.SquadWorld.AddPlayer(Seller, PlayingPosition.CM, rating, age: 20);
        (player._squadStatus, player._preferredPlaystyle) = (status, (sbyte)style);
        var brief = new SearchBrief(scout, Ours);
        (brief.Request._positions, brief.Request._transferNotLoan) = ([PlayingPosition.CM], false);
        brief.Send();
        for (var day = 0; day < 15; day++) TransferMarket.OutOfTransferWindowUpdate();
        Assert.Equal(isFound ? [player._pID] : [], TransferMarket.playerShortlist.Keys);
        Assert.Contains(TickerTapeList.Messages, x => x.panelType == (isFound ? TickerTapeEntry.TickerTapePanelType.ScoutAssignmentEnded
            : TickerTapeEntry.TickerTapePanelType.ScoutSearchNoResults));
    }

    /// <summary>Neither by his wage nor by a filter.</summary>
    [Fact]
    public void Whom_nobody_has_watched_gives_nothing_away()
    {
        var player = Watched;
        player.SetContract(DateManager.gameDate.AddYears(-2), new DateTime(2025, 6, 30));
        player._preferredPlaystyle = 3;
        var ending = new PlayerFilter { _status = PlayerFilterStatus.Expiring, _interested = InterestedFilterStstus.NotInterested };
        var style = new PlayerFilter { _playStyle = (PlayStyle)3, _interested = InterestedFilterStstus.NotInterested };
        foreach (var isWatched in new[] { false, true })
        {
            if (isWatched) TransferMarket.AddScoutReport(player._pID, ScoutReport, StaffType.HeadScout, 0);
            Assert.Equal(isWatched, TransferMarket.GetAvailablePlayers(ending)!.Contains(player));
            Assert.Equal(isWatched, TransferMarket.GetAvailablePlayers(style)!.Contains(player));
            Assert.Equal(isWatched ? "£9" : "??", PlayerInfo_Panel.Known(player, "£9", 2));
            Assert.Equal(isWatched ? Utils.ContractStatus.Expiring : Utils.ContractStatus.UnderContract, ContractStatusColour.Of(player));
            Assert.Equal(isWatched, ScoutVerdict.Of(player, Ours).Style.Length > 0);
        }
    }

    /// <summary>The squad is English, and Brazil's leagues have room for eight foreigners.</summary>
    [Fact]
    public void Nobody_would_come_whom_the_league_keeps_out()
    {
        var willing = new PlayerFilter { _interested = InterestedFilterStstus.Persuadable };
        var compatriot = TransferMarket.GetAvailablePlayers(willing)![0];
        (Ours._countryID, compatriot._countryID) = (Country.Brazil, Country.Brazil);
        Assert.Equal([compatriot], TransferMarket.GetAvailablePlayers(willing)!);
    }

    [Fact]
    public void Nobody_would_come_back_whom_the_user_has_just_sold()
    {
        var player = Ours._squadController._allPlayers
            .Find(x => x.GetApproachResponsForRole(Ours) == Player.ClubApproachResponse.Interested)!;
        Buyer._squadController.Hire(player, 5000, 1_000_000, 3, -1);
        Assert.DoesNotContain(player, TransferMarket.GetAvailablePlayers(new PlayerFilter())!);
    }

    /// <summary>Italy has no rule for foreigners, and Brazil's places are taken.</summary>
    [Theory, InlineData(Country.Italy, true), InlineData(Country.Brazil, false)]
    public void A_scout_abroad_finds_only_whom_the_league_lets_in(Country country, bool finds)
    {
        AddScout(StaffType.OverseasScout, 70);
        Ours._countryID = country;
        for (var day = 0; day < 30; day++)
        {
            DateManager.SetDate(new DateTime(2024, 7, 15).AddDays(day));
            TransferMarket.RecommendOverseasPlayer();
        }
        Assert.Equal(finds, MailManager.DoesMailExist(Mail.MailType.ScoutPlayerRecommend));
    }

    [Fact]
    public void Nobody_offers_a_man_who_retired_years_ago()
    {
        AddScout(StaffType.OverseasScout, 70);
        var old = Watched;
        old._countryID = Country.Brazil;   // so that he alone is from abroad
        old.Retire();
        for (var season = 0; season < 4; season++) old.IncrementClubID();
        Assert.Equal(4, old.SeasonsRetired);
        Assert.DoesNotContain(old,
            TransferMarket.GetAvailablePlayers(new PlayerFilter { _interested = InterestedFilterStstus.NotInterested })!);
        for (var day = 0; day < 30; day++)
        {
            DateManager.SetDate(new DateTime(2024, 7, 15).AddDays(day));
            TransferMarket.RecommendOverseasPlayer();
        }
        Assert.Empty(TransferMarket.playerShortlist);
    }

    [Fact]
    public void A_managers_favourites_are_forgotten_after_two_weeks()
    {
        TransferMarket.AddShortlistedPlayer(Watched, StaffType.Manager);
        TransferMarket.AddShortlistedPlayer(Seller._squadController._allPlayers[5], StaffType.Max);
        foreach (var (days, left) in new[] { (14, 2), (15, 1) })
        {
            DateManager.SetDate(new DateTime(2024, 7, 15).AddDays(days));
            TransferMarket.UpdateShortListedPlayers();
            Assert.Equal(left, TransferMarket.playerShortlist.Count);
        }
    }
}
