namespace Pitchvane.Tests.Market;

public sealed class MarketFileTests : MarketWorld, IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName + "/";

    private string FilePath => folder + "PlayerTransfers.txt";

    void IDisposable.Dispose()
    {
        Directory.Delete(folder, true);
        Dispose();
    }

    [Fact]
    public void The_market_comes_back_linked_to_the_world()
    {
        var player = Seller._squadController._allPlayers[9];
        player._pID = 0;   // a value that the file leaves out
        PlayerSearchRequest first = Search(Rival, PlayingPosition.GK), search = Search(Buyer, player._position);
        TransferMarket.MakeOffer(player, Offer(Rival, 9500, first));
        TransferMarket.MakeOffer(player, Offer(Buyer, 9000, search));
        TransferMarket.MakeOffer(player, Offer(Ours, 8000));
        TransferMarket.PlayerTransferBidMade(player, 1000, true, true);
        TransferMarket.SetManagerRequest(player, TransferPrio.Reserve);
        TransferMarket.AddToTransferHistory(player, DateManager.gameDate, Ours, null, 0);
        TransferMarket.headScoutSearch = new UserPlayerSearchRequest
        {
            _positions = [PlayingPosition.CB],
            _searchDuration = 4,
            playersFound = [3],
        };
        TransferMarket.s_searchDay = 2;
        player.TransferListPlayer(5000);
        TransferMarket.RegisterInterest(player);
        File.WriteAllText(FilePath, TransferMarket.Describe());
        var saved = File.ReadAllText(FilePath);

        TransferMarket.Load(folder);
        PlayerSearchRequest elsewhere = Assert.Single(TransferMarket.s_searchRequests[PlayingPosition.GK]),
            read = Assert.Single(TransferMarket.s_searchRequests[player._position]);
        Assert.Equal((first._requestID, search._requestID), (elsewhere._requestID, read._requestID));
        Assert.Same(read, Buyer._squadController._activeSearch);
        var offers = TransferMarket.s_activeOffers[0];
        Assert.Same(player, offers.offeree);
        Assert.Equal([(elsewhere, Rival), (read, Buyer), (null, Ours)], offers.offers.Select(x => (x._linkedRequest, x._club)));
        Assert.Equal((1000, 2), (TransferMarket.GetLastPlayerBidAmount(player), TransferMarket.s_searchDay));
        Assert.Equal((0, TransferPrio.Reserve, 5), (TransferMarket._currentManagerRequest!.playerID,
            TransferMarket._currentManagerRequest.priority, TransferMarket._manReqDeadline));
        Assert.Equal(0, Assert.Single(TransferMarket._prevManagerRequests).playerID);
        Assert.True(TransferMarket.IsScoutReportAvailable(0, PlayerScoutReport.PlayerScoutReportType.ScoutReport));
        var move = Assert.Single(TransferMarket.transferHistory);
        Assert.Equal((player, Ours, null), (move.player, move.from, move.to));
        Assert.Equal((PlayStyle.max, 4), (TransferMarket.headScoutSearch!.playStyle, TransferMarket.headScoutSearch._searchDuration));
        Assert.Equal([player], TransferMarket.s_transferList);
        Assert.True(TransferMarket.HasInterest(player));
        File.WriteAllText(FilePath, TransferMarket.Describe());
        Assert.Equal(saved, File.ReadAllText(FilePath));
    }

    [Fact]
    public void A_club_that_has_found_somebody_takes_nobody_else_after_a_load_either()
    {
        var player = Squads.SquadWorld.AddPlayer(null, PlayingPosition.CF, 70);
        var search = Search(Buyer);
        TransferMarket.MakeOffer(player, Offer(Buyer, 8000, search));
        TransferMarket.RemoveSearchRequest(search);
        File.WriteAllText(FilePath, TransferMarket.Describe());
        TransferMarket.Load(folder);
        Assert.Null(Assert.Single(TransferMarket.s_activeOffers[player._pID].offers)._linkedRequest);
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        Assert.Null(player._currentClub);
    }

    [Fact]
    public void A_scout_goes_on_with_a_search_given_as_a_clubs()
    {
        File.WriteAllText(FilePath, """{"youthScoutSearch":{"_position":3,"_backupPosition":2,"_maxPrice":7,"_searchDuration":6}}""");
        TransferMarket.Load(folder);
        var search = TransferMarket.youthScoutSearch!;
        Assert.Equal([PlayingPosition.RB], search._positions);
        Assert.Equal((1, PlayStyle.max, 7, 6), (search._age, search.playStyle, search._maxPrice, search._searchDuration));
        Assert.Empty(search.playersFound);
    }

    [Fact]
    public void What_the_world_no_longer_holds_is_dropped_and_a_damaged_file_changes_nothing()
    {
        Search(Buyer);
        Search(Rival);
        TransferMarket.MakeOffer(Seller._squadController._allPlayers[9], Offer(Rival, 5000));
        File.WriteAllText(FilePath, TransferMarket.Describe());
        var text = File.ReadAllText(FilePath);
        File.WriteAllText(FilePath, text[..(text.Length / 2)]);
        Assert.ThrowsAny<Exception>(() => TransferMarket.Load(folder));
        Assert.Equal(2, TransferMarket.s_searchRequests[PlayingPosition.CF].Count);

        File.WriteAllText(FilePath, text);
        DataManager.Clubs.Remove(Rival);
        TransferMarket.Load(folder);
        Assert.Same(Buyer, Assert.Single(TransferMarket.s_searchRequests[PlayingPosition.CF])._requestee);
        Assert.Empty(TransferMarket.s_activeOffers);
    }
}
