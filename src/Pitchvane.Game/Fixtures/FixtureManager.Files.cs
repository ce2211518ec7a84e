namespace Pitchvane.Game;

public static partial class FixtureManager
{
    public static void LoadFixtures(string path) => LoadFixtures(Files.ReadBytes(path));

    /// <summary>Replaces the store by the fixtures of a save. A damaged file throws and changes nothing.</summary>
    public static void LoadFixtures(ReadOnlySpan<byte> fixtureData)
    {
        var loaded = new List<Fixture>();
        var ids = new HashSet<int>();
        var reader = new RecordReader(fixtureData);
        try
        {
            while (reader.Left > 0)
            {
                var fixture = new Fixture();
                fixture.Deserialize(ref reader);
                if (!ids.Add(fixture._gameID)) throw new InvalidDataException($"Two fixtures have the id {fixture._gameID}");
                loaded.Add(fixture);
            }
            if (loaded.Count == 0) throw new InvalidDataException("It is empty");
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"The fixtures are damaged at record {loaded.Count + 1}: {e.Message}", e);
        }
        Adopt(loaded);
    }

    /// <summary>Takes over a list of fixtures whose past is played.</summary>
    public static void SetFixtures(List<Fixture> newFixtures)
    {
        var late = newFixtures.Find(x => !x._played && x._matchDate.AddDays(1) <= DateManager.gameDate);
        if (late is not null)
            throw new InvalidDataException($"Loaded fixture is unplayed when match data is passed {late._compID} Round {late._round}");
        Adopt(newFixtures);
    }

    /// <summary>Writes the fixture file in one piece.</summary>
    public static void SaveFixtureListBinary(string filePath)
    {
        var writer = new RecordWriter(fixtures.Count * 35);
        foreach (var fixture in fixtures) fixture.Serialize(writer);
        Files.WriteBytes(filePath, writer.Bytes);
    }

    private static void Adopt(List<Fixture> loaded)
    {
        Clear();
        foreach (var fixture in loaded.OrderBy(x => x._matchDate))
        {
            fixture.Initialise();
            Store(fixture);
        }
        FixtureGenerator.UpdateStartDates();
        Initialised = true;
    }
}
