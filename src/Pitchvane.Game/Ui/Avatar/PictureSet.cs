namespace Pitchvane.Game;

/// <summary>Numbered pictures of one kind, each read when it is first asked for. The files may count from 1.</summary>
public sealed class PictureSet(string path, int count, int first = 0)
{
    private readonly Picture?[] pictures = new Picture?[count];

    public int Count => pictures.Length;

    /// <summary>From 0; null outside the set.</summary>
    public Picture? this[int index] => (uint)index < (uint)pictures.Length
        ? pictures[index] ??= Picture.Load($"art/{string.Format(path, index + first)}.svg")
        : null;
}
