using System.Numerics;
using Move = Pitchvane.Game.KRBData.Frame;

namespace Pitchvane.Game;

/// <summary>
/// Small figures as pixels. Each is drawn with its joints when it is first seen, and copied from then on: twenty-two men and their
/// shadows would take too long otherwise.
/// </summary>
internal sealed class ClipSprites : IDisposable
{
    private const int mostPixels = 16_000_000;

    /// <summary>What a figure reaches, upright or lying, and what its shadows do, in its own yards around its feet.</summary>
    private static readonly Rect reach = new(-1.2f, -2.6f, 2.4f, 3.1f), farReach = new(-1.8f, -2.7f, 3.6f, 3.6f),
        shadowReach = new(-2, -1.8f, 4.2f, 2.9f);

    private readonly Dictionary<(ClipLook? Look, Act Act), Bitmap> known = [];

    /// <summary>How everybody and his shadow were painted last.</summary>
    private readonly Dictionary<(ClipLook Who, bool IsShadow), (Bitmap Picture, Rect Reach)> last = [];
    private float size, shown;
    private int pixels, made;

    /// <summary>One way to stand or run, and the mood in it.</summary>
    /// <param name="Manner">People are glad and sad in different ways.</param>
    internal readonly record struct Act(FigureFrame Frame, KRBVisual.Mood Mood = KRBVisual.Mood.None, int Manner = 0, bool HasFlag = false);

    public void Dispose() => Forget();

    /// <summary>
    /// After a goal everybody moves in another way at once: so many new pictures are made a frame, and who has none yet stays as he was.
    /// </summary>
    public int MostAtOnce { get; init; } = int.MaxValue;

    /// <summary>Sun or clouds throw one shadow, floodlights two.</summary>
    public bool IsLitByLamps { get; init; } = true;

    /// <param name="yard">Of a figure, in points.</param>
    /// <param name="largest">It will not be larger: from there the pictures are made smaller, as long as it changes.</param>
    public void Resize(float yard, float largest = 0)
    {
        (shown, made) = (yard, 0);
        if (largest <= 0) largest = yard;
        if (size == largest) return;
        Forget();
        size = largest;
    }

    /// <param name="who">Throws it; all shadows of one movement are alike.</param>
    public void PaintShadow(Canvas canvas, Vector2 at, Act act, ClipLook? who = null) => Paint(canvas, at, null, act, shadowReach, who);

    public void Paint(Canvas canvas, Vector2 at, ClipLook look, Act act) => Paint(canvas, at, look, act, ReachOf(look, act), look);

    /// <summary>He will be seen like this: his pictures are made now, if there is time for them.</summary>
    public void Prepare(ClipLook look, Act act)
    {
        if (made < MostAtOnce && !known.ContainsKey((look, act))) Make(look, act, ReachOf(look, act));
        if (made < MostAtOnce && !known.ContainsKey((null, act))) Make(null, act, shadowReach);
    }

    /// <summary>Other people come, or the same at another place.</summary>
    public void Begin() => last.Clear();

    private static Rect ReachOf(ClipLook look, Act act) => look.Strip != ClipStrip.Linesman && act is
    {
        HasFlag: false, Frame.Move: Move.RUN or Move.G_RUN or Move.STAND or Move.G_STAND
    } ? reach : farReach;

    private static (ClipPose Pose, float Tilt, float Height) PoseOf(Act act)
    {
        var (move, direction, step) = act.Frame;
        var isLeft = move == Move.G_DIVEL == (direction == 4); // both names mean a side of the screen
        return move switch
        {
            Move.DIVEHEAD => (ClipPose.Fly, 0, 0),
            Move.FALL => (act.Manner < 0 ? ClipPose.Crouch : ClipPose.Sit, 0, 0),
            Move.G_DIVEL or Move.G_DIVER when step == 0 => (ClipPose.Ready, 0, 0),
            Move.G_DIVEL or Move.G_DIVER => (step == 3 ? ClipPose.Flat : ClipPose.Dive,
                (isLeft ? 1 : -1) * (step switch { 1 => 0.75f, 2 => 1.35f, _ => 1.5f }),
                step switch { 1 => 0.55f, 2 => 0.22f, _ => 0.16f }),
            Move.G_STAND when act.Mood == KRBVisual.Mood.None => (ClipPose.Ready, 0, 0),
            Move.JUMPHEAD => (ClipPose.Leap(step), 0, 0),
            Move.SLIDE => (ClipPose.Slide, 0, 0),
            Move.THROW => (ClipPose.Throw(step), 0, 0),
            Move.SHIELD => (ClipPose.Shield, 0, 0),
            Move.RUN or Move.G_RUN => (Running(act, step / 8f), 0, 0),
            _ => (Standing(act), 0, 0),
        };
    }

