namespace Pitchvane.Game;

internal sealed partial class SquadPlan
{
    private readonly List<Player> surplus = [], prospects = [];

    /// <summary>How many players the club will have once all places are filled.</summary>
    private int projected;

    private int averageWage, wageRoom, targetSize;

    private enum Reason { Weak, TooMany, Money }

    private bool HasU23Manager => club.GetStaffMember(StaffType.U23Manager) != null;

    private void Sell()
    {
        SortOutTheRest();
        if (!isOurs)
        {
            foreach (var player in eleven) KeepOffTheMarket(player);
            foreach (var player in cover) KeepOffTheMarket(player);
        }
        var finance = club._financeController;
        averageWage = finance.GetAverageWage();
        wageRoom = finance.GetRemainingWageBudget(true);
        targetSize = squad.GetTargetSquadSize();
        var needs = gapsInEleven + gapsInCover;
        projected = needs + squad._allPlayers.Count;
        var prospectsToKeep = HasU23Manager ? 12 : 4;

        SellSurplus(Reason.Weak, () => projected > SquadController.SmallestSquad);
        SellProspects(prospectsToKeep);
        SellSurplus(Reason.TooMany, () => projected >= targetSize);
        if (IsOverspending(finance))
            SellSurplus(Reason.Money, () => projected > SquadController.SmallestSquad && wageRoom < averageWage * needs);
        SellProspects(prospectsToKeep - 1);

        foreach (var player in surplus) KeepOffTheMarket(player);
        foreach (var player in prospects) KeepOffTheMarket(player);
        foreach (var player in squad._allPlayers) player.UpdateValue();
    }

    /// <summary>Who has no place but is as good as the club keeps his standing.</summary>
    private void SortOutTheRest()
    {
        var squadRating = squad.GetClubRating();
        foreach (var player in pool)
        {
            if (player.GetRoundedOverallRating() >= squadRating) continue;
            var old = player.GetAge() >= 23;
            player._squadStatus = old ? SquadStatus.Surplus : SquadStatus.Prospects;
            (old ? surplus : prospects).Add(player);
        }
        surplus.Sort((x, y) => x._overall.CompareTo(y._overall));
        prospects.Sort((x, y) => x.GetPotential().CompareTo(y.GetPotential()));
    }

    private bool IsOverspending(FinanceController finance)
    {
        var threshold = 1 + (26 - (4 * finance._financialHealth + 2 * club._boardType)) / 100f;
        return finance.GetProjectedSurplusDeficitWithThreshold(Math.Clamp(threshold, 1, 1.2f), 1) < 0;
    }

    /// <summary>The best go first: they fetch most.</summary>
    private void SellSurplus(Reason reason, Func<bool> goOn)
    {
        for (var i = surplus.Count - 1; i >= 0 && goOn(); i--)
        {
            var player = surplus[i];
            if (player.IsTransferLocked() || player.IsOnLoan()) continue;
            if (reason == Reason.Weak && player._overall >= clubRating - 3) continue;
            surplus.RemoveAt(i);
            CountOut(player);
            if (player.IsTransferListed() || !squad.CanTransferListPlayer(player)) continue;
            if (reason != Reason.Weak || !userHandlesListings) PutUpForSale(player);
            if (isOurs && player.GetRemainingContractMonths() >= 12) TellUser(player, reason);
        }
    }

    private void SellProspects(int keep)
    {
        for (var i = prospects.Count - 1; i >= keep && projected >= targetSize; i--)
        {
            var player = prospects[i];
            if (player.IsTransferLocked() || player.IsOnLoan()) continue;
            prospects.RemoveAt(i);
            CountOut(player);
            if (squad.CanTransferListPlayer(player)) PutUpForSale(player);
        }
    }

    private void CountOut(Player player)
    {
        projected--;
        wageRoom += player._wage;
    }

    private static void PutUpForSale(Player player) => player.TransferListPlayer(player.GetMinTransferFee(true));

    private static void KeepOffTheMarket(Player? player)
    {
        if (player?.IsTransferListed() == true) player.Unlist();
    }

    /// <summary>The manager, or the club to its coach, says who is not in the plans; then clubs may ask for him at once.</summary>
    private void TellUser(Player player, Reason reason)
    {
        if (DataManager.CurrentUser is not { } user) return;
        var inBoardroom = user.InBoardroom;
        Unwanted.Advice? message = (reason, user.userRole) switch
        {
            (Reason.Weak, _) when !userHandlesListings => Unwanted.Advice.OtherClubsMayAsk,
            (_, PVXUser.UserRole.Manager) => null,
            (Reason.Weak, _) => Unwanted.Advice.ListHim,
            (Reason.TooMany, _) when !user.handleTransferListings => Unwanted.Advice.SquadIsTooBig,
            (Reason.TooMany, _) => inBoardroom ? Unwanted.Advice.ListHim : Unwanted.Advice.OtherClubsMayAsk,
            (_, PVXUser.UserRole.Chairman) => null,
            _ => Unwanted.Advice.MoneyIsShort,
        };
        if (message is not { } advice) return;
        if (reason == Reason.Weak && advice == Unwanted.Advice.ListHim // whom he would sell he names one at a time
            && TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans)) return;

        Voice speaker = user.userRole == PVXUser.UserRole.Coach ? club : club.GetStaffMember(StaffType.Manager);
        PanelManager.ShowTickerTapeMessage(speaker, TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans,
            "ButtonOkay", "PlayerProfile", 0, new Unwanted(player, advice));
        if (advice != Unwanted.Advice.ListHim)
            TransferMarket.FindImmediateBuyersForPlayer(player, player.GetGenericPlayerValuation(), false);
    }
}
