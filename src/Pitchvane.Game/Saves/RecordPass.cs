namespace Pitchvane.Game;

/// <summary>
/// One walk over the fields of a record that either writes or reads them, so that both directions share one list of fields.
/// </summary>
public ref struct RecordPass
{
    private readonly RecordWriter? writer;
    private RecordReader reader;

    public RecordPass(RecordWriter writer) => this.writer = writer;

    public RecordPass(RecordReader reader) => this.reader = reader;

    /// <summary>Where reading has come to.</summary>
    public readonly RecordReader Reader => reader;

    public void Bool(ref bool field)
    {
        if (writer is not null) writer.Bool(field);
        else field = reader.Bool();
    }

    public void SByte(ref sbyte field)
    {
        if (writer is not null) writer.SByte(field);
        else field = reader.SByte();
    }

    public void Int16(ref short field)
    {
        if (writer is not null) writer.Int16(field);
        else field = reader.Int16();
    }

    public void Int32(ref int field)
    {
        if (writer is not null) writer.Int32(field);
        else field = reader.Int32();
    }

    public void Float(ref float field)
    {
        if (writer is not null) writer.Float(field);
        else field = reader.Float();
    }

    public void Text(ref string field)
    {
        if (writer is not null) writer.Text(field);
        else field = reader.Text();
    }

    public void Int32s(Span<int> fields)
    {
        foreach (ref var field in fields) Int32(ref field);
    }

    /// <summary>An enumeration value in one, two or four bytes. What no game knows reads as the first.</summary>
    public void Code<T>(ref T field, int size = 1) where T : struct, Enum
    {
        var value = writer is null ? 0 : Convert.ToInt32(field);
        Number(ref value, size);
        if (writer is not null) return;
        var code = (T)Enum.ToObject(typeof(T), value);
        field = Enum.IsDefined(code) ? code : default;
    }

    /// <summary>A record of its own inside this one.</summary>
    public void Record(Action<RecordWriter> write, ReadRecord read)
    {
        if (writer is not null) write(writer);
        else read(ref reader);
    }

    public void Ids(List<int> ids) => Items(ids, sizeof(int), (id, writer) => writer.Int32(id), (ref reader) => reader.Int32());

    /// <summary>
    /// A count in one, two or four bytes and so many records of at least the given size. When there are more than the count
    /// can tell, the oldest are left out.
    /// </summary>
    public void Items<T>(List<T> items, int smallestItem, Action<T, RecordWriter> write, ReadItem<T> read, int countSize = 2)
    {
        var most = countSize switch { 1 => byte.MaxValue, 2 => short.MaxValue, _ => int.MaxValue };
        var count = Math.Min(items.Count, most);
        Number(ref count, countSize);
        if (writer is not null)
        {
            for (var i = items.Count - count; i < items.Count; i++) write(items[i], writer);
            return;
        }
        items.Clear();
        for (var left = reader.Count(count, smallestItem); left > 0; left--) items.Add(read(ref reader));
    }

    private void Number(ref int value, int size)
    {
        if (writer is null) value = size switch { 1 => reader.Byte(), 2 => reader.Int16(), _ => reader.Int32() };
        else if (size == 1) writer.Byte((byte)value);
        else if (size == 2) writer.Int16((short)value);
        else writer.Int32(value);
    }

    public delegate T ReadItem<T>(ref RecordReader reader);

    public delegate void ReadRecord(ref RecordReader reader);
}
