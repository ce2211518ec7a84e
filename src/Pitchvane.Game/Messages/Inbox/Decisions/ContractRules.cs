namespace Pitchvane.Game;

/// <summary>New terms for people who are at the club already.</summary>
internal static class ContractRules
{
    /// <summary>For a player who wants to end his career here.</summary>
    public const int LastContractYears = 5;

    public static int GetLastWage(Player player)
    {
        player.GetNewMinimumAndAgentDemands(player._currentClub!, out var demand, out _);
        return (int)Utils.RoundToSignificantFigure(Math.Max((int)(player._wage * 1.25f), (int)(demand * 1.1f)));
    }
}
