/*
 * Carries the film on from the last shot to its end. Play lays the ball's path up to the deciding
 * frame, lets the keeper dive, has Announce set events and length, and then adds one ball state
 * per frame until the length is reached. The ball list, the keeper's moments and the scene's
 * events share the same frame numbers, so the order of these steps matters. False means that this
 * try is of no use, and what was already added to the scene stays there.
 */
using System.Numerics;
using Events = Pitchvane.Game.KRBData.HighlightEvents;

namespace Pitchvane.Lab.Clips;

/// <summary>After the last shot: into the net, into his hands, round the post or past it; and how much film is left then.</summary>
public sealed class Finish(Scene scene)
{
    /// <summary>What is shorter is over before one has looked. Nobody waits long for a set piece.</summary>
    private const int Shortest = 360, ShortestSetPiece = 250;

    /// <summary>
    /// The back of the net is thus at 59.75 and the boards behind it at 61.
    /// </summary>
    private const float NetDepth = 1.75f, Boards = 61;

    private readonly List<BallState> ball = scene.Ball;
    private readonly Aim aim = scene.Aim;

    public bool Play(Touch shot)
    {
        var isSaved = scene.Ending is Ending.Held or Ending.Corner;
        // A path holds one state for each frame after the shot, so a saved ball stops exactly at
        // the frame where the hands meet it.
        ball.AddRange(isSaved ? aim.Path.Take(aim.Meets - shot.Frame) : aim.Path);
        scene.Keeper.Dive(aim);
        scene.Decided = ball.Count - 1;
        if (isSaved) scene.Touches.Add(new((float)aim.Meets / Film.Rate, 11, Kind.Hands));
        if (scene.Ending == Ending.Corner && !Deflect()) return false;
        if (scene.Ending == Ending.Miss && aim.HitsPost) BounceOff();
        if (!Announce()) return false;
        // Needs the dive to be there already, since it reads the keeper's moment at Meets.
        var hold = isSaved ? Hold() : null;
        // One state more than Length, because frame Length itself must have a ball too.
        while (ball.Count <= scene.Length) ball.Add(scene.Ending switch
        {
            Ending.Goal => InNet(ball[^1].Next(2.2f)),
            Ending.Held => hold!(ball.Count),
            Ending.Corner => Behind(ball[^1].Next(1.4f)),
            _ => Behind(ball[^1].Next(aim.HitsPost ? 0.9f : 1.8f)),
        });
        return true;
    }

    /// <summary>Events and length. The flag goes up only after the ball is in the net: until then nobody knows.</summary>
    private bool Announce()
    {
        var (events, decided) = (scene.Events, scene.Decided);
        scene.Length = decided + Film.Frames(scene.Chance.Between(1.15f, 1.4f));
        if (scene.Script.IsOffside)
        {
            var pass = Film.Frames(scene.Script.Judged!.Value.Time);
            // The flag comes 118 frames after the pass, or 0.45 seconds after the goal if that is
            // earlier. Pass 200 and goal 300 give 318; with the goal at 330 it would still be 318,
            // before the ball is in, and the try is dropped.
            scene.Flag = Math.Min(pass + 118, decided + Film.Frames(0.45f));
            // The pass must also leave a full second of film before it, and the flag at least 52
            // frames after it.
            if (pass < 72 || scene.Flag < Math.Max(pass + 52, decided)) return false;
            events[pass] |= Events.INTENTPASS;
            events[decided] |= Events.GOAL_ANIM | Events.SFX_NET;
            events[scene.Flag] |= Events.FLAG_UP | Events.CROWD_ANGRY;
            scene.Length = scene.Flag + Film.Frames(0.85f);
        }
        else if (scene.IsGoal)
        {
            events[decided] |= Events.GOAL_ANIM | Events.SFX_NET | Events.CROWD_CHEER;
            scene.Length = decided + 42;
            events[decided + 35] |= Events.CELEBRATION;
        }
        else
        {
            events[decided] |= Events.CROWD_OOH;
            if (scene.Ending != Ending.Miss) events[decided] |= Events.SFX_BALL;
            else if (aim.HitsPost) events[decided] |= Events.SFX_POST;
        }
        // A goal hands over to the celebration, which needs no more film.
        if (!scene.IsGoal) scene.Length = Math.Max(scene.Length, scene.Script.IsSetPiece ? ShortestSetPiece : Shortest);
        return scene.Length <= Scene.Longest;
    }

