using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Somebody on the terrace.</summary>
/// <param name="Hair">Null for a bald head.</param>
/// <param name="Club">Worn as scarf or hat, and held up.</param>
internal readonly record struct ClipFan(ClipFan.Act Doing, Color Coat, Color Skin, Color? Hair,
    (Color First, Color Second) Club, bool HasScarf, bool HasHat, bool Shouts, bool IsRight)
{
    public enum Act { Stands, ThrowsArmsUp, Points, HoldsScarf, Claps, HoldsHead }

    /// <summary>How far his hands swing, in halves of a head.</summary>
    private const float sway = 0.6f;

    private static readonly Color mouth = Color.Hex(0x43150F);

    /// <summary>From -1 to 1: where his hands are while he waves, claps or shakes a fist.</summary>
    public float Swing { get; init; }

    /// <param name="size">Of half a head.</param>
    /// <param name="isBehind">Seen from behind.</param>
    public void Paint(Canvas canvas, Vector2 at, float size, bool isBehind)
    {
        var (x, s) = (at.X, size);
        float shoulder = at.Y - 2.1f * s, head = at.Y - 3.1f * s;
        var dark = ClipFigure.Dark(Coat, 0.3f);
        if (Doing is Act.ThrowsArmsUp or Act.HoldsScarf) RaiseArms(canvas, x, s, shoulder, head, dark);
        if (Doing is Act.Points)
        {
            var side = IsRight ? 1 : -1;
            Stroke(canvas, IsRight ? dark : Coat, 0.62f * s, new(x + side * s, shoulder + 0.2f * s),
                new(x + side * 1.6f * s, head - 0.4f * s));
            Stroke(canvas, Skin, 0.5f * s, new(x + side * 1.6f * s, head - 0.4f * s),
                new(x + side * 1.9f * s, head - (1.7f + 0.5f * Swing) * s));
        }
        canvas.Fill(new(x - 1.35f * s, shoulder - 0.25f * s, 2.7f * s, 3.75f * s), dark, s);
        canvas.Fill(new(x - 1.35f * s, shoulder - 0.25f * s, 1.85f * s, 3.75f * s), Coat, 0.8f * s);
        if (HasScarf)
        {
            canvas.Fill(new(x - 0.75f * s, shoulder - 0.35f * s, 1.5f * s, 0.55f * s), Club.First);
            canvas.Fill(new(x - 0.25f * s, shoulder - 0.35f * s, 0.5f * s, 0.55f * s), Club.Second);
        }
        PaintHead(canvas, x, head, s, isBehind);
        if (Doing is Act.Claps && !isBehind)
            canvas.Ellipse(Rect.Around(new(x, shoulder + 0.2f * s), (0.84f + Math.Max(0, Swing)) * s, 0.84f * s), Skin);
        if (Doing is Act.HoldsHead) RaiseArms(canvas, x, s, shoulder, head, dark);
        if (Doing is not Act.HoldsScarf) return;
        for (var i = 0; i < 6; i++)
            canvas.Fill(new(x + (-1.9f + i * 0.633f + sway * Swing) * s, head + (i is 0 or 5 ? -1.65f : -1.53f) * s, 0.65f * s,
                0.8f * s), i % 2 == 0 ? Club.First : Club.Second);
    }

    private void RaiseArms(Canvas canvas, float x, float s, float shoulder, float head, Color dark)
    {
        var (elbow, hand) = Doing is Act.HoldsHead ? (new Vector2(1.7f, 0.1f), new Vector2(0.6f, -0.8f))
            : (new Vector2(1.65f, -0.2f), new Vector2(1.4f, -1.5f));
        foreach (var (side, sleeve) in (ReadOnlySpan<(int, Color)>)[(1, dark), (-1, Coat)])
        {
            var bend = new Vector2(x + side * elbow.X * s, head + elbow.Y * s);
            Stroke(canvas, sleeve, 0.62f * s, new(x + side * s, shoulder + 0.2f * s), bend);
            Stroke(canvas, Skin, 0.5f * s, bend, new(x + (side * hand.X + sway * Swing) * s, head + hand.Y * s));
        }
    }

    private void PaintHead(Canvas canvas, float x, float y, float s, bool isBehind)
    {
        Oval(0, 0, 0.98f, 1.08f, isBehind ? Hair ?? Skin : Skin);
        if (!isBehind && Hair is { } hair && !HasHat) Oval(-0.05f, -0.62f, 0.92f, 0.5f, hair);
        if (HasHat)
        {
            canvas.Fill(new(x - 0.95f * s, y - 1.2f * s, 1.9f * s, 0.92f * s), Club.First, 0.5f * s);
            canvas.Fill(new(x - 0.95f * s, y - 0.5f * s, 1.9f * s, 0.34f * s), Club.Second);
        }
        if (Shouts && !isBehind) Oval(0, 0.48f, 0.3f, 0.36f, mouth);

        void Oval(float right, float down, float across, float high, Color color) =>
            canvas.Ellipse(Rect.Around(new(x + right * s, y + down * s), 2 * across * s, 2 * high * s), color);
    }

    private static void Stroke(Canvas canvas, Color color, float width, Vector2 from, Vector2 to) =>
        canvas.Line(from.X, from.Y, to.X, to.Y, color, width);
}
