using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>What a record is about, in the order in which they hang.</summary>
public enum RecordType
{
    HighestAttendance, RecordWin, RecordLoss, LeadingScorer, HighestGoalsScored, LowestGoalsConceded, HighestAppearances,
    LongestServingManager, RecordSigning, RecordSale, RecordWinningStreak, RecordUnbeatenStreak, MostSuccessfulManager,
}

/// <summary>The best of all the user's spells, and their sums.</summary>
public static class CareerRecords
{
    public static ClubRecord GetTotal(PVXUser user)
    {
        var total = new ClubRecord();
        if (user._currentClubRecords is { } current) total.SetFromRecord(current);
        foreach (var spell in user._playerClubRecords) total.AddToRecord(spell);
        return total;
    }

    /// <summary>Who did it first keeps it until somebody does better.</summary>
    public static ClubRecord? GetHistoryRecord(PVXUser user, RecordType type)
    {
        ClubRecord? best = null;
        var current = user._currentClubRecords is { _clubID: >= 0 } now ? now : null;
        foreach (var spell in user._playerClubRecords.Append(current).OfType<ClubRecord>())
            if (GetKey(spell, type) is { } key && (best is null || key > GetKey(best, type))) best = spell;
        if (type != RecordType.MostSuccessfulManager || user._currentManagerRecords is not { _leaguePlayed: > 0 } manager) return best;
        return manager.GetPointsAGame() > (best?.mostSuccessfulManagerPtsPerGame ?? 0) ? manager : best;
    }

    /// <summary>The more the better; null for a spell that holds no such record.</summary>
    private static float? GetKey(ClubRecord spell, RecordType type)
    {
        float key = type switch
        {
            RecordType.HighestAttendance => spell.highestAttendanceAmount,
            RecordType.RecordWin => Math.Abs(spell.recordWinHomeScore - spell.recordWinAwayScore),
            RecordType.RecordLoss => Math.Abs(spell.recordLossHomeScore - spell.recordLossAwayScore),
            RecordType.LeadingScorer => spell.leadingScorerGoals,
            RecordType.HighestGoalsScored => spell.mostGoalsScoredAmount,
            RecordType.LowestGoalsConceded => -spell.leastGoalsConceededAmount,
            RecordType.HighestAppearances => spell.mostPlayedGamesAmount,
            RecordType.LongestServingManager => spell.longestManagerGames,
            RecordType.RecordSigning => spell.recordSigningFee,
            RecordType.RecordSale => spell.recordSaleFee,
            RecordType.RecordWinningStreak => spell.longestwinningStreak,
            RecordType.RecordUnbeatenStreak => spell.longestUnbeatenStreak,
            _ => spell.mostSuccessfulManagerPtsPerGame,
        };
        return (type == RecordType.LowestGoalsConceded ? spell.leastGoalsConceededSeason >= 0 : key > 0) ? key : null;
    }
}
