/*
 * Takes boosts to the squad's fitness, morale, sharpness and behaviour without applying them to
 * any player. The dressing room getters give fixed answers and do not depend on UpdateDressingRoom
 * having been called. No method here calls another, so their order does not matter.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("lift the whole squad")]
    public void BoostSquadFitness()
    {
    }

    [NotYet("lift the whole squad")]
    public void BoostSquadMorale()
    {
    }

    [NotYet("lift the whole squad")]
    public void MaxSquadMorale()
    {
    }

    [NotYet("lift the whole squad")]
    public void BoostSquadMoraleByAmount(float amount)
    {
    }

    [NotYet("lift the whole squad")]
    public void BoostSquadFitnessByAmount(float amount)
    {
    }

    [NotYet("lift the whole squad")]
    public void BoostSquadSharpnessByAmount(float amount)
    {
    }

    [NotYet("lift the whole squad")]
    public void BoostSquadBehaviourByAmount(float amount)
    {
    }

    [NotYet("lift the whole squad")]
    public void SendPlayersToFitnessCamp()
    {
    }

    [NotYet("lift the whole squad")]
    public void AdjustSquadMoraleForAnyClubMode()
    {
    }

    /// <summary>
    /// A caller always gets false, the same answer on repeated requests.
    /// </summary>
    [NotYet("lift the whole squad")]
    public bool RequestPlayerBoostPreMatch() => false;

    [NotYet("lift the whole squad")]
    public float GetDressingRoomRating() => 0;

    [NotYet("lift the whole squad")]
    public string GetDressingRoomRatingString() => "";

    [NotYet("lift the whole squad")]
    public string GetDressingRoomRatingExtraInfoString() => "";

    [NotYet("lift the whole squad")]
    public void UpdateDressingRoom()
    {
    }
}
