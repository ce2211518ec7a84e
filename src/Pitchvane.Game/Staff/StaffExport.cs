namespace Pitchvane.Game;

/// <summary>An entry of a name pack: what people may share and change of a staff member.</summary>
public static class StaffExport
{
    public static void SerializeEditorExportData(RecordWriter writer, Staff staff)
    {
        writer.Int16(staff._staffID);
        writer.Text(staff._name);
        writer.Int32(staff._avatarID);
    }

    public static void DeserializeEditorExportData(ref RecordReader reader, out short staffID, out string name, out int avatarID)
    {
        staffID = reader.Int16();
        name = reader.Text();
        avatarID = reader.Int32();
    }
}
