/*
 * Gives 0 as the new number for any player, and does not consult GetUsedShirtNumbers to find it.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("number the squad")]
    public int GetNewShirtNumber(Player player) => 0;

    [NotYet("number the squad")]
    public List<int> GetUsedShirtNumbers() => [];

    [NotYet("number the squad")]
    public bool IsShirtNumberAppropriateForPosition(int shirtNumber, PlayingPosition position) => false;
}
