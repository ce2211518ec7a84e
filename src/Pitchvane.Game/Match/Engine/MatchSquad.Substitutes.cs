namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    /// <summary>The best man on the bench for a place; whoever has gone off stays off.</summary>
    public Player? GetBestSub(PitchCoord pos)
    {
        Player? best = null;
        var most = 0f;
        foreach (var player in _reserves)
        {
            if (player._lastMatchStats?._endTime >= 0) continue;
            var rating = player.GetRatingForLocation(pos, true);
            if (rating <= most) continue;
            (best, most) = (player, rating);
        }
        return best;
    }

    public void SubstitutePlayer(int index, Player sub)
    {
        if (!_reserves.Remove(sub)) return;
        if (_activePlayers[index] is { } off) _reserves.Add(off);
        _activePlayers[index] = sub;
    }
}
