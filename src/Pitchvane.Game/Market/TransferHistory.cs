using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A player's move. His name, role and face are kept, for he may be gone when it is read.</summary>
public sealed class TransferHistory
{
    public int playerID;
    [JsonIgnore] public Player? player;
    public DateTime timeStamp;

    /// <summary>-1 without a club.</summary>
    public int fromClubID;

    [JsonIgnore] public Club? from;
    public int toClubID;
    [JsonIgnore] public Club? to;

    /// <summary>-1 for a loan; the new wage when a top player signs again.</summary>
    public int fee;

    public int playerAvatar;
    public string playerName = "";
    public string playerRole = "";

    public void AddTransfer(Player transferPlayer, DateTime transferDate, Club? transferFrom, Club? transferTo, int transferFee)
    {
        playerID = transferPlayer._pID;
        player = transferPlayer;
        timeStamp = transferDate;
        fromClubID = transferFrom?._clubID ?? -1;
        from = transferFrom;
        toClubID = transferTo?._clubID ?? -1;
        to = transferTo;
        fee = transferFee;
        playerAvatar = transferPlayer._avatarID;
        playerName = transferPlayer._playerName;
        playerRole = transferPlayer.GetRoleString();
    }
}
