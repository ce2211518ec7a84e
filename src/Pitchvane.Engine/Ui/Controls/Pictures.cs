namespace Pitchvane.Engine;

/// <summary>A picture, as large as its box allows.</summary>
public class Image : Element
{
    public Image(Picture? picture, Length width = default, Length height = default, Color? tint = null, bool cover = false)
    {
        (Picture, Width, Height, Tint, Covers) = (picture ?? Picture.Empty, width, height, tint, cover);
    }

    public Picture Picture { get; set => Set(ref field, value); }

    public Color? Tint { get; set => SetLook(ref field, value); }

    /// <summary>Fills the box and loses what stands over.</summary>
    public bool Covers { get; set => SetLook(ref field, value); }

    protected internal override bool Hugs => true;

    protected internal override float ContentWidth() =>
        Height.IsAuto || Height.IsPart ? Picture.Width : Height.In(0) * Picture.Width / Picture.Height;

    protected internal override float ContentHeight(float width, bool least) => width * Picture.Height / Picture.Width;

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        canvas.Draw(Picture, Inner, Tint, Covers);
    }
}

/// <summary>A line icon in the colour of the texts around it.</summary>
public sealed class Icon : Image
{
    public Icon(IconName name, float size = 24, Color? color = null) : base(Picture.Icon(name), size, size, color) { }

    protected override void Paint(Canvas canvas, Rect box) => canvas.Draw(Picture, Inner, Tint ?? TextColor);
}

/// <summary>Something drawn by code: <c>new Drawing((canvas, box) => …)</c>. Call Repaint when it looks different.</summary>
public sealed class Drawing(Action<Canvas, Rect> paint) : Element
{
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        paint(canvas, box);
    }
}
