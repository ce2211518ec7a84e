/// <summary>Reading the packaged world, making it ready to play, and writing it again.</summary>
static class WorldBench
{
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("pitchvane-").FullName;
        Stopwatches.Measure("read all records", () => DataManager.ReadDataSet(1));
        Stopwatches.Measure("read and wake the world", () => DataManager.OpenDataSet(1));
        Stopwatches.Measure("write all records", () =>
        {
            DataManager.WriteClubs(Path.Combine(folder, DataManager.clubsBinary));
            DataManager.WritePlayers(Path.Combine(folder, DataManager.playersBinary));
            DataManager.WriteStaff(Path.Combine(folder, DataManager.staffBinary));
        });
        Console.WriteLine($"{"memory",-40}{GC.GetTotalMemory(forceFullCollection: true) / 1e6,9:F0} MB");
        Directory.Delete(folder, recursive: true);
    }
}
