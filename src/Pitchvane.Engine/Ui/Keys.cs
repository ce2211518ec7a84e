namespace Pitchvane.Engine;

/// <summary>What a key is good for, in the player's words, and each way to press it: one key, or several at once.</summary>
public sealed record KeyUse(Phrase Meaning, params Key[][] Ways);

/// <summary>
/// What the keys mean, wherever somebody asks for them. Fields, sliders and lists have their own, for writing and for moving in them.
/// </summary>
public static class Keys
{
    /// <summary>All that a player needs to know, in the order in which he does.</summary>
    public static readonly KeyUse[] All =
    [
        new("UI_KeyBack", [Key.Escape]),
        new("UI_KeyMain", [Key.Enter]),
        new("UI_KeyStop", [Key.Space]),
        new("FullScreen", OperatingSystem.IsMacOS() ? [[Key.LeftAlt, Key.Enter]] : [[Key.F11], [Key.LeftAlt, Key.Enter]]),
        new("UI_KeyWalk", [Key.Left, Key.Up, Key.Down, Key.Right]),
        new("UI_KeyNext", [Key.Tab]),
    ];

    /// <summary>A step back, out of a room or a question. Held down it is no more than that, or pages would come and go.</summary>
    public static bool IsBack => IsStruck(Key.Escape);

    /// <summary>Whoever has heard enough presses anywhere, or what he would press next.</summary>
    public static bool IsHurry =>
        Input.IsPressed(PointerButton.Left) || Input.IsPressed(Key.Enter) || Input.IsPressed(Key.NumberEnter) || Input.IsPressed(Key.Space);

    /// <summary>What goes on by itself, such as the days, stops.</summary>
    public static bool IsStop => Input.IsPressed(PointerButton.Left) || Input.IsPressed(Key.Space) || IsBack;

    /// <summary>He still has his finger on what he pressed last.</summary>
    public static bool IsPressHeld => Input.IsHeld(Key.Enter) || Input.IsHeld(Key.NumberEnter) || Input.IsHeld(Key.Space);

    /// <summary>A line is written.</summary>
    public static bool IsWritten => IsStruck(Key.Enter) || IsStruck(Key.NumberEnter);

    /// <summary>Nearer by one step, or further away: 1, -1 or 0.</summary>
    public static int Zoom => (Input.IsPressed(Key.Equal) ? 1 : 0) - (Input.IsPressed(Key.Minus) ? 1 : 0);

    /// <summary>Away with what has the focus.</summary>
    public static bool IsDelete(Key key) => key is Key.Delete;

    /// <summary>What the page is for, unless something else has the focus.</summary>
    internal static bool IsWayOn(Key key) => key is Key.Enter or Key.NumberEnter;

    /// <summary>What has the focus.</summary>
    internal static bool IsPress(Key key) => IsWayOn(key) || key is Key.Space;

    internal static bool IsFullScreen(Key key) =>
        key is Key.F11 || IsWayOn(key) && (Input.IsHeld(Key.LeftAlt) || Input.IsHeld(Key.RightAlt));

    private static bool IsStruck(Key key) => Input.IsPressed(key) && !Input.IsRepeated(key);
}
