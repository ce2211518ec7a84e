using System.Collections;

namespace Pitchvane.Game;

/// <summary>Files that are plain runs of records.</summary>
internal static class RecordFile
{
    private const int RecordsAtOnce = 1000, Samples = 100;

    /// <summary>Takes the records some at a time; the disk is busy beside the game. A file without any could not be read.</summary>
    public static IEnumerator Write<T>(string path, IReadOnlyList<T> records) where T : IRecord
    {
        if (records.Count == 0) throw new InvalidDataException($"{Path.GetFileName(path)} would be empty");
        var pass = new RecordPass(EstimateSize(records));
        yield return LongWork.ForEach(records, x => x.PassFields(pass), RecordsAtOnce);
        yield return LongWork.Beside(() => Files.WriteBytes(path, pass.Bytes));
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

    /// <summary>A little more than all of them take, or there would soon be a second, larger array.</summary>
    private static int EstimateSize<T>(IReadOnlyList<T> records) where T : IRecord
    {
        var sample = new RecordPass();
        var step = Math.Max(1, records.Count / Samples);
        for (var i = 0; i < records.Count; i += step) records[i].PassFields(sample);
        return sample.Bytes.Length * step * 9 / 8;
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
