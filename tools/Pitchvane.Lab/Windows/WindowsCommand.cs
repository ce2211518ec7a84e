namespace Pitchvane.Lab;

/// <summary>
/// Opens the test card in real windows, on screens as players have them, and does to them what players do: every pixel must be
/// drawn, and what is under the pointer must light up.
/// </summary>
public static class WindowsCommand
{
    private const int AtOnce = 3;

    private static readonly Desk[] usual =
    [
        new(1280, 720, 100), new(1366, 768, 100), new(1440, 900, 100), new(1536, 864, 100, IsByCard: true),
        new(1366, 768, 150, IsByCard: true), new(1920, 1080, 150),
    ];

    private static readonly Desk[] all =
    [
        .. from size in new[] { (1280, 720), (1366, 768), (1440, 900), (1536, 864), (1920, 1080), (3840, 2160) }
           from scaling in new[] { 100, 125, 150, 200 }
           from isByCard in new[] { false, true }
           from isManaged in new[] { true, false }
           select new Desk(size.Item1, size.Item2, scaling, isByCard, isManaged),
    ];

    public static int Run(Arguments arguments)
    {
        var troubles = 0;
        Parallel.ForEach(arguments.Has("all") ? all : usual, new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, desk =>
        {
            using var window = new CardWindow(desk);
            var trouble = window.Try();
            Console.WriteLine($"{desk}: {trouble ?? "right"}");
            if (trouble is null) return;
            Interlocked.Increment(ref troubles);
            if (arguments.Get("shots") is { } folder) File.WriteAllBytes(Path.Combine(folder, $"{desk}.png"), window.Picture());
        });
        return troubles == 0 ? 0 : 1;
    }
}

/// <summary>What a player has before him.</summary>
internal sealed record Desk(int Width, int Height, int Scaling, bool IsByCard = false, bool IsManaged = true)
{
    public override string ToString() =>
        $"{Width}x{Height} at {Scaling} % by {(IsByCard ? "card" : "processor")}{(IsManaged ? "" : " without a window manager")}";
}
