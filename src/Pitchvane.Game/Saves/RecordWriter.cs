using System.Buffers.Binary;
using System.Text;

namespace Pitchvane.Game;

/// <summary>Builds the bytes of saved records in one growing buffer: little-endian, texts with a 16-bit byte count.</summary>
public sealed class RecordWriter(int capacity = 1 << 12)
{
    private byte[] buffer = new byte[capacity];

    public int Length { get; private set; }

    public ReadOnlySpan<byte> Bytes => buffer.AsSpan(0, Length);

    public void Clear() => Length = 0;

    public void Byte(byte value) => Take(1)[0] = value;

    public void SByte(sbyte value) => Take(1)[0] = (byte)value;

    public void Bool(bool value) => Take(1)[0] = value ? (byte)1 : (byte)0;

    public void Int16(short value) => BinaryPrimitives.WriteInt16LittleEndian(Take(2), value);

    public void UInt16(ushort value) => BinaryPrimitives.WriteUInt16LittleEndian(Take(2), value);

    public void Int32(int value) => BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);

    public void UInt32(uint value) => BinaryPrimitives.WriteUInt32LittleEndian(Take(4), value);

    public void Int64(long value) => BinaryPrimitives.WriteInt64LittleEndian(Take(8), value);

    public void Float(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);

    public void Double(double value) => BinaryPrimitives.WriteDoubleLittleEndian(Take(8), value);

    /// <summary>The whole days since 30 December 1899.</summary>
    public void Date(DateTime value) => Int32((int)value.ToOADate());

    public void Text(string? value)
    {
        var size = string.IsNullOrEmpty(value) ? 0 : Encoding.UTF8.GetByteCount(value);
        if (size > short.MaxValue) throw new InvalidDataException($"A text of {size} bytes does not fit its record");
        Int16((short)size);
        if (size > 0) Encoding.UTF8.GetBytes(value, Take(size));
    }

    private Span<byte> Take(int size)
    {
        if (Length + size > buffer.Length) Array.Resize(ref buffer, Math.Max(buffer.Length * 2, Length + size));
        Length += size;
        return buffer.AsSpan(Length - size, size);
    }
}
