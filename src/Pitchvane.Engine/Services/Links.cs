using System.ComponentModel;
using System.Diagnostics;

namespace Pitchvane.Engine;

/// <summary>Opens web pages and mails in the player's own programs.</summary>
public static class Links
{
    /// <summary>Opens an address that was found safe; false when nothing here can.</summary>
    public static Func<Uri, bool> Opener { get; set; } = HandToDesktop;

    /// <summary>Only https and mailto; the address goes to the desktop as one argument, never through a shell.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "mailto"))
        {
            Log.Warning("Only web pages and mail addresses can be opened");
            return false;
        }
        return Opener(uri);
    }

    private static bool HandToDesktop(Uri uri)
    {
        var opener = OperatingSystem.IsWindows() ? new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [uri.AbsoluteUri]);
        try
        {
            using var started = Process.Start(opener);
            return true;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or FileNotFoundException)
        {
            Log.Warning($"Nothing here opens links: {e.Message}");
            return false;
        }
    }
}
