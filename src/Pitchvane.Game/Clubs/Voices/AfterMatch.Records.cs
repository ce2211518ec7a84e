using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>Two books are kept: of the user's time at this club, and of his manager's.</summary>
internal sealed partial class AfterMatch
{
    private static ClubRecord[] Books => [.. new[] { User._currentClubRecords, User._currentManagerRecords }.OfType<ClubRecord>()];

    /// <summary>Who has scored and played most, once the players' own figures know of the match.</summary>
    public static void KeepPlayers(Club club)
    {
        foreach (var book in Books)
            foreach (var player in club._squadController._allPlayers) KeepPlayer(book, player);
    }

    private void KeepRecords()
    {
        foreach (var book in Books)
        {
            if (IsWon) KeepBiggestWin(book);
            if (IsLost) KeepWorstDefeat(book);
        }
    }

    private void KeepBiggestWin(ClubRecord book)
    {
        if (match.Margin <= Math.Abs(book.recordWinHomeScore - book.recordWinAwayScore)) return;
        (book.recordWinOpponent, book.recordWinHomeScore, book.recordWinAwayScore) = (opponent._clubID, match.HomeGoals, match.AwayGoals);
        book.recordWinSeason = Today.Year;
    }

    private void KeepWorstDefeat(ClubRecord book)
    {
        if (match.Margin <= Math.Abs(book.recordLossHomeScore - book.recordLossAwayScore)) return;
        (book.recordLossOpponent, book.recordLossHomeScore, book.recordLossAwayScore) =
            (opponent._clubID, match.HomeGoals, match.AwayGoals);
        book.recordLossSeason = Today.Year;
    }

    private static void KeepPlayer(ClubRecord book, Player player)
    {
        if (player._seasonStats._leagueGoals > book.leadingScorerGoals)
        {
            (book.leadingScorerGoals, book.leadingScorerAvatar, book.leadingScorerName) =
                (player._seasonStats._leagueGoals, player._avatarID, player._playerName);
            book.leadingScorerSeason = DateManager.GetEndOfSeasonDate().Year;
        }
        // Of somebody borrowed, the sum is what he has played for his own club.
        var matches = player.IsOnLoan() ? Math.Min(player._seasonStats._matchesPlayed, book._played) : player._totalMatchesPlayedForClub;
        if (matches > book.mostPlayedGamesAmount)
            (book.mostPlayedGamesAmount, book.mostPlayedGamesAvatar, book.mostPlayedGamesName) =
                (matches, player._avatarID, player._playerName);
    }

    private static void KeepWinningRun(int wins)
    {
        foreach (var book in Books)
            if (CountOwn(wins, book) is var own && own > book.longestwinningStreak)
                (book.longestwinningStreak, book.longestwinningStreakSeason) = (own, Today.Year);
    }

    private static void KeepUnbeatenRun(int matches)
    {
        foreach (var book in Books)
            if (CountOwn(matches, book) is var own && own > book.longestUnbeatenStreak)
                (book.longestUnbeatenStreak, book.longestUnbeatenStreakSeason) = (own, Today.Year);
    }

    /// <summary>What the club had won before he came is not his; an empty book doesn't say when that was.</summary>
    private static int CountOwn(int run, ClubRecord? book) => book is { _played: > 0 and var own } ? Math.Min(run, own) : run;
}
