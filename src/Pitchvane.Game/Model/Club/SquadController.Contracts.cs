/*
 * Accepts the squad's contract, wage and retirement steps, whose bodies are empty, so running them
 * in any order changes no player and sends no message. The two methods that return something give
 * fixed answers: no top players, and no club good enough to keep a player.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("renew contracts and let players go")]
    public void CheckForAndWarnAboutEndingContracts()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void CheckForAndWarnAboutEndingContracts(Player player, Staff fromStaff, float managerRatingCheck)
    {
    }

    [NotYet("renew contracts and let players go")]
    public void RenegotiateContracts()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void CheckOnYouthContracts(int month)
    {
    }

    [NotYet("renew contracts and let players go")]
    public void FinalPlayerContractsExpiringReminder()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void RetirePlayers()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void ResolveContracts()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void DetermineRetirees()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void ExtendTopPlayerDeals()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void ResolveRemainingContracts()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void SeeIfAnyPlayersWantToSignForLife()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void CheckPlayerWages()
    {
    }

    [NotYet("renew contracts and let players go")]
    public void MidSeasonCOntractReminder()
    {
    }

    /// <summary>
    /// Builds a new empty list on each call, so a loop over it runs zero times and changing it does
    /// not affect the squad.
    /// </summary>
    [NotYet("renew contracts and let players go")]
    public List<Player> GetTopPlayers() => [];

    /// <summary>
    /// The player is not read, so the answer is false for anyone passed.
    /// </summary>
    [NotYet("renew contracts and let players go")]
    public bool IsClubGoodEnoughToRetainPlayer(Player player) => false;
}
