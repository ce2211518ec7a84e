namespace Pitchvane.Engine;

/// <summary>
/// Chance in the rules. What only decorates (the pitch of a sound, the wording of a remark) draws from
/// <see cref="Show"/>, so that a season comes out the same with and without a window.
/// </summary>
public static class Rng
{
    private static readonly RandomSource rules = new(Environment.TickCount);

    /// <summary>What this thread draws from for a while.</summary>
    [ThreadStatic]
    private static RandomSource? borrowed;

    public static RandomSource Show { get; } = new(Environment.TickCount ^ 0x5EED);

    public static int Next(int min, int maxExcluded) => (borrowed ?? rules).Next(min, maxExcluded);

    public static float Next(float min, float max) => (borrowed ?? rules).Next(min, max);

    public static void Seed(int seed)
    {
        rules.Seed(seed);
        Show.Seed(~seed);
    }

    /// <summary>Until the end of the block this thread draws from a source of its own, so that others may play beside it.</summary>
    public static Loan Use(RandomSource source)
    {
        var before = borrowed;
        borrowed = source;
        return new(before);
    }

    public readonly ref struct Loan(RandomSource? before)
    {
        public void Dispose() => borrowed = before;
    }
}
