using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// Millions of numbers for a moment. The system has their memory back as soon as they are no longer needed; in an array it would wait
/// for the next great cleaning.
/// </summary>
internal sealed unsafe class Scratch<T>(int length) : IDisposable where T : unmanaged
{
    private T* start = (T*)NativeMemory.Alloc((nuint)length, (nuint)sizeof(T));
    private int length = length;

    ~Scratch() => Dispose();

    public Span<T> Numbers => new(start, length);

    public IntPtr Start => (IntPtr)start;

    public void Dispose()
    {
        NativeMemory.Free(start);
        start = null;
        length = 0;
        GC.SuppressFinalize(this);
    }
}
