using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// What is seen of a clip. It begins close to the ball and draws back as far as the move needs; where the ball is about to go is
/// known, so the eye is never in a hurry. After a goal it stays with the scorer.
/// </summary>
internal sealed class ClipEye
{
    /// <summary>A part of what the chosen view shows at most.</summary>
    public const float Closest = 0.5f;

    /// <summary>
    /// Pictures of what stands still have so many of the pixels that it takes from the nearest: enough for there, and not too many
    /// from afar, where reducing them would cost time.
    /// </summary>
    public const float Fineness = 0.7f;

    /// <summary>In seconds, how long it takes to follow, after a goal and to draw back, and to look ahead as far as it can.</summary>
    private const float calm = 0.5f, calmer = 0.75f, openingTime = 1.2f;

    /// <summary>A ball that is so many yards away at once is seen at another time.</summary>
    private const float cut = 12;

    /// <summary>So many men beside the nearest are seen, as long as that takes no more than this part of the chosen view.</summary>
    private const int company = 4;

    private const float widestCompany = 0.9f;

    /// <summary>
    /// How many yards from the middle the goal is. What lies before it tells where one is: so it is seen as well, as far as that takes
    /// no more than a part of the chosen view.
    /// </summary>
    private const float goal = 57, widestOutlook = 0.7f;

    /// <summary>How far to the right and up a scorer is seen, in parts of half the picture: his name stands on the lower left.</summary>
    private static readonly Vector2 besideCaption = new(0.15f, 0.2f);

    /// <summary>So many yards at the foot of the picture lie under the match's own buttons.</summary>
    private const float underButtons = 3;

    /// <summary>How many yards from the middle may be seen, and what is left around the ball and the men beside it.</summary>
    private static readonly Vector2 farthest = new(54, 70), margin = new(8.5f, 7.5f);

    /// <summary>Moments of the clip that it looks ahead, and at its beginning.</summary>
    private const int ahead = 90, aheadAtFirst = 20, parts = 5;

    private Vector2 speed, ball;
    private float opening, age;
    private bool isCelebrated;

    public Vector2 At { get; private set; }

    /// <summary>Half of the height that it sees, in yards.</summary>
    public float Half { get; private set; } = 20;

    /// <param name="most">The same when it has drawn back.</param>
    /// <param name="shape">The picture's width against its height.</param>
    public void Begin(KRBVisual visual, float most, float shape)
    {
        age = 0;
        ((At, Half), speed, opening, ball) = (Aim(visual, most, shape), default, 0, visual.Ball.At);
    }

    public void Step(KRBVisual visual, float most, float shape, float seconds)
    {
        if (Vector2.Distance(ball, visual.Ball.At) > cut) Begin(visual, most, shape); // it is seen again from an earlier moment
        (ball, age) = (visual.Ball.At, age + seconds);
        var (at, half) = Aim(visual, most, shape);
        at = Inside(at, Math.Max(half, Half), shape);
        var time = isCelebrated ? calmer : calm;
        (var x, speed.X) = Approach(At.X, at.X, speed.X, time, seconds);
        (var y, speed.Y) = Approach(At.Y, at.Y, speed.Y, time, seconds);
        (Half, opening) = Approach(Half, half, opening, calmer, seconds);
        At = Inside(new(x, y), Half, shape);
    }

    private (Vector2 At, float Half) Aim(KRBVisual visual, float most, float shape)
    {
        Vector2 least = new(float.PositiveInfinity), greatest = new(float.NegativeInfinity);
        var scorer = Array.Find(visual.tSprites, x => x.Mood == KRBVisual.Mood.Scorer);
        isCelebrated = scorer.Mood == KRBVisual.Mood.Scorer;
        if (isCelebrated) least = greatest = scorer.At - besideCaption * most * Closest * new Vector2(shape, 1);
        else
        {
            for (var i = 0; i <= parts; i++)
            {
                var place = visual.BallIn((int)float.Lerp(aheadAtFirst, ahead, Math.Min(1, age / openingTime)) * i / parts);
                (least, greatest) = (Vector2.Min(least, place), Vector2.Max(greatest, place));
            }
            var room = 2 * (widestOutlook * most - margin.Y);
            if (visual.Ahead > 0)
            {
                least.Y -= underButtons;
                greatest.Y = Math.Max(greatest.Y, Math.Min(goal, least.Y + room));
            }
            else least.Y = Math.Min(least.Y, Math.Max(-goal, greatest.Y - room));
        }
        var needed = (greatest - least) / 2 + margin;
        var middle = (least + greatest) / 2;
        var half = new[] { needed.Y, needed.X / shape, Math.Min(Company(visual, middle), widestCompany * most), most * Closest }.Max();
        half = Math.Min(half, most);
        return (Inside(middle, half, shape), half);
    }

    /// <summary>So far around a place several men are.</summary>
    private static float Company(KRBVisual visual, Vector2 place) => 0.9f * visual.tSprites
        .Where((_, s) => visual.IsOnPitch(s)).Select(x => Vector2.Distance(x.At, place)).Order().ElementAtOrDefault(company);

    private static Vector2 Inside(Vector2 place, float half, float shape)
    {
        var limit = Vector2.Max(farthest - new Vector2(half * shape, half), Vector2.Zero);
        return Vector2.Clamp(place, -limit, limit);
    }

    /// <summary>As a door closes: never past its aim, and without a jerk when the aim moves.</summary>
    /// <param name="time">In which it gets most of the way.</param>
    private static (float Place, float Speed) Approach(float place, float aim, float speed, float time, float seconds)
    {
        var pull = 2 / time;
        var (left, loss) = (place - aim, MathF.Exp(-pull * seconds));
        var push = (speed + pull * left) * seconds;
        return (aim + (left + push) * loss, (speed - pull * push) * loss);
    }
}
