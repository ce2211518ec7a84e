using static Pitchvane.Game.Country;

namespace Pitchvane.Game;

/// <summary>Who would play a friendly against the user's club, what it costs him, and how it is arranged.</summary>
public static class FriendlyOpponents
{
    private const int maxClubs = 24, daysAround = 2, mostFromAbove = 6, mostFromBelow = 4, mostFromAbroad = 8, mostFromTop = 4;
    private const float highestTravelCost = 2000;

    private static readonly (Country, Country)[] neighbours = [(SouthAmerica, NorthAmerica), (EuropeEU, EuropeNonEU)];

    /// <summary>Clubs with time around that day, at home or abroad, those with the most fans first.</summary>
    public static List<Club> GetPotentialFriendlyOpponentsForDate(Club forClub, DateTime matchDate)
    {
        var region = Utils.GetRegionFromCountry(forClub._countryID);
        var busy = GetFixturesAround(matchDate).Where(x => x._fixtureType != FixtureType.Friendly)
            .Concat(FixtureManager.GetAllFixturesForClubInCompetition(forClub._clubID, Catalogue.Friendly))
            .SelectMany(x => new[] { x._homeTeamID, x._awayTeamID }).ToHashSet();
        var pool = DataManager.Clubs.FindAll(x => x != forClub && x._currentLeague is not null && !busy.Contains(x._clubID)
            && (!IsAtHome(x) || x.GetTier(false) != forClub.GetTier(false))
            && CanPlayClubsFromRegion(region, Utils.GetRegionFromCountry(x._countryID)));
        var tier = forClub.GetTier(true);
        List<Club> found = [];
        for (var before = -1; before < found.Count && found.Count < maxClubs;)
        {
            before = found.Count;
            Draw(mostFromAbove, x => IsAtHome(x) && x.GetTier(true) < tier);
            Draw(mostFromBelow, x => IsAtHome(x) && x.GetTier(true) > tier && x.GetTier(true) < tier + 3);
            if (tier <= 2) Draw(mostFromAbroad, x => !IsAtHome(x) && x.GetTier(true) <= 2);
            else Draw(mostFromTop, x => IsAtHome(x) && x.GetTier(true) <= 2);
        }
        return [.. found.OrderByDescending(x => x._fanbase)];

        bool IsAtHome(Club club) => club._countryID == forClub._countryID;

        void Draw(int most, Predicate<Club> suits)
        {
            var candidates = pool.FindAll(suits);
            for (; most > 0 && candidates.Count > 0 && found.Count < maxClubs; most--)
            {
                var club = candidates[Rng.Next(0, candidates.Count)];
                candidates.Remove(club);
                pool.Remove(club);
                found.Add(club);
            }
        }
    }

    /// <summary>Each of them would come, or wants to be visited.</summary>
    public static List<(Club Club, bool AtHome)> GetOffers(Club forClub, DateTime matchDate) =>
        GetPotentialFriendlyOpponentsForDate(forClub, matchDate).ConvertAll(x => (x, AtHome: Rng.Next(0, 100) % 2 == 0));

    /// <summary>In coins. Whom the club had agreed to play before the month was planned costs nothing.</summary>
    public static int GetFriendlyOpponentFee(Club? myClub, Club? opponent, bool atHome, bool isFixedFriendly)
    {
        if (myClub is null || opponent is null || myClub == opponent || isFixedFriendly) return 0;
        var fee = opponent._fanbase / 1500f * (myClub.GetTier(true) - opponent.GetTier(true) + 2);
        fee = Math.Max(atHome ? fee : fee * 0.2f, 0);
        if (opponent._countryID != myClub._countryID) fee += Math.Min(fee * 0.25f, highestTravelCost);
        return (int)Utils.RoundToIncrement(fee, 1000);
    }

    public static bool CanPlayClubsFromRegion(Country ourRegion, Country opponentRegion) => ourRegion == opponentRegion
        || neighbours.Contains((ourRegion, opponentRegion)) || neighbours.Contains((opponentRegion, ourRegion));

    /// <summary>A new match, or the old one with another opponent; null when he is not free after all.</summary>
    public static Fixture? Arrange(Club myClub, Club opponent, bool atHome, DateTime date, Fixture? existing)
    {
        if (!CheckForAndSwapOutOpponentFromFixture(myClub, opponent, date)) return null;
        var fixture = existing ?? new Fixture { _matchDate = date, _fixtureType = FixtureType.Friendly, _compID = Catalogue.Friendly };
        if (atHome) fixture.SetClubs(myClub, opponent);
        else fixture.SetClubs(opponent, myClub);
        if (existing is null) FixtureManager.AddFixture(fixture, duringSeason: false);
        return fixture;
    }

    /// <summary>Whoever would rather play us sends another club to his other friendlies of those days.</summary>
    private static bool CheckForAndSwapOutOpponentFromFixture(Club myClub, Club opponent, DateTime date)
    {
        foreach (var fixture in GetFixturesAround(date).FindAll(x => x.Involves(opponent)))
        {
            var busy = GetFixturesAround(date).SelectMany(x => new[] { x._homeTeamID, x._awayTeamID }).ToHashSet();
            var free = DataManager.Clubs.FindAll(x => x != myClub && !busy.Contains(x._clubID));
            if (free.Count == 0) return false;
            var replacement = free[Rng.Next(0, free.Count)];
            if (fixture._homeTeam == opponent) fixture.SetHome(replacement);
            else fixture.SetAway(replacement);
        }
        return true;
    }

    private static List<Fixture> GetFixturesAround(DateTime date) =>
        FixtureManager.GetAllFixturesBetweenDates(date.Date.AddDays(-daysAround), date.Date.AddDays(daysAround));
}
