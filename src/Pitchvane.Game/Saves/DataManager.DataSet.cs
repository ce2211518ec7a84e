namespace Pitchvane.Game;

/// <summary>A new career begins with a copy of the packaged world.</summary>
public static partial class DataManager
{
    private static readonly string[] _dataFiles = [clubsBinary, playersBinary, staffBinary];

    /// <summary>There are two casts of people for the same clubs.</summary>
    public static bool IsDataSetFile(string name) => name != clubsBinary;

    /// <summary>The cast that a new game was last prepared with.</summary>
    public static int DataSet { get; private set; } = 1;

    /// <summary>Puts the world where a new game is loaded from. Null when it lies there whole, otherwise what stood in the way.</summary>
    public static string? SetDataSet(int newSet)
    {
        DataSet = newSet < 2 ? 1 : 2;
        foreach (var name in _dataFiles)
        {
            var file = Assets.Read(IsDataSetFile(name) ? $"DataSet{DataSet}/{name}" : name);
            if ((file.Error ?? Files.Try(() => Files.WriteBytes(SaveFolders.Root + name, file.Bytes))) is not { } error) continue;
            Log.Error($"Can't copy file : {name}, Error : {error}");
            return error;
        }
        return null;
    }
}
