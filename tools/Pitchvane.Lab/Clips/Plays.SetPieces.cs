/*
 * Builds the scripts for corners, free kicks and penalties. Most public methods hand their
 * variations to Corner, BeforeTheWall or the private Penalty, which lay out the waiting men, the
 * runs and the touches; CrossedFreeKick writes its script itself. Some then add men to Actors and
 * replace Action or Play through a with expression. Places are x across the pitch and y towards
 * the attacked goal. Legs, runs and touches share one clock, so a man's leg has to end at the time
 * of his touch, and the two must be changed together.
 */
using System.Numerics;
using Action = Pitchvane.Game.HighlightsDB.Action;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;

namespace Pitchvane.Lab.Clips;

/// <summary>Nobody waits long for the kick, and while he does, the box is restless.</summary>
public static partial class Plays
{
    /// <summary>
    /// SetPiece, the run-up of man 8 and his touch all read this, so they stay together. The other
    /// legs and runs of the corners are literals and do not follow if it changes.
    /// </summary>
    private const float CornerKick = 1.5f;

    /// <summary>
    /// The cross leaves at 1.5 and is headed at 2.95, so the ball flies for 1.45 while man 10
    /// finishes his last leg, from (3, 46.6) to about (4.2, 53.3). The runs leave him out, since
    /// his way is already the route.
    /// </summary>
    public static Script NearCorner(Chance j) => Corner(
        Header(2.95f, 10), Standing(3, 46, To(0.8f, 4.4f, 44.6f), To(1.6f, 3, 46.6f), To(2.95f, j.Near(4.2f, 0.6f), j.Near(53.3f, 0.4f))),
        new() { [9] = (Late(1.4f, -1, 52.5f), 7), [3] = (Late(1.4f, -5, 52), 7), [2] = (Late(1.5f, 1, 49), 6) });

    /// <summary>
    /// The flight lasts 1.75 here, 0.3 more than to the near post, for the longer way from the flag
    /// at x 37.5 to about -4.6.
    /// </summary>
    public static Script FarCorner(Chance j) => Corner(
        Header(3.25f, 3),
        Standing(-9, 43.5f, To(0.8f, -7.6f, 42.3f), To(1.6f, -9, 44.3f), To(3.25f, j.Near(-4.6f, 0.8f), j.Near(52.2f, 0.5f))),
        new() { [9] = (Late(1.3f, 2, 53.5f), 7.5f), [10] = (Late(1.3f, 4.5f, 53), 7.5f), [2] = (Late(1.5f, 0, 49.5f), 6) });

    /// <summary>To the edge of the box, where one waits whom nobody has seen.</summary>
    public static Script EdgeCorner(Chance j)
    {
        // Drawn once, and each leg is set off from it, so the whole approach shifts together: at 5
        // he starts from 10, checks to 9 and shoots from 5.
        var x = j.Near(5, 2);
        var script = Corner(Shot(3.2f, 5, 25, 29), Standing(x + 5, 36, To(1.7f, x + 4, 36.8f), To(3.2f, x, j.Near(41.3f, 0.6f))),
            new()
            {
                [9] = (Late(1.3f, -2, 53), 7.5f),
                [10] = (Late(1.3f, 4.5f, 53.5f), 7.5f),
                [3] = (Late(1.4f, -6, 52), 7),
                [2] = (Late(1.5f, 0, 51), 6),
            });
        // Corner gives a header and a cross with curl 1.6, so both are replaced. Play[^1] keeps
        // the shot that was handed to Corner, which relies on Corner putting it last.
        return script with { Action = Action.Shot, Play = [Cross(CornerKick, 8, 0.4f, lands: 0.86f), script.Play[^1]] };
    }

