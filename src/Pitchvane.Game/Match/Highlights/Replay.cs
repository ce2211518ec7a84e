using System.Buffers.Binary;

namespace Pitchvane.Game;

/// <summary>
/// A clip: where 22 players and the ball are at each moment, as a first picture and the steps from there. Players 0 to 10 attack the
/// top of the screen, 0 and 11 are the keepers. A clip of N steps has the moments 0 to N - 1; the last step only leads out of it.
/// </summary>
public sealed partial class Replay
{
    public const int Players = 22, HeaderLength = 242, DeltaLength = 96;

    public readonly TReplayFrame init = new(), current = new();
    public readonly TReplayFrameDelta[] frames;
    public readonly int iKeyPlayerID, iSecondaryPlayerID;

    private Replay(ReadOnlySpan<byte> data)
    {
        frames = new TReplayFrameDelta[BinaryPrimitives.ReadInt32LittleEndian(data)];
        iKeyPlayerID = BinaryPrimitives.ReadInt32LittleEndian(data[4..]);
        iSecondaryPlayerID = BinaryPrimitives.ReadInt32LittleEndian(data[8..]);
        for (var i = 0; i < Players; i++) init.tPlayers[i] = TReplayObj.Read(data[(12 + 10 * i)..]);
        init.tBall = TReplayObj.Read(data[232..]);
        for (var i = 0; i < frames.Length; i++) frames[i] = new(data[(HeaderLength + DeltaLength * i)..]);
        SetCurrent(0);
    }

    public int iFrameCount => frames.Length;

    /// <summary>The moment that <see cref="current"/> holds.</summary>
    public int iCurentFrame { get; private set; }

    /// <summary>From a path of the assets; null when the clip is missing or damaged, so that the match goes on without it.</summary>
    public static Replay? Load(string path)
    {
        var file = Assets.Read(path);
        if (file.Error is null && Read(file.Bytes) is { } clip) return clip;
        Log.Warning(file.Error ?? $"{path} is no clip");
        return null;
    }

    public static Replay? Read(ReadOnlySpan<byte> data)
    {
        if (data.Length < HeaderLength + DeltaLength) return null;
        var count = BinaryPrimitives.ReadInt32LittleEndian(data);
        return count > 0 && data.Length == HeaderLength + (long)DeltaLength * count ? new(data) : null;
    }

    /// <summary>Events that nobody has read yet stay.</summary>
    public void SetCurrent(int iFrame)
    {
        init.tPlayers.CopyTo(current.tPlayers, 0);
        current.tBall = init.tBall;
        for (iCurentFrame = 0; iCurentFrame < iFrame; iCurentFrame++) Move(frames[iCurentFrame]);
    }

    /// <summary>One step on.</summary>
    public void Progress()
    {
        Move(frames[iCurentFrame]);
        current.iFlags |= frames[iCurentFrame].iFlags;
    }

    /// <summary>On to the moment at or after a time between two.</summary>
    public void ProgressTo(float fPos)
    {
        while (iCurentFrame < fPos && iCurentFrame < iFrameCount)
        {
            Progress();
            iCurentFrame++;
        }
    }

    /// <summary>How near each player ever comes to the ball, as a square; the clip is back at its beginning then.</summary>
    public int[] GetNearestToBall()
    {
        var nearest = Enumerable.Repeat(int.MaxValue, Players).ToArray();
        SetCurrent(0);
        foreach (var delta in frames)
        {
            for (var i = 0; i < Players; i++)
            {
                var (x, z) = (current.tPlayers[i].iPX - current.tBall.iPX, current.tPlayers[i].iPZ - current.tBall.iPZ);
                nearest[i] = Math.Min(nearest[i], x * x + z * z);
            }
            Move(delta);
        }
        SetCurrent(0);
        return nearest;
    }

    /// <summary>The step that leads on from a time, to draw what lies between two moments.</summary>
    public TReplayFrameDelta GetNextDelta(float fProgress) => frames[Math.Min(iFrameCount - 1, (int)fProgress + 1)];

    private void Move(TReplayFrameDelta delta)
    {
        for (var i = 0; i < Players; i++) current.tPlayers[i].Add(delta.tPlayers[i]);
        current.tBall.Add(delta.tBall);
        current.tBall.iDir = (short)delta.iBallDir;
    }
}
