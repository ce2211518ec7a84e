using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// On Linux a server takes the sound in small pieces. On a machine that is busy, as when all matches of a day are played, the next
/// one comes too late, and it crackles.
/// </summary>
internal static class SoundServer
{
    private const string LargePiece = "60";

    /// <summary>Also the newer servers go by this name. Whoever has set it himself is obeyed.</summary>
    public static void AskForLargePieces()
    {
        if (OperatingSystem.IsLinux()) setenv("PULSE_LATENCY_MSEC", LargePiece, 0);
    }

    [DllImport("libc")]
    private static extern int setenv(string name, string value, int overwrite);
}
