namespace Pitchvane.Game;

/// <summary>A place in the dressing room, and how large the man is who sits there. Low places end below his hands.</summary>
internal readonly record struct PlaceSize(float Width, float Height)
{
    /// <summary>The beam that the shirts hang from, and the plate with the name.</summary>
    public const float Beam = 32, Plate = 44, Below = 4;

    private const float withFeet = 370, hooks = 60, elbows = 275,
        hair = BodyShape.Hair, bench = 546 - hair, lap = 636 - hair, soles = 842 - hair;

    /// <summary>Where only a few sit, they are no giants.</summary>
    private const float largest = 0.56f;

    public bool HasFloor => Height >= withFeet;

    /// <summary>Of one of his units.</summary>
    public float Unit => Math.Min(Math.Min(largest, Width / elbows),
        HasFloor ? (Height - Beam - hooks - 50) / soles : (Height - Beam - hooks - Plate) / lap);

    public float HairTop => Height - (HasFloor ? 40 + soles * Unit : Plate + Below + lap * Unit);

    public float Seat => HairTop + bench * Unit;

    public float Floor => HasFloor ? Height - 70 : Seat + 20;
}
