/*
 * Judges a finished scene by its touches, men, ball, passes, keeper and turning. Fault runs these
 * checks in that order and returns the first complaint; null means that none was found. The checks
 * only read the scene, so People, Poses, Ball and Touches must be filled up to scene.Length before
 * it is called.
 */
using System.Numerics;
using static Pitchvane.Game.KRBData;

namespace Pitchvane.Lab.Clips;

/// <summary>Finds what somebody who knows football would not believe. Such a clip is made again with other luck.</summary>
public sealed class Critic(Scene scene)
{
    private readonly Script script = scene.Script;

    public string? Fault() => FaultyTouch() ?? FaultyMan() ?? FaultyBall() ?? FaultyPass() ?? FaultyKeeper() ?? Waverer();

    private Vector2 Place(int man, int frame) => scene.People[man][frame].Place;

    private string? FaultyTouch()
    {
        foreach (var touch in scene.Touches)
        {
            var ball = scene.Ball[touch.Frame].Place;
            var distance = (Place(touch.Man, touch.Frame) - ball).Length();
            // Hands may reach 1.6 yards, everything else 0.95.
            if (distance > (touch.Kind == Kind.Hands ? 1.6f : 0.95f)) return $"{touch.Kind} from too far";
            if (touch.Kind is Kind.Hands or Kind.Tackle || touch.Man > 10 || touch.Flight.Lands > 0) continue;
            // Looks at the defenders without their keeper. The tenth of a yard forgives near ties:
            // with the toucher at 0.8, a defender at 0.75 passes and one at 0.65 is a fault.
            if (Enumerable.Range(12, 10).Any(x => (Place(x, touch.Frame) - ball).Length() < distance - 0.1f))
                return "a defender is nearer to the ball";
        }
        return null;
    }

    private string? FaultyMan()
    {
        // Counted over all men and the whole clip together, so a few odd frames pass and the
        // thirteenth is reported.
        var backwards = 0;
        for (var frame = 2; frame <= scene.Length; frame += 2)
            for (var man = 0; man < Replay.Players; man++)
            {
                var (moment, pose) = (scene.People[man][frame], scene.Poses[man][frame]);
                if (moment.Pace > 9.01f || MathF.Abs(moment.Place.X) > 41.5f || MathF.Abs(moment.Place.Y) > 62)
                    return "runs too fast or too far";
                // The way covered in two frames, because the loop takes every second one; the
                // limits below are meant for that span.
                var step = (moment.Place - Place(man, frame - 2)).Length();
                if (step > 0.3f) return "jumps";
                if (pose.Move == Frame.STAND && step > 0.075f && scene.Poses[man][frame - 2].Move == Frame.STAND)
                    return "slides while he stands";
                if (pose.Move == Frame.RUN && moment.Pace > 3.6f
                    && MathF.Abs(Film.Turn(Film.Angle(moment.Speed), pose.Direction * MathF.PI / 4)) > 1.75f && ++backwards > 12)
                    return "runs backwards";
                if (IsInside(man, frame)) return "two on one spot";
                if (IsRunThrough(man, frame)) return "the ball goes through somebody";
            }
        return null;
    }

    private bool IsInside(int man, int frame)
    {
        for (var other = man + 1; other < Replay.Players; other++)
        {
            // For 99 frames after the tackle every pair may come closer, not only the two men in
            // it, since bodies lie across each other there.
            var isTackled = script.Slide is { } slide && frame - Film.Frames(slide.Time) is > 0 and < 100;
            var least = script.IsWall(man) && script.IsWall(other) ? 0.5f : isTackled ? 0.25f : 0.55f;
            if ((Place(man, frame) - Place(other, frame)).Length() < least) return true;
        }
        return false;
    }

    private bool IsRunThrough(int man, int frame)
    {
        var ball = scene.Ball[frame];
        // A man is let off if he touches the ball within 45 frames of this one, as it has to come
        // close to him then.
        return frame < scene.Decided - 2 && man != 11 && ball.Height < 1.7f && (Place(man, frame) - ball.Place).Length() < 0.85f
            && !scene.Touches.Exists(x => x.Man == man && Math.Abs(x.Frame - frame) < 45);
    }

