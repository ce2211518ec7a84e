namespace Pitchvane.Tests.Match;

/// <summary>The way to the user's match and back from it, by hand.</summary>
public sealed class MatchDayTests : IDisposable
{
    private readonly HubWorld world = new();
    private readonly Fixture fixture;

    public MatchDayTests()
    {
        fixture = new Fixture
        {
            _compID = world.Club._currentLeague!._compID,
            _fixtureType = FixtureType.League,
            _matchDate = DateManager.gameDate,
        };
        fixture.SetClubs(world.Club, DataManager.Clubs.Find(x => x != world.Club && x._currentLeague == world.Club._currentLeague)!);
        world.Game._todaysFixture = fixture;
    }

    private MatchSquad Squad => world.Club._squadController._matchSquad;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Players_are_moved_by_pressing_by_dragging_and_by_keys()
    {
        Open(SceneName.MatchDay);
        var (substitute, winger, keeper) = (Squad._reserves[2], Squad._activePlayers[4]!, Squad._activePlayers[0]!);

        world.Host.Click(Name(substitute));
        world.Host.Click(Name(winger));
        Assert.Equal((substitute, winger), (Squad._activePlayers[4], Squad._reserves[2]));

        world.Host.PointTo(Name(winger));
        world.Host.Hold();
        world.Host.PointTo(Name(keeper));
        world.Host.LetGo();
        Assert.Equal((winger, keeper), (Squad._activePlayers[0], Squad._reserves[2]));

        world.Host.Press(Key.Tab); // from here on he walks by keys
        Ui.Focus = Marker(keeper);
        world.Host.Press(Key.Enter);
        Ui.Focus = Marker(winger);
        world.Host.Press(Key.Enter);
        Assert.Equal((keeper, winger), (Squad._activePlayers[0], Squad._reserves[2]));
    }

    [Fact]
    public void From_the_team_sheet_the_way_leads_past_both_sides_into_the_match()
    {
        Open(SceneName.MatchDay);
        Press("UI_Tactics");
        Assert.IsType<TacticalSelectionPanel>(PanelManager.Foremost);
        Press("Press High");
        Press("3-4-3");
        Press("UI_Done");
        Assert.Equal((DefensiveTactic.HighPressing, FormationID.Preset_343), (Squad.GetDefensiveTactic(true), Squad.GetFormation(true)));

        Press("UI_Confirm");
        Press("UI_ToTheSides");
        Press(fixture._awayTeam!._clubName);
        Assert.IsType<SquadPreviewPanel>(PanelManager.Foremost);
        Press("UI_StartMatch");
        Assert.IsNotType<SquadPreviewPanel>(PanelManager.Foremost);
        Assert.Equal(FormationID.Preset_343, DataManager.CurrentUser!.lastMatchFormation);
    }

    [Fact]
    public void His_own_side_brings_a_result_with_one_press_and_another_leads_home()
    {
        Open(SceneName.MatchDay);
        world.Host.Click(Name(Squad._reserves[2]));
        world.Host.Click(Name(Squad._activePlayers[4]!));
        var eleven = Squad._activePlayers.OfType<Player>().ToList();
        Press("Skip");
        Assert.True(fixture._played);
        Assert.Equal(eleven, world.Club._squadController._lastStartingEleven);
        Assert.IsType<EndMatchPanel>(PanelManager.Foremost);
        Press("UI_GoHome");
        Assert.Equal((SceneName.GameHub, false, DateManager.gameDate), (Scenes.ActiveName, ForcedLoss.IsDue, DataManager.LastSaved));
    }

    [Fact]
    public void From_the_ground_one_looks_at_the_figures_and_goes_back_by_Escape()
    {
        DataManager.CurrentUser!.highlightMode = ActiveMatch_Panel.HighlightMode.Off;
        Open(SceneName.MatchDay);
        PanelManager.Show<ActiveMatch_Panel>();
        world.Host.Tick(1);
        Press("UI_ToTheWhistle");
        Press("Continue");
        Press("UI_InFigures");
        for (var i = 0; i < 4; i++) world.Host.Tick(1);
        Assert.IsType<PostMatchSummary_Panel>(PanelManager.Foremost);
        world.Host.Press(Key.Escape);
        world.Host.Tick(1);
        Assert.IsType<EndMatchPanel>(PanelManager.Foremost);
    }

    [Fact]
    public void The_youngsters_play_and_the_day_goes_on()
    {
        DataManager.CurrentUser!.U23OpponentClubID = fixture._awayTeam!._clubID;
        DataManager.CurrentUser.highlightMode = ActiveMatch_Panel.HighlightMode.Off; // a clip would hide the way on
        world.Game._matchDay = true;
        Destinations.Go(new Way(Destination.U23Match));
        for (var i = 0; i < 4; i++) world.Host.Tick(1);
        var match = world.Game._todaysFixture!;
        Assert.Equal((FixtureType.U23, false), (match._fixtureType, world.Game._matchDay));
        Press("UI_Confirm");
        Press("UI_ToTheWhistle");
        Assert.True(match._played);
        Press("Continue");
        Press("UI_GoHome");
        Assert.Equal(SceneName.GameHub, Scenes.ActiveName);
    }

