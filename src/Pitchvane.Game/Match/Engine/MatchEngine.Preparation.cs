using static Pitchvane.Game.SquadController;

namespace Pitchvane.Game;

/// <summary>What a match needs before its first tick.</summary>
public sealed partial class MatchEngine
{
    private const int usualSubstitutions = 5, substitutionsInFriendlies = 7;

    /// <summary>Makes a new engine ready for a match that the user watches.</summary>
    public void PrepFixture(Fixture fixture)
    {
        _liveMatch = true;
        _activeFixture = fixture;
        var home = fixture._homeTeam!._squadController;
        var away = fixture._awayTeam!._squadController;
        subCount = GetSubstitutionAllowance();
        if (fixture._fixtureType == FixtureType.U23)
        {
            UseU23Sides(home.GetU23MatchDaySquad(false, null), away.GetU23MatchDaySquad(false, null));
            Club.ShowDebugInfoU23(_teams[0], _teams[1]);
        }
        else
        {
            SetSides(home._matchSquad, away._matchSquad);
            home.StoreMatchLineup();
            away.StoreMatchLineup();
        }
        StartStatistics();
        ReadSides();
        UpdateGamePlans(0);
        UpdateGamePlans(1);
        DrawAhead();
        KickOff(0);
        _tickDelay = _realMatchLength / scheduledLength;
        _activeCounter = 0;
        _isNeutral = fixture.IsOnNeutralGround;
        fixture._homeTeam._financeController.AddFixtureRevenue(fixture);
        fixture._awayTeam._financeController.AddFixtureRevenue(fixture);
        _playerMeddlingCost = 0;
        if (IsUsersToManage(0) || IsUsersToManage(1)) managerMatchAdviceManager = new ManagerMatchAdviceManager(this, fixture);
        _matchPrepped = true;
    }

    /// <summary>How the two managers pick their men for a match of this kind.</summary>
    public static void GetSelectionPolicy(Fixture fixture, out SelectionPreference home, out SelectionPreference away)
    {
        home = GetUsersWish(fixture._homeTeam!) ?? GetPreference(fixture, fixture._homeTeam!);
        away = GetUsersWish(fixture._awayTeam!) ?? GetPreference(fixture, fixture._awayTeam!);
    }

    /// <summary>He has told his manager how to pick the team.</summary>
    private static SelectionPreference? GetUsersWish(Club club) =>
        club == MyClub && DataManager.UserMsgData() is { OverrideSelectionPref: not SelectionPreference.None and var wish } ? wish : null;

    private static SelectionPreference GetPreference(Fixture fixture, Club club) => fixture._fixtureType switch
    {
        FixtureType.Friendly => SelectionPreference.RaiseSharpness,
        FixtureType.Euro or FixtureType.Champs or FixtureType.Copa or FixtureType.SuperCup => SelectionPreference.Default,
        FixtureType.DomCup when CompetitionManager.GetCompetition(fixture._compID)._tier == 1 && club.GetTier(true) == 1
            && club._lastSeasonRank <= 6 => SelectionPreference.RestPlayers,
        _ => club.GetDefaultSelectionPrefence(),
    };

    /// <summary>An engine that has played before begins anew.</summary>
    private void ResetMatchData()
    {
        _hGoals = _aGoals = 0;
        _teamOnBall = 0;
        Array.Fill(spirit, 1);
        Inspired = null;
        _currentPlayer = _lastPlayer = null;
        _activeCounter = _foulsInHalf = 0;
        _inInjuryTime = _isShootOut = _forceLoss = false;
        _freekickGiven = _penaltyGiven = _cornerGiven = _reboundShot = false;
        _stateIndex = 1;
        _kickoff = -1;
        MatchDur = scheduledLength;
        _halfTime = halfLength;
    }

    private int GetSubstitutionAllowance() =>
        _activeFixture._fixtureType == FixtureType.Friendly ? substitutionsInFriendlies : usualSubstitutions;

    /// <summary>The moments that are looked out for instead of being drawn at every step.</summary>
    private void DrawAhead()
    {
        DrawNextDanger();
        var isFriendly = _activeFixture._fixtureType == FixtureType.Friendly;
        for (var team = 0; team < 2; team++) _nextSubFrame[team] = isFriendly ? Rng.Next(451, 550) : Rng.Next(550, 850);
    }

    /// <summary>After any change of players, formation or tactics.</summary>
    private void ReadSides()
    {
        for (var team = 0; team < 2; team++) sides[team].Read(_teams[team]);
    }

    private void SetSides(MatchSquad home, MatchSquad away)
    {
        _teams[0] = home;
        _teams[1] = away;
    }

    private void UseU23Sides(MatchSquad home, MatchSquad away)
    {
        SetSides(home, away);
        _activeFixture._homeTeam!._squadController.StoreU23MatchLineup(home);
        _activeFixture._awayTeam!._squadController.StoreU23MatchLineup(away);
    }

    private void StartStatistics()
    {
        foreach (var team in _teams)
        {
            team._stats.Clear();
            foreach (var player in team._activePlayers) player?.NewMatchRating();
        }
    }
}
