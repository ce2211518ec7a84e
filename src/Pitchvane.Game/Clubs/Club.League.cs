namespace Pitchvane.Game;

/// <summary>The club's line in its league table.</summary>
public sealed partial class Club
{
    /// <summary>A league result has changed some club's row.</summary>
    public static event Action? LeagueInfoUpdated;

    public void ClearLeagueInfo() => _leagueInfo.Clear();

    /// <summary>Points by decree; they are remembered, since no result explains them after a load.</summary>
    public void SetPoints(int points) => PointsAdjustments.Add(this, points - _leagueInfo.points);

    public void SetCurrentLeague(League? league)
    {
        _currentLeague = league;
        ResetJobDifficulty();
    }

    public void SetLastSeasonRank() => _lastSeasonRank = _leagueRank;

    /// <summary>Places above the one that the board expects.</summary>
    public int GetLeadOverExpectation() => _expectedRank - _leagueRank;

    /// <summary>Where the league would end if the better squads won, and equal ones met in the middle of their places.</summary>
    public int GetPlaceOfSquad()
    {
        if (_currentLeague is not { _teams: var teams }) return 1;
        var rating = GetClubRating();
        return 1 + teams.Count(x => x.GetClubRating() > rating) + teams.Count(x => x != this && x.GetClubRating() == rating) / 2;
    }

    /// <summary>Below 0 the club does better than its board expects.</summary>
    public int GetRankDifference() => _leagueRank - GetExpectedFinishLowerBound();

    /// <summary>Far below what was agreed; or a little, and near the places that go down.</summary>
    public bool IsInTrouble => GetRankDifference() switch
    {
        <= 0 => false,
        > evenPlaces => true,
        _ => _currentLeague is { } league && _leagueRank > league.GetTeamCount() - league.GetRelegationCount(true) - 2,
    };

    /// <summary>A club below the leagues that are played.</summary>
    public bool IsDummy() => _tier > CompetitionManager.GetLeagueCountForCountry(_countryID);

    public void AddLeagueResult(int goalsFor, int goalsAgainst)
    {
        _leagueInfo.AddResult(goalsFor, goalsAgainst);
        LeagueInfoUpdated?.Invoke();
        if (IsMyClub && IsTargetOutOfReach()
            && GetStaffMember(StaffType.Manager) is { } manager && GetClubRating() < manager.GetRating() - 2)
            PanelManager.ShowTickerTapeMessage(manager, TickerTapeEntry.TickerTapePanelType.ManagerTargetsToHard,
                "ButtonOkay", "ViewExpectations", 1);
    }

    public bool CheckForPromotion() => _currentLeague is { } league && (_leagueRank <= league._automaticPromotion
        || league.PromotionPlayoffWinner() == this || league.HasWonThreeClubPlayoff(this));

    public bool CheckForRelegation() =>
        CompetitionManager.GetLeague(_countryID, _tier) is { } league
        && (_leagueRank > league.GetTeamCount() - league.GetRelegationCount(true)
            || (league.RelegationPlayoffLoser() == this && !IsKeptInLeagues) || league.HasLostThreeClubPlayoff(this));

    /// <summary>The league's last day says more than its match: whoever goes up mourns no point, whoever goes down cheers none.</summary>
    /// <param name="result">1 won, 0 drawn, -1 lost.</param>
    public bool IsOutweighed(int result) => _currentLeague?.AllPlayed() == true
        && (result <= 0 && (HasWonLeague() || CheckForPromotion()) || result >= 0 && CheckForRelegation() && !IsKeptInLeagues);

    /// <summary>A founder's and an owner's club cannot leave the leagues: those just above it lose points instead.</summary>
    public bool IsKeptInLeagues => CompetitionManager.IsInBottomTier(this) && IsMyClub
        && (IsCustomClub() || DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman });

    /// <summary>No match can save it any more, and nobody needs to be hired for what is left.</summary>
    public bool IsOutOfLeagues => _currentLeague is { } league && _leagueInfo.played > 0
        && FixtureManager.GetNextFixtureForClubInCompetition(this, league._compID) is null && IsDroppedFromLeagues;

    /// <summary>At half-time of the season a director or chairman hears that the target stands seven points away.</summary>
    private bool IsTargetOutOfReach()
    {
        if (_currentLeague is not { _teams: var table } || DataManager.CurrentUser is not { InBoardroom: true })
            return false;
        var target = GetExpectedFinishLowerBound();
        return _leagueInfo.played == table.Count / 2 && _leagueRank > target + 3
            && table[target - 1]._leagueInfo.points >= _leagueInfo.points + 7;
    }
}
