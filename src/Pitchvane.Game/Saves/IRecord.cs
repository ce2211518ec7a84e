namespace Pitchvane.Game;

/// <summary>What a save holds as a run of bytes.</summary>
public interface IRecord
{
    /// <summary>The one list of its fields, in the order of the file. Later ones stand behind <c>if (pass.Version >= n)</c>.</summary>
    void PassFields(RecordPass pass);
}

public static class Records
{
    public static byte[] Serialize(this IRecord record)
    {
        var pass = new RecordPass();
        record.PassFields(pass);
        return pass.Bytes.ToArray();
    }

    /// <summary>Fills a new record from the bytes at the index and returns where the next one begins.</summary>
    public static int Deserialize(this IRecord record, byte[] data, int index = 0, int saveVersion = DataManager.SAVE_VERSION)
    {
        var pass = new RecordPass(data, saveVersion, index);
        record.PassFields(pass);
        return pass.Index;
    }
}
