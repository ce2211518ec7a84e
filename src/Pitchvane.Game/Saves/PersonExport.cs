namespace Pitchvane.Game;

/// <summary>The short record of a player or staff member in the name packs that people share.</summary>
internal static class PersonExport
{
    public static byte[] Write(short id, string name, int avatarID)
    {
        var pass = new RecordPass();
        PassFields(pass, ref id, ref name, ref avatarID);
        return pass.Bytes.ToArray();
    }

    /// <summary>Returns where the next record begins.</summary>
    public static int Read(byte[] data, int index, out short id, out string name, out int avatarID)
    {
        (id, name, avatarID) = (0, "", 0);
        var pass = new RecordPass(data, index: index);
        PassFields(pass, ref id, ref name, ref avatarID);
        return pass.Index;
    }

    private static void PassFields(RecordPass pass, ref short id, ref string name, ref int avatarID)
    {
        pass.Int16(ref id);
        pass.Text(ref name);
        pass.Int32(ref avatarID);
    }
}
