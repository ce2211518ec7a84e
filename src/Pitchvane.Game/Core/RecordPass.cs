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

    /// <summary>An enumeration value in one byte.</summary>
    public void Code<T>(ref T field) where T : struct, Enum
    {
        if (writer is not null) writer.Byte((byte)Convert.ToInt32(field));
        else field = (T)Enum.ToObject(typeof(T), reader.Byte());
    }

    public void Ids(List<int> ids) => Items(ids, sizeof(int), (id, writer) => writer.Int32(id), (ref reader) => reader.Int32());

    /// <summary>A 16-bit count and so many records of at least the given size.</summary>
    public void Items<T>(List<T> items, int smallestItem, Action<T, RecordWriter> write, ReadItem<T> read)
    {
        if (writer is not null)
        {
            writer.Int16((short)items.Count);
            foreach (var item in items) write(item, writer);
            return;
        }
        items.Clear();
        for (var left = reader.Count(reader.Int16(), smallestItem); left > 0; left--) items.Add(read(ref reader));
    }

    public delegate T ReadItem<T>(ref RecordReader reader);
}
