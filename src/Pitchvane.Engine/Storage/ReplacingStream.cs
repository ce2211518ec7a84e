namespace Pitchvane.Engine;

/// <summary>Writes beside a file and takes its place on <see cref="Commit"/>; without it the old file stays.</summary>
public sealed class ReplacingStream : FileStream
{
    private readonly string path;
    private bool committed;

    internal ReplacingStream(string path) : base(Prepare(path), FileMode.Create, FileAccess.Write, FileShare.None, 1 << 16)
    {
        this.path = path;
    }

    public void Commit()
    {
        Flush(flushToDisk: true);
        base.Dispose(disposing: true);
        File.Move(Name, path, overwrite: true);
        committed = true;
    }

    protected override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && !committed) File.Delete(Name);
    }

    private static string Prepare(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        return path + ".new";
    }
}