    /// <summary>Whoever has seen his match to the end needn't play it again because he closes the game before he goes home.</summary>
    [Fact]
    public void A_match_can_be_saved_once_the_last_whistle_has_blown()
    {
        DataManager.CurrentUser!.highlightMode = ActiveMatch_Panel.HighlightMode.Off;
        Open(SceneName.MatchDay);
        PanelManager.Show<ActiveMatch_Panel>();
        world.Host.Tick(1);
        Assert.NotNull(AskToLeave("UI_QuitMatch"));
        Press("UI_Stay");
        Press("UI_ToTheWhistle");
        Press("Continue");
        Assert.IsType<EndMatchPanel>(PanelManager.Foremost);
        AskToLeave("UI_SaveAndQuit");
        Press("UI_SaveAndQuit");
        Assert.Equal((true, false, DateManager.gameDate), (Window.IsClosing, ForcedLoss.IsDue, DataManager.LastSaved));

        Text? AskToLeave(string caption)
        {
            Leave_Panel.MayClose();
            world.Host.Tick(1);
            return Shown(caption);
        }
    }

    [Fact]
    public void A_day_without_a_match_leads_back_to_the_hub()
    {
        world.Game._todaysFixture = null;
        Open(SceneName.MatchDay);
        Assert.Equal(SceneName.GameHub, Scenes.ActiveName);
    }

    [Fact]
    public void After_the_match_the_way_on_opens_when_it_is_saved()
    {
        world.Game.PlayMyMatch();
        ForcedLoss.Threaten();
        Scenes.Load(SceneName.PostMatch);
        world.Host.Tick(0.1f);
        PanelManager.Show<PMResults_Panel>();
        world.Host.Tick(0.1f);
        Assert.Null(Shown("UI_PressConference"));
        world.Host.Tick(1);
        Assert.NotNull(Shown("UI_PressConference"));
        Assert.Equal((false, DateManager.gameDate), (ForcedLoss.IsDue, DataManager.LastSaved));
    }

    /// <summary>He wanted to leave, the disk refused, and he stays: the page must not take his match for saved.</summary>
    [Fact]
    public void After_another_save_that_came_in_between_the_match_is_saved_again()
    {
        world.Game.PlayMyMatch();
        Scenes.Load(SceneName.PostMatch);
        world.Host.Tick(0.1f);
        PanelManager.Show<PMResults_Panel>();
        LongWork.IsFrameEndless = false;
        for (var i = 0; i < 60 && !DataManager.IsSaving; i++) world.Host.Tick();
        Assert.True(DataManager.IsSaving);
        DataManager.SaveGame();
        world.Club._clubName = "Renamed";
        Assert.True(SpinWait.SpinUntil(() =>
        {
            world.Host.Tick();
            return Shown("UI_PressConference") is not null;
        }, TimeSpan.FromSeconds(30)));
        Assert.Equal("Renamed", Settings.GetString(DataManager.localSaveClubPref));
    }

    [Fact]
    public void A_disk_that_refuses_locks_nobody_in()
    {
        fixture._fixtureType = FixtureType.Friendly;
        world.Game.PlayMyMatch();
        ForcedLoss.Threaten();
        Files.WriteText(Files.DataFolder + "/draft", "");
        Open(SceneName.PostMatch);
        PanelManager.Show<PMResults_Panel>();
        world.Host.Tick(1);
        Assert.True(ForcedLoss.IsDue);
        Press("UI_GoOnUnsaved");
        Assert.Equal((false, SceneName.GameHub), (ForcedLoss.IsDue, Scenes.ActiveName));
    }

    [Fact]
    public void The_tables_begin_with_the_user_s_and_go_round_the_world()
    {
        var start = world.Club._currentLeague!;
        var ours = CompetitionManager.GetLeagueCountForCountry(start._country);
        var tour = new LeagueTour(start);
        List<League> seen = [];
        for (var i = 0; i < CompetitionManager.Leagues.Count; i++)
        {
            seen.Add(tour.Current);
            var next = tour.Next;
            tour.MoveOn();
            Assert.Same(next, tour.Current);
        }
        Assert.Equal(CompetitionManager.Leagues.Count, seen.Distinct().Count());
        Assert.Same(start, seen[0]);
        Assert.All(seen.Take(ours), x => Assert.Equal(start._country, x._country));
        Assert.Equal(start._tier % ours + 1, seen[1]._tier);
    }

    private void Open(string scene)
    {
        Scenes.Load(scene);
        world.Host.Tick(1);
        world.Host.Tick(1);
    }

    private void Press(string caption)
    {
        world.Host.Click(Shown(caption)!);
        world.Host.Tick(1);
    }

    private static Text? Shown(string caption) =>
        PanelManager.Foremost!.GetParentGroup()!.View.Find<Text>(
            x => x.IsShown && (x.Value == caption || x is Label label && label.Value.Key == caption));

    private static PlayerSelectMarker Marker(Player player) => Ui.Root.Find<PlayerSelectMarker>(x => x.IsShown && x.Player == player)!;

    private static Text Name(Player player) => Marker(player).Find<Text>()!;
}
