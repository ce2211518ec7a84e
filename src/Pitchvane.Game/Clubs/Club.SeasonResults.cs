namespace Pitchvane.Game;

public sealed partial class Club
{
    public void ResetSeasonStats()
    {
        _seasonStats.played = _seasonStats.won = _seasonStats.drawn = _seasonStats.lost = 0;
        _seasonStats.highestAttendance = _seasonStats.lowestAttendance = 0;
        _seasonStats.goalsScored.Clear();
    }

    /// <summary>The result is -1, 0 or 1 as this club sees it.</summary>
    public void UpdateSeasonStats(int result, int attendance, bool hosting, int goalsScored, string compID)
    {
        _seasonStats.played++;
        if (hosting)
        {
            _seasonStats.highestAttendance = Math.Max(_seasonStats.highestAttendance, attendance);
            if (_seasonStats.lowestAttendance == 0 || attendance < _seasonStats.lowestAttendance)
                _seasonStats.lowestAttendance = attendance;
        }
        if (result < 0) _seasonStats.lost++;
        else if (result == 0) _seasonStats.drawn++;
        else _seasonStats.won++;
        _seasonStats.goalsScored[compID] = (short)(_seasonStats.goalsScored.GetValueOrDefault(compID) + goalsScored);
    }
}
