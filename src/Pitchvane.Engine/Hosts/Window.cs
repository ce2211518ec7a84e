using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The window as the game sees it. Without one, nothing happens here.</summary>
public static class Window
{
    /// <summary>Asked before the window closes; false keeps it open, to save first for instance.</summary>
    public static Func<bool>? MayClose { get; set; }

    /// <summary>The player logs out or the machine shuts down: there is little time left, and nobody to ask.</summary>
    public static Action MustClose { get; set; } = Close;

    public static bool IsFullScreen { get; set; }

    /// <summary>How large the window is on the screen, in the display's points; the interface may count in larger ones.</summary>
    public static Vector2 Size { get; internal set; }

    /// <summary>The same outside of full screen; on a screen too small for it, what was asked for.</summary>
    public static Vector2 FramedSize { get; internal set; }

    /// <summary>How large the screen is that the window stands on, in the same; zero without one.</summary>
    public static Vector2 Screen => MeasureScreen();

    /// <summary>Takes a while: only for those who ask.</summary>
    internal static Func<Vector2> MeasureScreen { get; set; } = () => default;

    internal static Vector2? WantedSize { get; set; }

    /// <summary>The program has been told to end.</summary>
    public static bool IsClosing { get; private set; }

    /// <summary>Ends the program after this frame, without asking.</summary>
    public static void Close() => IsClosing = true;

    /// <summary>The program has been started again in the same process.</summary>
    internal static void Open() => IsClosing = false;

    /// <summary>Makes the window another size. A full screen keeps its own.</summary>
    public static void Resize(Vector2 size) => WantedSize = size;

    internal static void AskToClose()
    {
        if (MayClose?.Invoke() != false) Close();
    }
}
