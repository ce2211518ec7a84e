using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Pitchvane.Game;

/// <summary>
/// One walk over the fields of records that either writes or reads them, so that both directions share one list of fields.
/// Whatever a file claims is checked against the bytes that are left: a cut or scrambled file ends in an
/// <see cref="InvalidDataException"/>, never in a huge allocation or an endless loop.
/// </summary>
public sealed partial class RecordPass
{
    private byte[] data;

    /// <summary>Writes, in the form of today.</summary>
    public RecordPass(int capacity = 1 << 12)
    {
        data = new byte[capacity];
        Version = DataManager.SAVE_VERSION;
    }

    /// <summary>Reads what a save of that version holds.</summary>
    public RecordPass(byte[] data, int version = DataManager.SAVE_VERSION, int index = 0)
    {
        this.data = data;
        (IsReading, Version, Index) = (true, version, index);
    }

    public bool IsReading { get; }

    /// <summary>The version of the save that the records come from or go to.</summary>
    public int Version { get; }

    public int Index { get; private set; }

    /// <summary>So many bytes are still to be read.</summary>
    public int Left => data.Length - Index;

    /// <summary>What has been written.</summary>
    public ReadOnlySpan<byte> Bytes => data.AsSpan(0, Index);

    /// <summary>Writes the next ones into the same room.</summary>
    public void Clear() => Index = 0;

    public void Bool(ref bool field)
    {
        var value = field ? (byte)1 : (byte)0;
        Byte(ref value);
        field = value != 0;
    }

    /// <summary>A field that shares its byte with others: the first of them has place 0.</summary>
    public void Bit(ref bool field, int place)
    {
        if (place == 0)
        {
            var begun = Take(1);
            if (!IsReading) begun.Clear();
        }
        ref var shared = ref data[Index - 1];
        if (IsReading) field = (shared >> place & 1) != 0;
        else if (field) shared |= (byte)(1 << place);
    }

    public void Byte(ref byte field) => Number(ref field);

    public void SByte(ref sbyte field) => Number(ref field);

    public void Int16(ref short field) => Number(ref field);

    public void UInt16(ref ushort field) => Number(ref field);

    public void Int32(ref int field) => Number(ref field);

    /// <summary>What a career adds up, as far as 32 bits hold it; the rest stands elsewhere. Version 16 kept all of it here.</summary>
    public void Sum(ref long field)
    {
        if (Version == 16)
        {
            Number(ref field);
            return;
        }
        var low = (uint)field;
        Number(ref low);
        field = low | field >> 32 << 32;
    }

    public void RestOfSum(ref long field)
    {
        var high = (int)(field >> 32);
        Number(ref high);
        field = ((long)high << 32) + (uint)field;
    }

    public void Float(ref float field) => Number(ref field);

    /// <summary>For a field that nobody may change behind its owner's back: gives what it is from now on.</summary>
    public float Float(float value)
    {
        Float(ref value);
        return value;
    }

    public void Double(ref double field) => Number(ref field);

    /// <summary>The whole days since 30 December 1899.</summary>
    public void Date(ref DateTime field)
    {
        var days = IsReading ? 0 : (int)field.ToOADate();
        Int32(ref days);
        if (!IsReading) return;
        if (days is < 0 or > 2_958_465) throw new InvalidDataException($"{days} is no date");
        field = DateTime.FromOADate(days);
    }

    /// <summary>Its bytes behind their count. What is missing becomes an empty text.</summary>
    public void Text([NotNull] ref string? field)
    {
        field ??= "";
        var size = IsReading ? 0 : Encoding.UTF8.GetByteCount(field);
        if (size > short.MaxValue) throw new InvalidDataException($"A text of {size} bytes does not fit its record");
        var count = (short)size;
        Int16(ref count);
        var bytes = Take(Math.Max(count, (short)0));
        if (IsReading) field = Encoding.UTF8.GetString(bytes);
        else Encoding.UTF8.GetBytes(field, bytes);
    }

    /// <summary>Files are little-endian, as are all machines that run the game.</summary>
    private void Number<T>(ref T field) where T : unmanaged
    {
        var bytes = Take(Unsafe.SizeOf<T>());
        if (IsReading) field = MemoryMarshal.Read<T>(bytes);
        else MemoryMarshal.Write(bytes, field);
    }

    private Span<byte> Take(int size)
    {
        if (size > Left)
        {
            if (IsReading) throw new InvalidDataException("The record ends too early");
            Array.Resize(ref data, Math.Max(data.Length * 2, Index + size));
        }
        Index += size;
        return data.AsSpan(Index - size, size);
    }
}
