/*
 * Writes down the moves through the middle, each as a Script: who runs where by when, and who
 * touches the ball at which second. A leg's time and the touch it belongs to must agree, because
 * the ball is played to where the next man is to be. Each play opens with a carry and ends with a
 * shot. Places hang on x, so a whole move shifts sideways together. Numbers are drawn from j in
 * the order of the text; one more draw in between alters those after it, and with them the clips
 * of the same seed.
 */
using Action = Pitchvane.Game.HighlightsDB.Action;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;
using Quality = Pitchvane.Game.HighlightsDB.Quality;

namespace Pitchvane.Lab.Clips;

public static partial class Plays
{
    /// <summary>Played behind the back line.</summary>
    public static Script Through(Chance j)
    {
        // aside is how far the runner is from the passer, to the right in about two of three
        // cases.
        var (x, aside) = (j.Near(-1, 9), j.Near(7, 1.5f) * (j.Happens(0.67f) ? 1 : -1));
        var side = MathF.Sign(aside);
        // Man 10 ends his first leg at 2.7, just before the pass at 2.75 on which he is judged,
        // and only then breaks away. The multiples of side bend his run inwards, 4.3 yards from
        // start to shot, whichever side he comes from.
        return new(Action.Shot, BuildUp.Through, Quality.OneVOne)
        {
            Judged = (2.75f, 10),
            Actors = new()
            {
                [7] = From(x - 13, 18, To(0.95f, x - 10, 22)),
                [6] = From(x - 1, 21, To(1.75f, x, 25.5f), To(2.75f, x + 1.5f, 31)),
                [10] = From(x + aside + 2 * side, 37, To(2.7f, x + aside + 1.5f * side, j.Near(40.4f, 0.4f)),
                    To(3.95f, x + aside - side, 46.3f), To(4.5f, x + aside - 2.3f * side, j.Near(49.2f, 0.9f))),
            },
            Play = [Carry(0.1f, 7), Pass(0.95f, 7), Carry(1.75f, 6), Pass(2.75f, 6), Carry(3.95f, 10), Shot(4.5f, 10, 23)],
        };
    }

    /// <summary>The same, but the back line has stepped up before the pass.</summary>
    public static Script OffsideThrough(Chance j)
    {
        var script = Through(j);
        // Taken before anything is replaced, since the lines below need the old values. Through
        // builds a new script at each call, so changing it here touches no other.
        var (route, pass) = (script.Actors[10], script.Actors[6].Legs[^1]);
        var x = route.Legs[0].X;
        // Only the place changes: the pass keeps its time of 2.75, which Judged still names.
        script.Actors[6].Legs[^1] = pass with { Y = 32.5f };
        // He is at about 42.6 when the ball is played, some two yards further than in Through, and
        // then moves a fifth and three tenths of the way over to the passer.
        script.Actors[10] = From(route.From.X, 39.5f, To(2.7f, x, j.Near(42.6f, 0.4f)), To(3.6f, Film.Mix(x, pass.X, 0.2f), 47.8f),
            To(4, Film.Mix(x, pass.X, 0.3f), j.Near(50.3f, 0.3f)));
        // The first four touches stay. The shot comes at 4 instead of 4.5 because the flag goes up
        // at most 118 frames after the pass: with pass at 198 the ball must be in by 316, and a
        // shot at 4.5 would only start at 324.
        return script with
        {
            IsOffside = true,
            Quality = Quality.Clean,
            Play = [.. script.Play[..4], Carry(3.6f, 10), Shot(4, 10, 25, 28)],
        };
    }

    /// <summary>There and back with a forward, who has the goal behind him.</summary>
    public static Script OneTwo(Chance j)
    {
        var x = j.Near(1, 8);
        // Man 9 comes towards the ball and plays it back at his first touch. Meanwhile 7 runs on
        // from 25 to 36.5, so he meets the return in full stride.
        return new(Action.Shot, BuildUp.Open)
        {
            Actors = new()
            {
                [7] = From(x - 1, 17, To(1.2f, x, 25), To(2.8f, x + 2, 36.5f), To(4.1f, x + 2, j.Near(45.6f, 0.8f))),
                [9] = From(x - 6, 37, To(1.95f, x - 3.2f, 35.3f)),
            },
            Play = [Carry(0.1f, 7), Pass(1.2f, 7), Pass(1.95f, 9), Carry(2.8f, 7), Shot(4.1f, 7)],
        };
    }

    /// <summary>From the wing to the middle, and with the other foot.</summary>
    public static Script CutInside(Chance j)
    {
        var x = j.Near(26, 2);
        // Up the wing first, then 8 yards inwards for about 3 forwards in the last 1.2 seconds.
        // The shot has its own Reaction in place of the usual one.
        return new(Action.Shot, BuildUp.Open)
        {
            Actors = new()
            {
                [6] = From(x - 15, 21, To(0.7f, x - 14, 25)),
                [8] = From(x + 1, 27, To(1.7f, x, 33), To(3, x - 5, 40.5f), To(4.2f, x - 13, j.Near(43.8f, 0.8f))),
            },
            Play = [Carry(0.1f, 6), Pass(0.7f, 6), Carry(1.7f, 8), Shot(4.2f, 8, 26, 30) with { Reaction = (0.26f, 0.4f) }],
        };
    }

