using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Draws what a clip shows: the ground of the match, the people around it, both sides and the ball.</summary>
internal sealed class ClipScene(KRBVisual visual, KRBVisual.EPitch pitch, GroundDay day) : IDisposable
{
    /// <summary>A figure's yard is a little more than the ground's and shrinks less fast: so they can be told apart from afar.</summary>
    private const float figureSize = 1.2f, shrinks = 0.72f;

    /// <summary>How high people beside the pitch jump for joy, in yards.</summary>
    private const float leaps = 0.45f;

    /// <summary>With a little less than all pixels figures are sharp enough from near and from afar.</summary>
    private const float fineness = 0.9f;

    private static readonly ClipLook
        linesman = new(ClipStrip.Linesman, AvatarManager.GetSkinColorforHL(1), AvatarManager.GetHairColor(5)),
        photographer = new(ClipStrip.Photographer, AvatarManager.GetSkinColorforHL(2), AvatarManager.GetHairColor(5));

    private static readonly float[] photographers = [-14.5f, -9, 8.4f, 10.2f, 15];

    private readonly ClipLook[] looks = new ClipLook[Replay.Players];
    private readonly ClipSprites sprites = new() { IsLitByLamps = day.Hour == DayHour.Night, MostAtOnce = 5 };
    private readonly ClipWeather sky = new(day.Weather);
    private readonly ClipGoal[] goals = [new(1), new(-1)];
    private readonly SeenMan[] men = new SeenMan[Replay.Players];
    private readonly int[] order = [.. Enumerable.Range(0, Replay.Players)];
    private readonly ClipLight light = new(day);
    private readonly ClipStands stands = new(day);
    private readonly ClipNames names = new(visual);
    private readonly (Vector2 At, ClipLook Look)[] onlookers = Onlookers(day);

    public enum Cheer { None, Home, Away }

    /// <summary>Whose people have something to shout about.</summary>
    public Cheer Joy { get; set; }

    public void Dispose()
    {
        sprites.Dispose();
        stands.Dispose();
        names.Dispose();
        foreach (var goal in goals) goal.Dispose();
    }

    public void Dress(int sprite, ClipLook look, Player player)
    {
        looks[sprite] = look;
        names.Set(sprite, player);
    }

    /// <summary>Somebody will want to see a clip: so a part of its pictures is made in each frame before.</summary>
    /// <param name="isNear">It is already known which.</param>
    public void Prepare(float largest, bool isNear)
    {
        if (isNear)
        {
            sprites.Resize(largest * figureSize, largest * figureSize * fineness);
            Meet();
            foreach (var s in order.Where(visual.IsOnPitch)) sprites.Prepare(looks[s], ActOf(s));
            return;
        }
        stands.Resize(largest);
        if (!stands.Prepare() && !goals[0].Prepare(largest)) goals[1].Prepare(largest);
    }

    public void Begin()
    {
        Meet();
        sprites.Begin();
        names.Begin();
    }

    public void Step(ClipEye eye)
    {
        for (var s = 0; s < men.Length; s++) men[s] = men[s].Follow(visual.tSprites[s].Frame, visual.tSprites[s].Height);
        sky.Step(eye.At);
        names.Step();
    }

    /// <param name="largest">Points to the yard with the camera as near as it comes.</param>
    public void Paint(Canvas canvas, Rect box, ClipEye eye, float largest)
    {
        var scale = box.Height / 2 / eye.Half;
        var camera = ClipCamera.Over(eye.At, scale, box);
        var figure = float.Lerp(largest, scale, shrinks) * figureSize;
        sprites.Resize(figure, largest * figureSize * fineness);
        stands.Resize(largest);
        canvas.Save();
        canvas.Clip(box);
        ClipGround.Paint(canvas, camera, pitch, light);
        stands.PaintFar(canvas, camera, Joy);
        PaintPeople(canvas, camera, largest);
        stands.PaintNear(canvas, camera, Joy);
        sky.Paint(canvas, camera);
        names.Paint(canvas, camera);
        canvas.Restore();
    }

