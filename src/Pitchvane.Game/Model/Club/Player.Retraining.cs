/*
 * Takes a target position and rating for retraining, and leaves the player's _position as it is.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("retrain a player for another position")]
    public void RetrainForNewPosition(float targetRating, PlayingPosition targetPos)
    {
    }

    [NotYet("retrain a player for another position")]
    public int GetRetrainForNewPositionExactRating(float targetRating, PlayingPosition targetPos, out PlayingPosition actualPos)
    {
        // An out parameter must be set before returning; the caller gets the enum's zero value,
        // whatever targetPos was.
        actualPos = default;
        return 0;
    }

    [NotYet("retrain a player for another position")]
    public void SwitchPosition(PlayingPosition newPos)
    {
    }
}
