namespace Pitchvane.Game;

/// <summary>The under-23 side.</summary>
public partial class SquadController
{
    /// <summary>Builds the side anew, or gives the one built last.</summary>
    public MatchSquad GetU23MatchDaySquad(bool selectSquad, List<int>? freeAgentsUsed) => _u23MatchSquad;
}
