namespace Pitchvane.Tests;

/// <summary>The packaged world on its first day, whole and alone in memory. It costs a tenth of a second.</summary>
public sealed class TestWorld : IDisposable
{
    public TestWorld(int cast = 1, int seed = 1)
    {
        Rng.Seed(seed);
        DataManager.currentSaveSlot = 1; // another test may have saved elsewhere
        DataManager.OpenDataSet(cast);
    }

    public static Club Find(string clubName) => DataManager.Clubs.Find(x => x._clubName == clubName)!;

    public void Dispose() => Clear();

    /// <summary>Empties the game as a restart does.</summary>
    public static void Clear()
    {
        GameController.Instance = null;
        DataManager.ResetDataForRestart();
    }
}
