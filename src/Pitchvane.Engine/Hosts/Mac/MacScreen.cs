using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// A Mac's own full screen, to which a green button on the window leads, too. The window library's one would lie behind menu and dock.
/// </summary>
internal static class MacScreen
{
    private const int FullScreen = 1 << 14;

    /// <summary>How long a window opens, or is on its way there or back, and hears nothing else, in milliseconds.</summary>
    private const int Passage = 1000;

    private static long arrival = Environment.TickCount64 + Passage;
    private static bool shouldBeFull;

    /// <summary>
    /// Does what the game wants, unless the player has just done it himself, or the Mac didn't want to. False while the window is on its
    /// way.
    /// </summary>
    public static unsafe bool Follow()
    {
        if (Environment.TickCount64 < arrival) return false;
        var window = (nint)Raylib.GetWindowHandle();
        var isFull = (Cocoa.Send(window, "styleMask") & FullScreen) != 0;
        if (isFull != shouldBeFull) Window.IsFullScreen = isFull;
        shouldBeFull = Window.IsFullScreen;
        if (isFull == shouldBeFull) return true;
        Cocoa.Send(window, "toggleFullScreen:");
        arrival = Environment.TickCount64 + Passage;
        return false;
    }
}
