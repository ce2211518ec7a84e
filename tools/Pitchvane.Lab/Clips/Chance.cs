namespace Pitchvane.Lab.Clips;

/// <summary>What differs from clip to clip.</summary>
public sealed class Chance(int seed)
{
    private readonly RandomSource source = new(seed);

    public float Between(float least, float most) => source.Next(least, most);

    /// <summary>A value, at most so far off.</summary>
    public float Near(float value, float off) => source.Next(value - off, value + off);

    public bool Happens(float share) => source.Next(0f, 1f) < share;

    public float Side() => Happens(0.5f) ? -1 : 1;
}