    private static ClipPose Running(Act act, float step) => act.Mood switch
    {
        KRBVisual.Mood.Kicks => ClipPose.Shot,
        KRBVisual.Mood.Scorer => ClipPose.Wheel(step),
        KRBVisual.Mood.Glad => (act.Manner % 3) switch { 0 => ClipPose.FistUp(step), 1 => ClipPose.ArmsUp(step), _ => ClipPose.Run(step) },
        KRBVisual.Mood.Sad => ClipPose.Run(step, 0.55f),
        _ => ClipPose.Run(step),
    };

    private static ClipPose Standing(Act act) => act switch
    {
        { HasFlag: true } => ClipPose.Claim,
        { Mood: KRBVisual.Mood.Scorer or KRBVisual.Mood.Glad } => ClipPose.ArmsUp(0.15f),
        { Mood: KRBVisual.Mood.Sad } =>
            (act.Manner % 4) switch { 0 => ClipPose.HandsOnHead, 1 => ClipPose.Hips, 2 => ClipPose.HandsOnKnees, _ => ClipPose.Stand },
        _ => ClipPose.Stand,
    };

    private void Paint(Canvas canvas, Vector2 at, ClipLook? look, Act act, Rect reach, ClipLook? who)
    {
        if (!known.TryGetValue((look, act), out var picture))
        {
            var mustWait = made >= MostAtOnce && who is not null && last.ContainsKey((who, look is null));
            (picture, reach) = mustWait ? last[(who!, look is null)] : (Make(look, act, reach), reach);
        }
        if (who is not null && MostAtOnce < int.MaxValue) last[(who, look is null)] = (picture, reach);
        var scale = Ui.PixelScale;
        var corner = new Vector2(MathF.Round((at.X + reach.X * shown) * scale), MathF.Round((at.Y + reach.Y * shown) * scale)) / scale;
        canvas.Save();
        canvas.Move(corner.X, corner.Y);
        canvas.Scale(shown / size);
        canvas.Draw(picture);
        canvas.Restore();
    }

    private Bitmap Make(ClipLook? look, Act act, Rect reach)
    {
        made++;
        if (pixels > mostPixels) ForgetOldest();
        var picture = Picture.Paint(reach.Width * size, reach.Height * size, x => Draw(x, look, act, reach), Ui.PixelScale).Trim();
        pixels += (int)(picture.Bytes / 4);
        return known[(look, act)] = picture;
    }

    private void Draw(Canvas canvas, ClipLook? look, Act act, Rect reach)
    {
        canvas.Move(-reach.X * size, -reach.Y * size);
        var (pose, tilt, height) = PoseOf(act);
        if (look is not null)
        {
            Vector2? flag = look.Strip != ClipStrip.Linesman ? null : act.HasFlag ? new(-0.12f, -0.95f) : new(-0.3f, 0.8f);
            new ClipFigure(canvas, size, look) { Flag = flag }.Paint(pose, act.Frame.Direction, tilt, height);
            return;
        }
        // A shadow is the figure itself, laid down.
        foreach (var (right, up, dark) in IsLitByLamps ? ofLamps : ofSun)
        {
            canvas.SaveFaded(dark);
            canvas.LayDown(right, up);
            new ClipFigure(canvas, size, shadowLook, Color.Black).Paint(pose, act.Frame.Direction, tilt, height);
            canvas.Restore();
        }
    }

    private static readonly (float Right, float Up, float Dark)[]
        ofLamps = [(-0.55f, -0.3f, 0.15f), (0.62f, 0.42f, 0.3f)], ofSun = [(0.85f, 0.36f, 0.3f)];

    private static readonly ClipLook shadowLook = new(ClipStrip.Photographer, Color.Black, null);

    /// <summary>Not all at once, or everybody would have to be painted again in one frame.</summary>
    private void ForgetOldest()
    {
        var seen = last.Values.Select(x => x.Picture).ToHashSet();
        foreach (var (act, picture) in known.Where(x => !seen.Contains(x.Value)).Take(known.Count / 3).ToList())
        {
            pixels -= (int)(picture.Bytes / 4);
            picture.Dispose();
            known.Remove(act);
        }
    }

    private void Forget()
    {
        foreach (var picture in known.Values) picture.Dispose();
        known.Clear();
        last.Clear();
        pixels = 0;
    }
}
