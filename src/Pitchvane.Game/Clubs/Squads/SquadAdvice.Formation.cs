namespace Pitchvane.Game;

public sealed partial class SquadAdvice
{
    private const int starLead = 4;

    /// <summary>A place that somebody better should have comes before everything else that is thought of a player.</summary>
    public static Verdict Resolve(Player player, float upgrade, Verdict given) => upgrade > 0 ? Verdict.Upgrade
        : given != Verdict.None ? given
        : (player._currentClub ?? MyClub) is { } club && player._overall > club.GetClubRating() + starLead ? Verdict.Star : Verdict.None;

    /// <summary>The wanted players in another formation: its eleven, then the open places of the bench and who is left for it.</summary>
    public (Place[] Eleven, List<Place> Reserves) Rearrange(FormationID formation)
    {
        pool.Clear();
        pool.AddRange(Eleven.Concat(reserveNeeds).Select(x => x.Player).OfType<Player>());
        var eleven = Enumerable.Range(0, Eleven.Length).Select(x => new Place(FormationManager.GetRoleForPos(formation, x))).ToArray();
        foreach (var place in eleven) TakeNatural(place, true, 18);
        for (var i = eleven.Length - 1; i >= 0; i--) TakeBetter(eleven[i], 18);
        return (eleven, [.. Reserves.Where(x => x.Player is null),
            .. pool.Select(x => new Place(x._position) { Player = x, Upgrade = 0 })]);
    }
}
