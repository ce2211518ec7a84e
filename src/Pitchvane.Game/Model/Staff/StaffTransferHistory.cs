using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A staff member's move, kept some days for the news.</summary>
public sealed class StaffTransferHistory : IListData
{
    [JsonIgnore] public Staff? staff;
    public int staffID = -1;
    public int fromID;
    public int toID;
    public DateTime timeStamp;
    [JsonIgnore] public Club? from;
    [JsonIgnore] public Club? to;
    public int term;
}
