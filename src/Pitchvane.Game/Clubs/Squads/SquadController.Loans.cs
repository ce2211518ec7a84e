namespace Pitchvane.Game;

/// <summary>
/// Loans. The borrower lists the player among its own and pays a share of his wage; the owner remembers him and pays the
/// rest.
/// </summary>
public partial class SquadController
{
    private const int mostBorrowedPlayers = 5, leastPlayersToLendFrom = 20;

    public int GetAvailableLoanCount() => mostBorrowedPlayers - Count(x => x.IsOnLoan());

    public bool CanLoan() => GetAvailableLoanCount() > 0;

    public bool CanLoanOutPlayer(Player player) => !player.IsOnLoan()
        && player._squadStatus is not (SquadStatus.FirstString or SquadStatus.Reserves)
        && _allPlayers.Contains(player) && GetAvailablePlayerCount() >= leastPlayersToLendFrom;

    /// <summary>Borrows a player until the end of a month; 0 is the end of the season.</summary>
    public void Loan(Player loanee, int wagePortion, bool canRecall, bool optionToBuy, int monthExpires)
    {
        if (loanee._currentClub is not { } owner)
        {
            Log.Error("Loaning player with no club");
            return;
        }
        loanee.LoanOut();
        owner._squadController.LoanOutPlayer(loanee, Player.RoundWage(wagePortion));
        loanee.SetClub(_parentClub);
        loanee.TellApartFrom(_allPlayers);
        loanee.ResetSeasonStats();
        loanee._loanExpiryMonth = (sbyte)monthExpires;
        loanee._canRecallFromLoan = canRecall;
        loanee._optionToBuy = optionToBuy;
        Utils.AddInWorldOrder(_allPlayers, loanee);
        loanee._shirtNumber = (sbyte)GetNewShirtNumber(loanee);

        var today = DateManager.gameDate;
        if (owner == MyClub)
        {
            DataManager.CurrentUser?.LoanOutPlayer(loanee);
            DataManager.CurrentUser?.ClearLoanOffersForPlayer(loanee);
        }
        if (IsOurs)
        {
            TransferMarket.AddToTransferHistory(loanee, today, owner, _parentClub, TransferHistory.LoanFee);
            MailAboutLoan(Mail.MailType.LoanOfferClubAccept, loanee, owner, 14);
            if (TransferMarket.IsShortlisted(loanee)) TransferMarket.RemoveShortlistedPlayer(loanee);
            SettleSearch(loanee);
            _parentClub.CheckBudgets(false);
        }
        TransferMarket.AddToGlobalTransferHistory(loanee, today, owner, _parentClub, TransferHistory.LoanFee);
        if ((IsInOurLeague(_parentClub) || IsInOurLeague(owner)) && SocialMediaNewsEntry.OfLoan(monthExpires, today.Month) is { } news)
            SocialMediaNews.NewMessage(new(news, _parentClub, loanee) { Seller = (owner, 0) });
        _parentClub.UpdateClubRating();
        MailManager.ClearMailForPlayer(Mail.MailType.TransferOfferDirectorAsk, loanee);
        MailManager.ClearMailForPlayer(Mail.MailType.TransferOfferDirectorNegAsk, loanee);
        MailManager.ClearMailForPlayer(Mail.MailType.TransferAgreePayement, loanee);
        MailManager.ClearMailForPlayer(Mail.MailType.TransferCompletedAdvisor, loanee);
        MailManager.ClearMailForPlayer(Mail.MailType.LoanOfferClub, loanee);
    }

    /// <summary>The owner's half: from here on the borrower pays his part of the wage, or more than all of it.</summary>
    public void LoanOutPlayer(Player loanee, int borrowersWage)
    {
        loanee._wage = borrowersWage;
        Utils.AddInWorldOrder(_loanedOut, loanee);
        if (!_allPlayers.Remove(loanee)) Log.Error("Trying to loan player from club he doesn't play at");
        _parentClub.UpdateClubRating();
    }