    /// <summary>
    /// The ball comes across and backwards, 13 yards over and 7.5 back, to a man who faces the
    /// goal. He takes it 6 yards on and shoots from about 26 yards.
    /// </summary>
    public static Script LongShot(Chance j)
    {
        var x = j.Near(3, 7);
        return new(Action.ShotLong, BuildUp.Open)
        {
            Actors = new()
            {
                [8] = From(x + 15, 30, To(1.1f, x + 13, 33.5f)),
                [6] = From(x - 2, 23, To(2.2f, x, 26), To(3.9f, x - 2, j.Near(32.2f, 1.5f))),
            },
            Play = [Carry(0.1f, 8), Pass(1.1f, 8), Carry(2.2f, 6), FarShot(3.9f, 6, j)],
        };
    }

    /// <summary>Laid back to somebody who comes running.</summary>
    public static Script LayOff(Chance j)
    {
        var x = j.Near(0, 8);
        // Man 6 has no carry: he meets the lay-off with the shot itself, after some 7 yards in the
        // last second. His leg and the shot must both end at 3.4.
        return new(Action.ShotLong, BuildUp.Open)
        {
            Actors = new()
            {
                [7] = From(x - 4, 16.5f, To(1.6f, x, 24)),
                [10] = From(x + 7, 38, To(2.5f, x + 3.5f, 37)),
                [6] = From(x - 8, 15, To(2.4f, x - 3.5f, 25.5f), To(3.4f, x - 1, j.Near(32.2f, 0.6f))),
            },
            Play = [Carry(0.1f, 7), Pass(1.6f, 7), Pass(2.5f, 10), FarShot(3.4f, 6, j)],
        };
    }

    /// <summary>Nobody attacks him, so he runs and shoots.</summary>
    public static Script Burst(Chance j)
    {
        var x = j.Near(-2, 8);
        // With the ball he covers 18 yards in 2.6 seconds, out to one side and back by half, which
        // leaves about 26 yards for the shot.
        return new(Action.ShotLong, BuildUp.Open)
        {
            Actors = new()
            {
                [5] = From(x - 13, 5, To(0.7f, x - 12, 9)),
                [6] = From(x - 2, 7, To(1.5f, x, 13.5f), To(2.9f, x + 4, 23), To(4.1f, x + 2, j.Near(31.5f, 0.8f))),
            },
            Play = [Carry(0.1f, 5), Pass(0.7f, 5), Carry(1.5f, 6), FarShot(4.1f, 6, j)],
        };
    }

    /// <summary>Won in midfield, and straight on.</summary>
    public static Script Tackle(Chance j)
    {
        var x = j.Near(-4, 7);
        // Man 18 is a defender and has the ball first. The time 0.85 stands in his leg, in that of
        // 6, in Slide and in the touch, and must be changed in all four; the two are then 1.5
        // yards apart. Deed.Of makes the slide and the fall from Slide.
        return new(Action.Shot, BuildUp.Tackle)
        {
            Judged = (2.35f, 10),
            Slide = (0.85f, 6, 18),
            IsHighLine = true,
            Actors = new()
            {
                [18] = From(x + 0.9f, 14.2f, To(0.85f, x, 8.2f)),
                [6] = From(x - 5, 4, To(0.85f, x - 0.75f, 6.9f)),
                [7] = From(x + 5, 3, To(1.6f, x + 4.5f, 8), To(2.35f, x + 4.5f, 12.5f)),
                [10] = From(x + 9, 24, To(2.3f, x + 9.5f, 28), To(3.9f, x + 7, 40), To(5, x + 4, j.Near(48, 0.8f))),
            },
            Play = [Carry(0.05f, 18), new(0.85f, 6, Kind.Tackle), Carry(1.6f, 7), Pass(2.35f, 7), Carry(3.9f, 10), Shot(5, 10)],
        };
    }

