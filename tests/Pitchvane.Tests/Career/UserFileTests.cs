namespace Pitchvane.Tests.Career;

/// <summary>The career on disk: everything comes back, and what was damaged is refused.</summary>
public sealed class UserFileTests : IDisposable
{
    /// <summary>Fields that live only as long as the game runs, and one that has a text of its own in the file.</summary>
    private readonly EveryField fields = new(5,
        "_additionalCoins", "_additionalDP", "youAsManager", "managerInterviewConditions", "paidToApproachPlayerStaff", "roleToApproachFor",
        "firedFromJob", "LastMatchMeddlingCost", "LastMatchShirtSponsor", "LastMatchKitSponsor", "BalanceChanged",
        "BadgeChanged", "ReputationChanged", "retrainCompleted", "playersLostToday", "_gameDate",
        "LastRoomMade");

    private readonly RandomSource chance = new(5);

    public void Dispose() => TestWorld.Clear();

    [Fact]
    public void Everything_comes_back()
    {
        var user = (PVXUser)fields.Fill(typeof(PVXUser));
        var copy = PVXUser.Read(user.Serialize());
        Assert.Equal(fields.Describe(user), fields.Describe(copy));
        Assert.Equal("6/7/2023", copy._gameDate);
        Assert.Equal(user.Serialize(), copy.Serialize());
    }

    [Fact]
    public void A_new_record_is_complete_when_written()
    {
        var user = new PVXUser();
        var file = user.Serialize();
        Assert.Equal((100, 100), (user.GatePrice, user.DirectorSalary));
        // Four texts, the last of them the date, then the country: England.
        Assert.Equal([0, 0, 0, 0, 0, 0, 8, 0, .. "6/7/2023"u8, 308 & 255, 1], file[..18]);
        // The price stands 74 bytes behind the date, the playing style behind it.
        Assert.Equal((100, 0), (file[90], file[94]));
        var copy = PVXUser.Read(file);
        Assert.Equal(((sbyte)4, -1000, -1), (copy.PreferredPlaystyle, copy.CustomClub, copy._currentClubRecords!._clubID));
    }

    [Fact]
    public void Lists_that_outgrow_their_count_lose_the_oldest()
    {
        var user = new PVXUser();
        for (var year = 1; year <= 300; year++) user.trophiesWon.Add(new TrophiesWon { competitionID = "E_1", year = year });
        var copy = PVXUser.Read(user.Serialize());
        Assert.Equal((255, 46, 300), (copy.trophiesWon.Count, copy.trophiesWon[0].year, copy.trophiesWon[^1].year));
    }

    [Fact]
    public void Damaged_files_are_refused_or_do_no_harm()
    {
        var whole = ((PVXUser)fields.Fill(typeof(PVXUser))).Serialize();
        foreach (var cut in Enumerable.Range(0, 40).Select(_ => chance.Next(0, whole.Length)).Append(whole.Length - 1))
            Assert.Throws<InvalidDataException>(() => PVXUser.Read(whole[..cut]));
        Assert.Throws<InvalidDataException>(() => PVXUser.Read([.. whole, 0]));
        var refused = 0;
        for (var i = 0; i < 200; i++)
        {
            var bytes = whole.ToArray();
            for (var place = chance.Next(0, whole.Length); place < whole.Length; place++) bytes[place] = (byte)chance.Next(0, 256);
            if (Record.Exception(() => PVXUser.Read(bytes)) is not { } refusal) continue;
            Assert.IsType<InvalidDataException>(refusal);
            refused++;
        }
        Assert.InRange(refused, 150, 200);
    }
}
