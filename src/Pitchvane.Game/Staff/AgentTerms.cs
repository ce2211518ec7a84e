namespace Pitchvane.Game;

/// <summary>What agents ask for their clients, of whoever negotiates.</summary>
public static partial class AgentTerms
{
    /// <summary>The years of contract that an agent asks.</summary>
    public static int GetRandomAgentTerm(int age, int monthsRemaining)
    {
        if (age > 21) return Rng.Next(2, 4);
        return Rng.Next(0, 100) < (monthsRemaining < 13 ? 41 : 61) ? 1 : 2;
    }

    public static int GetRandomAgentTerm(Staff contractStaff) =>
        GetRandomAgentTerm(contractStaff.GetAge(), contractStaff.GetRemainingContractMonths());
}
