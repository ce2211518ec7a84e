namespace Pitchvane.Game;

/// <summary>Four agents share out all players and staff by the style of play they like.</summary>
public static partial class Utils
{
    private const string dodgyAgentName = "V.Quillan";
    private const int dodgyAgentFace = 1185147096;
    private const int firstBanker = 5;

    /// <summary>The contacts at the bank.</summary>
    internal const int BankManager = 10, HeadOfLoans = 11;

    /// <summary>What hiring him costs and brings the user: coins, his share of a deal, reputation.</summary>
    private sealed record Agent(string Name, int Face, int Price, float Fee, int Reputation);

    private static readonly Agent[] agents =
    [
        new("M.Tollard", 83329776, 10_000, 0.15f, 8),
        new("S.Brekke", 1470590200, 8_000, 0.13f, 6),
        new("L.Ostrand", 1709638342, 3_000, 0.1f, 3),
        new("D.Ferrow", 1459582782, 5_000, 0.12f, 4),
    ];

    private static readonly Agent someAgent = new(dodgyAgentName, 1990453464, 5_000, 0.12f, 4);

    public static int GetAgent(int playStyle) => playStyle is >= 1 and <= 4 ? playStyle - 1 : 3;

    public static int GetAgent(Player player) => GetAgent(player._preferredPlaystyle);

    public static int GetAgent(Staff staff) => GetAgent(staff._preferredPlaystyle);

    public static int GetRandomAgent() => Rng.Next(0, agents.Length);

    public static string GetAgentName(int playStyle, bool dodgyAgent) => dodgyAgent ? dodgyAgentName : Find(playStyle - 1).Name;

    public static string GetAgentName(Player player, bool dodgyAgent) => GetAgentName(player._preferredPlaystyle, dodgyAgent);

    public static string GetAgentName(Staff staff, bool dodgyAgent) => GetAgentName(staff._preferredPlaystyle, dodgyAgent);

    public static string GetAgentName(int agent) => IsBanker(agent) ? GetThirdPartyStaffName(agent) : Find(agent).Name;

    public static int GetAgentAvatar(int playStyle, bool dodgyAgent) => dodgyAgent ? dodgyAgentFace : Find(playStyle - 1).Face;

    public static int GetAgentAvatar(Player player, bool dodgyAgent) => GetAgentAvatar(player._preferredPlaystyle, dodgyAgent);

    public static int GetAgentAvatar(Staff staff, bool dodgyAgent) => GetAgentAvatar(staff._preferredPlaystyle, dodgyAgent);

    /// <summary>Above the agents stand the outside contacts, who come from the bank.</summary>
    public static bool IsBanker(int agent) => agent >= firstBanker;

    public static int GetAgentAvatar(int agent) => IsBanker(agent) ? GetThirdPartyStaffAvatar(agent) : Find(agent).Face;

    /// <summary>The contacts at the bank write to the user too.</summary>
    public static string GetThirdPartyStaffName(int staff) => staff switch
    {
        BankManager => "Roland Feist",
        HeadOfLoans => "Mara Kettleby",
        _ => "",
    };

    public static int GetThirdPartyStaffAvatar(int staff) => staff == BankManager ? 328109090 : 447122467;

    /// <summary>Who speaks for the fans.</summary>
    public static int GetFansAvatar() => 120938126;

    public static int GetAgentCost(int agent) => Find(agent).Price * (DataManager.CurrentUser?.GetStoreMultiplier() ?? 1);

    public static float GetAgentFee(int agent) => Find(agent).Fee;

    public static int GetAgentRepBoost(int agent) => Find(agent).Reputation;

    private static Agent Find(int agent) => (uint)agent < (uint)agents.Length ? agents[agent] : someAgent;
}
