namespace Pitchvane.Game;

/// <summary>First eleven, cover for each place, prospects and surplus.</summary>
public partial class SquadController
{
    private const int slots = MatchSquad.Slots;

    public void UpdateSquadStatuses(bool setSquadNumbers)
    {
        var renumber = setSquadNumbers || _allPlayers.Exists(x => x._shirtNumber == 0);
        var formation = _parentClub.GetStaffMember(StaffType.Manager)?._preferredFormation ?? FormationID.Preset_433;
        Span<PlayingPosition> places = stackalloc PlayingPosition[slots];
        for (var i = 0; i < slots; i++) places[i] = FormationManager.GetRoleForPos(formation, i);

        var pool = new List<Player>(_allPlayers);
        var eleven = new Player?[slots];
        for (var i = 0; i < slots; i++) eleven[i] = TakeNatural(pool, places[i], places[i] != PlayingPosition.GK);
        for (var i = slots - 1; i >= 0; i--) Challenge(pool, ref eleven[i], places[i]);
        PickReserves(pool, places);
        foreach (var player in pool)
            player._squadStatus = player.GetAge() >= 23 ? SquadStatus.Surplus : SquadStatus.Prospects;
        if (renumber) NumberSquad(eleven, places);
    }

    /// <summary>The best player whose position it is leaves the pool.</summary>
    private static Player? TakeNatural(List<Player> pool, PlayingPosition place, bool orSecondary)
    {
        Player? best = null;
        foreach (var player in pool)
            if ((player._position == place || (orSecondary && player._secondaryPosition == place)) && !(player._overall <= best?._overall))
                best = player;
        if (best != null) pool.Remove(best);
        return best;
    }

    /// <summary>A clearly better player takes the place even when it isn't his own.</summary>
    private static void Challenge(List<Player> pool, ref Player? holder, PlayingPosition place)
    {
        Player? challenger = null;
        foreach (var player in pool)
            if (!(player._overall <= challenger?._overall) && player.GetPositionalEffectiveness(place) > 0.93f) challenger = player;
        if (challenger != null && (holder == null || challenger.GetRatingForPosition(place) > holder._overall + 2))
        {
            pool.Remove(challenger);
            if (holder != null) pool.Add(holder);
            holder = challenger;
        }
        if (holder != null) holder._squadStatus = SquadStatus.FirstString;
    }

    /// <summary>One cover for each different place, two in the centre of defence.</summary>
    private static void PickReserves(List<Player> pool, ReadOnlySpan<PlayingPosition> places)
    {
        for (var i = 0; i < places.Length; i++)
        {
            if (places[..i].Contains(places[i])) continue;
            for (var covers = places[i] == PlayingPosition.CB ? 2 : 1; covers > 0; covers--)
                if (TakeNatural(pool, places[i], true) is { } cover) cover._squadStatus = SquadStatus.Reserves;
        }
    }
}
