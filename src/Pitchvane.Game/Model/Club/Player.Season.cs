/*
 * Gives access to the player's season statistics held in _seasonStats. GetSeasonStats only reads
 * the field, while the updating, counting and resetting methods have empty bodies.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("count a player's season")]
    public void ClearLastMatchStats()
    {
    }

    [NotYet("count a player's season")]
    public void UpdateSeasonStats(bool wasLeague, bool wasStarPlayer, int matchDuration)
    {
    }

    [NotYet("count a player's season")]
    public void UpdateLoanPlayerStats(bool wasStarPlayer, int matchDuration)
    {
    }

    [NotYet("count a player's season")]
    public void UpdateAvailabilityStat()
    {
    }

    [NotYet("count a player's season")]
    public void IncrementStarPlayerStat()
    {
    }

    [NotYet("count a player's season")]
    public void IncrementCleanSheetsStat()
    {
    }

    /// <summary>
    /// Returns what _seasonStats holds at the moment of the call; ResetSeasonStats and NewSeason do
    /// not replace it.
    /// </summary>
    [NotYet("count a player's season")]
    public PlayerSeasonStats GetSeasonStats() => _seasonStats;

    [NotYet("count a player's season")]
    public void ResetSeasonStats()
    {
    }

    [NotYet("count a player's season")]
    public void NewSeason()
    {
    }
}
