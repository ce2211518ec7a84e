namespace Pitchvane.Game;

/// <summary>Substitutions, plans and the break: what changes while a match runs.</summary>
public sealed partial class MatchEngine
{
    private const int fitnessFromTalk = 28;

    /// <summary>So much of it a side recovers to whom nobody says a word.</summary>
    public const float RestWithoutWords = 4;

    /// <summary>Who has no new place yet after a sending-off.</summary>
    private readonly Player?[] playersLeft = new Player?[MatchSquad.Slots];

    /// <summary>The user has already put the man on the pitch, and perhaps moved others.</summary>
    public void ManualSubstitution(Club club, Player on, Player off)
    {
        var team = Array.FindIndex(_teams, x => x.SlotOf(on) >= 0);
        if (team < 0) return;
        _teams[team].UpdateActivePlayers();
        RecordSubstitution(team, club, on, off);
    }

    /// <summary>Half-time, by age: the young recover better.</summary>
    public static void ApplyTeamTalkFitnessChanges(MatchSquad team, float multiplier = RestWithoutWords)
    {
        foreach (var player in team._activePlayers)
            if (player is not null && !player.IsInjured()) player.ApplyFitnessChange((float)fitnessFromTalk / player.GetAge() * multiplier);
    }

    /// <summary>Until the whistle a side is better by this part of itself.</summary>
    public void Inspire(int team, float part) => (Inspired, spirit[team]) = ((team, part), 1 + part);

    public static int GetRemainingPlayers(MatchSquad squad) => MatchSquad.Slots - squad._activePlayers.AsSpan().Count((Player?)null);

    /// <summary>When a match is played at once, or once he skips it, he sees nothing, so his assistant does what has to be done.</summary>
    private bool IsUsersToManage(int team) => _liveMatch && !isSkipped && team == UserSide && _activeFixture._fixtureType != FixtureType.U23
        && DataManager.CurrentUser is { InBoardroom: false };

    /// <summary>False when the side has used its allowance or has nobody to send on.</summary>
    private bool ProcessSubstitution(int team, bool activePlay)
    {
        var side = _teams[team];
        if (side._stats._subsMade >= subCount) return false;
        var lead = team == 0 ? _hGoals - _aGoals : _aGoals - _hGoals;
        if (!FindSubstitution(team, lead >= 2, out var slot, out var sub, out var urgency)) return false;
        if (urgency > (lead >= 2 ? 20 : 45))
        {
            if (IsUsersToManage(team)) managerMatchAdviceManager?.HandleSubstitution(slot);
            else Substitute(team, slot, sub!);
        }
        if (activePlay) _nextSubFrame[team] += Rng.Next(60, 120);
        return true;
    }

    /// <summary>An injured man first, then whoever is most tired, booked or outplayed by the bench.</summary>
    private bool FindSubstitution(int team, bool comfortable, out int slot, out Player? sub, out int urgency)
    {
        var side = _teams[team];
        (slot, sub, urgency) = (-1, null, int.MinValue);
        for (var i = 0; i < MatchSquad.Slots; i++)
        {
            if (side._activePlayers[i] is not { } player || (!player.IsInjured() && player.CameOnLastMatch)) continue;
            var place = sides[team].Shape[i];
            var best = side.GetBestSub(place);
            if (player.IsInjured())
            {
                (slot, sub, urgency) = (i, best, int.MaxValue);
                break;
            }
            if (best is null) continue;
            var score = (int)(100 - player.Condition) + (comfortable ? 15 : 5) * (player._lastMatchStats?._yellowCards ?? 0)
                + 25 - (int)(player.GetActiveRating() - best.GetRatingForLocation(place, true));
            if (score > urgency) (slot, sub, urgency) = (i, best, score);
        }
        if (sub is null) Log.Info("No available subs");
        return sub is not null;
    }

    private void Substitute(int team, int slot, Player sub)
    {
        var side = _teams[team];
        var off = side._activePlayers[slot]!;
        side.SubstitutePlayer(slot, sub);
        sub.SetActivePosition((sbyte)slot, sides[team].Shape[slot]);
        RecordSubstitution(team, ClubOf(team), sub, off);
    }

    private void RecordSubstitution(int team, Club club, Player on, Player off)
    {
        on._lastClubMatchStartTime = GetMatchTime();
        on.NewMatchRating();
        if (off._lastMatchStats is { } stats) stats._endTime = GetMatchTime();
        _teams[team]._stats._subsMade++;
        if (_currentPlayer == off) _currentPlayer = on; // or somebody shoots who isn't there any more
        ReadSides();
        SubstitutionEvent?.Invoke(club, on, off);
    }

    /// <summary>
    /// After a sending-off the men who are left close the ranks, from the keeper forward: each place goes to the best of those who play
    /// there by nature, or else to the best of all.
    /// </summary>
    private void UpdateActiveSquad(MatchSquad side)
    {
        side._activePlayers.CopyTo(playersLeft, 0);
        var formation = side.GetFormation(true);
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var position = FormationManager.GetRoleForPos(formation, slot);
            var place = FormationManager.GetPositionOrigin(formation, slot);
            var (best, most) = (-1, (false, 0));
            for (var i = 0; i < playersLeft.Length; i++)
            {
                if (playersLeft[i] is not { } player) continue;
                var fit = (player._position == position, player.GetSelectionRating(place, SquadController.SelectionPreference.Default));
                if (best < 0 || fit.CompareTo(most) > 0) (best, most) = (i, fit);
            }
            side._activePlayers[slot] = best < 0 ? null : playersLeft[best];
            if (best < 0) continue;
            playersLeft[best]!.SetActivePosition((sbyte)slot, place);
            playersLeft[best] = null;
        }
        ReadSides();
    }

    private void UpdateGamePlans(int team)
    {
        var side = _teams[team];
        var before = side.gamePlan;
        var played = _matchTicks / ticksPerMinute;
        var remaining = Math.Max(MatchDur / ticksPerMinute - played, 0);
        int ours = GetMeanRating(side), theirs = GetMeanRating(_teams[1 - team]);
        if (IsUsersToManage(team)) managerMatchAdviceManager?.HandleGamePlanSuggestions(played, remaining, ours, theirs);
        else
        {
            var (goals, against) = team == 0 ? (_hGoals, _aGoals) : (_aGoals, _hGoals);
            side.UpdateGamePlan(ours, theirs, team == 0, goals, against, played, remaining);
        }
        if (side.gamePlan != before) GamePlan_Event?.Invoke(ClubOf(team), side._manager, side.gamePlan, _hGoals == _aGoals);
        onFormationChange?.Invoke();
    }

    private static int GetMeanRating(MatchSquad side)
    {
        var sum = 0;
        foreach (var player in side._activePlayers) sum += player?.GetRoundedOverallRating() ?? 0;
        return sum / MatchSquad.Slots;
    }
}
