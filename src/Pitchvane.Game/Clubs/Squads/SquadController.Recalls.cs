namespace Pitchvane.Game;

/// <summary>Calling lent players home early, and buying those who were only borrowed.</summary>
public partial class SquadController
{
    /// <summary>Offers the user a player whose loan at his club ended, as soon as he may buy.</summary>
    public void SendLoanToBuyMail(Player forPlayer, Club parentClub)
    {
        var today = DateManager.gameDate;
        var nextWindow = today.Month <= 7 ? TransferMarket.GetSummerWindowStartDate() : TransferMarket.GetWinterWindowStartDate();
        var writer = parentClub.GetStaffMember(StaffType.Manager)?._name ?? Utils.GetAgentName(forPlayer, false);
        MailManager.AddMail(Mail.MailType.LoanToBuy, writer, 7, TransferMarket.IsOpen() ? 0 : (nextWindow - today).Days,
            Mail.WantsAttention, forPlayer, club: parentClub);
    }

    public void CheckSquadSizeAndRecallLoanPlayersIfLess18()
    {
        if (_loanedOut.Count == 0) return;
        for (var missing = fewestAvailable - GetAvailablePlayerCount(); missing > 0; missing--)
        {
            Player? best = null;
            foreach (var player in _loanedOut)
                if (player._canRecallFromLoan && !(player.GetRoundedOverallRating() <= best?.GetRoundedOverallRating())) best = player;
            if (best == null) return;
            if (IsOurs) AnnounceRecall(best);
            RetrieveLoan(best, true);
        }
    }

    public void CheckLoanedPlayersForLongInjuries()
    {
        foreach (var player in _loanedOut.FindAll(x => x.IsTooHurtForLoan))
            RetrieveLoan(player, true);
    }

    private void AnnounceRecall(Player player)
    {
        if (player._currentClub is not { } borrower) return;
        Voice speaker = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach ? _parentClub : _parentClub.GetManagerOrAssistant();
        PanelManager.ShowTickerTapeMessage(speaker, TickerTapeEntry.TickerTapePanelType.RetrieveLoan, null, "ButtonOkay", 0,
            new PlayerMove(player, borrower));
    }
}
