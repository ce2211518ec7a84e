/*
 * Makes youth players on request and reports none generated for season start or for searches.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    /// <summary>
    /// Each call builds a separate Player with the parameterless constructor; pos, emergencyCallUp
    /// and age are not passed on.
    /// </summary>
    [NotYet("bring young players into a squad")]
    public Player PromoteYouthPlayer(PlayingPosition pos, bool emergencyCallUp, int age) => new();

    [NotYet("bring young players into a squad")]
    public void SendYouthPlayerPromotedMail(Player? youthPlayer)
    {
    }

    [NotYet("bring young players into a squad")]
    public void GeneratePlayersForFirstSeasonStart()
    {
    }

    [NotYet("bring young players into a squad")]
    public int GenerateYouthForSeasonStart(bool fullQuota) => 0;

    [NotYet("bring young players into a squad")]
    public int GenerateYouthToFillSearchRequests() => 0;
}
