namespace Pitchvane.Game;

/// <summary>
/// The first European competition: two qualifying rounds, eight groups, three knockout rounds and a final.
/// </summary>
public sealed partial class ChampionsLeague() : ContinentalCompetition(Catalogue.ChampionsLeague)
{
    /// <summary>Places in the groups by country.</summary>
    private static readonly (Country Country, int Places)[] groupPlaces =
    [
        (Country.England, 4), (Country.France, 2), (Country.Germany, 4), (Country.Italy, 4), (Country.Spain, 4),
        (Country.Russia, 1), (Country.Portugal, 2), (Country.Netherlands, 1), (Country.Scotland, 1), (Country.Belgium, 1),
    ];

    /// <summary>Who enters in the second qualifying round, by last season's rank.</summary>
    private static readonly (Country Country, int Rank)[] secondRoundPlaces =
    [
        (Country.France, 3), (Country.Portugal, 3), (Country.Netherlands, 2), (Country.Belgium, 2), (Country.Turkey, 1),
        (Country.Austria, 1),
    ];

    private static readonly (Country Country, int Rank)[] firstRoundPlaces =
    [
        (Country.Russia, 2), (Country.Austria, 2), (Country.Scotland, 2), (Country.Turkey, 2), (Country.Ukraine, 1),
        (Country.Denmark, 1), (Country.Cyprus, 1), (Country.Serbia, 1), (Country.Czech_Republic, 1), (Country.Croatia, 1),
        (Country.Switzerland, 1), (Country.Greece, 1),
    ];

    protected override string LogName => "Champions League";

    protected override string PotsName => "Champions league";

    /// <summary>The clubs that enter at the group stage: the two holders, then the countries' places.</summary>
    public static List<Club> GetThisSeasonsChampionsLeagueR1QualifiersFromMajorLeagues()
    {
        var holders = GetHolderList();
        var clubs = new List<Club>(holders);
        foreach (var (country, places) in groupPlaces)
            if (CompetitionManager.GetLeague(country, 1) is not null) clubs.AddRange(GetPlaces(country, places, holders));
        return clubs;
    }

    public static List<Club> GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues() => GetQualifiers(secondRoundPlaces);

    public static List<Club> GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues() => GetQualifiers(firstRoundPlaces);

    /// <summary>A new season: picks the clubs of the first qualifying round and pairs them.</summary>
    public void Initialise()
    {
        ClearGroups();
        var clubs = GetThisSeasonsChampionsLeagueQ1QualifiersFromMajorLeagues();
        var holders = GetHolderList();
        FillUp(clubs, x => x._countryID == Country.Turkey && x._lastTier == 1 && x._lastSeasonRank > 6 && !holders.Contains(x));
        Utils.Shuffle(clubs);
        var games = GetGamesByDate(1);
        if (games.Count != clubs.Count)
            throw new InvalidOperationException("Incorrect number of Fixtures found for Champions League Qualifying Round 1");
        SetTies(games, clubs);
        Start(1, clubs.Count / 2);
        SetNames();
    }

    public void Load()
    {
        LoadRound();
        if (_currentRound >= GroupRound) LoadGroups();
    }

    protected override bool IsEligible(Club club) => Plan.IsFor(club._countryID) && club.GetTier(false) == 1;

    private static List<Club> GetHolderList()
    {
        var (champions, europa) = GetHolders();
        return [.. new[] { champions, europa }.OfType<Club>()];
    }

    private static List<Club> GetQualifiers((Country Country, int Rank)[] places) =>
        [.. places.Select(x => GetQualifyingTeam(x.Country, x.Rank)).OfType<Club>()];

    /// <summary>The club at a rank of last season, counted without the holders above it: they have places of their own.</summary>
    private static Club? GetQualifyingTeam(Country country, int intendedRank)
    {
        var (champions, europa) = GetHolders();
        var championsCounted = Count(champions);
        Count(europa);
        if (!championsCounted && europa?._countryID == country) Count(champions);
        return FindByLastRank(country, intendedRank);

        bool Count(Club? holder)
        {
            if (holder?._countryID != country || !HasFinishedWithin(holder, intendedRank)) return false;
            intendedRank++;
            return true;
        }
    }

    /// <summary>Makes a qualifying field of twelve.</summary>
    private static void FillUp(List<Club> clubs, Func<Club, bool> isFiller)
    {
        var missing = 12 - clubs.Count;
        if (missing <= 0) return;
        var fillers = DataManager.Clubs.Where(isFiller).ToList();
        Utils.Shuffle(fillers);
        if (fillers.Count < missing)
            throw new InvalidOperationException("Not enough valid clubs for Champions League Qualifying Round 1");
        clubs.AddRange(fillers.Take(missing));
    }
}
