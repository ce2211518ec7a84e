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
}
