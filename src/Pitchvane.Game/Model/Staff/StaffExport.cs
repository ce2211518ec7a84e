namespace Pitchvane.Game;

/// <summary>A name pack's entry: what a shared pack may change of a staff member.</summary>
public static class StaffExport
{
    [NotYet("name packs of staff")]
    public static void SerializeEditorExportData(RecordWriter writer, Staff staff) { }

    [NotYet("name packs of staff")]
    public static void DeserializeEditorExportData(ref RecordReader reader, out short staffID, out string name, out int avatarID) => (staffID, name, avatarID) = (0, "", 0);
}
