namespace Pitchvane.Engine;

/// <summary>A sheet on the table, with a heading if it has one and something small at the heading's other end.</summary>
public class Card : Element
{
    public Card(Phrase heading = default, Element? aside = null, float gap = 8, Sides? padding = null, Length width = default,
        Length height = default, float grow = 0)
    {
        (Corner, Clips, BorderWidth, Gap) = (4, true, 1, gap);
        (Width, Height, Grow) = (width, height, grow);
        var room = padding ?? (16, 18);
        Padding = new(room.Left + 1, room.Top + 1, room.Right + 1, room.Bottom + 1);
        if (!heading.IsNothing) Add(new Row(gap: 12) { new Label(heading, Font.Head22).Grow(), aside });
    }

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Background ?? Colours.Sheet, Corner);

    protected override void PaintOver(Canvas canvas, Rect box) => canvas.Frame(box, Border ?? Colours.Rule, BorderWidth, Corner);
}
