using System.Numerics;

namespace Pitchvane.Game;

/// <summary>How the window stands, and which sizes the screen has room for.</summary>
public static class WindowShape
{
    /// <summary>Left for title bar and task bar.</summary>
    private const float Frame = 80;

    private static readonly Vector2[] sizes =
        [new(1280, 720), new(1440, 900), new(1600, 900), new(1920, 1080), new(2560, 1440), new(3840, 2160)];

    /// <summary>The smallest always, whatever the screen says of itself.</summary>
    public static List<Vector2> Sizes(bool upright, Vector2 screen)
    {
        var fitting = new List<Vector2>();
        foreach (var size in sizes)
        {
            var turned = upright ? new Vector2(size.Y, Math.Max(size.Y + 1, Math.Min(size.X, screen.Y - Frame))) : size;
            if (fitting.Count == 0 || turned.X <= screen.X && turned.Y <= screen.Y && !fitting.Contains(turned)) fitting.Add(turned);
        }
        return fitting;
    }

    /// <summary>Turns the window when it stands the other way.</summary>
    public static void Turn(bool upright)
    {
        if (Ui.IsUpright == upright) return;
        var sizes = Sizes(upright, Window.Screen);
        Window.Resize(sizes[Math.Min(upright ? 0 : 1, sizes.Count - 1)]);
    }
}
