namespace Pitchvane.Game;

public sealed partial class JobsScreen_Panel
{
    /// <summary>A selection of jobs, or one league's clubs.</summary>
    public enum GameMode { Career, AnyClub }

    /// <summary>What the user looks for.</summary>
    public enum CareerModeSelection
    {
        Standard, Easy, Hard, CashStrapped, StrongSquad, ErraticBoards, SupportiveBoards, HighestPaid, GoodFacilities, AgentSearch,
    }
}
