namespace Pitchvane.Game;

public static partial class StaffTransferMarket
{
    private const int DaysRemembered = 3;

    /// <summary>Keeps a move that people in the user's country would hear of.</summary>
    public static void AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom,
        Club? transferTo, int term)
    {
        if (GameController.Instance is not { } game) return;
        var home = game._myClub == null ? CompetitionManager.GetLeague(Country.England, 1) : game._myClub._currentLeague;
        if (!IsNews(transferTo) && !IsNews(transferFrom)) return;
        var move = new StaffTransferHistory();
        move.AddTransfer(transferStaff, transferDate, transferFrom, transferTo, term);
        globalStaffTransferHistory.Add(move);

        bool IsNews(Club? club) => club?._currentLeague is { } league && (league._tier == 1 || league._country == home?._country);
    }

    public static void UpdateGlobalStaffTransferHistory()
    {
        var today = DateManager.gameDate;
        globalStaffTransferHistory.RemoveAll(x => (today - x.timeStamp).Days > DaysRemembered);
    }
}
