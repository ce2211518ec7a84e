using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// Linux tells the terminal at length, line by line, that there is no sound device. The log says it once.
/// </summary>
internal static unsafe class SoundComplaints
{
    private const string Alsa = "libasound.so.2";

    public static void Silence()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Alsa, out _)) snd_lib_error_set_handler(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(sbyte* file, int line, sbyte* function, int error, sbyte* format) { }

    [DllImport(Alsa)]
    private static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<sbyte*, int, sbyte*, int, sbyte*, void> handler);
}
