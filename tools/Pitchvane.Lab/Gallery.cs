namespace Pitchvane.Lab;

/// <summary>A window that the game has to fit, and how its pictures are told apart.</summary>
internal sealed record WindowSize(string Suffix, float Width, float Height, float Scale = 1)
{
    public static readonly WindowSize[] Usual =
        [new("", 1440, 900), new("-small", 1280, 672), new("-sharp", 1440, 900, 2), new("-upright", 720, 1280), new("-narrow", 900, 720)];

    /// <summary>What the bars of a desk and of the window leave of screens that many have, and the lowest window of all.</summary>
    public static readonly WindowSize[] Desks =
        [new("-1440", 1426, 852), new("-1536", 1536, 824), new("-1366", 1366, 705), new("-lowest", 1280, 640)];

    /// <summary>From "1440x900"; null when it is written otherwise.</summary>
    public static WindowSize? Read(string text, float scale = 1) =>
        text.Split('x') is [var width, var height] && float.TryParse(width, out var x) && float.TryParse(height, out var y)
            ? new("", x, y, scale)
            : null;
}

/// <summary>Shows the screens of the game without a window.</summary>
internal static class Gallery
{
    /// <summary>
    /// Opens a screen as if the program had just begun, and then pulls its window from one size to the next. False when anything
    /// went wrong on the way.
    /// </summary>
    public static bool Show(string name, IEnumerable<WindowSize> sizes, Action<WindowSize, HeadlessHost> look)
    {
        var errors = 0;
        Log.Written += Note;
        using var data = new OwnData();
        Stage.Reset();
        Ui.Reset();
        DataManager.ResetDataForRestart();
        Platform.Backend.LogOut();
        Rng.Seed(1);
        Languages.Choose(Texts.Code);
        try
        {
            var isOpen = false;
            foreach (var size in sizes)
            {
                using var host = new HeadlessHost(size.Width, size.Height, size.Scale);
                if (!isOpen) isOpen = Exhibits.Show(name);
                host.Tick(1);
                look(size, host);
            }
        }
        catch (Exception e) // the next screen may be well
        {
            Log.Error($"{e}");
        }
        Log.Written -= Note;
        if (errors > 0) Console.Error.WriteLine($"{name} went wrong");
        return errors == 0;

        void Note(LogLevel level, string text) => errors += level == LogLevel.Error ? 1 : 0;
    }
}
