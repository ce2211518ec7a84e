namespace Pitchvane.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>What the game has to say to its developers. The hosts decide where it goes.</summary>
public static class Log
{
    private static readonly HashSet<string> saidOnce = [];

    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    /// <summary>For what would otherwise be said with every picture.</summary>
    public static void WarnOnce(string text)
    {
        if (saidOnce.Add(text)) Warning(text);
    }

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Matches that are played side by side have things to say too.</summary>
    private static void Write(LogLevel level, string text)
    {
        lock (saidOnce) Written?.Invoke(level, text);
    }
}
