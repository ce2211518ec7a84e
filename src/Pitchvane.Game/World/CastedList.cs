using System.Collections;

namespace Pitchvane.Game;

/// <summary>A list seen as one of another type: what changes on one side shows on the other.</summary>
public sealed class CastedList<TTo, TFrom>(IList<TFrom> list) : IList<TTo>
{
    public readonly IList<TFrom> BaseList = list;

    public int Count => BaseList.Count;

    public bool IsReadOnly => BaseList.IsReadOnly;

    public TTo this[int index]
    {
        get => (TTo)(object)BaseList[index]!;
        set => BaseList[index] = Back(value);
    }

    public void Add(TTo item) => BaseList.Add(Back(item));

    public void Insert(int index, TTo item) => BaseList.Insert(index, Back(item));

    public bool Remove(TTo item) => BaseList.Remove(Back(item));

    public void RemoveAt(int index) => BaseList.RemoveAt(index);

    public void Clear() => BaseList.Clear();

    public bool Contains(TTo item) => BaseList.Contains(Back(item));

    public int IndexOf(TTo item) => BaseList.IndexOf(Back(item));

    public void CopyTo(TTo[] array, int arrayIndex) => BaseList.CopyTo((TFrom[])(object)array, arrayIndex);

    public IEnumerator<TTo> GetEnumerator() => BaseList.Select(x => (TTo)(object)x!).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static TFrom Back(TTo item) => (TFrom)(object)item!;
}

public static class ListExtensions
{
    public static IList<TTo> CastList<TTo, TFrom>(this IList<TFrom> list) => new CastedList<TTo, TFrom>(list);
}
