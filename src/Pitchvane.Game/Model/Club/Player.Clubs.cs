/*
 * Answers questions about the player's tie to a club with fixed values that do not depend on
 * arguments or player state. The setters have empty bodies, so a club passed to SetClub is not
 * what GetClub returns afterwards.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>
    /// Member order matters: NotInterested comes first and so has value 0, which is what the
    /// default in GetApproachResponsForRole yields.
    /// </summary>
    public enum ClubApproachResponse { NotInterested, Interested, Persuadable }

    [NotYet("tie a player to a club")]
    public void SetClub(Club? club)
    {
    }

    [NotYet("tie a player to a club")]
    public Club? GetClub() => null;

    [NotYet("tie a player to a club")]
    public void SetAsUserYouth(int scholarYear)
    {
    }

    [NotYet("tie a player to a club")]
    public void IncrementClubID()
    {
    }

    [NotYet("tie a player to a club")]
    public float GetAttractiveness(Club? club) => 0;

    [NotYet("tie a player to a club")]
    public ClubApproachResponse GetApproachResponsForRole(Club? interestedClub) => default;

    [NotYet("tie a player to a club")]
    public bool IsPlayerAttractedToNewContract() => false;

    [NotYet("tie a player to a club")]
    public bool IsPlayerLoanable() => false;

    [NotYet("tie a player to a club")]
    public bool IsPlayerLoanableByClub(Club? interestedClub, bool includeUnlistedProspects) => false;

    [NotYet("tie a player to a club")]
    public DateTime GetLoanExpiryDate() => default;
}
