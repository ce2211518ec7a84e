using System.Buffers.Binary;

namespace Pitchvane.Game;

public sealed partial class Replay
{
    /// <summary>A player or the ball: across the pitch, above it and along it, in clip units.</summary>
    public struct TReplayObj
    {
        public short iPX, iPY, iPZ, iAnimFrame, iDir;

        internal static TReplayObj Read(ReadOnlySpan<byte> data) => new()
        {
            iPX = BinaryPrimitives.ReadInt16LittleEndian(data),
            iPY = BinaryPrimitives.ReadInt16LittleEndian(data[2..]),
            iPZ = BinaryPrimitives.ReadInt16LittleEndian(data[4..]),
            iAnimFrame = BinaryPrimitives.ReadInt16LittleEndian(data[6..]),
            iDir = BinaryPrimitives.ReadInt16LittleEndian(data[8..]),
        };

        internal void Add(TReplayObjDelta delta)
        {
            iPX += delta.iPX;
            iPY += delta.iPY;
            iPZ += delta.iPZ;
            iAnimFrame = delta.iAnimFrame;
        }
    }

    public readonly record struct TReplayObjDelta(sbyte iPX, sbyte iPY, sbyte iPZ, byte iAnimFrame)
    {
        internal static TReplayObjDelta Read(ReadOnlySpan<byte> data) => new((sbyte)data[0], (sbyte)data[1], (sbyte)data[2], data[3]);
    }

    public sealed class TReplayFrame
    {
        public readonly TReplayObj[] tPlayers = new TReplayObj[Players];
        public TReplayObj tBall;

        /// <summary>All that has happened since somebody last read and cleared it.</summary>
        public KRBData.HighlightEvents iFlags;
    }

    public sealed class TReplayFrameDelta
    {
        public readonly TReplayObjDelta[] tPlayers = new TReplayObjDelta[Players];
        public readonly TReplayObjDelta tBall;
        public readonly ushort iBallDir;
        public readonly KRBData.HighlightEvents iFlags;

        internal TReplayFrameDelta(ReadOnlySpan<byte> data)
        {
            for (var i = 0; i < Players; i++) tPlayers[i] = TReplayObjDelta.Read(data[(4 * i)..]);
            tBall = TReplayObjDelta.Read(data[(4 * Players)..]);
            iBallDir = BinaryPrimitives.ReadUInt16LittleEndian(data[92..]);
            iFlags = (KRBData.HighlightEvents)BinaryPrimitives.ReadUInt16LittleEndian(data[94..]);
        }
    }
}
