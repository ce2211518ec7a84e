using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The interface: everything that is shown, and what has to be drawn anew.</summary>
public static partial class Ui
{
    private static Rect damage;

    static Ui()
    {
        Reset();
        Texts.Changed += () => ChangeLanguage(Desk);
    }

    /// <summary>What the game puts its screens into.</summary>
    public static Element Root { get; private set; } = null!;

    /// <summary>Over all screens: open lists, hints, what is being dragged.</summary>
    public static Element Top { get; private set; } = null!;

    /// <summary>In points.</summary>
    public static Vector2 Size { get; private set; }

    /// <summary>Pixels per point.</summary>
    public static float PixelScale { get; private set; }

    /// <summary>Turned upright, screens lay themselves out in one column.</summary>
    public static bool IsUpright => Size.Y > Size.X;

    /// <summary>The window has a new size or shape.</summary>
    public static event Action? Resized;

    /// <summary>Something waits to be drawn.</summary>
    public static bool IsDamaged => !damage.IsEmpty;

    internal static Element Desk { get; private set; } = null!;

    internal static bool IsAllDamaged { get; private set; }

    public static void Resize(float width, float height, float pixelScale = 1)
    {
        if (Size == new Vector2(width, height) && PixelScale == pixelScale) return;
        (Size, PixelScale) = (new(width, height), pixelScale);
        Desk.Relayout();
        DamageAll();
        Resized?.Invoke();
    }

    /// <summary>Everything finds its place.</summary>
    public static void Layout()
    {
        for (var round = 0; round < 3 && !Desk.IsArranged; round++) Desk.Arrange(0, 0, Size.X, Size.Y);
    }

    /// <summary>Draws what changed since the last time and says which part of the window that was.</summary>
    public static Rect Draw(Canvas canvas)
    {
        Layout();
        var box = damage.Intersect(new(0, 0, Size.X, Size.Y));
        (damage, IsAllDamaged) = (default, false);
        if (box.IsEmpty) return box;
        canvas.Save();
        canvas.Clip(box);
        canvas.Clear(Palette.Paper);
        Desk.Draw(canvas, box);
        canvas.Restore();
        return box;
    }

    public static void DamageAll() => (damage, IsAllDamaged) = (new(0, 0, Size.X, Size.Y), true);

    /// <summary>Empties the screen, for a fresh start in the same process.</summary>
    public static void Reset()
    {
        Desk?.SetPresent(false);
        Root = new Layers();
        Top = new Layers();
        Desk = new Layers { Root, Top };
        Desk.SetPresent(true);
        Resized = null;
        Size = default;
        ResetInput();
        Resize(1440, 900);
    }

    private static void ChangeLanguage(Element element)
    {
        element.LanguageChanged();
        foreach (var child in element.Children) ChangeLanguage(child);
    }

    internal static void Damage(Rect box)
    {
        if (box.IsEmpty) return;
        var (left, top) = (MathF.Floor(box.X * PixelScale), MathF.Floor(box.Y * PixelScale));
        var (right, bottom) = (MathF.Ceiling(box.Right * PixelScale), MathF.Ceiling(box.Bottom * PixelScale));
        damage = damage.Union(new(left / PixelScale, top / PixelScale, (right - left) / PixelScale, (bottom - top) / PixelScale));
    }

    /// <summary>Onto the nearest whole pixel.</summary>
    internal static float Snap(float value) => MathF.Round(value * PixelScale, MidpointRounding.AwayFromZero) / PixelScale;
}
