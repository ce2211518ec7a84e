namespace Pitchvane.Game;

/// <summary>Players whom the user or his staff have their eye on.</summary>
public static partial class TransferMarket
{
    public const int DaysOnManagersList = 14;

    /// <summary>Whomever the user lists himself stays until he takes him off, also when somebody else had listed him before.</summary>
    public static void AddShortlistedPlayer(Player player, StaffType staff)
    {
        if (playerShortlist.ContainsKey(player._pID) && staff != StaffType.Max) return;
        var entry = playerShortlist[player._pID] = new ShortlistInfo();
        entry.AddShortlist(staff, DateManager.gameDate);
    }

    public static void RemoveShortlistedPlayer(Player player) => playerShortlist.Remove(player._pID);

    public static void ClearShortlistedPlayers() => playerShortlist.Clear();

    public static bool IsShortlisted(Player player) => playerShortlist.ContainsKey(player._pID);

    /// <summary>His manager's wishes are not his own yet.</summary>
    public static bool IsToBeForgotten(Player player) => IsShortlisted(player) && GetShortlistedBy(player) == StaffType.Manager;

    public static StaffType GetShortlistedBy(Player player) =>
        playerShortlist.TryGetValue(player._pID, out var entry) ? entry.listedBy : StaffType.Max;

    /// <summary>The best first. Who has ended his career since is not among them.</summary>
    public static List<Player> GetShortlistedPlayers(PlayerFilter filter)
    {
        var found = playerShortlist.Keys.Select(DataManager.GetPlayer).OfType<Player>().Where(x => filter._status switch
        {
            PlayerFilterStatus.Listed => x.IsTransferListed(),
            PlayerFilterStatus.Free => x.IsFreeAgent,
            PlayerFilterStatus.Loanable => x._currentClub is not null && x.IsPlayerLoanableByClub(MyClub, true),
            PlayerFilterStatus.Expiring => x._currentClub is not null && x.GetRemainingContractMonths() < 13 && x.PlayerScouted(),
            _ => true,
        }).ToList();
        return [.. FilterPlayers(found, filter)!.OrderByDescending(x => x._overall)];
    }

    /// <summary>A manager's wishes are forgotten after two weeks.</summary>
    public static void UpdateShortListedPlayers()
    {
        foreach (var (playerID, entry) in playerShortlist.ToArray())
        {
            if (entry.listedBy == StaffType.Manager && (DateManager.gameDate - entry.timeStamp).Days > DaysOnManagersList)
                playerShortlist.Remove(playerID);
        }
    }

    /// <summary>On 30 June: whose contract ends now can soon be had for nothing.</summary>
    public static void CheckShortlistOnWIndowOpening()
    {
        if (MyClub is not { } club || playerShortlist.Count == 0) return;
        var sender = MailManager.GetFromMyClubAddress(club.GetStaffMember(StaffType.HeadScout) ?? club.GetAssistantManager());
        foreach (var playerID in playerShortlist.Keys)
        {
            if (DataManager.GetPlayer(playerID) is not { _currentClub: not null } player || player.IsOnLoan()) continue;
            if (player.GetContractExpiryYear() > DateManager.gameDate.Year) continue;
            if (player.GetApproachResponsForRole(club) == Player.ClubApproachResponse.NotInterested) continue;
            MailManager.AddMail(Mail.MailType.ShortlistPlayerFree, sender, 7, 1, Mail.WantsAttention, player);
        }
    }

    public static void RegisterInterest(Player target)
    {
        if (!preOffers.Contains(target)) preOffers.Add(target);
    }

    public static void CancelInterest(Player target) => preOffers.Remove(target);

    public static bool HasInterest(Player target) => preOffers.Contains(target);

    public static void ClearPreOffers() => preOffers.Clear();

    /// <summary>The agents of those who have become free answer the user.</summary>
    public static void CheckPreOffersOnWIndowOpening()
    {
        foreach (var player in preOffers)
        {
            if (player._currentClub != null) continue;
            var answer = player.GetApproachResponsForRole(MyClub) == Player.ClubApproachResponse.NotInterested
                ? Mail.MailType.PlayerPreInterestNo
                : Mail.MailType.PlayerPreInterest;
            MailManager.AddMail(answer, Utils.GetAgentName(player, false), 5, 0, Mail.WantsAttention, player);
        }
        preOffers.Clear();
    }
}
