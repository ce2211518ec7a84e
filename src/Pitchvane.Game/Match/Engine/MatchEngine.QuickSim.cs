namespace Pitchvane.Game;

/// <summary>Matches that nobody watches, each played to its end in one call.</summary>
public sealed partial class MatchEngine
{
    /// <summary>Chance in this match only: several are played at the same time.</summary>
    private readonly RandomSource luck = new(0);

    private bool isMadeUp;

    /// <summary>
    /// Plays a fixture and reports it; false when its result was only made up, as that of most domestic matches abroad.
    /// </summary>
    public bool QuickSimFixture(Fixture fixture, bool forceLoss, bool forceDebugSkip)
    {
        PrepareQuickSim(fixture, forceLoss, forceDebugSkip);
        PlayQuickSim();
        return ReportQuickSim();
    }

    /// <summary>Both managers pick their men, and the gates open.</summary>
    public void PrepareQuickSim(Fixture fixture, bool forceLoss, bool forceDebugSkip)
    {
        _activeFixture = fixture;
        var home = fixture._homeTeam!;
        var away = fixture._awayTeam!;
        home._squadController._matchSquad.ForgetGamePlan();
        away._squadController._matchSquad.ForgetGamePlan();
        GetSelectionPolicy(fixture, out var homePreference, out var awayPreference);
        home._squadController.AutoSelectSquad(homePreference);
        away._squadController.AutoSelectSquad(awayPreference);
        home._squadController.StoreMatchLineup();
        away._squadController.StoreMatchLineup();
        SetSides(home._squadController._matchSquad, away._squadController._matchSquad);
        StartStatistics();
        ResetMatchData();
        subCount = GetSubstitutionAllowance();
        DrawAhead();
        _forceLoss = forceLoss;
        _isNeutral = CompetitionManager.GetRevenueType(fixture) == 2;
        if (IsCompetitive)
        {
            home._financeController.AddFixtureRevenue(fixture);
            away._financeController.AddFixtureRevenue(fixture);
        }
        isMadeUp = forceDebugSkip || IsDomesticMatchAbroad();
        if (!isMadeUp) luck.Seed(Rng.Next(0, int.MaxValue));
    }

    /// <summary>Touches nothing but the two sides and the fixture, whatever else is played meanwhile.</summary>
    public void PlayQuickSim()
    {
        if (isMadeUp) return;
        using var _ = Rng.Use(luck);
        ReadSides();
        KickOff(0);
        if (_forceLoss) ConcedeAtOnce();
        PlayTicks(MatchDur);
        if (!CompetitionManager.GoToExtraTime(_activeFixture)) return;
        for (var i = 0; i < ExtraTimeDur; i++) MatchUpdate();
        _matchTicks += (short)ExtraTimeDur;
        StoreScore();
        if (CompetitionManager.GoToExtraTime(_activeFixture)) QuickShootout();
    }

    /// <summary>As <see cref="QuickSimFixture"/> answers.</summary>
    public bool ReportQuickSim()
    {
        if (isMadeUp) MakeUpResult();
        MatchEnded(skipChecks: isMadeUp);
        return !isMadeUp;
    }

    /// <summary>Two under-23 sides that were built for this match.</summary>
    public bool QuickSimU23Fixture(Fixture fixture, MatchSquad homeTeam, MatchSquad awayTeam)
    {
        _activeFixture = fixture;
        UseU23Sides(homeTeam, awayTeam);
        StartStatistics();
        ResetMatchData();
        subCount = substitutionsInFriendlies;
        DrawAhead();
        _isNeutral = true;
        ReadSides();
        KickOff(0);
        PlayTicks(MatchDur);
        MatchEnded(false);
        return true;
    }

    private bool IsDomesticMatchAbroad() => _activeFixture._fixtureType is FixtureType.DomCup or FixtureType.League
        && MyClub is { } club && _activeFixture._homeTeam!._countryID != club._countryID;

    private void PlayTicks(int count)
    {
        for (var tick = 0; tick < count; tick++)
        {
            _matchTicks = (short)tick;
            MatchUpdate();
        }
        _matchTicks = (short)count;
        StoreScore();
    }

    /// <summary>The other side leads from the start, and the user's side will not score.</summary>
    private void ConcedeAtOnce()
    {
        var opponent = 1 - UserSide;
        if (opponent > 1 || _teams[opponent]._activePlayers[MatchSquad.Slots - 1] is not { } scorer) return;
        _teamOnBall = opponent;
        GoalScored(scorer, ShotType.Penalty);
    }
}
