namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>Rebuilds his attributes for a new position; what he becomes may still differ from it.</summary>
    public void RetrainForNewPosition(float targetRating, PlayingPosition targetPos)
    {
        if (targetPos <= PlayingPosition.CF)
        {
            var target = Math.Clamp(targetRating, lowestPotential, highestPotential);
            if (targetPos == PlayingPosition.GK) BecomeGoalkeeper(target);
            else LearnPosition(Stored(target), targetPos);
            if (IsWide(targetPos)) LearnFlank(IsOnTheLeft(targetPos));
        }
        _position = GetBestPosition();
        UpdateOverallRating();
        _secondaryPosition = GetSecondaryPosition();
    }

    private void BecomeGoalkeeper(float target)
    {
        SetGoalkeeping(Rng.Next(target - 2, target + 2));
        var goalkeeping = GetGoalkeeping();
        SetDefending(Rng.Next(20, Math.Min(goalkeeping - 5, 30)));
        SetMidfielding(Rng.Next(20, Math.Min(goalkeeping - 5, 30)));
        SetAttacking(Rng.Next(20, Math.Min(goalkeeping - 5, 30)));
        _crossing = (byte)Rng.Next(20, Math.Min(goalkeeping - 5, 60));
    }

    private void LearnPosition(byte target, PlayingPosition pos)
    {
        var main = Effective(target);
        var profile = AttributeProfile.Retrained(pos);
        // A central midfielder's hands are held against the defender he was.
        SetGoalkeeping(Rng.Next(20, Math.Min((pos == PlayingPosition.CM ? GetDefending() : main) - 5, 35)));
        var line = GetRole(pos);
        if (line == PlayerRole.Defender) m_defending = target;
        else SetDefending(AttributeProfile.Draw(profile.Defending, main));
        if (line == PlayerRole.Midfielder) m_midfielding = target;
        else SetMidfielding(AttributeProfile.Draw(profile.Midfielding, main));
        if (line == PlayerRole.Forward) m_attacking = target;
        else SetAttacking(AttributeProfile.Draw(profile.Attacking, main));
        DrawCrossing(pos);
    }

    private void LearnFlank(bool left)
    {
        _dominantFoot = (_dominantFoot, left) switch
        {
            (Side.Right, true) => Side.RightPrefersLeft,
            (Side.LeftPrefersRight, true) => Side.Left,
            (Side.Left, false) => Side.LeftPrefersRight,
            (Side.RightPrefersLeft, false) => Side.Right,
            var (foot, _) => foot,
        };
        if (GetPace() < 70) SetPace(GetPace() + 7);
    }
}
