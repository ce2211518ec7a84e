namespace Pitchvane.Game;

public static partial class DataManager
{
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
}
