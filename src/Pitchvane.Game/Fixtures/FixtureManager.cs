namespace Pitchvane.Game;

/// <summary>The one store of the season's fixtures.</summary>
public static partial class FixtureManager
{
    private static readonly List<Fixture> fixtures = [];

    /// <summary>Every fixture of the season, in store order. Add and remove through this class.</summary>
    public static IReadOnlyList<Fixture> AllFixtures => fixtures;

    public static bool Initialised { get; private set; }

    /// <summary>Rises whenever a fixture is added, removed, moved or given its clubs.</summary>
    public static int Version { get; private set; }

    [NotYet("draws up the season")]
    public static void GenerateFixtures(bool firstSeason) { }

    [NotYet("reads the fixture file")]
    public static void LoadFixtures(string path) { }

    [NotYet("reads the fixture file's bytes")]
    public static void LoadFixtures(ReadOnlySpan<byte> fixtureData) { }

    [NotYet("adopts a list")]
    public static void SetFixtures(List<Fixture> newFixtures) { }

    [NotYet("writes the fixture file in one piece")]
    public static void SaveFixtureListBinary(string filePath, Action<bool>? callback = null) { }

    [NotYet("writes the fixture file record by record")]
    public static void SaveFixtureListBinaryMemoryEfficient(string filePath, Action<bool>? callback = null) { }

    [NotYet("empties the store")]
    public static void HardReset() { }

    [NotYet("numbers and stores fixtures")]
    public static void AddFixtures(List<Fixture> newFixtures) { }

    [NotYet("stores a fixture")]
    public static int AddFixture(Fixture newFixture, bool duringSeason) => -1;

    [NotYet("the next id after a load")]
    public static int GetFirstFreeFixtureID() => 0;

    [NotYet("removes a fixture")]
    public static void RemoveFixture(Fixture fixture) { }

    [NotYet("mails the season's fixtures")]
    public static void SendFixtureEmails() { }
}
