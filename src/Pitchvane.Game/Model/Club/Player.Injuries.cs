/*
 * Reports the player as uninjured with no recovery time left, whatever has been called before.
 * InjurePlayer and the recovery methods have empty bodies, so IsInjured still gives false right
 * after InjurePlayer.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("injure and heal players")]
    public bool IsInjured() => false;

    [NotYet("injure and heal players")]
    public void InjurePlayer(sbyte injury)
    {
    }

    [NotYet("injure and heal players")]
    public void UpdateRecovery()
    {
    }

    [NotYet("injure and heal players")]
    public void HalfDaysToRecovery()
    {
    }

    /// <summary>
    /// The 0 agrees with IsInjured giving false: no injury, no days left.
    /// </summary>
    [NotYet("injure and heal players")]
    public int GetEstimatedDaysLeftUntilRecovery() => 0;

    [NotYet("injure and heal players")]
    public string GetEstimatedDaysLeftUntilRecoveryString() => "";

    [NotYet("injure and heal players")]
    public string GetReturnDate() => "";

    [NotYet("injure and heal players")]
    public bool WillReturnToTrainingThisWeek() => false;

    [NotYet("injure and heal players")]
    public bool CheckForInjuryRetirement() => false;
}