    /// <summary>Short first, so that the cross comes from another side.</summary>
    public static Script ShortCorner(Chance j)
    {
        var script = Corner(Header(3.75f, 3),
            Standing(-9, 43.5f, To(1, -7.6f, 42.3f), To(2.4f, -8.5f, 45), To(3.75f, j.Near(-3.5f, 0.8f), j.Near(51.6f, 0.4f))),
            new() { [9] = (Late(2.4f, 2, 53), 7.5f), [10] = (Late(2.4f, 5, 51.5f), 7), [2] = (Late(2.4f, 0, 48), 6) });
        // Corner gives man 7 only a spot in the middle; this route brings him out to the kicker.
        // He takes the pass at 2.2 and crosses at 2.7, which leaves 1.05 until the header.
        script.Actors[7] = Standing(31, 47, To(1.3f, 30.5f, 48.5f), To(2.2f, 28.5f, 50), To(2.7f, 26.5f, 51.6f));
        // Man 8 still plays the ball at CornerKick, so his run-up from Corner fits unchanged; only
        // his cross becomes a pass.
        return script with { Play = [Pass(CornerKick, 8), Carry(2.2f, 7), Cross(2.7f, 7), script.Play[^1]] };
    }

    /// <summary>Over the wall. Another runs over the ball first, so that nobody knows who takes it.</summary>
    public static Script FreeKick(Chance j)
    {
        var (x, y, kick) = (j.Near(6, 4), j.Near(35.2f, 1.5f), 1.75f);
        var script = BeforeTheWall(x, y, kick);
        // BeforeTheWall has no spot for man 7, so he must get his route here. It ends just short
        // of the ball at the kick.
        script.Actors[7] = Standing(x + 2.3f, y - 4.4f, To(0.6f, x + 2.4f, y - 4.6f), To(kick, x + 0.1f, y - 0.45f));
        // The 10 in Over is the distance at which BeforeTheWall sets the wall, so the two have to
        // change together.
        var shot = Shot(kick, 7, 22, 25) with
        {
            IsPlaced = true,
            Over = (10, 2.5f),
            Reaction = (0.38f, 0.5f),
            Flight = new() { Gravity = 16, Curl = 1.1f * j.Side() },
        };
        return script with { Action = Action.FreeKick, Play = [shot] };
    }

    /// <summary>Touched aside, and round the wall.</summary>
    public static Script TouchedFreeKick(Chance j)
    {
        // Man 7 and the shot are timed by the literal 2.25, which is 0.55 after the touch. Moving
        // kick alone would shift man 6 and the touch but not them.
        var (x, y, kick) = (j.Near(4, 4), j.Near(33, 1), 1.7f);
        var script = BeforeTheWall(x, y, kick);
        script.Actors[6] = Standing(x - 1.8f, y - 0.9f, To(1, x - 1.6f, y - 0.8f), To(kick, x - 0.6f, y - 0.1f));
        // He meets the ball 3.4 to the side of its spot: with x at 4 he shoots from 7.4, while the
        // wall still covers the line from 4.
        script.Actors[7] = Standing(x + 6.8f, y - 6.5f, To(1.1f, x + 6.5f, y - 6), To(2.25f, x + 3.4f, y - 0.4f));
        var shot = Shot(2.25f, 7, 26, 29) with { Over = (10, 2.4f), Reaction = (0.3f, 0.45f), Flight = new() { Gravity = 14 } };
        return script with { Action = Action.ShotLong, Play = [Pass(kick, 6), shot] };
    }

    /// <summary>From the side, high to where all run.</summary>
    public static Script CrossedFreeKick(Chance j)
    {
        var (x, y, kick) = (j.Near(25, 2), j.Near(37, 1.5f), 1.5f);
        // No Wall is set; man 16 alone stands before the kicker, and his -8 and +6 put him exactly
        // 10 from the ball. Marks follows the places in Spots, where 12 waits beside 2 and 13
        // beside the start of 3, so the pairs differ from those in Corner.
        return new(Action.Header, BuildUp.FreeKick)
        {
            SetPiece = kick,
            Spot = new(x, y),
            Actors = new()
            {
                [8] = Standing(x + 2.9f, y - 3.8f, To(0.35f, x + 3, y - 4), To(kick, x + 0.2f, y - 0.5f)),
                [3] = Standing(-6, 43.8f, To(0.7f, -5, 42.6f), To(1.45f, -5.5f, 43.6f), To(2.8f, j.Near(-2, 1.2f), j.Near(51.6f, 0.5f))),
            },
            Spots = new()
            {
                [9] = new(-1.5f, 43.8f),
                [10] = new(4, 43.7f),
                [2] = new(-10.5f, 43.6f),
                [5] = new(10, 38),
                [6] = new(0, 33),
                [7] = new(16, 31),
                [1] = new(-14, 12),
                [4] = new(10, 12),
                [12] = new(-10, 45.4f),
                [13] = new(-5.5f, 45.5f),
                [14] = new(-1, 45.6f),
                [15] = new(4.5f, 45.5f),
                [16] = new(x - 8, y + 6),
                [17] = new(9, 44.6f),
                [18] = new(-1, 38),
                [19] = new(-14, 44.8f),
                [20] = new(6, 30),
                [21] = new(-4, 18),
            },
            Marks = new() { [12] = 2, [13] = 3, [14] = 9, [15] = 10 },
            Runs = new() { [9] = (Late(kick, 2.5f, 52.5f), 7.5f), [10] = (Late(kick, 6, 51), 7.5f), [2] = (Late(kick, -8, 51.5f), 7) },
            Play = [Cross(kick, 8, 1.4f), Header(2.8f, 3)],
        };
    }

