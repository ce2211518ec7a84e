using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// A Linux desktop's own full screen, to which its keys and menus lead, too. The window library's one would lie between the desktop's
/// panels, or below them.
/// </summary>
internal sealed unsafe class LinuxScreen
{
    private const string X11 = "libX11.so.6";
    private const string State = "_NET_WM_STATE", Full = "_NET_WM_STATE_FULLSCREEN";
    private const int ClientMessage = 33, LongsOfAnEvent = 24, MostLongs = 4096;

    /// <summary>By the display's count, which is older than its machines.</summary>
    private const int BitsOfALong = 32;

    private const nint PropertyChanges = 1 << 22, ForWindowManager = 1 << 19 | 1 << 20;

    private readonly nint display, window;
    private bool isFull, wanted;

    private LinuxScreen(nint display, nint window)
    {
        (this.display, this.window) = (display, window);
        XSelectInput(display, window, PropertyChanges);
    }

    /// <summary>Null where no desktop takes care of windows, or it hasn't got a full screen.</summary>
    public static LinuxScreen? Find()
    {
        if (!OperatingSystem.IsLinux() || XOpenDisplay(0) is not (not 0 and var display)) return null;
        XSetErrorHandler(&Overlook);
        var root = XDefaultRootWindow(display);
        if (!Read(display, root, "_NET_SUPPORTED").Contains(XInternAtom(display, Full, 0))) return null;
        for (var i = 0; i < 50; i++) // a busy desktop may not know the new window yet
        {
            var windows = Read(display, root, "_NET_CLIENT_LIST");
            var own = windows.FirstOrDefault(x => Read(display, x, "_NET_WM_PID").Contains(Environment.ProcessId));
            if (own != 0) return new(display, own);
            Thread.Sleep(10);
        }
        return null;
    }

    /// <summary>Does what the game wants, unless the player has just done it himself. False while the window is on its way.</summary>
    public bool Follow()
    {
        if (HasChanged() && isFull != (isFull = Read(display, window, State).Contains(XInternAtom(display, Full, 0))))
            Window.IsFullScreen = wanted = isFull;
        if (wanted != Window.IsFullScreen) Ask(wanted = Window.IsFullScreen);
        return wanted == isFull;
    }

    private bool HasChanged()
    {
        var news = stackalloc nint[LongsOfAnEvent];
        var hasNews = false;
        for (; XPending(display) > 0; hasNews = true) XNextEvent(display, news);
        return hasNews;
    }

    private void Ask(bool full)
    {
        var request = stackalloc nint[LongsOfAnEvent];
        new Span<nint>(request, LongsOfAnEvent).Clear();
        (request[0], request[4], request[5], request[6]) = (ClientMessage, window, XInternAtom(display, State, 0), BitsOfALong);
        (request[7], request[8], request[10]) = (full ? 1 : 0, XInternAtom(display, Full, 0), 1);
        XSendEvent(display, XDefaultRootWindow(display), 0, ForWindowManager, request);
        XFlush(display);
    }

    /// <summary>Another program's window may be gone before it is asked. Unless told otherwise, the display then ends the game.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Overlook(nint display, nint error) => 0;

    /// <summary>Nothing when the window has no such property, or is gone.</summary>
    private static nint[] Read(nint display, nint window, string property)
    {
        if (XGetWindowProperty(display, window, XInternAtom(display, property, 0), 0, MostLongs, 0, 0, out _, out var bits, out var count,
            out _, out var values) != 0 || values is null) return [];
        var answer = bits == BitsOfALong ? new ReadOnlySpan<nint>(values, (int)count).ToArray() : [];
        _ = XFree(values);
        return answer;
    }

    [DllImport(X11)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11)]
    private static extern nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [DllImport(X11)]
    private static extern nint XDefaultRootWindow(nint display);

    [DllImport(X11)]
    private static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport(X11)]
    private static extern int XGetWindowProperty(nint display, nint window, nint property, nint offset, nint length, int delete,
        nint wantedType, out nint type, out int format, out nint count, out nint rest, out nint* values);

    [DllImport(X11)]
    private static extern int XFree(void* data);

    [DllImport(X11)]
    private static extern int XSelectInput(nint display, nint window, nint events);

    [DllImport(X11)]
    private static extern int XPending(nint display);

    [DllImport(X11)]
    private static extern int XNextEvent(nint display, nint* found);

    [DllImport(X11)]
    private static extern int XSendEvent(nint display, nint window, int propagate, nint events, nint* sent);

    [DllImport(X11)]
    private static extern int XFlush(nint display);
}
