/*
 * Reports potential and growth as constants, the same for any player or month. Both ApplyGrowth
 * overloads have empty bodies, so ratings and potential are untouched by them.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("let players grow and decline")]
    public float GetPotential() => 0;

    [NotYet("let players grow and decline")]
    public int GetRoundedOverllRatingWithPotential() => 0;

    [NotYet("let players grow and decline")]
    public int GetGrowthMonth() => 0;

    [NotYet("let players grow and decline")]
    public bool IsPlayerAtPeakGrowth() => false;

    [NotYet("let players grow and decline")]
    public void ApplyGrowth()
    {
    }

    [NotYet("let players grow and decline")]
    public void ApplyGrowth(int month)
    {
    }

    /// <summary>
    /// Gives 0 for any month, including values outside 1 to 12, without throwing.
    /// </summary>
    [NotYet("let players grow and decline")]
    public float GetAvailableRemainingGrowthBaseline(int growthMonth) => 0;
}
