using static Pitchvane.Game.TeamSheet;

namespace Pitchvane.Tests.Match;

/// <summary>The user puts his side together before the match.</summary>
public sealed class TeamSheetTests : IDisposable
{
    private readonly Squads.SquadWorld world = new();
    private readonly Club ours, theirs;
    private readonly Fixture fixture;

    public TeamSheetTests()
    {
        (ours, theirs) = (Squads.SquadWorld.AddClub(1), Squads.SquadWorld.AddClub(2));
        foreach (var club in (Club[])[ours, theirs])
        {
            (club._color1, club._color2, club._color3) = ("AA0000", "FFFFFF", "FFFFFF");
            Squads.SquadWorld.FillSquad(club);
        }
        Squads.SquadWorld.Start(ours);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Manager;
        fixture = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League };
        fixture.SetClubs(ours, theirs);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(SelectionState.Substitute, 2, SelectionState.StartingEleven, 4)]
    [InlineData(SelectionState.StartingEleven, 3, SelectionState.StartingEleven, 2)]
    [InlineData(SelectionState.Unpicked, 0, SelectionState.StartingEleven, 9)]
    [InlineData(SelectionState.StartingEleven, 9, SelectionState.Unpicked, 1)]
    [InlineData(SelectionState.Unpicked, 1, SelectionState.Substitute, 6)]
    public void Two_players_change_places(SelectionState from, int fromIndex, SelectionState to, int toIndex)
    {
        var sheet = new TeamSheet(fixture, ours);
        var (first, second) = (sheet.At(new(from, fromIndex))!, sheet.At(new(to, toIndex))!);
        Assert.Equal(0, sheet.ChangesCost);

        Assert.True(sheet.Move(first, new(to, toIndex)));

        Assert.Equal((to, from), (sheet.Find(first)!.Value.State, sheet.Find(second)!.Value.State));
        if (to != SelectionState.Unpicked) Assert.Equal(toIndex, sheet.Find(first)!.Value.Index);
        Assert.Equal(22, sheet.Squad._activePlayers.Concat(sheet.Squad._reserves).Concat(sheet.Unpicked).Distinct().Count());
        Assert.Equal(8, sheet.ChangesCost);
    }

    [Fact]
    public void Somebody_dropped_where_he_stands_stays_there_and_nobody_minds()
    {
        var sheet = new TeamSheet(fixture, ours);
        Assert.False(sheet.Move(sheet.Squad._activePlayers[5]!, new(SelectionState.StartingEleven, 5)));
        Assert.False(sheet.Move(sheet.Unpicked[0], new(SelectionState.Unpicked, 2)));
        Assert.False(sheet.Move(sheet.Unpicked[0], new(SelectionState.Substitute, MatchSquad.Bench)));
        Assert.Equal(0, sheet.ChangesCost);
    }

    [Fact]
    public void A_sheet_with_a_gap_or_two_substitutes_is_not_taken()
    {
        var sheet = new TeamSheet(fixture, ours);
        var striker = sheet.Squad._activePlayers[10]!;
        sheet.Move(striker, new(SelectionState.Unpicked, sheet.Unpicked.Count));
        Assert.Equal("UI_SheetHasGap", sheet.Gap.Key);
        sheet.Move(striker, new(SelectionState.StartingEleven, 10));
        Assert.True(sheet.Gap.IsNothing);

        while (sheet.Squad._reserves.Count > FewestSubstitutes) LeaveOutSubstitute();
        Assert.True(sheet.Gap.IsNothing);
        LeaveOutSubstitute();
        Assert.Equal("UI_SheetShortOfSubs", sheet.Gap.Key);

        void LeaveOutSubstitute() => sheet.Move(sheet.Squad._reserves[0], new(SelectionState.Unpicked, sheet.Unpicked.Count));
    }

    [Fact]
    public void Three_steps_back_lead_to_the_first_formation_and_the_selection_comes_round_after_four()
    {
        var sheet = new TeamSheet(fixture, ours);
        var (formation, policy) = (sheet.Squad.GetFormation(true), sheet.Policy);
        for (var i = 0; i < 3; i++) sheet.StepFormation(forward: false);
        Assert.Equal(formation, sheet.Squad.GetFormation(true));
        for (var i = 0; i < 4; i++) sheet.ChangePolicy();
        Assert.Equal(policy, sheet.Policy);
        sheet.StepFormation(forward: true);
        sheet.PickAgain();
        Assert.Equal(formation + 1, sheet.Squad.GetFormation(true));
    }

    [Theory]
    [InlineData(PVXUser.ManagerControl.TeamSelection, 7, false)]
    [InlineData(PVXUser.ManagerControl.TeamSelection, -1, true)]
    [InlineData(PVXUser.ManagerControl.None, 7, true)]
    public void Only_a_hired_manager_who_was_promised_it_picks_the_team_alone(
        PVXUser.ManagerControl promised, int managerID, bool mayChange)
    {
        (DataManager.CurrentUser!.userRole, DataManager.CurrentUser._managerHireConditions) = (PVXUser.UserRole.Director, promised);
        ours.GetStaffMember(StaffType.Manager)!._staffID = (short)managerID;
        Assert.Equal(mayChange, new TeamSheet(fixture, ours).MayBeChanged);
    }

    [Theory]
    [InlineData("AA0000", "FFFFFF", 1, true)]
    [InlineData("006B2A", "FFFFFF", 1, true)]
    [InlineData("0000AA", "FFFFFF", 1, false)]
    [InlineData("FFFFFF", "AA0000", 1, false)]
    [InlineData("FFFFFF", "AA0000", 2, true)]
    public void Visitors_change_shirts_that_look_like_the_home_side_s(string shirt, string trim, int style, bool mustChange)
    {
        (theirs._color1, theirs._color2, theirs._kitStyle) = (shirt, trim, (sbyte)style);
        MatchKits.Choose(fixture);
        Assert.Equal(mustChange, MatchKits.Away.color1 != Utils.HexToColor(shirt));
        Assert.False(MatchKits.ColorClash(new(0.5f, 0, 0), new(0, 0, 0)));
    }

    /// <summary>Each colour alone can be told from the home side's.</summary>
    [Fact]
    public void Blue_and_white_hoops_are_not_worn_against_light_blue()
    {
        ours._color1 = "8FB4E0";
        (theirs._color1, theirs._color2, theirs._kitStyle) = ("0000AA", "FFFFFF", 3);
        MatchKits.Choose(fixture);
        Assert.NotEqual(Utils.HexToColor("0000AA"), MatchKits.Away.color1);
    }

    /// <summary>A dark side at a dark side: the other shirts are dark as well, so they are worn in the colour of their trim.</summary>
    [Fact]
    public void Other_shirts_that_look_like_the_home_side_s_too_are_no_help()
    {
        ours._color1 = theirs._color1 = "2B303C";
        theirs._playingStyle = 1;
        MatchKits.Choose(fixture);
        Assert.False(MatchKits.ColorClash(MatchKits.Home.color1, MatchKits.Away.color1));
    }

    [Fact]
    public void A_black_side_changes_for_one_that_is_half_black()
    {
        (ours._color1, ours._color2, ours._kitStyle) = ("FFFFFF", "101010", 6);
        (theirs._color1, theirs._kitStyle) = ("101010", 0);
        MatchKits.Choose(fixture);
        Assert.NotEqual(Utils.HexToColor("101010"), MatchKits.Away.color1);
    }

    /// <summary>The home side's stripes have both colours of the visitors' other shirts.</summary>
    [Fact]
    public void When_none_of_their_own_shirts_will_do_visitors_wear_plain_ones()
    {
        theirs.GetAwayKit(out _, out var first, out var second, out _);
        foreach (var club in (Club[])[ours, theirs]) (club._color1, club._color2, club._kitStyle) = (first, second, 2);
        MatchKits.Choose(fixture);
        Assert.Equal((0, false), (MatchKits.Away.kitStyle, MatchKits.LookAlike()));
    }

    [Fact]
    public void No_referee_looks_like_a_player()
    {
        (theirs._color1, theirs._kitStyle) = ("F2C230", 0);
        MatchKits.Choose(fixture);
        Color[] players =
            [MatchKits.Home.color1, MatchKits.Away.color1, MatchKits.OfKeeper(atHome: true), MatchKits.OfKeeper(atHome: false)];
        Assert.DoesNotContain(players, x => MatchKits.ColorClash(x, MatchKits.OfReferee().First));
    }

    [Fact]
    public void The_staff_names_everybody_who_is_missing()
    {
        var squad = ours._squadController._matchSquad;
        var players = ours._squadController._allPlayers;
        foreach (var player in players.Take(3)) player.SuspendPlayer(1, false, 5);
        var words = TeamNews.FromManager(ours, squad);
        Assert.Contains($"{players[0]._playerName}, {players[1]._playerName}", words);
        Assert.Contains(Texts.Get("ManagersThoughtsManyPlayersSuspended",
            $"{players[0]._playerName}, {players[1]._playerName}", players[2]._playerName), words);
    }

    [Fact]
    public void Whoever_names_a_shape_says_who_cannot_play_it()
    {
        var side = new TeamSheet(fixture, ours).Squad;
        var fits = FormationFit.Suit(ours._squadController, FormationID.Preset_334);
        Assert.True(FormationFit.CountGaps(ours._squadController, fits) < FormationFit.TooMany);
        Assert.Equal(fits, FormationFit.Suit(ours._squadController, fits));
        Assert.DoesNotContain("out of position", TeamNews.FromManager(ours, side));
        side._activePlayers.AsSpan(1, 10).Reverse();
        Assert.Contains("out of position", TeamNews.FromManager(ours, side));
    }

    /// <summary>Also once the career has been loaded, since he isn't saved.</summary>
    [Fact]
    public void A_caretaker_lets_the_men_play_where_they_can()
    {
        ours._squadController._allPlayers.RemoveAll(x => x.GetRole() == PlayerRole.Defender);
        var gaps = Enumerable.Range(0, (int)FormationID.Count)
            .Select(x => FormationFit.CountGaps(ours._squadController, (FormationID)x)).ToList();
        Assert.True(gaps.Min() < gaps.Max());
        ours._staffController.RemoveYouAsManager();
        var caretaker = ours.GetStaffMember(StaffType.Manager)!;
        Assert.Equal(gaps.Min(), gaps[(int)caretaker._preferredFormation]);
        caretaker._preferredFormation = (FormationID)gaps.IndexOf(gaps.Max());
        ours._staffController.BriefCaretaker();
        Assert.Equal(gaps.Min(), gaps[(int)caretaker._preferredFormation]);
    }

    [Fact]
    public void Whoever_steps_in_for_a_sacked_manager_does_not_play_as_the_assistant_likes_it()
    {
        ours._squadController._allPlayers.RemoveAll(x => x.GetRole() == PlayerRole.Defender);
        var worst = Enumerable.Range(0, (int)FormationID.Count).Select(x => (FormationID)x)
            .MaxBy(x => FormationFit.CountGaps(ours._squadController, x));
        var (manager, assistant) = (StaffWorld.AddStaff(StaffType.Manager, ours), StaffWorld.AddStaff(StaffType.AssistantManager1, ours));
        assistant._preferredFormation = worst;
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        ours._staffController.Initialise(ours);
        ours._staffController.Fire(manager, severance: false, retiring: false, firedByBoard: true);
        Assert.Equal(FormationFit.FindBest(ours._squadController), ours.GetStaffMember(StaffType.Manager)!._preferredFormation);
    }

    [Fact]
    public void Last_match_s_tactics_are_offered_once_the_side_is_set_up_in_another_way()
    {
        var user = DataManager.CurrentUser!;
        var squad = new TeamSheet(fixture, ours).Squad;
        Assert.False(user.HasOtherLastTactics(squad));
        squad.SetPlaystyle(PlayStyle.Direct);
        user.StoreLastMatchTactics(squad);
        Assert.False(user.HasOtherLastTactics(squad));
        var before = squad.GetFormation(false);
        squad.SetFormation(FormationID.Preset_541);
        squad.SetMentality(Mentality.Attacking);
        Assert.True(user.HasOtherLastTactics(squad));
        user.RestoreLastMatchTactics(squad);
        Assert.Equal((before, false), (squad.GetFormation(false), user.HasOtherLastTactics(squad)));
    }

    [Fact]
    public void Tactics_are_told_when_they_are_settled()
    {
        var squad = new TeamSheet(fixture, ours).Squad;
        var draft = new TacticsDraft(squad) { Exploit = ExploitTactic.LeftSide, Formation = FormationID.Preset_343 };
        Assert.Equal((true, true), (draft.IsChanged, draft.HasNewFormation));
        Assert.NotEqual(FormationID.Preset_343, squad.GetFormation(true));
        draft.Apply(preMatch: true);
        Assert.Equal((FormationID.Preset_343, ExploitTactic.LeftSide, true),
            (squad.GetFormation(true), squad._exploit, squad.planAlteredPreMatch));
        Assert.False(new TacticsDraft(squad).IsChanged);
    }

    /// <summary>His manager would have them sit deep, but he has been overruled.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_boardroom_s_tactics_are_played_whatever_the_manager_had_planned(bool preMatch)
    {
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        var squad = new TeamSheet(fixture, ours).Squad;
        squad.gamePlan = GamePlan.VeryDefensive;
        var draft = new TacticsDraft(squad) { Defending = DefensiveTactic.HighPressing };
        var (formation, style) = (draft.Formation, draft.Style);
        draft.Apply(preMatch);
        if (preMatch) squad.UpdateGamePlan(50, 90, atHome: false, 0, 0, matchTime: 0, minutesRemaining: 90);
        Assert.Equal((DefensiveTactic.HighPressing, formation, style),
            (squad.GetDefensiveTactic(true), squad.GetFormation(true), squad.GetPlayStyle(true)));
    }
}
