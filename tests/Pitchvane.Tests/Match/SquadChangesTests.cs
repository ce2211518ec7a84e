namespace Pitchvane.Tests.Match;

/// <summary>Substitutions and moves that the user plans while his match waits. Places from 11 on are the bench.</summary>
public sealed class SquadChangesTests : IDisposable
{
    private const int bench = MatchSquad.Slots;

    private readonly MatchWorld world = new(userPlays: true);
    private readonly MatchEngine engine;
    private readonly MatchSquad squad;
    private readonly SquadChanges changes;
    private readonly Player?[] eleven;
    private readonly List<Player> reserves;

    public SquadChangesTests()
    {
        engine = world.Begin();
        squad = engine.GetTeam(0);
        (eleven, reserves) = ([.. squad._activePlayers], [.. squad._reserves]);
        changes = new(squad, engine);
    }

    public void Dispose() => world.Dispose();

    /// <summary>Who is dragged where, and who goes off for whom in the end.</summary>
    [Theory]
    [InlineData("11-9", "9>11")]
    [InlineData("11-9 11-9", "")]
    [InlineData("11-9 12-9", "9>12")]
    [InlineData("11-9 11-8", "8>11")]
    [InlineData("11-9 12-8 11-8", "8>11")]
    [InlineData("11-9 9-8 12-9", "8>12 9>11")]
    [InlineData("8-9", "")]
    [InlineData("11-12", "")]
    public void It_stays_clear_who_comes_on_for_whom(string moves, string expected)
    {
        foreach (var move in moves.Split(' ').Select(x => x.Split('-').Select(int.Parse).ToArray()))
            Assert.True(changes.Switch(move[0], move[1]));
        var pairs = changes.Substitutions.Select(x => $"{Array.IndexOf(eleven, x.Off)}>{bench + reserves.IndexOf(x.On)}");
        Assert.Equal(expected.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(), pairs.Order());
        Assert.Equal(engine.subCount - pairs.Count(), changes.Remaining);
    }

    [Fact]
    public void Whoever_cancels_his_changes_has_all_the_old_tactics_back()
    {
        var before = ReadTactics();
        new TacticsDraft(squad) { Style = PlayStyle.LongBall, Mentality = Mentality.Attacking, Exploit = ExploitTactic.LeftSide }
            .Apply(preMatch: false);
        Assert.NotEqual(before, ReadTactics());
        changes.Cancel();
        Assert.Equal(before, ReadTactics());

        (PlayStyle, Mentality, ExploitTactic) ReadTactics() => (squad.GetPlayStyle(true), squad.GetMentality(true), squad._exploit);
    }

    /// <summary>An hour into a match that his manager would rather see out.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void What_a_boardroom_changes_in_a_match_is_played_to_its_end(bool isFormation)
    {
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        var draft = isFormation
            ? new TacticsDraft(squad) { Formation = FormationID.Preset_343 } : new(squad) { Style = PlayStyle.LongBall };
        draft.Apply(preMatch: false);
        if (isFormation) changes.KeepTactics(); // as the screen does, so that it costs nothing
        changes.Apply(world.Home);
        squad.UpdateGamePlan(50, 90, atHome: true, ourGoals: 0, oppGoals: 0, matchTime: 60, minutesRemaining: 30);
        Assert.Equal((draft.Formation, draft.Style), (squad.GetFormation(true), squad.GetPlayStyle(true)));
    }

    [Fact]
    public void An_injured_man_is_found_until_somebody_comes_on_for_him()
    {
        Assert.Equal(-1, changes.PlaceOfInjured);
        eleven[7]!.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        Assert.Equal(7, changes.PlaceOfInjured);
        changes.Switch(bench, 7);
        Assert.Equal(-1, changes.PlaceOfInjured);
    }

    /// <summary>Nobody may be asked for a change that there is nobody for: he couldn't go back to his match.</summary>
    [Fact]
    public void A_second_injured_man_stays_on_when_the_only_substitute_has_come_on()
    {
        squad._reserves.RemoveRange(1, squad._reserves.Count - 1);
        var last = new SquadChanges(squad, engine);
        foreach (var slot in (int[])[5, 7]) eleven[slot]!.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        Assert.Equal(5, last.PlaceOfInjured);
        last.Switch(bench, 5);
        Assert.Equal((-1, engine.subCount - 1), (last.PlaceOfInjured, last.Remaining));
    }

    /// <summary>A change costs two for itself and two for each man who has a new place, and the side's rating counts as well.</summary>
    [Theory, InlineData("", 0), InlineData("11-12", 0), InlineData("8-9", 4), InlineData("12-2", 6)]
    public void Whoever_has_a_manager_pays_for_changing_his_side(string move, int cost)
    {
        foreach (var player in squad._activePlayers.OfType<Player>().Concat(reserves)) player._position = PlayingPosition.CM;
        var planned = new SquadChanges(squad, engine);
        if (move.Length > 0) planned.Switch(int.Parse(move.Split('-')[0]), int.Parse(move.Split('-')[1]));
        Assert.Equal(cost + Math.Abs(planned.TeamRating - planned.EntryTeamRating), planned.GetChangesCost());
        planned.Apply(world.Home);
        Assert.Equal(cost + Math.Abs(planned.TeamRating - planned.EntryTeamRating), engine._playerMeddlingCost);
    }

    [Fact]
    public void The_match_hears_of_it_when_the_user_goes_back()
    {
        List<(Player On, Player Off)> told = [];
        engine.SubstitutionEvent += (_, on, off) => told.Add((on, off));
        changes.Switch(bench, 9);
        changes.Switch(9, 10);
        Assert.Equal(eleven, squad._activePlayers);
        changes.Apply(world.Home);
        Assert.Equal([(reserves[0], eleven[9]!)], told);
        Assert.Equal((eleven[10], reserves[0], 1), (squad._activePlayers[9], squad._activePlayers[10], squad._stats._subsMade));
        Assert.Contains(eleven[9], squad._reserves);

        var next = new SquadChanges(squad, engine);
        Assert.DoesNotContain(Enumerable.Range(0, SquadChanges.Places), x => next[x].Player == eleven[9]);
        next.Switch(bench, 3);
        next.Apply(world.Home);
        Assert.Equal(reserves.Count, squad._reserves.Count);
    }

    [Fact]
    public void Nobody_comes_on_for_a_man_who_was_sent_off()
    {
        squad._activePlayers[10] = null;
        var short10 = new SquadChanges(squad, engine);
        Assert.False(short10.Switch(bench, 10));
        Assert.True(short10.Switch(9, 10));
        Assert.Equal((null, eleven[9]), (short10[9].Player, short10[10].Player));
    }

    /// <summary>Whoever pushes his keeper forward has to put somebody else between the posts.</summary>
    [Theory, InlineData(0, 10, false), InlineData(10, 0, false), InlineData(0, 9, true)]
    public void Nobody_leaves_the_goal_empty_for_the_place_of_a_man_who_was_sent_off(int first, int second, bool isPossible)
    {
        squad._activePlayers[10] = null;
        var short10 = new SquadChanges(squad, engine);
        Assert.Equal(isPossible, short10.Switch(first, second));
        Assert.Equal(isPossible ? eleven[9] : eleven[0], short10[0].Player);
    }
}
