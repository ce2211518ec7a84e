namespace Pitchvane.Game;

public sealed partial class MatchEngine
{
    private static readonly PitchCoord penaltySpot = new(10, 25);

    private void Corner()
    {
        _cornerGiven = false;
        _teams[_teamOnBall]._stats._corners++;
        if (GetBest(_teamOnBall, 1, x => x.GetPossession(true)) is not { } taker)
        {
            GiveToDefenders();
            return;
        }
        CornerTaken_Event?.Invoke(taker);
        var defenders = GetSquadModifier(OOPIndex());
        var defence = defenders * 100 * GetEffectiveness(OOPIndex(), DiarySession.defendingSetPlays);
        var attack = GetSquadModifier(_teamOnBall) * 70 * GetEffectiveness(_teamOnBall, DiarySession.attackingSetPlays);
        if (Rng.Next(0, defence + attack) <= defence
            || SelectPlayer(_teamOnBall, Skill.Finishing, _ballLoc, 0, true, taker) is not { } scorer)
        {
            KeeperSave(true, ShotType.Corner, taker, isShot: false);
            return;
        }
        scorer = LeaveToTeamMate(scorer, taker, Rng.Next(4, 11));

        var save = GetKeeper(OOPIndex()) is { } keeper
            ? defence + keeper.GetGoalkeeping(true, defenders * (CatchupMod(_teamOnBall) + 1))
            : 0;
        var header = ((GetFinishing(scorer) + _teams[_teamOnBall].GetAttackRating(true, true) * defenders) * 0.5f + attack) * 0.6f;
        if (Rng.Next(0, save + header) > save)
        {
            CountAssist(taker);
            CountShot(scorer, true);
            GoalScored(scorer, ShotType.Corner);
        }
        else if (Rng.Next(0, 3) == 0)
        {
            CountShot(scorer, true);
            KeeperSave(true, ShotType.Corner, scorer);
        }
        else Miss(scorer, ShotType.Corner);
    }

    /// <summary>Taken by whoever was fouled: far out a pass, nearer a shot or, from the side, a cross.</summary>
    private void FreeKick()
    {
        if (_ballLoc.y <= 20) CheckForChallenge(Rng.Next(1, 6), true);
        else if (_ballLoc.x is >= 5 and <= 15) Shoot(PitchLength - 1 - _ballLoc.y);
        else Cross(Rng.Next(0, 2) == 0 ? CrossType.Low : CrossType.High);
        _freekickGiven = false;
    }

    private void Penalty()
    {
        _penaltyGiven = false;
        _ballLoc = penaltySpot;
        var kicker = GetPenaltyTaker();
        _currentPlayer = kicker;
        if (Rng.Next(0, 100) < 85)
        {
            CountShot(kicker, true);
            GoalScored(kicker, ShotType.Penalty);
        }
        else if (Rng.Next(0, 2) == 0)
        {
            CountShot(kicker, true);
            KeeperSave(true, ShotType.Penalty, kicker);
        }
        else Miss(kicker, ShotType.Penalty);
    }

    private Player GetPenaltyTaker()
    {
        var side = _teams[_teamOnBall];
        var chosen = side._manager?._currentClub?._squadController.GetPenaltyTaker();
        if (chosen is not null && side.SlotOf(chosen) >= 0) return chosen;
        return GetBest(_teamOnBall, 0, x => x.GetFinishing(false)) ?? _currentPlayer!;
    }

    private void Miss(Player shooter, ShotType kind)
    {
        CountShot(shooter, false);
        ShotMade_Event?.Invoke(new(shooter, kind));
        GiveToDefenders();
    }

    /// <summary>The first of the best from a slot on; nobody when none is any good.</summary>
    private Player? GetBest(int team, int firstSlot, Func<Player, float> rate)
    {
        Player? best = null;
        var most = 0f;
        foreach (var player in _teams[team]._activePlayers.AsSpan(firstSlot))
        {
            if (player is null || rate(player) is var rating && rating <= most) continue;
            (best, most) = (player, rating);
        }
        return best;
    }
}
