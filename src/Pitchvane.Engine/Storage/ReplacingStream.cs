namespace Pitchvane.Engine;

/// <summary>Writes beside a file and takes its place on <see cref="Commit"/>; without it the old file stays.</summary>
public sealed class ReplacingStream : FileStream
{
    private readonly string path;
    private bool committed;

    internal ReplacingStream(string path, bool isSecret) : base(Prepare(path), Describe(isSecret))
    {
        this.path = path;
    }

    public void Commit()
    {
        Flush(flushToDisk: true);
        base.Dispose(disposing: true);
        Files.ReplaceFile(path, Name);
        committed = true;
    }

    protected override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && !committed) Files.DeleteFile(Name);
    }

    /// <summary>What a broken-off attempt has left goes first: it may be open to others.</summary>
    private static string Prepare(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        Files.DeleteFile(path + ".new");
        return path + ".new";
    }

    private static FileStreamOptions Describe(bool isSecret)
    {
        var options = new FileStreamOptions
        {
            Mode = FileMode.Create,
            Access = FileAccess.Write,
            Share = FileShare.None,
            BufferSize = 1 << 16,
        };
        if (isSecret && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
