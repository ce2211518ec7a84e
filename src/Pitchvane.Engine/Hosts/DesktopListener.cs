using System.Numerics;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// Hears from the desktop what the window library keeps to itself: taps whose press and release reach the window in one go, as
/// some touch pads and every test script send them, and windows that lost their picture behind another one. This one is for
/// desktops that don't tell.
/// </summary>
internal class DesktopListener
{
    /// <summary>
    /// How long the window library has to report a press itself once it is over, and a busy desktop to tell of one that was seen,
    /// in milliseconds.
    /// </summary>
    private const long Patience = 20, PatienceWithDesktop = 1000;

    private int missing;
    private long lastHeard;

    public static DesktopListener Open() =>
        OperatingSystem.IsWindows() ? new WindowsListener() : MacListener.Connect() ?? LinuxListener.Connect() ?? new DesktopListener();

    /// <summary>Most desktops tell of all presses, also of those that were meant for somebody else.</summary>
    public virtual bool IsPointerInWindow => Raylib.IsCursorOnScreen();

    /// <summary>So long at most, and no longer than until somebody presses something.</summary>
    public virtual void Rest(int milliseconds) => Thread.Sleep(Math.Min(milliseconds, 5));

    /// <summary>Asked after each look at the buttons; true when a tap went by unseen.</summary>
    public virtual bool WasMissed(bool isPressSeen, bool isDown)
    {
        var heard = CountPresses();
        if (heard > 0 || isPressSeen || IsHeld) lastHeard = Environment.TickCount64;
        missing += heard - (isPressSeen ? 1 : 0);
        if (IsHeld && !IsPointerInWindow) missing = 0;
        if (missing == 0 || Environment.TickCount64 - lastHeard < (missing > 0 ? Patience : PatienceWithDesktop)) return false;
        var wasMissed = missing > 0 && !isDown;
        missing = 0;
        return wasMissed;
    }

    /// <summary>Notches since the last question; upwards is positive.</summary>
    public virtual Vector2 TakeWheel() => Raylib.GetMouseWheelMoveV();

    /// <summary>True when something on the display was uncovered since the last question; it may have been the game.</summary>
    public virtual bool HasUncovered() => false;

    /// <summary>The left button is still down: a busy desktop may take its time to pass a press on to the window.</summary>
    protected virtual bool IsHeld => false;

    /// <summary>Of the left button since the last question, wherever the pointer was.</summary>
    protected virtual int CountPresses() => 0;
}
