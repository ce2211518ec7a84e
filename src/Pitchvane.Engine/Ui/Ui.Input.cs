using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>Who gets what hands and keyboard do.</summary>
public static partial class Ui
{
    /// <summary>Whoever presses twice in so many seconds, and hardly moves, does it by habit.</summary>
    private const float TwicePressed = 0.3f, HardlyMoved = 4;

    private const float untilLeftAlone = 30;

    private static readonly List<Component> lockHolders = [];
    private static Vector2 pressedAt;
    private static (string What, Vector2 At, double Time) lastPress;
    private static float stillFor;

    /// <summary>Someone holds a lock: the interface answers to nobody, while <see cref="Input"/> still tells what happens.</summary>
    public static bool IsLocked => LockHolders.Count > 0;

    /// <summary>A lock ends with whoever took it: nobody who was switched off or destroyed holds one.</summary>
    public static IReadOnlyList<Component> LockHolders
    {
        get
        {
            lockHolders.RemoveAll(static x => !x.IsEnabled);
            return lockHolders;
        }
    }

    /// <summary>A control is about to do what it is there for, by mouse or keyboard.</summary>
    public static event Action<Control>? Clicked;

    /// <summary>Nobody has pressed or moved anything for so long that what only looks alive may rest.</summary>
    public static bool IsLeftAlone => stillFor >= untilLeftAlone;

    public static Control? Hovered { get; private set; }

    /// <summary>What the pointer went down on.</summary>
    public static Control? Held { get; private set; }

    public static void Lock(Component holder)
    {
        if (!IsLocked) LetGo();
        if (!lockHolders.Contains(holder)) lockHolders.Add(holder);
    }

    public static void Unlock(Component holder) => lockHolders.Remove(holder);

    /// <summary>What a press at this point of the window would reach.</summary>
    public static Control? ControlAt(Vector2 point) => Nearest<Control>(Desk.Hit(point));

    /// <summary>One frame: hands, keys, and what moves by itself.</summary>
    public static void Update(float seconds)
    {
        Layout();
        stillFor = Input.IsAnythingDone ? 0 : stillFor + seconds;
        if (!IsLocked)
        {
            UpdatePointer();
            UpdateKeys();
        }
        if (Held is null) StopDragging();
        Lapse.Update(seconds);
        UpdateHint(seconds);
    }

    private static void Click(Control control)
    {
        Clicked?.Invoke(control);
        Guard(control, static x => x.Clicked());
    }

    internal static void Leaving(Element element)
    {
        if (element.Contains(Hovered)) Hovered = null;
        if (element.Contains(Held)) Held = null;
        if (element.Contains(Focus)) TakeFocus(ref remade, element.Parent);
    }

    private static void ResetInput()
    {
        lockHolders.Clear();
        Clicked = null;
        (Hovered, Held, Focus, remade, covered, stillFor) = (null, null, null, null, null, 0);
        (pressedAt, lastPress) = (nowhere, ("", nowhere, 0));
        (openList, listOwner, hint, hinted, ghost, notice, Dragging) = (null, null, null, null, null, null, null);
        Input.Reset();
        Lapse.Reset();
    }

    private static void UpdatePointer()
    {
        var hit = Desk.Hit(Input.Pointer);
        Hover(Nearest<Control>(hit));
        if (Input.Wheel != default) TurnWheel(hit);
        if (Input.IsPressed(PointerButton.Left)) Press(hit);
        HandOverDrag();
        if (Held is not { } held) return;
        if (Input.PointerMove != default && held.IsActive) Guard(held, static x => x.Dragged(x.ToLocal(Input.Pointer)));
        if (Input.IsHeld(PointerButton.Left)) return;
        Held = null;
        held.Repaint();
        Guard(held, static x => x.PointerUp(x.ToLocal(Input.Pointer)));
        if (Dragging is not null) Drop();
        else if (held == Hovered && held.IsActive) Click(held);
    }

    private static void TurnWheel(Element? hit)
    {
        CloseListsOutside(hit);
        Nearest<ScrollArea>(hit)?.TurnWheel(Input.Wheel);
    }

    private static void Press(Element? hit)
    {
        ShowsFocus = false;
        CloseListsOutside(hit);
        var control = Nearest<Control>(hit);
        if (IsByHabit(control)) return;
        Focus = control is { IsActive: true, TakesFocus: true } ? control : null;
        if (control is not { IsActive: true }) return;
        Held = control;
        pressedAt = Input.Pointer;
        control.Repaint();
        Guard(control, static x => x.PointerDown(x.ToLocal(Input.Pointer)));
    }

    /// <summary>The second of two quick presses isn't meant for a main button that the first one has brought there.</summary>
    private static bool IsByHabit(Control? control)
    {
        var (before, what) = (lastPress, control is null ? "" : NameOf(control));
        lastPress = (what, Input.Pointer, Clock.UnscaledTime);
        return control is Button { Style: ButtonStyle.Main } && what != before.What
            && Clock.UnscaledTime - before.Time < TwicePressed && Vector2.Distance(Input.Pointer, before.At) < HardlyMoved;
    }

    /// <summary>Pressed and moved on: the scroll area around the control takes over, and nothing is clicked.</summary>
    private static void HandOverDrag()
    {
        if (Held is not { KeepsDrag: false } held || Nearest<ScrollArea>(held.Parent) is not { Furthest: > 0 } area) return;
        var way = Input.Pointer - pressedAt;
        if (Math.Abs(area.IsAcross ? way.X : way.Y) < 8) return;
        held.Repaint();
        Held = area;
        area.PointerDown(area.ToLocal(Input.Pointer));
    }

    private static void Hover(Control? control)
    {
        if (control == Hovered) return;
        Hovered?.Repaint();
        Hovered = control;
        Hovered?.Repaint();
    }

    private static void LetGo()
    {
        Held?.Repaint();
        Held = null;
        Hover(null);
    }

    private static T? Nearest<T>(Element? element) where T : Element
    {
        while (element is not null and not T) element = element.Parent;
        return (T?)element;
    }
}
