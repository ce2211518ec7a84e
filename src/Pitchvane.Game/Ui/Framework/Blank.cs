namespace Pitchvane.Game;

/// <summary>A field that nobody has filled in yet: what only a scout can find out stands here one day.</summary>
public sealed class Blank : Element
{
    private const float edge = 1.5f;

    public Blank(float width, float height = 26) =>
        (Width, Height, Shrink, Tip) = (width, height, 0, Texts.Get("UI_ScoutWouldKnow"));

    /// <summary>The words if they are known, or else the room for them.</summary>
    public static Element Or(bool isKnown, Func<Element> words, float width, float height = 26) =>
        isKnown ? words() : new Blank(width, height);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (left, top, right, bottom) = (edge / 2, edge / 2, box.Width - edge / 2, box.Height - edge / 2);
        canvas.Fill(box, Colours.Ground, 4);
        canvas.Dash(Shape.Polygon(new(left, top), new(right, top), new(right, bottom), new(left, bottom)), Color.Hex(0xB7AD97), edge, 5, 4,
            round: false);
    }
}
