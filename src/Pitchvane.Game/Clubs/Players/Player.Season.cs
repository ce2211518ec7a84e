namespace Pitchvane.Game;

public partial class Player
{
    public void ClearLastMatchStats()
    {
        _lastMatchStats = new PlayerMatchStats();
        _lastClubMatchStartTime = -1;
    }

    /// <summary>His club's last match, or the one under way.</summary>
    public bool PlayedLastMatch => _lastClubMatchStartTime >= 0;

    /// <summary>As a substitute.</summary>
    public bool CameOnLastMatch => _lastClubMatchStartTime > 0;

    /// <summary>Adds a match of his club to the season.</summary>
    public void UpdateSeasonStats(bool wasLeague)
    {
        if (_lastMatchStats is not { } match) return;
        if (PlayedLastMatch)
        {
            _seasonStats._matchesPlayed++;
            if (!IsOnLoan()) _totalMatchesPlayedForClub++;
        }
        _seasonStats._shots += match._shots;
        _seasonStats._assists += match._assists;
        _seasonStats._successfulPasses += match._successfulPasses;
        _seasonStats._failedPasses += match._failedPasses;
        _seasonStats._yellowCards += match._yellowCards;
        _seasonStats._redCards += match._redCards;
        _seasonStats._fouls += match._fouls;
        if (wasLeague) _seasonStats._leagueGoals += match._goals;
        else _seasonStats._nlGoals += match._goals;
        if (CameOnLastMatch) _seasonStats._subbedOn++;
    }

    /// <summary>Tells the user how a player he has lent out got on.</summary>
    public void UpdateLoanPlayerStats(bool wasStarPlayer, int matchDuration)
    {
        if (!IsOnLoan() || !IsLentByUs || DataManager.CurrentUser is not { } user) return;
        if (_lastMatchStats is not { } match)
        {
            user.AddLoanedPlayerMatchData(this, 0, 0, 0, false, 0);
            return;
        }
        var minutes = 0;
        if (PlayedLastMatch)
        {
            var seconds = (match.LeftAt == -1 ? matchDuration : match.LeftAt) - _lastClubMatchStartTime;
            minutes = Math.Max(seconds / 60 + 1, 1);
        }
        user.AddLoanedPlayerMatchData(this, minutes, match._goals, match._assists, wasStarPlayer, _matchRating[0] / 100f);
    }

    public void UpdateAvailabilityStat()
    {
        if (!IsSuspended() && !IsInjured() && !_onInternationalDuty) _seasonStats._matchesAvailableForSelection++;
    }

    public void IncrementStarPlayerStat() => _seasonStats._starPlayer++;

    public void IncrementCleanSheetsStat()
    {
        if (_position == PlayingPosition.GK) _seasonStats.CleanSheets++;
    }

    public void ResetSeasonStats() => _seasonStats = new PlayerSeasonStats();

    /// <summary>What he did before the summer no longer says how he plays.</summary>
    public void NewSeason()
    {
        _goalsLastSeason = (byte)Math.Min(_seasonStats._leagueGoals, byte.MaxValue);
        ResetSeasonStats();
        Array.Fill(_matchRating, (short)650);
        if (IsInjured()) return;
        _fitness = 65;
        _matchSharpness = 50;
    }
}
