namespace Pitchvane.Game;

/// <summary>A new career begins with a copy of the packaged world.</summary>
public static partial class DataManager
{
    private const string CopiedKey = "Binaryfilescopied";

    private static readonly string[] _dataFiles = [clubsBinary, playersBinary, staffBinary];

    public static void SetDataSet(int newSet)
    {
        GlobalFilePath = SaveFolders.Root;
        CopyFilesToPersistentDataPath(newSet < 2 ? 1 : 2);
    }

    /// <summary>There are two casts of people for the same clubs.</summary>
    public static bool IsDataSetFile(string name) => name != clubsBinary;

    /// <summary>Only a whole copy counts; what is missing is asked for again at the next start.</summary>
    private static void CopyFilesToPersistentDataPath(int dataSet)
    {
        var isWhole = true;
        foreach (var name in _dataFiles)
        {
            var file = Assets.Read(IsDataSetFile(name) ? $"DataSet{dataSet}/{name}" : name);
            var error = file.Error ?? TryWrite(GlobalFilePath + name, file.Bytes);
            if (error is null) continue;
            Log.Error($"Can't copy file : {name}, Error : {error}");
            isWhole = false;
        }
        if (isWhole) Settings.SetInt(CopiedKey, 1);
    }

    internal static string? TryWrite(string path, byte[] bytes)
    {
        try
        {
            Files.WriteBytes(path, bytes);
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return e.Message;
        }
    }
}
