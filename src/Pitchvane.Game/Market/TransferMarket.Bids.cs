namespace Pitchvane.Game;

/// <summary>What the user has bid for whom, and how far he got.</summary>
public static partial class TransferMarket
{
    /// <summary>After so many a club, or a free player, has heard enough.</summary>
    internal const int MostBids = 3;

    internal const int DaysToAnswer = 3;

    /// <summary>A raised bid of the same talks is no new one.</summary>
    public static void PlayerTransferBidMade(Player player, int fee, bool accepted, bool newBid)
    {
        if (!openPlayerBids.TryGetValue(player._pID, out var bid)) openPlayerBids[player._pID] = bid = new PlayerBidDetails { numBids = 1 };
        else if (newBid) bid.numBids++;
        bid.state = accepted ? PlayerBidState.feeAccepted : PlayerBidState.none;
        if (accepted) bid.numBids = 0;
        bid.timeStamp = DateManager.gameDate;
        bid.fee = fee;
    }

    public static void PlayerWagesProposed(Player player, bool rejectedOutright)
    {
        if (!openPlayerBids.TryGetValue(player._pID, out var bid)) openPlayerBids[player._pID] = bid = new PlayerBidDetails();
        if (bid.state == PlayerBidState.none)
        {
            bid.timeStamp = DateManager.gameDate;
            bid.fee = 0;
            bid.numBids++;
        }
        if (!rejectedOutright) bid.state = PlayerBidState.wagesProposed;
    }

    public static void PlayerWagesRejected(Player player)
    {
        if (openPlayerBids.TryGetValue(player._pID, out var bid) && bid.state == PlayerBidState.wagesProposed)
            bid.state = player._currentClub != null ? PlayerBidState.feeAccepted : PlayerBidState.none;
    }

    /// <summary>Nobody answers an offer that the user was still talking about when he left the game: he can make it again.</summary>
    public static void EndBrokenTalks()
    {
        foreach (var playerID in openPlayerBids.Keys)
            if (s_activeOffers.GetValueOrDefault(playerID)?.offers.Exists(x => x._club == MyClub) != true
                && DataManager.GetPlayer(playerID) is { } player) PlayerWagesRejected(player);
    }

    public static void StopPlayerTransferBidsThisWindow(Player player)
    {
        if (openPlayerBids.TryGetValue(player._pID, out var bid)) bid.numBids = MostBids;
    }

    public static int GetNumPlayerBids(Player player) => openPlayerBids.GetValueOrDefault(player._pID)?.numBids ?? 0;

    public static bool HasHadBidAccepted(Player player) => IsPlayerBidOpen(player, out _);

    /// <summary>What the club owes if all who think about its offers say yes.</summary>
    internal static int GetFeesOffered(Player? besides = null) => openPlayerBids.Sum(x => x.Value.state == PlayerBidState.wagesProposed
        && x.Key != besides?._pID && DataManager.GetPlayer(x.Key) is { _currentClub: { } club } && club != MyClub ? x.Value.fee : 0);

    public static int GetLastPlayerBidAmount(Player player) => openPlayerBids.GetValueOrDefault(player._pID)?.fee ?? 0;

    public static bool IsPlayerBidOpen(Player player, out PlayerBidState bidState)
    {
        bidState = openPlayerBids.GetValueOrDefault(player._pID)?.state ?? PlayerBidState.none;
        return bidState != PlayerBidState.none;
    }

    /// <summary>The talks are over. How often the user bid is remembered, until he has got him.</summary>
    public static void ClearPlayerBid(Player player)
    {
        if (!openPlayerBids.TryGetValue(player._pID, out var bid)) return;
        if (player._currentClub is { } club && club == MyClub)
        {
            openPlayerBids.Remove(player._pID);
            return;
        }
        bid.state = PlayerBidState.none;
        LetManagerRegret(player, 1);
    }

    /// <summary>When a window opens or closes. Talks with free agents go on.</summary>
    public static void ClearPlayerBids()
    {
        foreach (var (playerID, bid) in openPlayerBids.ToArray())
        {
            if (bid.state == PlayerBidState.none || DataManager.GetPlayer(playerID)?._currentClub != null) openPlayerBids.Remove(playerID);
        }
    }

    /// <summary>The window closes: whoever has agreed a fee and no wages hears that nothing comes of it.</summary>
    public static void EndPlayerBids()
    {
        foreach (var (playerID, bid) in openPlayerBids.ToArray())
            if (bid.state != PlayerBidState.none && DataManager.GetPlayer(playerID) is { _currentClub: not null } player) LoseBid(player);
    }

    /// <summary>Whoever keeps a club waiting for more than three days loses the player; free agents have time.</summary>
    public static void UpdatePlayerBids()
    {
        foreach (var (playerID, bid) in openPlayerBids.ToArray())
        {
            if (bid.state == PlayerBidState.none || (DateManager.gameDate - bid.timeStamp).Days <= DaysToAnswer) continue;
            if (DataManager.GetPlayer(playerID) is not { } player) openPlayerBids.Remove(playerID);
            else if (player._currentClub != null && !HasOfferBeenMadeForPlayer(player)) LoseBid(player);
        }
    }

    private static void LoseBid(Player player)
    {
        openPlayerBids.Remove(player._pID);
        if (player._currentClub == MyClub) return;
        MailManager.AddMail(Mail.MailType.YourTransferFailed, MailManager.GetFromMyClubAddress(), 7, 0, Mail.Done, player);
        MailManager.ClearMailForPlayer(Mail.MailType.ContractOfferInterested, player);
        LetManagerRegret(player, 0);
    }

    /// <summary>The manager may complain about a player whom he wanted and doesn't get.</summary>
    private static void LetManagerRegret(Player player, int delay)
    {
        if (DataManager.CurrentUser is not { InBoardroom: true }) return;
        if (MyClub == null || player._currentClub == MyClub || Rng.Next(0, 100) < 41) return;
        if (!WasPlayerRecentManagerRequest(player._pID, out var priority)) return;
        var complaint = priority is TransferPrio.FirstString or TransferPrio.FirstStringUpgrade
            ? TickerTapeEntry.TickerTapePanelType.ManagerUnhappyNoSigning
            : TickerTapeEntry.TickerTapePanelType.ManagerDisapointedNoSigning;
        PanelManager.ShowTickerTapeMessage(MyClub.GetStaffMember(StaffType.Manager), complaint, null, "ButtonOkay", delay, player);
    }
}
