using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Match;

/// <summary>The clock and the periods of a match that is watched.</summary>
public sealed class LiveMatchTests : IDisposable
{
    private readonly MatchWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, "1\"", "0:00", 0)]
    [InlineData(455, 0, "46\"", "45:30", 2730)]
    [InlineData(455, 16, "45\"+1", "45:30(+1)", 2700)]
    [InlineData(899, 0, "90\"", "89:54", 5394)]
    [InlineData(910, 8, "90\"+2", "91:00(+0)", 5400)]
    [InlineData(1055, 8, "105\"+1", "105:30(+0)", 6300)]
    [InlineData(1207, 24, "120\"+1", "120:42(+2)", 7200)]
    public void The_clock_stands_still_in_added_time(short ticks, int added, string brief, string full, int seconds)
    {
        var engine = new MatchEngine { _matchTicks = ticks, _inInjuryTime = added > 0, _injuryTimeAmount = added };
        Assert.Equal((brief, full, seconds), (engine.GetMatchTimeString(true), engine.GetMatchTimeString(false), engine.GetMatchTime()));
    }

    [Fact]
    public void A_window_that_hung_makes_up_for_nothing_and_pauses_and_delays_are_kept()
    {
        var engine = world.Begin();
        var played = new List<int>();
        void Pass(float seconds)
        {
            MatchWorld.Frame(engine, seconds);
            played.Add(engine._matchTicks);
        }

        Pass(10);
        Pass(0.05f);
        Pass(0.05f);
        engine.Pause();
        Pass(1);
        engine.Resume();
        engine.AddDelay(1.5f);
        Pass(1);
        Pass(1);
        Assert.Equal([1, 1, 2, 2, 2, 3], played);
    }

    /// <summary>Level to the end: every period is played, with its added time, and the next starts at its own minute.</summary>
    [Fact]
    public void A_level_cup_match_goes_through_all_periods()
    {
        var engine = world.Begin();
        List<(int Half, int Tick, int Kickoff)> halves = [];
        List<int> lastTicks = [0];
        engine.MatchUpdated_Event += () =>
        {
            engine._hGoals = engine._aGoals = 1;
            if (engine._matchTicks < lastTicks[^1]) lastTicks.Add(0);
            lastTicks[^1] = engine._matchTicks;
        };
        engine.EndOfHalf_Event += half => halves.Add((half, engine._matchTicks, engine._kickoff));
        engine.SkipToEnd();

        Assert.Equal([(1, 450, 1), (2, 900, 0), (3, 1050, 1), (4, 1200, -1)], halves);
        Assert.Equal(1200, engine.MatchDur);
        foreach (var (last, end) in lastTicks.Zip([450, 900, 1050, 1200]))
        {
            var added = last + 1 - end;
            Assert.True(added is > 0 and <= 80 && added % 8 == 0, $"{added} ticks after {end}");
        }
    }

    /// <summary>In steps of 48 seconds.</summary>
    [Theory]
    [InlineData(1, 0, 2)]
    [InlineData(1, 12, 4)]
    [InlineData(2, 18, 5)]
    [InlineData(3, 8, 2)]
    [InlineData(4, 20, 3)]
    public void Many_fouls_make_for_more_added_time(int period, int fouls, int most)
    {
        var engine = world.Begin();
        List<int> added = [];
        for (var i = 0; i < 200; i++)
        {
            (engine._stateIndex, engine._matchTicks, engine._halfTime, engine._inInjuryTime) = (period, 10, 11, false);
            engine._foulsInHalf = fouls;
            MatchWorld.Frame(engine);
            added.Add(engine._injuryTimeAmount);
        }
        Assert.Equal((8, 8 * most), (added.Min(), added.Max()));
    }

    /// <summary>His side is rated 70 and defends without need, so that he changes the plan whenever he thinks.</summary>
    [Theory, InlineData(99, 35), InlineData(70, 70), InlineData(68, 100)]
    public void The_better_a_manager_the_sooner_he_thinks_his_plan_over_again(int rating, int ticks)
    {
        var engine = world.Begin();
        var side = engine.GetTeam(0);
        SquadWorld.Rate(side._manager!, rating, StaffType.Manager);
        Player[] men = [.. side._activePlayers!];
        List<int> thoughts = [];
        engine.GamePlan_Event += (club, _, _, _) =>
        {
            if (club == world.Home) thoughts.Add(engine._matchTicks);
        };
        engine.MatchUpdated_Event += () => // whatever happened, the side is as strong as before
        {
            men.CopyTo(side._activePlayers, 0);
            foreach (var player in men) player._statModifier = 1;
        };
        (engine._stateIndex, engine._matchTicks, engine._halfTime) = (2, 520, 900);
        while (thoughts.Count < 2)
        {
            (side.gamePlan, engine._hGoals, engine._aGoals) = (GamePlan.VeryDefensive, 0, 0);
            MatchWorld.Frame(engine);
        }
        Assert.Equal(ticks, thoughts[1] - thoughts[0]);
    }

    /// <summary>Whoever closes the program while he isn't winning has lost.</summary>
    [Theory, InlineData(2, 1, false), InlineData(0, 2, true)]
    public void Leaving_a_match_is_no_way_out_of_a_defeat(byte ours, byte theirs, bool isLost)
    {
        using var career = new MatchWorld(userPlays: true);
        var engine = career.Begin();
        engine.MatchUpdated_Event += () => (engine._hGoals, engine._aGoals) = engine._stateIndex == 1 ? ((byte)0, (byte)0) : (ours, theirs);
        while (engine._stateIndex == 1) MatchWorld.Frame(engine);
        Assert.True(ForcedLoss.IsDue);
        engine.SkipToEnd();
        Assert.Equal(isLost, ForcedLoss.IsDue);
    }
}
