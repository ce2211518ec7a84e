namespace Pitchvane.Engine;

/// <summary>Keeps the log of this run and of the one before in the game's folder.</summary>
public sealed class LogFile : IDisposable
{
    private readonly StreamWriter? writer;

    public LogFile(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var path = Path.Combine(folder, "log.txt");
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
            writer = new StreamWriter(path) { AutoFlush = true };
            Log.Written += Write;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log file: {e.Message}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        Files.Try(() => writer?.Dispose()); // on a full disk there is no room for the last words
    }

    private void Write(LogLevel level, string text)
    {
        try
        {
            writer?.WriteLine($"{DateTime.Now:HH:mm:ss} {level,-7} {text}");
        }
        catch (IOException)
        {
            Log.Written -= Write;
        }
    }
}
