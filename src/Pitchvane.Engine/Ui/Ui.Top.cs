using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>What lies over all screens: an open list, a hint, something on its way from one place to another.</summary>
public static partial class Ui
{
    private const float HintAfter = 0.3f, StillThere = 20;

    private static readonly Vector2 nowhere = new(-1000);

    private static Element? openList, hint, hinted, ghost;
    private static Control? listOwner;
    private static float rested;

    /// <summary>What is being dragged.</summary>
    public static object? Dragging { get; private set; }

    /// <summary>Opens a list below a control, or above where there is more room. A press elsewhere or Escape closes it.</summary>
    public static void OpenList(Element list, Control owner)
    {
        CloseList();
        (openList, listOwner) = (list, owner);
        list.TrapsFocus = true;
        list.Theme ??= owner.Colours;
        var box = owner.InWindow;
        var (below, above) = (Size.Y - box.Bottom - 12, box.Y - 12);
        list.MinWidth = Math.Max(list.MinWidth, box.Width);
        list.MaxHeight = Math.Min(list.MaxHeight, Math.Max(below, above));
        Top.Add(list);
        var width = list.NaturalWidth;
        var height = list.HeightAt(width);
        var top = height <= below ? box.Bottom + 4 : box.Y - 4 - height;
        var edge = Math.Clamp(Math.Min(box.X, Size.X - box.Right), 0, 8);
        list.Place = new(Math.Max(edge, Math.Min(box.X, Size.X - width - edge)), top, default, default);
    }

    /// <summary>True when one was open.</summary>
    public static bool CloseList()
    {
        if (openList is not { } list) return false;
        var hadFocus = list.Contains(Focus);
        openList = null;
        list.Remove();
        if (hadFocus) Focus = listOwner;
        listOwner?.Repaint();
        return true;
    }

    public static bool IsListOpen(Control owner) => openList is not null && listOwner == owner;

    /// <summary>Takes something along with the pointer until the button is let go; a <see cref="DropZone"/> there gets it.</summary>
    public static void Drag(object what, Element picture)
    {
        Dragging = what;
        ghost = picture;
        picture.Alpha = 0.85f;
        Top.Add(picture);
        MoveGhost();
        DamageAll();
    }

    internal static void Drop()
    {
        if (Dragging is not { } what) return;
        StopDragging();
        var zone = Nearest<DropZone>(Desk.Hit(Input.Pointer));
        if (zone is { IsUsable: true } && zone.Takes(what)) zone.Take(what);
    }

    /// <summary>Whatever it was taken from may have gone, with its page for instance: then nobody gets it.</summary>
    private static void StopDragging()
    {
        if (Dragging is null) return;
        ghost?.Remove();
        (ghost, Dragging) = (null, null);
        DamageAll();
    }

    internal static void MoveGhost()
    {
        if (ghost is null) return;
        ghost.Place = new(Input.Pointer.X, Input.Pointer.Y, default, default, 0.5f, 0.5f);
    }

    private static void CloseListsOutside(Element? hit)
    {
        if (openList is { } list && !list.Contains(hit) && listOwner?.Contains(hit) != true) CloseList();
    }

    /// <summary>Nobody needs a tip about what he has just pressed; it would lie over what he wants to see now.</summary>
    private static bool StaysWherePressed()
    {
        if (Held is null && Vector2.Distance(Input.Pointer, pressedAt) > StillThere) pressedAt = nowhere;
        return pressedAt != nowhere;
    }

    private static void UpdateHint(float seconds)
    {
        var reached = ShowsFocus && Focus is { Tip.Length: > 0 } ? Focus : null;
        if (reached is null && Input.PointerMove == default && hint is null && rested > HintAfter) return;
        var element = reached ?? Desk.Hit(Input.Pointer);
        while (element is { Tip: null }) element = element.Parent;
        var isPressed = reached is null && StaysWherePressed();
        if (element != hinted || Held is not null || IsLocked || isPressed)
        {
            hint?.Remove();
            (hint, hinted, rested) = (null, isPressed ? null : element, isPressed ? float.MaxValue : 0);
            return;
        }
        rested += seconds;
        if (hint is not null || element?.Tip is not { Length: > 0 } tip || (rested < HintAfter && reached is null)) return;
        hint = new Hint(tip, element.InWindow);
        Top.Add(hint);
    }
}
