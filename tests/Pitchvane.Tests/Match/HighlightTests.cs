using System.Numerics;
using static Pitchvane.Game.KRBData;
using static Pitchvane.Game.KRBVisual;

namespace Pitchvane.Tests.Match;

/// <summary>A clip is played with the men of the day, at their end of the pitch.</summary>
public sealed class HighlightTests
{
    private const float rate = 1.2f;

    /// <summary>The real scorer, in the shirt of his side, stands where the clip's shooter does.</summary>
    [Theory]
    [InlineData(ETeam.HOME, EEnd.NORTH, false, 4, 4, 5, 25)]
    [InlineData(ETeam.HOME, EEnd.SOUTH, true, 4, 4, -5, -25)]
    [InlineData(ETeam.AWAY, EEnd.SOUTH, false, 0, 11, 5, -25)]
    public void The_scorer_takes_the_place_of_the_clips_shooter(ETeam team, EEnd end, bool mirror, int scorer, int sprite, float x, float y)
    {
        var visual = Load(ClipMaker.Make(8), team, end, mirror);
        visual.SetKeyPlayer(scorer);
        Assert.Equal(new Vector2(x, y), visual.tSprites[sprite].At);
        Assert.Equal(end == EEnd.NORTH ? 0 : 4, visual.tSprites[sprite].Frame.Direction);
        Assert.Equal(Replay.Players, visual.tSprites.Select(s => s.At).Distinct().Count());
    }

    /// <summary>Whoever was sent off is missed where the ball is not, and never is the scorer the one who is missing.</summary>
    [Theory, InlineData(ETeam.HOME, 10, 1), InlineData(ETeam.HOME, ClipMaker.Scorer, 1), InlineData(ETeam.AWAY, 10, 12)]
    public void A_side_that_is_a_man_short_plays_its_clips_so(ETeam team, int slot, int idle)
    {
        var visual = Load(ClipMaker.Make(8));
        visual.SetKeyPlayer(4);
        visual.SendOff(team, slot);
        var missing = Enumerable.Range(0, Replay.Players).Single(x => !visual.IsOnPitch(x));
        Assert.Equal((int)team * Men + slot, missing);
        Assert.Equal(new Vector2(-200 + idle * 18, idle * 12) / iUnitsPerYard, visual.tSprites[missing].At);
        Assert.Equal(new Vector2(5, 25), visual.tSprites[4].At);
        visual.LeaveKickerAlone();
        Assert.Equal([4, Men], Enumerable.Range(0, Replay.Players).Where(visual.IsOnPitch));
    }

    /// <summary>He walks one unit with each moment of the clip, so he must come as far with each step.</summary>
    [Fact]
    public void Nobody_ever_jumps()
    {
        var visual = Load(ClipMaker.Make(60));
        var last = visual.Ball.At.Y;
        for (var i = 0; i < 40; i++)
        {
            visual.Update(rate);
            Assert.Equal(rate / iUnitsPerYard, visual.Ball.At.Y - last, 0.001f);
            last = visual.Ball.At.Y;
        }
    }

    [Theory]
    [InlineData(50, ClipMaker.Scorer, true, 134)]
    [InlineData(50, ClipMaker.Scorer, false, 34)]
    [InlineData(50, -1, true, 134)]
    public void A_goal_is_celebrated_for_its_time(int at, int shooter, bool isCelebrated, int steps)
    {
        var visual = Load(ClipMaker.Make(60, shooter, (at - 30, HighlightEvents.GOAL_ANIM), (at, HighlightEvents.CELEBRATION)));
        visual.bShowCelebration = isCelebrated;
        var start = 0;
        for (; visual.tSprites[0].Mood == KRBVisual.Mood.None && start < 100; start++) Step(visual);
        var more = 1;
        for (; !Step(visual); more++) Assert.True(more < 200);
        Assert.InRange(more, steps - 2, steps + 2);
        Assert.All(visual.tSprites, x => Assert.True(float.IsFinite(x.At.X + x.At.Y)));
    }

    /// <summary>The pass is seen again, slowly, and then for two seconds the flag.</summary>
    [Fact]
    public void An_offside_goal_is_seen_again()
    {
        var visual = Load(ClipMaker.Make(200, (100, HighlightEvents.INTENTPASS), (150, HighlightEvents.FLAG_UP)));
        var steps = 0;
        for (; !visual.bShowFlagUp; steps++) Assert.False(Step(visual) || steps > 600);
        Assert.InRange(steps, 305, 330);
        var tail = 0;
        while (!Step(visual)) tail++;
        Assert.InRange(tail, 100, 140);
    }

    [Fact]
    public void A_clip_without_events_ends_by_itself()
    {
        var visual = Load(ClipMaker.Make(12));
        Assert.Equal(10, Enumerable.Range(1, 20).First(_ => Step(visual)));
        Assert.True(new KRBVisual().Update(rate));
    }

    /// <summary>Whatever becomes of a clip, the match goes on once, and what it showed is in the score by then.</summary>
    [Theory, InlineData(null), InlineData(Key.Escape), InlineData(Key.Enter)]
    public void The_match_waits_for_a_clip_and_goes_on(Key? skip)
    {
        Assert.True(HighlightViewer.HasClips);
        using var world = new LiveWorld(speed: MatchSpeed.Slow, hasClips: true);
        var viewer = Ui.Root.Find<HighlightViewer>()!;
        for (var i = 0; i < 6000 && !viewer.IsShown; i++) world.Host.Tick(0.1f);
        Assert.True(viewer.IsPlaying);
        var tick = world.Engine._matchTicks;
        world.Host.Tick(1);
        Assert.Equal((tick, true), (world.Engine._matchTicks, world.Engine.IsPaused));
        if (skip is { } key) world.Host.Press(key);
        else for (var i = 0; i < 200 && viewer.IsPlaying; i++) world.Host.Tick(0.1f);
        Assert.False(viewer.IsPlaying || viewer.IsShown);
        world.Host.Tick(5);
        Assert.True(world.Engine._matchTicks > tick);
    }

    [Theory, InlineData(147, 195, 163), InlineData(26, 34, 30), InlineData(36, 28, 32), InlineData(208, 208, 212)]
    public void A_mirrored_figure_is_another_picture(int number, int flippedX, int flippedY)
    {
        var frame = FigureFrame.Of(number);
        Assert.Equal((number, flippedX, flippedY), (frame.Number, frame.FlipX().Number, frame.FlipY().Number));
    }

    private static bool Step(KRBVisual visual)
    {
        var isOver = visual.Update(rate);
        visual.GetFrameEvents();
        return isOver;
    }

    private static KRBVisual Load(byte[] clip, ETeam team = ETeam.HOME, EEnd end = EEnd.NORTH, bool mirror = false)
    {
        var visual = new KRBVisual();
        visual.SetFocusTeamEnd(team, end);
        visual.SetMirror(mirror);
        Assert.True(visual.Load(Replay.Read(clip)));
        return visual;
    }
}
