/*
 * Moves all the men through the clip, one frame at a time, around a ball and a keeper that are
 * already settled. Run lets Marking share out the opponents and the pressing, then takes each man
 * in turn: Follow moves those whose way is fixed, and Decide asks Think for a Wish and pushes the
 * man's Body towards it. Shape, Marking and Elbowroom work on the same players array, so a man
 * later in the order sees the new places of those before him. The results go into scene.People at
 * the end.
 */
using System.Numerics;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;

namespace Pitchvane.Lab.Clips;

/// <summary>Everybody who does not play the ball: they see it a little late, and decide where to run.</summary>
public sealed class Crowd
{
    /// <summary>They begin before the film does, so that nobody starts from standing.</summary>
    private const int Before = 110;

    private readonly Scene scene;
    private readonly Script script;
    private readonly Player[] players;
    private readonly Shape shape;
    private readonly Marking marking;
    private readonly Elbowroom room;
    private readonly Aftermath aftermath;
    /// <summary>
    /// Who lies on the ground and when: From is the first such frame, To the first one after it.
    /// </summary>
    private readonly Dictionary<int, (int From, int To)> down = [];

    public Crowd(Scene scene)
    {
        (this.scene, script) = (scene, scene.Script);
        players = [.. Enumerable.Range(0, Replay.Players).Select(x => new Player(x, scene.Chance))];
        shape = new(scene);
        marking = new(scene, players, shape);
        room = new(scene, players);
        aftermath = new(scene, players);
        if (script.Slide is { } slide)
        {
            var frame = Film.Frames(slide.Time);
            down[slide.Man] = (frame, frame + 62);
            // The victim goes down 7 frames after the slide begins and stays down longer than the
            // tackler.
            down[slide.Victim] = (frame + 7, frame + 118);
        }
        // A diving header never gets up again within the clip.
        if (scene.Shot.Kind == Kind.DivingHead) down[scene.Shot.Man] = (scene.Shot.Frame + 8, int.MaxValue);
    }

    /// <summary>
    /// Needs scene.Ball, the keeper's moments and the actors' moments beforehand. Frames below 0
    /// move the men but are not kept, so each list ends with Length + 1 moments, one for each frame
    /// of the film.
    /// </summary>
    public void Run()
    {
        foreach (var player in players)
            player.Body.Place = script.Spots.TryGetValue(player.Id, out var spot) ? spot : shape.Of(player, -Before, Ball(-Before).Place);
        for (var frame = -Before; frame <= scene.Length; frame++)
        {
            // Marks are shared out anew every 24 frames, from where the ball was 10 frames ago.
            // The start is named separately because -110 is no multiple of 24, and nobody would be
            // marked until -96.
            if (frame % 24 == 0 || frame == -Before) marking.Assign(frame, Ball(frame - 10).Place);
            marking.Press(frame, Ball(frame).Place);
            foreach (var player in players)
            {
                if (!Follow(player, frame)) Decide(player, frame);
                if (frame >= 0) player.Moments.Add(player.Id == 11 ? scene.Keeper.Moments[frame] : new(player.Place, player.Body.Speed));
            }
        }
        foreach (var player in players) scene.People[player.Id] = player.Moments;
    }

    /// <summary>
    /// Before the film the ball is set back along Y, further the earlier the frame, and arrives at
    /// its first place at frame 0; at a set piece it lies still.
    /// </summary>
    private BallState Ball(int frame) =>
        frame >= 0 ? scene.Ball[frame]
        : scene.Ball[0] with { Place = scene.Ball[0].Place + new Vector2(0, script.IsSetPiece ? 0 : frame * Film.Step * 2.2f) };

    /// <summary>The keeper and the men of the script know their way; a man on the ground only slides to a stop.</summary>
    private bool Follow(Player player, int frame)
    {
        if (player.Id == 11)
        {
            player.Body.Place = scene.Keeper.Moments[Math.Max(0, frame)].Place;
            return true;
        }
        // Once his moments run out, an actor falls through to the rules below and then to Decide.
        if (scene.Actors.TryGetValue(player.Id, out var moments) && frame < moments.Count)
        {
            var moment = moments[Math.Max(0, frame)];
            // Before frame 0 he is set back along his first speed, so that he reaches his first
            // place just in time and already running.
            player.Body.Place = moment.Place + moment.Speed * Math.Min(0, frame * Film.Step);
            player.Body.Speed = moment.Speed;
            return true;
        }
        if (!down.TryGetValue(player.Id, out var time) || frame < time.From || frame >= time.To) return false;
        player.Body.Push(Vector2.Zero);
        return true;
    }

