/*
 * Accepts hires, releases and player searches without changing the squad. Initialise does not
 * store the club it is given, and Hire and ReleasePlayer move neither players nor money. A search
 * passed to SetActiveSearch is not kept, so IsActiveRequest gives false for that same request.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("let players join and leave a squad")]
    public void Initialise(Club parentClub)
    {
    }

    [NotYet("let players join and leave a squad")]
    public void ReregisterLoans()
    {
    }

    [NotYet("let players join and leave a squad")]
    public void VerifyWages()
    {
    }

    [NotYet("let players join and leave a squad")]
    public void Hire(Player hiree, int wage, int fee, int term, int withAlternateSigningOnFee)
    {
    }

    [NotYet("let players join and leave a squad")]
    public void ReleasePlayer(Player? firee, bool severance, Club? movingToClub, int feePaid)
    {
    }

    [NotYet("let players join and leave a squad")]
    public void RandomizeRoster(int min, int max)
    {
    }

    [NotYet("let players join and leave a squad")]
    public void ForceReleaseSurplus()
    {
    }

    /// <summary>
    /// Gives 0 whatever the player's contract; ReleasePlayer does not call it.
    /// </summary>
    [NotYet("let players join and leave a squad")]
    public int GetDefaultSeverence(Player player) => 0;

    [NotYet("let players join and leave a squad")]
    public void ResetTransferStates()
    {
    }

    [NotYet("let players join and leave a squad")]
    public void SetActiveSearch(PlayerSearchRequest request)
    {
    }

    [NotYet("let players join and leave a squad")]
    public void ClearActiveSearch()
    {
    }

    [NotYet("let players join and leave a squad")]
    public bool IsActiveRequest(PlayerSearchRequest request) => false;
}
