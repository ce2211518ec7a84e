using System.Collections;

namespace Pitchvane.Game;

/// <summary>One look around the market for every club that needs a player.</summary>
internal sealed partial class SearchPass
{
    private const int leastDaysAtSeller = 90, leastPlayers = 20;

    /// <summary>Clubs that look for less than this prefer players from home.</summary>
    private const int goodPlayers = 70;

    /// <summary>In world order.</summary>
    private readonly List<Player>[] byPosition = new List<Player>[(int)PlayingPosition.Count];

    private readonly int daysIntoWindow = TransferMarket.DaysIntoWindow();
    private readonly Club? myClub = MyClub;

    // The search in hand.
    private PlayerSearchRequest request = null!;
    private Club club = null!;
    private SearchPool pool = null!;

    /// <summary>The rating to beat.</summary>
    private int best;

    /// <summary>Best first.</summary>
    private readonly List<Candidate> candidates = [];

    private readonly List<Candidate> finalists = [];

    private SearchPass()
    {
        for (var i = 0; i < byPosition.Length; i++) byPosition[i] = new List<Player>(2500);
        foreach (var player in DataManager.Players)
            if (player._position < PlayingPosition.Count) byPosition[(int)player._position].Add(player);
    }

    /// <summary>A search for any position is worked on once for each position that somebody has searched.</summary>
    public static IEnumerator Run()
    {
        var pass = new SearchPass();
        for (var position = PlayingPosition.GK; position < PlayingPosition.Count; position++)
        {
            if (!TransferMarket.s_searchRequests.TryGetValue(position, out var requests)) continue;
            var pool = new SearchPool(position, pass.byPosition[(int)position]);
            yield return pass.Work(requests, pool);
            if (TransferMarket.s_searchRequests.TryGetValue(PlayingPosition.Count, out var open) && open.Count > 0)
                yield return pass.Work(open, pool.OnlyYoung());
        }
    }

    /// <summary>Newest first. Searches that succeed leave the list on the way.</summary>
    private IEnumerator Work(List<PlayerSearchRequest> requests, SearchPool among)
    {
        pool = among;
        for (var i = requests.Count - 1; i >= 0; i--)
        {
            if (i >= requests.Count) continue;
            request = requests[i];
            if (TransferMarket.s_searchDay == 2) request._active = true; // a step of the cycle, not an extra look
            if (!request._active || request._requestee == null) continue;
            club = request._requestee;
            request._searchDuration++;
            if (LookAround()) Decide();
            yield return null;
        }
    }

    /// <summary>
    /// False when the club has no money to go on. While a free agent as good as it could hope for is about, it bides its time;
    /// but who is short of players takes whom he can have for nothing.
    /// </summary>
    private bool LookAround()
    {
        best = 0;
        candidates.Clear();
        finalists.Clear();
        LookAtFreeAgents(pool.IsYoung ? finalists : candidates);
        var isShort = !pool.IsYoung && club._squadController._allPlayers.Count < leastPlayers;
        if (request._maxPrice < 1 && !isShort) return false;
        if (pool.IsYoung)
        {
            if (best < request._targetRating - 1 && CanAffordBetter(1)) LookAtYoungListed();
        }
        else
        {
            var hopesForBetter = best < request._targetRating - 1;
            if (hopesForBetter) LookAtListed();
            if (hopesForBetter || isShort) PickFinalists();
        }
        if (best < request._targetRating - 1 && CanAffordBetter(1.1f)) LookElsewhere();
        return true;
    }

    private void LookAtFreeAgents(List<Candidate> found)
    {
        foreach (var free in pool.Free)
        {
            if (free.Rating < best - 1 || free.Rating < request._minRating) return;
            if (free.Rating >= request._targetRating || !CanSign(free.Player)) continue;
            found.Add(free);
            best = Math.Max(best, (int)free.Rating);
        }
    }

    private void LookAtListed()
    {
        var least = Math.Max(request._minRating, best + 1);
        foreach (var listed in pool.Listed)
        {
            if (listed.Rating < least || listed.Rating >= request._targetRating || listed.Player.AskingPrice > request._maxPrice) continue;
            if (!CanBuy(listed.Player)) continue;
            var place = candidates.Count;
            while (place > 0 && candidates[place - 1].Rating < listed.Rating) place--;
            candidates.Insert(place, listed);
        }
    }

    /// <summary>Smaller clubs look at home first, and abroad only in the second half of a month.</summary>
    private void PickFinalists()
    {
        if (request._targetRating >= goodPlayers) Pick(2, false);
        else
        {
            Pick(3, true);
            if (finalists.Count == 0 && daysIntoWindow >= 15) Pick(2, false);
        }
    }

    private void Pick(int margin, bool onlyFromHome)
    {
        foreach (var candidate in candidates)
        {
            if (candidate.Rating < best - margin) return;
            if (onlyFromHome && candidate.Player._countryID != club._countryID) continue;
            finalists.Add(candidate);
            best = (int)candidate.Rating;
        }
    }

    private void LookAtYoungListed()
    {
        LookAtListed();
        if (candidates.Count == 0) return;
        finalists.Clear();
        Pick(2, false);
    }

    /// <summary>Players who are not for sale; only those come into question whom the club values above their price.</summary>
    private void LookElsewhere()
    {
        best = Math.Max(best, request._minRating);
        candidates.Clear();
        var modest = !pool.IsYoung && request._targetRating < goodPlayers;
        if (modest) Poach(request._targetRating - 1, true);
        if (!modest || (candidates.Count == 0 && daysIntoWindow <= 13)) Poach(request._targetRating, false);
        candidates.RemoveAll(x => x.Player.AskingPrice >= x.Player.GetBaseValueToClub(club));
        if (candidates.Count == 0) return;
        finalists.Clear();
        finalists.AddRange(candidates);
    }

    private void Poach(int below, bool onlyFromHome)
    {
        foreach (var other in pool.Poachable)
        {
            if (other.Rating <= best || other.Rating >= below) continue;
            var player = other.Player;
            if (player.AskingPrice >= request._maxPrice || (onlyFromHome && player._countryID != club._countryID)) continue;
            if (player.GetTimeInJob() > leastDaysAtSeller && !player.IsTransferLocked() && CanBuy(player)) candidates.Add(other);
        }
    }

    private bool CanAffordBetter(float factor) =>
        finalists.Count == 0 || factor * finalists[0].Player.GetBaseValueToClub(club) < request._maxPrice;

    /// <summary>Nobody buys back a player, or from a club that has hardly any left.</summary>
    private bool CanBuy(Player player) => player._currentClub != club && player._lastClubID != club._clubID
        && player._currentClub is not { _squadController.CanSpareSomebody: false }
        && CanSign(player);

    private bool CanSign(Player player) => club.CanClubSignPlayer(player) == Utils.ForeignPlayerPolicy.NoRestriction;
}
