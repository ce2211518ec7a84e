using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// Hears from a Linux display what the window library keeps to itself: taps whose press and release reach the window in one
/// go, as some touch pads and every test script send them, and windows that lost their picture behind another one.
/// </summary>
internal sealed unsafe class DisplayListener
{
    private const string X11 = "libX11.so.6", Xtst = "libXtst.so.6";
    private const nuint AllClients = 3;
    private const byte ButtonPress = 4, Expose = 12, LeftButton = 1;
    private const short Data = 1;

    /// <summary>How long the window library has to report a press itself.</summary>
    private const long Patience = 20;

    private static int heard;
    private static bool hasUncovered;

    private readonly nint display;
    private int missing;
    private long lastHeard;

    private DisplayListener(nint display) => this.display = display;

    /// <summary>Null where there is nothing to listen to.</summary>
    public static DisplayListener? Open()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Xtst, out _)) return null;
        try
        {
            var (control, data) = (XOpenDisplay(0), XOpenDisplay(0));
            if (control == 0 || data == 0) return null;
            var range = XRecordAllocRange();
            (range->FirstDeviceEvent, range->LastDeviceEvent) = (ButtonPress, ButtonPress);
            (range->FirstDelivered, range->LastDelivered) = (Expose, Expose);
            var clients = AllClients;
            var context = XRecordCreateContext(control, 0, &clients, 1, &range, 1);
            XSync(control, 0);
            return context != 0 && XRecordEnableContextAsync(data, context, &Hear, 0) != 0 ? new(data) : null;
        }
        catch (EntryPointNotFoundException)
        {
            return null;
        }
    }

    /// <summary>So long, or until there is something to hear.</summary>
    public void Rest(int milliseconds)
    {
        var waiting = new Waiting { Connection = XConnectionNumber(display), For = Data };
        poll(&waiting, 1, milliseconds);
    }

    /// <summary>Asked after each look at the buttons; true when a tap went by unseen.</summary>
    public bool WasMissed(bool isPressSeen, bool isDown)
    {
        heard = 0;
        XRecordProcessReplies(display);
        if (heard > 0) lastHeard = Environment.TickCount64;
        missing += heard - (isPressSeen ? 1 : 0);
        if (missing == 0 || Environment.TickCount64 - lastHeard < Patience) return false;
        var wasMissed = missing > 0 && !isDown;
        missing = 0;
        return wasMissed;
    }

    /// <summary>True when something on the display was uncovered since the last question; it may have been the game.</summary>
    public bool HasUncovered()
    {
        var answer = hasUncovered;
        hasUncovered = false;
        return answer;
    }

    [UnmanagedCallersOnly]
    private static void Hear(nint closure, Intercepted* data)
    {
        var kind = data->Length > 0 ? data->Event[0] & 127 : 0;
        if (kind == ButtonPress && data->Event[1] == LeftButton) heard++;
        if (kind == Expose) hasUncovered = true;
        XRecordFreeData(data);
    }

    [DllImport(X11)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11)]
    private static extern int XSync(nint display, int discard);

    [DllImport(X11)]
    private static extern int XConnectionNumber(nint display);

    [DllImport("libc")]
    private static extern int poll(Waiting* connections, nuint count, int milliseconds);

    [DllImport(Xtst)]
    private static extern EventRange* XRecordAllocRange();

    [DllImport(Xtst)]
    private static extern nint XRecordCreateContext(nint display, int flags, nuint* clients, int clientCount,
        EventRange** ranges, int rangeCount);

    [DllImport(Xtst)]
    private static extern int XRecordEnableContextAsync(
        nint display, nint context, delegate* unmanaged<nint, Intercepted*, void> hear, nint closure);

    [DllImport(Xtst)]
    private static extern void XRecordProcessReplies(nint display);

    [DllImport(Xtst)]
    private static extern void XRecordFreeData(Intercepted* data);

    private struct Waiting
    {
        public int Connection;
        public short For, Found;
    }

    [StructLayout(LayoutKind.Explicit, Size = 32)]
    private struct EventRange
    {
        [FieldOffset(16)]
        public byte FirstDelivered;

        [FieldOffset(17)]
        public byte LastDelivered;

        [FieldOffset(18)]
        public byte FirstDeviceEvent;

        [FieldOffset(19)]
        public byte LastDeviceEvent;
    }

    [StructLayout(LayoutKind.Explicit, Size = 48)]
    private struct Intercepted
    {
        [FieldOffset(32)]
        public byte* Event;

        [FieldOffset(40)]
        public nuint Length;
    }
}
