/*
 * Writes the keeper's moments, one per frame, so that the index in Moments is the frame number.
 * Watch lets him follow the ball towards Home, Dive takes over from the last moment with a side
 * step and then a catch or a flight, and Rest holds him still to the end. GetUp only sets a frame:
 * the next Watch keeps him down until then and afterwards lets him walk again. Watch must have run
 * before the others, since they build on Last.
 */
using System.Numerics;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;

namespace Pitchvane.Lab.Clips;

/// <summary>The keeper of the attacked goal: he stands where a keeper stands, a little behind the ball, until somebody shoots.</summary>
public sealed class Goalkeeper(Script script)
{
    /// <summary>His hands, when he dives, are so far from his hips.</summary>
    public const float Hands = 1.05f;

    /// <summary>
    /// He acts on where the ball was eight frames ago, a ninth of a second.
    /// </summary>
    private const int Lag = 8;

    private Body body = new(new(0, 56.8f), Vector2.Zero, 5.2f);
    private int liesUntil;

    public List<Moment> Moments { get; } = [];

    public Moment Last => Moments[^1];

    public void Watch(IReadOnlyList<BallState> ball, int until)
    {
        for (var frame = Moments.Count; frame <= until; frame++)
        {
            if (frame < liesUntil)
            {
                // In the last 14 frames before he is up his reach goes back to 0.
                Lie(isRising: frame > liesUntil - 15);
                continue;
            }
            var seen = ball[Math.Clamp(frame - Lag, 0, ball.Count - 1)];
            // At the first frame he is put on his place instead of walking there.
            if (frame == 0) body.Place = Home(seen, 0);
            var way = Home(seen, frame) - body.Place;
            var distance = way.Length();
            // Within 0.18 yards he stands still. Otherwise he goes 2.6 yards a second for each
            // yard missing, and at most 4.2, from about 1.6 yards on.
            body.Push(distance < 0.18f ? Vector2.Zero : way / distance * Math.Min(4.2f, distance * 2.6f));
            Moments.Add(new(body.Place, body.Speed));
        }
    }

    /// <summary>The dive is timed from its end: his hands have come all the way when the ball is there.</summary>
    public void Dive(Aim aim)
    {
        var start = Last;
        var first = Moments.Count;
        for (var frame = first; frame <= aim.Leaps; frame++)
        {
            // Stands at 0 until Steps and grows to 1 at Leaps. The lower bound of 1 keeps a step
            // without frames from dividing by zero.
            var share = Math.Clamp((frame - aim.Steps) / Math.Max(1f, aim.Leaps - aim.Steps), 0, 1);
            var pace = frame > aim.Steps ? aim.StepWay / Math.Max(0.05f, (aim.Leaps - aim.Steps) * Film.Step) : 0;
            Moments.Add(new(start.Place + Aside(aim, aim.StepWay * share), Aside(aim, pace)));
        }
        if (aim.IsStanding) Catch(aim);
        else Fly(aim);
    }

    /// <summary>After a first save he gets up again.</summary>
    public void GetUp(int frame) => liesUntil = frame;

    public void Rest(int until)
    {
        while (Moments.Count <= until) Moments.Add(Last with { Speed = Vector2.Zero });
    }

    private static Vector2 Aside(Aim aim, float way) => new(aim.Side * way, 0);

    private void Lie(bool isRising)
    {
        Moments.Add(Last with { Speed = Vector2.Zero, Reach = isRising ? 0 : Last.Reach });
        // A dive writes moments without moving the body, so the body is set anew where he lies;
        // otherwise he would walk on from his place before the dive.
        body = new(Last.Place, Vector2.Zero, 5.2f);
    }

    private void Catch(Aim aim)
    {
        var start = Last.Place;
        // Up evenly until the ball is there, then down again within 18 frames.
        var (jump, down) = (aim.Meets - aim.Leaps, Film.Frames(0.25f));
        for (var i = 1; i <= jump; i++)
        {
            var share = (float)i / jump;
            Moments.Add(new(start + Aside(aim, aim.DiveWay * share), Aside(aim, aim.DiveWay / (jump * Film.Step)), aim.DiveHeight * share));
        }
        for (var i = 1; i <= down; i++)
            Moments.Add(new(start + Aside(aim, aim.DiveWay), Vector2.Zero, aim.DiveHeight * (1 - (float)i / down)));
    }

    private void Fly(Aim aim)
    {
        var time = Math.Max(0.05f, (aim.Meets - aim.Leaps) * Film.Step);
        // The first rise is chosen so that gravity leaves him at exactly DiveHeight when the ball
        // arrives.
        var (pace, rise) = (aim.DiveWay / time, aim.DiveHeight / time + BallState.Gravity * time / 2);
        var place = Last.Place;
        var height = 0f;
        var ground = 0;
        // Goes on for 20 frames after landing, but never longer than 90 in all.
        for (var i = 1; i <= 90 && (ground == 0 || i <= ground + 20); i++)
        {
            var frame = aim.Leaps + i;
            place += Aside(aim, pace * Film.Step);
            if (ground == 0)
            {
                height = Math.Max(0, height + rise * Film.Step - BallState.Gravity * Film.Step * Film.Step / 2);
                rise -= BallState.Gravity * Film.Step;
                if (frame >= aim.Meets) pace *= 0.965f;
                // Only ground touched at or after Meets counts as landing.
                if (height <= 0.001f && frame >= aim.Meets) ground = i;
            }
            else pace *= 0.86f;
            var reach = i < 6 ? 0 : i < 12 && frame < aim.Meets ? 1 : ground > 0 ? 3 : 2;
            Moments.Add(new(place, Vector2.Zero, height, aim.Side, reach));
        }
    }

    /// <summary>On the line from the ball to his goal, further out the further away it is, and far out against a man alone.</summary>
    private Vector2 Home(BallState ball, int frame)
    {
        // A quarter yard before the line, swaying half a yard to either side.
        if (script.BuildUp == BuildUp.Penalty) return new(0.5f * MathF.Sin(frame * 0.09f), 57.75f);
        if (script.Wall.Length > 0) return new(-1.1f + 0.25f * MathF.Sin(frame * 0.06f), 57);
        var way = Film.Goal - ball.Place;
        var distance = Math.Max(way.Length(), 1);
        var isWide = Math.Abs(ball.Place.X) > 16 && way.Y < 24;
        var isCross = script.BuildUp is BuildUp.Cross or BuildUp.Corner || script.IsSetPiece;
        // A ball straight ahead at 30 yards brings him 3.4 yards out, to 54.6; the two lines below
        // may still change that for a man alone or a cross.
        var off = isWide ? 1.3f : Math.Clamp(1 + distance * 0.08f, 1.2f, 5);
        if (script.Judged is not null && !isCross && ball.Place.Y > 38) off = Math.Clamp(distance * 0.3f, 1.2f, 3.9f);
        if (isCross) off = Math.Min(off, script.BuildUp == BuildUp.Corner ? 0.9f : 1.2f);
        // Never more than 2.7 yards from the middle, nor nearer than 0.7 to the line.
        return new(Math.Clamp(ball.Place.X / distance * off * (isWide ? 0.8f : 1.15f), -2.7f, 2.7f),
            Film.GoalLine - Math.Max(0.7f, way.Y / distance * off));
    }
}
