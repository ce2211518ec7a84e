namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>How many first names begin with each letter, from A to Z.</summary>
    private static readonly int[] letterWeighting =
        [18, 9, 8, 13, 8, 8, 8, 7, 6, 17, 12, 8, 20, 7, 5, 6, 1, 14, 20, 11, 1, 5, 4, 1, 5, 3];

    private static readonly string potentialInitialLetters =
        string.Concat(letterWeighting.Select((weight, place) => new string((char)('A' + place), weight)));

    public static void Shuffle<T>(IList<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var j = Rng.Next(i, list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>
    /// For lists that no save holds: a load finds their players in the order of the world. So nobody's place may tell when he came, or
    /// whoever stands first would be another one afterwards.
    /// </summary>
    public static void AddInWorldOrder(List<Player> list, Player player) =>
        list.Insert(list.FindLastIndex(x => x._pID < player._pID) + 1, player);

    /// <summary>An initial.</summary>
    public static char GetRandomLetter() => potentialInitialLetters[Rng.Next(0, potentialInitialLetters.Length)];
}
