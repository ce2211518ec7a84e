namespace Pitchvane.Engine;

/// <summary>
/// A place of its own within the parent: distances to its edges, as far as given. Two opposite ones stretch the element.
/// The pivot is the part of itself that left and top speak of: 0.5 for its middle.
/// </summary>
public sealed record Place(Length Left, Length Top, Length Right, Length Bottom, float PivotX = 0, float PivotY = 0)
{
    internal void Put(Element element, float width, float height)
    {
        var wide = !Left.IsAuto && !Right.IsAuto && element.Width.IsAuto
            ? element.ClampWidth(width - Left.In(width) - Right.In(width))
            : element.WidthIn(width);
        var high = !Top.IsAuto && !Bottom.IsAuto && element.Height.IsAuto
            ? element.ClampHeight(height - Top.In(height) - Bottom.In(height))
            : element.Height.IsPart ? element.Height.In(height) : element.HeightAt(wide);
        var x = Left.IsAuto && !Right.IsAuto ? width - Right.In(width) - wide : Left.In(width) - wide * PivotX;
        var y = Top.IsAuto && !Bottom.IsAuto ? height - Bottom.In(height) - high : Top.In(height) - high * PivotY;
        element.Arrange(x, y, wide, high);
    }
}
