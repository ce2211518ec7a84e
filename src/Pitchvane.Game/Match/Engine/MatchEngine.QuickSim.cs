using System.Runtime.CompilerServices;
using static Pitchvane.Game.SquadController;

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

    /// <summary>Whoever is missing is hired, and the gates open.</summary>
    public void PrepareQuickSim(Fixture fixture, bool forceLoss, bool forceDebugSkip)
    {
        _activeFixture = fixture;
        foreach (var club in (ReadOnlySpan<Club>)[fixture._homeTeam!, fixture._awayTeam!])
        {
            club._squadController.FillUp();
            if (IsCompetitive) club._financeController.AddFixtureRevenue(fixture);
        }
        ResetMatchData();
        _forceLoss = forceLoss;
        isMadeUp = forceDebugSkip || IsDomesticMatchAbroad();
        luck.Seed(Rng.Next(0, int.MaxValue));
    }

    /// <summary>Touches nothing but the two clubs and the fixture, whatever else is played meanwhile.</summary>
    public void PlayQuickSim()
    {
        using var _ = Rng.Use(luck);
        PickSides();
        if (isMadeUp)
        {
            MakeUpResult();
            return;
        }
        subCount = GetSubstitutionAllowance();
        _isNeutral = _activeFixture.IsOnNeutralGround;
        DrawAhead();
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

    private void PickSides()
    {
        GetSelectionPolicy(_activeFixture, out var home, out var away);
        PickSide(0, home);
        PickSide(1, away);
        StartStatistics();
    }

    private void PickSide(int team, SelectionPreference preference)
    {
        var squad = ClubOf(team)._squadController;
        squad._matchSquad.ForgetGamePlan();
        squad.SelectSquad(preference, resetPrefs: true);
        squad.StoreMatchLineup();
        _teams[team] = squad._matchSquad;
    }

    private bool IsDomesticMatchAbroad() => _activeFixture._fixtureType is FixtureType.DomCup or FixtureType.League
        && MyClub is { } club && _activeFixture._homeTeam!._countryID != club._countryID;

    [MethodImpl(hot)]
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
        CountShot(scorer, onTarget: true);
        GoalScored(scorer, ShotType.Penalty);
    }
}
