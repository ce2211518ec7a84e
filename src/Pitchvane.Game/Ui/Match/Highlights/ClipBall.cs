using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The ball; its spots roll with it.</summary>
internal static class ClipBall
{
    private const float radius = 0.25f;

    private static readonly Vector3[] spots =
        [new(-0.1f, -0.1f, 0.34f), new(0.85f, -0.35f, 0.3f), new(-0.75f, 0.6f, 0.3f), new(0.3f, 0.95f, 0.3f), new(-0.7f, -0.75f, 0.26f)];

    public static void Paint(Canvas canvas, ClipCamera camera, KRBVisual.BallSprite ball)
    {
        var size = radius * camera.Scale;
        var shadow = camera.At(ball.At + new Vector2(0.1f + 0.125f * ball.Height, 0.25f * 0.25f * ball.Height));
        canvas.Ellipse(Rect.Around(shadow, 2.1f * size, 1.3f * size), Color.Bytes(4, 20, 14, 102));
        var at = camera.At(ball.At, ball.Height + 0.14f);
        canvas.Disc(at, size, Color.White);
        canvas.Save();
        canvas.Clip(Shape.Arc(Rect.Around(at, 2 * size, 2 * size), 0, 360));
        canvas.Disc(at + new Vector2(0.9f, 0.5f) * size, 0.9f * size, Color.Hex(0xC9D3CB));
        var (sin, cos) = MathF.SinCos(ball.Turn + ball.Frame * MathF.Tau / KRBData.iBallFrameCount);
        foreach (var spot in spots)
            canvas.Disc(at + new Vector2(spot.X * cos - spot.Y * sin, spot.X * sin + spot.Y * cos) * size, spot.Z * size, Palette.Ink);
        canvas.Restore();
    }
}
