using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// The game in a window. While nothing changes, nothing is drawn and the processor rests between two short looks at hands
/// and clock.
/// </summary>
public static class WindowHost
{
    private const int MinWidth = 720;
    private const int MinHeight = 720;

    /// <summary>Signals come on a thread of their own; the game hears of them between two frames.</summary>
    private static volatile bool isToldToEnd;

    /// <summary>Opens the window and stays until it is closed. Ends the program when this machine can't show one.</summary>
    /// <param name="start">Sets up the first scene, once the window stands.</param>
    public static void Run(string title, Action start, int width = 1440, int height = 900)
    {
        WindowLog.Listen();
        DisplayLoss.Prepare();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        Window.FramedSize = new(width, height);
        Raylib.SetWindowMinSize(MinWidth, MinHeight);
        Raylib.SetExitKey(KeyboardKey.Null);
        ShowIcon();
        Clipboard.Read = Raylib.GetClipboardText_;
        Clipboard.Write = Raylib.SetClipboardText;
        Audio.Open();
        using (var surface = WindowSurface.Open()) Live(surface, start);
        Audio.Close();
        Raylib.CloseWindow();
    }

    private static void Live(WindowSurface surface, Action start)
    {
        using var logOut = PosixSignalRegistration.Create(PosixSignal.SIGHUP, TellToEnd);
        using var shutDown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, TellToEnd);
        FitToWindow(surface);
        start();
        var watch = Stopwatch.StartNew();
        var last = watch.Elapsed;
        var isStale = false;
        while (!Window.IsClosing)
        {
            if (isToldToEnd) Window.MustClose();
            isToldToEnd = false;
            if (Window.IsFullScreen != Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.ToggleBorderlessWindowed();
            if (!Window.IsFullScreen) ResizeWindow();
            FitToWindow(surface);
            var now = watch.Elapsed;
            Frames.Run(Math.Min(0.1f, (float)(now - last).TotalSeconds));
            last = now;
            isStale |= WindowInput.WasCovered() || Ui.IsDamaged;
            if (isStale && !Raylib.IsWindowMinimized())
            {
                surface.Show();
                isStale = false;
            }
            Listen(watch, now + TimeSpan.FromSeconds(1.0 / Clock.TargetFrameRate));
        }
    }

    private static void TellToEnd(PosixSignalContext signal) => signal.Cancel = isToldToEnd = true;

    /// <summary>
    /// Rests until the next frame is due, but keeps an ear open: a tap on a touch pad may be over before the frame is.
    /// </summary>
    private static void Listen(Stopwatch watch, TimeSpan next)
    {
        do
        {
            var rest = Math.Min(5, (next - watch.Elapsed).TotalMilliseconds);
            if (rest >= 1) Thread.Sleep((int)rest);
            Raylib.PollInputEvents();
            WindowInput.Read();
            if (Raylib.WindowShouldClose()) Window.AskToClose();
        }
        while (watch.Elapsed < next - TimeSpan.FromMilliseconds(1));
    }

    private static void FitToWindow(WindowSurface surface)
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        var display = Math.Max(1, Raylib.GetWindowScaleDPI().X);
        var scale = display * Enlargement(width / display, height / display);
        if (width > 0 && height > 0 && surface.Fit(width, height)) Ui.Resize(width / scale, height / scale, scale);
        var monitor = Raylib.GetCurrentMonitor();
        Window.Size = new(width / display, height / display);
        if (!Window.IsFullScreen) Window.FramedSize = Window.Size;
        Window.Screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)) / UnitsPerPoint;
    }

    /// <summary>The system measures windows in pixels or in points, as it likes.</summary>
    private static float UnitsPerPoint => Raylib.GetScreenWidth() / Math.Max(1, Window.Size.X);

    /// <summary>In a large window everything grows, in small steps, before there is more empty paper.</summary>
    private static float Enlargement(float width, float height) =>
        Math.Max(1, MathF.Floor(8 * Math.Min(Math.Max(width, height) / 1440, Math.Min(width, height) / 900)) / 8);

    private static void ResizeWindow()
    {
        if (Window.WantedSize is not { } size) return;
        Window.WantedSize = null;
        var corner = Vector2.Max(default, (Window.Screen - size) / 2) * UnitsPerPoint;
        size *= UnitsPerPoint;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static void ShowIcon()
    {
        using var picture = Picture.Paint(128, 128, canvas => canvas.Draw(Picture.Load("art/logo/app-icon.svg"), new Rect(0, 0, 128, 128)));
        var icon = Raylib.LoadImageFromMemory(".png", picture.ToPng());
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }
}
