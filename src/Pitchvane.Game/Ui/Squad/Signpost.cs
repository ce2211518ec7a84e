using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A board that points on, with what lies there.</summary>
internal sealed class Signpost : Row
{
    private const float tip = 14;

    private readonly Color colour;

    public Signpost(Phrase caption, IconName icon, Color colour) : base(gap: 8, padding: new Sides(10, 0, 10 + tip, 0), height: 28)
    {
        this.colour = colour;
        Add(new Icon(icon, 18, Color.White));
        Add(new Label(caption, Font.Bold15, Color.White));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var neck = box.Width - tip;
        canvas.FillShape(Shape.Polygon(new Vector2(0, 0), new(neck, 0), new(box.Width, box.Height / 2), new(neck, box.Height),
            new(0, box.Height)), colour);
    }
}
