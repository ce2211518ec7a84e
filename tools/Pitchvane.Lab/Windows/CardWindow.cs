using System.Diagnostics;
using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>The test card in a real window, and what can happen to one.</summary>
internal sealed class CardWindow : IDisposable
{
    /// <summary>Around the middle of a spot, in pixels: the spot and the pointer on it.</summary>
    private const int SpotReach = 56;

    private readonly VirtualScreen screen;
    private readonly bool isManaged;
    private readonly Process program;
    private string window = "";
    private Vector2 pointer;

    public CardWindow(Desk desk)
    {
        isManaged = desk.IsManaged;
        screen = new(desk.Width, desk.Height, desk.Scaling, isManaged);
        program = screen.Start("env", $"PITCHVANE_DRAW={(desk.IsByCard ? "card" : "")}",
            "dotnet", typeof(CardWindow).Assembly.Location, "window", "test-card");
    }

    public byte[] Picture() => screen.Look().ToPng();

    public void Dispose() => screen.Dispose();

    /// <summary>What went wrong first, or null.</summary>
    public string? Try()
    {
        if (!VirtualScreen.WaitFor(() => (window = screen.Do("search", "--onlyvisible", "--name", "test-card")).Length > 0))
        {
            program.Kill();
            return $"no window opened: {program.StandardError.ReadToEnd()}";
        }
        (string Moment, Func<bool> Act, bool NeedsManager)[] moments =
        [
            ("opened", () => true, false),
            ("made smaller", () => Resizes(() => screen.Do("windowsize", window, "700", "500")), false),
            ("maximised", () => Resizes(DoubleClickTitle), true),
            ("no longer maximised", () => Resizes(DoubleClickTitle), true),
            ("on the whole screen", () => Resizes(() => screen.Do("key", "F11")), false),
            ("in a window again", () => Resizes(() => screen.Do("key", "F11")), false),
            ("minimised and back", MinimisesAndComesBack, true),
            ("left alone for a while", Rests, false),
        ];
        foreach (var (moment, act, needsManager) in moments)
            if ((isManaged || !needsManager) && (act() ? FindTrouble() : "nothing happens") is { } trouble) return $"{moment}, {trouble}";
        return null;
    }

    private bool Resizes(Action act)
    {
        var before = screen.Find(window);
        act();
        return VirtualScreen.WaitFor(() => screen.Find(window) != before);
    }

    private void DoubleClickTitle()
    {
        var inside = screen.Find(window);
        screen.PointTo(new(inside.Centre.X, inside.Y - 8));
        screen.Do("click", "--repeat", "2", "--delay", "50", "1");
    }

    private bool MinimisesAndComesBack()
    {
        screen.Do("windowminimize", "--sync", window);
        var isGone = Shows(Color.Black);
        screen.Do("windowactivate", "--sync", window);
        return isGone;
    }

    /// <summary>By then a game in which nothing moves looks less often, and still hears a quick tap.</summary>
    private bool Rests()
    {
        Thread.Sleep(1500);
        screen.Do("click", "1");
        return Shows(TestCard.Lit);
    }

    /// <summary>Right above the pointer, which hides what is below it.</summary>
    private bool Shows(Color color) => VirtualScreen.WaitFor(() => screen.ColorAt(pointer - new Vector2(0, 5)) == color);

    /// <summary>Where it comes to rest; windows are moved and resized in several steps.</summary>
    private Rect Settle()
    {
        for (var last = screen.Find(window); ; last = screen.Find(window))
        {
            Thread.Sleep(200);
            if (screen.Find(window) == last) return last;
        }
    }

    private string? FindTrouble()
    {
        var inside = Settle();
        if (inside.Intersect(new(0, 0, screen.Width, screen.Height)) != inside) return $"it lies outside of the screen: {inside}";
        screen.PointTo(new(inside.X, inside.Y));
        var spots = TestCard.Spots((int)inside.Width, (int)inside.Height).ToArray();
        foreach (var spot in spots)
        {
            pointer = new Vector2(inside.X, inside.Y) + spot;
            if (!Shows(TestCard.Calm)) return $"no spot is drawn at {spot:0}";
            screen.PointTo(pointer);
            if (!Shows(TestCard.Lit)) return $"the spot at {spot:0} doesn't feel the pointer";
            screen.Do("click", "1");
            if (!Shows(TestCard.Clicked)) return $"the spot at {spot:0} doesn't feel a quick tap";
        }
        string? wrong = null;
        return VirtualScreen.WaitFor(() => (wrong = FindWrongPixel(inside, spots)) is null) ? null : wrong;
    }

    private string? FindWrongPixel(Rect inside, Vector2[] spots)
    {
        using var picture = screen.Look();
        var pixels = picture.ToPixels();
        var (width, height) = ((int)inside.Width, (int)inside.Height);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var i = 4 * (((int)inside.Y + y) * screen.Width + (int)inside.X + x);
                if (Color.Bytes(pixels[i + 2], pixels[i + 1], pixels[i]) == TestCard.At(x, y, width, height)) continue;
                if (Array.Exists(spots, spot => Math.Max(Math.Abs(spot.X - x), Math.Abs(spot.Y - y)) < SpotReach)) continue;
                return $"the pixel at {x}, {y} is wrong";
            }
        return null;
    }
}
