using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// The memory of pictures. Once a large one was given back, Linux keeps the next ones among the small things, where their places stay
/// when they are gone.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int MapThreshold = -3, LargePicture = 1 << 16;

    public static void GiveLargePicturesBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var system)
            && NativeLibrary.TryGetExport(system, "mallopt", out var setting))
            ((delegate* unmanaged<int, int, int>)setting)(MapThreshold, LargePicture);
    }
}
