/*
 * Turns a finished scene into the bytes of one clip. Write stores the length, the shooter and the
 * passer, then the whole Mark of each man and of the ball at frame 0, and after that one record of
 * differences for each later frame. The array before carries the last rounded marks from frame to
 * frame, so frames must be written in order. A mirrored clip differs in the sign of X, the poses
 * and the ball's direction.
 */
using System.Numerics;
using System.Buffers.Binary;

namespace Pitchvane.Lab.Clips;

/// <summary>Writes a clip. Places are rounded, and their differences stored: rounded speeds would let everybody drift.</summary>
public static class ClipFile
{
    private const int Ball = Replay.Players;

    /// <summary>The ball shows another of its pictures whenever it has rolled so far, in yards.</summary>
    private const float BallPicture = 0.17f;

    public static byte[] Write(Scene scene, bool isMirrored)
    {
        var data = new byte[Replay.HeaderLength + Replay.DeltaLength * scene.Length];
        BinaryPrimitives.WriteInt32LittleEndian(data, scene.Length);
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(4), scene.Shot.Man);
        // The last other man numbered below 11 to touch the ball, or -1 if there is none.
        var passer = scene.Touches.FindLast(x => x.Man != scene.Shot.Man && x.Man < 11)?.Man ?? -1;
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(8), passer);
        var before = new Mark[Replay.Players + 1];
        float rolled = 0;
        // Length counts the steps, so the scene must hold Length + 1 moments; frame 0 goes into
        // the header and frame 1 into the first record.
        for (var frame = 0; frame <= scene.Length; frame++)
        {
            var way = frame == 0 ? Vector2.Zero : scene.Ball[frame].Place - scene.Ball[frame - 1].Place;
            rolled += way.Length();
            for (var i = 0; i <= Ball; i++)
            {
                var mark = i == Ball ? OfBall(scene.Ball[frame], way, rolled, before[Ball], isMirrored)
                    : OfMan(scene.People[i][frame], scene.Poses[i][frame], isMirrored);
                if (frame == 0) mark.WriteTo(data.AsSpan(12 + 10 * i));
                else mark.WriteStep(data.AsSpan(Replay.HeaderLength + Replay.DeltaLength * (frame - 1) + 4 * i), before[i]);
                before[i] = mark;
            }
            if (frame == 0) continue;
            // The last four bytes of a record take the ball's direction and the frame's events;
            // the steps themselves carry no direction.
            var end = data.AsSpan(Replay.HeaderLength + Replay.DeltaLength * frame - 4);
            BinaryPrimitives.WriteUInt16LittleEndian(end, (ushort)before[Ball].Direction);
            BinaryPrimitives.WriteUInt16LittleEndian(end[2..], (ushort)scene.Events[frame]);
        }
        return data;
    }

    private static Mark OfMan(Moment moment, FigureFrame pose, bool isMirrored)
    {
        if (isMirrored) pose = pose.FlipX();
        return Mark.At(moment.Place, moment.Height, isMirrored, pose.Number, pose.Direction * 512);
    }

    private static Mark OfBall(BallState ball, Vector2 way, float rolled, Mark before, bool isMirrored)
    {
        var angle = Film.Angle(isMirrored ? way with { X = -way.X } : way);
        // A full turn is 4096, and the mask brings negative angles round: a quarter turn back is
        // -1024, which becomes 3072. A ball that hardly moves keeps its last direction, as its
        // angle would mean little.
        var direction = way.Length() > 0.01f ? (int)MathF.Round(angle * 2048 / MathF.PI) & 4095 : before.Direction;
        return Mark.At(ball.Place, ball.Height, isMirrored, (int)(rolled / BallPicture) % KRBData.iBallFrameCount, direction);
    }

    private readonly record struct Mark(int X, int Y, int Z, int Picture, int Direction)
    {
        public static Mark At(Vector2 place, float height, bool isMirrored, int picture, int direction) =>
            new(Units(isMirrored ? -place.X : place.X), Units(height), Units(place.Y), picture, direction);

        public void WriteTo(Span<byte> data)
        {
            foreach (var value in (ReadOnlySpan<int>)[X, Y, Z, Picture, Direction])
            {
                BinaryPrimitives.WriteInt16LittleEndian(data, (short)value);
                data = data[2..];
            }
        }

        public void WriteStep(Span<byte> data, Mark before)
        {
            // A step outside -128 to 127 units throws an OverflowException instead of wrapping
            // into a wrong place.
            data[0] = (byte)checked((sbyte)(X - before.X));
            data[1] = (byte)checked((sbyte)(Y - before.Y));
            data[2] = (byte)checked((sbyte)(Z - before.Z));
            data[3] = (byte)Picture;
        }

        private static int Units(float yards) => (int)MathF.Round(yards * KRBData.iUnitsPerYard);
    }
}
