namespace Pitchvane.Game;

using static Country;

public sealed partial class FixtureGenerator
{
    /// <summary>The days over which friendlies between lower clubs are spread.</summary>
    private const int friendliesSpreadOverDays = 3;

    /// <summary>
    /// Three weeks of four groups each. The clubs of a group's two pots meet; guests, clubs without a league from the region named
    /// last, fill the smaller pot up.
    /// </summary>
    private static readonly (PotPart[] One, PotPart[] Two, Country Guests)[][] friendlyWeeks =
    [
        [
            (["E_1", "E_3", "E_5", "E_7", "SC2"], ["E_2", "E_4", "E_6", "SC1", "SC3"], EuropeEU),
            (["G_1", "F_3", "N_1", "P_1", "I_1", "I_2", "S_2"], ["F_1", "F_2", "G_2", "G_3", "N_2", "P_2", "S_1"], EuropeEU),
            (["A_1", "M_1", "B_1", "U_1"], ["U_2", "B_2", "W_1", "W_2"], SouthAmerica),
            (["T_1", "R_1"], [new(EuropeEU, 11), new(EuropeNonEU, 2), "T_2", new(EuropeNonEU, 2)], EuropeEU),
        ],
        [
            (["E_1", "E_3", "E_5", "E_7", "SC2"], ["E_2", "E_4", "E_6", "SC1", "SC3"], EuropeEU),
            (["G_1", "G_2", "F_3", "I_1", "I_2", "S_2", "S_1", new(EuropeEU, 9), new(SouthAmerica, 3)],
                ["P_1", "F_1", "F_2", "G_3", "N_1", "N_2", "P_2", "U_2"], EuropeEU),
            (["B_1", "A_1", "U_1"], ["U_2", "M_1", "B_2", new(EuropeEU, 3)], SouthAmerica),
            (["T_1", "R_1", "W_1"], [new(EuropeEU, 10), "T_2", "W_2", new(EuropeNonEU, 2)], EuropeEU),
        ],
        [
            (["E_1", "G_1", "S_1", "P_1", "SC1", new(EuropeEU, 6)], ["F_1", "I_1", "T_1", "R_1", "N_1"], EuropeEU),
            (["G_2", "S_2", "I_2", "G_3", "W_1", new(SouthAmerica, 4)], ["F_2", "T_2", "F_3", "P_2", "N_2", "W_2"], EuropeEU),
            (["A_1", "M_1", "B_1"], ["U_2", "B_2", "U_1", new(EuropeNonEU, 12)], Other),
            (["E_6", "E_5", "E_3", "SC3"], ["E_7", "E_4", "E_2", "SC2"], EuropeEU),
        ],
    ];

    /// <summary>A league's clubs, or a number of clubs without a league from a region.</summary>
    private readonly record struct PotPart(Country Region, int Count, string? League = null)
    {
        public static implicit operator PotPart(string league) => new(0, 0, league);
    }

    /// <summary>One of the weeks before the season, counted from 0.</summary>
    public List<Fixture> GenerateFriendlies(int week)
    {
        var target = GetTargetDates(Friendlies)![week];
        var pools = new[] { EuropeEU, SouthAmerica, EuropeNonEU, Other }.ToDictionary(x => x, GetDummyClubsForRegion);
        var date = default(DateTime);
        var groups = new List<List<Fixture>>();
        foreach (var (one, two, guests) in friendlyWeeks[week])
        {
            var (pot1, pot2) = (FillPot(one, pools), FillPot(two, pools));
            AddGuests(pot1, pot2.Count - pot1.Count, guests, pools);
            AddGuests(pot2, pot1.Count - pot2.Count, guests, pools);
            groups.Add(GenerateFixturesForFriendlyPots(target, pot1, pot2, out date));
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
            var fixture = MakeOpen(FixtureType.Friendly, Friendlies, date, targetDate.round);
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

    private static List<Club> FillPot(PotPart[] parts, Dictionary<Country, List<Club>> pools)
    {
        var pot = new List<Club>();
        foreach (var part in parts)
        {
            if (part.League is not null) pot.AddRange(CompetitionManager.GetLeagueByID(part.League)!._teams);
            AddGuests(pot, part.Count, part.Region, pools);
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
