using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Draws what a clip shows: the ground, the people around it, both sides and the ball.</summary>
internal sealed class ClipScene(KRBVisual visual, KRBVisual.EPitch pitch, KRBVisual.EWeather weather) : IDisposable
{
    /// <summary>A figure's yard is a little more than the ground's and shrinks less fast: so they can be told apart from afar.</summary>
    private const float figureSize = 1.086f, shrinks = 0.6f;

    private static readonly ClipLook
        linesman = new(ClipStrip.Linesman, AvatarManager.GetSkinColorforHL(1), AvatarManager.GetHairColor(5)),
        photographer = new(ClipStrip.Photographer, AvatarManager.GetSkinColorforHL(2), AvatarManager.GetHairColor(5));

    private static readonly float[] photographers = [-14.5f, -9, 8.4f, 10.2f, 15];

    private readonly ClipLook[] looks = new ClipLook[Replay.Players];
    private readonly ClipSprites sprites = new();
    private readonly ClipWeather sky = new(weather);
    private readonly ClipGoal[] goals = [new(1), new(-1)];
    private readonly int[] order = [.. Enumerable.Range(0, Replay.Players)];
    private ClipStands? stands;

    public enum Cheer { None, Home, Away }

    /// <summary>Whose people have something to shout about.</summary>
    public Cheer Joy { get; set; }

    public void Dispose()
    {
        sprites.Dispose();
        stands?.Dispose();
        foreach (var goal in goals) goal.Dispose();
    }

    public void Dress(int sprite, ClipLook look) => looks[sprite] = look;

    public void Step() => sky.Step(visual.Camera);

    /// <param name="scale">Points to the yard.</param>
    /// <param name="nearest">The same with the camera as near as it comes.</param>
    public void Paint(Canvas canvas, Rect box, float scale, float nearest)
    {
        var camera = ClipCamera.Over(visual.Camera, scale, box);
        sprites.Resize(float.Lerp(nearest, scale, shrinks) * figureSize);
        if (stands is null || !stands.Fits(nearest))
        {
            stands?.Dispose();
            stands = new(nearest);
        }
        canvas.Save();
        canvas.Clip(box);
        ClipGround.Paint(canvas, camera, pitch, weather == KRBVisual.EWeather.Rain);
        stands.PaintFar(canvas, camera, Joy);
        PaintPeople(canvas, camera);
        stands.PaintNear(canvas, camera);
        sky.Paint(canvas, camera);
        canvas.Restore();
    }

    private void PaintPeople(Canvas canvas, ClipCamera camera)
    {
        foreach (var goal in goals) goal.PaintShadow(canvas, camera);
        goals[0].PaintNet(canvas, camera, visual.Nets);
        foreach (var s in order.Where(visual.IsOnPitch)) sprites.PaintShadow(canvas, camera.At(visual.tSprites[s].At), ActOf(s));
        sprites.PaintShadow(canvas, camera.At(visual.Linesman), Watch());
        var isBallDrawn = visual.Ball.At.Y > ClipGround.Length;
        if (isBallDrawn) ClipBall.Paint(canvas, camera, visual.Ball);
        foreach (var x in photographers) PaintPhotographer(canvas, camera, camera.At(new(x, 60.1f)));
        goals[0].PaintFrame(canvas, camera);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) ClipGround.PaintCornerFlag(canvas, camera, side, 1);
        Array.Sort(order, (a, b) => visual.tSprites[b].At.Y.CompareTo(visual.tSprites[a].At.Y));
        foreach (var s in order.Where(visual.IsOnPitch))
        {
            var man = visual.tSprites[s];
            if (!isBallDrawn && man.At.Y < visual.Ball.At.Y)
            {
                ClipBall.Paint(canvas, camera, visual.Ball);
                isBallDrawn = true;
            }
            sprites.Paint(canvas, camera.At(man.At, man.Height), looks[s], ActOf(s));
        }
        if (!isBallDrawn) ClipBall.Paint(canvas, camera, visual.Ball);
        sprites.Paint(canvas, camera.At(visual.Linesman), linesman, Watch());
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) ClipGround.PaintCornerFlag(canvas, camera, side, -1);
        goals[1].PaintFrame(canvas, camera);
        goals[1].PaintNet(canvas, camera, visual.Nets);
    }

    /// <summary>He kneels behind his camera, and its light flashes when there is something to see.</summary>
    private void PaintPhotographer(Canvas canvas, ClipCamera camera, Vector2 at)
    {
        sprites.Paint(canvas, at, photographer, new(new(KRBData.Frame.FALL, 4), Manner: -1));
        var yard = camera.Scale;
        canvas.Fill(new(at.X - 0.16f * yard, at.Y - 0.99f * yard, 0.32f * yard, 0.22f * yard), Palette.Ink);
        if (Joy == Cheer.None || Rng.Show.Next(0, 40) > 0) return;
        Flash.Paint(canvas, at - new Vector2(0, 0.88f * yard), 0.4f * yard);
    }

    private ClipSprites.Act ActOf(int s)
    {
        var man = visual.tSprites[s];
        return new(man.Frame, man.Mood, man.Mood == KRBVisual.Mood.None ? 0 : s % 12);
    }

    /// <summary>He looks across the pitch, and runs along with the last defender.</summary>
    private ClipSprites.Act Watch()
    {
        var isRight = visual.Linesman.X > 0;
        return visual.bShowFlagUp ? new(new(KRBData.Frame.STAND, 4), HasFlag: true) : new(new(KRBData.Frame.STAND, isRight ? 5 : 3));
    }
}
