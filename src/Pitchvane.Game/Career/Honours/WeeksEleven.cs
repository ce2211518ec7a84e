using System.Globalization;

namespace Pitchvane.Game;

/// <summary>Eleven players and a bench, as they stand in a letter: by their numbers, an empty place as -1.</summary>
public sealed record WeeksEleven(IReadOnlyList<Player?> Players, IReadOnlyList<Player?> Substitutes)
{
    public static string Write(IEnumerable<Player?> team, IEnumerable<Player?> subs) =>
        string.Join(',', team.Concat(subs).Select(x => (x?._pID ?? -1).ToString(CultureInfo.InvariantCulture)));

    /// <summary>What is no number is passed over; whoever has left the world leaves his place empty.</summary>
    public static WeeksEleven Read(string? text)
    {
        List<Player?> all = [];
        foreach (var entry in (text ?? "").Split(','))
            if (int.TryParse(entry, CultureInfo.InvariantCulture, out var id)) all.Add(id < 0 ? null : DataManager.GetPlayer(id));
        return new([.. all.Take(MatchSquad.Slots)], [.. all.Skip(MatchSquad.Slots)]);
    }
}
