using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The best of a week, with a bench and a manager. A letter has the players by their numbers, an empty place as -1.</summary>
public sealed record WeeksEleven(FormationID Formation, int ManagerID, IReadOnlyList<Player?> Players, IReadOnlyList<Player?> Substitutes)
    : IMailContent
{
    /// <summary>What is no number is passed over; whoever has left the world leaves his place empty.</summary>
    public static WeeksEleven Of(Mail mail)
    {
        List<Player?> all = [];
        foreach (var entry in (mail._fixedString1 ?? "").Split(','))
            if (int.TryParse(entry, CultureInfo.InvariantCulture, out var id)) all.Add(id < 0 ? null : DataManager.GetPlayer(id));
        return new((FormationID)mail._value1, mail._value2, [.. all.Take(MatchSquad.Slots)], [.. all.Skip(MatchSquad.Slots)]);
    }

    public void WriteTo(Mail mail)
    {
        (mail._value1, mail._value2) = ((int)Formation, ManagerID);
        mail._fixedString1 = string.Join(',',
            Players.Concat(Substitutes).Select(x => (x?._pID ?? -1).ToString(CultureInfo.InvariantCulture)));
    }
}
