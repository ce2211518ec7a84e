namespace Pitchvane.Engine;

/// <summary>Screens that can be shown on their own, each on a world made ready for it.</summary>
public static class Exhibits
{
    private static readonly SortedDictionary<string, Action> all = new(StringComparer.Ordinal);

    public static IReadOnlyCollection<string> Names => all.Keys;

    /// <summary>The action makes the world and puts the screen into <see cref="Ui.Root"/>.</summary>
    public static void Define(string name, Action show) => all[name] = show;

    public static void Define(string name, Func<Element> screen) => Define(name, () => Put(screen));

    /// <summary>Into the window, and made anew for each size of it, as the screens of a game are.</summary>
    public static void Put(Func<Element> screen)
    {
        var shown = screen();
        Ui.Root.Clear(); // of whatever was opened to fill it
        Ui.Root.Add(shown);
        Ui.Resized += () =>
        {
            shown.Remove();
            Ui.Root.Add(shown = screen());
        };
    }

    /// <summary>False when there is none of this name.</summary>
    public static bool Show(string name)
    {
        if (!all.TryGetValue(name, out var show)) return false;
        show();
        return true;
    }
}
