namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>What a player loses (row: his natural position) in another zone (column). Beyond a row's end it is 4.</summary>
    private static readonly float[][] positionalModifiers =
    [
        //GK CB  LB    RB    LWB   RWB  CDM   CM    LM    RM    CAM   LW    RW    CF
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0],
        [-2, 0, -3, -3, -5, -5, -1, -2, -5, -5, -5, -4, -4, -4], // CB
        [-2, -5, 0, -1, -1, -3, -4, -4, -2, -2, -4, -4, -4, -4], // LB
        [-2, -5, -1, 0, -3, -1, -4, -4, -2, -2, -4, -4, -4, -4], // RB
        [-2, -4, -0.5f, -2, 0, -1, -5, -4, -0.5f, -1.5f, -4, -2, -3], // LWB
        [-2, -4, -2, -0.5f, -1, 0, -5, -4, -1.5f, -0.5f, -4, -3, -2], // RWB
        [-3, -2, -4, -4, -5, -5, 0, -0.5f, -5, -5, -4, -5, -5, -4], // CDM
        [-2, -4, -4, -4, -4, -4, -0.5f, 0, -3, -3, -1], // CM
        [-2, -5, -2, -2.5f, -0.5f, -1.5f, -4, -3, 0, -2, -2.5f, -0.5f, -2, -4], // LM
        [-2, -5, -2.5f, -2, -1.5f, -0.5f, -4, -3, -2, 0, -2.5f, -2, -0.5f, -4], // RM
        [-2, -5, -4, -4, -4, -4, -4, -2, -3, -3, 0, -3, -3, -2.5f], // CAM
        [-4, -5, -4, -4, -4, -4, -4, -4, -1, -4, -1, 0, -1, -2], // LW
        [-2, -5, -4, -4, -4, -4, -4, -4, -4, -1, -1, -1, 0, -2], // RW
        [-2, -4, -4, -4, -4, -4, -4, -4, -4, -4, -1, -2, -2, 0], // CF
    ];

    public float GetRatingForLocation(PitchCoord loc, bool withMods, bool usePositionalModifier) =>
        RatingInZone(FormationManager.GetPosForPitchCoord(loc), withMods, usePositionalModifier);

    public float GetRatingForLocation(PitchCoord loc, bool usePositionalModifier) =>
        GetRatingForLocation(loc, false, usePositionalModifier);

    public float GetRatingForPosition(PlayingPosition pos, bool withMods, bool usePositionalModifier) => pos switch
    {
        PlayingPosition.GK => GetGoalkeeping() + 2,
        <= PlayingPosition.CF => RatingInZone(pos, withMods, usePositionalModifier),
        _ => 0,
    };

    public float GetRatingForPosition(PlayingPosition pos) => GetRatingForPosition(pos, false, true);

    public static float GetRatingForPositionFromStats(PlayingPosition pos, float def, float mid, float atk, float fin,
        float crs, float pace)
    {
        if (pos is PlayingPosition.GK or > PlayingPosition.CF) return 0;
        var rating = PositionWeights.At(pos).Rate(def, mid, atk, fin, pace);
        return IsWide(pos) == crs >= 75 ? rating * 1.01f : rating;
    }

    /// <summary>Works <see cref="_overall"/> out afresh; nothing else changes it.</summary>
    public void UpdateOverallRating() => _overall = 1.01f * (_position == PlayingPosition.GK
        ? GetGoalkeeping()
        : RateWith(in PositionWeights.Overall(_position)));

    public int GetRoundedOverallRating() => (int)_overall;

    public float PositionalModifier(PlayingPosition zone)
    {
        if (_position == PlayingPosition.GK) return 0;
        var row = positionalModifiers[(int)_position];
        return (int)zone < row.Length ? row[(int)zone] : -4;
    }

    public float PositionalModifier(PitchCoord loc) => PositionalModifier(FormationManager.GetPosForPitchCoord(loc));

    public float GetPositionalEffectiveness(PlayingPosition pos) => GetRatingForPosition(pos) / _overall;

    private float RatingInZone(PlayingPosition zone, bool withMods, bool usePositionalModifier)
    {
        var rating = zone switch
        {
            PlayingPosition.GK => GetGoalkeeping() * 1.01f,
            <= PlayingPosition.CF => RateWith(in PositionWeights.At(zone)),
            _ => 0,
        };
        // Whether crossing helps is a matter of the player's own position, not of the zone.
        if (_position != PlayingPosition.GK && IsWide(_position) == _crossing >= 75) rating *= 1.01f;
        if (usePositionalModifier) rating += PositionalModifier(zone);
        return withMods ? rating * _statModifier : rating;
    }

    private float RateWith(in PositionWeights weights)
    {
        var growth = GetCurrentGrowth();
        return weights.Rate(FullValue(m_defending) * growth, FullValue(m_midfielding) * growth,
            FullValue(m_attacking) * growth, FullValue(m_finishing) * growth, GetPace());
    }
}
