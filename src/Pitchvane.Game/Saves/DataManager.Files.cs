namespace Pitchvane.Game;

public static partial class DataManager
{
    private const int MostMessages = 10_000;

    /// <summary>The folder from which the career goes on; ends in a slash.</summary>
    public static string GlobalFilePath { get; set; } = Files.DataFolder + "/";

    public static string ToJSON(object saveObject) => Json.Write(saveObject);

    /// <summary>Tells whether the file was written; a refusal is logged.</summary>
    public static void WriteDataFile(string fileName, string fileData, Action<bool> callback)
    {
        var error = Files.Try(() => Files.WriteText(GlobalFilePath + fileName, fileData));
        if (error is not null) Log.Error($"An error occurred writing the file : {fileName}, Error : {error}");
        callback(error is null);
    }

    /// <summary>Null when the save has no such file; a damaged one throws.</summary>
    public static T? ReadSideFile<T>(string path) where T : class => Files.Exists(path) ? Json.Read<T>(Files.ReadText(path)) : null;

    /// <summary>
    /// Messages that wait for the user, as far as the game knows their kind. Nobody lets so many wait that the file could only have
    /// been made to be slow.
    /// </summary>
    public static List<T>? ReadMessages<T>(string path, Predicate<T> isKnown) where T : class
    {
        if (ReadSideFile<List<T?>>(path) is not { } saved) return null;
        if (saved.Count > MostMessages) throw new InvalidDataException($"{saved.Count} messages in {path}");
        return [.. saved.OfType<T>().Where(x => isKnown(x))];
    }
}
