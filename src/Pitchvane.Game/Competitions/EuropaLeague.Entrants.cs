namespace Pitchvane.Game;

public sealed partial class EuropaLeague
{
    /// <summary>The qualifying round's places, by last season's rank; the Scottish one follows rules of its own.</summary>
    private static readonly (Country Country, int Rank)[] qualifyingPlaces =
    [
        (Country.Portugal, 4), (Country.Netherlands, 3), (Country.Russia, 3), (Country.Belgium, 4), (Country.Austria, 4),
        (Country.Ukraine, 2), (Country.Denmark, 2), (Country.Croatia, 2), (Country.Serbia, 2), (Country.Czech_Republic, 2),
        (Country.Switzerland, 2), (Country.Norway, 1), (Country.Sweden, 1), (Country.Romania, 1), (Country.Poland, 1),
        (Country.ROI, 1), (Country.Finland, 1), (Country.Wales, 1), (Country.Turkey, 3),
    ];

    /// <summary>Countries with a place in the groups for a league club, beside their cup holders.</summary>
    private static readonly Country[] leaguePlaces =
        [Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Belgium, Country.Austria];

    private static readonly Country[] holderPlaces =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain,
        Country.Portugal, Country.Netherlands, Country.Russia, Country.Turkey,
    ];

    /// <summary>Who would play here this season, given the clubs that the Champions League takes.</summary>
    public static List<Club> GetThisSeasonsEuropaLeagueQualifiersFromMajorLeagues(List<Club> championsLeagueParticipants)
    {
        var clubs = GetQualifiers();
        HashSet<Club> taken = [.. championsLeagueParticipants, .. clubs];
        clubs.AddRange(GetDirectEntrants(championsLeagueParticipants.Contains, taken, mustHaveHolders: false));
        return clubs;
    }

    private static List<Club> GetQualifiers()
    {
        var clubs = qualifyingPlaces.Select(x => GetQualifyingTeam(x.Country, x.Rank)).OfType<Club>().ToList();
        if (GetScottishQualifier() is { } scottish) clubs.Add(scottish);
        return clubs;
    }

    /// <summary>The club at a rank of last season, counted without clubs above it that play in Europe by another route.</summary>
    private static Club? GetQualifyingTeam(Country country, int intendedRank)
    {
        var (champions, europa) = GetHolders();
        var cupHolder = GetCupHolder(country);
        var cupCounted = country != Country.Turkey && holderPlaces.Contains(country) && Count(cupHolder);
        if (champions?._countryID == country || europa?._countryID == country)
        {
            var championsCounted = champions?._countryID == country && Count(champions);
            if (europa?._countryID == country)
            {
                Count(europa);
                if (!championsCounted && champions?._countryID == country) Count(champions);
            }
            if (!cupCounted) Count(cupHolder);
        }
        return FindFreeClub(country, intendedRank, champions, europa, cupHolder);

        bool Count(Club? club)
        {
            if (!HasFinishedWithin(club, intendedRank)) return false;
            intendedRank++;
            return true;
        }
    }

    /// <summary>The Scottish cup holder, or the best club behind those that play in Europe already.</summary>
    private static Club? GetScottishQualifier()
    {
        var (champions, europa) = GetHolders();
        var cupHolder = GetCupHolder(Country.Scotland);
        var rank = 2;
        if (champions?._countryID == Country.Scotland || europa?._countryID == Country.Scotland)
        {
            var championsCounted = HasFinishedWithin(champions, 2);
            if (championsCounted) rank = 3;
            if (HasFinishedWithin(europa, rank))
            {
                rank++;
                if (!championsCounted && HasFinishedWithin(champions, rank)) rank++;
            }
        }
        var free = cupHolder is not null && cupHolder != champions && cupHolder != europa && !HasFinishedWithin(cupHolder, rank);
        return free ? cupHolder : FindFreeClub(Country.Scotland, rank + 1, champions, europa, cupHolder);
    }

    /// <summary>The club at a rank of last season, or the next behind it that holds no cup: holders have their places already.</summary>
    private static Club? FindFreeClub(Country country, int rank, params Club?[] holders)
    {
        while (FindByLastRank(country, rank) is { } club && holders.Contains(club)) rank++;
        return FindByLastRank(country, rank);
    }

    /// <summary>Cup holders and league clubs that need not qualify. A holder who is taken leaves his place to the league.</summary>
    private static List<Club> GetDirectEntrants(Func<Club, bool> isHolderTaken, ICollection<Club> taken, bool mustHaveHolders)
    {
        var entrants = new List<Club>();
        var places = leaguePlaces.ToDictionary(x => x, _ => 1);
        foreach (var country in holderPlaces)
        {
            if (GetCupHolder(country) is not { } holder)
            {
                if (mustHaveHolders && leaguePlaces.Contains(country))
                    throw new InvalidOperationException($"No stored winner for previous cup {CompetitionManager.GetCupID(country, 1)}");
            }
            else if (isHolderTaken(holder))
            {
                places[country] = places.GetValueOrDefault(country) + 1;
            }
            else
            {
                Add(holder);
            }
        }
        foreach (var (country, count) in places)
        {
            var table = GetLastTable(country);
            var clubs = (table ?? DataManager.Clubs.FindAll(x => x._countryID == country && PlayedInTopTier(x)))
                .FindAll(x => !taken.Contains(x));
            if (table is null && clubs.Count < count)
                Log.Error($"{country} did not have the required number of teams available for europa group stages");
            foreach (var club in clubs.Take(count)) Add(club);
        }
        return entrants;

        void Add(Club club)
        {
            taken.Add(club);
            entrants.Add(club);
        }
    }

    /// <summary>Makes a qualifying field of twenty.</summary>
    private static void FillUp(List<Club> clubs)
    {
        var fillers = new List<Club>();
        foreach (var countries in (Country[][])[[Country.Finland, Country.ROI, Country.Wales], [Country.Mexico]])
        {
            var missing = 20 - clubs.Count;
            if (missing <= 0) return;
            var (champions, europa) = GetHolders();
            foreach (var country in countries)
            {
                if (champions?._countryID == country || europa?._countryID == country) continue;
                fillers.AddRange(DataManager.Clubs.Where(x => x._countryID == country && x._lastSeasonRank > 1));
            }
            Utils.Shuffle(fillers);
            if (fillers.Count >= missing) clubs.AddRange(fillers.Take(missing));
        }
    }
}
