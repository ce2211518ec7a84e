namespace Pitchvane.Game;

/// <summary>A club's row in a table.</summary>
public sealed class LeagueInfo
{
    public int played;
    public int won;
    public int drawn;
    public int lost;
    public int goalsFor;
    public int goalsAgainst;
    public int goalDiff;
    public int points;
}
