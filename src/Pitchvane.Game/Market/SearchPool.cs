namespace Pitchvane.Game;

/// <summary>A player and what he is judged by: his rating, or his potential where clubs look for youngsters.</summary>
internal readonly record struct Candidate(Player Player, float Rating);

/// <summary>Everybody of one position whom clubs can get.</summary>
internal sealed class SearchPool
{
    private const int youngUntil = 23;

    /// <summary>Best first.</summary>
    public readonly List<Candidate> Free = [];

    public readonly List<Candidate> Listed = [];

    /// <summary>Under contract and not for sale, which may be a matter of money.</summary>
    public readonly List<Candidate> Poachable;

    public readonly bool IsYoung;

    private List<Candidate>? loanable;

    public SearchPool(PlayingPosition position, List<Player> players)
    {
        Poachable = new(players.Count);
        foreach (var player in players)
        {
            if (player.IsFreeAgent) Free.Add(new Candidate(player, player.GetRoundedOverallRating()));
            else if (player._currentClub != null && player.IsPoachable())
                Poachable.Add(new Candidate(player, player.GetRoundedOverallRating()));
        }
        foreach (var player in TransferMarket.s_transferList)
            if (player._position == position) Listed.Add(new Candidate(player, player.GetRoundedOverallRating()));
        BestFirst(Free);
    }

    private SearchPool(SearchPool all)
    {
        IsYoung = true;
        Poachable = new(all.Poachable.Count);
        AddYoung(all.Free, Free);
        AddYoung(all.Listed, Listed);
        AddYoung(all.Poachable, Poachable);
        BestFirst(Free);
    }

    /// <summary>Those who could be borrowed when somebody first asked.</summary>
    public List<Candidate> Loanable => loanable ??=
        [.. Poachable.Where(x => x.Player.IsPlayerLoanable()), .. Listed.Where(x => x.Player.IsPlayerLoanable())];

    public SearchPool OnlyYoung() => new(this);

    public void Drop(Player player) => (player.IsTransferListed() ? Listed : Poachable).RemoveAll(x => x.Player == player);

    /// <summary>Equals keep their order.</summary>
    private static void BestFirst(List<Candidate> candidates)
    {
        var sorted = candidates.OrderByDescending(x => x.Rating).ToList();
        candidates.Clear();
        candidates.AddRange(sorted);
    }

    private static void AddYoung(List<Candidate> from, List<Candidate> to)
    {
        foreach (var (player, _) in from)
            if (player.GetAge() < youngUntil) to.Add(new Candidate(player, player.GetPotential()));
    }
}
