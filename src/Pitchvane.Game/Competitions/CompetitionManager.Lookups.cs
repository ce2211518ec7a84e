namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    private static readonly Dictionary<Country, (int First, int Europa)> continentalPlaces = new()
    {
        [Country.Argentina] = (6, 0),
        [Country.Brazil] = (6, 0),
        [Country.Mexico] = (4, 0),
        [Country.US] = (2, 0),
        [Country.Russia] = (2, 1),
        [Country.Turkey] = (2, 1),
        [Country.England] = (4, 1),
        [Country.France] = (3, 1),
        [Country.Germany] = (4, 1),
        [Country.Italy] = (4, 1),
        [Country.Netherlands] = (2, 1),
        [Country.Portugal] = (3, 1),
        [Country.Scotland] = (2, 0),
        [Country.Spain] = (4, 1),
    };

    /// <summary>Every country but the markers of the regions.</summary>
    private static readonly Country[] nations =
        [.. Enum.GetValues<Country>().Distinct().Where(x => x != Country.Max && (int)x % 100 != 0).Order()];

    public static int GetLeagueCountForCountry(Country country) => Count(Leagues, country);

    public static int GetCupCountForCountry(Country country) => Count(Cups, country);

    public static League? GetLeague(Country country, int tier)
    {
        foreach (var league in Leagues)
            if (league._tier == tier && league._country == country) return league;
        return null;
    }

    public static string GetLeagueID(Country country, int tier)
    {
        if (GetLeague(country, tier) is { } league) return league._compID!;
        Log.Error($"No league exists for {country} and tier {tier}");
        throw new ArgumentException($"Invalid league/tier combination requested {country} and tier {tier}");
    }

    /// <summary>By the league's own id, not its playoff's.</summary>
    public static League? GetLeagueByID(string? id)
    {
        foreach (var league in Leagues)
            if (league._compID == id) return league;
        return null;
    }

    public static string GetCupID(Country country, int cupTier) =>
        Cups.Find(x => x._country == country && x._tier == cupTier)?._compID ?? "";

    /// <summary>In some countries not every club of the leagues plays for the cup.</summary>
    public static bool HasPlaceInCup(Club club, string cupID) => FindCup(cupID)?.HasPlaceFor(club) != false;

    public static bool IsInBottomTier(Club? club) => club?._currentLeague is not { _bottomLeague: false };

    public static bool IsWinnersCup(string? compID) => Array.Exists(Catalogue.SuperCups, x => x.ID == compID);

    public static string? GetCountryWinnersCupID(Country country) => Array.Find(Catalogue.SuperCups, x => x.Country == country).ID;

    public static bool IsFriendly(string? compID) => compID is Catalogue.Friendly or Catalogue.U23;

    public static ContinentalCompetition? FindContinental(string? id) => Array.Find(Continental, x => x.ID == id);

    /// <summary>Who runs the competition. Friendlies and super cups are made afresh each time.</summary>
    public static Competition GetCompetition(string? id)
    {
        if (IsFriendly(id)) return new Friendly();
        if (IsWinnersCup(id)) return new WinnersCup();
        return FindDomestic(id) ?? FindContinental(id) ?? throw NotFound(id);
    }

    public static FixtureType GetCompetitionType(string? id) => id switch
    {
        _ when IsFriendly(id) => FixtureType.Friendly,
        _ when IsWinnersCup(id) => FixtureType.WinnersCup,
        _ when FindContinental(id) is { } continental => continental.Plan.Type,
        _ when FindLeague(id) is { } league => league._compID == id ? FixtureType.League : FixtureType.Playoffs,
        _ when FindCup(id) is not null => FixtureType.DomCup,
        _ => throw NotFound(id),
    };

    public static int GetRoundCount(string? compID)
    {
        if (FindContinental(compID) is { } continental) return continental.FinalRound;
        if (compID == Catalogue.Friendly) return FixtureGenerator.GetTargetDates(Catalogue.Friendly)!.Length;
        if (compID == Catalogue.U23 || IsWinnersCup(compID)) return 1;
        if (FindCup(compID) is { } cup) return cup.GetRoundCount();
        Log.Error("Trying to get round count for none cup");
        return 0;
    }

    public static int GetMatchCount(string? compID, int round) => FindCup(compID)?.GetRound(round)?._matchCount ?? 0;

    /// <summary>The winner of a cup's final.</summary>
    public static Club? GetCompetitionWinner(string competitionID)
    {
        var final = GetRoundCount(competitionID);
        return FixtureManager.InCompetition(competitionID).Find(x => x._round == final)?.GetWinner();
    }

    /// <summary>The leagues whose clubs play in a cup, the lowest first.</summary>
    public static string[]? GetAllParticipatingLeagues(string cupID)
    {
        if (FindCup(cupID) is not { } cup) return null;
        var tiers = cup._rounds.SelectMany(x => x._addParticipants ?? []).Select(x => x._tier).ToHashSet();
        var leagues = Leagues.FindAll(x => x._country == cup._country && tiers.Contains(x._tier));
        return [.. leagues.OrderByDescending(x => x._tier).Select(x => x._compID!)];
    }

    public static CupEntry?[] GetChampionsLeagueGroup(int groupNum) => ChampsLeague.GetGroup(groupNum);

    public static CupEntry?[] GetEuropaLeagueGroup(int groupNum) => EuroLeague.GetGroup(groupNum);

    public static int GetGuaranteedCLOrCopaQualifiers(Country country) => continentalPlaces.GetValueOrDefault(country).First;

    public static int GetGuaranteedEuropaQualifiers(Country country) => continentalPlaces.GetValueOrDefault(country).Europa;

    public static Club? GetTopRatedClubFromCountry(Country country)
    {
        Club? best = null;
        foreach (var club in DataManager.Clubs)
            if (club._countryID == country && (best is null || club.GetClubRating() > best.GetClubRating())) best = club;
        return best;
    }

    public static Country GetRandomCountry() => nations[Rng.Next(0, nations.Length)];

    /// <summary>By the league's own id or its playoff's.</summary>
    private static League? FindLeague(string? id)
    {
        if (string.IsNullOrEmpty(id)) return null;
        foreach (var league in Leagues)
            if (league._compID == id || league._playoffID == id) return league;
        return null;
    }

    private static CupData? FindCup(string? id)
    {
        foreach (var cup in Cups)
            if (cup._compID == id) return cup;
        return null;
    }

    private static int Count<T>(List<T> competitions, Country country) where T : Competition
    {
        var count = 0;
        foreach (var competition in competitions)
            if (competition._country == country) count++;
        return count;
    }

    private static ArgumentException NotFound(string? id) => new($"Competition not found for id: {id}");
}
