/*
 * Builds the scripts in which the ball reaches the middle from the wing, as a cross, a low pass or
 * a cut-back. Each method draws the x of the wing once and sets the men out there off from it,
 * then lists their routes and the touches in order of time. The first touch is a carry at the very
 * start; each later one falls exactly on the end of a leg of the man who plays it. Whoever moves a
 * touch must therefore move that leg, and leave the ball enough time to reach the next man.
 */
using Action = Pitchvane.Game.HighlightsDB.Action;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;
using Quality = Pitchvane.Game.HighlightsDB.Quality;

namespace Pitchvane.Lab.Clips;

public static partial class Plays
{
    /// <summary>Down the wing, high to the middle.</summary>
    public static Script Wing(Chance j) => Wing(j, isDiving: false);

    public static Script DivingHeader(Chance j) => Wing(j, isDiving: true);

    /// <summary>Early, before the back line is in its box.</summary>
    public static Script EarlyCross(Chance j)
    {
        // Men 6 and 8 both hang on this, so the pass between them keeps its length: at 27 they
        // start from 11 and 27.
        var x = j.Near(27, 2);
        // Judged names the moment of the cross and the man it is meant for. Just before, at 2.65,
        // man 10 is only at about y 42, and he covers the 8 or so up to the header while the ball
        // is in the air.
        return new(Action.Header, BuildUp.Cross)
        {
            Judged = (2.7f, 10),
            Actors = new()
            {
                [6] = From(x - 16, 21, To(0.9f, x - 15, 26)),
                [8] = From(x, 26, To(1.9f, x + 1, 33.5f), To(2.7f, x, 38)),
                [10] = From(0, 37, To(2.65f, -1, j.Near(42, 0.4f)), To(3.9f, j.Near(1, 1.5f), j.Near(50.3f, 0.4f))),
            },
            Runs = new() { [9] = (Late(2.8f, -7, 51), 7.5f), [5] = (Late(2.8f, -12, 48), 7) },
            Play = [Carry(0.1f, 6), Pass(0.9f, 6), Carry(1.9f, 8), Cross(2.7f, 8), Header(3.9f, 10)],
        };
    }

    /// <summary>He heads it in, but he was too early.</summary>
    public static Script OffsideCross(Chance j)
    {
        var x = j.Near(23, 1.5f);
        // At 2.75 man 10 is already at about 45.8, well ahead of the ball at 39.5 and almost 4
        // further than in EarlyCross. IsOffside belongs to that place and to Judged, so they
        // change together; the touches still run on to the header.
        return new(Action.Header, BuildUp.Cross)
        {
            Judged = (2.8f, 10),
            IsOffside = true,
            Actors = new()
            {
                [6] = From(x - 14, 21, To(0.9f, x - 13, 26)),
                [8] = From(x, 27, To(1.9f, x + 1, 34.5f), To(2.8f, x, 39.5f)),
                [10] = From(1, 42, To(2.75f, 0, j.Near(45.8f, 0.3f)), To(3.85f, j.Near(1, 1), j.Near(52.4f, 0.3f))),
            },
            Play = [Carry(0.1f, 6), Pass(0.9f, 6), Carry(1.9f, 8), Cross(2.8f, 8), Header(3.85f, 10)],
        };
    }

    /// <summary>To the goal line, and back to where somebody arrives.</summary>
    public static Script CutBack(Chance j)
    {
        var x = j.Near(15.5f, 1.5f);
        // Judged is the first pass, at 1.1, when man 10 gets the ball, not his own pass at 3.95.
        // That one goes back from about y 55.4 to 46.3, where man 6 ends his route at 4.85.
        return new(Action.Shot, BuildUp.Cross)
        {
            Judged = (1.1f, 10),
            Actors = new()
            {
                [7] = From(j.Near(3, 2), 22, To(1.1f, 5, 28)),
                [10] = From(x - 5, 37, To(1.1f, x, 39.5f), To(2.55f, x + 2, 46), To(3.95f, x - 1, j.Near(55.4f, 0.4f))),
                [6] = From(j.Near(-4, 2), 30, To(3.2f, j.Near(-2, 1), 39.5f), To(4.85f, j.Near(0.5f, 2), j.Near(46.3f, 0.8f))),
            },
            Runs = new() { [9] = (Late(2.2f, -1.5f, 53.5f), 8), [5] = (Late(2, -9, 51), 7) },
            Play = [Carry(0.1f, 7), Pass(1.1f, 7), Carry(2.55f, 10), Pass(3.95f, 10), Shot(4.85f, 6, 25, 29)],
        };
    }

