namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A league's manager of the month, -1 for none, and its top scorers.</summary>
    public sealed record MonthlyLeagueAwards(string competitionId, int managerOfTheMonthID, List<TopScorerInfo> topScorerInfo)
    {
        internal const int SmallestSize = 8;

        public void Serialize(RecordWriter writer)
        {
            writer.Text(competitionId);
            writer.Int32(managerOfTheMonthID);
            writer.Int16((short)topScorerInfo.Count);
            foreach (var scorer in topScorerInfo) scorer.Serialize(writer);
        }

        public static MonthlyLeagueAwards Deserialize(ref RecordReader reader)
        {
            var awards = new MonthlyLeagueAwards(reader.Text(), reader.Int32(), []);
            for (var left = reader.Count(reader.Int16(), TopScorerInfo.recordSize); left > 0; left--)
                awards.topScorerInfo.Add(TopScorerInfo.Deserialize(ref reader));
            return awards;
        }
    }

    /// <summary>The season's goals so far: in the league, and in all.</summary>
    public sealed record TopScorerInfo(int playerID, int _leagueGoals, int totalGoals)
    {
        internal const int recordSize = 12;

        public void Serialize(RecordWriter writer)
        {
            writer.Int32(playerID);
            writer.Int32(_leagueGoals);
            writer.Int32(totalGoals);
        }

        public static TopScorerInfo Deserialize(ref RecordReader reader) => new(reader.Int32(), reader.Int32(), reader.Int32());
    }
}

public sealed record TrophiesWon(string competitionID, int year);
