using static Pitchvane.Game.KRBData;

namespace Pitchvane.Lab.Clips;

/// <summary>Finds the pictures for how somebody moves.</summary>
public sealed class Acting(Scene scene, int man, IReadOnlyList<Deed> deeds)
{
    private const float Eighth = MathF.PI / 4;

    private readonly List<Moment> moments = scene.People[man];
    private readonly Stride stride = new(scene.People[man],
        scene.Touches.Where(x => x.Man == man && x.Kind != Kind.Hands).Select(x => x.Frame), man * 1.7f);
    private bool isMoving, isWatching;
    private int direction = -1, held, lastTurn, watched;

    public static void Play(Scene scene)
    {
        var deeds = Deed.Of(scene);
        for (var man = 0; man < Replay.Players; man++) scene.Poses[man] = new Acting(scene, man, [.. deeds[man]]).Play();
    }

    private bool IsKeeper => man is 0 or 11;

    private FigureFrame[] Play()
    {
        var poses = new FigureFrame[scene.Length + 1];
        for (var frame = 0; frame <= scene.Length; frame++) poses[frame] = PoseAt(frame);
        return poses;
    }

    private FigureFrame PoseAt(int frame)
    {
        var moment = moments[frame];
        isMoving = moment.Pace > (isMoving ? 0.55f : 0.95f);
        Face(Look(moment, frame), frame, moment.Pace);
        if (moment.DiveSide != 0) return new(moment.DiveSide < 0 ? Frame.G_DIVEL : Frame.G_DIVER, 4, moment.Reach);
        foreach (var deed in deeds)
            if (deed.At(frame, direction) is var (pose, height))
            {
                moments[frame] = moment with { Height = height };
                return pose;
            }
        return new(isMoving ? IsKeeper ? Frame.G_RUN : Frame.RUN : IsKeeper ? Frame.G_STAND : Frame.STAND,
            direction, isMoving ? StepAt(frame) : 0);
    }

    /// <summary>Whoever backs away from the ball puts his feet behind him.</summary>
    private int StepAt(int frame)
    {
        var isBackwards = MathF.Abs(Film.Turn(Film.Angle(moments[frame].Speed), direction * Eighth)) > MathF.PI / 2;
        return isBackwards ? 7 - stride.At(frame) : stride.At(frame);
    }

    /// <summary>He looks where he runs. Who defends near the ball keeps his eyes on it while he gives way or steps aside.</summary>
    private float Look(Moment moment, int frame)
    {
        var ball = scene.Ball[frame].Place - moment.Place;
        var (way, seen) = (Film.Angle(moment.Speed), Film.Angle(ball));
        if (!isMoving) return seen;
        var off = MathF.Abs(Film.Turn(way, seen));
        var mayWatch = man > 10 || IsKeeper || scene.Script.IsSetPiece && frame < Film.Frames(scene.Script.SetPiece) - 10;
        var isNear = man > 10 && ball.Length() < 10;
        if (frame - watched < 24 && mayWatch) return isWatching ? seen : way;
        var (isAside, before) = (isNear && off < 1.75f, isWatching);
        isWatching = mayWatch && ball.Length() < (scene.Script.IsSetPiece ? 60 : 34)
            && (isWatching
                ? moment.Pace < (isAside ? 4.4f : 3.3f) && (isNear || off > 0.7f)
                : moment.Pace < (isAside ? 3.4f : 2.6f) && (isNear || off > 1.25f));
        if (isWatching != before) watched = frame;
        return isWatching ? seen : way;
    }

    /// <summary>By an eighth at a time, and slowly unless he has to.</summary>
    private void Face(float look, int frame, float pace)
    {
        var wish = look / Eighth;
        if (direction < 0) direction = ((int)MathF.Round(wish) % 8 + 8) % 8;
        var off = MathF.IEEERemainder(wish - direction, 8);
        held++;
        var isSharp = MathF.Abs(off) > 1.4f;
        if (MathF.Abs(off) <= (pace < 3.5f ? 0.8f : 0.7f) || held <= (isSharp ? 4 : pace < 3.5f ? 16 : 9)
            || deeds.Any(x => x.Holds(frame))) return;
        var turn = MathF.Sign(off);
        if (turn != lastTurn && held < 40 && !isSharp) return;
        direction = (direction + turn + 8) % 8;
        lastTurn = turn;
        held = 0;
    }
}
