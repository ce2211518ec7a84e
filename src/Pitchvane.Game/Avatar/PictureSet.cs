namespace Pitchvane.Game;

/// <summary>Numbered pictures of one kind, each read when it is first asked for.</summary>
public sealed class PictureSet(string path, int count)
{
    private readonly Picture?[] pictures = new Picture?[count];

    public int Count => pictures.Length;

    /// <summary>Null outside the set.</summary>
    public Picture? this[int index] => (uint)index < (uint)pictures.Length
        ? pictures[index] ??= Picture.Load($"art/{string.Format(path, index)}.svg")
        : null;
}