    /// <summary>Two break away, and the second has the easy part.</summary>
    public static Script Counter(Chance j)
    {
        var x = j.Near(-4, 4);
        // Shaped like Tackle, but 10 stays wide and draws the play there. At 4.4 he passes 10
        // yards across, and 9 arrives just as he shoots, without a carry. Judged concerns only the
        // first pass, to 10.
        return new(Action.Shot, BuildUp.Tackle)
        {
            Judged = (2.1f, 10),
            Slide = (0.7f, 6, 18),
            IsHighLine = true,
            Actors = new()
            {
                [18] = From(x + 0.9f, 15.2f, To(0.7f, x, 10.2f)),
                [6] = From(x - 5, 6.3f, To(0.7f, x - 0.75f, 8.9f)),
                [7] = From(x + 5, 5, To(1.4f, x + 4.5f, 10), To(2.1f, x + 4.5f, 14.5f)),
                [10] = From(x + 12, 24, To(2.05f, x + 12.5f, 28), To(3.6f, x + 12, 38.3f), To(4.4f, x + 10, 44.3f)),
                [9] = From(x - 7, 23, To(2.1f, x - 6, 28), To(3.6f, x - 2, 39), To(5.1f, x, j.Near(48, 0.5f))),
            },
            Play =
            [
                Carry(0.05f, 18), new(0.7f, 6, Kind.Tackle), Carry(1.4f, 7), Pass(2.1f, 7),
                Carry(3.6f, 10), Pass(4.4f, 10), Shot(5.1f, 9),
            ],
        };
    }

    /// <summary>
    /// One pass over more than 41 yards. It is 2.1 seconds on its way and comes down after 0.74 of
    /// them, about 1.55, so that the forward meets it after the bounce. He starts from 33.4 just
    /// before the pass, on which he is judged.
    /// </summary>
    public static Script LongBall(Chance j)
    {
        var x = j.Near(-5, 8);
        return new(Action.Shot, BuildUp.LongBall)
        {
            Judged = (1.25f, 9),
            IsHighLine = true,
            Actors = new()
            {
                [3] = From(x + 7, 1, To(1.25f, x + 6, 5)),
                [9] = From(x - 1, 30, To(1.2f, x, 33.4f), To(3.35f, x + 1, 46.5f), To(4.1f, x + 2, j.Near(50.5f, 0.7f))),
            },
            Play = [Carry(0.1f, 3), Pass(1.25f, 3, lands: 0.74f), Carry(3.35f, 9), Shot(4.1f, 9, 23, 27)],
        };
    }

    /// <summary>A long ball, headed on to the other forward.</summary>
    public static Script FlickOn(Chance j)
    {
        var x = j.Near(-3, 6);
        // Judged names the header at 2.9, not the long pass before it, since 10 gets the ball from
        // the header. His first leg ends at 2.85 for that reason.
        return new(Action.Shot, BuildUp.LongBall)
        {
            Judged = (2.9f, 10),
            Actors = new()
            {
                [3] = From(x + 8, 0, To(1.1f, x + 7, 4)),
                [9] = From(x - 2, 35, To(2.9f, x, 37)),
                [10] = From(x + 7, 35, To(2.85f, x + 4, 38.8f), To(3.85f, x + 4.5f, 45), To(4.5f, x + 3.8f, j.Near(49, 0.5f))),
            },
            Play = [Carry(0.1f, 3), Pass(1.1f, 3), Nod(2.9f, 9), Carry(3.85f, 10), Shot(4.5f, 10, 23, 27)],
        };
    }

    /// <summary>He parries, and somebody is there.</summary>
    public static Script Rebound(Chance j)
    {
        var (x, second) = (j.Near(4, 3), j.Near(-6.2f, 0.8f));
        // Two shots: the first is only there to be parried, and the ending of the clip belongs to
        // the second. Man 9 waits until 2.9, after the first shot, and then goes to where the ball
        // is to come, on the other side of the goal from the first shooter.
        return new(Action.Shot, BuildUp.Open, Quality.Rebound)
        {
            Actors = new()
            {
                [6] = From(x - 9, 25, To(1, x - 7, 29)),
                [7] = From(x + 1, 28, To(1.85f, x, 33.5f), To(2.6f, x - 0.5f, j.Near(37.5f, 1))),
                [9] = From(second - 1, 43, To(2.9f, second - 1, 45.2f), To(4.3f, second, j.Near(50.6f, 0.5f))),
            },
            Play = [Carry(0.1f, 6), Pass(1, 6), Carry(1.85f, 7), Shot(2.6f, 7, 25), Shot(4.3f, 9, 20, 24)],
        };
    }

    /// <summary>From far out, and he cannot hold it.</summary>
    public static Script FarRebound(Chance j)
    {
        var (x, second) = (j.Near(-3, 4), j.Near(6, 0.8f));
        // The first shot comes at once from the pass, 27.5 yards out. The second man stands on the
        // opposite side from Rebound, and 2.1 seconds lie between the shots instead of 1.7.
        return new(Action.Shot, BuildUp.Open, Quality.Rebound)
        {
            Actors = new()
            {
                [8] = From(x + 15, 27, To(0.9f, x + 13, 30)),
                [6] = From(x - 3, 22, To(2, x, 30.5f)),
                [10] = From(second + 3, 42, To(2.6f, second + 1.5f, 45), To(4.1f, second, j.Near(50.8f, 0.5f))),
            },
            Play = [Carry(0.1f, 8), Pass(0.9f, 8), Shot(2, 6, 28, 31), Shot(4.1f, 10, 20, 24)],
        };
    }
}