    private string? FaultyBall()
    {
        for (var frame = 2; frame <= scene.Length; frame += 2)
        {
            var (ball, before) = (scene.Ball[frame], scene.Ball[frame - 2]);
            // Written as a negated test so that a place that is not a number is reported too: each
            // comparison with NaN is false.
            if (!(MathF.Abs(ball.Place.X) <= 41.5f && MathF.Abs(ball.Place.Y) <= 63.3f)) return "the ball leaves the picture";
            var isOver = before.Place.Y < Film.GoalLine && ball.Place.Y >= Film.GoalLine
                && MathF.Abs(ball.Place.X) < Film.Post + 0.1f && ball.Height < Film.Bar + 0.1f;
            if (isOver && !scene.IsGoal && !scene.Aim.HitsPost) return "no goal, yet over the line";
        }
        return null;
    }

    /// <summary>Only where it is meant is anybody offside, and then by a yard.</summary>
    private string? FaultyPass()
    {
        for (var i = 0; i + 1 < scene.Touches.Count; i++)
        {
            var (pass, next) = (scene.Touches[i], scene.Touches[i + 1]);
            // A ball that goes to a defender next has no receiver to judge, and a corner's own
            // kick is exempt from offside.
            if (pass.Kind is not (Kind.Pass or Kind.Cross) || next.Man > 10
                || script.BuildUp == HighlightsDB.BuildUp.Corner && pass.Time <= script.SetPiece) continue;
            // The tenth of eleven in rising order is the second-last defender, keeper included.
            // With the last men at 57, 40 and 38 the line is 40, unless the ball is further on; a
            // receiver at 40.1 is then offside, while a pass meant to be offside needs 41.
            var line = Enumerable.Range(11, 11).Select(x => Place(x, pass.Frame).Y).Order().ElementAt(9);
            var ahead = Place(next.Man, pass.Frame).Y - Math.Max(line, scene.Ball[pass.Frame].Place.Y);
            var isJudged = script.IsOffside && pass.Frame == Film.Frames(script.Judged!.Value.Time);
            if (isJudged ? ahead < 1 : ahead > 0.05f) return isJudged ? "not offside" : "offside";
        }
        return null;
    }

    private string? FaultyKeeper()
    {
        var (aim, keeper) = (scene.Aim, scene.Keeper.Moments[scene.Aim.Meets]);
        var hands = keeper.Place.X + (aim.IsStanding ? 0 : aim.Side * Goalkeeper.Hands);
        if (scene.Ending is Ending.Held or Ending.Corner) return MathF.Abs(hands - aim.At.X) > 0.45f ? "his hands miss the ball" : null;
        // A scored shot must pass at least 0.2 yards beyond the diving hands: with Side 1 and
        // hands at X 2, a ball at 2.1 is a fault.
        return scene.IsGoal && !aim.IsStanding && (aim.At.X - hands) * aim.Side < 0.2f ? "the ball goes through the keeper" : null;
    }

    /// <summary>Nobody turns to and fro.</summary>
    private string? Waverer()
    {
        for (var man = 1; man < Replay.Players; man++)
        {
            var (poses, last, way, times) = (scene.Poses[man], 0, 0, 0);
            for (var frame = 1; frame <= scene.Length; frame++)
            {
                // The shorter way round the eight directions: from 7 to 0 gives 1, from 0 to 7
                // gives -1.
                var turn = (poses[frame].Direction - poses[frame - 1].Direction + 12) % 8 - 4;
                if (turn == 0) continue;
                // Counts a turn against the one before it when they are less than 36 frames apart;
                // the third such change for one man is a fault. The first turn never counts, since
                // way is still 0.
                if (way * turn < 0 && frame - last < 36 && ++times > 2) return "turns to and fro";
                (last, way) = (frame, turn);
            }
        }
        return null;
    }
}
