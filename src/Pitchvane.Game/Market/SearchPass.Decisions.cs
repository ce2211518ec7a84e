namespace Pitchvane.Game;

internal sealed partial class SearchPass
{
    private void Decide()
    {
        if (finalists.Count == 0) GoOn();
        else if (club == myClub) AskUser();
        else MakeOffer();
    }

    private void MakeOffer()
    {
        var (player, rating) = finalists[Rng.Next(0, finalists.Count)];
        if (rating < club.GetClubRating() - 25) Log.Error("Club bidding for low player");
        var offer = new PlayerTransferOffer
        {
            _linkedRequest = request,
            _linkedRequestID = request._requestID,
            _club = club,
            _clubID = club._clubID,
            _wageAmount = player.GetWageEstimateForClub(club, false),
        };
        TransferMarket.MakeOffer(player, offer);
        request._active = false;
    }

    /// <summary>
    /// The user's club never bids by itself: his manager asks for one whom it can have, unless he has asked before. In January
    /// a club's place in the table begins to count, and who hesitates in December says no then.
    /// </summary>
    private void AskUser()
    {
        finalists.RemoveAll(x => x.Player.GetApproachResponsForRole(club) switch
        {
            Player.ClubApproachResponse.NotInterested => true,
            Player.ClubApproachResponse.Persuadable when DateManager.gameDate.Month == 12 => true,
            _ => BoardVeto.OfSigning(x.Player, club) is not null || !CanPay(x.Player),
        });
        for (var i = finalists.Count - 1; i >= 0; i--)
        {
            var player = finalists[i].Player;
            if (TransferMarket.GetShortlistedBy(player) == StaffType.Manager)
            {
                finalists.RemoveAt(i);
                break;
            }
            if (TransferMarket._prevManagerRequests.Exists(x => x.playerID == player._pID)) finalists.RemoveAt(i);
        }
        if (finalists.Count == 0) return;
        TransferMarket.SetManagerRequest(finalists[Rng.Next(0, finalists.Count)].Player, request._requestPriority);
        TransferMarket.RemoveSearchRequest(request);
    }

    /// <summary>What his club would want for him, and at least as much a week as he can hope for.</summary>
    private bool CanPay(Player player) =>
        (player._currentClub is null || BoardVeto.OfFee(player.GetGenericPlayerValuation(), club) is null)
        && new PlayerClient(player, club).GetObstacle(Math.Max((int)player.GetMinimumWage(), player.ContractWage))
            == FreeAgentBidResponse.None;

    /// <summary>Nobody found: in time the club borrows, looks for its second choice, and gives up.</summary>
    private void GoOn()
    {
        switch (request._searchDuration)
        {
            case >= 6 and <= 9 when !pool.IsYoung && club != myClub && club._squadController.CanLoan():
                Borrow();
                break;
            case 10:
                TransferMarket.SwapToBackupSearch(request);
                break;
            case 20:
                TransferMarket.RemoveSearchRequest(request);
                break;
        }
    }

    private void Borrow()
    {
        candidates.Clear();
        if (request._targetRating < goodPlayers) FindLoanees(true);
        if (request._targetRating >= goodPlayers || (candidates.Count == 0 && daysIntoWindow >= 15)) FindLoanees(false);
        foreach (var (player, _) in candidates.Where(x => !TransferMarket.HasOfferBeenMadeForPlayer(x.Player))
            .OrderByDescending(x => x.Rating))
        {
            if (GetLoanShare(player) is not { } share) continue;
            pool.Drop(player);
            if (player._currentClub == myClub) TransferMarket.AskUserForLoan(player, request);
            else
            {
                club._squadController.Loan(player, share, true, false, 0);
                TransferMarket.RemoveSearchRequest(request);
            }
            return;
        }
    }

    private void FindLoanees(bool onlyFromHome)
    {
        foreach (var other in pool.Loanable)
        {
            if (other.Rating <= request._minRating || other.Rating >= request._targetRating) continue;
            if (other.Player.IsOnLoan() || TransferMarket.IsPromised(other.Player)) continue;
            if ((!onlyFromHome || other.Player._countryID == club._countryID) && CanBuy(other.Player)) candidates.Add(other);
        }
    }

    /// <summary>The part of his wage that the club would pay, in twentieths; nothing when that is too little.</summary>
    private int? GetLoanShare(Player player)
    {
        var step = player._wage / 20;
        if (step == 0) return null;
        var share = Utils.RoundToIncrement(1.3f * player.GetWageEstimateForClub(club, false), step);
        if (share < 4 * step || share < player.GetMinimumWage()) return null;
        share = Math.Min(share, 40 * step);
        share = Utils.RoundToIncrement(share, share switch { > 100_000 => 5000, > 10_000 => 500, > 1000 => 100, _ => 50 });
        return (int)Math.Min(share, player._wage);
    }
}
