using System.Collections;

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
        Clear();
        foreach (var fixture in loaded.OrderBy(x => x._matchDate))
        {
            fixture.Initialise();
            Store(fixture);
        }
        FixtureGenerator.UpdateStartDates();
    }

    public static IEnumerator SaveFixtureListBinary(string filePath) => RecordFile.Write(filePath, fixtures);
}
