using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pitchvane.Game;

/// <summary>Enumeration values, lists and tables.</summary>
public sealed partial class RecordPass
{
    public delegate void PassItem<T>(RecordPass pass, ref T item);

    /// <summary>An enumeration value in one, two or four bytes. What no game knows reads as the first.</summary>
    public void Code<T>(ref T field, int size = 1) where T : struct, Enum
    {
        if (!TryCode(ref field, size, out _)) field = default;
    }

    /// <summary>The same where a value that no game knows tells that the file is scrambled, or is another one.</summary>
    public void KnownCode<T>(ref T field, int size = 1) where T : struct, Enum
    {
        if (!TryCode(ref field, size, out var number)) throw new InvalidDataException($"{number} is no {typeof(T).Name}");
    }

    public void Int32s(Span<int> fields)
    {
        foreach (ref var field in fields) Int32(ref field);
    }

    public void Ids(List<int> ids) => Items(ids, (pass, ref id) => pass.Int32(ref id));

    public void Ids(List<short> ids) => Items(ids, (pass, ref id) => pass.Int16(ref id));

    public void Records<T>(List<T> records, int countSize = sizeof(short)) where T : class, IRecord, new() =>
        Items(records, (pass, ref record) => (record ??= new T()).PassFields(pass), countSize);

    /// <summary>
    /// A count in one, two or four bytes and so many items. When there are more than the count can tell, the oldest are left out.
    /// </summary>
    public void Items<T>(List<T> items, PassItem<T> passItem, int countSize = sizeof(short))
    {
        var most = countSize switch { 1 => byte.MaxValue, 2 => short.MaxValue, _ => int.MaxValue };
        var count = Math.Min(items.Count, most);
        Count(ref count, countSize);
        if (!IsReading)
        {
            foreach (ref var item in CollectionsMarshal.AsSpan(items)[^count..]) passItem(this, ref item);
            return;
        }
        items.Clear();
        for (; count > 0; count--)
        {
            T item = default!;
            passItem(this, ref item);
            items.Add(item);
        }
    }

    /// <summary>Values by name, counted in one byte.</summary>
    public void Table<T>(Dictionary<string, T> table, PassItem<T> passValue)
    {
        List<KeyValuePair<string, T>> entries = [.. table];
        Items(entries, (pass, ref entry) =>
        {
            var (name, value) = entry;
            pass.Text(ref name);
            passValue(pass, ref value);
            entry = new(name, value);
        }, sizeof(byte));
        foreach (var (name, value) in entries)
            if (IsReading && name.Length > 0) table[name] = value;
    }

    /// <summary>How many follow; each needs a byte at the least.</summary>
    public void Count(ref int count, int size = sizeof(int))
    {
        Number(ref count, size);
        if (IsReading && (uint)count > Left) throw new InvalidDataException($"A list of {count} cannot stand in {Left} bytes");
    }

    private bool TryCode<T>(ref T field, int size, out int number) where T : struct, Enum
    {
        number = 0;
        Unsafe.As<int, T>(ref number) = field; // no enumeration is wider
        Number(ref number, size);
        if (!IsReading) return true;
        field = Unsafe.As<int, T>(ref number);
        return Enum.IsDefined(field);
    }

    private void Number(ref int value, int size)
    {
        var (one, two) = ((byte)value, (short)value);
        if (size == 1) Byte(ref one);
        else if (size == 2) Int16(ref two);
        else Int32(ref value);
        if (IsReading && size < 4) value = size == 1 ? one : two;
    }
}
