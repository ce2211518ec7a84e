namespace Pitchvane.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>What the game has to say to its developers. The hosts decide where it goes.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    private static void Write(LogLevel level, string text) => Written?.Invoke(level, text);
}
