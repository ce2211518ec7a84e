/*
 * Looks up players by their part in the squad and gives null each time, so a caller must check
 * before using the result.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("find particular players")]
    public Player? GetHighestRatedPlayer() => null;

    [NotYet("find particular players")]
    public Player? GetCaptain() => null;

    [NotYet("find particular players")]
    public Player? GetPenaltyTaker() => null;

    [NotYet("find particular players")]
    public Player? GetLastMatchSpokesman(bool useCaptainIfPlayed) => null;

    [NotYet("find particular players")]
    public Player? GetBiggestPersonality() => null;
}
