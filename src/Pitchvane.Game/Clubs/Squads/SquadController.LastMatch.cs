namespace Pitchvane.Game;

/// <summary>The last match: who played, how well, and what it did to the players.</summary>
public partial class SquadController
{
    private static readonly (int Cards, int Matches)[] bansForYellowCards = [(5, 1), (10, 2), (15, 3)];

    /// <summary>Some of them have served their ban with it.</summary>
    private List<Player> bannedFromLastMatch = [];

    public void StoreMatchLineup() => StoreLineup(_matchSquad, _lastStartingEleven, _lastStartingSubs);

    public void StoreU23MatchLineup(MatchSquad u23matchSquad) => StoreLineup(u23matchSquad, _lastStartingU23Eleven, _lastStartingU23Subs);

    /// <summary>Sharpness, fitness, the season's figures and suspensions. The duration is in seconds.</summary>
    public void PostMatchUpdate(bool friendlyMatch, bool u23Match, bool leagueMatch, int matchDuration,
        Player? starPlayer, int goalsConceeded)
    {
        var counts = !friendlyMatch && !u23Match;
        if (counts)
        {
            if (IsOurs) bannedFromLastMatch = _allPlayers.FindAll(x => x.IsSuspended());
            foreach (var player in _allPlayers)
            {
                player.UpdateAvailabilityStat();
                if (player.IsSuspended()) player.DecrementSuspension();
            }
            if (starPlayer?._currentClub == _parentClub) starPlayer.IncrementStarPlayerStat();
        }
        if (u23Match)
        {
            if (IsOurs) SharpenYoungsters(matchDuration);
            return;
        }
        foreach (var player in _allPlayers)
        {
            if (HasPlayed(player))
            {
                if (counts && goalsConceeded == 0) player.IncrementCleanSheetsStat();
                player.AdjustMatchSharpness(GetMinutesBonus(player, matchDuration));
            }
            else
            {
                if (player._lastMatchStats is not null) player.AdjustMatchSharpness(-4);
                if (IsOurs && !player.IsInjured()) player.ApplyFitnessChange(0.5f * DiaryManager.GetDailyFitnessChange(player));
            }
            player.UpdateLoanPlayerStats(player == starPlayer, matchDuration);
        }
        if (!counts) return;
        foreach (var player in _lastStartingEleven.Concat(_lastStartingSubs))
        {
            if (!HasPlayed(player)) continue;
            player.UpdateSeasonStats(leagueMatch);
            if (player._lastMatchStats!._yellowCards > 0) PunishYellowCards(player);
        }
    }

    /// <summary>Those who began the last match and are still here, in the squad's order.</summary>
    public IEnumerable<Player> GetStartersStillHere() => _allPlayers.Where(_lastStartingEleven.Contains);

    public bool WasBannedFromLastMatch(Player player) => bannedFromLastMatch.Contains(player);

    /// <summary>Who began the last match of this kind.</summary>
    public IReadOnlyList<Player> GetLastStarters(Fixture fixture) =>
        fixture._fixtureType == FixtureType.U23 ? _lastStartingU23Eleven : _lastStartingEleven;

    /// <summary>Who came on in it.</summary>
    public IEnumerable<Player> GetLastUsedSubs(Fixture fixture) =>
        (fixture._fixtureType == FixtureType.U23 ? _lastStartingU23Subs : _lastStartingSubs).Where(x => x.PlayedLastMatch);

    public static float GetPlayerMatchPoints(Player player) => player._matchRating[0] / 100f;

    public static int GetPlayerExtraMatchPoints(Player player) =>
        player._lastMatchStats is { } stats ? stats._assists + 2 * stats._goals : 0;

    /// <summary>The best player of the last line-up and his score; -1 when nobody qualifies.</summary>
    public float GetLastMatchStarPlayer(Fixture fixture, out Player? bestPlayer)
    {
        bestPlayer = null;
        (float Points, int Extra) best = (-1, 0);
        foreach (var player in GetLastStarters(fixture).Concat(GetLastUsedSubs(fixture)))
        {
            if (player._lastMatchStats is null) continue;
            var points = (GetPlayerMatchPoints(player), GetPlayerExtraMatchPoints(player));
            if (points.CompareTo(best) > 0) (bestPlayer, best) = (player, points);
        }
        return best.Points;
    }

