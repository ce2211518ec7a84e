namespace Pitchvane.Game;

/// <summary>What the user is worth: his reputation, his experience and his qualifications, as boards see them.</summary>
public sealed partial class PVXUser
{
    private const float worstReputation = 50, bestReputation = 95;
    private const int bestRating = 99, xpForRatingPoint = 2_000;

    /// <summary>After a restart reputations from here on fade a little.</summary>
    private const float fadingReputation = 70, shareKept = 0.95f;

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

    /// <summary>What a restart that keeps the reputation leaves of the rating.</summary>
    public float GetRatingAfterSoftRestart()
    {
        KeepQualificationsInBounds();
        var kept = GetReputation(false);
        if (kept >= fadingReputation) kept *= shareKept;
        return Math.Min(MathF.Floor((kept + managerialRating) * 0.5f), 100);
    }

    /// <summary>What a restart from nothing leaves of the rating: the badge.</summary>
    public static float GetRatingAfterHardRestart()
    {
        var managerial = Math.Max(GetRatingsForLevel(Settings.GetInt(BadgeKey)), GetRatingsForLevel(1));
        return Math.Min(MathF.Floor((worstReputation + managerial) * 0.5f), 100);
    }

    private float Boost(float reputation, bool withBoosts) => Math.Min(reputation + (withBoosts ? AgentBoost : 0), 100);

    private float GetRating(float reputation)
    {
        var qualification = InBoardroom ? managerialRating * 0.25f + businessRating : managerialRating * 0.5f;
        return Math.Min(reputation * 0.5f + userXP / xpForRatingPoint + qualification, bestRating);
    }
}
