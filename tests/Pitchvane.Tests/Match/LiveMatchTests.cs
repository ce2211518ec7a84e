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
