namespace Pitchvane.Game;

/// <summary>
/// A board expects a league position. People speak of it in bands: each has a worst position that still meets it.
/// </summary>
public sealed partial class Club
{
    private static readonly ExpectedFinish[]
        topTierBands =
        [
            ExpectedFinish.Win, ExpectedFinish.TopFour, ExpectedFinish.QualifyEuropa, ExpectedFinish.MidTable, ExpectedFinish.LowerMid,
        ],
        lowerTierBands =
        [
            ExpectedFinish.Promotion, ExpectedFinish.Playoffs, ExpectedFinish.UpperMid, ExpectedFinish.MidTable, ExpectedFinish.LowerMid,
        ];

    private const int optionCount = 4;

    /// <summary>The worst position that still meets the band.</summary>
    public static int GetExpectedFinishLowerBound(ExpectedFinish finish, int tier, Country country)
    {
        if (!HasTier(country, tier)) return 9;
        if (CompetitionManager.GetLeague(country, tier) is not { } league) return 1;
        var teams = league.GetTeamCount();
        var safe = teams - league.GetRelegationCount(true);
        return (tier == 1, finish) switch
        {
            (_, ExpectedFinish.MidTable) => teams / 2 + 2,
            (_, ExpectedFinish.LowerMid) => safe - 1,
            (true, ExpectedFinish.Win) => 1,
            (true, ExpectedFinish.TopFour) => 4,
            (true, ExpectedFinish.QualifyEuropa) => 7,
            (false, ExpectedFinish.Promotion) => league.GetPromotionCount(true),
            (false, ExpectedFinish.Playoffs) => league.GetPromotionCount(true) + league.PromotionPlayoffCount(),
            (false, ExpectedFinish.UpperMid) => teams / 2 - 2,
            _ => safe,
        };
    }

    public int GetExpectedFinishLowerBound() => GetExpectedFinishLowerBound(GetExpectedFinish(), _tier, _countryID);

    public static ExpectedFinish GetExpectedFinish(int expectedRank, int tier, Country country)
    {
        if (!HasTier(country, tier)) return ExpectedFinish.UpperMid;
        foreach (var band in tier == 1 ? topTierBands : lowerTierBands)
            if (GetExpectedFinishLowerBound(band, tier, country) >= expectedRank) return band;
        return CompetitionManager.GetLeague(country, tier)?.GetRelegationCount(false) == 0
            ? ExpectedFinish.LowerMid : ExpectedFinish.AvoidRelegation;
    }

    public ExpectedFinish GetExpectedFinish() => GetExpectedFinish(_expectedRank, _tier, _countryID);

    /// <summary>What this season is judged by: on its last day the user's board has already made up its mind about the next one.</summary>
    public ExpectedFinish GetFinishAsked() =>
        IsMyClub && _leagueInfo.played > 0 && DateManager.GetDaysUntilEndOfSeason() == 0
        && DataManager.CurrentUser is { } user && user.GetTimeInCurrentJob() > 0
            ? GetExpectedFinish(_leagueRank + user.LastSeasonTargetRankDiff, _tier, _countryID) : GetExpectedFinish();

    public int GetLowestPlaceAsked() => GetExpectedFinishLowerBound(GetFinishAsked(), _tier, _countryID);

    /// <summary>The next more ambitious rank.</summary>
    public static sbyte GetNextHighestExpectedRank(int startExpectedRank, Country country, int tier)
    {
        if (!HasTier(country, tier) || CompetitionManager.GetLeague(country, tier) is not { } league) return 1;
        var teams = league.GetTeamCount();
        int middle = teams / 2 + 2, safe = teams - league.GetRelegationCount(false), up = league.GetPromotionCount(true);
        return (sbyte)((tier == 1, startExpectedRank) switch
        {
            (true, < 5) => 1,
            (true, < 8) => 4,
            (true, var rank) when rank <= middle => 7,
            (false, var rank) when rank <= up => 1,
            (false, var rank) when rank <= up + 4 => up,
            (false, var rank) when rank <= middle - 4 => up + 4,
            (false, var rank) when rank <= middle => middle - 4,
            (_, var rank) => rank < safe ? middle : safe - 1,
        });
    }

