using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The band in the club's cloth at the head of a screen: the way back, what it is, and what can be done.</summary>
public sealed class TitleBand : ClubBar
{
    public const float Tall = 64;

    private readonly Label heading;
    private readonly Row actions = new(gap: 10) { Shrink = 0 };

    public TitleBand(Phrase title, Action? back = null, string? note = null, IEnumerable<Element>? actions = null)
        : base(Tall, tab: 56, far: Ui.IsUpright ? 300 : 620)
    {
        if (back is not null) Add(new Button("", back, ButtonStyle.Quiet, "back").Margin(new Sides(Left: -14, Right: -2)));
        Add(heading = new Label(title, Font.Head28));
        Add(Note = new Aside(note ?? "", Font.Text15, lines: 2) { Margin = new(Left: 16, Right: 16) });
        Add(this.actions);
        if (actions is not null) this.actions.Add(actions);
        if (this.actions.Children.Any(x => x is Choice)) Far = 0; // too little of it would be left around tabs
    }

    /// <summary>An upright band has no room for names.</summary>
    public static Button Room(IconName icon, Phrase name, Action go) =>
        new Button(Ui.IsUpright ? "" : name, go, icon: icon).Tip(Ui.IsUpright ? $"{name}" : "");

    public Phrase Title
    {
        get => heading.Value;
        set => heading.Value = value;
    }

    /// <summary>A few words beside the title.</summary>
    public Text Note { get; }

    /// <summary>The pattern makes room for whatever can be pressed, so that no stripe runs through its words.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        Clear(actions, new(0, 0));

        void Clear(Element part, Vector2 corner)
        {
            var place = part.Bounds.Move(corner.X, corner.Y);
            if (part is Control) canvas.Fill(place, Colours.Ground, 4);
            else foreach (var inner in part.Children.Where(x => x.Visible)) Clear(inner, new(place.X, place.Y));
        }
    }

    /// <summary>It reaches over the end of the navigation bar.</summary>
    protected override void Entered() => Margin = new(Left: -BasePanel.LeftOf(this));
}
