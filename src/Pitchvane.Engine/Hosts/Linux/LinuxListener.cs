using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>A Linux display tells everything to whoever asks to be told.</summary>
internal sealed unsafe class LinuxListener : DesktopListener
{
    private const string X11 = "libX11.so.6", Xtst = "libXtst.so.6";
    private const nuint AllClients = 3;
    private const byte ButtonPress = 4, ButtonRelease = 5, Expose = 12, LeftButton = 1;
    private const short Data = 1;

    private static int heard;
    private static bool isHeld, hasUncovered;

    private readonly nint display;

    private LinuxListener(nint display) => this.display = display;

    /// <summary>Null where there is nothing to listen to.</summary>
    public static LinuxListener? Connect()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Xtst, out _)) return null;
        try
        {
            var (control, data) = (XOpenDisplay(0), XOpenDisplay(0));
            if (control == 0 || data == 0) return null;
            var range = XRecordAllocRange();
            (range->FirstDeviceEvent, range->LastDeviceEvent) = (ButtonPress, ButtonRelease);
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

    public override void Rest(int milliseconds)
    {
        var waiting = new Waiting { Connection = XConnectionNumber(display), For = Data };
        poll(&waiting, 1, milliseconds);
    }

    public override bool HasUncovered()
    {
        var answer = hasUncovered;
        hasUncovered = false;
        return answer;
    }

    protected override bool IsHeld => isHeld;

    protected override int CountPresses()
    {
        heard = 0;
        XRecordProcessReplies(display);
        return heard;
    }

    [UnmanagedCallersOnly]
    private static void Hear(nint closure, Intercepted* data)
    {
        var kind = data->Length > 0 ? data->Event[0] & 127 : 0;
        if (kind is ButtonPress or ButtonRelease && data->Event[1] == LeftButton)
        {
            isHeld = kind == ButtonPress;
            if (isHeld) heard++;
        }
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
