using System.Collections;

namespace Pitchvane.Game;

/// <summary>Files that are plain runs of records.</summary>
internal static class RecordFile
{
    private const int RecordsAtOnce = 1000;

    public static void Write<T>(string path, IReadOnlyList<T> records) where T : IRecord
    {
        var pass = new RecordPass();
        foreach (var record in records) record.PassFields(pass);
        Files.WriteBytes(path, pass.Bytes);
    }

    /// <summary>Appends the file's records to the list, some at a time.</summary>
    public static IEnumerator Read<T>(string path, int saveVersion, List<T> records) where T : IRecord, new() =>
        Read(Files.ReadBytes(path), Path.GetFileName(path), saveVersion, records);

    public static IEnumerator Read<T>(byte[] file, string name, int saveVersion, List<T> records) where T : IRecord, new()
    {
        if (file.Length == 0) throw new InvalidDataException($"{name} is empty");
        for (var pass = new RecordPass(file, saveVersion); pass.Left > 0;)
        {
            ReadSome(pass, name, records);
            yield return null;
        }
    }

    private static void ReadSome<T>(RecordPass pass, string name, List<T> records) where T : IRecord, new()
    {
        try
        {
            for (var i = 0; i < RecordsAtOnce && pass.Left > 0; i++)
            {
                var record = new T();
                record.PassFields(pass);
                records.Add(record);
            }
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException($"{name}, record {records.Count + 1}: {e.Message}", e);
        }
    }
}
