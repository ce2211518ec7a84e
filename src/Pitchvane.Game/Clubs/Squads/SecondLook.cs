namespace Pitchvane.Game;

/// <summary>
/// Whoever has picked a side looks at it once more: men change places, or make room for somebody left out, as long as the side as
/// a whole gets better.
/// </summary>
public static class SecondLook
{
    /// <summary>In front of the keeper, who stays.</summary>
    public const int Places = MatchSquad.Slots - 1;

    /// <summary>Whoever drops out joins the others.</summary>
    public static void Improve(Player?[] eleven, List<Player> others, Func<Player, int, int> rate)
    {
        if (Array.IndexOf(eleven, null) >= 0) return;
        var weakest = eleven.Skip(1).Min(x => x!._overall);
        Player[] men = [.. eleven.Skip(1)!, .. others.Where(x => IsGoodEnough(x, weakest))];
        var ratings = new int[men.Length * Places];
        for (var i = 0; i < ratings.Length; i++) ratings[i] = rate(men[i / Places], i % Places + 1);
        int[] order = [.. Enumerable.Range(0, men.Length)];
        Improve(order, ratings);

        for (var place = 0; place < Places; place++) eleven[place + 1] = men[order[place]];
        others.RemoveAll(x => Array.IndexOf(men, x) >= Places);
        others.AddRange(order.Skip(Places).Select(x => men[x]));
    }

    /// <summary>Nobody comes in who is worse than all who play.</summary>
    public static bool IsGoodEnough(Player player, float weakest) =>
        player._position != PlayingPosition.GK && player._overall >= weakest;

    /// <param name="men">By number; the first ten play, each in his place.</param>
    /// <param name="ratings">What each of them is worth in each place, a row for each man.</param>
    public static void Improve(Span<int> men, ReadOnlySpan<int> ratings)
    {
        while (FindChange(men, ratings)) { }
    }

    /// <summary>Two change, or one moves, another takes over from him and a third drops out.</summary>
    private static bool FindChange(Span<int> men, ReadOnlySpan<int> ratings)
    {
        for (var place = 0; place < Places; place++)
        {
            for (var other = 0; other < men.Length; other++)
            {
                if (other == place) continue;
                var gain = Rate(men[other], place, ratings) - Rate(men[place], place, ratings) - Rate(men[other], other, ratings);
                if (gain + Rate(men[place], other, ratings) > 0)
                {
                    (men[place], men[other]) = (men[other], men[place]);
                    return true;
                }
                for (var third = Places; other < Places && third < men.Length; third++)
                {
                    if (gain + Rate(men[third], other, ratings) <= 0) continue;
                    (men[place], men[other], men[third]) = (men[other], men[third], men[place]);
                    return true;
                }
            }
        }
        return false;
    }

    /// <summary>Beside the pitch he is worth nothing.</summary>
    private static int Rate(int man, int place, ReadOnlySpan<int> ratings) => place < Places ? ratings[man * Places + place] : 0;
}
