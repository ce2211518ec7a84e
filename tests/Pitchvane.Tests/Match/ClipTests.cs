using System.Buffers.Binary;
using System.Text;
using Outcome = Pitchvane.Game.HighlightsDB.Outcome;

namespace Pitchvane.Tests.Match;

/// <summary>Clips of shots and goals: how they are found and stepped through.</summary>
public sealed class ClipTests
{
    [Theory]
    [InlineData(ShotType.ShortShot, Outcome.Save, false, "SHORT,HEADS")]
    [InlineData(ShotType.ShortShot, Outcome.Save, true, "ROUND")]
    [InlineData(ShotType.LongShot, Outcome.Save, false, "FAR01")]
    [InlineData(ShotType.Rebound, Outcome.Save, false, "AGAIN")]
    [InlineData((ShotType)9, Outcome.Save, false, "")]
    [InlineData(ShotType.ShortShot, Outcome.OffsideGoal, false, "")]
    public void A_clip_looks_like_the_shot(ShotType shotType, Outcome outcome, bool isCorner, string names)
    {
        var db = HighlightsDB.Read(
            Database([("SHORT", 0, 0, 1), ("HEADS", 2, 2, 8), ("ROUND", 0, 0, 16), ("FAR01", 1, 0, 1), ("AGAIN", 0, 0, 4)]));
        Assert.Equal(names, string.Join(',', ClipSearch.For(outcome, shotType, isCorner: isCorner).In(db).Select(x => x.sName)));
    }

    [Fact]
    public void A_step_moves_everybody_and_tells_its_events_until_they_are_read()
    {
        var clip = Replay.Read(Clip(steps: 5))!;
        clip.ProgressTo(2.4f);
        Assert.Equal((3, 103, 30), (clip.iCurentFrame, clip.current.tPlayers[10].iPX, clip.current.tBall.iPZ));
        Assert.Same(clip.frames[3], clip.GetNextDelta(2.4f));
        Assert.Same(clip.frames[4], clip.GetNextDelta(9));
        Assert.Equal(KRBData.HighlightEvents.SFX_BALL, clip.current.iFlags);
        clip.SetCurrent(1);
        Assert.Equal((101, KRBData.HighlightEvents.SFX_BALL), (clip.current.tPlayers[10].iPX, clip.current.iFlags));
    }

    [Fact]
    public void A_damaged_clip_is_none()
    {
        Assert.Null(Replay.Read([]));
        Assert.Null(Replay.Read(Clip(steps: 5).AsSpan(..^1)));
        Assert.Null(Replay.Load("KRB/HDB/nowhere"));
    }

    /// <summary>Ends after the saves, as an older file may.</summary>
    private static byte[] Database((string Name, byte Action, byte BuildUp, byte Quality)[] saves)
    {
        var data = new List<byte>(new byte[8]) { (byte)saves.Length, 0, 0, 0 };
        foreach (var (name, action, buildUp, quality) in saves) data.AddRange([.. Encoding.ASCII.GetBytes(name), action, buildUp, quality]);
        return [.. data];
    }

    /// <summary>Player 10 goes to the right by one a step, the ball ahead by ten; at the second step it is kicked.</summary>
    private static byte[] Clip(int steps)
    {
        var data = new byte[Replay.HeaderLength + Replay.DeltaLength * steps];
        BinaryPrimitives.WriteInt32LittleEndian(data, steps);
        BinaryPrimitives.WriteInt16LittleEndian(data.AsSpan(12 + 10 * 10), 100);
        for (var i = 0; i < steps; i++)
        {
            var delta = data.AsSpan(Replay.HeaderLength + Replay.DeltaLength * i);
            (delta[40], delta[90]) = (1, 10);
            if (i == 1) delta[94] = (byte)KRBData.HighlightEvents.SFX_BALL;
        }
        return data;
    }
}
