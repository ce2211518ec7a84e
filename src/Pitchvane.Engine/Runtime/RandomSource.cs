namespace Pitchvane.Engine;

/// <summary>A seeded generator (xoshiro256**), the same on every machine.</summary>
public sealed class RandomSource
{
    private ulong s0, s1, s2, s3;

    public RandomSource(int seed) => Seed(seed);

    public void Seed(int seed)
    {
        var state = unchecked((ulong)seed);
        s0 = SplitMix(ref state);
        s1 = SplitMix(ref state);
        s2 = SplitMix(ref state);
        s3 = SplitMix(ref state);
    }

    /// <summary>A whole number from min up to but without maxExcluded; min when the range is empty.</summary>
    public int Next(int min, int maxExcluded)
    {
        if (maxExcluded <= min) return min;
        var range = (ulong)((long)maxExcluded - min);
        return (int)(min + (long)(((NextBits() >> 32) * range) >> 32));
    }

    /// <summary>A number from min to max, both included.</summary>
    public float Next(float min, float max) => (float)(min + (max - (double)min) * ((NextBits() >> 40) / (double)0xFFFFFF));

    /// <summary>One of several, each as likely as the others.</summary>
    public T Pick<T>(IReadOnlyList<T> several) => several[Next(0, several.Count)];

    private ulong NextBits()
    {
        var result = ulong.RotateLeft(s1 * 5, 7) * 9;
        var t = s1 << 17;
        s2 ^= s0;
        s3 ^= s1;
        s1 ^= s2;
        s0 ^= s3;
        s2 ^= t;
        s3 = ulong.RotateLeft(s3, 45);
        return result;
    }

    private static ulong SplitMix(ref ulong state)
    {
        var z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
