using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The keyboard: which control it belongs to, and how it gets there.</summary>
public static partial class Ui
{
    private static readonly List<Control> stops = [];

    /// <summary>What had the focus when it was made anew, or when a pop-up came over it, and where in the window it stood.</summary>
    private static (Element Around, Control Control, Vector2 Place, bool IsOneOfSeveral)? remade, covered;

    /// <summary>Others say the same as what was pressed last, such as the buttons in the rows of a list.</summary>
    private static bool isOneOfSeveral;

    /// <summary>The control that the keys go to.</summary>
    public static Control? Focus
    {
        get;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            before?.Repaint();
            before?.FocusChanged();
            value?.Repaint();
            value?.FocusChanged();
        }
    }

    /// <summary>The keyboard was used last, so the focus has to be seen.</summary>
    public static bool ShowsFocus { get; private set; }

    /// <summary>Something keeps the keyboard to itself.</summary>
    internal static bool IsInPopUp => FocusScope(Desk) is not null;

    private static void UpdateKeys()
    {
        if (Focus is { } lost && !(lost.IsShown && lost.IsActive)) LeaveFocus();
        if (covered is not null && !IsInPopUp) GiveFocusBack(ref covered);
        if (remade is not null) GiveFocusBack(ref remade);
        if (Input.Typed.Length + Input.KeysPressed.Count > 0) KeepInScope();
        if (Input.Typed.Length > 0 && Focus is { } writer) Guard(writer, static x => x.TextTyped(Input.Typed));
        if (Input.KeysPressed.Count == 0) return;
        foreach (var key in Input.KeysPressed.ToArray())
        {
            // Held down, a key takes one step after the other; whatever else it was meant for has been pressed.
            if (Keys.IsPress(key) && Input.IsRepeated(key) && !(ShowsFocus && Focus is StepButton)) continue;
            if (Focus is { } first && Asked(first, key) || Walk(key)) continue;
            if (Keys.IsWayOn(key) && !(ShowsFocus && Focus is not (null or TextField)) && FindWayOn() is { } main) Click(main);
            else if (Keys.IsPress(key) && Focus is { } focus) PressFocus(focus);
            if (key is Key.PageUp or Key.PageDown or Key.Home or Key.End) AreaForKeys()?.Jump(key);
        }
        if (Keys.IsBack && CloseList()) Input.Clear();
    }

    private static void PressFocus(Control focus)
    {
        stops.Clear();
        CollectStops(Desk, isLate: false);
        isOneOfSeveral = stops.Exists(x => x != focus && SayTheSame(x, focus));
        Click(focus);
    }

    /// <summary>A pop-up gives it back to the page below.</summary>
    internal static void LeaveFocus() => TakeFocus(ref covered, FocusScope(Desk)?.Contains(Focus) == false ? Root : null);

    /// <param name="around">Where it can come back; null for nowhere.</param>
    private static void TakeFocus(ref (Element, Control, Vector2, bool)? place, Element? around)
    {
        if (around is not null && ShowsFocus && Focus is { } control) place = (around, control, control.InWindow.Centre, isOneOfSeveral);
        Focus = null;
    }

    /// <summary>
    /// Whoever walks by keyboard goes on from where he was when a press has made that part of the page anew, or has brought a pop-up:
    /// from what says the same, unless that would lead him to another row of a list, or from what stands in the same place.
    /// </summary>
    private static void GiveFocusBack(ref (Element, Control, Vector2, bool)? lost)
    {
        var (around, before, place, isAmbiguous) = lost!.Value;
        lost = null;
        var scope = FocusScope(Desk) ?? Desk;
        if (!before.KeepsFocus || scope.Contains(Focus) || !scope.Contains(around) || !around.IsShown) return;
        stops.Clear();
        CollectStops(around, isLate: false);
        if (Desk.Contains(before)) Focus = stops.Find(x => x == before); // else another page has come
        else Focus = stops.Where(x => !isAmbiguous && SayTheSame(x, before)).MinBy(x => Vector2.Distance(x.InWindow.Centre, place))
            ?? stops.Find(x => x.GetType() == before.GetType() && x.InWindow.Contains(place));
    }

    private static bool SayTheSame(Control one, Control other) =>
        one.GetType() == other.GetType() && WordsOf(one) is { } words && words == WordsOf(other);

    private static string? WordsOf(Control control) => control.Find<Text>(x => x.Value.Length > 0)?.Value;

    /// <summary>Nothing behind a pop-up hears the keys; its own first choice does, until somebody walks on.</summary>
    private static void KeepInScope()
    {
        if (FocusScope(Desk) is not { } scope) return;
        if (Focus is { } outside && !scope.Contains(outside)) LeaveFocus();
        if (Focus is null && scope.FirstFocus is { IsActive: true } first) Focus = first;
    }

    /// <summary>
    /// What the page is for, or the first choice of a pop-up; a control that was only clicked doesn't stand in its way. Whoever is asked
    /// something has to choose himself.
    /// </summary>
    private static Control? FindWayOn() =>
        FocusScope(Desk) is not { } scope ? Desk.Find<Button>(x => x is { IsWayOn: true, IsShown: true, IsActive: true })
        : scope.FirstFocus is { IsShown: true, IsActive: true } first && Focus is not TextField ? first : null;

    private static bool Asked(Control control, Key key)
    {
        var isTaken = true;
        Guard(control, x => isTaken = x.KeyDown(key));
        return isTaken;
    }

    /// <summary>Tab goes on in reading order, an arrow to the next control on that side.</summary>
    private static bool Walk(Key key)
    {
        var way = key switch
        {
            Key.Left => new Vector2(-1, 0),
            Key.Right => new(1, 0),
            Key.Up => new(0, -1),
            Key.Down => new(0, 1),
            _ => default,
        };
        if (key != Key.Tab && (way == default || Focus is { KeepsArrows: true })) return false;
        stops.Clear();
        var scope = FocusScope(Desk) ?? Desk;
        CollectStops(scope, isLate: false);
        CollectStops(scope, isLate: true);
        if (stops.Count == 0) return true;
        var at = Focus is null ? -1 : stops.IndexOf(Focus);
        var next = key == Key.Tab ? stops[Step(at, Input.Shift ? -1 : 1)] : at < 0 ? stops[0] : Beside(stops[at], way);
        ShowsFocus = true;
        if (next is not null) Reach(next);
        return true;
    }

    /// <summary>The keys led there, so it has to be in sight.</summary>
    internal static void Reach(Control control)
    {
        (ShowsFocus, Focus) = (true, control);
        control.Repaint();
        Nearest<ScrollArea>(control.Parent)?.Reveal(control);
    }

    private static int Step(int from, int by) => from < 0 ? by > 0 ? 0 : stops.Count - 1 : (from + by + stops.Count) % stops.Count;

    /// <summary>The nearest on that side; what lies straight ahead counts as nearer.</summary>
    private static Control? Beside(Control from, Vector2 way)
    {
        var start = from.InWindow.Centre;
        Control? best = null;
        var least = float.MaxValue;
        foreach (var stop in stops)
        {
            var path = stop.InWindow.Centre - start;
            var ahead = Vector2.Dot(path, way);
            var aside = Math.Abs(path.X * way.Y) + Math.Abs(path.Y * way.X);
            if (stop == from || ahead < 1 || ahead + 3 * aside >= least) continue;
            (best, least) = (stop, ahead + 3 * aside);
        }
        return best;
    }

    private static void CollectStops(Element element, bool isLate, bool comesLate = false)
    {
        comesLate |= element.FocusComesLast;
        if (!element.Visible || element.Alpha <= 0 || (comesLate && !isLate)) return;
        if (comesLate == isLate && element is Control { TakesFocus: true, IsActive: true } control) stops.Add(control);
        foreach (var child in element.Children) CollectStops(child, isLate, comesLate);
    }

    /// <summary>The topmost element that keeps the keyboard to itself.</summary>
    private static Element? FocusScope(Element element)
    {
        if (!element.Visible || element.Alpha <= 0) return null;
        for (var i = element.Children.Count - 1; i >= 0; i--)
            if (FocusScope(element.Children[i]) is { } scope) return scope;
        return element.TrapsFocus ? element : null;
    }

    private static ScrollArea? AreaForKeys() => Nearest<ScrollArea>(Focus) ?? Nearest<ScrollArea>(Desk.Hit(Input.Pointer))
        ?? (FocusScope(Desk) ?? Desk).Find<ScrollArea>(x => x.IsShown);
}
