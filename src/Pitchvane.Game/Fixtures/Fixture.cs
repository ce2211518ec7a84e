namespace Pitchvane.Game;

/// <summary>One match of the season: who, when, in which round, and how it ended.</summary>
public sealed partial class Fixture : IRecord
{
    /// <summary>The competition; it stays the same once the fixture is stored.</summary>
    public string? _compID;
    public int _gameID;
    public byte _round = 1;

    /// <summary>The game that this one replays or is the second leg of; -1 for a single game or a first leg.</summary>
    public int _replay = -1;

    public bool _played;

    /// <summary>
    /// Once a shoot-out is over, the scores hold its kicks as well. So only a match that is being played asks them; everybody else
    /// asks for <see cref="HomeGoals"/> and <see cref="HomeKicks"/>.
    /// </summary>
    public byte _homeScore, _awayScore, _homePenalties, _awayPenalties;

    public FixtureType _fixtureType;
    public Club? _homeTeam;
    public Club? _awayTeam;
    public MatchStats? homeTeamStats;
    public MatchStats? awayTeamStats;

    /// <summary>Its place in the store's order; -1 while it is not stored.</summary>
    internal int place = -1;

    /// <summary>A club's id; -1 while a knockout place is open.</summary>
    public int _homeTeamID { get; set => ChangeClub(ref field, value); }

    public int _awayTeamID { get; set => ChangeClub(ref field, value); }

    public DateTime _matchDate
    {
        get;
        set
        {
            var old = field;
            field = value;
            if (old != value) FixtureManager.DateChanged(this, old, value);
        }
    }

    public void SetHome(Club club)
    {
        _homeTeam = club;
        _homeTeamID = club._clubID;
    }

    public void SetAway(Club club)
    {
        _awayTeam = club;
        _awayTeamID = club._clubID;
    }

    public void SetClubs(Club home, Club away)
    {
        SetHome(home);
        SetAway(away);
    }

    /// <summary>The same two have met before: a second leg or a replay.</summary>
    public bool IsReturn => _replay >= 0;

    /// <summary>Makes this a first meeting.</summary>
    public void SetFirst() => _replay = -1;

    /// <summary>Makes this the second leg of a tie, or the replay of a game, at the other club's ground.</summary>
    public void SetReturnOf(Fixture first)
    {
        _replay = first._gameID;
        SetClubs(first._awayTeam!, first._homeTeam!);
    }

    /// <summary>It counts for something: neither a friendly nor the youngsters'.</summary>
    public bool IsCompetitive => _fixtureType is not (FixtureType.Friendly or FixtureType.U23);

    public bool Involves(Club? club) => club is not null && (_homeTeam == club || _awayTeam == club);

    public bool Involves(int clubID) => _homeTeamID == clubID || _awayTeamID == clubID;

    public Club? GetOpponentOf(Club? club) => _homeTeam == club ? _awayTeam : _homeTeam;

    public void PassFields(RecordPass pass)
    {
        var (home, away, date) = (_homeTeamID, _awayTeamID, _matchDate);
        pass.Text(ref _compID);
        pass.Int32(ref _gameID);
        pass.Date(ref date);
        pass.Byte(ref _round);
        pass.Int32(ref _replay);
        pass.Bool(ref _played);
        pass.Byte(ref _homeScore);
        pass.Byte(ref _awayScore);
        pass.Byte(ref _homePenalties);
        pass.Byte(ref _awayPenalties);
        pass.Int32(ref home);
        pass.Int32(ref away);
        pass.KnownCode(ref _fixtureType);
        (_homeTeamID, _awayTeamID, _matchDate) = (home, away, date);
    }

    /// <summary>Finds the two clubs by their ids.</summary>
    public void Initialise()
    {
        _homeTeam = DataManager.GetClub(_homeTeamID);
        _awayTeam = DataManager.GetClub(_awayTeamID);
    }

    public void SetMatchStats(MatchStats? homeTeamMatchStats, MatchStats? awayTeamMatchStats)
    {
        homeTeamStats = homeTeamMatchStats;
        awayTeamStats = awayTeamMatchStats;
    }

    public MatchStats? GetTeamStats(bool homeTeam) => homeTeam ? homeTeamStats : awayTeamStats;

    private void ChangeClub(ref int side, int clubID)
    {
        var old = side;
        side = clubID;
        if (old != clubID) FixtureManager.ClubChanged(this, old, clubID);
    }
}
