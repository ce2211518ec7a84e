namespace Pitchvane.Lab.Clips;

/// <summary>A nod is a pass with the head.</summary>
public enum Kind { Carry, Pass, Cross, Tackle, Nod, Shot, Head, DivingHead, Hands }

/// <summary>Somebody plays the ball: when, who, and how.</summary>
public sealed record Touch(float Time, int Man, Kind Kind)
{
    public Flight Flight { get; init; } = new();

    /// <summary>Of a shot, in yards a second.</summary>
    public (float Least, float Most) Speed { get; init; }

    /// <summary>Until the keeper moves, in seconds; by his distance when nothing is said.</summary>
    public (float Least, float Most)? Reaction { get; init; }

    /// <summary>A wall to be cleared, so far from the ball.</summary>
    public (float Distance, float Height)? Over { get; init; }

    /// <summary>Whoever has time to aim does not aim at the keeper.</summary>
    public bool IsPlaced { get; init; }

    public int Frame => Film.Frames(Time);

    public bool IsShot => Kind is Kind.Shot or Kind.Head or Kind.DivingHead;

    public bool IsHeader => Kind is Kind.Head or Kind.DivingHead or Kind.Nod;
}
