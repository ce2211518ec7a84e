namespace Pitchvane.Game;

/// <summary>How well somebody would do in a position.</summary>
public enum PositionFit { Poor, Fair, Good, Best }

public partial class Player
{
    private const float goodElsewhere = 0.98f, fairElsewhere = 0.96f;

    /// <summary>A goalkeeper is nothing else, and nobody else keeps goal.</summary>
    public PositionFit GetPositionFit(PlayingPosition position)
    {
        if (position == GetBestPosition()) return PositionFit.Best;
        if (_position == PlayingPosition.GK || position == PlayingPosition.GK) return PositionFit.Poor;
        var rating = GetRatingForPosition(position);
        return rating > goodElsewhere * _overall ? PositionFit.Good
            : rating > fairElsewhere * _overall ? PositionFit.Fair
            : PositionFit.Poor;
    }

    /// <summary>As far as he may come, as the staff would guess it.</summary>
    public (int From, int To) GetPotentialRange()
    {
        var (potential, now) = (GetPotential(), GetRoundedOverallRating());
        var whole = (int)potential;
        return potential > 93 ? (Math.Max(now, whole - 6), whole) : (Math.Max(now, whole - 3), whole + 3);
    }
}
