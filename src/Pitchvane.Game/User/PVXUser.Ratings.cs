namespace Pitchvane.Game;

/// <summary>What the user is worth: his reputation, his experience and his qualifications, as boards see them.</summary>
public sealed partial class PVXUser
{
    private const float worstReputation = 50, bestReputation = 95;
    private const int bestRating = 99, xpForRatingPoint = 2_000;

    public bool InBoardroom => userRole <= UserRole.Chairman;

    /// <summary>Of the present kind of job, 50 to 95.</summary>
    public float reputation
    {
        get => InBoardroom ? dirChairReputation : managerReputation;
        set => (InBoardroom ? ref dirChairReputation : ref managerReputation) = Math.Clamp(value, worstReputation, bestReputation);
    }

    private int AgentBoost => HasAgent ? Utils.GetAgentRepBoost(currentAgent) : 0;

    public float GetReputation(bool withBoosts) => Boost(reputation, withBoosts);

    public float GetRoleSpecificReputation(UserRole role, bool withBoosts) =>
        Boost(role <= UserRole.Chairman ? dirChairReputation : managerReputation, withBoosts);

    public float GetRating() => GetRating(GetReputation(true));

    public float GetRoleSpecificRating(UserRole role) => GetRating(GetRoleSpecificReputation(role, true));

    private float Boost(float reputation, bool withBoosts) => Math.Min(reputation + (withBoosts ? AgentBoost : 0), 100);

    private float GetRating(float reputation)
    {
        var qualification = InBoardroom ? managerialRating * 0.25f + businessRating : managerialRating * 0.5f;
        return Math.Min(reputation * 0.5f + userXP / xpForRatingPoint + qualification, bestRating);
    }
}
