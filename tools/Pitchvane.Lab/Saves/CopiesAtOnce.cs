using System.Diagnostics;
using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>Copies of the game that open the same data folder in the same instant, as a doubled double click does.</summary>
public sealed class CopiesAtOnce(int count) : IDisposable
{
    private static readonly TimeSpan runUp = TimeSpan.FromMilliseconds(5);

    private readonly List<Process> copies = [.. Enumerable.Range(0, count).Select(_ => AnotherLab.Start("saves", "--copy", "yes"))];

    /// <summary>One of the copies: opens at each instant the folder that it is told, and keeps it until it hears of the next.</summary>
    public static int Run()
    {
        while (Console.ReadLine()?.Split(' ', 2) is [var instant, var folder])
        {
            SpinWait.SpinUntil(() => DateTime.UtcNow.Ticks >= long.Parse(instant, CultureInfo.InvariantCulture));
            Console.WriteLine(GameFolder.Open(folder));
        }
        return 0;
    }

    /// <summary>How many of them would play the careers there.</summary>
    public int Open(string folder)
    {
        var instant = DateTime.UtcNow + runUp;
        foreach (var copy in copies) copy.StandardInput.WriteLine($"{instant.Ticks} {folder}");
        return copies.ConvertAll(x => x.StandardOutput.ReadLine()).Count(x => x == bool.TrueString);
    }

    public void Dispose()
    {
        foreach (var copy in copies)
        {
            copy.StandardInput.Close();
            copy.WaitForExit();
            copy.Dispose();
        }
    }
}
