using static Pitchvane.Game.Player;

namespace Pitchvane.Game;

/// <summary>What one scout brings home from one trip.</summary>
internal sealed class ScoutSearch
{
    /// <summary>The age band of players who are judged by their promise.</summary>
    public const int Young = 3;

    /// <summary>How far below the club somebody to borrow may be, to be of use.</summary>
    private const int usefulFrom = 4;

    private const int highestFloor = 82;

    private readonly UserPlayerSearchRequest search;
    private readonly Club club;

    /// <summary>Whom the club would buy young is judged by what he can become; whom it borrows, by what he can do now.</summary>
    private readonly bool byPromise;

    private ScoutSearch(UserPlayerSearchRequest search, Club club)
    {
        this.search = search;
        this.club = club;
        byPromise = search._age == Young && search._transferNotLoan;
    }

    /// <summary>In random order, but for a wonder in front.</summary>
    public static List<Player> Find(UserPlayerSearchRequest search, StaffType scoutRole, Club club)
    {
        var scouting = new ScoutSearch(search, club);
        var wonderFloor = scouting.byPromise ? TransferMarket.GetScoutWonderkidSearchMin(scoutRole, club) : -1;
        var (least, most) = scouting.GetLevels(scoutRole);

        List<Player> found = [], wonders = [];
        foreach (var player in DataManager.Players)
        {
            if (!player.IsSuitableForRoles(search._positions)) continue;
            var level = scouting.LevelOf(player);
            var isWonder = wonderFloor != -1 && level >= wonderFloor;
            var isWanted = level >= least && level <= most && !search.playersFound.Contains(player._pID);
            if ((!isWonder && !isWanted) || !scouting.IsWorthATrip(player)) continue;
            if (isWonder) wonders.Add(player);
            if (isWanted && (search._transferNotLoan || !TransferMarket.HasOfferBeenMadeForPlayer(player))) found.Add(player);
        }
        Utils.Shuffle(found);
        if (wonders.Count > 0) found.Insert(0, wonders[Rng.Next(0, wonders.Count)]);
        return found;
    }

    /// <summary>The cheap questions come first.</summary>
    private bool IsWorthATrip(Player player) => (!search._transferNotLoan || player.IsPoachable())
        && player._currentClub is { } seller && seller != club
        && player._lastClubID != club._clubID && seller._squadController.CanSpareSomebody
        && IsOfAge(player.GetAge()) && !TransferMarket.IsShortlisted(player) && IsAsDescribed(player) && WouldCome(player)
        && club.CanClubSignPlayer(player) == Utils.ForeignPlayerPolicy.NoRestriction;

    /// <summary>Clubs lend younger players than they sell.</summary>
    public static (int From, int To) AgesOf(UserPlayerSearchRequest search)
    {
        var prime = search._transferNotLoan ? 22 : 21;
        return search._age switch { 1 => (29, 99), 2 => (prime, 27), Young => (0, prime - 1), _ => (0, 99) };
    }

    private bool IsOfAge(int age) => AgesOf(search) is var (from, to) && age >= from && age <= to;

    /// <summary>How many he could still bring home, wonders apart.</summary>
    public static int Count(UserPlayerSearchRequest search, StaffType scoutRole, Club club)
    {
        var scouting = new ScoutSearch(search, club);
        var (least, most) = scouting.GetLevels(scoutRole);
        return DataManager.Players.Count(x => x.IsSuitableForRoles(search._positions) && !search.playersFound.Contains(x._pID)
            && scouting.LevelOf(x) is var level && level >= least && level <= most && scouting.IsWorthATrip(x)
            && (search._transferNotLoan || !TransferMarket.HasOfferBeenMadeForPlayer(x)));
    }

    private float LevelOf(Player player) => byPromise ? player.GetPotential() : player.GetRoundedOverallRating();

    private (int Least, int Most) GetLevels(StaffType scoutRole)
    {
        var rating = club.GetClubRating();
        var least = !search._transferNotLoan ? rating - usefulFrom : Math.Min(byPromise ? rating : rating - 2, highestFloor);
        return (least, TransferMarket.GetScoutSearchRange(search, scoutRole, club));
    }

    private bool IsAsDescribed(Player player)
    {
        if (search._country != Country.Max && (player._currentClub?._countryID ?? player._countryID) != search._country) return false;
        if (search.tier != 0 && player._currentClub != null && player._currentClub.GetTier(false) != search.tier) return false;
        if (search.playStyle != PlayStyle.max && player._preferredPlaystyle != (int)search.playStyle) return false;
        if (search._maxWage != -1 && player._wage >= search._maxWage) return false;
        if (search._maxPrice != -1 && player.GetGenericPlayerValuation() >= search._maxPrice) return false;
        return (search._mentalityAtributes, search._contractStatus) switch
        {
            (1, _) when player._personality <= 70 => false,
            (2, _) when player._behaviour <= 64 => false,
            (3, _) when player.GetWorkRate() <= 100 => false,
            (_, 1) => player._currentClub != null && player.GetRemainingContractDays() < 366,
            (_, 2) => player._currentClub != null && player.GetRemainingContractDays() > 365,
            _ => true,
        };
    }

    private bool WouldCome(Player player)
    {
        if (!search._transferNotLoan)
            return player.CanSoonBeLent() && player.WouldGoOnLoanTo(club) && LoanApproach.WouldFitIn(player, club);
        var response = player.GetApproachResponsForRole(club);
        return response == ClubApproachResponse.Interested || (!byPromise && response != ClubApproachResponse.NotInterested);
    }
}
