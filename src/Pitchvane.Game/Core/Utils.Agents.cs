namespace Pitchvane.Game;

/// <summary>Four agents share out all players and staff by the style of play they like.</summary>
public static partial class Utils
{
    private static readonly (string Name, float Fee)[] agents =
        [("M.Tollard", 0.15f), ("S.Brekke", 0.13f), ("L.Ostrand", 0.1f), ("D.Ferrow", 0.12f)];

    private const string dodgyAgentName = "V.Quillan";

    public static int GetAgent(int playStyle) => playStyle is >= 1 and <= 4 ? playStyle - 1 : 3;

    public static int GetAgent(Player player) => GetAgent(player._preferredPlaystyle);

    public static int GetAgent(Staff staff) => GetAgent(staff._preferredPlaystyle);

    public static string GetAgentName(int playStyle, bool dodgyAgent) =>
        dodgyAgent || playStyle is < 1 or > 4 ? dodgyAgentName : agents[playStyle - 1].Name;

    public static string GetAgentName(Player player, bool dodgyAgent) => GetAgentName(player._preferredPlaystyle, dodgyAgent);

    public static string GetAgentName(Staff staff, bool dodgyAgent) => GetAgentName(staff._preferredPlaystyle, dodgyAgent);

    public static string GetAgentName(int agent) => agent switch
    {
        >= 0 and < 4 => agents[agent].Name,
        >= 5 => GetThirdPartyStaffName(agent),
        _ => dodgyAgentName,
    };

    /// <summary>The people outside the game of agents who write to the user.</summary>
    public static string GetThirdPartyStaffName(int staff) => staff switch
    {
        10 => "Roland Feist",
        11 => "Mara Kettleby",
        _ => "",
    };

    /// <summary>An agent's share of a deal.</summary>
    public static float GetAgentFee(int agent) => agent is >= 0 and < 4 ? agents[agent].Fee : 0.12f;
}
