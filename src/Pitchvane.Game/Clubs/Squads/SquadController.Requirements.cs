namespace Pitchvane.Game;

/// <summary>Which positions a group of players leaves open.</summary>
public partial class SquadController
{
    /// <summary>
    /// The positions missing from the first or, when that is complete, the second eleven; null when both stand. An exact
    /// number asks for that many, from however many elevens it takes. Chosen players leave the given list.
    /// </summary>
    public List<PlayingPosition>? GetRequirementsFromPlayers(FormationID formation, List<Player> potentialPlayers,
        int exactRequirementsNeeded)
    {
        var wanted = Math.Min(exactRequirementsNeeded, slots); // an eleven without players lacks everybody
        for (var elevens = 1; ; elevens++)
        {
            var gaps = FindGaps(formation, potentialPlayers);
            if (wanted < 1)
            {
                if (gaps.Count > 0) return gaps;
                if (elevens == 2) return null;
            }
            else if (gaps.Count >= wanted) return gaps[..wanted];
        }
    }

    /// <summary>What the under-23 side lacks for a staff member's favourite formation.</summary>
    public List<PlayingPosition>? GetU23Requirements(StaffType useStaffFormation)
    {
        if (!HasU23Manager || _allPlayers.Count >= GetTargetSquadSize()) return null;
        return _parentClub.GetStaffMember(useStaffFormation) is { } coach
            ? GetRequirementsFromPlayers(coach._preferredFormation, GetYoungPlayers(), 0)
            : null;
    }

    public List<PlayingPosition>? GetAcademyRequirements(FormationID formation)
    {
        var candidates = YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars).OfType<Player>().ToList();
        if (candidates.Count <= 2) candidates.AddRange(GetYoungPlayers());
        return GetRequirementsFromPlayers(formation, candidates, 0);
    }

    private List<Player> GetYoungPlayers() =>
        _allPlayers.FindAll(x => x._squadStatus is not (SquadStatus.FirstString or SquadStatus.Reserves) && x.GetAge() < 24);

    private static List<PlayingPosition> FindGaps(FormationID formation, List<Player> players)
    {
        Span<bool> filled = stackalloc bool[slots];
        for (var i = 0; i < slots; i++)
        {
            var place = FormationManager.GetRoleForPos(formation, i);
            filled[i] = TakeBest(players, x => x._position == place, x => (int)(x._overall * 100));
        }
        if (!filled.Contains(false)) return [];
        var incomplete = players.Count == 0;
        for (var i = slots - 1; i >= 0 && players.Count > 0; i--)
        {
            if (filled[i]) continue;
            var place = FormationManager.GetRoleForPos(formation, i);
            filled[i] = TakeBest(players, x => x.GetPositionalEffectiveness(place) > 0.94f, x => x._overall);
            incomplete |= !filled[i];
        }
        List<PlayingPosition> gaps = [];
        for (var i = 0; i < slots && incomplete; i++)
            if (!filled[i]) gaps.Add(FormationManager.GetRoleForPos(formation, i));
        return gaps;
    }

    private static bool TakeBest(List<Player> players, Predicate<Player> suits, Func<Player, float> by)
    {
        if (Best(players.FindAll(suits), by) is not { } best) return false;
        players.Remove(best);
        return true;
    }
}
