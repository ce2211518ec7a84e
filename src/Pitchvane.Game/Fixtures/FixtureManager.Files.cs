namespace Pitchvane.Game;

public static partial class FixtureManager
{
    public static void LoadFixtures(string path, int saveVersion = DataManager.SAVE_VERSION) => LoadFixtures(Files.ReadBytes(path), saveVersion);

    /// <summary>Replaces the store by the fixtures of a save. A damaged file throws and changes nothing.</summary>
    public static void LoadFixtures(byte[] fixtureData, int saveVersion = DataManager.SAVE_VERSION)
    {
        List<Fixture> loaded = [];
        LongWork.Finish(RecordFile.Read(fixtureData, "The list of fixtures", saveVersion, loaded));
        if (loaded.DistinctBy(x => x._gameID).Count() < loaded.Count) throw new InvalidDataException("Two fixtures have the same id");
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

    public static void SaveFixtureListBinary(string filePath) => RecordFile.Write(filePath, fixtures);

    private static void Adopt(List<Fixture> loaded)
    {
        Clear();
        foreach (var fixture in loaded.OrderBy(x => x._matchDate))
        {
            fixture.Initialise();
            Store(fixture);
        }
        FixtureGenerator.UpdateStartDates();
    }
}