    private static BallState InNet(BallState ball)
    {
        if (ball.Place.Y > Film.GoalLine + NetDepth)
        {
            // Back onto the net, with a tenth of the speed returning towards the pitch.
            ball.Place = ball.Place with { Y = Film.GoalLine + NetDepth };
            ball.Speed *= new Vector2(0.35f, -0.1f);
            if (ball.Rise > 0) ball.Rise *= 0.3f;
        }
        if (MathF.Abs(ball.Place.X) > Film.Post - 0.15f)
        {
            // The side nets stand at 3.95, a little inside the posts.
            ball.Place = ball.Place with { X = MathF.Sign(ball.Place.X) * (Film.Post - 0.15f) };
            ball.Speed *= new Vector2(-0.15f, 1);
        }
        if (ball.Height > Film.Bar - 0.2f) ball.Rise = Math.Min(ball.Rise, 0);
        // Just behind the line the ball loses whatever speed would take it back onto the pitch.
        if (ball.Place.Y < Film.GoalLine + 0.25f) ball.Speed = ball.Speed with { Y = Math.Max(0, ball.Speed.Y) };
        return ball;
    }

    /// <summary>Low balls come back from the boards, high ones fall among the people.</summary>
    private static BallState Behind(BallState ball)
    {
        // A ball too high for the boards flies 1.3 yards further before it is slowed.
        if (ball.Place.Y > Boards && ball.Speed.Y > 0 && ball.Height < 1.1f) ball.Speed *= new Vector2(0.5f, -0.14f);
        else if (ball.Place.Y > Boards + 1.3f && ball.Speed.Y > 0) ball.Speed *= new Vector2(0.3f, -0.06f);
        return ball;
    }

    /// <summary>Round the post, and clearly so.</summary>
    private bool Deflect()
    {
        var last = ball[^1];
        var time = scene.Chance.Between(0.3f, 0.42f);
        var (aside, left) = (MathF.Abs(last.Place.X), Film.GoalLine - last.Place.Y);
        // So near the line no believable way round the post is left, and the division below would
        // blow up.
        if (left < 0.2f) return false;
        // Stretches the way so that it crosses the goal line half a yard outside the post. From 2
        // yards aside and 1 before the line: 2 + 2.6 * 1.3 = 5.38 at 0.3 behind it, and 4.6 on the
        // line.
        var past = aside + (Film.Post + 0.5f - aside) * (left + 0.3f) / left;
        var behind = new Vector2(aim.Side * Math.Max(past, aside + scene.Chance.Between(1.6f, 3)), Film.GoalLine + 0.3f);
        ball[^1] = last with { Speed = (behind - last.Place) / time, Rise = scene.Chance.Between(1, 3) };
        return true;
    }

    /// <summary>
    /// Back into the field with 42 percent of the speed, and sideways towards the middle of the
    /// goal.
    /// </summary>
    private void BounceOff() => ball[^1] = ball[^1] with
    {
        Speed = new(-MathF.Sign(ball[^1].Place.X) * scene.Chance.Between(1, 5), ball[^1].Speed.Y * -0.42f),
    };

    /// <summary>He draws it to his chest.</summary>
    private Func<int, BallState> Hold()
    {
        var (keeper, caught) = (scene.Keeper.Moments, ball[^1]);
        var start = keeper[aim.Meets];
        // Kept relative to the keeper, so the ball goes along with him while he lands and slides.
        var from = new Vector3(caught.Place - start.Place, caught.Height - start.Height);
        var chest = aim.IsStanding ? new Vector3(0, -0.32f, 1.15f) : new(aim.Side * 0.62f, -0.32f, 0.22f);
        return frame =>
        {
            // After his last moment he lies still, and the ball with him.
            var man = keeper[Math.Min(frame, keeper.Count - 1)];
            var at = Vector3.Lerp(from, chest, Math.Clamp((frame - aim.Meets) / 30f, 0, 1));
            return new(man.Place + new Vector2(at.X, at.Y), man.Height + at.Z, Vector2.Zero, 0);
        };
    }
}
