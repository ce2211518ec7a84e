namespace Pitchvane.Game;

public static partial class DataManager
{
    private const int MostMessages = 10_000;

    /// <summary>The folder of the save being read or written; ends in a slash.</summary>
    public static string GlobalFilePath { get; set; } = Files.DataFolder + "/";

    public static string ToJSON(object saveObject) => Json.Write(saveObject);

    /// <summary>Tells whether the file was written; a refusal is logged.</summary>
    public static void WriteDataFile(string fileName, string fileData, Action<bool> callback)
    {
        var error = Files.Try(() => Files.WriteText(GlobalFilePath + fileName, fileData));
        if (error is not null) Log.Error($"An error occurred writing the file : {fileName}, Error : {error}");
        callback(error is null);
    }

    /// <summary>False when the file could not be written.</summary>
    public static bool WriteSideFile(string fileName, object content)
    {
        var isWritten = false;
        WriteDataFile(fileName, ToJSON(content), done => isWritten = done);
        return isWritten;
    }

    /// <summary>Null when the save has no such file; a damaged one throws.</summary>
    public static T? ReadSideFile<T>(string fileName) where T : class
    {
        var path = GlobalFilePath + fileName;
        return Files.Exists(path) ? Json.Read<T>(Files.ReadText(path)) : null;
    }

    /// <summary>
    /// Messages that wait for the user, as far as the game knows their kind. Nobody lets so many wait that the file could only have
    /// been made to be slow.
    /// </summary>
    public static List<T>? ReadMessages<T>(string fileName, Predicate<T> isKnown) where T : class
    {
        if (ReadSideFile<List<T?>>(fileName) is not { } saved) return null;
        if (saved.Count > MostMessages) throw new InvalidDataException($"{saved.Count} messages in {fileName}");
        return [.. saved.OfType<T>().Where(x => isKnown(x))];
    }
}
