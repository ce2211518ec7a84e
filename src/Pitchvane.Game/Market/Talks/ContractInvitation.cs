namespace Pitchvane.Game;

/// <summary>Before anybody sits down to talk about a contract, the bank, the board and the agent have a say.</summary>
public static partial class ContractInvitation
{
    private const int monthsBeforeRenewal = 18;

    /// <summary>False when somebody has said why not, or when a coach has been sent to his director.</summary>
    public static bool IsAccepted(Player player)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return false;
        var isOurs = player.Owner == club;
        if ((DateManager.IsOutOfSeason() ? Texts.Get("NoTransactions") : BoardVeto.OfSpending(player.IsScholar)) is { } veto)
        {
            PanelManager.ShowWarning(club, veto);
            return false;
        }
        var agent = Utils.GetAgent(player);
        if (isOurs && !player.IsPlayerAttractedToNewContract())
            PanelManager.ShowWarning(agent, Texts.Get("ThanksForInterestClientNotInterested"));
        else if (isOurs && !user.HasPaidToApproachPlayerStaff(player._pID) && IsLeaving(player))
            PanelManager.ShowWarning(agent, Texts.Get("ThanksForInterestClientLeaveEndOfDeal"), player);
        else if (isOurs && player.GetRemainingContractMonths() > monthsBeforeRenewal)
            PanelManager.ShowWarning(agent, Texts.Get("ThanksForInterestFewYearsLeft"));
        else if (user.userRole == PVXUser.UserRole.Coach)
            PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.ExtendPlayerDealAsCoach, "Back", null, -1, player);
        else return true;
        return false;
    }

    private static bool IsLeaving(Player player) =>
        player.GetWontRenewContract() || player.GetRemainingContractDays() < player.GetDaysToContractDeadline();
}
