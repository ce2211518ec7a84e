using System.Numerics;
using Events = Pitchvane.Game.KRBData.HighlightEvents;

namespace Pitchvane.Lab.Clips;

/// <summary>
/// Lays the ball through the places where feet and heads are when they play it. The men have run already and know nothing of it;
/// between two touches its flight is found so that it arrives.
/// </summary>
public sealed class BallPlan(Scene scene)
{
    /// <summary>A foot plays the ball so far ahead of the body, a jumping head so high.</summary>
    private const float Foot = 0.55f, HeadHeight = 2.15f, DivingHeight = 0.95f;

    private readonly List<BallState> ball = scene.Ball;
    private readonly List<Touch> play = Touches(scene.Script.Play);

    /// <summary>False when a ball would have to be played as nobody can.</summary>
    public bool Lay()
    {
        Begin();
        for (var i = 0; i < play.Count; i++)
        {
            var touch = play[i];
            Count(touch);
            var next = i + 1 < play.Count ? play[i + 1] : null;
            var isLaid = touch.IsShot ? Shoot(touch, next) : next is not null && Send(touch, next);
            if (!isLaid) return false;
        }
        return true;
    }

    /// <summary>Whoever carries the ball touches it again and again.</summary>
    private static List<Touch> Touches(Touch[] script)
    {
        var touches = new List<Touch>();
        for (var i = 0; i < script.Length; i++)
        {
            touches.Add(script[i]);
            if (script[i].Kind != Kind.Carry) continue;
            var time = script[i + 1].Time - script[i].Time;
            var count = Math.Max(1, (int)MathF.Round(time * Film.Rate / 40));
            for (var k = 1; k < count; k++) touches.Add(new(script[i].Time + time * k / count, script[i].Man, Kind.Carry));
        }
        return touches;
    }

    private void Begin()
    {
        var first = play[0];
        for (var frame = 0; frame <= first.Frame; frame++)
            ball.Add(scene.Script.Spot is { } spot ? new(spot, 0, Vector2.Zero, 0)
                : At(first with { Kind = Kind.Carry }, frame) with { Speed = scene.Actor(first.Man, 0).Speed });
    }

    private void Count(Touch touch)
    {
        scene.Touches.Add(touch);
        scene.Events[touch.Frame] |= Events.SFX_BALL;
    }

    /// <summary>Where the ball has to be for him to play it.</summary>
    private BallState At(Touch touch, int frame)
    {
        var man = scene.Actor(touch.Man, frame);
        var way = man.Pace > 1 ? man.Speed / man.Pace : Film.Direction(man.Place, Film.Goal);
        return touch.Kind switch
        {
            Kind.Head or Kind.Nod => new(man.Place + way * 0.2f, HeadHeight, Vector2.Zero, 0),
            Kind.DivingHead => new(man.Place + way * 0.75f, DivingHeight, Vector2.Zero, 0),
            _ => new(man.Place + way * Foot, 0, Vector2.Zero, 0),
        };
    }

    private bool Send(Touch touch, Touch next)
    {
        var (from, to, frames) = (ball[touch.Frame], At(next, next.Frame), next.Frame - touch.Frame);
        if (frames < 4) return false;
        var isOwn = next.Man == touch.Man;
        var flight = isOwn ? touch.Flight with { Roll = BallState.Dribble } : touch.Flight;
        if (touch.Kind == Kind.Cross && !next.IsHeader && flight.Lands == 0) flight = flight with { Lands = 1 };
        var path = flight.Fly(from, to.Place, to.Height, frames);
        if (!isOwn && path[0].Pace > (touch.Kind == Kind.Cross || flight.Lands > 0 ? 33 : 25)) return false;
        if (!isOwn && touch.Kind is not (Kind.Tackle or Kind.Nod) && path[0].Pace < 6) return false;
        ball.AddRange(path);
        return true;
    }

    private bool Shoot(Touch shot, Touch? next)
    {
        scene.Keeper.Watch(ball, shot.Frame);
        var ending = next is null ? scene.Ending : Ending.Parried;
        if (Aim.Find(ball[shot.Frame], shot.Frame, shot, ending, scene.Keeper.Last, scene.Chance) is not { } aim) return false;
        scene.Aim = aim;
        return next is null ? new Finish(scene).Play(shot) : Parry(shot, aim, next);
    }

    private bool Parry(Touch shot, Aim aim, Touch next)
    {
        var left = next.Frame - aim.Meets;
        if (left < 30) return false;
        ball.AddRange(aim.Path.Take(aim.Meets - shot.Frame));
        Count(new((float)aim.Meets / Film.Rate, 11, Kind.Hands));
        var (from, to) = (ball[aim.Meets], At(next, next.Frame));
        var way = to.Place - from.Place;
        if (way.Length() < 3.2f || way.X * aim.Side < 0 && MathF.Abs(way.X) > 9) return false;
        ball.AddRange(new Flight { Lands = 0.42f }.Fly(from, to.Place, to.Height, left));
        scene.Keeper.Dive(aim);
        scene.Keeper.GetUp(aim.Meets + Film.Frames(0.85f));
        scene.FirstSave = aim.Meets;
        return true;
    }
}
