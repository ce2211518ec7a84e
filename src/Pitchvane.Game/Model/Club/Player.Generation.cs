/*
 * Accepts the traits wanted for a new player and returns with this player unchanged.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("make new players")]
    public void GenerateAsNewPlayer(float targetPotential, PlayingPosition targetPos, Country country, int age, int clubID, bool myClub)
    {
    }
}