    /// <summary>Ends one loan now.</summary>
    public void RetrieveLoan(Player loanedPlayer, bool earlyRecall)
    {
        var borrower = loanedPlayer._currentClub;
        var injured = earlyRecall && loanedPlayer.IsInjured();
        if (borrower != null && borrower == MyClub)
        {
            if (injured) MailAboutLoan(Mail.MailType.InjuredLoanBackToAIClub, loanedPlayer, null, 7);
            else MailAboutLoan(earlyRecall ? Mail.MailType.LoanPlayerClubRecall : Mail.MailType.LoanExpired, loanedPlayer, _parentClub, 7);
            RememberLoanee(loanedPlayer);
        }
        else if (IsOurs && injured) MailAboutLoan(Mail.MailType.InjuredLoanBackToOurClub, loanedPlayer, borrower, 7);
        TakeBack(loanedPlayer);
        _parentClub.UpdateClubRating();
    }

    public void ReturnLoanee(Player loanee)
    {
        if (!_allPlayers.Remove(loanee)) Log.Error("Trying to retrieve loaned player from club who doesn't have him");
        _parentClub.UpdateClubRating();
    }

    /// <summary>Ends every loan that is due at the end of a month or of the season.</summary>
    public void RetrieveLoans(bool endOfSeason)
    {
        var month = DateManager.gameDate.Month;
        var due = _loanedOut.FindAll(x => x._loanExpiryMonth == month || (endOfSeason && x._loanExpiryMonth is 0 or 6));
        foreach (var player in due)
        {
            if (player._currentClub != null && player._currentClub == MyClub)
            {
                MailAboutLoan(Mail.MailType.LoanExpired, player, _parentClub, 3);
                RememberLoanee(player);
                if (player._optionToBuy) SendLoanToBuyMail(player, _parentClub);
            }
            TakeBack(player);
        }
        if (due.Count > 0) _parentClub.UpdateClubRating();
    }

    public bool IsLoanedOutFromThisClub(Player player) => player.IsOnLoan() && _loanedOut.Contains(player);

    public int GetNumLoanedPlayers() => _loanedOut.Count;

    /// <summary>After loading: tells the owners of the players on loan here.</summary>
    public void ReregisterLoans()
    {
        foreach (var player in _allPlayers)
        {
            if (!player.IsOnLoan()) continue;
            if (player.Owner is { } owner) owner._squadController.ReregisterLoan(player);
            else player.RemoveFromLoan();
        }
    }

    public void ReregisterLoan(Player loanee) => Utils.AddInWorldOrder(_loanedOut, loanee);

    /// <summary>Brings a lent player home.</summary>
    private void TakeBack(Player player)
    {
        if (player._currentClub is { } borrower) borrower._squadController.ReturnLoanee(player);
        else Log.Error("loanee is not at a club");
        if (player._currentClub?._currentLeague != _parentClub._currentLeague) player._seasonStats.ChangeLeague();
        player.SetClub(_parentClub);
        if (IsOurs) DataManager.CurrentUser?.RecallLoanedPlayer(player);
        player._wage = player.ContractWage;
        player.RemoveFromLoan();
        player.TellApartFrom(_allPlayers);
        Utils.AddInWorldOrder(_allPlayers, player);
        _loanedOut.Remove(player);
        player._shirtNumber = (sbyte)GetNewShirtNumber(player);
    }

    /// <summary>His owner sells him, not the club he plays for.</summary>
    private static void EndLoanBeforeSale(Player player)
    {
        var owner = player.Owner?._squadController;
        if (owner?._loanedOut.Contains(player) == true) owner.TakeBack(player);
        else player.RemoveFromLoan();
    }

    private static void MailAboutLoan(Mail.MailType kind, Player player, Club? club, int expiry) =>
        MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), expiry, 0, Mail.WantsAttention, player, club: club);

    /// <summary>The scouts keep an eye on a player who leaves the user's club again.</summary>
    private static void RememberLoanee(Player player)
    {
        TransferMarket.AddShortlistedPlayer(player, StaffType.HeadScout);
        TransferMarket.AddScoutReport(player._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, StaffType.HeadScout, 0);
    }
}
