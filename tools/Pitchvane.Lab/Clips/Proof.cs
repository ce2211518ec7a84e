/*
 * Checks the clip library in two passes and returns the faults as text. EmptySearches counts what
 * the searches find for each shelf; then each entry is loaded and its clip played through frame by
 * frame. What the ball and the events did over the whole clip is compared with the outcome under
 * which the entry is filed.
 */
using System.Numerics;
using Events = Pitchvane.Game.KRBData.HighlightEvents;
using Outcome = Pitchvane.Game.HighlightsDB.Outcome;

namespace Pitchvane.Lab.Clips;

/// <summary>Reads the finished clips as the game does, and finds what is wrong with them.</summary>
public static class Proof
{
    private const int GoalLine = 696, GoalMouth = 49, Crossbar = 32;

    public static List<string> Faults(HighlightsDB db, Func<string, Replay?> load)
    {
        var faults = EmptySearches(db).ToList();
        for (var outcome = Outcome.Goal; outcome < Outcome.Count; outcome++)
            foreach (var entry in db.outcomes[(int)outcome].entries)
            {
                // A clip that does not load becomes a fault of its own, so the check goes on with
                // the next entry.
                IEnumerable<string> found = load(entry.sName) is { } clip ? Faults(clip, outcome) : ["cannot be read"];
                // A fault can return in each frame, and Distinct leaves it once per clip. Kicks
                // that nobody kicks carry their frame number, so they stay apart.
                faults.AddRange(found.Distinct().Select(x => $"{entry.sName} {x}"));
            }
        return faults;
    }

    /// <summary>Whatever a match can ask for has as many clips as it should.</summary>
    private static IEnumerable<string> EmptySearches(HighlightsDB db)
    {
        foreach (var shelf in Library.Shelves)
        {
            (Outcome, bool, int)[] wanted =
            [
                (Outcome.Goal, false, shelf.Goals), (Outcome.Save, false, shelf.Saves), (Outcome.Save, true, shelf.Corners),
                (Outcome.Miss, false, shelf.Misses), (Outcome.OffsideGoal, false, shelf.OffsideGoals),
            ];
            foreach (var (outcome, isCorner, count) in wanted)
            {
                var found = ClipSearch.For(outcome, shelf.ShotType, isCorner: isCorner).In(db).Count;
                // A corner search must find at least one clip even where the shelf asks for 0.
                if (found < Math.Max(count, isCorner ? 1 : 0))
                    yield return $"{shelf.ShotType} {outcome}{(isCorner ? " for a corner" : "")} finds {found} clips instead of {count}";
            }
        }
    }

    private static IEnumerable<string> Faults(Replay clip, Outcome outcome)
    {
        var isGoal = outcome is Outcome.Goal or Outcome.OffsideGoal;
        var all = Events.None;
        var hasCrossed = false;
        for (var frame = 0; frame < clip.iFrameCount; frame++)
        {
            // Read before the step, because a goal is told by the ball's place on both sides of
            // it.
            var before = clip.current.tBall;
            // Cleared so that the events read after the step are those of this step alone.
            clip.current.iFlags = Events.None;
            clip.ProgressTo(frame + 1);
            var (ball, events) = (clip.current.tBall, clip.current.iFlags);
            all |= events;
            if (clip.current.tPlayers.Any(x => IsOut(x) || x.iAnimFrame is < 0 or >= KRBData.iPlayerFrameCount))
                yield return "has somebody who is nowhere";
            if (IsOut(ball) || ball.iAnimFrame is < 0 or >= KRBData.iBallFrameCount) yield return "has its ball nowhere";
            // IsPlayed measures on the ground only, so the height of the ball does not matter.
            if (events.HasFlag(Events.SFX_BALL) && !IsPlayed(clip.current)) yield return $"has a kick that nobody kicks, at {frame}";
            // Counts only a step from before the line to on or over it, inside the posts and under
            // the bar. From 690 to 700 at x 48 is a goal, at x 49 it is not. Once true, it stays
            // true.
            hasCrossed |= before.iPZ < GoalLine && ball.iPZ >= GoalLine
                && Math.Abs((int)ball.iPX) < GoalMouth && ball.iPY < Crossbar && !events.HasFlag(Events.SFX_POST);
        }
        if (hasCrossed != isGoal) yield return isGoal ? "has no goal" : "has a goal";
        if (clip.iKeyPlayerID is < 1 or > 10) yield return "has no shooter";
        // Saves and misses share the last case. A clip needs all the events in must and none of
        // those in mayNot, so a goal without CELEBRATION is a fault.
        var (must, mayNot) = outcome switch
        {
            Outcome.Goal => (Events.SFX_NET | Events.GOAL_ANIM | Events.CROWD_CHEER | Events.CELEBRATION,
                Events.FLAG_UP | Events.CROWD_OOH),
            Outcome.OffsideGoal => (Events.SFX_NET | Events.GOAL_ANIM | Events.INTENTPASS | Events.FLAG_UP | Events.CROWD_ANGRY,
                Events.CROWD_CHEER | Events.CELEBRATION),
            _ => (Events.CROWD_OOH, Events.CROWD_CHEER | Events.CELEBRATION | Events.SFX_NET | Events.FLAG_UP),
        };
        if ((all & must) != must || (all & mayNot) != 0) yield return $"tells {all}";
    }

    private static bool IsOut(Replay.TReplayObj x) => Math.Abs((int)x.iPX) > 500 || Math.Abs((int)x.iPZ) > 760;

    /// <summary>A foot is within a yard of the ball; the hands of a keeper who flies reach further.</summary>
    private static bool IsPlayed(Replay.TReplayFrame frame) =>
        frame.tPlayers.Index().Any(x =>
            Vector2.Distance(new(x.Item.iPX, x.Item.iPZ), new(frame.tBall.iPX, frame.tBall.iPZ)) <= (x.Index == 11 ? 20 : 12.5f));
}
