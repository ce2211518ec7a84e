namespace Pitchvane.Game;

/// <summary>Every agent remembers how the user deals with his clients, and shuts the door on those who haggle badly.</summary>
public static partial class Utils
{
    private const float usualConfidence = 70;
    private const int lostConfidence = 40;
    private const int failedBid = -10, awfulBid = -40, successfulDeal = 40, bribe = 50;

    /// <summary>What an agent forgives in a day.</summary>
    private const float dailyRecovery = 1;

    public static int GetAgentConfidenceInYou(int playStyle) =>
        (int)(Confidences?[playStyle == 0 ? 0 : GetAgent(playStyle)] ?? usualConfidence);

    public static bool HasAgentLostConfidenceInYou(int playStyle) => GetAgentConfidenceInYou(playStyle) < lostConfidence;

    public static bool HasAgentLostConfidenceInYou(Player player) => HasAgentLostConfidenceInYou(player._preferredPlaystyle);

    public static bool HasAgentLostConfidenceInYou(Staff staff) => HasAgentLostConfidenceInYou(staff._preferredPlaystyle);

    /// <summary>By the style of play that his client likes.</summary>
    public static void DropAgentConfidenceOnFailedBid(int playStyle) => Adjust(GetAgent(playStyle), failedBid);

    public static void DropAgentConfidenceOnAwfulBid(int playStyle) => Adjust(GetAgent(playStyle), awfulBid);

    public static void BoostAgentConfiedenceOnSuccessfulDeal(int playStyle) => Adjust(GetAgent(playStyle), successfulDeal);

    public static void BoostAgentConfidenceOnBribe(Player player) => Adjust(GetAgent(player), bribe);

    public static void BoostAgentConfidenceOnBribe(Staff staff) => Adjust(GetAgent(staff), bribe);

    public static void BoostAgentConfidenceOnBribe(int agent) => Adjust(agent, bribe);

    public static void ResetAllAgentsConfidenceInYou()
    {
        if (Confidences is { } all) Array.Fill(all, usualConfidence);
    }

    /// <summary>Once a day: time heals.</summary>
    public static void UpdateAllAgentsConfidenceInYou()
    {
        if (Confidences is not { } all) return;
        foreach (ref var confidence in all.AsSpan())
            if (confidence < usualConfidence) confidence = Math.Min(confidence + dailyRecovery, usualConfidence);
    }

    private static float[]? Confidences => DataManager.UserMoraleData()?.agentConfidenceInYou;

    private static void Adjust(int agent, float change)
    {
        if (Confidences is { } all) all[agent] = Math.Clamp(all[agent] + change, 0, 100);
    }
}
