using System.Buffers.Binary;
using System.Text;

namespace Pitchvane.Game;

/// <summary>
/// Reads saved records. Whatever a file claims is checked against the bytes that are left: a cut or scrambled file ends
/// in an <see cref="InvalidDataException"/>, never in a huge allocation or an endless loop.
/// </summary>
public ref struct RecordReader(ReadOnlySpan<byte> data, int index = 0)
{
    private readonly ReadOnlySpan<byte> data = data;

    public int Index { get; private set; } = index;

    public readonly int Left => data.Length - Index;

    public byte Byte() => Take(1)[0];

    public sbyte SByte() => (sbyte)Take(1)[0];

    public bool Bool() => Take(1)[0] != 0;

    public short Int16() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));

    public ushort UInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

    public int Int32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public uint UInt32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));

    public long Int64() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));

    public float Float() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    public double Double() => BinaryPrimitives.ReadDoubleLittleEndian(Take(8));

    public DateTime Date()
    {
        var days = Int32();
        if (days is < 0 or > 2_958_465) throw new InvalidDataException($"{days} is no date");
        return DateTime.FromOADate(days);
    }

    public string Text()
    {
        var size = Int16();
        return size < 1 ? "" : Encoding.UTF8.GetString(Take(size));
    }

    /// <summary>A count just read, held against what its items need at the least.</summary>
    public readonly int Count(int count, int smallestItem)
    {
        if (count < 0 || (long)count * smallestItem > Left)
            throw new InvalidDataException($"A list of {count} cannot stand in {Left} bytes");
        return count;
    }

    public void Skip(int size) => Take(size);

    private ReadOnlySpan<byte> Take(int size)
    {
        if (size > Left) throw new InvalidDataException("The record ends too early");
        Index += size;
        return data.Slice(Index - size, size);
    }
}