    private void Decide(Player player, int frame)
    {
        var wish = Think(player, frame);
        var place = Vector2.Clamp(wish.Place, new(-37, -53), new(37, 57.2f));
        var way = place - player.Place;
        var distance = way.Length();
        // Starting needs more distance than stopping, which keeps a man near his place from
        // twitching: with a Slack of 0.6 he sets off beyond 0.9 yards and stops within 0.21. In
        // between he goes on with what he was doing.
        if (distance > wish.Slack * 1.5f || wish.Along != Vector2.Zero) player.IsGoing = true;
        else if (distance < wish.Slack * 0.35f) player.IsGoing = false;
        // He slows as he gets near: at 2 yards he wants at most 3.8, and close in still 1.4 so
        // that he arrives.
        var speed = player.IsGoing && distance > 0 ? way / distance * Math.Min(wish.Pace, Math.Max(1.4f, distance * 1.9f)) : Vector2.Zero;
        speed = Film.Shorten(speed + wish.Along, Math.Max(wish.Pace, 2.5f));
        player.Body.Push(room.Make(player, frame, speed));
        room.Part(player);
    }

    /// <summary>
    /// The first case that fits wins, so the order matters: the aftermath overrides everything, and
    /// waiting for a set piece comes before the wall, the actors and the runs. What he sees of the
    /// ball is Lag frames old.
    /// </summary>
    private Wish Think(Player player, int frame)
    {
        var seen = Ball(frame - player.Lag);
        if (frame > scene.Decided + 8 + player.Calm) return aftermath.Of(player, frame);
        if (script.IsSetPiece && frame < Film.Frames(script.SetPiece) + 4 && !HasStarted(player, frame)) return Wait(player, frame, seen);
        if (script.IsWall(player.Id)) return new(player.Place, 0);
        if (scene.Actors.ContainsKey(player.Id)) return GoOn(player, frame, seen);
        if (HasStarted(player, frame)) return new(script.Runs[player.Id].To.Place, script.Runs[player.Id].Pace, Slack: 0.5f);
        return Play(player, frame, seen);
    }

    private bool HasStarted(Player player, int frame) =>
        script.Runs.TryGetValue(player.Id, out var run) && frame >= Film.Frames(run.To.Time);

    /// <summary>Before a set piece everybody jostles: the attackers look for half a yard, and their markers go with them.</summary>
    private Wish Wait(Player player, int frame, BallState seen)
    {
        if (scene.Actors.ContainsKey(player.Id)) return new(player.Place, 0);
        if (!script.Spots.TryGetValue(player.Id, out var spot)) return new(shape.Of(player, frame, seen.Place), 5);
        // A marker stands on the goal side and a little inside: for a man at X -10, Y 45 he wants
        // X -9.7, Y 46.25.
        if (marking.Of(player) is { } man) return new(man.Place + new Vector2(-0.3f * MathF.Sign(man.Place.X), 1.25f), 3.4f, Slack: 0.5f);
        var isCalm = script.IsWall(player.Id) || script.BuildUp == BuildUp.Penalty || spot.Y < 30;
        // The player's Id shifts the phase, so the men do not sway in step.
        var sway = isCalm
            ? Vector2.Zero
            : new Vector2(MathF.Sin(frame * 0.03f + player.Id * 2.1f) * 1.3f, MathF.Cos(frame * 0.024f + player.Id * 1.3f) * 0.8f);
        return new(spot + sway, 3, Slack: isCalm ? 0.35f : 0.6f);
    }

    /// <summary>His part is over: a passer follows his pass, the shooter runs on, a beaten man chases.</summary>
    private Wish GoOn(Player player, int frame, BallState seen)
    {
        // The shooter aims at where his speed would bring him in half a second but at no more than
        // 80% of it, so he runs out gradually and stays short of the goal line.
        if (scene.Shot.Man == player.Id)
            return new(new(player.Place.X + player.Body.Speed.X * 0.5f, Math.Min(player.Place.Y + player.Body.Speed.Y * 0.5f, 56.5f)),
                Math.Max(1, player.Body.Speed.Length() * 0.8f));
        if (player.Defends) return new(new(seen.Place.X * 0.7f, Math.Min(seen.Place.Y, 40)), 7);
        var place = shape.Of(player, frame, seen.Place);
        // Pulls a passer forward, but by no more than 5 yards from where he is and not beyond 9
        // yards behind the ball or Y 44. From Y 30 with the ball at 50 he is sent to at least 35.
        place.Y = Math.Max(place.Y, Math.Min(Math.Min(player.Place.Y + 5, seen.Place.Y - 9), 44));
        if (MathF.Abs(player.Place.X) > 20) place.X = Film.Mix(place.X, player.Place.X, 0.7f);
        return new(place, 5.2f);
    }

