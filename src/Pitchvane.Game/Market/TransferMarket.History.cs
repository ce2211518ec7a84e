namespace Pitchvane.Game;

/// <summary>Who went where.</summary>
public static partial class TransferMarket
{
    private const int DaysInTheNews = 7, DaysRemembered = 220, DaysSinceWindowOpened = 92;

    /// <summary>The user's own moves; fees count for his records and targets.</summary>
    public static void AddToTransferHistory(Player transferPlayer, DateTime transferDate, Club? transferFrom, Club? transferTo,
        int transferFee)
    {
        if (transferFee > 0 && MyClub != null && DataManager.CurrentUser is { } user)
        {
            if (transferFrom == MyClub)
            {
                RecordSale(user._currentClubRecords, transferPlayer, transferFee);
                RecordSale(user._currentManagerRecords, transferPlayer, transferFee);
            }
            else if (transferTo == MyClub)
            {
                user.targets.OnSignPlayer(transferFee);
                RecordSigning(user._currentClubRecords, transferPlayer, transferFee);
                RecordSigning(user._currentManagerRecords, transferPlayer, transferFee);
            }
        }
        Remember(transferHistory, transferPlayer, transferDate, transferFrom, transferTo, transferFee);
    }

    /// <summary>Moves that people in the user's country hear of. Nobody reports who was let go.</summary>
    public static void AddToGlobalTransferHistory(Player transferPlayer, DateTime transferDate, Club? transferFrom, Club? transferTo,
        int transferFee)
    {
        if (transferTo == null) return;
        var home = MyClub == null ? CompetitionManager.GetLeague(Country.England, 1) : MyClub._currentLeague;
        if (!IsNews(transferTo) && !IsNews(transferFrom)) return;
        Remember(globalTransferHistory, transferPlayer, transferDate, transferFrom, transferTo, transferFee);

        bool IsNews(Club? club) => club?._currentLeague is { } league && (league._tier == 1 || league._country == home?._country);
    }

    public static void UpdateGlobalTransferHistory() =>
        globalTransferHistory.RemoveAll(x => (DateManager.gameDate - x.timeStamp).Days > DaysInTheNews);

    public static void ClearTransferHistory() => transferHistory.Clear();

    /// <summary>Whoever has gone in June has gone this season.</summary>
    public static void ForgetLastSeason() =>
        transferHistory.RemoveAll(x => DateManager.GetSeasonYear(x.timeStamp) < DateManager.GetSeasonYear(DateManager.gameDate));

    public static void ClearGlobalTransferHistory() => globalTransferHistory.Clear();

    /// <summary>The user can still read when he came or went.</summary>
    internal static bool IsInHistory(Player player) => transferHistory.Exists(x => x.player == player);

    public static bool HasPlayerBeenSoldByUsThisSeason(Player transferPlayer) =>
        transferHistory.Exists(x => x.playerID == transferPlayer._pID && x.from != null && x.from == MyClub && IsRecent(x));

    /// <summary>Also in the month after it has closed.</summary>
    public static int GetNumPlayersBoughtByUsThisWindow() => transferHistory.Count(x => x.to != null && x.to == MyClub
        && (DateManager.gameDate - x.timeStamp).TotalDays < DaysSinceWindowOpened);

    private static bool IsRecent(TransferHistory move) => (DateManager.gameDate - move.timeStamp).TotalDays < DaysRemembered;

    private static void Remember(List<TransferHistory> history, Player player, DateTime date, Club? from, Club? to, int fee)
    {
        var move = new TransferHistory();
        move.AddTransfer(player, date, from, to, fee);
        history.Add(move);
    }

    private static void RecordSale(PVXUser.ClubRecord? record, Player player, int fee)
    {
        if (record == null) return;
        record.transfersOutValue += fee;
        if (record.recordSaleFee >= fee) return;
        record.recordSaleFee = fee;
        record.recordSaleAvatar = player._avatarID;
        record.recordSaleName = player._playerName;
    }

    private static void RecordSigning(PVXUser.ClubRecord? record, Player player, int fee)
    {
        if (record == null) return;
        record.transfersInValue += fee;
        if (record.recordSigningFee >= fee) return;
        record.recordSigningFee = fee;
        record.recordSigningAvatar = player._avatarID;
        record.recordSigningName = player._playerName;
    }
}
