using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>A few words in a window of the machine's own, for when the game can't open one. It stays until they were read.</summary>
public static class Alert
{
    private const string Title = "Pitchvane";
    private const uint withErrorSign = 0x10;

    public static void Show(string words)
    {
        Console.Error.WriteLine(words);
        if (OperatingSystem.IsWindows()) _ = MessageBox(0, words, Title, withErrorSign);
        else if (OperatingSystem.IsMacOS())
            Ask("osascript", "-e", "on run argv", "-e", "display alert (item 1 of argv) message (item 2 of argv)", "-e", "end run",
                Title, words);
        else
            _ = Ask("zenity", "--error", "--no-markup", "--title", Title, "--text", words)
                || Ask("kdialog", "--title", Title, "--error", words)
                || Ask("xmessage", "-center", "-title", Title, words.Replace(". ", ".\n"));
    }

    /// <summary>False when the machine has no such program.</summary>
    private static bool Ask(string program, params string[] arguments)
    {
        try
        {
            using var window = Process.Start(program, arguments);
            window.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int MessageBox(nint owner, string text, string title, uint kind);
}
