using System.Numerics;
using System.Text;

namespace Pitchvane.Engine;

public enum PointerButton { Left, Right, Middle }

/// <summary>
/// What hands and keyboard did since the last frame, as it came, whether the interface is locked or not.
/// </summary>
public static class Input
{
    private static readonly HashSet<Key> pressed = [], repeated = [], held = [];
    private static readonly StringBuilder typed = new();
    private static int buttonsPressed, buttonsHeld;

    /// <summary>In points, from the window's upper left corner.</summary>
    public static Vector2 Pointer { get; private set; }

    public static Vector2 PointerMove { get; private set; }

    /// <summary>Notches since the last frame; upwards is positive.</summary>
    public static Vector2 Wheel { get; private set; }

    /// <summary>Letters that were typed or that an input method put together.</summary>
    public static string Typed => typed.Length == 0 ? "" : typed.ToString();

    public static bool Shift => IsHeld(Key.LeftShift) || IsHeld(Key.RightShift);

    /// <summary>The key for shortcuts: Control, or Command on a Mac.</summary>
    public static bool Command =>
        IsHeld(Key.LeftControl) || IsHeld(Key.RightControl) || IsHeld(Key.LeftSuper) || IsHeld(Key.RightSuper);

    internal static IReadOnlyCollection<Key> KeysPressed => pressed;

    /// <summary>Any key or button went down.</summary>
    public static bool IsAnythingPressed => buttonsPressed != 0 || pressed.Count > 0;

    internal static bool IsAnythingDone => IsAnythingPressed || typed.Length > 0 || PointerMove != default || Wheel != default;

    public static bool IsHeld(Key key) => held.Contains(key);

    /// <summary>Went down, or repeats because it is held.</summary>
    public static bool IsPressed(Key key) => pressed.Contains(key);

    /// <summary>It went down before, and is still held.</summary>
    internal static bool IsRepeated(Key key) => repeated.Contains(key);

    public static bool IsHeld(PointerButton button) => (buttonsHeld >> (int)button & 1) != 0;

    public static bool IsPressed(PointerButton button) => (buttonsPressed >> (int)button & 1) != 0;

    /// <summary>Whoever asks next in this frame finds nothing pressed, turned or typed.</summary>
    public static void Clear()
    {
        pressed.Clear();
        repeated.Clear();
        typed.Clear();
        buttonsPressed = 0;
        PointerMove = Wheel = default;
    }

    internal static void MoveTo(Vector2 point)
    {
        PointerMove += point - Pointer;
        Pointer = point;
    }

    internal static void Set(PointerButton button, bool isDown)
    {
        var bit = 1 << (int)button;
        if (isDown == ((buttonsHeld & bit) != 0)) return;
        buttonsHeld ^= bit;
        if (isDown) buttonsPressed |= bit;
    }

    internal static void Set(Key key, bool isDown)
    {
        if (isDown) pressed.Add(key);
        if (!isDown) held.Remove(key);
        else if (!held.Add(key)) repeated.Add(key);
    }

    internal static void Turn(Vector2 notches) => Wheel += notches;

    internal static void Type(string letters) => typed.Append(letters);

    internal static void Reset()
    {
        Clear();
        held.Clear();
        buttonsHeld = 0;
        Pointer = new(-1, -1);
        PointerMove = default;
    }
}