    /// <summary>The worst starter and his score; -1 when nobody qualifies.</summary>
    public float GetLastMatchWorstPlayer(out Player? worstPlayer)
    {
        worstPlayer = _lastStartingEleven.Where(x => x._lastMatchStats is not null).MinBy(GetPlayerMatchPoints);
        return worstPlayer is null ? -1 : GetPlayerMatchPoints(worstPlayer);
    }

    /// <summary>Who suffers most from where he has to play; nobody when all are at home in their places.</summary>
    public Player? GetLastMatchMostOutOfPositionPlayer() =>
        GetPlayersOutOfPosition().OrderBy(x => x.Effectiveness).FirstOrDefault().Player;

    /// <summary>
    /// Who began the last match and ended it in a place that he cannot fill, and what part of himself he is there. Whoever came on
    /// had to go where somebody was missing.
    /// </summary>
    public List<(Player Player, float Effectiveness)> GetPlayersOutOfPosition()
    {
        var formation = _matchSquad.GetFormation(true);
        List<(Player Player, float Effectiveness)> lost = [];
        for (var slot = 0; slot < slots; slot++)
        {
            var position = FormationManager.GetRoleForPos(formation, slot);
            if (position == PlayingPosition.GK || _matchSquad._activePlayers[slot] is not { _lastMatchStats: not null } player
                || !_lastStartingEleven.Contains(player)) continue;
            var effectiveness = player.GetPositionalEffectiveness(position);
            if (effectiveness < SquadAdvice.outOfPositionAllowance) lost.Add((player, effectiveness));
        }
        return lost;
    }

    /// <summary>A save knows who has played. Whoever has come since then did so elsewhere, and has no match for this club.</summary>
    private void RecallLineup()
    {
        var played = _allPlayers.FindAll(x => x is { PlayedLastMatch: true, _seasonStats._matchesPlayed: > 0 });
        _lastStartingEleven = played.FindAll(x => !x.CameOnLastMatch);
        _lastStartingSubs = played.FindAll(x => x.CameOnLastMatch);
    }

    private void StoreLineup(MatchSquad sheet, List<Player> eleven, List<Player> subs)
    {
        foreach (var player in _allPlayers) player.ClearLastMatchStats();
        eleven.Clear();
        subs.Clear();
        eleven.AddRange(sheet._activePlayers.OfType<Player>());
        subs.AddRange(sheet._reserves);
        foreach (var player in eleven.Concat(subs))
            if (player._currentClub != _parentClub) player.ClearLastMatchStats(); // scholars and borrowed youngsters
        foreach (var player in eleven) player._lastClubMatchStartTime = 0;
    }

    private void SharpenYoungsters(int matchDuration)
    {
        foreach (var player in _lastStartingU23Eleven.Concat(_lastStartingU23Subs))
            if (player._currentClub == _parentClub && HasPlayed(player))
                player.AdjustMatchSharpness(GetMinutesBonus(player, matchDuration));
    }

    private static bool HasPlayed(Player player) => player is { _lastMatchStats: not null, PlayedLastMatch: true };

    /// <summary>A point for every ten minutes on the pitch.</summary>
    private static int GetMinutesBonus(Player player, int matchDuration)
    {
        int start = player._lastClubMatchStartTime, end = player._lastMatchStats!._endTime;
        return Math.Clamp(((start < end ? end : matchDuration) - start) / 600, 0, 10);
    }

    /// <summary>They are forgotten with the season.</summary>
    private void PunishYellowCards(Player player)
    {
        if (!FixtureManager.AnyRemainingSeasonFixturesForClub(_parentClub._clubID)) return;
        var cards = player._seasonStats._yellowCards;
        var matches = Array.Find(bansForYellowCards, x => x.Cards == cards).Matches;
        if (matches > 0) player.SuspendPlayer(matches, false, cards);
    }
}
