using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// What stands on a key. The window library goes by its place on an English keyboard, where a French one has its A instead of Q, and
/// some Turkish ones C and V the other way round.
/// </summary>
internal static class KeyCaps
{
    private const string X11 = "libX11.so.6";
    private const int FirstPlace = 16, X11Shift = 8, AnyKeyboard = 0x100, ToLetter = 1, LongestState = 32;

    /// <summary>In the order in which all machines count the places.</summary>
    private const string EnglishKeys = "QWERTYUIOP[]  ASDFGHJKL;'` \\ZXCVBNM,./";

    /// <summary>The key with that letter on an English keyboard; the same one when no Latin letter stands on it.</summary>
    public static Key Read(Key key)
    {
        var place = EnglishKeys.IndexOf((char)key);
        if (place < 0) return key;
        var letter = OperatingSystem.IsWindows() ? MapVirtualKey(FirstPlace + place, ToLetter)
            : OperatingSystem.IsLinux() ? ReadOnLinux(FirstPlace + place)
            : 0;
        return letter is >= 'A' and <= 'Z' ? (Key)letter : key;
    }

    /// <summary>A display tells each program once what stands on the keys; a new one hears of the keyboard of this moment.</summary>
    private static int ReadOnLinux(int place)
    {
        var display = XOpenDisplay(0);
        if (display == 0) return 0;
        var state = new byte[LongestState];
        _ = XkbGetState(display, AnyKeyboard, state);
        var letter = XkbKeycodeToKeysym(display, (byte)(place + X11Shift), group: state[0], level: 1);
        _ = XCloseDisplay(display);
        return (int)letter;
    }

    [DllImport("user32", EntryPoint = "MapVirtualKeyW")]
    private static extern int MapVirtualKey(int code, int way);

    [DllImport(X11)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11)]
    private static extern int XCloseDisplay(nint display);

    [DllImport(X11)]
    private static extern int XkbGetState(nint display, uint keyboard, [Out] byte[] state);

    [DllImport(X11)]
    private static extern nint XkbKeycodeToKeysym(nint display, byte code, int group, int level);
}
