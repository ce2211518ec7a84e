namespace Pitchvane.Engine;

/// <summary>
/// Chance in the rules. What only decorates (the pitch of a sound, the wording of a remark) draws from
/// <see cref="Show"/>, so that a season comes out the same with and without a window.
/// </summary>
public static class Rng
{
    private static readonly RandomSource rules = new(Environment.TickCount);

    public static RandomSource Show { get; } = new(Environment.TickCount ^ 0x5EED);

    public static int Next(int min, int maxExcluded) => rules.Next(min, maxExcluded);

    public static float Next(float min, float max) => rules.Next(min, max);

    public static void Seed(int seed)
    {
        rules.Seed(seed);
        Show.Seed(~seed);
    }
}
