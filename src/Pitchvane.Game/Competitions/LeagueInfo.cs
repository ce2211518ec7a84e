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

    public void Clear() => played = won = drawn = lost = goalsFor = goalsAgainst = goalDiff = points = 0;

    public void AddResult(int scored, int conceded)
    {
        played++;
        goalsFor += scored;
        goalsAgainst += conceded;
        goalDiff = goalsFor - goalsAgainst;
        if (scored > conceded)
        {
            won++;
            points += 3;
        }
        else if (scored == conceded)
        {
            drawn++;
            points++;
        }
        else
        {
            lost++;
        }
    }
}
