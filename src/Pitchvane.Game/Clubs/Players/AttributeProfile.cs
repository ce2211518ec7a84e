namespace Pitchvane.Game;

/// <summary>How the attributes of a made-up player relate to the main one of his position.</summary>
internal readonly record struct AttributeProfile(
    (float Low, float High) Defending, (float Low, float High) Midfielding, (float Low, float High) Attacking,
    (float Low, float High) Finishing = default)
{
    private static readonly (float, float) main = (1, 1);

    /// <summary>For new players. Finishing goes by the attacking value.</summary>
    private static readonly AttributeProfile[] generated =
    [
        default, // GK
        new(main, (0.75f, 0.92f), (0.65f, 0.9f), (0.85f, 0.95f)), // CB
        new(main, (0.75f, 0.85f), (0.7f, 0.9f), (0.85f, 0.95f)), // LB
        new(main, (0.75f, 0.85f), (0.7f, 0.9f), (0.85f, 0.95f)), // RB
        new(main, (0.86f, 0.88f), default, (0.94f, 0.99f)), // LWB
        new(main, (0.86f, 0.88f), default, (0.94f, 0.99f)), // RWB
        new((0.93f, 0.97f), main, (0.7f, 0.85f), (0.85f, 0.95f)), // CDM
        new((0.85f, 0.95f), main, (0.85f, 0.95f), (0.85f, 0.95f)), // CM
        new((0.8f, 0.9f), main, (0.8f, 0.95f), (0.89f, 0.95f)), // LM
        new((0.8f, 0.9f), main, (0.8f, 0.95f), (0.89f, 0.95f)), // RM
        new((0.7f, 0.85f), main, (0.93f, 0.97f), (0.95f, 1.05f)), // CAM
        new((0.7f, 0.85f), (0.75f, 0.9f), main, (0.9f, 0.99f)), // LW
        new((0.7f, 0.85f), (0.75f, 0.9f), main, (0.9f, 0.99f)), // RW
        new((0.7f, 0.85f), (0.75f, 0.9f), main, (0.98f, 1.07f)), // CF
    ];

    /// <summary>For a player who learnt another position.</summary>
    private static readonly AttributeProfile[] retrained =
    [
        default, // GK
        new(main, (0.8f, 0.88f), (0.7f, 0.75f)), // CB
        new(main, (0.92f, 0.95f), (0.85f, 0.88f)), // LB
        new(main, (0.92f, 0.95f), (0.85f, 0.88f)), // RB
        new(main, (0.9f, 0.94f), (0.94f, 0.98f)), // LWB
        new(main, (0.9f, 0.94f), (0.94f, 0.98f)), // RWB
        new((0.94f, 0.96f), main, (0.75f, 0.8f)), // CDM
        new((0.85f, 0.95f), main, (0.85f, 0.95f)), // CM
        new((0.8f, 0.85f), main, (0.9f, 0.95f)), // LM
        new((0.8f, 0.85f), main, (0.9f, 0.95f)), // RM
        new((0.7f, 0.8f), main, (0.93f, 0.97f)), // CAM
        new((0.7f, 0.8f), (0.78f, 0.85f), main), // LW
        new((0.7f, 0.8f), (0.78f, 0.85f), main), // RW
        new((0.7f, 0.8f), (0.78f, 0.85f), main), // CF
    ];

    public static AttributeProfile Generated(PlayingPosition pos) => generated[(int)pos];

    public static AttributeProfile Retrained(PlayingPosition pos) => retrained[(int)pos];

    /// <summary>A value in the range; the main attribute is taken as it is.</summary>
    public static float Draw((float Low, float High) range, float of) =>
        range == main ? of : Rng.Next(range.Low * of, range.High * of);
}
