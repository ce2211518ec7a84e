namespace Pitchvane.Game;

/// <summary>Shots, what the keeper does with them, and rebounds.</summary>
public sealed partial class MatchEngine
{
    /// <summary>From so many rows to the goal line.</summary>
    private void Shoot(int distance)
    {
        var shooter = _currentPlayer!;
        var kind = _reboundShot ? ShotType.Rebound
            : _freekickGiven ? ShotType.Freekick
            : distance > 5 ? ShotType.LongShot : ShotType.ShortShot;
        _reboundShot = false;
        if (Rng.Next(0, distance + 98) >= GetShotThreshold(distance, shooter))
        {
            CountShot(shooter, false);
            shooter.AdjustMatchRating(Player.MatchRatingEvent.MissedShot);
            ShotMade_Event?.Invoke(new(shooter, kind));
            if (Rng.Next(0, 7) == 0) _cornerGiven = true;
            else GiveToDefenders();
            return;
        }
        CountShot(shooter, true);
        shooter.AdjustMatchRating(Player.MatchRatingEvent.OnTargetShot);
        if (Beats(shooter, 0.325f * distance + 0.5f + CatchupMod(_teamOnBall))) GoalScored(shooter, kind);
        else KeeperSave(true, kind, shooter);
    }

    /// <summary>The nearer the goal and the stronger the attack against the defence, the higher.</summary>
    private float GetShotThreshold(int distance, Player shooter)
    {
        var defenders = GetSquadModifier(OOPIndex());
        var attack = (_teams[_teamOnBall].GetAttackRating(true, true) * defenders + GetFinishing(shooter)) * 0.5f
            * GetEffectiveness(_teamOnBall, DiarySession.shootingFinishing);
        var defence = _teams[OOPIndex()].GetDefensiveRating(true, true) * defenders
            * GetEffectiveness(OOPIndex(), DiarySession.defendingTheBox);
        var floor = 0.75f * Math.Min(attack, defence);
        var quality = Math.Max(Math.Min((attack - floor) / (defence - floor), 1.8f) * 45, 15);
        return (1.8f - 0.22f * distance) * quality;
    }

    /// <summary>The finish against the keeper, who counts so many times.</summary>
    private bool Beats(Player striker, float keeperWeight, float marking = 1)
    {
        var finishing = GetFinishing(striker);
        var roll = GetKeeper(OOPIndex()) is { } keeper
            ? Rng.Next(0, finishing + keeper.GetGoalkeeping(true, GetSquadModifier(OOPIndex())) * keeperWeight)
            : 0;
        return roll * marking < finishing;
    }

    private float GetFinishing(Player player) => player.GetFinishing(true, GetSquadModifier(_teamOnBall));

    private void CountShot(Player shooter, bool onTarget)
    {
        var side = _teams[_teamOnBall]._stats;
        if (onTarget) side._shotsOnTarget++;
        else side._shotsOffTarget++;
        if (shooter._lastMatchStats is { } stats) stats._shots++;
    }

    /// <summary>He parries, turns it behind or holds it: the stronger he is against the attack, the surer his hands.</summary>
    /// <param name="isShot">A corner that he picks out of the air is nothing to be praised for.</param>
    private void KeeperSave(bool allowCommentary, ShotType shotType, Player striker, bool isShot = true)
    {
        var attack = _teams[_teamOnBall].GetAttackRating(true, false) * GetSquadModifier(_teamOnBall);
        var keeper = GetKeeper(OOPIndex());
        var roll = keeper is null ? 0 : Rng.Next(0, 2 * attack + keeper.GetGoalkeeping(true) * GetSquadModifier(OOPIndex()) * 8);
        if (isShot) keeper?.AdjustMatchRating(Player.MatchRatingEvent.Save);
        var parried = roll < attack;
        var behind = !parried && roll < 2 * attack;
        if (behind) _cornerGiven = true;
        ShotMade_Event?.Invoke(new(striker, shotType, IsOnTarget: true, behind, parried));
        if (allowCommentary) KeeperSave_Event?.Invoke(keeper, parried);
        if (parried) Parry(new PitchCoord(Rng.Next(5, 16), Rng.Next(25, 29)));
        else if (!behind && !_isShootOut) GiveToDefenders();
    }

    /// <summary>Whoever is first at the ball; an attacker shoots again.</summary>
    private void Parry(PitchCoord parryLoc)
    {
        var (attack, defence) = GenerateReceiverCoverageValues(parryLoc, _currentPlayer, 0.02f, 0.02f, CoverageModifier.None);
        var roll = Rng.Next(0, attack + defence);
        if (roll < attack)
        {
            if (sides[_teamOnBall].FindCovering(roll) is not { } attacker) return;
            _reboundShot = true;
            SwitchPossession(attacker, parryLoc);
        }
        else if (sides[OOPIndex()].FindCovering(roll - attack) is { } defender) SwitchPossession(defender, parryLoc);
    }
}
