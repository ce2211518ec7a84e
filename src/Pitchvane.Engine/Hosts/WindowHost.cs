using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>
/// The game in a window. While nothing changes, nothing is drawn, and the processor rests until somebody presses something or it is
/// time for a short look at the clock.
/// </summary>
public static class WindowHost
{
    /// <summary>Drivers lose the first picture in a new size.</summary>
    private const int NewSizePictures = 3;

    /// <summary>For a game in which nothing has been drawn, and nothing worked at, for a second.</summary>
    private const int StillFrameRate = 20, FrameRateLeftAlone = 10;

    private static readonly TimeSpan longestIdleFrame = TimeSpan.FromMilliseconds(2), untilStill = TimeSpan.FromSeconds(1),
        patienceWithOthers = TimeSpan.FromSeconds(2);

    /// <summary>Signals come on a thread of their own; the game hears of them between two frames.</summary>
    private static volatile bool isToldToEnd, isEnding;

    private static LinuxScreen? desktop;

    /// <summary>
    /// One frame more, for a desktop that keeps the game waiting. Null within a frame, and for good after one that broke down.
    /// </summary>
    internal static Action? GoOn { get; private set; }

    /// <summary>Opens the window and stays until it is closed. Ends the program when this machine can't show one.</summary>
    /// <param name="start">Sets up the first scene, once the window stands.</param>
    /// <param name="size">In points, as far as the screen has room for it; null for the usual one.</param>
    public static void Run(string title, Action start, Vector2? size = null)
    {
        WindowLog.Listen();
        DisplayLoss.Prepare();
        MacLogOut.Prepare();
        NativeHeap.GiveLargePicturesBack();
        WindowFrame.Open(title, size ?? new(1440, 900));
        Raylib.SetExitKey(KeyboardKey.Null);
        ShowIcon();
        WindowFrame.Show();
        Clipboard.Read = OperatingSystem.IsLinux() ? AskForClipboard : Raylib.GetClipboardText_;
        Clipboard.Write = Raylib.SetClipboardText;
        Audio.Open();
        using (var surface = WindowSurface.Open()) Live(surface, start);
        Audio.Close();
        // A Linux display clears up by itself; the library would first wait for an input method, which may have ended before.
        if (!OperatingSystem.IsLinux()) Raylib.CloseWindow();
    }

    private static void Live(WindowSurface surface, Action start)
    {
        using var logOut = PosixSignalRegistration.Create(PosixSignal.SIGHUP, TellToEnd);
        using var shutDown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, TellToEnd);
        using var breakOff = PosixSignalRegistration.Create(PosixSignal.SIGINT, TellToEnd);
        WindowFrame.Fit(surface);
        for (var i = 0; i < NewSizePictures; i++) // black as the window still is, so that nobody sees what the drivers make of them
        {
            Raylib.ClearBackground(new(0, 0, 0, 255));
            Raylib.SwapScreenBuffer();
        }
        start();
        var watch = Stopwatch.StartNew();
        var last = watch.Elapsed;
        var picturesDue = NewSizePictures;
        var stillFrom = last;
        desktop = LinuxScreen.Find();
        while (!Window.IsClosing)
        {
            AwaitReturn();
            Step();
            var frameRate = last < stillFrom ? Clock.TargetFrameRate : Ui.IsLeftAlone ? FrameRateLeftAlone : StillFrameRate;
            Listen(watch, last + TimeSpan.FromSeconds(1.0 / frameRate));
        }

        void Step()
        {
            GoOn = null;
            if (isToldToEnd) Window.MustClose();
            isToldToEnd = false;
            if (Fill() && !Window.IsFullScreen && Window.WantedSize is { } size) WindowFrame.Place(size);
            if (WindowFrame.Fit(surface)) picturesDue = NewSizePictures;
            var now = watch.Elapsed;
            Frames.Run(Math.Min(0.1f, (float)(now - last).TotalSeconds));
            last = now;
            if (WindowInput.WasCovered() || Ui.IsDamaged) picturesDue = Math.Max(picturesDue, 1);
            if (picturesDue > 0 && !Raylib.IsWindowMinimized())
            {
                surface.Show();
                picturesDue--;
                stillFrom = now + untilStill;
            }
            if (watch.Elapsed - now > longestIdleFrame) stillFrom = now + untilStill;
            GoOn = Step;
        }
    }

    /// <summary>Goes to full screen or back, as wanted. False while the window is on its way and can't be placed.</summary>
    private static bool Fill()
    {
        if (OperatingSystem.IsMacOS()) return MacScreen.Follow();
        if (desktop is not null) return desktop.Follow();
        if (Window.IsFullScreen != Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.ToggleBorderlessWindowed();
        return true;
    }

    private static void TellToEnd(PosixSignalContext signal) => signal.Cancel = isToldToEnd = isEnding = true;

    /// <summary>While it is minimised the game stands still. Whoever closes it from the desktop's bar may be asked first.</summary>
    private static void AwaitReturn()
    {
        while (Raylib.IsWindowMinimized() && !isEnding && !Window.IsClosing)
        {
            WindowInput.Await(1000 / StillFrameRate);
            Raylib.PollInputEvents();
            WindowInput.Read();
            Input.Clear(); // whatever was pressed meanwhile was meant for others
            if (!Raylib.WindowShouldClose()) continue;
            Window.AskToClose();
            if (Window.IsClosing) return;
            Raylib.RestoreWindow();
            Raylib.SetWindowFocused();
        }
    }

    /// <summary>
    /// Rests until the next frame is due or somebody presses something: a tap on a touch pad may be over before the frame is.
    /// </summary>
    private static void Listen(Stopwatch watch, TimeSpan next)
    {
        do
        {
            if ((next - watch.Elapsed).TotalMilliseconds is >= 1 and var rest) WindowInput.Await((int)rest);
            Raylib.PollInputEvents();
            WindowInput.Read();
            if (Raylib.WindowShouldClose()) Window.AskToClose();
        }
        while (watch.Elapsed < next - TimeSpan.FromMilliseconds(1) && !Input.IsAnythingPressed);
    }

    /// <summary>On Linux the program in which something was copied has to hand it over, and may be stuck.</summary>
    private static string AskForClipboard()
    {
        var answer = Task.Run(Raylib.GetClipboardText_);
        return answer.Wait(patienceWithOthers) ? answer.Result : "";
    }

    private static void ShowIcon()
    {
        using var picture = Picture.Paint(128, 128, canvas => canvas.Draw(Picture.Load("art/logo/app-icon.svg"), new Rect(0, 0, 128, 128)));
        var icon = Raylib.LoadImageFromMemory(".png", picture.ToPng());
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }
}
