using static Pitchvane.Game.Country;

namespace Pitchvane.Tests.TheWorld;

/// <summary>What competitions, cups and careers rely on in the packaged clubs.</summary>
public sealed class PackagedClubTests : IDisposable
{
    private const short YouthPool = 159;

    /// <summary>League clubs by division, and how many more each country needs for its cups and for promotion.</summary>
    private static readonly (Country Country, int[] Leagues, int Others)[] leagues =
    [
        (Argentina, [28], 4), (Brazil, [20, 20], 4), (Mexico, [18], 6), (US, [16, 16], 0), (Russia, [16], 8), (Turkey, [20, 18], 6),
        (England, [20, 24, 24, 24, 24, 24, 24], 4), (France, [18, 20, 18], 8), (Germany, [18, 18, 20], 8), (Italy, [20, 20], 4),
        (Netherlands, [18, 18], 2), (Portugal, [18, 18], 1), (Scotland, [12, 10, 10], 0), (Spain, [20, 22], 4), (Other, [20, 22], 2),
    ];

    private static readonly (int Clubs, Country[] Countries)[] withoutLeague =
    [
        (6, [Belgium]), (5, [Austria]),
        (4, [Ukraine, Denmark, Croatia, Serbia, Czech_Republic, Switzerland,
            Greece, Cyprus, Norway, Sweden, Romania, Poland, ROI, Finland, Wales]),
        (3, [Colombia, Uruguay, Chile]), (2, [Bolivia, Ecuador, Paraguay, Peru, Venezuela]),
    ];

    private static readonly Dictionary<int, Country> holders = new()
    {
        [36] = England,
        [8] = France,
        [14] = Italy,
        [781] = Germany,
        [45] = Spain,
        [201] = Brazil,
        [169] = Argentina,
        [293] = Mexico,
        [810] = US,
        [52] = Scotland,
        [64] = Portugal,
        [172] = Russia,
        [455] = Turkey,
        [47] = Netherlands,
        [960] = Other,
    };

    private readonly List<Club> clubs;

    public PackagedClubTests()
    {
        TestWorld.Clear();
        DataManager.ReadDataSet(1);
        clubs = DataManager.Clubs;
    }

    public void Dispose() => TestWorld.Clear();

    [Fact]
    public void Every_competition_finds_its_clubs()
    {
        foreach (var (country, sizes, others) in leagues)
        {
            for (var tier = 1; tier <= sizes.Length; tier++) Assert.Equal(sizes[tier - 1], Of(country, tier).Count);
            Assert.True(Of(country, sizes.Length + 1).Count >= others, $"{country} has too few clubs below its leagues");
            Assert.DoesNotContain(clubs, x => x._countryID == country && x._tier > sizes.Length + 1);
        }
        foreach (var (number, countries) in withoutLeague)
            Assert.All(countries, x => Assert.True(Of(x, 1).Count >= number, $"{x} has {Of(x, 1).Count} clubs"));
        // Friendlies before the season are played against clubs without a league.
        foreach (var (region, least) in ((Country, int)[])[(EuropeEU, 36), (EuropeNonEU, 12), (SouthAmerica, 10), (Other, 2)])
            Assert.True(clubs.Count(x => IsWithoutLeague(x) && Utils.GetRegionFromCountry(x._countryID) == region) >= least, $"{region}");
    }

    [Fact]
    public void Ranks_leave_no_gaps()
    {
        foreach (var league in clubs.Where(x => x._clubID != YouthPool).GroupBy(x => (x._countryID, x._tier)))
        {
            Assert.Equal(Enumerable.Range(1, league.Count()), league.Select(x => (int)x._expectedRank).Order());
            Assert.All(league, x => Assert.Equal((x._tier, x._expectedRank), (x._lastTier, x._oldRank)));
            // 50 came up, 0 went down.
            var stayed = league.Select(x => (int)x._lastSeasonRank).Where(x => x is > 0 and < 50).Order().ToList();
            if (stayed.Count > 0 && league.Key._tier == 1) Assert.Equal(Enumerable.Range(1, stayed.Count), stayed);
            Assert.Distinct(stayed);
            // The first in the list go to the continental cups.
            if (withoutLeague.Any(x => x.Countries.Contains(league.Key._countryID)))
                Assert.Equal(Enumerable.Range(1, league.Count()), league.Select(x => (int)x._lastSeasonRank));
        }
    }