    /// <summary>He makes room for whoever takes a corner.</summary>
    private Vector2 Linesman
    {
        get
        {
            var room = Math.Clamp(4 - Vector2.Distance(visual.Linesman, visual.Ball.At), 0, 1.4f);
            return visual.Linesman + new Vector2(MathF.Sign(visual.Linesman.X) * room, -MathF.Sign(visual.Linesman.Y) * room);
        }
    }

    /// <summary>Where no stand is, people stand along the pitch, from the halfway line outwards.</summary>
    private static (Vector2 At, ClipLook Look)[] Onlookers(GroundDay day)
    {
        const int each = 30, most = 26;
        var random = new RandomSource(4);
        return [.. Enumerable.Range(0, Math.Min(most, day.Seats.Sold / each))
            .Select(i => (Side: i % 2 == 0 ? -1 : 1, Far: i / 2))
            .Where(x => !ClipStands.HasSide(day, x.Side))
            .Select(x => (new Vector2(x.Side * random.Next(42.6f, 43.8f), (x.Far % 2 == 0 ? 1 : -1) * x.Far * random.Next(3.6f, 4.2f)),
                ClipLook.OfOnlooker(random, day.Hosts)))
            .OrderByDescending(x => x.Item1.Y)];
    }

    private void PaintPeople(Canvas canvas, ClipCamera camera, float largest)
    {
        foreach (var goal in goals) goal.PaintShadow(canvas, camera);
        goals[0].PaintNet(canvas, camera, visual.Nets, largest);
        names.PaintRing(canvas, camera);
        foreach (var s in order.Where(visual.IsOnPitch))
            sprites.PaintShadow(canvas, camera.At(visual.tSprites[s].At), ActOf(s), looks[s]);
        sprites.PaintShadow(canvas, camera.At(Linesman), Watch());
        foreach (var (at, look) in onlookers.Where(x => camera.Sees(Rect.Around(camera.At(x.At), 3 * camera.Scale, 4 * camera.Scale))))
        {
            ClipSprites.Act act = new(new(KRBData.Frame.STAND, at.X > 0 ? 6 : 2),
                Joy == Cheer.Home ? KRBVisual.Mood.Glad : KRBVisual.Mood.None);
            sprites.PaintShadow(canvas, camera.At(at), act);
            var leap = Joy == Cheer.Home ? leaps * MathF.Abs(MathF.Sin((float)(Clock.UnscaledTime * 7 % 1000) + at.Y)) : 0;
            sprites.Paint(canvas, camera.At(at, leap), look, act);
        }
        var isBallDrawn = visual.Ball.At.Y > ClipGround.Length;
        if (isBallDrawn) ClipBall.Paint(canvas, camera, visual.Ball);
        foreach (var x in stands.HasPress ? photographers : []) PaintPhotographer(canvas, camera, camera.At(new(x, 60.1f)));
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
            sprites.Paint(canvas, camera.At(man.At, men[s].Height), looks[s], ActOf(s));
        }
        if (!isBallDrawn) ClipBall.Paint(canvas, camera, visual.Ball);
        sprites.Paint(canvas, camera.At(Linesman), linesman, Watch());
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) ClipGround.PaintCornerFlag(canvas, camera, side, -1);
        goals[1].PaintFrame(canvas, camera);
        goals[1].PaintNet(canvas, camera, visual.Nets, largest);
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
        var (mood, frame) = (visual.tSprites[s].Mood, men[s].Frame);
        var manners = mood == KRBVisual.Mood.None ? 1 : frame.Move is KRBData.Frame.RUN or KRBData.Frame.G_RUN ? 3 : 4;
        return new(frame, mood, s % manners);
    }

    private void Meet()
    {
        for (var s = 0; s < men.Length; s++) men[s] = new(visual.tSprites[s].Frame, visual.tSprites[s].Height);
    }

    /// <summary>He looks across the pitch, and runs along with the last defender.</summary>
    private ClipSprites.Act Watch()
    {
        var isRight = visual.Linesman.X > 0;
        return visual.bShowFlagUp ? new(new(KRBData.Frame.STAND, 4), HasFlag: true) : new(new(KRBData.Frame.STAND, isRight ? 5 : 3));
    }
}
