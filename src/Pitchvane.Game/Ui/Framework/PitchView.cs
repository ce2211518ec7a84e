using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A whole pitch from above, goals at head and foot. Players are laid on it as children.</summary>
public class PitchView : Element
{
    private const int Stripes = 7;

    private static readonly Color grass = Color.Hex(0x1C5C40), lightGrass = Color.Hex(0x216A49), chalk = Color.White.Fade(0.5f);

    public PitchView() => (Clips, Corner) = (true, 4);

    /// <summary>Goals at both sides instead.</summary>
    public bool IsLying { get; init; }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Save();
        if (IsLying)
        {
            canvas.Move(box.Width, 0);
            canvas.Turn(90);
            box = new(0, 0, box.Height, box.Width);
        }
        PaintUpright(canvas, box);
        canvas.Restore();
    }

    private void PaintUpright(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass, Corner);
        for (var i = 0; i < Stripes; i += 2)
            canvas.Fill(new Rect(0, box.Height * i / Stripes, box.Width, box.Height / Stripes), lightGrass);

        var line = Math.Clamp(box.Width / 240, 1, 2.5f);
        var field = box.Shrink(box.Width * 0.027f);
        canvas.Frame(field, chalk, line);
        canvas.Line(field.X, field.Centre.Y, field.Right, field.Centre.Y, chalk, line);
        canvas.Ring(field.Centre, field.Width * 0.118f, chalk, line);
        foreach (var (width, depth) in new[] { (0.557f, 0.135f), (0.271f, 0.05f) })
        {
            var middle = new Vector2(field.Centre.X, field.Y + field.Height * depth / 2);
            var area = Rect.Around(middle, field.Width * width, field.Height * depth);
            canvas.Frame(area, chalk, line);
            canvas.Frame(area with { Y = field.Bottom - area.Height }, chalk, line);
        }
    }
}