    /// <summary>
    /// The last leg must end at the kick, hence 1.7 twice. As side multiplies only x, one run
    /// serves for both sides; it stops 0.52 short of the ball in y.
    /// </summary>
    public static Script Penalty(Chance j) => Penalty(j, 1.7f, side => [To(0.5f, side * 1.9f, 40.5f), To(1.7f, side * 0.15f, 45.5f)]);

    /// <summary>He waits for the keeper to move first.</summary>
    public static Script StutteredPenalty(Chance j) =>
        Penalty(j, 2.2f,
            side => [To(0.2f, side * 1.9f, 40.7f), To(1.2f, side * 1.3f, 43), To(1.7f, side * 0.9f, 44), To(2.2f, side * 0.15f, 45.5f)]);

    /// <summary>
    /// The run is a function because side is drawn in here and must be the same for the start and
    /// the legs. The other men wait no further forward than y 39.3, and their runs are timed from
    /// kick to kick + 0.1, so they move along when the stuttered run puts the kick at 2.2.
    /// </summary>
    private static Script Penalty(Chance j, float kick, Func<float, Leg[]> run)
    {
        var side = j.Side();
        return new(Action.Penalty, BuildUp.Penalty)
        {
            SetPiece = kick,
            Spot = new(0, 46.02f),
            Actors = new() { [10] = new(new(side * 1.8f, 40.7f), run(side), Stands: true) },
            Spots = new()
            {
                [9] = new(-7.4f, 38.3f),
                [7] = new(8.6f, 38.4f),
                [6] = new(-12, 39),
                [8] = new(14.5f, 39.2f),
                [5] = new(-17, 38),
                [2] = new(-6, 20),
                [3] = new(7, 19),
                [1] = new(-18, 25),
                [4] = new(18, 24),
                [12] = new(-10, 38.9f),
                [13] = new(-6.1f, 37),
                [14] = new(6.7f, 37.6f),
                [15] = new(11.6f, 39.1f),
                [16] = new(-14.6f, 39.3f),
                [17] = new(3.2f, 35.3f),
                [18] = new(-3, 35),
                [19] = new(17.6f, 38.7f),
                [20] = new(-3, 22),
                [21] = new(9, 21.5f),
            },
            Runs = new()
            {
                [9] = (Late(kick, -5, 50), 8),
                [7] = (Late(kick + 0.05f, 5, 49), 8),
                [12] = (Late(kick + 0.05f, -6, 51), 8),
                [15] = (Late(kick + 0.1f, 6, 51), 8),
                [14] = (Late(kick + 0.1f, 3, 50), 7.5f),
                [13] = (Late(kick + 0.1f, -3, 49), 7.5f),
            },
            Play = [Shot(kick, 10, 25, 29) with { Reaction = (0.05f, 0.17f), IsPlaced = true }],
        };
    }

