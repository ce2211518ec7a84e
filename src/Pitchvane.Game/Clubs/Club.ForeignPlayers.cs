namespace Pitchvane.Game;

/// <summary>Leagues limit how many players may come from where.</summary>
public sealed partial class Club
{
    public int GetNumNonEUPlayers()
    {
        var count = 0;
        foreach (var player in _squadController._allPlayers)
            if (!Utils.IsEUPlayer(player) && !(_countryID == Country.France && Utils.IsAfricanPlayer(player))) count++;
        return count;
    }

    public int GetNumForeignPlayers() => _squadController._allPlayers.Count - GetNumNationalPlayers();

    public int GetNumNationalPlayers()
    {
        var count = 0;
        foreach (var player in _squadController._allPlayers)
            if (player._countryID == _countryID) count++;
        return count;
    }

    /// <summary>The rule that stands in the way, or <see cref="Utils.ForeignPlayerPolicy.NoRestriction"/>.</summary>
    public Utils.ForeignPlayerPolicy CanClubSignPlayer(Player player)
    {
        var policy = Utils.GetLeagueForeignPolicy(_countryID);
        var allowed = policy switch
        {
            Utils.ForeignPlayerPolicy.WorkPermit => Utils.IsEUPlayer(player) || Utils.WillPlayerBeGrantedWorkPermit(player),
            Utils.ForeignPlayerPolicy.Min12NationalPlayers => player._countryID == _countryID || GetNumNationalPlayers() > 11,
            Utils.ForeignPlayerPolicy.Max6NonEU => Utils.IsEUPlayer(player) || GetNumNonEUPlayers() < 6,
            Utils.ForeignPlayerPolicy.Max8NonEU => Utils.IsEUPlayer(player) || GetNumNonEUPlayers() < 8,
            Utils.ForeignPlayerPolicy.Max6Foreign => HasRoomForForeigner(player, 6),
            Utils.ForeignPlayerPolicy.Max8Foreign => HasRoomForForeigner(player, 8),
            Utils.ForeignPlayerPolicy.Max10Foreign => HasRoomForForeigner(player, 10),
            Utils.ForeignPlayerPolicy.Max14Foreign => HasRoomForForeigner(player, 14),
            _ => true,
        };
        return allowed ? Utils.ForeignPlayerPolicy.NoRestriction : policy;
    }

    private bool HasRoomForForeigner(Player player, int most) => player._countryID == _countryID || GetNumForeignPlayers() < most;
}
