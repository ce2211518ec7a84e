using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>On Windows the game reads what its window is told, before the window library does.</summary>
internal sealed unsafe class WindowsListener : DesktopListener
{
    private const string User32 = "user32.dll";
    private const int Reader = -4, AnythingButMoves = 0x04FD;
    private const uint LeftPress = 0x0201, SessionEnd = 0x0016, DragStart = 0x0231, DragEnd = 0x0232, Tick = 0x0113;
    private const nint DragClock = 1;
    private const uint DragFrame = 16;

    private static nint library;
    private static int heard;
    private static ExceptionDispatchInfo? breakdown;

    public WindowsListener()
    {
        delegate* unmanaged<nint, uint, nint, nint, nint> reader = &Hear;
        library = SetWindowLongPtr((nint)Raylib.GetWindowHandle(), Reader, (nint)reader);
    }

    public override void Rest(int milliseconds) => MsgWaitForMultipleObjects(0, 0, 0, milliseconds, AnythingButMoves);

    protected override int CountPresses()
    {
        breakdown?.Throw();
        var presses = heard;
        heard = 0;
        return presses;
    }

    /// <summary>
    /// As long as somebody drags the window or its edge, Windows keeps the game waiting, and only this is called. Windows would swallow
    /// what is thrown here, or end the game without a word.
    /// </summary>
    [UnmanagedCallersOnly]
    private static nint Hear(nint window, uint message, nint first, nint second)
    {
        try
        {
            if (message == LeftPress) heard++;
            if (message == SessionEnd && first != 0 && WindowHost.GoOn is not null) DisplayLoss.EndInTheDark();
            if (message == DragStart) SetTimer(window, DragClock, DragFrame, 0);
            if (message == DragEnd) KillTimer(window, DragClock);
            if (message == Tick && first == DragClock) WindowHost.GoOn?.Invoke();
        }
        catch (Exception e)
        {
            breakdown = ExceptionDispatchInfo.Capture(e);
        }
        return CallWindowProc(library, window, message, first, second);
    }

    [DllImport(User32)]
    private static extern int MsgWaitForMultipleObjects(int count, nint objects, int waitForAll, int milliseconds, int messages);

    [DllImport(User32, EntryPoint = "SetWindowLongPtrW")]
    private static extern nint SetWindowLongPtr(nint window, int what, nint value);

    [DllImport(User32)]
    private static extern nint SetTimer(nint window, nint timer, uint milliseconds, nint reader);

    [DllImport(User32)]
    private static extern int KillTimer(nint window, nint timer);

    [DllImport(User32, EntryPoint = "CallWindowProcW")]
    private static extern nint CallWindowProc(nint reader, nint window, uint message, nint first, nint second);
}
