namespace Pitchvane.Engine;

/// <summary>Box has its caption beside it; Switch is for settings; Tab, Segment and Chip are one of several.</summary>
public enum ToggleStyle { Box, Switch, Tab, Segment, Chip }

/// <summary>On or off. In a group at most one is on.</summary>
public class Toggle : Control
{
    private readonly Action<bool>? changed;
    private bool isOn;

    public Toggle(Phrase caption, Action<bool>? changed = null, bool isOn = false,
        ToggleStyle style = ToggleStyle.Box, ToggleGroup? group = null, IconName icon = default)
    {
        (this.changed, this.isOn, Style, Group) = (changed, isOn, style, group);
        (Flow, Align, Gap, Corner) = (Flow.Row, Align.Centre, 10, 4);
        var isMark = style is ToggleStyle.Box or ToggleStyle.Switch;
        (Justify, Height, Padding) = style switch
        {
            ToggleStyle.Box => (Justify.Start, 28, new Sides(Left: 30)),
            ToggleStyle.Switch => (Justify.Start, 28, new Sides(Right: 48)),
            ToggleStyle.Tab => (Justify.Centre, 34, (0, 14)),
            _ => (Justify.Centre, 32, (0, 12)),
        };
        if (!icon.IsNothing) Add(new Icon(icon, 18));
        Add(new Label(caption, isMark ? Font.Text15 : style == ToggleStyle.Tab ? Font.Bold15 : Font.Bold14).Shown(!caption.IsNothing));
        group?.Join(this);
    }

    public ToggleStyle Style { get; }

    public ToggleGroup? Group { get; }

    /// <summary>Setting it tells whoever listens, as a press does.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            Repaint();
            if (value) Group?.TurnOffOthers(this);
            changed?.Invoke(value);
        }
    }

    protected internal override bool Hugs => Style != ToggleStyle.Switch;

    protected internal override Color TextColor => !IsActive ? Colours.Faint
        : Style is ToggleStyle.Box or ToggleStyle.Switch ? Colours.Text
        : isOn ? Colours.OnStrong
        : Style == ToggleStyle.Tab ? Colours.Soft : Colours.Text;

    /// <summary>Changes without telling anybody.</summary>
    public void Show(bool on) => SetLook(ref isOn, on);

    protected internal override void Clicked()
    {
        if (!isOn || Group is null or { AllowsNone: true }) IsOn = !isOn;
    }

    protected override void ArrangeChildren() => ArrangeCaption();

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var colours = Colours;
        var strong = IsActive ? colours.Strong : colours.Faint;
        var touch = IsActive && (IsHovered || IsPressed) ? colours.Text.Fade(IsPressed ? 0.14f : 0.07f) : Color.None;
        switch (Style)
        {
            case ToggleStyle.Box:
                var mark = new Rect(0, (box.Height - 20) / 2, 20, 20);
                canvas.Fill(mark, isOn ? strong : colours.Field, 3);
                canvas.Fill(mark, touch, 3);
                canvas.Frame(mark, strong, 2, 3);
                if (isOn) canvas.Draw(Picture.Icon("check"), mark.Shrink(1), colours.OnStrong);
                break;
            case ToggleStyle.Switch:
                var track = new Rect(box.Width - 40, (box.Height - 22) / 2, 40, 22);
                canvas.Fill(track, isOn ? IsActive ? Palette.Good : colours.Faint : colours.Track, 11);
                canvas.Fill(track, touch, 11);
                canvas.Disc(new(isOn ? track.Right - 11 : track.X + 11, track.Centre.Y), 8, Color.White);
                break;
            default:
                canvas.Fill(box, isOn ? strong : touch, Style == ToggleStyle.Segment ? 0 : Corner);
                if (Style == ToggleStyle.Chip && !isOn) canvas.Frame(box, colours.FieldEdge, 1, Corner);
                break;
        }
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);
}

/// <summary>Toggles of which one at most is on.</summary>
public sealed class ToggleGroup(bool allowsNone = false)
{
    private readonly List<Toggle> toggles = [];

    /// <summary>A second press turns the chosen one off again.</summary>
    public bool AllowsNone => allowsNone;

    public IReadOnlyList<Toggle> Toggles => toggles;

    public Toggle? Chosen => toggles.Find(x => x.IsOn);

    public int IndexOf(Toggle toggle) => toggles.IndexOf(toggle);

    internal void Join(Toggle toggle) => toggles.Add(toggle);

    internal void TurnOffOthers(Toggle toggle)
    {
        foreach (var other in toggles)
            if (other != toggle) other.IsOn = false;
    }
}
