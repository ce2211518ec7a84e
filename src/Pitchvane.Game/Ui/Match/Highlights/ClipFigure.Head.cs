using System.Numerics;

namespace Pitchvane.Game;

internal sealed partial class ClipFigure
{
    private static readonly Color eyes = Color.Hex(0x1B120D);

    private void PaintHead()
    {
        var r = 0.215f * size;
        var c = Seen(joints.Head);
        if (shadow is { } dark)
        {
            Ellipse(c, r, r * 1.08f, dark);
            return;
        }
        var face = new Vector2(joints.Forward.X, -joints.Forward.Y * 0.8f - joints.Forward.Z * Up); // where it looks, on the screen
        if (look is { HasLongHair: true, Hair: { } falling } && face.Y > -0.3f)
            Ellipse(c + new Vector2(-face.X * r * 0.35f, r * 0.5f), r * 1.02f, r * 0.85f, Dark(falling, 0.3f));
        PaintFace(c, r, face);
        if (look.Hair is { } hair) PaintHair(c, r, face, hair);
    }

    private void PaintFace(Vector2 c, float r, Vector2 face)
    {
        Ellipse(c, r * 0.95f, r * 1.06f, look.Skin);
        canvas.Save();
        canvas.Clip(Shape.Arc(Rect.Around(c, r * 1.9f, r * 2.12f), 0, 360));
        Ellipse(c + new Vector2(r * 1.35f, r * 0.1f), r * 0.95f, r * 1.6f, Dark(look.Skin, 0.2f));
        if (look.Beard is { } beard && face.Y > -0.3f) Ellipse(c + new Vector2(face.X * r * 0.45f, r), r * 0.9f, r * 0.58f, beard);
        canvas.Restore();
        if (face.Y <= -0.2f) return;
        ReadOnlySpan<float> places = face.Y > 0.7f ? [-0.38f, 0.38f] : face.Y > 0.3f ? [-0.1f, 0.6f] : [0.62f];
        foreach (var x in places)
            Ellipse(c + new Vector2((face.Y > 0.7f ? x : MathF.Sign(face.X) * x) * r, r * 0.2f), 0.034f * size, 0.046f * size, eyes);
    }

    /// <summary>A cap pushed back from the face.</summary>
    private void PaintHair(Vector2 c, float r, Vector2 face, Color hair)
    {
        canvas.Save();
        canvas.Clip(Shape.Arc(Rect.Around(c - new Vector2(0, r * 0.08f), r * 2.12f, r * 2.24f), 0, 360));
        var cap = c - new Vector2(face.X * r * 0.62f, face.Y > 0 ? r * (0.5f + 0.42f * face.Y) : r * (0.5f + 0.5f * face.Y));
        var (across, down) = (r * 1.12f, r * (face.Y < -0.5f ? 1.05f : 0.86f));
        Ellipse(cap, across, down, Dark(hair, 0.28f));
        Ellipse(cap - new Vector2(r * 0.3f, r * 0.06f), across * 0.94f, down * 0.98f, hair);
        canvas.Restore();
        if (look.HasLongHair && face.Y <= -0.3f) Ellipse(c + new Vector2(-face.X * r * 0.3f, r * 0.55f), r * 0.8f, r * 0.9f, hair);
    }
}
