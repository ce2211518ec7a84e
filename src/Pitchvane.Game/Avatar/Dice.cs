namespace Pitchvane.Game;

/// <summary>Chance that is never stored: each of somebody's dice falls the same way for ever.</summary>
public static class Dice
{
    /// <param name="person">His number.</param>
    /// <param name="die">Which of his dice.</param>
    public static float Between(int person, int die, float low, float high) =>
        (float)(low + (high - (double)low) * (Throw(person, die) / 4294967296.0));

    public static T Pick<T>(int person, int die, ReadOnlySpan<T> choices) =>
        choices[(int)((ulong)Throw(person, die) * (ulong)choices.Length >> 32)];

    private static uint Throw(int person, int die)
    {
        unchecked
        {
            var h = (uint)(person + 1) * 0x9E3779B1 + (uint)(die + 1) * 0x85EBCA6B;
            h = (h ^ h >> 15) * 0x2C1B3C6D;
            h = (h ^ h >> 12) * 0x297A2D39;
            return h ^ h >> 15;
        }
    }
}
