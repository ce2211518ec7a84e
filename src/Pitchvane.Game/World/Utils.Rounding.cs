namespace Pitchvane.Game;

public static partial class Utils
{
    private const int smallestStep = 50;

    /// <summary>From these amounts on, money goes in these steps.</summary>
    private static readonly (int Above, int Step)[] moneySteps =
    [
        (10_000_000, 1_000_000), (5_000_000, 500_000), (1_000_000, 100_000), (500_000, 50_000), (100_000, 10_000), (50_000, 5_000),
        (10_000, 1_000), (5_000, 500), (1_000, 100),
    ];

    /// <summary>Exact halves go to the even multiple.</summary>
    public static float RoundToIncrement(float value, float increment) => MathF.Round(value / increment) * increment;

    /// <summary>Amounts as people quote them: the bigger, the coarser.</summary>
    public static float RoundToSignificantFigure(float amount) => RoundToIncrement(amount, GetIncrement(amount));

    public static int GetIncrement(float amount) => GetSignificantFigureInterval(amount, false);

    /// <summary>By how much an offer is raised or lowered at a time.</summary>
    public static int GetSignificantFigureInterval(float amount, bool goingUp)
    {
        foreach (var (above, step) in moneySteps)
            if (amount > above || (goingUp && amount == above)) return step;
        return smallestStep;
    }

    public static float RoundSeverence(float amount) => RoundToSignificantFigure(amount);

    /// <summary>Hundredths, to compare ratings exactly.</summary>
    public static int ToBigInt(float value) => (int)(value * 100);
}
