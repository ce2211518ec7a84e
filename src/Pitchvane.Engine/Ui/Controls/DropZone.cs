namespace Pitchvane.Engine;

/// <summary>Where something that is being dragged can be let go.</summary>
public sealed class DropZone(Func<object, bool> takes, Action<object> take) : Element
{
    public bool Takes(object what) => takes(what);

    public void Take(object what) => take(what);

    protected override bool IsSolid => true;

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        base.PaintOver(canvas, box);
        if (Ui.Dragging is { } what && Takes(what)) canvas.Frame(box, Palette.Lime, 2, Corner);
    }
}
