namespace Pitchvane.Game;

public sealed partial class MatchEngine
{
    /// <summary>No card takes a side below so many men.</summary>
    private const int fewestPlayers = 8;

    /// <summary>The restart and perhaps a card; the fouled side keeps the ball.</summary>
    private void Foul(Player victim, Player fouler)
    {
        var side = _teams[OOPIndex()];
        _foulsInHalf++;
        side._stats._foulsMade++;
        if (fouler._position != PlayingPosition.GK && fouler._lastMatchStats is { } stats) stats._fouls++;
        var isPenalty = _ballLoc.y >= 25 && !_ballLoc.IsWide;
        if (isPenalty) _penaltyGiven = true;
        else _freekickGiven = true;
        var card = GetRemainingPlayers(side) > fewestPlayers ? ShowCard(side, fouler) : 0;
        FoulEvent?.Invoke(isPenalty, card, fouler, victim);
    }

    /// <summary>0 none, 1 yellow, 2 red, 3 a second yellow.</summary>
    private int ShowCard(MatchSquad side, Player fouler)
    {
        var stats = fouler._lastMatchStats ??= new PlayerMatchStats();
        switch (Rng.Next(0, 260))
        {
            case 0:
                SendOff(side, fouler, Rng.Next(3, 5));
                return 2;
            case > 24:
                return 0;
        }
        side._stats._yellowCards++;
        if (++stats._yellowCards < 2) return 1;
        side._stats._yellowCards -= 2;
        stats._yellowCards = 0;
        SendOff(side, fouler, 2);
        return 3;
    }

    private void SendOff(MatchSquad side, Player fouler, int ban)
    {
        side._stats._redCards++;
        fouler._lastMatchStats!._redCards++;
        fouler._lastMatchStats._sentOffTime = GetMatchTime();
        var slot = side.SlotOf(fouler);
        if (slot >= 0) side._activePlayers[slot] = null;
        UpdateActiveSquad(side);
        Ban(fouler, ban);
        fouler.AdjustMatchRating(Player.MatchRatingEvent.RedCard);
    }

    /// <summary>With this match. One that counts for nothing costs nobody the next.</summary>
    private void Ban(Player player, int matches)
    {
        if (IsCompetitive) player.SuspendPlayer(matches, true, 0);
    }
}
