using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>How a shot has to end.</summary>
public enum Ending { Goal, Held, Corner, Miss, Parried }

/// <summary>
/// Where a shot goes, and what the keeper does about it. What he can reach in the time of its flight decides: a goal passes beyond
/// his hands, a save is within them. So no ball goes through him, and he holds none that he could not reach.
/// </summary>
public sealed record Aim(List<BallState> Path, Vector2 Target, int Meets, Vector2 At)
{
    private const float DiveSpeed = 5.8f, StepSpeed = 3, LongestDive = 0.42f;

    /// <summary>The side of the screen to which he goes.</summary>
    public int Side { get; private init; }

    public bool IsStanding { get; private init; }

    /// <summary>The frames in which he begins to step aside, and to leap.</summary>
    public int Steps { get; private init; }

    public int Leaps { get; private init; }

    public float StepWay { get; private init; }

    public float DiveWay { get; private init; }

    public float DiveHeight { get; private init; }

    public bool HitsPost => MathF.Abs(MathF.Abs(Target.X) - Film.Post) < 0.01f;

    /// <summary>Tries targets until one fits; null when he cannot do what he should.</summary>
    public static Aim? Find(BallState from, int start, Touch shot, Ending ending, Moment keeper, Chance chance)
    {
        for (var i = 0; i < 160; i++)
            if (Try(from, start, shot, ending, keeper, chance) is { } aim) return aim;
        return null;
    }

    private static Aim? Try(BallState from, int start, Touch shot, Ending ending, Moment keeper, Chance chance)
    {
        var speed = chance.Between(shot.Speed.Least, shot.Speed.Most);
        var target = PickTarget(ending, shot, chance);
        if (ending is Ending.Corner or Ending.Parried && MathF.Abs(target.X) < 1.6f) return null;
        if (shot.IsPlaced && MathF.Abs(target.X - keeper.Place.X) < 1.5f) return null;
        var frames = Film.Frames((new Vector2(target.X, Film.GoalLine) - from.Place).Length() / speed);
        if (frames < 9) return null;
        var path = shot.Flight.Fly(from, new(target.X, Film.GoalLine), target.Y, frames);
        if (path.Exists(x => x.HasBounced) || !Clears(shot, from, path)) return null;
        var meets = path.FindIndex(x => x.Place.Y >= keeper.Place.Y - 0.12f);
        if (meets < 5) meets = frames - 1;
        var at = path[meets];
        var distance = (new Vector2(target.X, Film.GoalLine) - from.Place).Length();
        var (least, most) = shot.Reaction ?? (distance < 15 ? (0.05f, 0.11f) : (0.13f, 0.2f));
        var reaction = chance.Between(least, most);
        var aim = new Aim(path, target, start + meets + 1, new(at.Place.X, at.Height)) { Side = at.Place.X < keeper.Place.X ? -1 : 1 };
        return aim.Answer(ending, start, (meets + 1) * Film.Step, reaction, MathF.Abs(at.Place.X - keeper.Place.X));
    }

    /// <summary>Across the goal, and above the ground.</summary>
    private static Vector2 PickTarget(Ending ending, Touch shot, Chance chance)
    {
        var side = chance.Side();
        var target = ending switch
        {
            Ending.Goal => new(side * chance.Between(1.8f, 3.85f),
                chance.Happens(0.6f) ? chance.Between(0.1f, 0.7f) : chance.Between(1.2f, 2.35f)),
            Ending.Miss when chance.Happens(0.2f) && !shot.IsHeader => new(side * Film.Post, chance.Between(0.4f, 1.9f)),
            Ending.Miss when chance.Happens(0.65f) => new(side * chance.Between(4.6f, 6), chance.Between(0.2f, 2.2f)),
            Ending.Miss => new(side * chance.Between(0.5f, 3.6f), chance.Between(3.05f, 4.1f)),
            _ => new Vector2(side * chance.Between(0, 3.8f),
                chance.Happens(0.55f) ? chance.Between(0.1f, 0.8f) : chance.Between(0.9f, 2.1f)),
        };
        if (shot.Over is not null && ending != Ending.Miss && target.Y < 0.9f) target.Y++;
        return target;
    }

    private static bool Clears(Touch shot, BallState from, List<BallState> path)
    {
        if (shot.Over is not { } wall) return true;
        var there = path.Find(x => (x.Place - from.Place).Length() > wall.Distance);
        return there.Height >= wall.Height && there.Height <= 3.7f;
    }

    /// <summary>The keeper's part; null when it does not come to the ending that is wanted.</summary>
    private Aim? Answer(Ending ending, int start, float flight, float reaction, float aside)
    {
        var free = flight - reaction;
        var dive = Math.Clamp(free, 0.08f, LongestDive);
        var (farthestDive, farthestStep) = (Math.Min(2.7f, DiveSpeed * dive) - 0.05f, StepSpeed * Math.Max(0, free - dive));
        var gap = aside - farthestDive - farthestStep - Goalkeeper.Hands;
        if (!Fits(ending, gap, flight, free, aside)) return null;
        if (aside < 1 && ending is (Ending.Held or Ending.Miss)) return Stand(ending, free, aside);
        var need = Math.Max(0.25f, aside - Goalkeeper.Hands);
        var leaps = Math.Max(start + Film.Frames(reaction), Meets - Film.Frames(dive));
        var step = Math.Clamp(need - farthestDive * 0.92f, 0, farthestStep);
        var way = Math.Clamp(need - step, 0.2f, farthestDive * (ending == Ending.Miss ? 0.85f : 1));
        var time = (Meets - leaps) * Film.Step;
        var height = Math.Min(Math.Clamp(At.Y - 0.25f, 0.02f, 1.35f), 4.6f * time - BallState.Gravity / 2 * time * time);
        if (ending is not (Ending.Goal or Ending.Miss) && At.Y - height > 0.85f) return null;
        return this with
        {
            Leaps = leaps,
            Steps = Math.Min(leaps, start + Film.Frames(reaction)),
            StepWay = step,
            DiveWay = way,
            DiveHeight = height,
        };
    }

    private bool Fits(Ending ending, float gap, float flight, float free, float aside) => ending switch
    {
        Ending.Goal => gap is >= 0.45f and <= 2 && (free >= 0.05f || aside >= 1.5f),
        Ending.Miss => gap >= 0.05f || At.Y >= 2.6f,
        Ending.Held => gap <= -0.03f && flight >= 0.22f,
        _ => gap <= -0.03f && flight >= 0.22f && aside >= 1.5f && At.Y <= 2.3f,
    };

    /// <summary>Straight at him, or over him.</summary>
    private Aim? Stand(Ending ending, float free, float aside)
    {
        if (ending == Ending.Held && At.Y > 2.5f) return null;
        var leaps = Meets - Math.Max(6, Math.Min(Film.Frames(free), Film.Frames(0.35f)));
        var way = ending == Ending.Held ? aside : aside * 0.4f;
        if (way / ((Meets - leaps) * Film.Step) > 4.3f) return null;
        var height = ending == Ending.Held ? Math.Clamp(At.Y - 2.1f, 0, 0.45f) : 0.35f;
        return this with { IsStanding = true, Leaps = leaps, Steps = leaps, DiveWay = way, DiveHeight = height };
    }
}
