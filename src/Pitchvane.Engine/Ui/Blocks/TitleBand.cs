using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The band in the club's colour at the head of a screen: the way back, what it is, and what can be done.</summary>
public sealed class TitleBand : Element
{
    public const float Tall = 64;

    private readonly Label heading;
    private readonly Row actions = new(gap: 10);
    private Theme colours = Theme.On(Palette.Club1);

    public TitleBand(Phrase title, Action? back = null, string? note = null, IEnumerable<Element>? actions = null)
    {
        (Flow, Align, Clips, Height, Padding) = (Flow.Row, Align.Centre, true, Tall, (0, 24));
        if (back is not null) Add(Back = new Button("", back, ButtonStyle.Quiet, "back").Margin(new Sides(Left: -14, Right: -2)));
        Add(heading = new Label(title, Font.Head28).With(x => x.Shrink = 0));
        Add(Note = new Text(note ?? "", Font.Text15) { Margin = new(Left: 16, Right: 16), Grow = 1, IsSoft = true });
        Add(this.actions);
        if (actions is not null) this.actions.Add(actions);
    }

    /// <summary>Null for a screen that nobody goes back from.</summary>
    public Button? Back { get; }

    public Phrase Title
    {
        get => heading.Value;
        set => heading.Value = value;
    }

    /// <summary>One line beside the title.</summary>
    public Text Note { get; }

    /// <summary>Another ground than the user's club gives it: another club's colour, or ink where there is no club.</summary>
    public Color? Ground { get; set => SetLook(ref field, value); }

    /// <summary>The stripes on it; none on a ground that is no club's.</summary>
    public Color? Stripes { get; set => SetLook(ref field, value); }

    /// <summary>The user may have changed clubs since it was made.</summary>
    public override Theme Colours => colours.Ground == Shown ? colours : colours = Theme.On(Shown);

    private Color Shown => Ground ?? Palette.Club1;

    protected override bool IsSolid => true;

    protected internal override Color TextColor => Colours.Text;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Shown);
        if (Palette.NeedsEdge(Shown)) canvas.Fill(new(0, box.Height - 1, box.Width, 1), Palette.Ink);
        if ((Stripes ?? (Ground is null ? Palette.Club2 : null)) is { } stripes)
            DrawStripes(canvas, new(box.Width - 520, 0, 520, box.Height), stripes.Fade(0.16f));
    }

    /// <summary>Slanted stripes, as on a scarf.</summary>
    public static void DrawStripes(Canvas canvas, Rect box, Color color)
    {
        canvas.Save();
        canvas.Clip(box);
        var (step, lean) = (34 / MathF.Sin(MathF.PI * 65 / 180), box.Height / MathF.Tan(MathF.PI * 65 / 180));
        for (var x = box.X + Math.Max(step, lean); x < box.Right + lean; x += 2 * step)
            canvas.FillShape(Shape.Polygon(new Vector2(x, box.Y), new(x + step, box.Y), new(x + step - lean, box.Bottom), new(x - lean, box.Bottom)), color);
        canvas.Restore();
    }
}
