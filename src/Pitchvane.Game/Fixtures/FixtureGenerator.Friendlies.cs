namespace Pitchvane.Game;

using static Country;

public sealed partial class FixtureGenerator
{
    /// <summary>The days over which friendlies between lower clubs are spread.</summary>
    private const int friendliesSpreadOverDays = 3;

    /// <summary>
    /// The region that the guests of each of a week's four groups come from: clubs without a league, which fill its smaller pot up.
    /// </summary>
    private static readonly Country[][] guests =
        [[EuropeEU, EuropeEU, SouthAmerica, EuropeEU], [EuropeEU, EuropeEU, SouthAmerica, EuropeEU], [EuropeEU, EuropeEU, Other, EuropeEU]];

    /// <summary>More guests, whose places in the pots are written as those of the leagues.</summary>
    private static readonly (string Place, Country Region, int Count)[][] moreGuests =
    [
        [("4B1", EuropeEU, 11), ("4B2", EuropeNonEU, 2), ("4B4", EuropeNonEU, 2)],
        [("2A8", EuropeEU, 9), ("2A9", SouthAmerica, 3), ("3B4", EuropeEU, 3), ("4B1", EuropeEU, 10), ("4B4", EuropeNonEU, 2)],
        [("1A6", EuropeEU, 6), ("2A6", SouthAmerica, 4), ("3B4", EuropeNonEU, 12)],
    ];

    /// <summary>One of the weeks before the season, counted from 0. The clubs of a group's two pots meet.</summary>
    public List<Fixture> GenerateFriendlies(int week)
    {
        var pools = new[] { EuropeEU, SouthAmerica, EuropeNonEU, Other }.ToDictionary(x => x, GetDummyClubsForRegion);
        var date = default(DateTime);
        var groups = new List<List<Fixture>>();
        for (var group = 1; group <= guests[week].Length; group++)
        {
            var (pot1, pot2) = (FillPot($"{group}A", week, pools), FillPot($"{group}B", week, pools));
            AddGuests(pot1, pot2.Count - pot1.Count, guests[week][group - 1], pools);
            AddGuests(pot2, pot1.Count - pot2.Count, guests[week][group - 1], pools);
            groups.Add(GenerateFixturesForFriendlyPots(friendlyDates[week], pot1, pot2, out date));
        }
        SpreadOut(groups, date);
        AddOccupiedDate(date, [.. CompetitionManager.Leagues.Select(x => x._compID!)]);
        return [.. groups.SelectMany(x => x)];
    }

    /// <summary>Pairs two pots at random, as far as both have clubs. A game with a club of a top league is on the Saturday.</summary>
    public static List<Fixture> GenerateFixturesForFriendlyPots(
        TargetDate targetDate, List<Club> pot1, List<Club> pot2, out DateTime date)
    {
        date = GetGameDateFromTargetDate(targetDate);
        Utils.Shuffle(pot1);
        Utils.Shuffle(pot2);
        var fixtures = new List<Fixture>();
        for (var i = 0; i < Math.Min(pot1.Count, pot2.Count); i++)
        {
            var firstAtHome = Rng.Next(0, 100) >= 51;
            var fixture = MakeOpen(FixtureType.Friendly, Catalogue.Friendly, date, targetDate.round);
            if (firstAtHome) fixture.SetClubs(pot1[i], pot2[i]);
            else fixture.SetClubs(pot2[i], pot1[i]);
            if (!IsWithTopClub(fixture)) fixture._matchDate = date.AddDays(i % friendliesSpreadOverDays);
            fixtures.Add(fixture);
        }
        return fixtures;
    }

    public static List<Club> GetDummyClubsForRegion(Country region) =>
        [.. DataManager.Clubs.Where(x => x._currentLeague is null && Utils.GetRegionFromCountry(x._countryID) == region)];

    private static bool IsWithTopClub(Fixture game) => game._homeTeam!.GetTier(false) == 1 || game._awayTeam!.GetTier(false) == 1;

    /// <summary>
    /// A club that is in two groups of a week plays one of its games on Monday. Top clubs only play on Saturday: where one of them
    /// is the opponent, two games exchange their guests, or this one is left out.
    /// </summary>
    private static void SpreadOut(List<List<Fixture>> groups, DateTime saturday)
    {
        HashSet<Club> busy = [];
        foreach (var group in groups.AsEnumerable().Reverse())
        {
            foreach (var game in group.FindAll(IsSecondGame))
            {
                var second = game;
                if (IsWithTopClub(game))
                {
                    if (group.Find(x => !IsWithTopClub(x) && !IsSecondGame(x)) is not { } other)
                    {
                        group.Remove(game);
                        continue;
                    }
                    var guest = game._awayTeam!;
                    game.SetAway(other._awayTeam!);
                    other.SetAway(guest);
                    game._matchDate = other._matchDate = saturday;
                    if (!IsSecondGame(game)) second = other;
                }
                second._matchDate = saturday.AddDays(friendliesSpreadOverDays - 1);
            }
            foreach (var game in group) busy.UnionWith([game._homeTeam!, game._awayTeam!]);
        }

        bool IsSecondGame(Fixture game) => busy.Contains(game._homeTeam!) || busy.Contains(game._awayTeam!);
    }

    private static List<Club> FillPot(string name, int week, Dictionary<Country, List<Club>> pools)
    {
        var pot = new List<Club>();
        for (var place = 1; place < 10; place++)
        {
            var here = $"{name}{place}";
            foreach (var league in CompetitionManager.Leagues)
                if (league.Plan.IsInFriendlies(week, here)) pot.AddRange(league._teams);
            foreach (var (there, region, count) in moreGuests[week])
                if (there == here) AddGuests(pot, count, region, pools);
        }
        return pot;
    }

    /// <summary>Where a region has no club left, the one with the most helps out.</summary>
    private static void AddGuests(List<Club> pot, int count, Country region, Dictionary<Country, List<Club>> pools)
    {
        for (; count > 0; count--)
        {
            var pool = pools[region].Count > 0 ? pools[region] : pools.Values.MaxBy(x => x.Count)!;
            if (pool.Count == 0) return;
            var pick = Rng.Next(0, pool.Count);
            pot.Add(pool[pick]);
            pool.RemoveAt(pick);
        }
    }
}
