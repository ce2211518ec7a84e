namespace Pitchvane.Tests.Match;

/// <summary>The live match on the screen: it shows the match and never decides it.</summary>
public sealed class LiveScreenTests(ITestOutputHelper output)
{
    [Fact]
    public void A_match_ends_alike_whether_it_is_watched_or_skipped()
    {
        var skipped = End(MatchSpeed.Normal, x => x.Press("UI_ToTheWhistle"));
        foreach (var speed in Enum.GetValues<MatchSpeed>())
            Assert.Equal(skipped, End(speed, x => output.WriteLine($"{speed}: {x.Watch()}")));
    }

    /// <summary>He sees nothing of the rest, so nobody waits for his word: neither tired men nor the talk at half-time.</summary>
    [Fact]
    public void Who_manages_and_skips_leaves_the_rest_to_his_assistant()
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager);
        foreach (var player in world.Ours._activePlayers) player!._fitness = 60;
        float before = 0, after = 0;
        world.Engine.EndOfHalf_Event += _ => before = world.Ours._activePlayers.Sum(x => x?._fitness ?? 0);
        world.Engine.MatchUpdated_Event += () =>
            after = after == 0 && before > 0 ? world.Ours._activePlayers.Sum(x => x?._fitness ?? 0) : after;
        world.Press("UI_ToTheWhistle");
        Assert.True(world.Fixture._played);
        Assert.InRange(world.Ours._stats._subsMade, 1, 7);
        Assert.True(after > before + 20, $"{before} before the break, {after} after it");
    }

    /// <summary>Even while the assistant speaks of something else.</summary>
    [Fact]
    public void An_injury_stops_the_match_until_its_manager_has_answered()
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager);
        var (engine, hurt) = (world.Engine, world.Ours._activePlayers[6]!);
        engine.managerMatchAdviceManager!.HandlePlayStyleChange(PlayStyle.Counter);
        hurt.InjurePlayer(InjuryData.GetRandomInjury(false));
        engine.managerMatchAdviceManager.HandleSubstitution(6);
        var minute = engine.GetMatchTime();
        world.Host.Tick(5);
        Assert.Equal((true, true, minute), (world.Changes.IsShown, engine.IsPaused, engine.GetMatchTime()));
    }

    /// <summary>Otherwise he would be back on the pitch with the user's changes.</summary>
    [Fact]
    public void Whoever_is_sent_off_in_the_moment_of_an_injury_has_no_place_any_more()
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager);
        var (hurt, sentOff) = (world.Ours._activePlayers[6]!, world.Ours._activePlayers[10]!);
        hurt.InjurePlayer(InjuryData.GetRandomInjury(false));
        world.Engine.managerMatchAdviceManager!.HandleSubstitution(6);
        world.Ours._activePlayers[10] = null;
        world.Host.Tick(5);
        Assert.NotNull(FindTile(hurt));
        Assert.Null(FindTile(sentOff));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_has_changed_a_hurt_man_is_not_told_to_do_it_again(bool isChanged)
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager, MatchSpeed.Slow);
        var (hurt, substitute) = (world.Ours._activePlayers[6]!, world.Ours._reserves[3]);
        hurt.InjurePlayer(InjuryData.GetRandomInjury(false));
        world.Engine.managerMatchAdviceManager!.HandleSubstitution(6);
        world.Host.Tick(2);
        if (isChanged) world.Host.Click(FindTile(substitute)!);
        world.Press(isChanged ? "UI_BackToMatch" : "UI_Cancel");
        world.Host.Tick(1);
        Assert.Equal((true, isChanged), (world.Panel.IsActive, world.Ours._activePlayers[6] == substitute));
        var advice = Texts.Get("RecommendReplacingHurt", hurt._playerName);
        Assert.Equal(!isChanged, Ui.Root.Find<Text>(x => x.IsShown && x.Value == advice) is not null);
    }

    [Fact]
    public void Whoever_skips_after_a_goal_has_nothing_over_the_final_figures()
    {
        using var world = new LiveWorld();
        var moment = world.Moment;
        world.PlayToGoal();
        moment.Skip();
        world.Press("UI_ToTheWhistle");
        for (var i = 0; i < 4; i++)
        {
            world.Host.Tick(0.5f);
            Assert.False(moment.IsShown);
        }
    }

    /// <summary>
    /// The match stands still until everybody has seen it, or presses something. Whoever is in the greatest hurry sees only what came
    /// of it.
    /// </summary>
    [Theory, InlineData(MatchSpeed.Normal, null, 3.8f), InlineData(MatchSpeed.Ultra, null, 2.3f)]
    [InlineData(MatchSpeed.Normal, Key.Space, 0.5f)]
    public void A_goal_stops_the_room(MatchSpeed speed, Key? pressed, float seconds)
    {
        using var world = new LiveWorld(speed: speed);
        var moment = world.Moment;
        world.PlayToGoal();
        world.Wait(() => moment.IsShown);
        var minute = world.Engine.GetMatchTime();
        world.Host.Tick(seconds - 0.1f);
        Assert.Equal((true, minute), (moment.IsShown, world.Engine.GetMatchTime()));
        if (pressed is { } key) world.Host.Press(key);
        else world.Host.Tick(0.2f);
        Assert.Equal((false, false), (moment.IsShown, world.Engine.IsPaused));
    }

    /// <summary>Nothing else could resume the match.</summary>
    [Theory, InlineData(0), InlineData(1)]
    public void A_window_pulled_to_another_size_lets_a_big_moment_go_on(float after)
    {
        using var world = new LiveWorld(speed: MatchSpeed.Normal);
        var moment = world.Moment;
        world.PlayToGoal();
        world.Host.Tick(after);
        Ui.Resize(900, 1440);
        world.Host.Tick(0.1f);
        Assert.True(moment.IsPlaying);
        world.Wait(() => !moment.IsPlaying);
        Assert.Equal((false, false, false), (moment.IsPlaying, moment.IsShown, world.Engine.IsPaused));
    }

    /// <summary>The list that is read out before it is the one that is kept to.</summary>
    [Fact]
    public void A_shootout_is_taken_by_those_who_were_named()
    {
        using var world = new LiveWorld(speed: MatchSpeed.Fast, isCup: true);
        var engine = world.Engine;
        world.GoToShootout();
        List<Player> named = [], kicked = [];
        engine.PenaltyShootout_Event += () =>
        {
            kicked.Clear();
            named.AddRange(engine.GetKickers(0).Take(3));
        };
        engine.GoalScored_Event += (x, _) => kicked.Add(x);
        engine.ShotMade_Event += x => kicked.Add(x.Striker);
        world.Watch();
        Assert.Equal(named, kicked.Where(x => x._currentClub == world.Fixture._homeTeam).Take(3));
    }

    /// <summary>The clock of a match is that of the wall, however fast the machine draws.</summary>
    [Theory, InlineData(1 / 15f), InlineData(1 / 60f), InlineData(1 / 144f)]
    public void The_clock_never_waits_for_the_drawing(float frame)
    {
        using var world = new MatchWorld();
        var engine = world.Begin();
        engine.SetSpeed(MatchSpeed.Fast);
        for (var time = 0f; time < 3; time += frame) MatchWorld.Frame(engine, frame);
        Assert.InRange(engine._matchTicks, 175, 185);
    }

    [Fact]
    public void Changes_and_pauses_hold_the_match_and_let_it_go_on()
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager, MatchSpeed.Slow);
        world.Press("UI_Pause");
        var tick = world.Engine._matchTicks;
        world.Host.Tick(3);
        Assert.Equal(tick, world.Engine._matchTicks);

        world.Host.Press(Key.Escape);
        world.Host.Tick(3);
        Assert.True(world.Changes.IsActive);
        Assert.Equal(tick, world.Engine._matchTicks);
        world.Press("UI_BackToMatch");
        world.Wait(() => world.Engine._matchTicks > tick);
        Assert.False(world.Engine.IsPaused);
        Assert.True(world.Engine._matchTicks > tick);
    }

    [Theory, InlineData(Key.Enter, PVXUser.UserRole.Director), InlineData(Key.Space, PVXUser.UserRole.Manager)]
    public void A_key_stops_the_match_and_lets_it_go_on_whatever_was_clicked_last(Key key, PVXUser.UserRole role)
    {
        using var world = new LiveWorld(role, MatchSpeed.Fast);
        world.Press("GameSpeedFast");
        foreach (var isStopped in (bool[])[true, false, true])
        {
            world.Host.Tick(0.1f);
            world.Host.Press(key);
            Assert.Equal((isStopped, true), (world.Engine.IsPaused, world.Panel.IsActive));
        }
    }

    [Theory, InlineData(TeamTalk.MostSpirit, "Good"), InlineData(0, "Poor")]
    public void What_was_said_at_half_time_shows_when_they_come_out_again(float part, string effect)
    {
        using var world = new LiveWorld(PVXUser.UserRole.Manager, MatchSpeed.Fast);
        world.Engine.EndOfHalf_Event += _ => world.Engine.Inspire(0, part);
        var remarks = Enumerable.Range(1, 3).Select(x => Texts.Get($"AfterTalk{effect}{x}", world.Fixture._homeTeam!._clubName)).ToList();
        world.Watch(() => Ui.Root.Find<Text>(x => remarks.Contains(x.Value)) is not null);
        Assert.InRange(world.Engine.GetMatchTime(), 45 * 60, 60 * 60);
    }

    [Fact]
    public void Whoever_is_hurt_is_spoken_of_before_the_man_who_comes_on_for_him()
    {
        using var world = new LiveWorld(speed: MatchSpeed.Fast);
        (Player On, Player Off)? change = null;
        world.Engine.MatchUpdated_Event += () =>
        {
            foreach (var player in world.Engine._teams.SelectMany(x => x._activePlayers))
                if (player?.IsInjured() == false) player._fitness = 1;
        };
        world.Engine.SubstitutionEvent += (_, on, off) => change ??= off.IsInjured() ? (on, off) : null;
        world.Watch(() => change is not null);
        var (on, off) = (change!.Value.On.GetSurname(), change.Value.Off.GetSurname());
        List<string> both = [.. Enumerable.Range(1, 5).Select(x => $"{Texts.Get($"Hurt_{x}", off)} {Texts.Get("Substitution", on, off)}")];
        world.Wait(() => FindBoth() is not null);
        Assert.NotNull(FindBoth());

        Text? FindBoth() => Ui.Root.Find<Text>(x => both.Contains(x.Value));
    }

    /// <summary>The window may be turned upright in the middle of a match: nothing that was seen or said is lost.</summary>
    [Fact]
    public void The_match_goes_on_in_a_window_of_another_shape()
    {
        using var world = new LiveWorld(speed: MatchSpeed.Normal);
        world.Watch(() => world.Engine.GetMatchTime() > 2000);
        var commentator = Ui.Root.Find<CommentaryManager>(x => x.IsShown)!;
        var said = Count<Text>(commentator);
        Ui.Resize(900, 1440, 1);
        world.Host.Tick(0.1f);
        Assert.Same(commentator, Ui.Root.Find<CommentaryManager>(x => x.IsShown));
        Assert.InRange(Count<Text>(commentator), said, said + 4);
        world.Watch();
        Assert.NotNull(Ui.Root.Find<MatchDisplayPanel_Stats>(x => x.IsShown));
    }

    private static int Count<T>(Element element) where T : Element
    {
        var count = 0;
        element.Find<T>(_ => ++count < 0);
        return count;
    }

    private static string End(MatchSpeed speed, Action<LiveWorld> play)
    {
        using var world = new LiveWorld(speed: speed);
        play(world);
        return Describe(world);
    }

    /// <summary>On the page where the user changes his side.</summary>
    private static Tile? FindTile(Player player) => Ui.Root.Find<Tile>(x => x.IsShown && x.GetType().Name == "PlayerChangeTile"
        && x.Find<Text>(name => name.Value == player.GetSurname()) is not null);

    private static string Describe(LiveWorld world) => string.Join('\n', (string[])
    [
        $"{world.Fixture._homeScore}-{world.Fixture._awayScore}",
        .. Enumerable.Range(0, 2).SelectMany(x => world.Engine.GetTeam(x)._activePlayers
            .Select(y => $"{y?._playerName} {y?._matchRating[0]} {y?._fitness}")),
        .. Enumerable.Range(0, 2).Select(x => world.Engine.GetTeam(x)._stats).Select(x =>
            $"{x._possession} {x._successfulPasses} {x._shotsOnTarget} {x._foulsMade} {x._subsMade}"),
    ]);
}
