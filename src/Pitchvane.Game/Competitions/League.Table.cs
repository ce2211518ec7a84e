namespace Pitchvane.Game;

public sealed partial class League
{
    /// <summary>Puts the clubs in table order. Clubs level in everything keep their places.</summary>
    public void Sort()
    {
        for (var i = 1; i < _teams.Count; i++)
        {
            var club = _teams[i];
            var place = i;
            for (; place > 0 && IsAbove(club, _teams[place - 1]); place--) _teams[place] = _teams[place - 1];
            _teams[place] = club;
        }
    }

    /// <summary>Puts the clubs in table order and tells each its rank.</summary>
    public void SetClubRanks()
    {
        Sort();
        for (var i = 0; i < _teams.Count; i++) _teams[i]._leagueRank = (sbyte)(i + 1);
    }

    /// <summary>Until a match is played everybody is judged by where he finished.</summary>
    public void KeepClubRanks()
    {
        Sort();
        foreach (var club in _teams) club._leagueRank = Math.Max(club._oldRank, (sbyte)1);
    }

    /// <summary>As it was before some of the matches that are in it.</summary>
    public List<Club> GetTableBefore(IEnumerable<Fixture> matches)
    {
        var played = matches.Where(x => x._played).ToList();
        return [.. _teams.OrderByDescending(Before).ThenBy(x => x._clubName, StringComparer.Ordinal)];

        (int Points, int GoalDifference, int Goals) Before(Club club)
        {
            var (points, difference, goals) = (club._leagueInfo.points, club._leagueInfo.goalDiff, club._leagueInfo.goalsFor);
            foreach (var match in played.Where(x => x.Involves(club)))
            {
                var (ours, theirs) = match._homeTeam == club ? (match.HomeGoals, match.AwayGoals) : (match.AwayGoals, match.HomeGoals);
                points -= ours > theirs ? 3 : ours == theirs ? 1 : 0;
                (difference, goals) = (difference - ours + theirs, goals - ours);
            }
            return (points, difference, goals);
        }
    }

    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (fixture._compID != _compID)
        {
            AdvancePlayoff(fixture);
            return;
        }
        fixture._homeTeam!.AddLeagueResult(fixture.HomeGoals, fixture.AwayGoals);
        fixture._awayTeam!.AddLeagueResult(fixture.AwayGoals, fixture.HomeGoals);
        SetClubRanks();
        if (--matchesRemaining != 0) return;
        DeductPendingPoints();
        CheckForLeagueTableHeadlines(fixture);
        FillPlayoffs(fixture._matchDate);
    }

    private static bool IsAbove(Club club, Club other)
    {
        var (a, b) = (club._leagueInfo, other._leagueInfo);
        if (a.points != b.points) return a.points > b.points;
        if (a.goalDiff != b.goalDiff) return a.goalDiff > b.goalDiff;
        if (a.goalsFor != b.goalsFor) return a.goalsFor > b.goalsFor;
        return string.CompareOrdinal(club._clubName, other._clubName) < 0;
    }

    /// <summary>Administration costs 12 points: now, or next season when the club goes down anyway.</summary>
    private void DeductPendingPoints()
    {
        if (DataManager.UserMsgData() is not { PointsDeductionPending: true } story) return;
        if (MyClub is not { } club || club._currentLeague != this) return;
        var kind = TickerTapeEntry.TickerTapePanelType.AdminPointsDeductedNext;
        if (club.IsKeptInLeagues || !club.CheckForRelegation())
        {
            story.PointsDeductionPending = false;
            PointsAdjustments.Add(club, -12);
            SetClubRanks();
            kind = TickerTapeEntry.TickerTapePanelType.AdminPointsDeducted;
        }
        PanelManager.ShowTickerTapeMessage(club, kind, null, "ButtonOkay");
    }
}
