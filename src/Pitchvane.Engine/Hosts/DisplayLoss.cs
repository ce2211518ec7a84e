using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// At log-out a Linux display may go before the game is told to end, and whoever showed a window on it is ended on the spot. The
/// game first comes to its own end, in the dark.
/// </summary>
internal static unsafe class DisplayLoss
{
    private const string X11 = "libX11.so.6";
    private static readonly TimeSpan longestEnd = TimeSpan.FromSeconds(20);

    public static void Prepare()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad(X11, out _)) XSetIOErrorHandler(&End);
    }

    /// <summary>All that the game does before it ends, without a picture of it.</summary>
    public static void EndInTheDark()
    {
        Window.MustClose();
        for (var start = Stopwatch.GetTimestamp(); !Window.IsClosing && Stopwatch.GetElapsedTime(start) < longestEnd;) Frames.Run(0.1f);
    }

    /// <summary>When it returns, the program is over.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int End(nint display)
    {
        Log.Warning("The display is gone");
        EndInTheDark();
        return 0;
    }

    [DllImport(X11)]
    private static extern nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
