using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>An applicant of a search.</summary>
public sealed class StaffKeyPair
{
    public int _staffID;
    [JsonIgnore] public Staff? _staff;

    [JsonConstructor]
    private StaffKeyPair()
    {
    }

    public StaffKeyPair(Staff? staff)
    {
        if (staff == null)
        {
            Log.Error("Error");
            return;
        }
        _staffID = staff._staffID;
        _staff = staff;
    }
}
