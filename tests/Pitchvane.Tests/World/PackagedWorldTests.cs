using static Pitchvane.Game.Country;

namespace Pitchvane.Tests.TheWorld;

/// <summary>What a career relies on in the world it begins with, for both casts of people.</summary>
public sealed class PackagedWorldTests
{
    private static readonly (Country Country, int[] Sizes)[] leagues =
    [
        (Argentina, [28]), (Brazil, [20, 20]), (Mexico, [18]), (US, [16, 16]), (Russia, [16]), (Turkey, [20, 18]),
        (England, [20, 24, 24, 24, 24, 24, 24]), (France, [18, 20, 18]), (Germany, [18, 18, 20]), (Italy, [20, 20]),
        (Netherlands, [18, 18]), (Portugal, [18, 18]), (Scotland, [12, 10, 10]), (Spain, [20, 22]), (Other, [20, 22]),
    ];

    private static readonly Country[] nationsWithoutLeague =
        [Belgium, Croatia, Uruguay, Colombia, Chile, Nigeria, Cameroon, Morocco, Senegal, Ghana, IvoryCoast, Egypt, Tunisia];

    [Fact]
    public void Every_league_has_its_clubs_and_every_rank_its_club()
    {
        DataManager.ReadDataSet(1);
        foreach (var (country, sizes) in leagues)
            for (var tier = 1; tier <= sizes.Length; tier++)
                Assert.Equal(sizes[tier - 1], DataManager.Clubs.Count(x => x._countryID == country && x._tier == tier));
        foreach (var league in DataManager.Clubs.GroupBy(x => (x._countryID, x._tier)))
        {
            Assert.Equal(Enumerable.Range(1, league.Count()), league.Select(x => (int)x._expectedRank).Order());
            var stayed = league.Where(x => x._lastSeasonRank is > 0 and < 50).Select(x => x._lastSeasonRank).ToList();
            Assert.Equal(stayed.Count, stayed.Distinct().Count());
        }
    }

    [Theory]
    [InlineData("E_1C", 36, England), InlineData("F_1C", 8, France), InlineData("I_1C", 14, Italy), InlineData("G_1C", 781, Germany)]
    [InlineData("S_1C", 45, Spain), InlineData("B_1C", 201, Brazil), InlineData("A_1C", 169, Argentina), InlineData("M_1C", 293, Mexico)]
    [InlineData("U_1C", 810, US), InlineData("SC1C", 52, Scotland), InlineData("P_1C", 64, Portugal), InlineData("R_1C", 172, Russia)]
    [InlineData("T_1C", 455, Turkey), InlineData("N_1C", 47, Netherlands), InlineData("W_1C", 960, Other)]
    public void Cup_holders_are_clubs_of_their_country(string cup, int holder, Country country)
    {
        DataManager.ReadDataSet(1);
        Assert.True(DataManager.GetClub(holder)?._countryID == country, cup);
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Squads_can_play_and_their_players_are_what_they_seem(int cast)
    {
        DataManager.ReadDataSet(cast);
        var squads = DataManager.Players.ToLookup(x => x._clubID);
        foreach (var club in DataManager.Clubs)
        {
            Assert.InRange(squads[club._clubID].Count(), 18, club._clubID == 159 ? 80 : 30);
            if (club._clubID != 159) Assert.InRange(squads[club._clubID].Count(x => x._position == PlayingPosition.GK), 2, 3);
        }
        Assert.InRange(DataManager.Players.Count(x => x._clubID > 0), 22_000, 22_900);
        Assert.InRange(squads[0].Count(), 1000, 2000);
        Assert.Equal(DataManager.Players.Count, DataManager.Players.DistinctBy(x => x._pID).Count());
        Assert.All(DataManager.Players, x =>
        {
            Assert.Equal(x.GetBestPosition(), x._position);
            Assert.Equal('.', x._playerName[1]);
            Assert.Equal(-1, x._injuryIndex);
            if (x._clubID > 0) Assert.InRange(x._contractEnd, 2024, 2028);
            Assert.InRange(x.GetAge(), 16, 45);
        });
        Assert.All(nationsWithoutLeague, x => Assert.True(DataManager.Players.Count(y => y._countryID == x && y._overall >= 68) >= 24, $"{x}"));
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Clubs_are_as_good_as_they_should_be_and_can_pay_for_it(int cast)
    {
        Open(cast);
        var english = Enumerable.Range(1, 7).Select(x => DataManager.Clubs.Where(y => y._countryID == England && y._tier == x)
            .Average(y => y.GetClubRating())).ToList();
        Assert.Equal(english[..6].OrderDescending(), english[..6]);
        Assert.InRange(english[0], 77, 86);
        Assert.InRange(english[6], 50, 58);
        Assert.InRange(DataManager.Clubs.Max(x => x.GetClubRating()), 84, 90);
        var broke = DataManager.Clubs.Count(x => x._financeController._financialHealth == 5);
        Assert.True(broke < 50, $"{broke} clubs are broke");
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Every_club_has_its_staff_once(int cast)
    {
        DataManager.ReadDataSet(cast);
        var employed = DataManager.Staffs.Where(x => x._clubID != Club.FREE_AGENT).GroupBy(x => x._clubID).ToList();
        Assert.Equal(DataManager.Clubs.Count, employed.Count);
        foreach (var club in employed)
        {
            var roles = club.Select(x => x._position).ToList();
            Assert.Equal(roles.Count, roles.Distinct().Count());
            Assert.All([StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach, StaffType.AcademyManager], x => Assert.Contains(x, roles));
        }
        Assert.InRange(DataManager.Staffs.Count, 4000, 4500);
    }

    [Fact]
    public void A_damaged_file_is_refused_by_name_and_leaves_the_world_alone()
    {
        DataManager.ReadDataSet(1);
        var before = DataManager.Players.Count;
        var path = Path.Combine(Path.GetTempPath(), DataManager.playersBinary);
        var bytes = File.ReadAllBytes(Assets.Locate("DataSet1/" + DataManager.playersBinary)!);
        var chance = new RandomSource(7);
        for (var i = 0; i < 20; i++)
        {
            File.WriteAllBytes(path, bytes[..chance.Next(1, bytes.Length)]);
            if (Record.Exception(() => DataManager.ReadPlayers(path)) is not { } refusal) continue;
            Assert.Contains(DataManager.playersBinary, Assert.IsType<InvalidDataException>(refusal).Message);
            Assert.Equal(before, DataManager.Players.Count);
        }
        File.Delete(path);
    }

    private static void Open(int cast)
    {
        Rng.Seed(1);
        DateManager.SetDate(DateManager.GetGameStartDate());
        DataManager.ReadDataSet(cast);
        CompetitionManager.HardReset();
        CompetitionManager.InitialiseLoadedGame(newGame: true);
        Club.InitialiseAll(newGame: true);
    }
}
