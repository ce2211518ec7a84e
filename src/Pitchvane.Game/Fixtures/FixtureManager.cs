namespace Pitchvane.Game;

/// <summary>The one store of the season's fixtures.</summary>
public static partial class FixtureManager
{
    private static readonly List<Fixture> fixtures = [];
    private static readonly Dictionary<int, Fixture> byGame = [];
    private static readonly FixtureIndex<string> byCompetition = new();
    private static readonly FixtureIndex<int> byClub = new();
    private static readonly FixtureIndex<DateTime> byDay = new();
    private static int nextPlace;

    /// <summary>The id of the next fixture; 0 also while it is not known yet.</summary>
    private static int nextFixtureID;

    /// <summary>Every fixture of the season, in store order. Add and remove through this class.</summary>
    public static IReadOnlyList<Fixture> AllFixtures => fixtures;

    /// <summary>Rises whenever a fixture is added, removed, moved or given its clubs.</summary>
    public static int Version { get; private set; }

    /// <summary>
    /// Replaces the store by a new season with every competition in it. Throws when that can't be: then the store is empty, and the
    /// world is of no use any more.
    /// </summary>
    public static void GenerateFixtures(bool firstSeason)
    {
        try
        {
            if (!firstSeason) CompetitionManager.HandlePromotionRelegation();
            HardReset();
            FixtureGenerator.Instance.Hold(FixtureGenerator.Instance.GetDraws());
        }
        catch
        {
            HardReset();
            throw;
        }
        if (!firstSeason) Mishaps.Try(SendFixtureEmails);
    }

    public static void HardReset()
    {
        Clear();
        nextFixtureID = 0;
    }

    public static void AddFixtures(List<Fixture> newFixtures)
    {
        foreach (var fixture in newFixtures)
        {
            fixture._gameID = nextFixtureID++;
            Store(fixture);
        }
    }

    /// <summary>Stores one more fixture and gives its id.</summary>
    public static int AddFixture(Fixture newFixture, bool duringSeason)
    {
        if (nextFixtureID == 0) nextFixtureID = GetFirstFreeFixtureID();
        newFixture._gameID = nextFixtureID++;
        if (duringSeason)
        {
            MakeRoom(newFixture, newFixture._homeTeamID);
            MakeRoom(newFixture, newFixture._awayTeamID);
        }
        Store(newFixture);
        return newFixture._gameID;
    }

    public static int GetFirstFreeFixtureID() => byGame.Count == 0 ? 0 : byGame.Keys.Max() + 1;

    public static void RemoveFixture(Fixture fixture)
    {
        if (fixture.place < 0) return;
        fixtures.Remove(fixture);
        byGame.Remove(fixture._gameID);
        byCompetition.Remove(fixture._compID ?? "", fixture);
        byClub.Remove(fixture._homeTeamID, fixture);
        byClub.Remove(fixture._awayTeamID, fixture);
        byDay.Remove(fixture._matchDate.Date, fixture);
        fixture.place = -1;
        if (fixture._gameID == nextFixtureID - 1) nextFixtureID = 0; // a load would give its id to the next one too
        Version++;
    }

    /// <summary>When a club has another game on the same day, that one is played a day later.</summary>
    internal static void PutOthersOff(Fixture game)
    {
        foreach (var clubID in (ReadOnlySpan<int>)[game._homeTeamID, game._awayTeamID])
        {
            var clash = byClub[clubID].Find(x => x != game && !x._played && x._matchDate.Date == game._matchDate.Date);
            if (clash is not null) clash._matchDate = clash._matchDate.AddDays(1);
        }
    }

    internal static void ClubChanged(Fixture fixture, int from, int to)
    {
        if (fixture.place < 0) return;
        byClub.Move(from, to, fixture);
        Version++;
    }

    internal static void DateChanged(Fixture fixture, DateTime from, DateTime to)
    {
        if (fixture.place < 0) return;
        if (from.Date != to.Date) byDay.Move(from.Date, to.Date, fixture);
        Version++;
    }

    private static void Store(Fixture fixture)
    {
        fixture.place = nextPlace++;
        fixtures.Add(fixture);
        byGame.TryAdd(fixture._gameID, fixture);
        byCompetition.Add(fixture._compID ?? "", fixture);
        byClub.Add(fixture._homeTeamID, fixture);
        byClub.Add(fixture._awayTeamID, fixture);
        byDay.Add(fixture._matchDate.Date, fixture);
        Version++;
    }

    private static void Clear()
    {
        foreach (var fixture in fixtures) fixture.place = -1;
        fixtures.Clear();
        byGame.Clear();
        byCompetition.Clear();
        byClub.Clear();
        byDay.Clear();
        nextPlace = 0;
        Version++;
    }

    /// <summary>Moves a club's game away from the day of a new one: first by nine days, then by two at a time.</summary>
    private static void MakeRoom(Fixture newFixture, int clubID)
    {
        for (var attempt = 0; attempt < 20; attempt++)
        {
            var day = newFixture._matchDate.Date;
            if (byClub[clubID].Find(x => x._matchDate.Date == day) is not { } clash) return;
            var moved = clash._matchDate.AddDays(9);
            while (byClub[clubID].Exists(x => x != clash && x._matchDate.Date == moved.Date)) moved = moved.AddDays(2);
            clash._matchDate = moved;
        }
    }
}
