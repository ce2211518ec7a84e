namespace Pitchvane.Game;

/// <summary>An entry of a name pack: what people may share and change of a staff member.</summary>
public static class StaffExport
{
    public static byte[] SerializeEditorExportData(Staff staff) => PersonExport.Write(staff._staffID, staff._name, staff._avatarID);

    public static int DeserializeEditorExportData(byte[] data, int index, out short staffID, out string name, out int avatarID) =>
        PersonExport.Read(data, index, out staffID, out name, out avatarID);
}
