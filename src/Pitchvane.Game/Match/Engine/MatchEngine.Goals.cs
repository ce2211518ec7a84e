namespace Pitchvane.Game;

public sealed partial class MatchEngine
{
    /// <summary>In these last ticks a goal can still be the last word.</summary>
    private const int lastMinutes = 19;

    private void GoalScored(Player scorer, ShotType shotType)
    {
        if (_forceLoss && _teamOnBall == UserSide)
        {
            KeeperSave(false, shotType, scorer);
            return;
        }
        var conceding = OOPIndex();
        var assistant = FindAssistant(scorer, shotType);
        if (assistant is not null) CountAssist(assistant);
        if (_teamOnBall == 0) _hGoals++;
        else _aGoals++;
        if (!_isShootOut) RateGoal(scorer, assistant, conceding);
        else if (_teamOnBall == 0) _activeFixture._homePenalties++;
        else _activeFixture._awayPenalties++;

        GoalScored_Event?.Invoke(scorer, shotType);
        managerMatchAdviceManager?.HandleGoalScored(_teamOnBall);
        var lead = GetUserLead();
        if (lead < 0 || (lead == 0 && _stateIndex > 1)) MarkAsAbandoned();
        if (_teamOnBall == UserSide && !_isShootOut && lead > 0 && MatchDur - _matchTicks <= lastMinutes)
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.ScoreLastMinuteWinner);
        _kickoff = conceding;
    }

    /// <summary>Whoever had the ball before gets the credit half the time.</summary>
    private Player? FindAssistant(Player scorer, ShotType shotType) =>
        shotType == ShotType.ShortShot && _lastPlayer is { } last && last != scorer
            && _teams[_teamOnBall].SlotOf(last) >= 0 && Rng.Next(0, 2) == 0
            ? last
            : null;

    private void RateGoal(Player scorer, Player? assistant, int conceding)
    {
        _teams[_teamOnBall]._stats._goals++;
        _teams[conceding]._stats._conceeded++;
        var unlucky = _teams[conceding]._activePlayers;
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
            unlucky[slot]?.AdjustMatchRating(slot == 0 ? Player.MatchRatingEvent.Conceded : Player.MatchRatingEvent.TeamConceded);
        if (scorer._lastMatchStats is { } stats) stats._goals++;
        scorer.AdjustMatchRating(Player.MatchRatingEvent.Goal);
        foreach (var player in _teams[_teamOnBall]._activePlayers)
            if (player != scorer && player != assistant) player?.AdjustMatchRating(Player.MatchRatingEvent.TeamGoal);
    }

    private int GetUserLead() => UserSide switch
    {
        0 => _hGoals - _aGoals,
        1 => _aGoals - _hGoals,
        _ => 0,
    };

    /// <summary>
    /// While the user isn't winning a match that counts, it is noted that leaving it costs him the game: closing the program
    /// is no way out of a defeat.
    /// </summary>
    private void MarkAsAbandoned()
    {
        if (_liveMatch && IsCompetitive && UserSide >= 0 && !ForcedLoss.IsDue) ForcedLoss.Threaten();
    }
}