    /// <summary>
    /// Starts from the man's place in the shape and then lets marking, pressing, covering and the
    /// attackers' line change it, in that order. Men 12 to 15 keep their line while the shape is
    /// waiting, and then none of them goes out to press.
    /// </summary>
    private Wish Play(Player player, int frame, BallState seen)
    {
        var place = shape.Of(player, frame, seen.Place);
        var along = Vector2.Zero;
        var holdsLine = shape.IsWaiting(frame) && player.Id is > 11 and < 16;
        var man = marking.Of(player);
        if (man is not null) (place, along) = Mark(place, man, seen.Place, holdsLine);
        var isLoose = seen.Height < 1.6f && seen.Place.Y > 8;
        if (player == marking.Presser && isLoose && !holdsLine) return Press(player, frame, seen);
        // The covering man goes only if he has nobody to mark; he moves 60% of the way to a point
        // 6 yards from the ball towards the goal.
        if (player == marking.Cover && seen.Place.Y > 28 && man is null)
            place = Vector2.Lerp(place, seen.Place + Film.Direction(seen.Place, Film.Goal) * 6, 0.6f);
        if (!player.Defends && player.Id > 8) place.Y = Math.Min(place.Y, shape.LastAttacker(frame));
        var distance = (place - player.Place).Length();
        var pace = distance < 2 ? 2.6f : distance < 5 ? 4.4f : distance < 9 ? 6.4f : 8;
        // With the ball near the goal a defender hurries over short ways as well: for 3 yards he
        // runs 6.6 instead of 4.4.
        if (player.Defends && seen.Place.Y > 34) pace = Math.Max(pace, Math.Min(8, distance * 2.2f));
        return IsBeaten(player, frame) ? new(place, Math.Min(pace, 2.6f)) : new(place, pace, along);
    }

    /// <summary>A yard and a half towards the goal, half a yard towards the ball; and he moves when his man moves.</summary>
    private static (Vector2 Place, Vector2 Along) Mark(Vector2 place, Player man, Vector2 ball, bool holdsLine)
    {
        // Marking tightens as the man nears the goal: not at all up to Y 24, 0.425 at Y 31 and
        // 0.85 from Y 38 on.
        var tight = Math.Clamp((man.Place.Y - 24) / 14, 0, 1) * 0.85f;
        var there = man.Place + man.Body.Speed * 0.25f + Film.Direction(man.Place, Film.Goal) * 1.5f
            + Film.Direction(man.Place, ball) * 0.6f;
        var next = Vector2.Lerp(place, there, tight);
        var along = man.Body.Speed * tight;
        // Holding the line, he follows his man only sideways and keeps the Y of the shape.
        return holdsLine ? (new(next.X, place.Y), new(along.X, 0)) : (next, along);
    }

    /// <summary>Fast until he is near, then he gives way step by step before a slow man instead of dancing about him.</summary>
    private Wish Press(Player player, int frame, BallState seen)
    {
        var ball = Ball(Math.Max(0, frame - 6));
        var carried = Drift(frame);
        // Below 9 the ball counts as carried by a man, and the presser then reckons with the
        // smoothed drift; a faster ball counts as struck, and he goes by its own speed.
        var isSlow = carried.Length() < 9;
        var place = seen.Place + (isSlow ? carried * 0.35f : ball.Speed * 0.1f) + Film.Direction(seen.Place, Film.Goal) * 2.3f;
        var distance = (place - player.Place).Length();
        if (IsBeaten(player, frame)) return new(place, 2.6f);
        // Within 4 yards he takes over 85% of the carrier's movement, and within 3 his own pace
        // drops to 4.5, so that he backs off along with him.
        return isSlow ? new(place, distance < 3 ? 4.5f : 8, distance < 4 ? carried * 0.85f : Vector2.Zero, 1.3f) : new(place, 8);
    }

    /// <summary>How the man with the ball moves: the ball itself jumps ahead of him at every touch.</summary>
    private Vector2 Drift(int frame) => (Ball(Math.Min(scene.Length, frame + 12)).Place - Ball(frame - 28).Place) / (40 * Film.Step);

    /// <summary>After a first save the defenders are on the wrong foot.</summary>
    private bool IsBeaten(Player player, int frame) =>
        player.Defends && scene.FirstSave > 0 && frame > scene.FirstSave && frame < scene.Decided + 8;
}
