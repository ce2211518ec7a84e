/*
 * Answers who the player is, from age and birth date to captaincy and scouting, with constants.
 * The setters for birth date and squad status store nothing, so the getters are independent of
 * them.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>
    /// Not computed from GetDateOfBirth. With 0, a test such as age &lt; 21 holds for any player.
    /// </summary>
    [NotYet("say who a player is")]
    public int GetAge() => 0;

    [NotYet("say who a player is")]
    public void SetDateOfBirth(double dayNumber)
    {
    }

    [NotYet("say who a player is")]
    public void SetDateOfBirth(DateTime date)
    {
    }

    [NotYet("say who a player is")]
    public DateTime GetDateOfBirth() => default;

    [NotYet("say who a player is")]
    public int GetDobIndex() => 0;

    [NotYet("say who a player is")]
    public void SetSquadStatus(SquadStatus status)
    {
    }

    [NotYet("say who a player is")]
    public string GetSquadStatusString() => "";

    [NotYet("say who a player is")]
    public bool IsCaptain() => false;

    [NotYet("say who a player is")]
    public bool PlayerScouted() => false;

    [NotYet("say who a player is")]
    public void PotentialScouted()
    {
    }

    [NotYet("say who a player is")]
    public bool CanSeePotential() => false;

    [NotYet("say who a player is")]
    public bool CanGetPotentialReport() => false;

    [NotYet("say who a player is")]
    public int GetKitStyle() => 0;
}
