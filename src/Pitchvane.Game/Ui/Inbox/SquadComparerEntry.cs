namespace Pitchvane.Game;

/// <summary>Somebody in one line, to be compared with his neighbours or chosen among them.</summary>
public sealed class SquadComparerEntry : Tile
{
    private const float tall = 52;

    /// <param name="pressed">Null when there is nothing to choose.</param>
    /// <param name="about">Below his name, instead of his club.</param>
    public SquadComparerEntry(Player player, Action<Player>? pressed = null, string? about = null)
        : base(pressed is null ? null : () => pressed(player), gap: 12, padding: (0, 16), height: tall)
    {
        Enabled = pressed is not null;
        Add(PlayerInfoEntry.Face(player, 38));
        Add(PlayerInfoEntry.PositionPlate(player._position));
        AddPerson(player._playerName, about ?? player._currentClub?._clubName ?? "", player.GetRoundedOverallRating());
    }

    public SquadComparerEntry(Staff member, Action<Staff>? pressed = null)
        : base(pressed is null ? null : () => pressed(member), gap: 12, padding: (0, 16), height: tall)
    {
        Enabled = pressed is not null;
        var face = new Portrait(38);
        face.Avatar.SetFromStaff(member);
        Add(face);
        var role = Utils.GetRoleString(member);
        AddPerson(member._name, member._currentClub is { } club ? $"{role} · {club._clubName}" : role, member.GetRating());
    }

    private void AddPerson(string name, string place, int rating)
    {
        Add(new Column(grow: 1) { new Text(name, Font.Bold15), place.Length == 0 ? null : new Text(place, Font.Text14).Soft() });
        Add(new RatingColour(rating));
    }
}
