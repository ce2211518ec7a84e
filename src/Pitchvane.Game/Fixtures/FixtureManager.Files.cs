namespace Pitchvane.Game;

public static partial class FixtureManager
{
    public static void LoadFixtures(string path, int saveVersion = DataManager.SAVE_VERSION) =>
        LoadFixtures(Files.ReadBytes(path), saveVersion);

    /// <summary>
    /// Replaces the store by the fixtures of a save, in their order: matches of one day are played one after another, and share their
    /// luck. A damaged file throws and changes nothing.
    /// </summary>
    public static void LoadFixtures(byte[] fixtureData, int saveVersion = DataManager.SAVE_VERSION)
    {
        List<Fixture> loaded = [];
        LongWork.Finish(RecordFile.Read(fixtureData, "The list of fixtures", saveVersion, loaded));
        CheckIDs(loaded);
        Clear();
        foreach (var fixture in loaded)
        {
            fixture.Initialise();
            Store(fixture);
        }
        FixtureGenerator.UpdateStartDates();
    }

    /// <summary>Throws when the season could not be loaded again.</summary>
    public static void CheckSeason()
    {
        CheckIDs(fixtures);
        if (CompetitionManager.Leagues.Find(x => InCompetition(x._compID).Count == 0) is { } league)
            throw new InvalidDataException($"{league._displayName} has no match");
    }

    private static void CheckIDs(List<Fixture> season)
    {
        if (season.DistinctBy(x => x._gameID).Count() < season.Count) throw new InvalidDataException("Two fixtures have the same id");
    }
}
