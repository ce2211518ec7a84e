/*
 * Takes changes to morale and behaviour without storing them, and describes personality,
 * behaviour, aggression and work rate with fixed texts. Since the texts read no player state, they
 * are the same for any player and do not follow the adjusting calls.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("keep a player's mood and manners")]
    public void AdjustMorale(float moraleChange)
    {
    }

    [NotYet("keep a player's mood and manners")]
    public void AdjustBehaviourByAmount(float amount)
    {
    }

    [NotYet("keep a player's mood and manners")]
    public void DropFitnessAfterBadBehaviour()
    {
    }

    [NotYet("keep a player's mood and manners")]
    public string GetPersonaliyString() => "";

    [NotYet("keep a player's mood and manners")]
    public string GetBehaviourString() => "";

    [NotYet("keep a player's mood and manners")]
    public string GetAgressionString() => "";

    [NotYet("keep a player's mood and manners")]
    public string GetWorkRateString() => "";
}
