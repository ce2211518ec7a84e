using System.Numerics;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// Where the window stands and how large it is. There are three measures: pixels, the display's points, and the units in which
/// the system counts windows and the pointer, which are one or the other.
/// </summary>
internal static class WindowFrame
{
    private const int OpeningSize = 64;
    private const float LeastWidth = 640, LeastHeight = 400;

    /// <summary>The menu on top of a Mac's screen, in points: from 24 to 38 of them.</summary>
    private const float MacMenu = 32;

    /// <summary>Title bar and borders, in points.</summary>
    private static readonly Vector2 border = new(16, 48);

    private static Vector2 barShift, wished, granted;

    public static float PixelsPerUnit => OperatingSystem.IsMacOS() ? PixelsPerPoint : 1;

    private static float PixelsPerPoint => Math.Max(1, Raylib.GetWindowScaleDPI().X);

    private static float UnitsPerPoint => PixelsPerPoint / PixelsPerUnit;

    private static int Monitor => Raylib.GetCurrentMonitor();

    private static Vector2 MonitorSize => new(Raylib.GetMonitorWidth(Monitor), Raylib.GetMonitorHeight(Monitor));

    /// <summary>
    /// What the desktop's bars take of the screen. A Mac has one above and mostly one below, which shift the free room's middle only by
    /// what one is larger than the other.
    /// </summary>
    private static Vector2 Bars =>
        2 * (OperatingSystem.IsMacOS() ? new(Math.Abs(barShift.X), MacMenu - barShift.Y) : Vector2.Abs(barShift));

    private static Vector2 MonitorCentre => Raylib.GetMonitorPosition(Monitor) + MonitorSize / 2;

    /// <summary>Nothing is known of the screen before there is a window, so it opens small and hidden.</summary>
    public static void Open(string title, Vector2 size)
    {
        Raylib.SetConfigFlags(
            ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(OpeningSize, OpeningSize, title);
        if (OperatingSystem.IsLinux()) Raylib.SetWindowMonitor(0); // the main one, and not whichever stands furthest left
        for (var i = 0; i < 50 && OperatingSystem.IsLinux() && Monitor != 0; i++) Thread.Sleep(10); // a busy desktop moves it later
        barShift = MeasureBars();
        Raylib.SetWindowMinSize((int)LeastWidth, (int)LeastHeight);
        Window.MeasureScreen = () => MonitorSize / UnitsPerPoint;
        Place(size);
    }

    /// <summary>Shows the window and waits until it has its size, or the first screen would be laid out for another one.</summary>
    public static void Show()
    {
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        for (var i = 0; i < 50 && Raylib.GetRenderWidth() == OpeningSize; i++)
        {
            Thread.Sleep(10);
            Raylib.PollInputEvents();
        }
    }

    /// <summary>In the middle of the free room, and no larger than that.</summary>
    public static void Place(Vector2 size)
    {
        var (least, room) = (new Vector2(LeastWidth, LeastHeight), MonitorSize - Bars - border * UnitsPerPoint);
        var fitting = Vector2.Max(least, Vector2.Min(size * UnitsPerPoint, room));
        var corner = MonitorCentre + barShift - fitting / 2 + new Vector2(0, border.Y / 4) * UnitsPerPoint;
        Raylib.SetWindowSize((int)fitting.X, (int)fitting.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        granted = new Vector2((int)fitting.X, (int)fitting.Y) * PixelsPerUnit;
        Window.FramedSize = wished = size;
        Window.WantedSize = null;
    }

    /// <summary>Brings surface and interface to the window's size of this moment; true when the surface is a new one.</summary>
    public static bool Fit(WindowSurface surface)
    {
        // The library keeps a full screen above everything, also above the window that the player turns to.
        if (OperatingSystem.IsWindows()) Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        var pixels = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (Raylib.IsWindowMinimized() || pixels.X <= 0 || pixels.Y <= 0) return false;
        Window.Size = pixels / PixelsPerPoint;
        if (!Window.IsFullScreen) Window.FramedSize = pixels == granted ? wished : Window.Size;
        var isNew = surface.Fit((int)pixels.X, (int)pixels.Y);
        var scale = PixelsPerPoint * Enlargement(Window.Size);
        Ui.Resize(pixels.X / scale, pixels.Y / scale, scale);
        return isNew;
    }

    /// <summary>
    /// The library has put the new window into the middle of the free room, which tells how much the desktop's bars take. No bar
    /// takes half the screen: such a desktop doesn't know its room yet.
    /// </summary>
    private static Vector2 MeasureBars()
    {
        var shift = Raylib.GetWindowPosition() + new Vector2(OpeningSize / 2f) - MonitorCentre;
        return 4 * Math.Abs(shift.X) < MonitorSize.X && 4 * Math.Abs(shift.Y) < MonitorSize.Y ? shift : default;
    }

    /// <summary>
    /// In a large window everything grows, in small steps, before there is more empty paper. In one too small for a screen's
    /// least size everything shrinks.
    /// </summary>
    private static float Enlargement(Vector2 window)
    {
        var (longer, shorter) = (Math.Max(window.X, window.Y), Math.Min(window.X, window.Y));
        return shorter < 720 ? shorter / 720 : Math.Max(1, MathF.Floor(8 * Math.Min(longer / 1440, shorter / 900)) / 8);
    }
}
