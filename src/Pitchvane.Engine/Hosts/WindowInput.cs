using System.Text;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>Hands what the window library heard to <see cref="Input"/>.</summary>
internal static class WindowInput
{
    private static readonly Key[] keys = Enum.GetValues<Key>();
    private static readonly DesktopListener desktop = DesktopListener.Open();
    private static PointerShape shape;
    private static bool hadFocus;

    public static void Read()
    {
        Input.MoveTo(Raylib.GetMousePosition() * WindowFrame.PixelsPerUnit / Ui.PixelScale);
        Input.Turn(desktop.TakeWheel());
        Input.Set(PointerButton.Left, Raylib.IsMouseButtonDown(MouseButton.Left));
        if (desktop.WasMissed(Raylib.IsMouseButtonPressed(MouseButton.Left), Raylib.IsMouseButtonDown(MouseButton.Left))
            && desktop.IsPointerInWindow)
        {
            Input.Set(PointerButton.Left, isDown: true);
            Input.Set(PointerButton.Left, isDown: false);
        }
        Input.Set(PointerButton.Right, Raylib.IsMouseButtonDown(MouseButton.Right));
        Input.Set(PointerButton.Middle, Raylib.IsMouseButtonDown(MouseButton.Middle));
        var written = "";
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            if (Rune.IsValid(letter)) written += new Rune(letter).ToString();
        Input.Type(written);
        foreach (var key in keys)
            if (Input.IsHeld(key) && Raylib.IsKeyPressedRepeat((KeyboardKey)key)) Input.Set(key, isDown: true);
        for (var key = Raylib.GetKeyPressed(); key > 0; key = Raylib.GetKeyPressed())
        {
            Input.Set((Key)key, isDown: false); // it may have gone up and down again since the last frame
            if (Composition.Takes((Key)key, written)) continue;
            if (Keys.IsFullScreen((Key)key)) Window.IsFullScreen = !Window.IsFullScreen;
            else Input.Set(Input.Command ? KeyCaps.Read((Key)key) : (Key)key, isDown: true);
        }
        if (Input.KeysPressed.Count == 0) // or a quick Ctrl+V would be over before anybody asks for Ctrl
            foreach (var key in keys)
                if (Input.IsHeld(key) && !Raylib.IsKeyDown((KeyboardKey)key)) Input.Set(key, isDown: false);
        Composition.Hear(written);
        ShowPointer(Ui.Hovered is { IsActive: true } control ? control.Pointer : PointerShape.Arrow);
    }

    /// <summary>So long at most, and no longer than until somebody presses something.</summary>
    public static void Await(int milliseconds) => desktop.Rest(milliseconds);

    /// <summary>True when the window was away or behind another one since the last question: its picture may be lost.</summary>
    public static bool WasCovered()
    {
        var before = hadFocus;
        hadFocus = Raylib.IsWindowFocused();
        return desktop.HasUncovered() || hadFocus != before;
    }

    private static void ShowPointer(PointerShape wanted)
    {
        if (shape == wanted) return;
        shape = wanted;
        Raylib.SetMouseCursor(wanted switch
        {
            PointerShape.Hand => MouseCursor.PointingHand,
            PointerShape.Text => MouseCursor.IBeam,
            PointerShape.Sideways => MouseCursor.ResizeEw,
            _ => MouseCursor.Default,
        });
    }
}
