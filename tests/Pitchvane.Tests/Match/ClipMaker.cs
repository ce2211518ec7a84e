using static Pitchvane.Game.KRBData;
using static Pitchvane.Game.Replay;

namespace Pitchvane.Tests.Match;

/// <summary>A plain clip: 22 men stand, a forward walks up the pitch with the ball before him.</summary>
internal static class ClipMaker
{
    public const int Scorer = 9;

    /// <summary>The scorer at first, in clip units.</summary>
    public const int X = 60, Z = 300;

    public static byte[] Make(int frames, params (int At, HighlightEvents What)[] events) => Make(frames, Scorer, events);

    public static byte[] Make(int frames, int key, params (int At, HighlightEvents What)[] events)
    {
        var stream = new MemoryStream();
        var data = new BinaryWriter(stream);
        foreach (var number in (int[])[frames, key, -1]) data.Write(number);
        for (var i = 0; i <= Players; i++)
        {
            var (x, z) = i is Scorer or Players ? (X, Z) : (-200 + i * 18, i * 12);
            foreach (var number in (int[])[x, 0, z, i == Players ? 0 : 208, 0]) data.Write((short)number);
        }
        for (var frame = 0; frame < frames; frame++)
        {
            for (var i = 0; i <= Players; i++) data.Write([0, 0, (byte)(i is Scorer or Players ? 1 : 0),
                (byte)(i == Players ? frame % 11 : i == Scorer ? 136 + frame / 6 % 8 : 208)]);
            data.Write((ushort)1024);
            data.Write((ushort)events.Where(x => x.At == frame).Aggregate(HighlightEvents.None, (all, x) => all | x.What));
        }
        return stream.ToArray();
    }
}
