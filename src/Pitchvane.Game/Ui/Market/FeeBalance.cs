using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What was paid beside what came in, as two pennants on one line.</summary>
internal sealed class FeeBalance : Element
{
    private const float tip = 8, thick = 12;

    private float part;
    private bool isEmpty = true;

    public void Show(long paid, long received)
    {
        isEmpty = paid + received == 0;
        part = isEmpty ? 0.5f : (float)paid / (paid + received);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (isEmpty) return;
        var (top, left, width) = ((box.Height - thick) / 2, 24f, box.Width - 48);
        var middle = left + Math.Clamp(part, 0.04f, 0.96f) * width;
        canvas.FillShape(Shape.Polygon(
            new Vector2(left, top), new(middle - tip, top), new(middle, top + thick / 2),
            new(middle - tip, top + thick), new(left, top + thick)), Palette.Ink);
        canvas.FillShape(Shape.Polygon(
            new Vector2(middle, top), new(left + width, top), new(left + width, top + thick),
            new(middle, top + thick), new(middle + tip, top + thick / 2)), Palette.Good);
    }
}
