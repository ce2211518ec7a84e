namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A league's manager of the month, -1 for none, and its top scorers.</summary>
    public sealed class MonthlyLeagueAwards : IRecord
    {
        public string competitionId = "";
        public int managerOfTheMonthID;
        public List<TopScorerInfo> topScorerInfo = [];

        public void PassFields(RecordPass pass)
        {
            pass.Text(ref competitionId);
            pass.Int32(ref managerOfTheMonthID);
            pass.Records(topScorerInfo);
        }
    }

    /// <summary>The season's goals so far: in the league, and in all.</summary>
    public sealed class TopScorerInfo : IRecord
    {
        public int playerID, _leagueGoals, totalGoals;

        public void PassFields(RecordPass pass)
        {
            pass.Int32(ref playerID);
            pass.Int32(ref _leagueGoals);
            pass.Int32(ref totalGoals);
        }
    }
}

public sealed class TrophiesWon : IRecord
{
    public string competitionID = "";
    public int year;

    public void PassFields(RecordPass pass)
    {
        pass.Text(ref competitionID);
        pass.Int32(ref year);
    }
}
