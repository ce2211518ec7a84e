using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>One of the twenty who run about, with what is his own: how fast he is, how quick to see, where he likes to stand.</summary>
public sealed class Player(int id, Chance chance)
{
    public int Id => id;

    public int Lag { get; } = (int)chance.Between(9, 22);

    public Vector2 Habit { get; } = new(chance.Between(-1.3f, 1.3f), chance.Between(-1, 1));

    /// <summary>How long he needs to understand that it is over.</summary>
    public int Calm { get; } = (int)chance.Between(10, 28);

    public Body Body { get; } = new(Vector2.Zero, Vector2.Zero, chance.Between(7.7f, 8.5f));

    public List<Moment> Moments { get; } = [];

    /// <summary>Nobody trembles: he stands until it is worth a step, then goes all the way.</summary>
    public bool IsGoing { get; set; }

    public bool Defends => id > 10;

    public Vector2 Place => Body.Place;
}

/// <summary>Where somebody wants to be, how fast at most, and what he moves along with.</summary>
public readonly record struct Wish(Vector2 Place, float Pace, Vector2 Along = default, float Slack = 0.9f);
