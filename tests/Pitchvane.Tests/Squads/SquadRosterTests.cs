namespace Pitchvane.Tests.Squads;

public sealed class SquadRosterTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2), third = SquadWorld.AddClub(3);

    public SquadRosterTests()
    {
        foreach (var club in DataManager.Clubs) SquadWorld.FillSquad(club);
        SquadWorld.Start(ours);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_transfer_moves_everything_that_belongs_to_a_player()
    {
        var player = theirs._squadController._allPlayers[10];
        player.TransferListPlayer(2_000_000);
        ours._squadController.Hire(player, 12_300, 31_000_000, 3, -1);
        SquadWorld.AssertInStep();
        Assert.Equal((1, 2, 12_000, true), (player._clubID, player._lastClubID, player._wage, player.IsTransferLocked()));
        Assert.Equal(new DateTime(2027, 6, 30), player._contractEndDate);
        Assert.Equal(31_000_000, DataManager.CurrentUser!.playerPurchases);
        Assert.InRange(player._shirtNumber, 1, 40);
        Assert.Equal(21, theirs._squadController.GetPlayerCount());
    }

    [Fact]
    public void A_newcomer_leaves_the_others_their_numbers()
    {
        foreach (var player in ours._squadController._allPlayers) player._shirtNumber = (sbyte)(60 - player._pID);
        var numbers = ours._squadController.GetUsedShirtNumbers();
        ours._squadController.Hire(SquadWorld.AddPlayer(null, PlayingPosition.GK), 5000, 0, -1, -1);
        ours._squadController.Hire(SquadWorld.AddPlayer(null, PlayingPosition.CF), 5000, 0, -1, -1);
        Assert.Equal([.. numbers, 1, 2], ours._squadController.GetUsedShirtNumbers());
    }

    [Fact]
    public void A_loan_ends_where_it_began()
    {
        var player = theirs._squadController._allPlayers[20];
        third._squadController.Loan(player, 1225, true, false, 10);
        SquadWorld.AssertInStep();
        Assert.Equal((1200, 10_000, true, theirs), (player._wage, player.ContractWage, player.IsOnLoan(), player.Owner));
        theirs._squadController.RetrieveLoans(false);
        SquadWorld.AssertInStep();
        Assert.Equal((2, 10_000, true), (player._clubID, player._wage, player.IsPoachable()));
    }

    [Theory]
    [InlineData(15_000)] // a share above his own wage
    [InlineData(5150)] // a share that is stored as a round figure
    public void The_end_of_a_loan_takes_off_the_wage_bill_what_its_start_put_on(int share)
    {
        third._squadController.Loan(theirs._squadController._allPlayers[19], 4000, false, false, 0);
        third._squadController.Loan(theirs._squadController._allPlayers[19], share, false, false, 10);
        SquadWorld.AssertInStep();
        theirs._squadController.RetrieveLoans(false);
        SquadWorld.AssertInStep();
    }

    [Theory]
    [InlineData(1)] // by the borrower
    [InlineData(3)] // by somebody else
    public void Whoever_buys_a_player_on_loan_deals_with_his_owner(int buyerID)
    {
        var player = theirs._squadController._allPlayers[20];
        ours._squadController.Loan(player, 5000, false, true, 0);
        DataManager.GetClub(buyerID)!._squadController.Hire(player, 9000, 500_000, 2, -1);
        SquadWorld.AssertInStep();
        Assert.Equal((buyerID, 2), (player._clubID, player._lastClubID));
        Assert.Equal(21, theirs._squadController.GetPlayerCount());
        theirs._squadController.RetrieveLoans(true);
        Assert.Equal(buyerID, player._clubID);
    }

    [Fact]
    public void Who_goes_home_with_an_option_is_for_sale_when_the_window_opens()
    {
        var player = theirs._squadController._allPlayers[20];
        ours._squadController.Loan(player, 5000, false, true, 0);
        DateManager.SetDate(new DateTime(2025, 5, 31));
        theirs._squadController.RetrieveLoans(true);
        Assert.False(MailManager.DoesMailForPlayerExist(Mail.MailType.LoanToBuyOutOfContract, player));
        DateManager.SetDate(new DateTime(2025, 7, 1));
        MailManager.AdvanceDate(1);
        Assert.Equal((player, theirs), (MailManager.GetMail(Mail.MailType.LoanToBuy)?.GetPlayer(), player._currentClub));
    }

    [Fact]
    public void A_retired_man_is_on_nobodys_list()
    {
        var lent = theirs._squadController._allPlayers[20];
        third._squadController.Loan(lent, 5000, false, false, 0);
        var listed = third._squadController._allPlayers[5];
        listed.TransferListPlayer(1000);
        var scholar = SquadWorld.AddPlayer(null, PlayingPosition.CM, 50, 17);
        scholar.SetAsUserYouth(1);
        YouthManager.Load();
        TransferMarket.AddShortlistedPlayer(listed, StaffType.HeadScout);
        TransferMarket.RegisterInterest(lent);
        foreach (var player in (Player[])[lent, listed, scholar]) player.Retire();
        Assert.Equal([lent, listed, scholar], DataManager.EmptyPlayers);
        Assert.DoesNotContain(lent, third._squadController._allPlayers);
        Assert.DoesNotContain(lent, theirs._squadController._loanedOut);
        Assert.DoesNotContain(listed, third._squadController._allPlayers);
        Assert.Empty(TransferMarket.s_transferList);
        Assert.Empty(TransferMarket.playerShortlist);
        Assert.False(TransferMarket.HasInterest(lent));
        Assert.Equal(Player.ClubApproachResponse.NotInterested, listed.GetApproachResponsForRole(ours));
        Assert.All(YouthManager.firstYearScholars, Assert.Null);
    }

    [Fact]
    public void A_retired_man_stays_himself_as_long_as_somebody_writes_about_him()
    {
        var player = ours._squadController._allPlayers[3];
        player.SetContract(DateManager.gameDate.AddYears(-5), DateManager.gameDate);
        player.SetRetiring(true);
        ours._squadController.ReleasePlayer(player, false, null, 0);
        Assert.NotSame(player, DataManager.GetEmptyPlayer(Country.England));
        Newspaper.ClearNewspaperHeadlines();
        MailManager.AddMail(Mail.MailType.YouthPlayerPromoted, "x", player: player);
        Assert.NotSame(player, DataManager.GetEmptyPlayer(Country.England));
        MailManager.ClearMail();
        Assert.NotSame(player, DataManager.GetEmptyPlayer(Country.England));
        TransferMarket.ClearTransferHistory();
        Assert.Same(player, DataManager.GetEmptyPlayer(Country.England));
    }

    [Fact]
    public void Nobody_tells_how_long_a_player_will_be_hurt_who_has_left()
    {
        var player = ours._squadController._allPlayers[3];
        var kind = TickerTapeEntry.TickerTapePanelType.PlayerInjured1;
        PanelManager.ShowTickerTapeMessage(ours, kind, null, "ButtonOkay", 1, player);
        Assert.True(TickerTapeList.IsTickerTapePending(kind));
        ours._squadController.ReleasePlayer(player, true, null, 0);
        Assert.False(TickerTapeList.IsTickerTapePending(kind));
    }

    [Fact]
    public void Releasing_somebody_elses_player_leaves_his_loan_alone()
    {
        var player = theirs._squadController._allPlayers[20];
        third._squadController.Loan(player, 5000, false, false, 0);
        ours._squadController.ReleasePlayer(player, false, null, 0);
        SquadWorld.AssertInStep();
        theirs._squadController.ReleasePlayer(player, true, null, 0);
        SquadWorld.AssertInStep();
        Assert.True(player.IsFreeAgent);
    }

    [Fact]
    public void Loading_rebuilds_squads_and_loans_from_the_records()
    {
        third._squadController.Loan(theirs._squadController._allPlayers[20], 5000, false, false, 0);
        var orphan = third._squadController._allPlayers[^1];
        orphan.BlockTransfers();
        orphan.LoanOut();
        orphan._lastClubID = 999;
        foreach (var club in DataManager.Clubs)
        {
            club._squadController._allPlayers.Clear();
            club._squadController._loanedOut.Clear();
        }
        foreach (var player in DataManager.Players) player._currentClub = null;
        foreach (var club in DataManager.Clubs) club._squadController.Initialise(club);
        foreach (var club in DataManager.Clubs) club._squadController.ReregisterLoans();
        SquadWorld.AssertInStep();
        Assert.Equal(23, third._squadController.GetPlayerCount());
        Assert.Equal((false, true), (orphan.IsOnLoan(), orphan.IsTransferLocked()));
    }

    [Fact]
    public void A_short_squad_calls_its_best_players_home()
    {
        Player[] away = [.. theirs._squadController._allPlayers[11..16]];
        foreach (var player in away) third._squadController.Loan(player, 5000, player != away[4], false, 0);
        (away[0]._overall, away[1]._overall, away[2]._overall, away[3]._overall, away[4]._overall) = (70, 75, 75, 60, 90);
        theirs._squadController._allPlayers[0]._banDuration = 1;
        theirs._squadController.CheckSquadSizeAndRecallLoanPlayersIfLess18();
        Assert.Equal([away[1], away[2]], away.Where(theirs._squadController._allPlayers.Contains));
        Assert.Equal(3, theirs._squadController.GetNumLoanedPlayers());
        SquadWorld.AssertInStep();
    }

    [Fact]
    public void Severance_goes_by_mood_and_weeks_left()
    {
        var player = theirs._squadController._allPlayers[0];
        (player._morale, player._contractEndDate) = (10, DateManager.gameDate.AddDays(7 * 52));
        player._wage = 1000;
        Assert.Equal(6500, theirs._squadController.GetDefaultSeverence(player));
        player.SetClub(null);
        Assert.Equal(0, theirs._squadController.GetDefaultSeverence(player));
    }

    [Fact]
    public void A_new_club_finds_a_side_among_the_free_agents()
    {
        for (var i = 0; i < 60; i++) SquadWorld.AddPlayer(null, (PlayingPosition)(i % 14), 55 + i % 10);
        third._squadController.RandomizeRoster(56, 62);
        SquadWorld.AssertInStep();
        Assert.InRange(third._squadController.GetPlayerCount(), 11, 13);
        Assert.Single(third._squadController._allPlayers, x => x._position == PlayingPosition.GK);
        Assert.All(third._squadController._allPlayers, x => Assert.InRange(x._overall, 56, 62));
    }
}
