namespace Pitchvane.Game;

public sealed partial class MatchEngine
{
    /// <summary>Marks the fixture played and tells everybody, in the order in which they build on each other.</summary>
    private void MatchEnded(bool skipChecks)
    {
        var fixture = _activeFixture;
        var home = fixture._homeTeam!;
        var away = fixture._awayTeam!;
        var userSide = UserSide;
        friendly = fixture._fixtureType == FixtureType.Friendly;
        u23Match = fixture._fixtureType == FixtureType.U23;
        fixture._played = true;
        _matchActive = false;
        MatchEnded_Event?.Invoke();
        winner = fixture.GetWinner();
        if (_liveMatch && IsCompetitive && winner is not null && winner == MyClub && ForcedLoss.IsDue) ForcedLoss.Lift();
        attendance = fixture.GetAttendance(true);
        EndOfMatch_Event?.Invoke();

        if (IsCompetitive)
        {
            home.UpdateSeasonStats(GetResult(home), attendance, !fixture.IsOnNeutralGround, HomeGoals, fixture._compID!);
            away.UpdateSeasonStats(GetResult(away), attendance, false, AwayGoals, fixture._compID!);
        }
        fixture.SetMatchStats(_teams[0]._stats, _teams[1]._stats);
        if (IsCompetitive) ReportResult(userSide, skipChecks);
        if (userSide >= 0 && !u23Match) ClubOf(userSide).CheckForNextFixtureMessages();

        var isLeague = fixture._fixtureType == FixtureType.League;
        var star = fixture.GetStarPlayer();
        home._squadController.PostMatchUpdate(friendly, u23Match, isLeague, GetMatchTime(), star, fixture.AwayGoals);
        away._squadController.PostMatchUpdate(friendly, u23Match, isLeague, GetMatchTime(), star, fixture.HomeGoals);
        if (IsCompetitive && userSide >= 0) AfterMatch.KeepPlayers(ClubOf(userSide));
        if (_liveMatch && u23Match && userSide >= 0) ClubOf(userSide).SendU23Report(fixture);
    }

    private void ReportResult(int userSide, bool skipChecks)
    {
        var fixture = _activeFixture;
        for (var team = 0; team < 2; team++)
        {
            if (team == userSide) MoraleManager.UpdateMoralePostMatch(fixture);
            else MoraleManager.UpdateAIMoralePostMatch(ClubOf(team), fixture);
        }
        if (userSide >= 0) RecordUserResult(GetResult(ClubOf(userSide)), userSide);
        CompetitionManager.ReportMatchResult(fixture, skipChecks);
        if (userSide >= 0)
            ClubOf(userSide).CheckForPostMatchMessages(GetResult(ClubOf(userSide)), _playerMeddlingCost);
    }

    private void RecordUserResult(int result, int userSide)
    {
        (goalsFor, goalsAgainst) = userSide == 0
            ? (_activeFixture.HomeGoals, _activeFixture.AwayGoals)
            : (_activeFixture.AwayGoals, _activeFixture.HomeGoals);
        if (DataManager.CurrentUser is not { } user) return;
        user.AddResultToRecords(result, _activeFixture._fixtureType == FixtureType.League, goalsFor, goalsAgainst);
        user.AdjustReputation(result switch { 1 => 0.015f, -1 => -0.015f, _ => 0.001f }, true);
    }

    private int GetResult(Club club) => winner is null ? 0 : winner == club ? 1 : -1;
}
