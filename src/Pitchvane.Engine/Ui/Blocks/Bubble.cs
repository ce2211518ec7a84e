using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>The side of a bubble that its tip points from.</summary>
public enum BubbleTip { Left, Right, Below, Above }

/// <summary>What somebody says: a sheet with a tip towards the speaker.</summary>
public sealed class Bubble : Element
{
    private const float Length = 22;
    private const float Half = 15;
    private readonly BubbleTip tip;
    private readonly float at;

    /// <param name="at">Where on its side the tip stands, from 0 to 1.</param>
    public Bubble(BubbleTip tip = BubbleTip.Below, float at = 0.5f, float gap = 8, Length width = default)
    {
        (this.tip, this.at) = (tip, at);
        (Gap, Width, Padding, Corner) = (gap, width, (20, 20), 4);
    }

    protected override float Bleed => Length + 2;

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var color = Background ?? Colours.Sheet;
        canvas.Fill(box, color, Corner);
        var along = tip is BubbleTip.Below or BubbleTip.Above ? box.Width : box.Height;
        var middle = Math.Clamp(along * at, Half + Corner, along - Half - Corner);
        canvas.FillShape(tip switch
        {
            BubbleTip.Below => Triangle(new(middle - Half, box.Height - 1), new(middle + Half, box.Height - 1),
                new(middle, box.Height + Length)),
            BubbleTip.Above => Triangle(new(middle - Half, 1), new(middle + Half, 1), new(middle, -Length)),
            BubbleTip.Left => Triangle(new(1, middle - Half), new(1, middle + Half), new(-Length, middle)),
            _ => Triangle(new(box.Width - 1, middle - Half), new(box.Width - 1, middle + Half), new(box.Width + Length, middle)),
        }, color);
    }

    private static Shape Triangle(Vector2 a, Vector2 b, Vector2 c) => Shape.Polygon(a, b, c);
}
