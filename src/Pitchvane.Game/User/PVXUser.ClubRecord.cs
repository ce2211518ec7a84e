namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>One spell at one club: its results and the club's records in that time. -1 stands for nobody or no year.</summary>
    public sealed partial class ClubRecord
    {
        public int _played;
        public int _won;
        public int _drawn;
        public int _lost;
        public int _goalsFor;
        public int _goalsAgainst;
        public int _leaguePlayed;
        public int _points;
        public int _clubID = -1;
        public string _startDate = "";
        public string _endDate = "";
        public int leagueTitles;
        public int cupWins;
        public int promotions;
        public int relegations;
        public long transfersInValue;
        public long transfersOutValue;
        public int highestAttendanceAmount;
        public int highestAttendanceSeason;
        public int highestAttendanceOpponent;
        public int recordWinOpponent;
        public int recordWinHomeScore;
        public int recordWinAwayScore;
        public int recordWinSeason;
        public int recordLossOpponent;
        public int recordLossHomeScore;
        public int recordLossAwayScore;
        public int recordLossSeason;
        public int leadingScorerAvatar;
        public string leadingScorerName = "";
        public int leadingScorerGoals;
        public int leadingScorerSeason;
        public int mostGoalsScoredAmount;
        public int mostGoalsScoredSeason;
        public int leastGoalsConceededAmount;
        public int leastGoalsConceededSeason = -1;
        public int mostPlayedGamesAvatar;
        public string mostPlayedGamesName = "";
        public int mostPlayedGamesAmount;
        public int longestManagerAvatar;
        public string longestManagerName = "";
        public int longestManagerGames;
        public int recordSigningAvatar;
        public string recordSigningName = "";
        public int recordSigningFee;
        public int recordSaleAvatar;
        public string recordSaleName = "";
        public int recordSaleFee;
        public int longestwinningStreak;
        public int longestwinningStreakSeason;
        public int longestUnbeatenStreak;
        public int longestUnbeatenStreakSeason;
        public int mostSuccessfulManagerAvatar;
        public string mostSuccessfulManagerName = "";
        public float mostSuccessfulManagerPtsPerGame;

        /// <summary>False for the time out of work.</summary>
        public bool HasClub => _clubID >= 0;

        /// <param name="change">Whoever holds a record, by name and face, is this one from now on.</param>
        internal void ChangeHolders(Func<(string, int), (string, int)> change)
        {
            (leadingScorerName, leadingScorerAvatar) = change((leadingScorerName, leadingScorerAvatar));
            (mostPlayedGamesName, mostPlayedGamesAvatar) = change((mostPlayedGamesName, mostPlayedGamesAvatar));
            (longestManagerName, longestManagerAvatar) = change((longestManagerName, longestManagerAvatar));
            (recordSigningName, recordSigningAvatar) = change((recordSigningName, recordSigningAvatar));
            (recordSaleName, recordSaleAvatar) = change((recordSaleName, recordSaleAvatar));
            (mostSuccessfulManagerName, mostSuccessfulManagerAvatar) = change((mostSuccessfulManagerName, mostSuccessfulManagerAvatar));
        }
    }
}
