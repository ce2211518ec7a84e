namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    /// <summary>Last season's champions of the two European competitions.</summary>
    protected static (Club? Champions, Club? Europa) GetHolders() =>
        (DataManager.GetClub(DataManager.CurrentUser?.champsWinner ?? -1), DataManager.GetClub(DataManager.CurrentUser?.uefaWinner ?? -1));

    /// <summary>Of the country's first cup.</summary>
    protected static Club? GetCupHolder(Country country) =>
        DataManager.GetClub(DataManager.CurrentUser?.GetDomCupWinner(CompetitionManager.GetCupID(country, 1)) ?? -1);

    protected static bool PlayedInTopTier(Club club) => club._lastTier < 2;

    /// <summary>A club there, or above, doesn't need the place. One that has gone down has no rank, and stands above nobody.</summary>
    protected static bool HasFinishedWithin(Club? club, int rank) =>
        club is { _lastSeasonRank: > 0 } && PlayedInTopTier(club) && club._lastSeasonRank <= rank;

    /// <summary>The top league's clubs by last season's rank, without those that came up; none without a league.</summary>
    protected static List<Club>? GetLastTable(Country country) =>
        CompetitionManager.GetLeague(country, 1) is { } league
            ? [.. league._teams.Where(PlayedInTopTier).OrderBy(x => x._lastSeasonRank)]
            : null;

    /// <summary>The clubs that take a country's places: by rank, or the first ones where there is no league.</summary>
    protected static IEnumerable<Club> GetPlaces(Country country, int places, ICollection<Club> excluded) =>
        (GetLastTable(country) ?? DataManager.Clubs.Where(x => x._countryID == country)).Where(x => !excluded.Contains(x)).Take(places);

    protected static Club? FindByLastRank(Country country, int rank)
    {
        foreach (var club in DataManager.Clubs)
            if (club._countryID == country && club._lastSeasonRank == rank && PlayedInTopTier(club)) return club;
        return null;
    }

    protected static List<Club>[] MakePots() => [[], [], [], []];

    /// <summary>Puts a club into the pot that the pointer shows, or the next one with room, and moves on.</summary>
    protected void PlaceInPot(List<Club>[] pots, ref int pointer, Club club)
    {
        for (var tries = 0; pots[pointer].Count >= GroupCount; pointer = (pointer + 1) % GroupSize)
            if (++tries == GroupSize) throw new InvalidOperationException($"All {PotsName} pots full but still trying to add teams");
        pots[pointer].Add(club);
        pointer = (pointer + 1) % GroupSize;
    }

    /// <summary>The name in the error of a draw that has too many clubs.</summary>
    protected virtual string PotsName => LogName;

    /// <summary>Fills a round of two-legged ties: the first half of the clubs at home first.</summary>
    protected static void SetTies(List<Fixture> games, List<Club> clubs)
    {
        var ties = games.Count / 2;
        for (var i = 0; i < ties; i++) SetTie(games[i], games[i + ties], clubs[i], clubs[i + ties]);
    }

    protected static void SetTie(Fixture first, Fixture second, Club home, Club away)
    {
        first.SetFirst();
        first.SetClubs(home, away);
        second.SetReturnOf(first);
        FixtureGenerator.PutOthersOff(first);
        FixtureGenerator.PutOthersOff(second);
    }
}
