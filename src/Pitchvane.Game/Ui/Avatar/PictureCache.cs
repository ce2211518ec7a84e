namespace Pitchvane.Game;

/// <summary>Pictures painted lately, so that whatever is seen again costs nothing.</summary>
internal sealed class PictureCache<TKey> where TKey : notnull
{
    private readonly Dictionary<TKey, LinkedListNode<(TKey Key, Bitmap Picture)>> known = [];
    private readonly LinkedList<(TKey Key, Bitmap Picture)> latestFirst = [];
    private readonly long mostBytes;
    private long bytes;

    public PictureCache(long mostBytes)
    {
        this.mostBytes = mostBytes;
        Memory.Releasing += Clear;
    }

    public bool Has(TKey key) => known.ContainsKey(key);

    public Bitmap Get(TKey key, Func<Bitmap> paint)
    {
        if (known.TryGetValue(key, out var node))
        {
            latestFirst.Remove(node);
            latestFirst.AddFirst(node);
            return node.Value.Picture;
        }
        var picture = paint();
        known[key] = latestFirst.AddFirst((key, picture));
        bytes += picture.Bytes;
        while (bytes > mostBytes && latestFirst.Count > 1) Forget(latestFirst.Last!);
        return picture;
    }

    public void Clear()
    {
        while (latestFirst.Last is { } oldest) Forget(oldest);
    }

    private void Forget(LinkedListNode<(TKey Key, Bitmap Picture)> node)
    {
        latestFirst.Remove(node);
        known.Remove(node.Value.Key);
        bytes -= node.Value.Picture.Bytes;
        node.Value.Picture.Dispose();
    }
}
