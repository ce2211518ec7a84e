namespace Pitchvane.Game;

/// <summary>The stored fixtures by one of their traits. Every list is in store order.</summary>
internal sealed class FixtureIndex<TKey> where TKey : notnull
{
    private static readonly List<Fixture> none = [];

    private readonly Dictionary<TKey, List<Fixture>> lists = [];

    /// <summary>The index's own list: read it, never change it.</summary>
    public List<Fixture> this[TKey key] => lists.TryGetValue(key, out var list) ? list : none;

    public void Clear() => lists.Clear();

    public void Add(TKey key, Fixture fixture)
    {
        if (!lists.TryGetValue(key, out var list)) lists[key] = list = [];
        list.Insert(Find(list, fixture.place), fixture);
    }

    public void Remove(TKey key, Fixture fixture)
    {
        var list = lists[key];
        list.RemoveAt(Find(list, fixture.place));
    }

    public void Move(TKey from, TKey to, Fixture fixture)
    {
        Remove(from, fixture);
        Add(to, fixture);
    }

    private static int Find(List<Fixture> list, int place)
    {
        if (list.Count == 0 || list[^1].place < place) return list.Count;
        var low = 0;
        for (var high = list.Count - 1; low < high;)
        {
            var middle = (low + high) / 2;
            if (list[middle].place < place) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
