namespace Pitchvane.Game;

internal sealed partial class SquadPlan
{
    private const int weeksOfWages = 55;

    /// <summary>However bad they are: who has so many players sells before he buys.</summary>
    private const int mostPlayers = 38;

    private int Money => club._financeController.GetRemainingTransferBudget(true);

    /// <summary>One search at a time: first for whoever is missing, then for somebody better.</summary>
    private void Search()
    {
        if (squad._activeSearch != null || (isOurs ? TransferMarket.IsManagerReqActive() : squad._allPlayers.Count >= mostPlayers)) return;
        if (gaps.Count > 0) SearchForMissing();
        else if ((squad._allPlayers.Count < 30 || HasU23Manager) && CanPayAnother()) SearchForBetter();
    }

    private void SearchForMissing()
    {
        var worst = gaps.OrderByDescending(x => (float)x.Count / quota[(int)x.Role]).Select(x => x.Role).ToArray();
        var priority = TransferPrio.FirstString;
        int missing = gapsInEleven, least = clubRating - (early ? 3 : 10);
        if (missing != 1 && (missing == 0 || worst.Length < 2))
            (priority, missing, least) = (TransferPrio.Reserve, gapsInCover, clubRating - 10);
        if (missing == 0 || (missing > 1 && worst.Length < 2)) return;
        File(priority, worst[0], worst[missing > 1 ? 1 : 0], least, squad.GetTargetTransferRating(true));
    }

    /// <summary>Late in the winter window a club turns transfer money into wages.</summary>
    private bool CanPayAnother()
    {
        if (isOurs || wageRoom >= averageWage) return true;
        if (DateManager.gameDate is not ({ Month: 1, Day: 1 or >= 25 })) return false;
        var amount = weeksOfWages * (averageWage - wageRoom);
        if (Money <= amount) return false;
        club._financeController.TransferToWageBudget(amount, false);
        return true;
    }

    private void SearchForBetter()
    {
        var target = squad.GetTargetTransferRating(false);
        if (projected >= targetSize)
        {
            if (!HasU23Manager) File(TransferPrio.U23Squad, PlayingPosition.Count, PlayingPosition.Count, target - 15, target - 5);
            return;
        }
        int weakest = FindWeakest(eleven), weakestCover = FindWeakest(cover);
        float first = eleven[weakest]!._overall, second = cover[weakestCover]!._overall;
        if (clubRating - MathF.Floor(second) < 2 * (clubRating - MathF.Floor(first)) && target > first)
            File(TransferPrio.FirstStringUpgrade, places[weakest], places[weakest], AtLeast(first), target);
        else if (target > second)
            File(TransferPrio.ReserveUpgrade, coverPlaces[weakestCover], coverPlaces[weakestCover], AtLeast(second), target);
        else if (secondFormation.Count > 0)
            File(TransferPrio.ReserveUpgrade, secondFormation[0].Role, secondFormation[secondFormation.Count > 1 ? 1 : 0].Role,
                AtLeast(second), target);

        int AtLeast(float rating) => Math.Max((int)rating + 1, target - 8);
    }

    private void File(TransferPrio priority, PlayingPosition position, PlayingPosition backup, int minRating, int targetRating)
    {
        squad._activeSearch = new PlayerSearchRequest(club, position, backup, priority, minRating, targetRating, Money);
        TransferMarket.AddSearchRequest(squad._activeSearch);
    }

    private static int FindWeakest(Player?[] players)
    {
        var weakest = 0;
        for (var i = 1; i < players.Length; i++)
            if (players[i]!._overall < players[weakest]!._overall) weakest = i;
        return weakest;
    }
}
