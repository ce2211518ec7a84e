namespace Pitchvane.Engine;

/// <summary>
/// Pictures painted lately, so that whatever is seen again costs nothing. Those that nobody has seen for longest go first.
/// </summary>
public sealed class PictureCache<TKey> where TKey : notnull
{
    private readonly Dictionary<TKey, LinkedListNode<(TKey Key, Bitmap Picture)>> known = [];
    private readonly LinkedList<(TKey Key, Bitmap Picture)> latestFirst = [];
    private readonly int mostWindows;

    /// <param name="mostWindows">It holds as many pixels as so many windows.</param>
    public PictureCache(int mostWindows)
    {
        this.mostWindows = mostWindows;
        Memory.Releasing += Clear;
    }

    public long Bytes { get; private set; }

    public bool Has(TKey key) => known.ContainsKey(key);

    public Bitmap Get(TKey key, Func<Bitmap> paint) => Find(key) ?? Add(key, paint());

    public Bitmap? Find(TKey key)
    {
        if (!known.TryGetValue(key, out var node)) return null;
        latestFirst.Remove(node);
        latestFirst.AddFirst(node);
        return node.Value.Picture;
    }

    public Bitmap Add(TKey key, Bitmap picture)
    {
        known.Add(key, latestFirst.AddFirst((key, picture)));
        Bytes += picture.Bytes;
        while (Bytes > mostWindows * Ui.WindowBytes && latestFirst.Count > 1) Forget(latestFirst.Last!);
        return picture;
    }

    public void Forget(TKey key)
    {
        if (known.TryGetValue(key, out var node)) Forget(node);
    }

    public void Clear()
    {
        while (latestFirst.Last is { } oldest) Forget(oldest);
    }

    private void Forget(LinkedListNode<(TKey Key, Bitmap Picture)> node)
    {
        latestFirst.Remove(node);
        known.Remove(node.Value.Key);
        Bytes -= node.Value.Picture.Bytes;
        node.Value.Picture.Dispose();
    }
}
