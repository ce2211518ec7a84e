using System.Numerics;

namespace Pitchvane.Desktop;

/// <summary>What was written behind the program's name.</summary>
internal sealed record Options
{
    public string? Data { get; private init; }

    public Vector2? Size { get; private init; }

    /// <summary>Null for what was chosen last.</summary>
    public bool? IsFull { get; private init; }

    /// <summary>For those who work on the game.</summary>
    public bool Debug { get; private init; }

    public bool Help { get; private init; }

    /// <summary>Null when something in it makes no sense.</summary>
    public static Options? Read(string[] args)
    {
        var options = new Options();
        for (var i = 0; i < args.Length; i++)
        {
            var value = i + 1 < args.Length ? args[i + 1] : "";
            switch (args[i])
            {
                case "--data" when value.Length > 0:
                    options = options with { Data = value.TrimEnd('"') }; // "D:\Saves\" ends in one, as Windows reads it
                    i++;
                    break;
                case "--size" when ReadSize(value) is { } size:
                    options = options with { Size = size };
                    i++;
                    break;
                case "--windowed":
                    options = options with { IsFull = false };
                    break;
                case "--full":
                    options = options with { IsFull = true };
                    break;
                case "--debug":
                    options = options with { Debug = true };
                    break;
                case "--help":
                    options = options with { Help = true };
                    break;
                case var mark when mark.StartsWith("-psn_"): // written by a Mac itself when somebody first opens what he downloaded
                    break;
                default:
                    return null;
            }
        }
        return options;
    }

    /// <summary>Null when no window is like that.</summary>
    public static Vector2? ToSize(int across, int down) =>
        across is >= 400 and <= 16384 && down is >= 400 and <= 16384 ? new Vector2(across, down) : null;

    private static Vector2? ReadSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out var across) && int.TryParse(height, out var down)
            ? ToSize(across, down)
            : null;
}
