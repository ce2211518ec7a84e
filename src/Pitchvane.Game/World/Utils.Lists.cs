namespace Pitchvane.Game;

public static partial class Utils
{
    public static void Shuffle<T>(IList<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var j = Rng.Next(i, list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>An initial.</summary>
    public static char GetRandomLetter() => (char)Rng.Next('A', 'Z' + 1);
}
