namespace Pitchvane.Game;

/// <summary>
/// Who sits where in the dressing room: keepers, defenders, midfielders and forwards, each line together as far as the benches allow.
/// </summary>
public static class Seating
{
    /// <summary>Players who sit side by side, from a seat on.</summary>
    public sealed record Group(PlayerRole Role, int FirstSeat, IReadOnlyList<Player> Players);

    /// <summary>Lines that share a bench, the best way first.</summary>
    private static readonly PlayerRole[][][] plans =
    [
        [[PlayerRole.GoalKeeper, PlayerRole.Defender, PlayerRole.Midfielder, PlayerRole.Forward]],
        [[PlayerRole.GoalKeeper, PlayerRole.Defender], [PlayerRole.Midfielder, PlayerRole.Forward]],
        [[PlayerRole.GoalKeeper, PlayerRole.Defender], [PlayerRole.Midfielder], [PlayerRole.Forward]],
        [[PlayerRole.Defender], [PlayerRole.Midfielder], [PlayerRole.GoalKeeper, PlayerRole.Forward]],
        [[PlayerRole.Defender], [PlayerRole.GoalKeeper, PlayerRole.Midfielder], [PlayerRole.Forward]],
    ];

    /// <param name="seats">On each bench from the top; the last number goes on for all that follow.</param>
    public static List<List<Group>> Plan(IEnumerable<Player> players, params ReadOnlySpan<int> seats)
    {
        var lines = players.ToLookup(x => x.GetRole());
        foreach (var plan in plans)
            if (Fits(plan, lines, seats)) return [.. plan.Select(x => SitTogether(x, lines)).Where(x => x.Count > 0)];
        return FillUp(lines, seats);
    }

    private static int SeatsOn(int bench, ReadOnlySpan<int> seats) => seats[Math.Min(bench, seats.Length - 1)];

    /// <summary>One bench is for a handful: they get larger.</summary>
    private static bool Fits(PlayerRole[][] plan, ILookup<PlayerRole, Player> lines, ReadOnlySpan<int> seats)
    {
        if (plan.Length == 1) return lines.Sum(x => x.Count()) <= seats[0] / 2;
        for (var i = 0; i < plan.Length; i++)
            if (plan[i].Sum(x => lines[x].Count()) > SeatsOn(i, seats)) return false;
        return true;
    }

    private static List<Group> SitTogether(PlayerRole[] bench, ILookup<PlayerRole, Player> lines)
    {
        var groups = new List<Group>();
        foreach (var role in bench)
            if (lines[role].ToList() is { Count: > 0 } line) groups.Add(new(role, groups.Sum(x => x.Players.Count), line));
        return groups;
    }

    /// <summary>Too many for that: one after the other, and a long line goes on below.</summary>
    private static List<List<Group>> FillUp(ILookup<PlayerRole, Player> lines, ReadOnlySpan<int> seats)
    {
        var benches = new List<List<Group>> { new() };
        var taken = 0;
        for (var role = PlayerRole.GoalKeeper; role <= PlayerRole.Forward; role++)
            for (var rest = lines[role].ToList(); rest.Count > 0;)
            {
                var free = SeatsOn(benches.Count - 1, seats) - taken;
                if (free == 0)
                {
                    benches.Add([]);
                    taken = 0;
                    continue;
                }
                var here = rest[..Math.Min(free, rest.Count)];
                benches[^1].Add(new(role, taken, here));
                taken += here.Count;
                rest.RemoveRange(0, here.Count);
            }
        return benches;
    }
}
