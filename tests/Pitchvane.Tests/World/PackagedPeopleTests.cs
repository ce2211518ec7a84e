using static Pitchvane.Game.Country;

namespace Pitchvane.Tests.TheWorld;

/// <summary>Both casts of the packaged world as their files hold them.</summary>
public sealed class PackagedPeopleTests : IDisposable
{
    private const short YouthPool = 159;

    /// <summary>What a newly founded club of a country may sign.</summary>
    private static readonly (Country Country, int Least, int Most)[] firstSquads =
    [
        (England, 50, 54), (France, 55, 62), (Germany, 55, 62), (Italy, 60, 66), (Spain, 62, 68), (Portugal, 60, 65), (Netherlands, 61, 66),
        (Turkey, 58, 62), (Russia, 60, 64), (Scotland, 49, 53), (Brazil, 64, 69), (Argentina, 67, 72), (Mexico, 62, 69), (US, 64, 69),
    ];

    /// <summary>Nations that go far in tournaments but have no league to find players in.</summary>
    private static readonly Country[] nationalSides =
        [Belgium, Croatia, Uruguay, Colombia, Chile, Nigeria, Cameroon, Morocco, Senegal, Ghana, IvoryCoast, Egypt, Tunisia];

    public void Dispose() => TestWorld.Clear();

    [Theory, InlineData(1), InlineData(2)]
    public void Every_club_can_field_a_team(int cast)
    {
        Read(cast);
        var squads = DataManager.Players.ToLookup(x => x._clubID);
        Assert.InRange(squads[YouthPool].Count(), 40, 80);
        Assert.All(squads[YouthPool], x => Assert.InRange(x.GetAge(), 17, 22));
        foreach (var club in DataManager.Clubs.Where(x => x._clubID != YouthPool))
        {
            var inLeague = club._tier <= CompetitionManager.GetLeagueCountForCountry(club._countryID);
            Assert.InRange(squads[club._clubID].Count(), inLeague ? 22 : 18, inLeague ? 25 : 21);
            Assert.InRange(squads[club._clubID].Count(x => x._position == PlayingPosition.GK), 2, 4);
            AssertForeigners(club, [.. squads[club._clubID]]);
        }
    }

    [Theory, InlineData(1), InlineData(2)]
    public void The_world_holds_enough_of_everybody(int cast)
    {
        Read(cast);
        var players = DataManager.Players;
        var atClubs = players.FindAll(x => x.IsProfessional);
        var free = players.FindAll(x => x.IsFreeAgent);
        // Fewer or more, and the yearly exchange of generations would have to swing back.
        Assert.InRange(atClubs.Count, 24_300, 24_900);
        Assert.InRange(free.Count, 5700, 5900);
        Assert.InRange(players.Count(x => x.IsRetired), 600, 750);
        Assert.Distinct(players.Select(x => x._pID));
        Assert.InRange(players.Max(x => x._pID), 1, DataManager.AllPlayersLimit - 900); // room for newcomers
        foreach (var (country, least, most) in firstSquads)
        {
            var choice = free.FindAll(x => x._countryID == country && x._overall >= least && x._overall <= most);
            int[] found = [.. Enumerable.Range(0, 4).Select(x => choice.Count(y => (int)y.GetRole() == x))];
            Assert.True(found[0] >= 2 && found[1] >= 8 && found[2] >= 8 && found[3] >= 5, $"{country}: {string.Join(", ", found)}");
        }
        foreach (var nation in nationalSides)
        {
            var good = atClubs.FindAll(x => x._countryID == nation && x._overall >= 68);
            Assert.True(good.Count >= 25 && good.Exists(x => x._position == PlayingPosition.GK), $"{nation} has {good.Count} good players");
        }
        double[] wanted = [8, 19, 9, 10, 0.75, 1.25, 7, 8.5, 3.25, 4, 8.25, 6, 7, 8];
        var shares = wanted.Select((_, x) => 100.0 * atClubs.Count(y => (int)y._position == x) / atClubs.Count).ToList();
        Assert.All(wanted.Zip(shares), x => Assert.InRange(x.Second, x.First - 3, x.First + 3));
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Players_are_what_their_records_say(int cast)
    {
        Read(cast);
        foreach (var x in DataManager.Players)
        {
            Assert.Equal((x.GetBestPosition(), x.GetSecondaryPosition()), (x._position, x._secondaryPosition));
            var stored = x._overall;
            x.UpdateOverallRating();
            Assert.Equal(x._overall, stored);
            Assert.Matches(@"^\p{L}\.\S", x._playerName);
            if (x.IsProfessional) Assert.InRange(x.GetAge(), 16, 37);
            if (x.IsProfessional) Assert.InRange(x._contractEnd, 2024, 2028);
            Assert.InRange(x._contractStartDate.Year, 2019, 2023);
            Assert.InRange(x._morale, 60, 85);
            Assert.InRange(x._fitness, 65, 80);
            Assert.InRange(x._matchSharpness, 50, 60);
            Assert.InRange(x._baseLevel, 50, 89);
            Assert.Equal((-1, -1, 0, 0, 0), (x._injuryIndex, x._lastClubMatchStartTime, x._shirtNumber, x._wage, x._lastClubID));
            Assert.Equal([650, 650, 650], x._matchRating);
        }
    }

    [Theory, InlineData(1), InlineData(2)]
    public void Every_club_has_its_staff_once(int cast)
    {
        Read(cast);
        var staff = DataManager.Staffs;
        Assert.InRange(staff.Count, 4000, 4800);
        Assert.Distinct(staff.Select(x => x._staffID));
        var employed = staff.Where(x => !x.IsFreeAgent).GroupBy(x => x._clubID).ToList();
        Assert.Equal(DataManager.Clubs.Count, employed.Count);
        foreach (var club in employed)
        {
            var roles = club.Select(x => x._position).ToList();
            Assert.Distinct(roles);
            Assert.All([StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach, StaffType.AcademyManager],
                x => Assert.Contains(x, roles));
        }
        foreach (var x in staff)
        {
            Assert.InRange(x.GetAge(), 30, 60);
            Assert.InRange(x._rating, 49, 88);
            Assert.InRange(x._contractEnd, 2024, 2027);
        }
        Assert.InRange(staff.Count(x => x._selection == (int)SquadController.SelectionPreference.Tinkerer), 200, 800);
    }

    /// <summary>With room for a signing under the rule of the league.</summary>
    private static void AssertForeigners(Club club, List<Player> squad)
    {
        var foreign = squad.Count(x => x._countryID != club._countryID);
        var outsideEurope = squad.Count(x => !Utils.IsEUPlayer(x) && !(club._countryID == France && Utils.IsAfricanPlayer(x)));
        Assert.True(Utils.GetLeagueForeignPolicy(club._countryID) switch
        {
            Utils.ForeignPlayerPolicy.Min12NationalPlayers => squad.Count - foreign >= 12,
            Utils.ForeignPlayerPolicy.Max6NonEU => outsideEurope < 6,
            Utils.ForeignPlayerPolicy.Max8NonEU => outsideEurope < 8,
            Utils.ForeignPlayerPolicy.Max8Foreign => foreign < 8,
            Utils.ForeignPlayerPolicy.Max10Foreign => foreign < 10,
            _ => true,
        }, $"{club._clubName} breaks its league's rule on foreigners");
    }

    private static void Read(int cast)
    {
        TestWorld.Clear();
        DataManager.ReadDataSet(cast);
        CompetitionManager.InitialiseLoadedGame(newGame: true);
    }
}
