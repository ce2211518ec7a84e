namespace Pitchvane.Tests;

public class StaffMarketFileTests : IDisposable
{
    private readonly StaffWorld world = new();
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName + "/";

    private string FilePath => folder + "StaffTransfers.txt";

    public void Dispose()
    {
        Directory.Delete(folder, true);
        world.Dispose();
    }

    [Fact]
    public void The_market_comes_back_linked_to_the_world()
    {
        Club club = StaffWorld.AddClub(1), other = StaffWorld.AddClub(2);
        var manager = StaffWorld.AddStaff(StaffType.Manager);
        manager._staffID = 0;   // a value that the file leaves out
        StaffWorld.Start(other);
        var request = AddSearch(club, StaffType.Manager);
        request._rejectees.Add(7);
        request._applicants.Add(new StaffKeyPair(manager));
        StaffTransferMarket.FileClubOffer(manager, club, request, StaffType.Manager, 5000, 0);
        StaffTransferMarket.MakeOffer(manager,
            new StaffTransferOffer { _linkedRequestID = -1, _club = other, _clubID = 2, role = StaffType.Manager });
        StaffTransferMarket.PlayerBidMade(manager, 1000, true);
        StaffTransferMarket.AddToGlobalTransferHistory(manager, DateManager.gameDate, club, other, 3);
        File.WriteAllText(FilePath, StaffTransferMarket.Describe());
        var saved = File.ReadAllText(FilePath);

        StaffTransferMarket.HardReset();
        foreach (var x in DataManager.Clubs) x._staffController.ClearSearchRequests(false);
        StaffTransferMarket.Load(folder);

        var read = StaffTransferMarket.DoesRequestExistForClub(club, StaffType.Manager)!;
        Assert.Same(read, Assert.Single(club._staffController._currentSearches));
        Assert.Same(manager, read._applicants[0]._staff);
        var offers = StaffTransferMarket.ActiveOffers[0];
        Assert.Same(manager, offers.offeree);
        Assert.Equal([(read, club), (null, other)], offers.offers.Select(x => (x._linkedRequest, x._club)));
        Assert.Equal(1000, StaffTransferMarket.GetLastPlayerBidAmount(manager));
        Assert.Same(other, Assert.Single(StaffTransferMarket.globalStaffTransferHistory).to);
        File.WriteAllText(FilePath, StaffTransferMarket.Describe());
        Assert.Equal(saved, File.ReadAllText(FilePath));
    }

    [Fact]
    public void What_the_world_no_longer_holds_is_dropped()
    {
        Club club = StaffWorld.AddClub(1), gone = StaffWorld.AddClub(2);
        Staff manager = StaffWorld.AddStaff(StaffType.Manager), coach = StaffWorld.AddStaff(StaffType.HeadCoach);
        StaffWorld.Start(club);
        foreach (var x in new[] { club, gone, club, club }) AddSearch(x, StaffType.Manager);
        StaffTransferMarket.FileClubOffer(manager, gone, null, StaffType.Manager, 5000, 0);
        StaffTransferMarket.AddToGlobalTransferHistory(coach, DateManager.gameDate, club, gone, 1);
        File.WriteAllText(FilePath, StaffTransferMarket.Describe());
        DataManager.Clubs.Remove(gone);
        DataManager.Staffs.Remove(coach);
        club._staffController.ClearSearchRequests(false);
        StaffTransferMarket.Load(folder);

        Assert.Equal(0, Assert.Single(StaffTransferMarket.SearchRequests[0]!)._requestID);
        Assert.Empty(StaffTransferMarket.ActiveOffers);
        Assert.Empty(StaffTransferMarket.globalStaffTransferHistory);
    }

    [Fact]
    public void A_cut_file_is_refused_and_a_foreign_one_chooses_no_type()
    {
        var club = StaffWorld.AddClub(1);
        StaffWorld.Start();
        AddSearch(club, StaffType.Manager);
        File.WriteAllText(FilePath, StaffTransferMarket.Describe());
        var text = File.ReadAllText(FilePath);
        for (var length = text.Length - 1; length > 2; length -= 7)
        {
            File.WriteAllText(FilePath, text[..length]);
            Assert.ThrowsAny<Exception>(() => StaffTransferMarket.Load(folder));
            Assert.Single(StaffTransferMarket.SearchRequests[0]!);
        }
        File.WriteAllText(FilePath,
            """{"$type":"System.IO.FileInfo, System.Private.CoreLib","IDIter":{"$type":"System.Diagnostics.Process"}}""");
        Assert.ThrowsAny<Exception>(() => StaffTransferMarket.Load(folder));
        File.WriteAllText(FilePath,
            """{"$type":"System.IO.FileInfo, System.Private.CoreLib","IDIter":5,"_searchRequests":[null,[null,{}],null]}""");
        StaffTransferMarket.Load(folder);
        Assert.Equal(5, StaffTransferMarket.IDIter);
        Assert.All(StaffTransferMarket.SearchRequests, x => Assert.True(x is null or []));
    }

    private static StaffSearchRequest AddSearch(Club club, StaffType role)
    {
        var request = new StaffSearchRequest { _active = true, _requestee = club, _requesteeID = club._clubID, _type = role };
        StaffTransferMarket.AddSearchRequest(request);
        club._staffController.AddSearchRequest(request);
        return request;
    }
}
