using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>Windows answers when it is asked.</summary>
internal sealed class WindowsListener : DesktopListener
{
    private const string User32 = "user32.dll";
    private const int AreButtonsSwapped = 23, PhysicalLeft = 1, PhysicalRight = 2, WasPressed = 1;
    private const int AnythingButMoves = 0x04FD;

    public override void Rest(int milliseconds) => MsgWaitForMultipleObjects(0, 0, 0, milliseconds, AnythingButMoves);

    protected override int CountPresses() =>
        GetAsyncKeyState(GetSystemMetrics(AreButtonsSwapped) == 0 ? PhysicalLeft : PhysicalRight) & WasPressed;

    [DllImport(User32)]
    private static extern int MsgWaitForMultipleObjects(int count, nint objects, int waitForAll, int milliseconds, int messages);

    [DllImport(User32)]
    private static extern short GetAsyncKeyState(int key);

    [DllImport(User32)]
    private static extern int GetSystemMetrics(int what);
}
