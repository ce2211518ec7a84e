namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>How much a row of the pitch (7 to 21) is about defending, midfield play and attacking.</summary>
    private static readonly (float Defence, float Midfield, float Attack)[] rowWeightings =
    [
        (80, 15, 5), (75, 18, 7), (75, 18, 7), (70, 22, 8), (55, 35, 10),
        (40, 50, 10), (30, 60, 10), (18, 64, 18), (10, 60, 30), (10, 50, 41),
        (10, 35, 55), (8, 22, 70), (7, 18, 75), (5, 15, 80), (5, 15, 80),
    ];

    public void SetActivePosition(sbyte index, PitchCoord pos)
    {
        _lastActiveIndex = index;
        _lastActiveRole = FormationManager.GetRoleForPitchCoord(pos);
        UpdateActiveRating(pos);
    }

    public void UpdateActiveRating(PitchCoord pos) =>
        _activeRating = pos.y == 0 ? GetGoalkeeping() * 1.01f : GetRatingForLocation(pos, false, true);

    public float GetActiveRating()
    {
        if (_activeRating == 0) _activeRating = _overall;
        return _activeRating;
    }

    /// <summary>In his place on the pitch, as he is now.</summary>
    public float GetValueInPlay() => _activeRating * _statModifier;

    public static float GetDefenseWeighting(int row) => RowWeightings(row).Defence;

    public static float GetMidfieldWeighting(int row) => RowWeightings(row).Midfield;

    public static float GetAttackWeighting(int row) => RowWeightings(row).Attack;

    /// <summary>How much a manager with this habit of picking wants him in this place.</summary>
    public int GetSelectionRating(PitchCoord loc, SquadController.SelectionPreference pref)
    {
        var score = GetRatingForLocation(loc, true, true) * 100;
        if (PrefersLeft ? loc.x < 8 : loc.x >= 13) score += 100;
        score += pref switch
        {
            SquadController.SelectionPreference.Default => _matchRating[0] - 650,
            SquadController.SelectionPreference.RestPlayers =>
                2 * _matchSharpness + (_fitness - 80) * 30 - (GetAge() - 24) * 20,
            SquadController.SelectionPreference.RaiseSharpness => 5 * _fitness - 25 * _matchSharpness,
            SquadController.SelectionPreference.Tinkerer =>
                (_fitness - 80) * 30 - (GetAge() - 24) * 18 - (_matchSharpness - 50) * 15 + 5 * _morale,
            _ => 0,
        };
        return (int)score;
    }

    public float GetWorkRate() => _behaviour / 100f + 98.15f + _aggression / 84f + _personality / 150f;

    public float GetWorkRateModifier() => GetWorkRate() / 100;

    private bool PrefersLeft => _dominantFoot is Side.Left or Side.RightPrefersLeft;

    private static (float Defence, float Midfield, float Attack) RowWeightings(int row) => rowWeightings[Math.Clamp(row, 7, 21) - 7];
}
