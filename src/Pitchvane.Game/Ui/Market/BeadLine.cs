using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A line with a bead that is pulled to a figure. Whoever walks by keyboard has the buttons beside it.</summary>
internal abstract class BeadLine : Control
{
    protected override bool TakesFocus => false;

    protected override bool KeepsDrag => true;

    protected override void PointerDown(Vector2 point) => Dragged(point);

    /// <summary>Shade around the bead while a hand is on the line.</summary>
    protected void PaintHold(Canvas canvas, Vector2 bead, float radius)
    {
        if (IsActive && (IsHovered || IsPressed)) canvas.Disc(bead, radius, Palette.Ink.Fade(IsPressed ? 0.2f : 0.1f));
    }
}
