using System.Numerics;

namespace Pitchvane.Engine;

public enum TextFieldMode { Text, Password, Number }

/// <summary>A line that the user writes.</summary>
public sealed class TextField : Control
{
    private readonly TextEdit edit = new();
    private readonly Action<string>? changed, ended;
    private readonly TextFieldMode mode;
    private readonly Phrase placeholder;
    private TextBlock? block;
    private float slide;
    private double lastClick = -1;
    private string told;

    /// <param name="ended">Told when Enter is pressed, and when the field is left with another text than it last told.</param>
    public TextField(string value = "", Action<string>? changed = null, Action<string>? ended = null,
        TextFieldMode mode = TextFieldMode.Text, int maxLength = int.MaxValue, Phrase placeholder = default)
    {
        (this.changed, this.ended, this.mode, this.placeholder) = (changed, ended, mode, placeholder);
        (Height, Corner, Padding, MinWidth) = (48, 4, (0, 14), 120);
        (edit.MaxLength, edit.DigitsOnly) = (maxLength, mode == TextFieldMode.Number);
        edit.Set(value);
        told = value;
    }

    public string Value
    {
        get => edit.Text;
        set
        {
            edit.Set(value);
            Rewritten();
        }
    }

    public Font Font
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Rewritten();
        }
    } = Font.Text17;

    protected internal override bool KeepsArrows => true;

    protected internal override bool KeepsDrag => true;

    protected internal override PointerShape Pointer => PointerShape.Text;

    private TextBlock Block =>
        block ??= TextBlock.Set(mode == TextFieldMode.Password ? new string('•', edit.Text.Length) : edit.Text, Font);

    /// <summary>What is typed next takes the place of all that stands here.</summary>
    public void WriteAnew()
    {
        Ui.LeaveFocus();
        Ui.Focus = this;
        edit.SelectAll();
        Repaint();
    }

    protected internal override void TextTyped(string text) => Edit(() => edit.Insert(text));

    protected internal override bool KeyDown(Key key)
    {
        var word = Input.Command;
        switch (key)
        {
            case Key.Left or Key.Right when edit.Start != edit.End && !Input.Shift:
                Move(key == Key.Left ? edit.Start : edit.End);
                return true;
            case Key.Left or Key.Right:
                Move(edit.Next(key == Key.Left ? -1 : 1, word));
                return true;
            case Key.Home or Key.Up:
                Move(0);
                return true;
            case Key.End or Key.Down:
                Move(edit.Text.Length);
                return true;
            case Key.Backspace or Key.Delete:
                Edit(() => edit.Delete(key == Key.Delete ? 1 : -1, word));
                return true;
            case Key.Enter or Key.NumberEnter:
                Tell();
                return ended is not null;
            case Key.Escape when !Ui.IsInPopUp: // which closes at once
                Ui.Focus = null;
                Input.Clear();
                return true;
            case Key.A or Key.C or Key.X or Key.V when Input.Command:
                Shortcut(key);
                return true;
            default:
                return key == Key.Space;
        }
    }

    protected internal override void FocusChanged()
    {
        if (IsFocused && Ui.ShowsFocus) edit.SelectAll();
        if (IsFocused) return;
        edit.MoveTo(edit.Caret, selects: false);
        slide = 0; // a long name is read from its beginning
        if (told != edit.Text) Tell();
    }

    protected internal override void PointerDown(Vector2 point)
    {
        var at = Block.CharacterAt(point.X - Inner.X + slide);
        if (Clock.UnscaledTime - lastClick < 0.35) edit.SelectWord(at);
        else edit.MoveTo(at, Input.Shift);
        lastClick = Clock.UnscaledTime;
        Repaint();
    }

    protected internal override void Dragged(Vector2 point) => Move(Block.CharacterAt(point.X - Inner.X + slide), selects: true);

    protected internal override float ContentWidth() => 200;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var colours = Colours;
        var inner = Inner;
        canvas.Fill(box, IsActive ? colours.Field : colours.Track, Corner);
        var edge = IsFocused ? colours.Strong : IsHovered && IsActive ? colours.Soft : colours.FieldEdge;
        canvas.Frame(box, edge, IsFocused ? 2 : 1, Corner);
        canvas.Save();
        canvas.Clip(inner with { X = inner.X - 2, Width = inner.Width + 4 });
        var line = new Rect(inner.X - slide, (box.Height - Font.LineHeight) / 2, Math.Max(inner.Width, Block.Width + 2), Font.LineHeight);
        if (edit.Text.Length == 0) canvas.Write(Texts.Get(placeholder), line, Font, colours.Faint);
        if (IsFocused) PaintCaret(canvas, line);
        canvas.Write(Block, line, IsActive ? colours.Text : colours.Faint);
        canvas.Restore();
    }

    private void Tell()
    {
        told = edit.Text;
        ended?.Invoke(told);
    }

    private void PaintCaret(Canvas canvas, Rect line)
    {
        var (start, end) = (Block.EdgeOf(edit.Start), Block.EdgeOf(edit.End));
        if (end > start) canvas.Fill(new(line.X + start, line.Y, end - start, line.Height), Palette.Pitch.Fade(0.25f));
        else canvas.Fill(new(Ui.Snap(line.X + start), line.Y, 1.5f, line.Height), Colours.Text);
    }

    private void Shortcut(Key key)
    {
        if (key == Key.A) edit.SelectAll();
        if (key is Key.C or Key.X && mode != TextFieldMode.Password && edit.Selected.Length > 0) Clipboard.Text = edit.Selected;
        if (key == Key.X && mode != TextFieldMode.Password) Edit(() => edit.Insert(""));
        if (key == Key.V) Edit(() => edit.Insert(Clipboard.Text));
        Repaint();
    }

    private void Move(int place, bool? selects = null)
    {
        edit.MoveTo(place, selects ?? Input.Shift);
        KeepCaretInSight();
    }

    private void Edit(Action what)
    {
        var before = edit.Text;
        what();
        Rewritten();
        if (edit.Text != before) changed?.Invoke(edit.Text);
    }

    private void Rewritten()
    {
        block = null;
        KeepCaretInSight();
    }

    private void KeepCaretInSight()
    {
        var (caret, room) = (Block.EdgeOf(edit.Caret), Inner.Width - 2);
        // Before it is laid out there is nothing to keep in sight, and no text that has room slides away.
        slide = room <= 0 ? 0 : Math.Clamp(slide, Math.Max(0, caret - room), Math.Min(caret, Math.Max(0, Block.Width - room)));
        Repaint();
    }
}
