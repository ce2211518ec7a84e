namespace Pitchvane.Game;

/// <summary>The past winners of every league and cup, oldest first.</summary>
public sealed partial class CompetitionHistoryManager
{
    public List<int>[]? leagueWinners;
    public bool[]? leagueWonThisSeason;
    public List<int>[]? cupWinners;
    public bool[]? cupWonThisSeason;

    [NotYet("league slots")]
    public int GetNumManageableLeagues() => 0;

    [NotYet("cup slots")]
    public int GetNumManageableCups() => 0;

    [NotYet("empty lists")]
    public void InitialiseLeagueWinners(int manageableLeagues) { }

    [NotYet("empty lists")]
    public void InitialiseCupWinners(int manageableCups) { }

    [NotYet("slot")]
    public int GetLeagueIdx(string leagueID) => -1;

    [NotYet("slot")]
    public int GetCupIdx(string cupID) => -1;

    [NotYet("appends a champion")]
    public void AddLeagueWinner(string leagueID, int clubID, bool currentSeason) { }

    [NotYet("appends a winner")]
    public void AddCupWinner(string cupID, int clubID, bool currentSeason) { }

    [NotYet("appends a champion")]
    public void AddLeagueWinner(Country country, int tier, int clubID, bool currentSeason) { }

    [NotYet("appends a winner")]
    public void AddCupWinner(Country country, int tier, int clubID, bool currentSeason) { }

    [NotYet("past champions")]
    public List<int>? GetLeagueWinners(string leagueID) => null;

    [NotYet("past winners")]
    public List<int>? GetCupWinners(string cupID) => null;

    [NotYet("whether the season's champion stands")]
    public bool LeagueWonThisSeason(string leagueID) => false;

    [NotYet("whether the season's winner stands")]
    public bool CupWonThisSeason(string cupID) => false;

    [NotYet("clears the season's flags")]
    public void StartNewSeason() { }

    [NotYet("the history of a new game")]
    public void SetupHistoryForNewGame() { }

    [NotYet("writes the block")]
    public void Serialize(RecordWriter writer) { }

    [NotYet("reads the block")]
    public void Deserialize(ref RecordReader reader) { }
}