    [Fact]
    public void Holders_and_champions_are_clubs_of_the_right_country()
    {
        Assert.All(holders, x => Assert.Equal(x.Value, DataManager.GetClub(x.Key)?._countryID));
        var user = new PVXUser();
        Assert.All(holders.Keys, x => Assert.Contains(x, AllHolders(user)));
        Club second = DataManager.GetClub(user.uefaWinner)!,
            first = DataManager.GetClub(user.champsWinner)!, americas = DataManager.GetClub(user.copaWinner)!;
        Assert.Equal((1, 1, 1), (first._tier, second._tier, americas._tier));
        Assert.All([first, second], x => Assert.Contains(Utils.GetRegionFromCountry(x._countryID), new[] { EuropeEU, EuropeNonEU }));
        Assert.True((int)americas._countryID < 200 && !holders.ContainsKey(americas._clubID));
        Assert.Distinct(clubs.Select(x => x._clubID));
        Assert.All(clubs, x => Assert.InRange(x._clubID, 1, 4999));
    }

    [Fact]
    public void Every_field_is_in_its_range()
    {
        foreach (var x in clubs)
        {
            Assert.InRange(x._boardStyle, 1, 5);
            Assert.InRange(x._boardType, 1, 5);
            Assert.InRange(x._playingStyle, 1, 4);
            Assert.InRange(x._kitStyle, 1, 9);
            Assert.InRange(x._stadiumLevel, 1, 30);
            foreach (var level in (sbyte[])[x._facilitiesLevel, x._trainingLevel, x._youthLevel, x._fitnessLevel, x._medicalLevel])
                Assert.InRange(level, 1, 6);
            foreach (var colour in (string[])[x._color1, x._color2, x._color3]) Assert.Matches("^[0-9A-F]{6}$", colour);
            Assert.InRange(x._fanbase, 20_000, 5_000_000);
            var money = x._financeController;
            money._parentClub = x;
            Assert.InRange(money._financialHealth, 1, 5);
            Assert.Equal(money._financialHealth, money.GetCurrentFinancialHealth());
            Assert.All([.. money._sponsorshipIds, .. money._sponsorshipExpiryYears, .. money._stadiumAdvertisingIds],
                y => Assert.Equal(-1, y));
            Assert.True(money._financialHealth > 3 || money._balance > 0, $"{x._clubName} starts in debt");
        }
    }

    [Fact]
    public void Clubs_are_told_apart_by_their_shirts_and_read_by_their_badges()
    {
        foreach (var country in clubs.Where(x => x._clubID != YouthPool).GroupBy(x => (x._countryID, x._kitStyle)))
        {
            var kits = country.Select(Kit.Of).ToList();
            for (var i = 0; i < kits.Count; i++)
                Assert.DoesNotContain(kits.Skip(i + 1), x => AreAlike(x.First, kits[i].First) && AreAlike(x.Second, kits[i].Second));
        }
        Assert.All(clubs, x => Assert.InRange(Kit.Of(x).First.Contrast(Kit.Of(x).Second), 1.9f, 21));
    }

    private static bool AreAlike(Color a, Color b) =>
        Math.Max(Math.Abs(a.R - b.R), Math.Max(Math.Abs(a.G - b.G), Math.Abs(a.B - b.B))) < 0.15f;

    private static IEnumerable<int> AllHolders(PVXUser user)
    {
        user.SetInitialDomCupWinners();
        return user.domCupWinners.Values;
    }

    private static bool IsWithoutLeague(Club club) =>
        !leagues.Any(x => x.Country == club._countryID && club._tier <= x.Leagues.Length);

    private List<Club> Of(Country country, int tier) => clubs.FindAll(x => x._countryID == country && x._tier == tier);
}
