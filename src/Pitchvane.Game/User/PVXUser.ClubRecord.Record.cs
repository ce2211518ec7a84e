namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public sealed partial class ClubRecord : IRecord
    {
        public void PassFields(RecordPass pass)
        {
            pass.Int32(ref _played);
            pass.Int32(ref _won);
            pass.Int32(ref _drawn);
            pass.Int32(ref _lost);
            pass.Int32(ref _goalsFor);
            pass.Int32(ref _goalsAgainst);
            pass.Int32(ref _leaguePlayed);
            pass.Int32(ref _points);
            pass.Int32(ref _clubID);
            pass.Text(ref _startDate);
            pass.Text(ref _endDate);
            pass.Int32(ref leagueTitles);
            pass.Int32(ref cupWins);
            pass.Int32(ref promotions);
            pass.Int32(ref relegations);
            pass.Sum(ref transfersInValue);
            pass.Sum(ref transfersOutValue);
            pass.Int32(ref highestAttendanceAmount);
            pass.Int32(ref highestAttendanceSeason);
            pass.Int32(ref highestAttendanceOpponent);
            pass.Int32(ref recordWinOpponent);
            pass.Int32(ref recordWinHomeScore);
            pass.Int32(ref recordWinAwayScore);
            pass.Int32(ref recordWinSeason);
            pass.Int32(ref recordLossOpponent);
            pass.Int32(ref recordLossHomeScore);
            pass.Int32(ref recordLossAwayScore);
            pass.Int32(ref recordLossSeason);
            pass.Int32(ref leadingScorerAvatar);
            pass.Text(ref leadingScorerName);
            pass.Int32(ref leadingScorerGoals);
            pass.Int32(ref leadingScorerSeason);
            pass.Int32(ref mostGoalsScoredAmount);
            pass.Int32(ref mostGoalsScoredSeason);
            pass.Int32(ref leastGoalsConceededAmount);
            pass.Int32(ref leastGoalsConceededSeason);
            pass.Int32(ref mostPlayedGamesAvatar);
            pass.Text(ref mostPlayedGamesName);
            pass.Int32(ref mostPlayedGamesAmount);
            pass.Int32(ref longestManagerAvatar);
            pass.Text(ref longestManagerName);
            pass.Int32(ref longestManagerGames);
            pass.Int32(ref recordSigningAvatar);
            pass.Text(ref recordSigningName);
            pass.Int32(ref recordSigningFee);
            pass.Int32(ref recordSaleAvatar);
            pass.Text(ref recordSaleName);
            pass.Int32(ref recordSaleFee);
            pass.Int32(ref longestwinningStreak);
            pass.Int32(ref longestwinningStreakSeason);
            pass.Int32(ref longestUnbeatenStreak);
            pass.Int32(ref longestUnbeatenStreakSeason);
            pass.Int32(ref mostSuccessfulManagerAvatar);
            pass.Text(ref mostSuccessfulManagerName);
            pass.Float(ref mostSuccessfulManagerPtsPerGame);
        }
    }
}
