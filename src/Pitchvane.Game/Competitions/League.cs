namespace Pitchvane.Game;

/// <summary>One division of one country.</summary>
public sealed partial class League : Competition
{
    /// <summary>The member clubs, in table order once a result has been reported.</summary>
    public readonly List<Club> _teams = [];
    public int _automaticPromotion;
    public int _automaticRelegation;
    public int _teamCount;

    /// <summary>The lowest league of its country: its relegated clubs leave the league system.</summary>
    public bool _bottomLeague;

    /// <summary>One of two parallel leagues on consecutive tiers.</summary>
    public bool _splitLeague;
    public string _playoffID;
    public int matchesRemaining;
    public PlayoffType _playoffs;

    public League(
        string ID, string displayName, string displayNameShort, Country country, int tier, int teamCount,
        int autoRelegation, int autoPromotion, string? playoffID, PlayoffType playoffs, bool bottomLeague, bool splitLeague)
    {
        _compID = ID;
        _displayName = displayName;
        _displayNameShort = displayNameShort;
        _country = country;
        _tier = tier;
        _teamCount = teamCount;
        _automaticRelegation = autoRelegation;
        _automaticPromotion = autoPromotion;
        _playoffID = playoffID ?? "";
        _playoffs = playoffs;
        _bottomLeague = bottomLeague;
        _splitLeague = splitLeague;
        PopulateLeague(newSeason: false);
    }

    [NotYet("collects the member clubs")]
    public void PopulateLeague(bool newSeason) { }

    public bool AllPlayed() => matchesRemaining == 0;

    public bool IsBottomLeague() => _bottomLeague;

    [NotYet("adds a member")]
    public void AddClub(Club club) { }

    [NotYet("table order")]
    public void Sort() { }

    [NotYet("table order, written to the clubs")]
    public void SetClubRanks() { }

    /// <summary>A copy of the table.</summary>
    public List<Club> GetLeagueTable() => [.. _teams];

    public int GetTeamCount() => _teams.Count;

    [NotYet("mean club rating")]
    public int GetAverageSquadRating() => 0;

    [NotYet("every player of the league")]
    public List<Player> GetLeaguePlayers() => [];

    [NotYet("names the manager of the month")]
    public Staff? GetManagerOfTheMonth() => null;

    [NotYet("names the manager of the season")]
    public Staff? GetManagerOfTheSeason() => null;
}
