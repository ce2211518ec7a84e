namespace Pitchvane.Game;

/// <summary>
/// Whoever has picked a side looks at it once more: men change places, or make room for somebody left out, as long as the side as
/// a whole gets better.
/// </summary>
public static class SecondLook
{
    private const int places = MatchSquad.Slots - 1;

    /// <summary>
    /// The keeper stays, and nobody comes in who is worse than all who play. Whoever drops out joins the others.
    /// </summary>
    public static void Improve(Player?[] eleven, List<Player> others, Func<Player, int, int> rate)
    {
        if (Array.IndexOf(eleven, null) >= 0) return;
        var weakest = eleven.Skip(1).Min(x => x!._overall);
        var leftOut = others.FindAll(x => x._position != PlayingPosition.GK && x._overall >= weakest);
        var men = new Candidate[places + leftOut.Count];
        for (var i = 0; i < men.Length; i++)
        {
            var player = i < places ? eleven[i + 1]! : leftOut[i - places];
            men[i] = new(player, new int[places]);
            for (var place = 0; place < places; place++) men[i].Ratings[place] = rate(player, place + 1);
        }
        while (FindChange(men)) { }

        for (var place = 0; place < places; place++) eleven[place + 1] = men[place].Player;
        others.RemoveAll(leftOut.Contains);
        others.AddRange(men.Skip(places).Select(x => x.Player));
    }

    /// <summary>
    /// The first ten play, each in his place. Two change, or one moves, another takes over from him and a third drops out.
    /// </summary>
    private static bool FindChange(Candidate[] men)
    {
        for (var place = 0; place < places; place++)
        {
            for (var other = 0; other < men.Length; other++)
            {
                if (other == place) continue;
                var gain = men[other].At(place) - men[place].At(place) - men[other].At(other);
                if (gain + men[place].At(other) > 0)
                {
                    (men[place], men[other]) = (men[other], men[place]);
                    return true;
                }
                for (var third = places; other < places && third < men.Length; third++)
                {
                    if (gain + men[third].At(other) <= 0) continue;
                    (men[place], men[other], men[third]) = (men[other], men[third], men[place]);
                    return true;
                }
            }
        }
        return false;
    }

    private readonly record struct Candidate(Player Player, int[] Ratings)
    {
        /// <summary>Beside the pitch he is worth nothing.</summary>
        public int At(int place) => place < places ? Ratings[place] : 0;
    }
}
