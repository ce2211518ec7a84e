namespace Pitchvane.Lab;

/// <summary>The packaged world on its first day, as a new game finds it.</summary>
public static class NewWorld
{
    public static void Open(int cast = 1, int seed = 1)
    {
        Rng.Seed(seed);
        DataManager.OpenDataSet(cast);
    }
}
