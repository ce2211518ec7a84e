namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public sealed partial class ClubRecord
    {
        /// <summary>Starts today at the user's club.</summary>
        public void Reset()
        {
            SetFromRecord(new ClubRecord());
            _startDate = Write(DateManager.gameDate);
            _endDate = "";
            _clubID = MyClub?._clubID ?? -1;
            highestAttendanceSeason = highestAttendanceOpponent = recordWinOpponent = recordWinSeason = recordLossOpponent =
                recordLossSeason = leadingScorerAvatar = leadingScorerSeason = mostGoalsScoredSeason = mostPlayedGamesAvatar =
                longestManagerAvatar = recordSigningAvatar = recordSaleAvatar = longestwinningStreakSeason =
                longestUnbeatenStreakSeason = mostSuccessfulManagerAvatar = -1;
        }

        /// <summary>1 for a win, 0 for a draw; anything else is a defeat.</summary>
        public void AddResult(int result, bool leagueGame, int goalsFor, int goalsAgainst)
        {
            _played++;
            _goalsFor += goalsFor;
            _goalsAgainst += goalsAgainst;
            if (leagueGame) _leaguePlayed++;
            if (result == 1) _won++;
            else if (result == 0) _drawn++;
            else _lost++;
            if (leagueGame) _points += result switch { 1 => 3, 0 => 1, _ => 0 };
        }

        /// <summary>In the league; no cup gives points.</summary>
        public float GetPointsAGame() => _leaguePlayed == 0 ? 0 : _points / (float)_leaguePlayed;

        /// <summary>Takes everything over but the last day.</summary>
        public void SetFromRecord(ClubRecord oldRecord)
        {
            var end = _endDate;
            this.Deserialize(oldRecord.Serialize());
            (transfersInValue, transfersOutValue) = (oldRecord.transfersInValue, oldRecord.transfersOutValue); // a record may hold less
            _endDate = end;
        }

        /// <summary>Adds a spell up to a career.</summary>
        public void AddToRecord(ClubRecord oldRecord)
        {
            _played += oldRecord._played;
            _won += oldRecord._won;
            _drawn += oldRecord._drawn;
            _lost += oldRecord._lost;
            _goalsFor += oldRecord._goalsFor;
            _goalsAgainst += oldRecord._goalsAgainst;
            _leaguePlayed += oldRecord._leaguePlayed;
            _points += oldRecord._points;
            leagueTitles += oldRecord.leagueTitles;
            cupWins += oldRecord.cupWins;
            promotions += oldRecord.promotions;
            relegations += oldRecord.relegations;
            transfersInValue += oldRecord.transfersInValue;
            transfersOutValue += oldRecord.transfersOutValue;
        }
    }
}
