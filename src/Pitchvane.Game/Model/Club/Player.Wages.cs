/*
 * Answers wage questions with 0 for any player or club.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("work out wages")]
    public float GetMinimumWage() => 0;

    [NotYet("work out wages")]
    public int GetWageEstimateForClub(Club club, bool forInit) => 0;

    [NotYet("work out wages")]
    public void GetNewMinimumAndAgentDemands(Club biddingClub, out int agentDemands, out int minWage)
    {
        // Both out values must be set before returning; default for int is 0.
        agentDemands = default; minWage = default;
    }

    [NotYet("work out wages")]
    public int GetDisgruntledWageDemand(Club interestedClub) => 0;

    /// <summary>
    /// Gives 0 for any input, so 1234.5 also becomes 0.
    /// </summary>
    [NotYet("work out wages")]
    public static int RoundWage(float wage) => 0;
}
