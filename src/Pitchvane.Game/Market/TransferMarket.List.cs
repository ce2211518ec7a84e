namespace Pitchvane.Game;

/// <summary>Who is for sale, and what the market's screen shows.</summary>
public static partial class TransferMarket
{
    public static bool CanShowTransferMarket() => true;

    public static void ListPlayer(Player player)
    {
        if (s_transferList.Contains(player)) Log.Error("Player already listed");
        else Utils.AddInWorldOrder(s_transferList, player);
    }

    public static void UnlistPlayer(Player player) => s_transferList.Remove(player);

    /// <summary>Without a filter, the free agents and whoever is for sale.</summary>
    public static List<Player>? GetAvailablePlayers(PlayerFilter? filter) => filter?._status switch
    {
        null => [.. DataManager.Players.FindAll(x => x.IsFreeAgent), .. s_transferList],
        PlayerFilterStatus.All => FilterPlayers(DataManager.Players.FindAll(x => x.IsProfessional), filter),
        PlayerFilterStatus.Listed => FilterPlayers(s_transferList, filter),
        PlayerFilterStatus.Free => FilterPlayers(DataManager.Players.FindAll(x => x.IsFreeAgent), filter),
        PlayerFilterStatus.Loanable => FilterPlayers(DataManager.Players.FindAll(x => x.IsPlayerLoanable()), filter),
        PlayerFilterStatus.Expiring => FilterPlayers(DataManager.Players.FindAll(x => !x.IsFreeAgent
            && x._currentClub != null && x.GetRemainingContractMonths() < 13 && x.PlayerScouted()), filter),
        _ => null,
    };

    public static List<Player>? FilterPlayers(List<Player>? list, PlayerFilter filter) => list?.FindAll(x => Passes(x, filter));

    private static bool Passes(Player player, PlayerFilter filter)
    {
        if (player._currentClub != null && player._currentClub == MyClub) return false;
        if (!player.IsSuitableForRole(filter._playingPosition, filter.includeSecondaryPosition)) return false;
        if (filter._playStyle != PlayStyle.max && !(filter.HasStyle(player._preferredPlaystyle) && player.PlayerScouted())) return false;
        if (filter.AsksForRating && !filter.HasRating(player.GetRoundedOverallRating())) return false;
        if (filter._minAge > 0 || filter._maxAge <= 99)
        {
            var age = player.GetAge();
            if (age < filter._minAge || age > filter._maxAge) return false;
        }
        if (filter.region != Country.Max && Utils.GetRegionFromCountry(player._countryID) != filter.region) return false;
        if (!filter.HasName(player._playerName)) return false;
        if (!filter.transferWindowNotShortlist && filter.shortlistedBy != -1 && (int)GetShortlistedBy(player) != filter.shortlistedBy)
            return false;
        return IsWithReach(player, filter); // the dearest question last
    }

    private static bool IsWithReach(Player player, PlayerFilter filter)
    {
        var (club, anybody) = (MyClub, filter._interested == InterestedFilterStstus.NotInterested);
        if (filter._status == PlayerFilterStatus.Loanable)
            return anybody ? player.IsPlayerLoanable() : club != null && LoanApproach.IsOpenTo(player, club);
        if (anybody) return true;
        if (club != null && club.CanClubSignPlayer(player) != Utils.ForeignPlayerPolicy.NoRestriction) return false;
        return player.GetApproachResponsForRole(club) switch
        {
            Player.ClubApproachResponse.Interested => true,
            Player.ClubApproachResponse.Persuadable when filter._interested == InterestedFilterStstus.Persuadable => true,
            _ => filter._status == PlayerFilterStatus.All && club != null && LoanApproach.IsOpenTo(player, club),
        };
    }
}
