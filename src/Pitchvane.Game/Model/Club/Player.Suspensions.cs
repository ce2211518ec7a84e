/*
 * Reports a player who is free to play: IsSuspended gives false and GetBanDuration 0, even
 * straight after SuspendPlayer, which stores nothing.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("ban players")]
    public void SuspendPlayer(int matchCount, bool includesCurrentMatch, int dueToNumYellowCards)
    {
    }

    [NotYet("ban players")]
    public void DecrementSuspension()
    {
    }

    [NotYet("ban players")]
    public int GetBanDuration() => 0;

    [NotYet("ban players")]
    public bool IsSuspended() => false;

    [NotYet("ban players")]
    public void ForceEndBan()
    {
    }
}
