using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Match;

/// <summary>Two sides that are alike, and matches between them that a test can steer tick by tick.</summary>
internal sealed class MatchWorld : IDisposable
{
    public static readonly string CupID = CompetitionManager.GetCountryWinnersCupID(Country.England)!;

    private readonly OwnFolder folder = new();
    private readonly SquadWorld world = new();

    public MatchWorld(bool userPlays = false, PVXUser.UserRole role = PVXUser.UserRole.Manager)
    {
        Home = SquadWorld.AddClub(1);
        Away = SquadWorld.AddClub(2);
        foreach (var club in (Club[])[Home, Away])
        {
            SquadWorld.FillSquad(club);
            foreach (var player in club._squadController._allPlayers) player._aggression = 90;
            club.GetStaffMember(StaffType.Manager)!._preferredPlaystyle = (sbyte)PlayStyle.Direct;
            club._staffController._allStaff[(int)StaffType.AssistantManager1] = new Staff { _name = "A.Assistant", _currentClub = club };
        }
        DataManager.CurrentUser!.userRole = role;
        for (var tactic = DiarySession.attackingSetPlays; tactic <= DiarySession.playingForwardEarly; tactic++)
            Club.SetAITacticsAndTacticalEffectiveness(tactic, 1);
        SquadWorld.Start(userPlays ? Home : null);
    }

    public Club Home { get; }

    public Club Away { get; }

    /// <summary>A friendly, or a cup match that needs a winner.</summary>
    public Fixture NewFixture(bool isCup = true)
    {
        var fixture = new Fixture
        {
            _compID = isCup ? CupID : "F",
            _fixtureType = isCup ? FixtureType.WinnersCup : FixtureType.Friendly,
            _matchDate = DateManager.gameDate,
        };
        fixture.SetClubs(Home, Away);
        return fixture;
    }

    /// <summary>A match to watch, kicked off.</summary>
    public MatchEngine Begin(Fixture? fixture = null)
    {
        foreach (var club in (Club[])[Home, Away]) club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
        var engine = new MatchEngine();
        engine.PrepFixture(fixture ?? NewFixture());
        engine.SetSpeed(MatchSpeed.Normal);
        engine.StartMatch();
        return engine;
    }

    public static void Frame(MatchEngine engine, float seconds = 1) => ((Component)engine).Frame(seconds);

    public static void Simulate(Fixture fixture, MatchEngine? engine = null, bool forceLoss = false) =>
        (engine ?? new MatchEngine()).QuickSimFixture(fixture, forceLoss, forceDebugSkip: false);

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }
}
