using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The interface: everything that is shown, and what has to be drawn anew.</summary>
public static partial class Ui
{
    private const float NarrowestWide = 1200, leastRoomy = 880, usualWindow = 1440 * 900;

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

    /// <summary>What a picture of the whole window weighs; small things are as large in a small window as in a usual one.</summary>
    public static long WindowBytes => (long)(4 * Math.Max(Size.X * Size.Y, usualWindow) * PixelScale * PixelScale);

    /// <summary>Turned upright, or too narrow for columns, screens lay themselves out in one.</summary>
    public static bool IsUpright => Size.Y > Size.X || Size.X < NarrowestWide;

    /// <summary>Everything moves closer together. What is tall takes its height from what remains.</summary>
    public static bool IsLow => Size.Y < leastRoomy;

    /// <summary>The window has a new size or shape.</summary>
    public static event Action? Resized;

    internal static Element Desk { get; private set; } = null!;

    public static void Resize(float width, float height, float pixelScale = 1)
    {
        if (Size == new Vector2(width, height) && PixelScale == pixelScale) return;
        (Size, PixelScale) = (new(width, height), pixelScale);
        CloseList();
        Desk.Relayout();
        DamageAll();
        Resized?.Invoke();
    }

    /// <summary>Everything finds its place.</summary>
    public static void Layout()
    {
        for (var round = 0; round < 3 && !Desk.IsArranged; round++) Desk.Arrange(0, 0, Size.X, Size.Y);
    }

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

    /// <summary>How long a pixel is: boxes end on whole ones, so their contents may stand over by as much.</summary>
    internal static float Pixel => 1 / PixelScale;

    /// <summary>Onto the nearest whole pixel.</summary>
    internal static float Snap(float value) => MathF.Round(value * PixelScale, MidpointRounding.AwayFromZero) / PixelScale;
}
