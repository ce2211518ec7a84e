using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>Finds what can be pressed, but not whole: cut by the window or its box, or with something else over it.</summary>
internal static class LostControls
{
    /// <summary>What stands out less than that over an edge hides nothing.</summary>
    private const float edge = 5;

    public static IEnumerable<(Control Control, string Trouble)> Find(Element foreground)
    {
        foreach (var control in Below(foreground))
            if (FindCutter(control) is { } around) yield return (control, $"is cut by its {around.GetType().Name}");
            else if (!IsScrolled(control) && Points(control).Any(x => IsCovered(control, x) && !HasScene(foreground, x)))
                yield return (control, "lies under something else");
    }

    /// <summary>A scene that takes the window is meant to hide what was there.</summary>
    private static bool IsCovered(Control control, Vector2 point)
    {
        var above = Ui.ControlAt(point);
        return !control.Contains(above)
            && !(above is not null and not ScrollArea && above.InWindow is var box && box.Width * box.Height > Ui.Size.X * Ui.Size.Y / 2);
    }

    /// <summary>It is over in a moment, or with any key.</summary>
    private static bool HasScene(Element element, Vector2 point) =>
        element is Ceremony { IsPlaying: true } && element.InWindow.Contains(point) || element.Children.Any(x => HasScene(x, point));

    private static IEnumerable<Control> Below(Element element)
    {
        if (!element.Visible || element.Alpha <= 0) return [];
        var below = element.Children.SelectMany(Below);
        return element is Control { Bounds.IsEmpty: false } control and not ScrollArea ? below.Prepend(control) : below;
    }

    /// <summary>What can be scrolled to isn't cut that way.</summary>
    private static Element? FindCutter(Control control)
    {
        var box = control.InWindow;
        for (var around = control.Parent; around is not null; around = around.Parent)
        {
            var room = around.InWindow;
            if (around is ScrollArea area)
                box = area.IsAcross ? box with { X = room.X, Width = 0 } : box with { Y = room.Y, Height = 0 };
            var isIn = box.X >= room.X - 1 && box.Right <= room.Right + 1 && box.Y >= room.Y - 1 && box.Bottom <= room.Bottom + 1;
            if (!isIn && (around.Clips || around == Ui.Root)) return around;
        }
        return null;
    }

    /// <summary>
    /// All of a button, and of anything else its words: something smaller may well lie on a card, and one man stand before another.
    /// </summary>
    private static IEnumerable<Vector2> Points(Control control) =>
        (control is Button ? [control.InWindow] : TightTexts.Below(control).Select(TightTexts.Stands)).SelectMany(box =>
        {
            var inside = box.Shrink(Math.Min(edge, Math.Min(box.Width, box.Height) / 3));
            return from x in new[] { inside.X, inside.Centre.X, inside.Right }
                   from y in new[] { inside.Y, inside.Centre.Y, inside.Bottom }
                   select new Vector2(x, y);
        });

    /// <summary>Out from under the head of a list, for instance.</summary>
    private static bool IsScrolled(Element element) =>
        element.Parent is { } parent && (parent is ScrollArea { Furthest: > 0 } || IsScrolled(parent));
}
