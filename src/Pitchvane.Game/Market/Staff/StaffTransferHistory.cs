using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A staff member's move, kept some days for the news.</summary>
public sealed class StaffTransferHistory
{
    [JsonIgnore] public Staff? staff;
    public int staffID = -1;
    public int fromID;
    public int toID;
    public DateTime timeStamp;
    [JsonIgnore] public Club? from;
    [JsonIgnore] public Club? to;

    /// <summary>Years of contract; 0 when he was dismissed.</summary>
    public int term;

    public void AddTransfer(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int contractYears)
    {
        staff = transferStaff;
        staffID = transferStaff._staffID;
        from = transferFrom;
        fromID = transferFrom?._clubID ?? 0;
        to = transferTo;
        toID = transferTo?._clubID ?? 0;
        timeStamp = transferDate;
        term = contractYears;
    }
}
