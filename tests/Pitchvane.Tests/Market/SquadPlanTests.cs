using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

public class SquadPlanTests : MarketWorld
{
    [Theory]
    [InlineData("2024-07-05", 66)]
    [InlineData("2024-07-15", 59)]
    [InlineData("2024-08-05", 59)]
    public void A_club_looks_for_whom_it_lacks_and_aims_higher_at_first(string date, int least)
    {
        DateManager.SetDate(DateTime.Parse(date));
        Buyer._squadController._allPlayers.RemoveAll(x => x._position == PlayingPosition.LB);
        Buyer._squadController.TransferWindowUpdate(WindowState.During);
        var search = Buyer._squadController._activeSearch!;
        Assert.Equal((PlayingPosition.LB, PlayingPosition.LB, TransferPrio.FirstString, least, 50_000_000),
            (search._position, search._backupPosition, search._requestPriority, search._minRating, search._maxPrice));
        Assert.Same(search, Assert.Single(TransferMarket.s_searchRequests[PlayingPosition.LB]));
    }

    [Fact]
    public void A_club_with_too_many_players_buys_nobody()
    {
        var squad = Buyer._squadController;
        squad._allPlayers.RemoveAll(x => x._position == PlayingPosition.LB);
        while (squad._allPlayers.Count < 38) SquadWorld.AddPlayer(Buyer, PlayingPosition.CB, 60);
        squad.TransferWindowUpdate(WindowState.During);
        Assert.Null(squad._activeSearch);
    }

    [Fact]
    public void Who_has_no_place_is_put_up_for_sale_unless_he_cannot_leave()
    {
        var squad = Buyer._squadController;
        for (var i = 0; i < 10; i++) SquadWorld.AddPlayer(Buyer, PlayingPosition.CB, 60 + i % 2, 28);
        squad._allPlayers[^1].SetRetiring(true);
        var borrowed = squad._allPlayers[^2];
        borrowed.LoanOut();
        squad.TransferWindowUpdate(WindowState.During);
        Assert.Equal(8, TransferMarket.s_transferList.Count);
        Assert.All(TransferMarket.s_transferList,
            x => Assert.Equal((SquadStatus.Surplus, x.GetMinTransferFee(true)), (x._squadStatus, x.AskingPrice)));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 15, true, 0, null)]
    [InlineData(PVXUser.UserRole.Director, 28, true, 0, Unwanted.Advice.ListHim)]   // in July the user sells
    [InlineData(PVXUser.UserRole.Coach, 15, false, 1, Unwanted.Advice.OtherClubsMayAsk)]
    public void The_users_manager_speaks_up_at_the_end_of_the_month(
        PVXUser.UserRole role, int day, bool handles, int listed, Unwanted.Advice? advice)
    {
        User.userRole = role;
        User.handleTransferListings = handles;
        User.sportingDirectorStyle = 5;
        DateManager.SetDate(new DateTime(2024, 7, day));
        SquadWorld.AddPlayer(Ours, PlayingPosition.CB, 60, 28);
        Ours._squadController.TransferWindowUpdate(WindowState.During);
        Assert.Equal(listed, TransferMarket.s_transferList.Count);
        var told = TickerTapeList.Messages.Where(x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans);
        Assert.Equal(advice is { } said ? [said] : [], told.Select(x => Unwanted.Of(x)!.Says));
    }

    /// <summary>A director finds nobody on the list of whom he has heard nothing, and nobody advises him to list them.</summary>
    [Fact]
    public void The_users_manager_names_everybody_whom_he_puts_up_for_sale()
    {
        (User.userRole, User.handleTransferListings) = (PVXUser.UserRole.Director, true);
        DateManager.SetDate(new DateTime(2024, 7, 28));
        for (var i = 0; i < 10; i++) SquadWorld.AddPlayer(Ours, PlayingPosition.CB, 70, 28);
        Ours._squadController.TransferWindowUpdate(WindowState.During);
        var told = TickerTapeList.Messages.Where(x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans).ToList();
        Assert.InRange(TransferMarket.s_transferList.Count, 2, 10);
        Assert.Equal(TransferMarket.s_transferList, told.Select(x => x.AboutPlayer).OrderBy(x => x!._pID));
        Assert.All(told, x => Assert.Equal(Texts.Get("ManagerPlayerNotInPlansSquadSize", x.AboutPlayer!._playerName), x.GetMessage()));
    }
}
