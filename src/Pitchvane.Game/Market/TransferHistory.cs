using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A player's move. His name, role and face are kept, for he may be gone when it is read.</summary>
public sealed class TransferHistory
{
    /// <summary>What is entered in place of a fee when a player is lent.</summary>
    public const int LoanFee = -1;

    public int playerID;
    [JsonIgnore] public Player? player;
    public DateTime timeStamp;

    /// <summary>-1 without a club, the academy's own for a scholar of the user.</summary>
    public int fromClubID;

    [JsonIgnore] public Club? from;
    public int toClubID;
    [JsonIgnore] public Club? to;

    /// <summary>Not always one: see <see cref="IsLoan"/> and <see cref="NewWage"/>.</summary>
    public int fee;

    public int playerAvatar;
    public string playerName = "";
    public Phrase playerRole;

    [JsonIgnore] public bool IsLoan => fee == LoanFee;

    [JsonIgnore] public bool IsFromAcademy => fromClubID == YouthManager.SecondYearClubID;

    /// <summary>A top player has signed again: he moves from his club to his club.</summary>
    [JsonIgnore] public bool IsRenewal => to != null && to == from;

    /// <summary>What he signed again for.</summary>
    [JsonIgnore] public int NewWage => fee;

    public void AddTransfer(Player transferPlayer, DateTime transferDate, Club? transferFrom, Club? transferTo, int transferFee)
    {
        playerID = transferPlayer._pID;
        player = transferPlayer;
        timeStamp = transferDate;
        fromClubID = transferFrom?._clubID ?? (transferTo == MyClub && transferPlayer.WasScholar ? YouthManager.SecondYearClubID : -1);
        from = transferFrom;
        toClubID = transferTo?._clubID ?? -1;
        to = transferTo;
        fee = transferFee;
        playerAvatar = transferPlayer._avatarID;
        playerName = transferPlayer._playerName;
        playerRole = Player.GetRoleName(transferPlayer._position);
    }
}
