using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>A Mac's track pad presses and releases in one go. The window library's own view hears of both, so the game listens there.</summary>
internal sealed unsafe class MacListener : DesktopListener
{
    private const string View = "GLFWContentView";

    private static delegate* unmanaged<nint, nint, nint, void> press;
    private static bool isPressed;

    private MacListener() { }

    public override bool IsPointerInWindow => true;

    /// <summary>Null where there is no such view.</summary>
    public static MacListener? Connect()
    {
        if (!OperatingSystem.IsMacOS()) return null;
        delegate* unmanaged<nint, nint, nint, void> hearPress = &HearPress;
        press = (delegate* unmanaged<nint, nint, nint, void>)Cocoa.Redirect(View, "mouseDown:", (nint)hearPress);
        return press != null ? new() : null;
    }

    public override bool WasMissed(bool isPressSeen, bool isDown)
    {
        var wasMissed = isPressed && !isPressSeen && !isDown;
        isPressed = false;
        return wasMissed;
    }

    [UnmanagedCallersOnly]
    private static void HearPress(nint view, nint message, nint happening)
    {
        isPressed = true;
        press(view, message, happening);
    }
}
