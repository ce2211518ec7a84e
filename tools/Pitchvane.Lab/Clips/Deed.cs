/*
 * Turns the touches, the slide and the wall of a scene into moves that are more than running. Of
 * collects them for each man, Holds tells during which frames a move keeps him from turning, and
 * At gives picture and height for one frame. Timing is counted from Frame, so what comes before it
 * is negative. Rival reads places from scene.People, which must therefore be filled up to the
 * headed touches before Of is called.
 */
namespace Pitchvane.Lab.Clips;

public enum DeedKind { Jump, Hop, DivingHeader, Slide, Fall }

/// <summary>Something that is more than running: it has its middle at a frame, and a height.</summary>
public sealed record Deed(int Frame, DeedKind Kind, float Top = 0)
{
    public static ILookup<int, Deed> Of(Scene scene)
    {
        var deeds = new List<(int Man, Deed Deed)>();
        foreach (var touch in scene.Touches.Where(x => x.IsHeader))
            deeds.Add((touch.Man, new(touch.Frame, touch.Kind == Clips.Kind.DivingHead ? DeedKind.DivingHeader : DeedKind.Jump, 0.52f)));
        // The marker jumps three frames late and less high, so the header stays with the man who
        // has the touch. Diving heads bring no rival.
        foreach (var touch in scene.Touches.Where(x => x.Kind is Clips.Kind.Head or Clips.Kind.Nod))
            if (Rival(scene, touch) is { } rival) deeds.Add((rival, new(touch.Frame + 3, DeedKind.Jump, 0.36f)));
        if (scene.Script.Slide is { } slide)
        {
            deeds.Add((slide.Man, new(Film.Frames(slide.Time), DeedKind.Slide)));
            // The victim falls seven frames after the slide's middle, about a tenth of a second.
            deeds.Add((slide.Victim, new(Film.Frames(slide.Time) + 7, DeedKind.Fall)));
        }
        // The remainder by 3 spreads the hops over three neighbouring frames, so the wall does not
        // rise as one.
        foreach (var man in scene.Script.Wall)
            deeds.Add((man, new(Film.Frames(scene.Script.SetPiece + 0.36f) + man % 3, DeedKind.Hop, 0.36f)));
        return deeds.ToLookup(x => x.Man, x => x.Deed);
    }

    /// <summary>While it lasts he does not turn.</summary>
    public bool Holds(int frame) => (frame - Frame) is var since && Kind switch
    {
        DeedKind.Slide => since is > -16 and < 62,
        DeedKind.Fall => since is >= 0 and < 112,
        DeedKind.DivingHeader => since > -13,
        _ => Math.Abs(since) < 20,
    };

    /// <summary>His picture and height; null when he only runs or stands.</summary>
    public (FigureFrame Pose, float Height)? At(int frame, int direction)
    {
        var since = frame - Frame;
        return Kind switch
        {
            DeedKind.Jump or DeedKind.Hop => Jump(since, direction),
            DeedKind.DivingHeader when since is > -12 and < 20 => (new(KRBData.Frame.DIVEHEAD, direction),
                0.55f * (since < 0 ? 1 + since / 12f : 1 - since * since / 400f)),
            DeedKind.DivingHeader when since >= 20 => (new(KRBData.Frame.FALL, direction, 1), 0),
            DeedKind.Slide when since is > -16 and < 34 => (new(KRBData.Frame.SLIDE, direction), 0),
            DeedKind.Slide when since is >= 34 and < 60 => (new(KRBData.Frame.FALL, direction), 0),
            DeedKind.Fall when since is >= 0 and < 110 => (new(KRBData.Frame.FALL, direction, since < 14 ? 0 : 1), 0),
            _ => null,
        };
    }

    /// <summary>The marker jumps with the man who heads.</summary>
    private static int? Rival(Scene scene, Touch touch)
    {
        var place = scene.People[touch.Man][touch.Frame].Place;
        var near = Enumerable.Range(12, 10).MinBy(x => (scene.People[x][touch.Frame].Place - place).Length());
        // Beyond 2.6 yards even the nearest of 12 to 21 is too far off to jump.
        return (scene.People[near][touch.Frame].Place - place).Length() < 2.6f ? near : null;
    }

    private (FigureFrame Pose, float Height)? Jump(int since, int direction)
    {
        // Frames from take-off to the top, out of the fall time for Top; share then runs from -1
        // at take-off to 1 at landing.
        var half = MathF.Sqrt(2 * Top / BallState.Gravity) * Film.Rate;
        var share = since / half;
        if (share is > -1 and < 1)
        {
            var pose = Kind == DeedKind.Hop ? new FigureFrame(KRBData.Frame.STAND, direction)
                : new(KRBData.Frame.JUMPHEAD, direction, share < -0.45f ? 0 : share < 0.4f ? 1 : 2);
            // Halfway up in time, at share -0.5, he already has three quarters of the height: 0.39
            // of 0.52.
            return (pose, Top * (1 - share * share));
        }
        // Up to four frames before take-off the first picture shows him still on the ground. A hop
        // has no such run-up.
        return Kind == DeedKind.Jump && since < 0 && since > -half - 4 ? (new(KRBData.Frame.JUMPHEAD, direction), 0) : null;
    }
}
