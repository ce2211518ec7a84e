namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    /// <summary>What a point of agreement or class on the staff is worth to the side.</summary>
    public const float StaffPointValue = 0.0025f;

    private const float leastStaffMod = 0.96f, mostStaffMod = 1.03f;

    /// <summary>Tells the players their places.</summary>
    public void UpdateActivePlayers()
    {
        for (var i = 0; i < Slots; i++) _activePlayers[i]?.SetActivePosition((sbyte)i, FormationManager.GetPositionOrigin(_formation, i));
    }

    public float GetAttackRating(bool withMods, bool useMentality)
    {
        if (!_initialised) return 0;
        float sum = 0, weights = 0;
        for (var i = 1; i < Slots; i++)
        {
            var weight = Player.GetAttackWeighting(RowOf(i, useMentality));
            weights += weight;
            if (_activePlayers[i] is { } player) sum += weight * player.GetAttacking(withMods);
        }
        return sum / weights;
    }

    public float GetMidRating(bool withMods, bool useMentality)
    {
        if (!_initialised) return 0;
        float sum = 0, weights = 0;
        for (var i = 1; i < Slots; i++)
        {
            var weight = Player.GetMidfieldWeighting(RowOf(i, useMentality));
            weights += weight;
            if (_activePlayers[i] is { } player) sum += weight * player.GetPossession(withMods);
        }
        return sum / weights;
    }

    public float GetDefensiveRating(bool withMods, bool useDefTactic)
    {
        if (!_initialised) return 0;
        float sum = 0, weights = 0;
        for (var i = 1; i < Slots; i++)
        {
            var origin = useDefTactic
                ? FormationManager.GetPositionOrigin(_formation, i, _defenseTactic)
                : FormationManager.GetPositionOrigin(_formation, i);
            var weight = Player.GetDefenseWeighting(origin.y);
            weights += weight;
            if (_activePlayers[i] is { } player) sum += weight * player.GetDefense(withMods);
        }
        return sum / weights;
    }

    /// <summary>What the staff makes of the side: worked out once and kept.</summary>
    public float GetStaffMod()
    {
        if (_staffMod == 0) _staffMod = 1 + StaffPointValue * GetStaffPoints();
        return Math.Clamp(_staffMod, leastStaffMod, mostStaffMod);
    }

    /// <summary>How well staff and players agree on the manager's style.</summary>
    public float GetStyleRating()
    {
        if (_manager is not { } manager) return 0;
        var style = manager._preferredPlaystyle;
        var rating = Agreement(_assManager, style) + Agreement(_coach, style);
        foreach (var player in _activePlayers)
            if (player is not null) rating += player._preferredPlaystyle == style ? 0.2f : -0.2f;
        return rating;

        static float Agreement(Staff? staff, sbyte style) => staff is null ? 0 : staff._preferredPlaystyle == style ? 0.25f : -0.25f;
    }

    public int GetFitnessRating()
    {
        var sum = 0f;
        foreach (var player in _activePlayers) sum += player?._fitness ?? 0;
        return (int)(sum / Slots);
    }

    private int RowOf(int slot, bool useMentality) => useMentality
        ? FormationManager.GetPositionOrigin(_formation, slot, _mentality).y
        : FormationManager.GetPositionOrigin(_formation, slot).y;
}
