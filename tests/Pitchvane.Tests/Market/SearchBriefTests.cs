namespace Pitchvane.Tests.Market;

/// <summary>What a scout can be told, and what becomes of it.</summary>
public class SearchBriefTests : MarketWorld
{
    [Theory]
    [InlineData(0, 2)]
    [InlineData(2, 2)]
    [InlineData(4, 4)]
    [InlineData(12, 5)]
    public void Good_scouts_look_for_more_positions_at_a_time(int aboveClub, int most)
    {
        var brief = new SearchBrief(AddScout(StaffType.HeadScout, Ours.GetClubRating() + aboveClub), Ours);
        for (var position = PlayingPosition.CB; position <= PlayingPosition.CF; position++) brief.Toggle(position);
        Assert.Equal((most, most), (brief.MostPositions, brief.Request._positions.Count));
        Assert.Equal(PlayingPosition.GK, brief.Request._positions[0]);
    }

    [Fact]
    public void One_search_at_a_time_and_none_for_nobody()
    {
        var scout = AddScout(StaffType.HeadScout, 70);
        var brief = new SearchBrief(scout, Ours);
        brief.Toggle(PlayingPosition.GK);
        Assert.False(brief.Send());
        brief.Toggle(PlayingPosition.CB);
        Assert.True(brief.Send());
        Assert.Same(brief.Request, TransferMarket.headScoutSearch);
        Assert.False(new SearchBrief(scout, Ours).Send());
        Assert.Equal([TickerTapeEntry.TickerTapePanelType.ScoutAssignmentIntro, TickerTapeEntry.TickerTapePanelType.GenericWarning],
            TickerTapeList.Messages.Select(x => x.panelType).Order());
    }

    [Fact]
    public void The_shortlist_is_narrowed_by_who_put_a_player_on_it()
    {
        var (mine, his) = (Seller._squadController._allPlayers[3], Rival._squadController._allPlayers[4]);
        TransferMarket.AddShortlistedPlayer(mine, StaffType.Max);
        TransferMarket.AddShortlistedPlayer(his, StaffType.HeadScout);
        var filter = new PlayerFilter { transferWindowNotShortlist = false, _interested = InterestedFilterStstus.NotInterested };
        Assert.Equal(2, TransferMarket.GetShortlistedPlayers(filter).Count);
        filter.shortlistedBy = (int)StaffType.Max;
        Assert.Equal([mine], TransferMarket.GetShortlistedPlayers(filter));
        filter._status = PlayerFilterStatus.Listed;
        Assert.Empty(TransferMarket.GetShortlistedPlayers(filter));
    }
}
