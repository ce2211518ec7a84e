namespace Pitchvane.Game;

/// <summary>Faces painted lately, so that a person costs nothing the second time he is seen.</summary>
public static class FaceCache
{
    private const long MaxBytes = 64 << 20;

    private static readonly Dictionary<Key, LinkedListNode<(Key Key, Bitmap Face)>> known = [];
    private static readonly LinkedList<(Key Key, Bitmap Face)> latestFirst = [];
    private static long bytes;

    static FaceCache() => Memory.Releasing += Clear;

    private readonly record struct Key(Person Who, Expression Expression, int Pixels)
    {
        public long Bytes => 4L * Pixels * Pixels;
    }

    /// <param name="side">In points of the screen; the picture has as many pixels as it takes there.</param>
    public static Bitmap Get(Person who, Expression expression, float side)
    {
        var pixels = Math.Max(1, (int)MathF.Ceiling(side * Ui.PixelScale));
        var key = new Key(who, expression, pixels);
        if (known.TryGetValue(key, out var node))
        {
            latestFirst.Remove(node);
            latestFirst.AddFirst(node);
            return node.Value.Face;
        }
        var face = Picture.Paint(pixels, pixels, canvas =>
        {
            canvas.Scale(pixels / side);
            FacePainter.Paint(canvas, side, who, expression);
        });
        known[key] = latestFirst.AddFirst((key, face));
        bytes += key.Bytes;
        while (bytes > MaxBytes && latestFirst.Count > 1) Forget(latestFirst.Last!);
        return face;
    }

    public static void Clear()
    {
        while (latestFirst.Last is { } oldest) Forget(oldest);
    }

    private static void Forget(LinkedListNode<(Key Key, Bitmap Face)> node)
    {
        latestFirst.Remove(node);
        known.Remove(node.Value.Key);
        bytes -= node.Value.Key.Bytes;
        node.Value.Face.Dispose();
    }
}
