using System.Buffers.Binary;
using System.Diagnostics;
using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>
/// A screen in memory, with a real desktop and a real mouse: programs open windows there, and every pixel of it can be looked at.
/// </summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane-screen-").FullName;
    private readonly List<Process> running = [];
    private readonly FileStream pixels;
    private readonly int firstPixel, lineLength;

    /// <param name="scaling">In per cent, what the player chose for his desktop.</param>
    /// <param name="isManaged">Somebody gives windows their title bars, and may change their size.</param>
    public VirtualScreen(int width, int height, int scaling = 100, bool isManaged = true)
    {
        (Width, Height) = (width, height);
        var screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-fbdir", folder, "-noreset");
        Display = $":{screen.StandardOutput.ReadLine()}";
        pixels = new(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite, bufferSize: 0);
        var header = new byte[80];
        pixels.ReadExactly(header);
        firstPixel = HeaderNumber(0) + 12 * HeaderNumber(19);
        lineLength = HeaderNumber(12);
        Ask("xrdb", $"Xft.dpi: {96 * scaling / 100}\n", "-nocpp", "-merge", "-");
        if (!isManaged) return;
        Start("openbox");
        WaitFor(() => Ask("xprop", "", "-root", "_NET_SUPPORTING_WM_CHECK").Contains("window id"));

        int HeaderNumber(int index) => BinaryPrimitives.ReadInt32BigEndian(header.AsSpan(4 * index));
    }

    /// <summary>By which programs find it.</summary>
    public string Display { get; }

    public int Width { get; }

    public int Height { get; }

    public void Dispose()
    {
        running.Reverse();
        foreach (var process in running)
        {
            if (!process.HasExited) process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
        pixels.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>False when it doesn't come true in ten seconds.</summary>
    public static bool WaitFor(Func<bool> condition)
    {
        for (var start = Stopwatch.GetTimestamp(); !condition(); Thread.Sleep(20))
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > 10) return false;
        return true;
    }

    /// <summary>It lives as long as the screen does.</summary>
    public Process Start(string program, params string[] arguments)
    {
        var process = Process.Start(Describe(program, arguments))!;
        running.Add(process);
        return process;
    }

    /// <summary>Mouse, keys and windows by the words of xdotool.</summary>
    public string Do(params string[] words) => Ask("xdotool", "", words).Trim();

    public void PointTo(Vector2 pixel) => Do("mousemove", $"{pixel.X:0}", $"{pixel.Y:0}");

    /// <summary>A window's inside, in pixels of the screen.</summary>
    public Rect Find(string window)
    {
        var lines = Ask("xwininfo", "", "-id", window).Split('\n', StringSplitOptions.TrimEntries);
        return new(Number("Absolute upper-left X:"), Number("Absolute upper-left Y:"), Number("Width:"), Number("Height:"));

        int Number(string name) => int.Parse(lines.First(x => x.StartsWith(name))[name.Length..]);
    }

    public Color ColorAt(Vector2 pixel)
    {
        var color = new byte[4];
        pixels.Position = firstPixel + (long)pixel.Y * lineLength + 4 * (long)pixel.X;
        pixels.ReadExactly(color);
        return Color.Bytes(color[2], color[1], color[0]);
    }

    public Bitmap Look()
    {
        var all = new byte[lineLength * Height];
        pixels.Position = firstPixel;
        pixels.ReadExactly(all);
        return Bitmap.FromPixels(all, Width, Height);
    }

    private string Ask(string program, string input, params string[] arguments)
    {
        using var process = Process.Start(Describe(program, arguments))!;
        process.StandardInput.Write(input);
        process.StandardInput.Close();
        var answer = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return answer;
    }

    private ProcessStartInfo Describe(string program, string[] arguments) => new(program, arguments)
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
        RedirectStandardError = true,
        Environment = { ["DISPLAY"] = Display },
    };
}
