using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;

namespace Pitchvane.Tests.Match;

/// <summary>The way through the breaks of a match and past the press, as a player goes it.</summary>
public sealed class BreakScreenTests : IDisposable
{
    private readonly HeadlessHost host;
    private readonly ActiveMatch_Panel match = new();
    private readonly MatchChangesPanel changes = new();
    private readonly HalfTimePanel halfTime = new();
    private readonly ManagerHalfTimeTeamTalk talk = new();
    private readonly MatchDayPrePressConference before = new();
    private readonly PMPressConference_Panel after = new();
    private MatchWorld? world;
    private Fixture fixture = null!;

    public BreakScreenTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost();
    }

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        world?.Dispose();
    }

    [Fact]
    public void Who_manages_leaves_the_dressing_room_through_his_talk()
    {
        Begin(PVXUser.UserRole.Manager);
        WatchUntil(halfTime);
        Assert.Null(Find<Button>(x => x.Caption == "UI_SecondHalf"));
        var engine = match.GetEngine()!;
        foreach (var player in engine.GetTeam(0)._activePlayers) player!._fitness = 50;
        Say(1);
        Assert.True(talk.IsActive);
        Say(0);
        Say(1);
        Assert.False(changes.IsActive);
        Say(2);
        Assert.True(changes.IsActive);
        Assert.Equal((DiarySession.attackingCrosses, DiarySession.defendingWideAreas),
            (engine.halfTimeTeamTalkAttackingBoost, engine.halfTimeTeamTalkDefendingBoost));
        Assert.All(engine.GetTeam(0)._activePlayers, x => Assert.InRange(x!._fitness, 52, 60));
        var tick = engine._matchTicks;
        Press("UI_BackToMatch");
        host.Tick(1);
        Assert.True(engine._matchTicks > tick);
    }

    /// <summary>His men rest as those of others do, and nobody finds himself in the dressing room after the last whistle.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_manages_can_leave_the_second_half_to_his_assistant(bool hasBegunToSpeak)
    {
        Begin(PVXUser.UserRole.Manager);
        WatchUntil(halfTime);
        var engine = match.GetEngine()!;
        var men = engine._teams.SelectMany(x => x._activePlayers).OfType<Player>().ToList();
        foreach (var player in men) player._fitness = 50;
        var leastRested = 0f;
        engine.SkipMatch_Event += () => leastRested = men.Min(x => x._fitness);
        if (hasBegunToSpeak) host.Click(Answers()[1]);
        Press("UI_ToTheWhistle");
        host.Tick(4);
        Assert.Equal((true, true), (fixture._played, match.IsActive));
        Assert.InRange(leastRested, 53, 56);
    }

    /// <summary>Two quick presses are one answer.</summary>
    [Fact]
    public void The_first_word_counts()
    {
        Begin(PVXUser.UserRole.Manager);
        WatchUntil(halfTime);
        var answers = Answers();
        var said = answers[0].Find<Text>(x => x.Value.Length > 0)!.Value;
        host.Click(answers[0]);
        host.Click(answers[3]);
        host.Tick(2);
        Assert.True(talk.IsActive);
        Assert.NotNull(Find<Text>(x => x.Value.Contains(said)));
    }

    [Theory, InlineData(PVXUser.ManagerControl.None, true), InlineData(PVXUser.ManagerControl.TeamSelection, false)]
    public void A_director_hears_his_staff_and_lets_the_match_go_on(PVXUser.ManagerControl granted, bool mayChange)
    {
        Begin(PVXUser.UserRole.Director);
        DataManager.CurrentUser!._managerHireConditions = granted;
        WatchUntil(halfTime);
        Assert.Equal(mayChange, Find<Button>(x => x.Caption == "UI_MakeChanges") is not null);
        Assert.NotNull(Find<Text>(x => x.Value.StartsWith("A.Assistant")));
        var tick = match.GetEngine()!._matchTicks;
        Press("UI_SecondHalf");
        host.Tick(1);
        Assert.True(match.GetEngine()!._matchTicks > tick);
    }

    /// <summary>After ninety level minutes of a cup match there is no time for speeches.</summary>
    [Fact]
    public void Before_extra_time_a_manager_just_sends_them_out_again()
    {
        Begin(PVXUser.UserRole.Manager, isCup: true);
        host.Tick(1);
        var engine = match.GetEngine()!;
        (engine._stateIndex, engine._matchTicks, engine._halfTime) = (2, 899, 900);
        engine.MatchUpdated_Event += () => engine._hGoals = engine._aGoals = 0;
        WatchUntil(halfTime);
        Assert.Empty(Answers());
        Press("UI_SecondHalf");
        host.Tick(1);
        Assert.True(match.IsActive);
    }

    /// <summary>The whistle goes before his manager can answer, and nobody waits for him afterwards.</summary>
    [Fact]
    public void Whoever_is_hurt_in_the_last_seconds_of_a_period_doesn_t_hold_up_the_next()
    {
        Begin(PVXUser.UserRole.Manager, isCup: true);
        host.Tick(1);
        var engine = match.GetEngine()!;
        var hurt = engine.GetTeam(0)._activePlayers[3]!;
        (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime) = (2, 907, 908, true);
        engine.MatchUpdated_Event += () =>
        {
            engine._hGoals = engine._aGoals = 0;
            if (hurt.IsInjured()) return;
            hurt.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
            engine.managerMatchAdviceManager!.HandleSubstitution(3);
        };
        WatchUntil(halfTime);
        Assert.Equal(900, engine._matchTicks);
        Press("UI_SecondHalf");
        host.Tick(1);
        Assert.Equal((true, false), (engine._matchTicks > 900, changes.IsShown));
    }

    /// <summary>Who was hurt in the last break may have gone off since.</summary>
    [Fact]
    public void In_every_break_the_sports_scientist_looks_anew()
    {
        Begin(PVXUser.UserRole.Manager, isCup: true);
        var home = world!.Home;
        home._staffController._allStaff[(int)StaffType.SportsScientist] = new Staff { _name = "S.Scientist", _currentClub = home };
        host.Tick(1);
        var engine = match.GetEngine()!;
        var hurt = engine.GetTeam(0)._activePlayers[3]!;
        var alarm = Texts.Get("SportSInjured", hurt._playerName);
        engine.MatchUpdated_Event += () => engine._hGoals = engine._aGoals = 0;
        foreach (var (period, end, isHurt) in new[] { (2, 900, true), (3, 1050, false) })
        {
            (engine._stateIndex, engine._matchTicks, engine._halfTime) = (period, (short)(end - 1), end);
            hurt._injuryIndex = (sbyte)(isHurt ? 12 : -1);
            WatchUntil(halfTime);
            Assert.Equal(isHurt, Find<Text>(x => x.Shown == alarm) is not null);
            Press("UI_SecondHalf");
            host.Tick(1);
        }
    }

    [Fact]
    public void The_press_has_one_question_and_then_the_match_begins()
    {
        Begin(PVXUser.UserRole.Manager, kickOff: false);
        var trust = DataManager.UserMoraleData()!;
        trust.fansConfidenceInYou = 50;
        MatchDayPrePressConference.SetPendingPreMatchQuestion(PressConfOwnerQ1, -1);
        Assert.True(before.ShowPressConference());
        before.BringIn();
        host.Tick(6);
        Assert.Equal(3, Answers().Count);
        host.Click(Answers()[1]);
        host.Tick(4);
        Assert.Equal(40, trust.fansConfidenceInYou);
        Assert.True(match.IsActive);
    }

    [Fact]
    public void After_the_match_both_clubs_face_the_press()
    {
        Begin(PVXUser.UserRole.Manager, kickOff: false);
        (fixture._played, fixture._homeScore) = (true, 1);
        fixture.SetMatchStats(new() { _goals = 1, _shotsOnTarget = 5 }, new());
        after.ConferenceBringIn();
        host.Tick(1);
        Press("Continue"); // he is asked himself, and need not hear the question to its end
        Assert.Equal(2, Answers().Count);
        host.Click(Answers()[0]);
        host.Tick(3);
        Assert.Empty(Answers());
        Press("Continue");
        host.Tick(6);
        Assert.NotNull(Find<Text>(x => x.Value == "M.Manager"));
        Assert.Empty(Answers());
    }

    /// <summary>Whoever has read the question and goes on wants to hear the answer.</summary>
    [Fact]
    public void A_director_hears_what_his_manager_answers()
    {
        Begin(PVXUser.UserRole.Director, kickOff: false);
        (fixture._played, fixture._homeScore) = (true, 1);
        fixture.SetMatchStats(new() { _goals = 1, _shotsOnTarget = 5 }, new());
        after.ConferenceBringIn();
        host.Tick(1);
        Assert.NotNull(Find<Text>(x => x.Value == Texts.Get("SportsPress")));
        Press("Continue");
        host.Tick(0.2f);
        Assert.Null(Find<Text>(x => x.Value == Texts.Get("SportsPress")));
        Press("Continue"); // the visitors' turn
        host.Tick(0.2f);
        Assert.NotNull(Find<Text>(x => x.Value == Texts.Get("SportsPress")));
    }

    private void Begin(PVXUser.UserRole role, bool kickOff = true, bool isCup = false)
    {
        world = new MatchWorld(userPlays: true, role);
        (DataManager.CurrentUser!.matchSpeed, DataManager.CurrentUser.highlightMode) =
            (MatchSpeed.Ultra, ActiveMatch_Panel.HighlightMode.Off);
        GameController.Instance!._todaysFixture = fixture = world.NewFixture(isCup);
        foreach (var club in (Club[])[world.Home, world.Away])
            club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
        PanelManager.Open(null, new PanelGroup { match, changes, halfTime, talk, before, after });
        if (!kickOff) return;
        match.BringIn();
        var engine = match.GetEngine()!;
        engine.GetTeam(0)._injuries = 99; // whoever is hurt now would wait for his manager's answer
        if (!isCup) engine._matchTicks = 440;
    }

    private void WatchUntil(BasePanel panel)
    {
        for (var seconds = 0; seconds < 120 && !(panel.IsActive && !panel.IsTransitioning); seconds++) host.Tick(1);
        Assert.True(panel.IsActive);
        host.Tick(1);
    }

    private static List<Tile> Answers()
    {
        List<Tile> found = [];
        Find<Tile>(x =>
        {
            if (x.GetType().Name == "SpokenAnswer" && x.IsShown) found.Add(x);
            return false;
        });
        return found;
    }

    private void Say(int answer)
    {
        host.Click(Answers()[answer]);
        host.Tick(2.5f);
    }

    private void Press(Phrase caption) => host.Click(Find<Button>(x => x.Caption == caption)!);

    private static T? Find<T>(Func<T, bool> match) where T : Element => Ui.Root.Find<T>(x => x.IsShown && match(x));
}
