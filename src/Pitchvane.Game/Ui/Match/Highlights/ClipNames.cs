using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Names under the men who matter: whoever shoots, whoever has the ball, and the keeper when it comes to him.</summary>
internal sealed class ClipNames(KRBVisual visual) : IDisposable
{
    private const float reach = 1.7f, overhead = 1.6f, keepersArea = 34, fading = 1 / 14f;

    private readonly Player?[] players = new Player?[Replay.Players];
    private readonly float[] shown = new float[Replay.Players];
    private readonly Dictionary<(Player Player, bool IsLoud), Bitmap> written = [];
    private int onBall = -1;

    public void Dispose() => Forget();

    public void Set(int sprite, Player player) => players[sprite] = player;

    public void Begin()
    {
        Forget();
        onBall = -1;
        Array.Clear(shown);
        for (var i = 0; i < 1 / fading; i++) Step();
    }

    public void Step()
    {
        var ball = visual.Ball;
        var near = -1;
        for (var s = 0; s < shown.Length; s++)
            if (visual.IsOnPitch(s) && (near < 0 || Away(s) < Away(near))) near = s;
        if (near >= 0 && Away(near) < reach && ball.Height < overhead) onBall = near;
        var isCelebrated = visual.tSprites.Any(x => x.Mood == KRBVisual.Mood.Scorer);
        for (var s = 0; s < shown.Length; s++)
        {
            var isKeeper = s % KRBVisual.Men == 0 && Math.Abs(ball.At.Y) > keepersArea && ball.At.Y * visual.tSprites[s].At.Y > 0;
            var isWanted = visual.IsOnPitch(s) && (s == visual.KeySprite || !isCelebrated && (s == onBall || isKeeper));
            shown[s] = Math.Clamp(shown[s] + (isWanted ? fading : -fading), 0, 1);
        }

        float Away(int s) => Vector2.DistanceSquared(visual.tSprites[s].At, ball.At);
    }

    /// <summary>Around the feet of whoever will shoot.</summary>
    public void PaintRing(Canvas canvas, ClipCamera camera)
    {
        if (visual.KeySprite is not (>= 0 and var key) || !visual.IsOnPitch(key)) return;
        var ring = Rect.Around(camera.At(visual.tSprites[key].At), 2.1f * camera.Scale, 1.3f * camera.Scale);
        canvas.StrokeShape(Shape.Arc(ring, 0, 360), Palette.Lime.Fade(0.9f), Math.Max(2, 0.09f * camera.Scale));
    }

    public void Paint(Canvas canvas, ClipCamera camera)
    {
        for (var s = 0; s < shown.Length; s++)
            if (shown[s] > 0 && players[s] is { } player) Paint(canvas, camera, s, player);
    }

    private void Paint(Canvas canvas, ClipCamera camera, int s, Player player)
    {
        var isLoud = s == visual.KeySprite;
        if (!written.TryGetValue((player, isLoud), out var name))
            name = written[(player, isLoud)] = MatchDisplayPanel_Pitch.WriteName(player, isLoud ? Font.Bold20 : Font.Bold17,
                isLoud ? Palette.Lime : Color.White);
        var feet = camera.At(visual.tSprites[s].At);
        var (left, top) = (MathF.Round(feet.X - name.Width / 2), MathF.Round(feet.Y + 0.55f * camera.Scale));
        canvas.Draw(name, new Rect(left, top, name.Width, name.Height), Color.White.Fade(shown[s]));
    }

    private void Forget()
    {
        foreach (var name in written.Values) name.Dispose();
        written.Clear();
    }
}
