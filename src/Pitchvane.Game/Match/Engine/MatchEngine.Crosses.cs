namespace Pitchvane.Game;

/// <summary>Balls into the box from the flank.</summary>
public sealed partial class MatchEngine
{
    private enum CrossType { High, Low, CutBack }

    private void Cross(CrossType crossType)
    {
        var crosser = _currentPlayer!;
        Cross_Event?.Invoke(crosser);
        var distance = PitchLength - 1 - _ballLoc.y;
        if (crossType != CrossType.CutBack && !_freekickGiven && IsCutOut(crosser, distance)) return;

        var target = new PitchCoord(Rng.Next(8, 13), Rng.Next(22, 27));
        if (SelectPlayer(_teamOnBall, Skill.Finishing, target, 0.03f, true, crosser) is not { } striker)
        {
            GiveToDefenders();
            return;
        }
        var marker = crossType == CrossType.CutBack ? null : SelectPlayer(OOPIndex(), Skill.Finishing, target, 0.03f, true, null);
        if (crossType != CrossType.High) striker = LeaveToTeamMate(striker, crosser, Rng.Next(8, 11));

        if (Reaches(crossType, distance)) Attempt(striker, crosser, GetMarking(crossType, striker, marker));
        else if (Rng.Next(0, 10) is var luck && luck == 0) _cornerGiven = true;
        else if (luck < 3) KeeperSave(false, ShotType.Cross, crosser); // nobody else has touched it
        else GiveToDefenders();
    }

    /// <summary>A centre-forward draws the defence and leaves the ball to somebody else.</summary>
    private Player LeaveToTeamMate(Player striker, Player crosser, int slot)
    {
        if (striker._position != PlayingPosition.CF) return striker;
        return _teams[_teamOnBall]._activePlayers[slot] is { } other && other != crosser ? other : striker;
    }

    private bool IsCutOut(Player crosser, int distance)
    {
        if (SelectPlayer(OOPIndex(), Skill.Defending, Mirror(_ballLoc), 0.04f, false, null) is not { } interceptor) return false;
        var defence = interceptor.GetDefense(true, GetSquadModifier(OOPIndex())) - 10 + distance - 4;
        var attack = (crosser.GetAttacking(true, GetSquadModifier(_teamOnBall)) + GetFinishing(crosser)) * 0.5f;
        if (Rng.Next(0, attack + defence) >= defence) return false;
        if (Rng.Next(0, 10) == 0) _cornerGiven = true;
        else SwitchPossession(interceptor, _ballLoc);
        return true;
    }

    private bool Reaches(CrossType crossType, int distance)
    {
        if (crossType == CrossType.CutBack) return Rng.Next(0, 7) < 4;
        var chance = (crossType == CrossType.High ? 50 : 62) - 4 * distance;
        if (!_liveMatch) return Rng.Next(0, 90) < chance;
        var edge = GetEffectiveness(_teamOnBall, DiarySession.attackingCrosses)
            - GetEffectiveness(OOPIndex(), DiarySession.defendingCrosses);
        return Rng.Next(0, 90 / (edge + 1)) < chance;
    }

    /// <summary>In the air a taller marker is in the way, on the ground a faster one.</summary>
    private static float GetMarking(CrossType crossType, Player striker, Player? marker)
    {
        if (crossType == CrossType.CutBack) return 1;
        var isBeaten = marker is null
            || (crossType == CrossType.High ? marker._height <= striker._height : marker.GetPace() <= striker.GetPace());
        return isBeaten ? 0.9f : 1.1f;
    }

    private void Attempt(Player striker, Player crosser, float marking)
    {
        var kind = _freekickGiven ? ShotType.Freekick : ShotType.Cross;
        if (Beats(striker, CatchupMod(_teamOnBall) + 1.6f, marking))
        {
            CountShot(striker, true);
            CountAssist(crosser);
            GoalScored(striker, kind);
        }
        else if (Rng.Next(0, 2) == 0)
        {
            CountShot(striker, true);
            striker.AdjustMatchRating(Player.MatchRatingEvent.OnTargetShot);
            KeeperSave(true, kind, striker);
        }
        else Miss(striker, kind);
    }

    private static void CountAssist(Player player)
    {
        if (player._lastMatchStats is { } stats) stats._assists++;
        player.AdjustMatchRating(Player.MatchRatingEvent.Assist);
    }
}
