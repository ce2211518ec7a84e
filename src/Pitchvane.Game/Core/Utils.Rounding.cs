namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>Exact halves go to the even multiple.</summary>
    public static float RoundToIncrement(float value, float increment) => MathF.Round(value / increment) * increment;

    /// <summary>Amounts as people quote them: the bigger, the coarser.</summary>
    public static float RoundToSignificantFigure(float amount) => RoundToIncrement(amount, amount switch
    {
        > 10_000_000 => 1_000_000,
        > 5_000_000 => 500_000,
        > 1_000_000 => 100_000,
        > 500_000 => 50_000,
        > 100_000 => 10_000,
        > 50_000 => 5_000,
        > 10_000 => 1_000,
        > 5_000 => 500,
        > 1_000 => 100,
        _ => 50,
    });

    public static float RoundSeverence(float amount) => RoundToSignificantFigure(amount);
}
