using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>Where somebody has to be at a time. Who goes late dawdles until only a sprint takes him there.</summary>
public readonly record struct Leg(float Time, float X, float Y, bool IsLate = false)
{
    public Vector2 Place => new(X, Y);
}

/// <summary>The way of a man who will play the ball.</summary>
public sealed record Route(Vector2 From, Leg[] Legs, bool Stands = false)
{
    /// <summary>His moments up to the last place; whoever stands there already begins from there.</summary>
    public List<Moment> Run()
    {
        var body = new Body(From, StartSpeed(), Body.Sprint);
        var moments = new List<Moment>();
        var next = 0;
        for (var frame = 0; ; frame++)
        {
            moments.Add(new(body.Place, body.Speed));
            while (next < Legs.Length && frame >= Film.Frames(Legs[next].Time)) next++;
            if (next == Legs.Length) return moments;
            body.Push(Wish(body, Legs[next], Legs[next].Time - frame * Film.Step));
        }
    }

    private static Vector2 Wish(Body body, Leg leg, float left)
    {
        var way = leg.Place - body.Place;
        var distance = way.Length();
        if (left < 0.08f || distance < 0.05f) return distance < 0.05f && left > 0.2f ? Vector2.Zero : body.Speed;
        var pace = distance / left;
        if (body.Speed.Length() < pace) pace *= 1.25f;
        if (leg.IsLate) pace = distance > (left - 0.45f) * Body.Sprint * 0.8f ? distance / left * 1.12f : Math.Min(pace, 2.4f);
        return way / distance * Math.Min(pace, Body.Sprint);
    }

    private Vector2 StartSpeed()
    {
        if (Stands || Legs.Length == 0) return Vector2.Zero;
        var wish = (Legs[0].Place - From) / Math.Max(Legs[0].Time, 0.01f);
        return Vector2.Clamp(wish, new(-5), new(5)) * (Legs[0].IsLate ? 0.3f : 0.8f);
    }
}
