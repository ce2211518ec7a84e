namespace Pitchvane.Game;

/// <summary>One match of the season: who, when, in which round, and how it ended.</summary>
public sealed partial class Fixture
{
    public string? _compID;
    public int _gameID;
    public byte _round = 1;

    /// <summary>The game that this one replays or is the second leg of; -1 for a single game or a first leg.</summary>
    public int _replay = -1;

    public bool _played;
    public byte _homeScore;
    public byte _awayScore;
    public byte _homePenalties;
    public byte _awayPenalties;
    public FixtureType _fixtureType;
    public MatchStats? homeTeamStats;
    public MatchStats? awayTeamStats;

    /// <summary>Club ids; -1 while a knockout place is open.</summary>
    public int _homeTeamID { get; set; }

    public int _awayTeamID { get; set; }

    public Club? _homeTeam { get; set; }

    public Club? _awayTeam { get; set; }

    public DateTime _matchDate { get; set; }

    [NotYet("writes the record")]
    public void Serialize(RecordWriter writer) { }

    [NotYet("reads the record")]
    public void Deserialize(ref RecordReader reader) { }

    [NotYet("finds the two clubs")]
    public void Initialise() { }

    [NotYet("names the winner")]
    public Club? GetWinner() => null;

    [NotYet("names the loser")]
    public Club? GetLoser() => null;

    public bool WentToPenalties() => _homePenalties != 0 || _awayPenalties != 0;

    [NotYet("tells a second leg")]
    public bool IsSecondLegMatch() => false;

    [NotYet("adds the first leg")]
    public void GetAggregateScore(int homeGoals, int awayGoals, out int aggHomeScore, out int aggAwayScore)
    {
        aggHomeScore = homeGoals;
        aggAwayScore = awayGoals;
    }

    [NotYet("names the man of the match")]
    public Player? GetStarPlayer() => null;

    [NotYet("counts the crowd")]
    public int GetAttendance(bool onMatchCompletion) => 0;

    public void SetMatchStats(MatchStats? homeTeamMatchStats, MatchStats? awayTeamMatchStats)
    {
        homeTeamStats = homeTeamMatchStats;
        awayTeamStats = awayTeamMatchStats;
    }

    public MatchStats? GetTeamStats(bool homeTeam) => homeTeam ? homeTeamStats : awayTeamStats;
}