    /// <summary>Low and hard across the goal.</summary>
    public static Script LowCross(Chance j)
    {
        var x = j.Near(22, 1.5f);
        // The ball from the side is a Pass and not a Cross, so it gets no curl. It takes 0.9 to
        // reach man 9, whose last leg begins before it is played.
        return new(Action.Shot, BuildUp.Cross)
        {
            Actors = new()
            {
                [6] = From(x - 10, 23, To(0.5f, x - 9.5f, 26)),
                [8] = From(x + 3, 29, To(1.5f, x + 4, 36), To(2.8f, x + 2.5f, 45.5f), To(3.8f, x - 1, j.Near(52.6f, 0.4f))),
                [9] = From(2, 36, Late(3.3f, 3, 43.5f), To(4.7f, j.Near(4, 1), j.Near(50.4f, 0.5f))),
            },
            Runs = new() { [10] = (Late(3, -6, 51), 8) },
            Play = [Carry(0.05f, 6), Pass(0.5f, 6), Carry(1.5f, 8), Pass(3.8f, 8), Shot(4.7f, 9, 21, 25)],
        };
    }

    /// <summary>To the far post, and headed back to the middle.</summary>
    public static Script KnockDown(Chance j)
    {
        var x = j.Near(28, 1.5f);
        // Nod sends the ball on without a shot's speed, so man 10 has 0.7 to meet it, from 4.4 to
        // 5.1. His last leg has to end near the middle, some 8 from where man 9 heads it.
        return new(Action.Shot, BuildUp.Cross)
        {
            Actors = new()
            {
                [6] = From(x - 14, 22, To(0.5f, x - 13.5f, 25)),
                [8] = From(x - 2, 29, To(1.5f, x, 36), To(3, x, j.Near(46, 0.8f))),
                [9] = From(-7, 40, To(3, -9, 45.5f), To(4.4f, j.Near(-8.5f, 0.6f), 51.8f)),
                [10] = From(5, 38, Late(4, 2, 44), To(5.1f, j.Near(0, 0.8f), j.Near(49.2f, 0.5f))),
            },
            Play = [Carry(0.05f, 6), Pass(0.5f, 6), Carry(1.5f, 8), Cross(3, 8), Nod(4.4f, 9), Shot(5.1f, 10, 22, 26)],
        };
    }

    /// <summary>The header is parried, and comes back.</summary>
    public static Script HeaderRebound(Chance j)
    {
        var x = j.Near(29, 1.5f);
        // Play holds two attempts and no touch for the keeper between them. The 1.6 from the
        // header at 2.9 to the shot at 4.5 has to hold both the way to the keeper and the way back
        // to man 10.
        return new(Action.Shot, BuildUp.Cross, Quality.Rebound)
        {
            Actors = new()
            {
                [8] = From(x - 2, 36, To(1.6f, x, j.Near(46.5f, 1))),
                [9] = From(-2, 40, To(1.6f, -2, 43), To(2.9f, j.Near(1, 1), j.Near(49.2f, 0.4f))),
                [10] = From(-9, 40, To(2.8f, -8.5f, 46.5f), To(4.5f, j.Near(-6.5f, 0.6f), j.Near(51.6f, 0.4f))),
            },
            Play = [Carry(0.05f, 8), Cross(1.6f, 8), Header(2.9f, 9), Shot(4.5f, 10, 20, 24)],
        };
    }

    private static Script Wing(Chance j, bool isDiving)
    {
        var (x, head) = (j.Near(30, 1.5f), j.Near(-2, 2));
        // A diving header changes the Action, the kind of the last touch and the end of man 9's
        // route, and the three must agree. With head at -2 he starts from (-7, 39) and ends at
        // about (-2, 52) upright, or (-1, 51.5) when he dives.
        return new(isDiving ? Action.DivingHeader : Action.Header, BuildUp.Cross)
        {
            Actors = new()
            {
                [6] = From(x - 19, 20, To(0.4f, x - 18.5f, 22.5f)),
                [8] = From(x - 4, 27, To(1.55f, x - 1, 33), To(3.5f, x, j.Near(47.8f, 1))),
                [9] = From(head - 5, 39, Late(3.15f, head - 4.5f, 45),
                    To(4.8f, head + (isDiving ? 1 : 0), j.Near(isDiving ? 51.5f : 52, 0.5f))),
            },
            Runs = new() { [10] = (Late(2.8f, 5.5f, 53), 8), [5] = (Late(2.6f, -9, 50.5f), 7.5f), [7] = (Late(2.6f, 4, 42), 6) },
            Play =
                [Carry(0.05f, 6), Pass(0.4f, 6), Carry(1.55f, 8), Cross(3.5f, 8), Header(4.8f, 9, isDiving ? Kind.DivingHead : Kind.Head)],
        };
    }
}
