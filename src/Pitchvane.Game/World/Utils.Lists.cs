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

    /// <summary>So many of them, or all there are, in any order.</summary>
    public static List<T> GetRandomElements<T>(IEnumerable<T> list, int elementsCount) =>
        [.. list.OrderBy(_ => Rng.NewGuid()).Take(elementsCount)];

    /// <summary>An initial.</summary>
    public static char GetRandomLetter() => (char)Rng.Next('A', 'Z' + 1);
}