    /// <summary>The next less ambitious rank.</summary>
    public static sbyte GetNextLowestExpectedRank(int startExpectedRank, Country country, int tier)
    {
        if (!HasTier(country, tier) || CompetitionManager.GetLeague(country, tier) is not { } league) return 1;
        var teams = league.GetTeamCount();
        int middle = teams / 2 + 2, up = league.GetPromotionCount(true);
        return (sbyte)((tier == 1, startExpectedRank) switch
        {
            (true, <= 1) => 4,
            (true, < 5) => 7,
            (true, < 8) => middle,
            (false, var rank) when rank <= up => up + 4,
            (false, var rank) when rank <= up + 4 && rank < middle - 4 => middle - 4,
            (false, var rank) when rank <= Math.Max(up + 4, middle - 4) => middle,
            _ => teams - league.GetRelegationCount(false) - 1,
        });
    }

    /// <summary>What the board asks of whoever gets more from it.</summary>
    public sbyte GetHigherTarget() => FindOtherTarget(GetNextHighestExpectedRank, -1);

    public ExpectedFinish GetNextHighestExpectedFinish() => GetExpectedFinish(GetHigherTarget(), _tier, _countryID);

    /// <summary>What it can live with for less money; the present rank when there is no less.</summary>
    public sbyte GetLowerTarget() => FindOtherTarget(GetNextLowestExpectedRank, 1);

    /// <summary>What the user may propose to his board: the present rank and its neighbours, four in all, best first.</summary>
    public static int[] GetExpectedFinishOptions(int startExpectedRank, Country country, int tier)
    {
        var up = 0;
        for (var rank = startExpectedRank; up < 2; up++)
        {
            int next = GetNextHighestExpectedRank(rank, country, tier);
            if (next >= rank || GetExpectedFinish(next, tier, country) == GetExpectedFinish(rank, tier, country)) break;
            rank = next;
        }
        var down = 0;
        for (var rank = startExpectedRank; down < optionCount - 1 - up; down++)
        {
            int next = GetNextLowestExpectedRank(rank, country, tier);
            if (next <= rank || GetExpectedFinish(next, tier, country) == GetExpectedFinish(rank, tier, country)) break;
            rank = next;
        }
        up = optionCount - 1 - down;

        List<int> options = [startExpectedRank];
        for (int i = 0, rank = startExpectedRank; i < up; i++) options.Add(rank = GetNextHighestExpectedRank(rank, country, tier));
        for (int i = 0, rank = startExpectedRank; i < down; i++) options.Add(rank = GetNextLowestExpectedRank(rank, country, tier));
        options.Sort();
        return options.DistinctBy(x => GetExpectedFinish(x, tier, country)).Count() == optionCount ? [.. options]
            : GetNearestBands(startExpectedRank, country, tier);
    }

    /// <summary>Where those steps miss a band, as in small leagues: the present rank, and the worst of each neighbour.</summary>
    private static int[] GetNearestBands(int startExpectedRank, Country country, int tier)
    {
        var present = GetExpectedFinish(startExpectedRank, tier, country);
        var bands = (tier == 1 ? topTierBands : lowerTierBands)
            .Where(x => GetExpectedFinish(WorstOf(x), tier, country) == x).Append(present).Distinct().ToList();
        var first = Math.Clamp(bands.IndexOf(present) - 2, 0, Math.Max(bands.Count - optionCount, 0));
        return [.. bands.Skip(first).Take(optionCount).Select(x => x == present ? startExpectedRank : WorstOf(x))];

        int WorstOf(ExpectedFinish band) => GetExpectedFinishLowerBound(band, tier, country);
    }

    /// <summary>A single step can end in the band in which it began: that would be the same target for other money.</summary>
    /// <param name="way">1 towards the foot of the table, -1 towards its top.</param>
    private sbyte FindOtherTarget(Func<int, Country, int, sbyte> step, int way)
    {
        var rank = _expectedRank;
        while (true)
        {
            var next = step(rank, _countryID, _tier);
            if (Math.Sign(next - rank) != way) return _expectedRank; // there is no other
            if (GetExpectedFinish(next, _tier, _countryID) != GetExpectedFinish()) return next;
            rank = next;
        }
    }

    private static bool HasTier(Country country, int tier) => CompetitionManager.GetLeagueCountForCountry(country) >= tier;
}
