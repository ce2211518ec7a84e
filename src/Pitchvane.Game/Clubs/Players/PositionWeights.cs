namespace Pitchvane.Game;

/// <summary>
/// What counts at an outfield position: the attribute of its line weighs most, the others and pace share out the spread.
/// </summary>
internal readonly record struct PositionWeights(PlayerRole Line, float Main, float Spread, float D, float M, float A, float F, float P)
{
    private const PlayerRole Def = PlayerRole.Defender, Mid = PlayerRole.Midfielder, For = PlayerRole.Forward;

    private static readonly PositionWeights[] at =
    [
        default, // GK
        new(Def, 0.9f, 10, 0, 0.007f, 0.0015f, 0.0015f, 0), // CB
        new(Def, 0.8f, 20, 0, 0.0065f, 0.001f, 0.0005f, 0.002f), // LB
        new(Def, 0.8f, 20, 0, 0.0065f, 0.001f, 0.0005f, 0.002f), // RB
        new(Def, 0.8f, 20, 0, 0.003f, 0.0045f, 0.001f, 0.0015f), // LWB
        new(Def, 0.8f, 20, 0, 0.003f, 0.0045f, 0.001f, 0.0015f), // RWB
        new(Mid, 0.7f, 30, 0.009f, 0, 0.0005f, 0.0005f, 0), // CDM
        new(Mid, 0.8f, 20, 0.0045f, 0, 0.004f, 0.0015f, 0), // CM
        new(Mid, 0.8f, 20, 0.00325f, 0, 0.00325f, 0.002f, 0.0015f), // LM
        new(Mid, 0.8f, 20, 0.00325f, 0, 0.00325f, 0.002f, 0.0015f), // RM
        new(Mid, 0.75f, 25, 0.001f, 0, 0.006f, 0.0025f, 0.0005f), // CAM
        new(For, 0.65f, 35, 0.00025f, 0.00125f, 0, 0.007f, 0.0015f), // LW
        new(For, 0.65f, 35, 0.00025f, 0.00125f, 0, 0.007f, 0.0015f), // RW
        new(For, 0.6f, 40, 0.0003f, 0.0005f, 0, 0.009f, 0.0002f), // CF
    ];

    /// <summary>The overall rating of a wide midfielder leans less on his midfield play than his place on the pitch does.</summary>
    private static readonly PositionWeights wideMidfielder = new(Mid, 0.75f, 25, 0.00325f, 0, 0.00325f, 0.002f, 0.0015f);

    public static ref readonly PositionWeights At(PlayingPosition pos) => ref at[(int)pos];

    public static ref readonly PositionWeights Overall(PlayingPosition pos)
    {
        if (pos is PlayingPosition.LM or PlayingPosition.RM) return ref wideMidfielder;
        return ref at[(int)pos];
    }

    public float Rate(float def, float mid, float atk, float fin, float pace)
    {
        var main = Line switch { Def => def, Mid => mid, _ => atk };
        return main * Main + def * Spread * D + mid * Spread * M + atk * Spread * A + fin * Spread * F + pace * Spread * P;
    }
}
