using System.Numerics;
using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// A Mac's track pad presses and releases in one go, and says by how many points a page is to move. The window library's own view
/// hears of both, but misses the one and makes ten times as much of the other. So the game listens there.
/// </summary>
internal sealed unsafe class MacListener : DesktopListener
{
    private const string View = "GLFWContentView";

    /// <summary>In notches. Wheels count in lines, which are as long here as in a browser.</summary>
    private const float Point = 0.01f, Line = 0.4f;

    private static delegate* unmanaged<nint, nint, nint, void> press;
    private static delegate* unmanaged<nint, nint, void> update;
    private static bool isPressed, hasUncovered;
    private static Vector2 turned;

    private MacListener() { }

    public override bool IsPointerInWindow => true;

    /// <summary>Null where there is no such view.</summary>
    public static MacListener? Connect()
    {
        if (!OperatingSystem.IsMacOS()) return null;
        delegate* unmanaged<nint, nint, nint, void> hearPress = &HearPress, hearWheel = &HearWheel;
        delegate* unmanaged<nint, nint, void> hearUpdate = &HearUpdate;
        press = (delegate* unmanaged<nint, nint, nint, void>)Cocoa.Redirect(View, "mouseDown:", (nint)hearPress);
        update = (delegate* unmanaged<nint, nint, void>)Cocoa.Redirect(View, "updateLayer", (nint)hearUpdate);
        return press != null && update != null && Cocoa.Redirect(View, "scrollWheel:", (nint)hearWheel) != 0 ? new() : null;
    }

    public override bool WasMissed(bool isPressSeen, bool isDown)
    {
        var wasMissed = isPressed && !isPressSeen && !isDown;
        isPressed = false;
        return wasMissed;
    }

    public override Vector2 TakeWheel()
    {
        var answer = turned;
        turned = default;
        return answer;
    }

    public override bool HasUncovered()
    {
        var answer = hasUncovered;
        hasUncovered = false;
        return answer;
    }

    /// <summary>While another program is in front, the view isn't told where the pointer moves: what happens there says it.</summary>
    private static void FollowPointer(nint view, nint happening) => Cocoa.Send(view, "mouseMoved:", happening);

    [UnmanagedCallersOnly]
    private static void HearPress(nint view, nint message, nint happening)
    {
        FollowPointer(view, happening);
        isPressed = true;
        press(view, message, happening);
    }

    /// <summary>The system asks for a new picture, and has lost the old one.</summary>
    [UnmanagedCallersOnly]
    private static void HearUpdate(nint view, nint message)
    {
        hasUncovered = true;
        update(view, message);
    }

    [UnmanagedCallersOnly]
    private static void HearWheel(nint view, nint message, nint happening)
    {
        FollowPointer(view, happening);
        var step = (byte)Cocoa.Send(happening, "hasPreciseScrollingDeltas") != 0 ? Point : Line;
        turned += step * new Vector2(
            (float)Cocoa.Measure(happening, "scrollingDeltaX"), (float)Cocoa.Measure(happening, "scrollingDeltaY"));
    }
}
