namespace Pitchvane.Game;

/// <summary>For those who work on the game. Nobody else gets to see any of it.</summary>
public static class Debugger
{
    private const int namesInLine = 500;

    /// <summary>The program was started with the option for it.</summary>
    public static bool IsOn { get; set; }

    /// <summary>The names of all pictures that were read, in their order.</summary>
    public static void ListLoadedTextures()
    {
        foreach (var names in Picture.Loaded.Select((x, i) => $"{i}. {x}\n").Chunk(namesInLine)) Log.Info(string.Concat(names));
    }
}