    /// <summary>
    /// The scorer's route is stored under shot.Man, which must not be 8, or it would replace the
    /// kicker's route. Marks pairs men whose spots lie close together, such as 12 and 3, so a moved
    /// spot may need its marker moved too.
    /// </summary>
    private static Script Corner(Touch shot, Route scorer, Dictionary<int, (Leg To, float Pace)> runs) => new(Action.Header, BuildUp.Corner)
    {
        SetPiece = CornerKick,
        Spot = new(37.5f, 57.45f),
        Actors = new() { [8] = Standing(40, 57.2f, To(0.6f, 40.1f, 57.2f), To(CornerKick, 38.1f, 57.5f)), [shot.Man] = scorer },
        Spots = new()
        {
            [10] = new(3, 46),
            [3] = new(-9, 43.5f),
            [9] = new(-3, 47),
            [2] = new(0, 43.5f),
            [5] = new(6, 39),
            [7] = new(-4, 36),
            [6] = new(22, 45),
            [1] = new(-12, 12),
            [4] = new(10, 10),
            [12] = new(-7.8f, 45),
            [13] = new(-2.4f, 49),
            [14] = new(3.4f, 48),
            [15] = new(0.8f, 45.5f),
            [16] = new(4.6f, 56.8f),
            [17] = new(6.5f, 53),
            [18] = new(4, 41.5f),
            [19] = new(-3.6f, 39),
            [20] = new(27, 52.5f),
            [21] = new(2, 16),
        },
        Runs = runs,
        Marks = new() { [12] = 3, [13] = 9, [14] = 10, [15] = 2, [19] = 7 },
        Play = [Cross(CornerKick, 8, 1.6f), shot],
    };

    /// <summary>Four men stand ten yards from the ball, in the way to the near post.</summary>
    private static Script BeforeTheWall(float x, float y, float kick)
    {
        var (ball, way) = (new Vector2(x, y), Film.Direction(new(x, y), new(2.3f, Film.GoalLine)));
        // The x of the wall's middle, from which the men before the goal are placed, so that they
        // shift with the ball. With x at 6 and way.X at -0.1 it is 5, and man 9 stands at -2.6.
        var wall = x + way.X * 10;
        var spots = new Dictionary<int, Vector2>
        {
            [5] = new(x - 4.2f, y - 3.2f),
            [6] = new(x - 10, y - 5),
            [8] = new(x + 13, y + 4),
            [9] = new(wall - 7.6f, 46.2f),
            [10] = new(wall - 4, 46.4f),
            [3] = new(wall - 11.4f, 46),
            [2] = new(wall + 5, 46.2f),
            [1] = new(-14, 20),
            [4] = new(16, 18),
            [12] = new(wall - 11.8f, 47.2f),
            [13] = new(wall - 8, 47.4f),
            [14] = new(wall - 4.2f, 47.6f),
            [15] = new(wall + 4.6f, 47.4f),
            [20] = new(x - 5, y + 7),
            [21] = new(-2, 18),
        };
        // (way.Y, -way.X) is way turned by a right angle, so the men stand across the line of the
        // shot. The factors -1.5, -0.5, 0.5 and 1.5 give offsets of -1.29, -0.43, 0.43 and 1.29,
        // which centre the wall on that line. The keys 16 to 19 must match Wall.
        for (var i = 0; i < 4; i++) spots[16 + i] = ball + way * 10 + new Vector2(way.Y, -way.X) * ((i - 1.5f) * 0.86f);
        // The caller has to add man 7 and the touches, as Actors and Play are empty. Man 5's run
        // is timed 1 before the kick, at 0.75 for a kick at 1.75, and leads past the ball from y -
        // 3.2 to y + 5.
        return new(Action.FreeKick, BuildUp.FreeKick)
        {
            SetPiece = kick,
            Spot = ball,
            Wall = [16, 17, 18, 19],
            Actors = [],
            Spots = spots,
            Marks = new() { [12] = 3, [13] = 9, [14] = 10, [15] = 2 },
            Runs = new()
            {
                [9] = (Late(kick, wall - 6, 53), 7.5f),
                [10] = (Late(kick, wall - 2, 53.4f), 7.5f),
                [3] = (Late(kick + 0.1f, wall - 9.5f, 52.5f), 7),
                [2] = (Late(kick + 0.1f, wall + 3.5f, 52.6f), 6.5f),
                [5] = (Late(kick - 1, x - 3, y + 5), 6.5f),
            },
            Play = [],
        };
    }
}
