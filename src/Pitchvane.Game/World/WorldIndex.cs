namespace Pitchvane.Game;

/// <summary>
/// Finds a record of a world list by its id: the first in the list that has it. Whoever changes the list needs not care;
/// what was appended is taken in when somebody asks.
/// </summary>
public sealed class WorldIndex<T>(List<T> list, Func<T, short> idOf) where T : class
{
    private readonly Dictionary<short, T> byID = [];
    private int known;
    private short highestID = -1;
    private T? last;

    /// <summary>-1 in an empty list.</summary>
    public short HighestID
    {
        get
        {
            Update();
            return highestID;
        }
    }

    public T? Find(int id)
    {
        Update();
        return id is >= short.MinValue and <= short.MaxValue ? byID.GetValueOrDefault((short)id) : null;
    }

    /// <summary>Lets go of everybody, for a list that was emptied for good.</summary>
    public void Clear()
    {
        byID.Clear();
        known = 0;
        highestID = -1;
        last = null;
    }

    private void Update()
    {
        if (known == list.Count && (known == 0 || list[known - 1] == last)) return;
        if (known == 0 || known > list.Count || list[known - 1] != last) Clear();
        for (; known < list.Count; known++)
        {
            var id = idOf(list[known]);
            byID.TryAdd(id, list[known]);
            highestID = Math.Max(highestID, id);
        }
        last = list.Count == 0 ? null : list[^1];
    }
}
