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

    /// <summary>What a figure and its two shadows reach, in its own yards around its feet.</summary>
    private static readonly Rect reach = new(-1.8f, -2.7f, 3.6f, 3.6f), shadowReach = new(-2, -1.8f, 4.2f, 2.9f);

    private readonly Dictionary<(ClipLook? Look, Act Act), Bitmap> known = [];
    private float size;
    private int pixels;

    /// <summary>One way to stand or run, and the mood in it.</summary>
    /// <param name="Manner">People are glad and sad in different ways.</param>
    internal readonly record struct Act(FigureFrame Frame, KRBVisual.Mood Mood = KRBVisual.Mood.None, int Manner = 0, bool HasFlag = false);

    public void Dispose() => Forget();

    /// <param name="yard">Of a figure, in points.</param>
    public void Resize(float yard)
    {
        if (size == yard) return;
        Forget();
        size = yard;
    }

    public void PaintShadow(Canvas canvas, Vector2 at, Act act) => Paint(canvas, at, null, act, shadowReach);

    public void Paint(Canvas canvas, Vector2 at, ClipLook look, Act act) => Paint(canvas, at, look, act, reach);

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

    private void Paint(Canvas canvas, Vector2 at, ClipLook? look, Act act, Rect reach)
    {
        if (!known.TryGetValue((look, act), out var picture))
        {
            if (pixels > mostPixels) Forget();
            picture = known[(look, act)] =
                Picture.Paint(reach.Width * size, reach.Height * size, x => Draw(x, look, act, reach), Ui.PixelScale);
            pixels += (int)(picture.Width * picture.Height * Ui.PixelScale * Ui.PixelScale);
        }
        var scale = Ui.PixelScale;
        var corner = new Vector2(MathF.Round((at.X + reach.X * size) * scale), MathF.Round((at.Y + reach.Y * size) * scale)) / scale;
        canvas.Draw(picture, new Rect(corner.X, corner.Y, picture.Width, picture.Height));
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
        // Two floodlights throw two shadows: the figure itself, laid down.
        foreach (var (right, up, dark) in (ReadOnlySpan<(float, float, float)>)[(-0.55f, -0.3f, 0.15f), (0.62f, 0.42f, 0.3f)])
        {
            canvas.SaveFaded(dark);
            canvas.LayDown(right, up);
            new ClipFigure(canvas, size, shadowLook, Color.Black).Paint(pose, act.Frame.Direction, tilt, height);
            canvas.Restore();
        }
    }

    private static readonly ClipLook shadowLook = new(ClipStrip.Photographer, Color.Black, null);

    private void Forget()
    {
        foreach (var picture in known.Values) picture.Dispose();
        known.Clear();
        pixels = 0;
    }
}
