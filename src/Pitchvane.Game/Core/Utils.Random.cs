namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>The initial of an invented name.</summary>
    public static char GetRandomLetter() => (char)Rng.Next('A', 'Z' + 1);
}
