/*
 * Splits the squad into groups by answering each group query with a new empty list, and the sizes
 * and counts with 0. UpdateSquadStatuses has an empty body, so the queries need no prior call to
 * it.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("sort the squad into first team, cover and the rest")]
    public void UpdateSquadStatuses(bool setSquadNumbers)
    {
    }

    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player> GetFirstTeamSquad() => [];

    /// <summary>
    /// The return type allows null, so callers must be ready for it, although the body gives an
    /// empty list.
    /// </summary>
    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player>? GetU23Squad() => [];

    [NotYet("sort the squad into first team, cover and the rest")]
    public int GetDefaultTargetSquadSize() => 0;

    /// <summary>
    /// Against a target of 0, a squad of any size shows no shortfall.
    /// </summary>
    [NotYet("sort the squad into first team, cover and the rest")]
    public int GetTargetSquadSize() => 0;

    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player> GetFirstStringPlayers() => [];

    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player> GetSurplusAndReservePlayers() => [];

    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player> GetProspectPlayers() => [];

    [NotYet("sort the squad into first team, cover and the rest")]
    public List<Player> GetInjuredPlayers() => [];

    /// <summary>
    /// Matches the empty list from GetInjuredPlayers, but is not counted from it.
    /// </summary>
    [NotYet("sort the squad into first team, cover and the rest")]
    public int GetNumInjuredPlayers() => 0;

    [NotYet("sort the squad into first team, cover and the rest")]
    public int GetAvailablePlayerCount() => 0;

    [NotYet("sort the squad into first team, cover and the rest")]
    public bool WasPlayerInLastStartingEleven(Player player) => false;

    [NotYet("sort the squad into first team, cover and the rest")]
    public bool WasPlayerOnLastSubsBench(Player player) => false;
}
