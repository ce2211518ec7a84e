namespace Pitchvane.Game;

/// <summary>Whom the squad's lists hold.</summary>
public partial class SquadController
{
    /// <summary>Best first; promising prospects fill it up.</summary>
    public List<Player> GetFirstTeamSquad()
    {
        if (!HasU23Manager) return [.. _allPlayers.OrderByDescending(x => x._overall)];
        if (_allPlayers.Exists(x => x._squadStatus == SquadStatus.None) || _allPlayers.TrueForAll(x => x._shirtNumber < 1))
            UpdateSquadStatuses(_allPlayers.Exists(x => x._shirtNumber < 1));
        var squad = _allPlayers.Where(x => x._squadStatus != SquadStatus.Prospects).OrderByDescending(x => x._overall).ToList();
        var missing = GetDefaultTargetSquadSize() - squad.Count;
        if (missing <= 0) return squad;
        var threshold = (int)(GetClubRating() * 0.85f);
        squad.AddRange(_allPlayers
            .Where(x => x._squadStatus == SquadStatus.Prospects && x.GetRoundedOverallRating() >= threshold)
            .OrderByDescending(x => x._overall).Take(missing));
        return squad;
    }

    /// <summary>Nothing without an under-23 manager.</summary>
    public List<Player>? GetU23Squad()
    {
        if (!HasU23Manager) return null;
        var firstTeam = GetFirstTeamSquad();
        return _allPlayers.FindAll(x => !firstTeam.Contains(x));
    }

    /// <summary>The poorer the club, the fewer players it wants.</summary>
    public int GetDefaultTargetSquadSize() => 31 - _parentClub._financeController._financialHealth;

    public int GetTargetSquadSize()
    {
        if (IsOurs && DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman) return HasU23Manager ? 45 : 30;
        return GetDefaultTargetSquadSize() + (HasU23Manager ? 15 : 0);
    }

    public List<Player> GetFirstStringPlayers() => _allPlayers.FindAll(x => x._squadStatus == SquadStatus.FirstString);

    public List<Player> GetSurplusAndReservePlayers() =>
        _allPlayers.FindAll(x => x._squadStatus is SquadStatus.Surplus or SquadStatus.Reserves);

    public List<Player> GetProspectPlayers() => _allPlayers.FindAll(x => x._squadStatus == SquadStatus.Prospects && !x.IsOnLoan());

    public List<Player> GetInjuredPlayers() => _allPlayers.FindAll(x => x.IsInjured());

    public int GetNumInjuredPlayers() => Count(x => x.IsInjured());

    public int GetAvailablePlayerCount() => Count(IsAvailable);

    public bool WasPlayerInLastStartingEleven(Player player) => _lastStartingEleven.Contains(player);

    public bool WasPlayerOnLastSubsBench(Player player) => _lastStartingSubs.Contains(player);

    private bool HasU23Manager => _parentClub.GetStaffMember(StaffType.U23Manager) != null;

    private int Count(Predicate<Player> which)
    {
        var count = 0;
        foreach (var player in _allPlayers)
            if (which(player)) count++;
        return count;
    }
}
