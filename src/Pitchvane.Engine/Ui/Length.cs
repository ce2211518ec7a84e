namespace Pitchvane.Engine;

/// <summary>How wide or high something wants to be. A plain number is in points.</summary>
public readonly record struct Length
{
    private enum Kind { Auto, Points, Part, Share }

    private readonly Kind kind;
    private readonly float value;

    private Length(Kind kind, float value) => (this.kind, this.value) = (kind, value);

    /// <summary>As much as the content needs.</summary>
    public static Length Auto => default;

    /// <summary>What the others leave; in grids only.</summary>
    public static Length Rest => Share(1);

    public bool IsAuto => kind == Kind.Auto;

    internal bool IsPart => kind == Kind.Part;

    internal float Weight => kind == Kind.Share ? value : 0;

    /// <summary>A part of the surrounding box, from 0 to 1.</summary>
    public static Length Part(float part) => new(Kind.Part, part);

    /// <summary>So many shares of what the others leave; in grids only.</summary>
    public static Length Share(float shares) => new(Kind.Share, shares);

    public static implicit operator Length(float points) => new(Kind.Points, points);

    /// <summary>In points, within a box of this size.</summary>
    internal float In(float room) => kind == Kind.Part ? value * room : value;
}
