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
            var error = file.Error ?? Files.Try(() => Files.WriteBytes(GlobalFilePath + name, file.Bytes));
            if (error is null) continue;
            Log.Error($"Can't copy file : {name}, Error : {error}");
            isWhole = false;
        }
        if (isWhole) Settings.SetInt(CopiedKey, 1);
    }
}
