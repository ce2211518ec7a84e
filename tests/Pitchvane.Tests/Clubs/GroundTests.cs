namespace Pitchvane.Tests.Clubs;

public sealed class GroundTests
{
    [Theory]
    [InlineData(17, 4, 2, 27_500)]
    [InlineData(1, 1, 1, 1_000)]
    [InlineData(30, 6, 5, 98_000)]
    [InlineData(40, 7, 5, 120_000)]
    public void A_level_is_a_stadium_tier_and_a_seating_step(int level, int tier, int step, int seats)
    {
        var club = new Club { _stadiumLevel = (sbyte)level };
        Assert.Equal((tier, step, seats), (club.GetStadiumTier(), club.GetSeatingTier(), club.GetCapacity(false)));
    }

    [Theory]
    [InlineData(4, 3, 2, false, 12, 210_000)]
    [InlineData(4, 7, 1, false, 35, 630_000)]
    [InlineData(12, 1, 2, false, 12, 100_000)]
    [InlineData(12, 1, 2, true, 2, 100_000)]
    public void A_better_stadium_brings_fans(int level, int newTier, int step, bool down, int newLevel, int fans)
    {
        var club = new Club { _stadiumLevel = (sbyte)level, _fanbase = 100_000 };
        club.SetStadiumTier(newTier, step, down);
        Assert.Equal((newLevel, fans), (club._stadiumLevel, club._fanbase));
    }

    [Theory]
    [InlineData(30, false, 0)]
    [InlineData(31, false, 0)]
    [InlineData(29, true, 10_000)]
    public void Stands_grow_until_their_tier_is_full(int level, bool possible, int seats)
    {
        var club = new Club { _stadiumLevel = (sbyte)level, _fanbase = 300_000 };
        Assert.Equal(possible, club.CanUpgradeSeating(out var extra, out _));
        Assert.Equal(seats, extra);
    }

    [Fact]
    public void Grounds_cost_what_they_should()
    {
        var club = new Club { _stadiumLevel = 12, _fanbase = 300_000, _facilitiesLevel = 1 };
        Assert.Equal(1_900_000, club.GetSeatingUpgradeCost(4));
        Assert.Equal(380_000, club.GetFacilitiesUpgradeCost());
        club._facilitiesLevel = 2;
        Assert.Equal(3_100_000, club.GetFacilitiesUpgradeCost());
        Assert.Equal(4_000_000, Club.GetBaseStadiumCost(2));
    }

    [Theory]
    [InlineData(4_600_000, 100_000, 4_620_000)]
    [InlineData(4_300_000, -100_000, 4_240_000)]
    [InlineData(60_000, -100_000, 50_000)]
    [InlineData(4_990_000, 900_000, 5_000_000)]
    public void Big_clubs_change_slowly(int fans, int change, int after)
    {
        var club = new Club { _fanbase = fans };
        club.AdjustFanbase(change);
        Assert.Equal(after, club._fanbase);
    }

    [Theory]
    [InlineData(10, 5, 5, 0.02295f)]
    [InlineData(0, 0, 40, 0.019125f)]
    [InlineData(38, 0, 0, 0.023625f)]
    public void Winners_draw_crowds(sbyte won, sbyte drawn, sbyte lost, float desire)
    {
        var club = new Club();
        (club._seasonStats.won, club._seasonStats.drawn, club._seasonStats.lost) = (won, drawn, lost);
        Assert.Equal(desire, club.FanDesire, 6);
    }

    [Fact]
    public void Work_on_the_stands_closes_a_fifth_of_the_seats_until_it_is_done()
    {
        using var world = new MoneyWorld();
        var club = MoneyWorld.Club;
        club._stadiumLevel = 14;
        var job = ConstructionController.BeginNewConstructionJob(club, ConstructionType.seating, 5, 0, false, 1);
        Assert.Equal((20_500, 16_400), (club.GetCapacity(false), club.GetCapacity(true)));
        Assert.Equal(1 * (49 * 3 - 42) + 49, job._jobLength);
        ConstructionController.ExpediteConstruction(club._clubID, ConstructionType.seating);
        for (var day = 0; day < 51; day++) ConstructionController.UpdateConstruction();
        Assert.Equal(14, club._stadiumLevel);
        ConstructionController.UpdateConstruction();
        Assert.Equal((15, 23_000), (club._stadiumLevel, club.GetCapacity(true)));
        Assert.Equal(23_000, Amount.Of(MoneyWorld.LastMail(Mail.MailType.UpgradeSeatingCompleted)));
    }

    /// <summary>A page may be laid out anew while the picture that it shows is being taken.</summary>
    [Fact]
    public void All_who_wait_for_a_picture_of_the_ground_are_told()
    {
        var day = new GroundDay(new(1, 1, 1, 1, 1, 1, 1), [], DayHour.Noon, Weather.Fine, default, default, default, IsMatchOn: false);
        var told = 0;
        GroundAlbum.Find(day, GroundCamera.OverPitch, 16, 9, () => told += 1);
        GroundAlbum.Find(day, GroundCamera.OverPitch, 16, 9, () => told += 10);
        for (var i = 0; i < 1000 && told < 11; i++)
        {
            Thread.Sleep(10);
            Stage.Tick(0.01f);
        }
        Stage.Reset();
        Assert.Equal(11, told);
    }
}
