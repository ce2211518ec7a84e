namespace Pitchvane.Game;

/// <summary>The head of a card about somebody: face and name under the floodlights, a player's number behind him.</summary>
public sealed class PersonHead : Layers
{
    private const float faceSize = 150;

    private static readonly Color pale = Color.Hex(0xB9C9BF);

    public PersonHead(Element face, string about, string name, int rating, string beside, int number = 0)
        : base(height: 212, fill: Palette.PitchDeep)
    {
        (Clips, Theme) = (true, Theme.Night);
        Add(new Text(number > 0 ? $"{number}" : "", new Font(Face.Condensed, 210, 210, 4.2f), Color.White.Fade(0.07f))
            .At(right: 14, top: -8));
        Add(face.At(left: -10, bottom: 0));
        Add(new Column
        {
            new Text(about, color: pale, lines: 2),
            new Text(name, Font.Head34) { IsName = true },
            new Row(gap: 10)
            {
                new RatingColour(rating, Font.Head28, 50, 40), new Text(beside, Font.Text14, pale, lines: 2).Grow(),
            }.Margin(new Sides(Top: 12)),
        }.At(142, 24, 14));
    }

    public static PersonHead Of(Player player) =>
        new(PlayerInfoEntry.Face(player, faceSize),
            $"{Player.GetExactRoleString(player._position)} · {player.GetAge()} · {Utils.GetCountryString(player._countryID)}",
            player._playerName, player.GetRoundedOverallRating(), CanReach(player), player._shirtNumber);

    /// <summary>How good he may become, once somebody has found out; nothing of those who have become what they are.</summary>
    public static string CanReach(Player player)
    {
        if (!player.IsGrowing || !player.CanSeePotential()) return "";
        var (from, to) = player.GetPotentialRange();
        return Texts.Get("UI_CanReach", from, to);
    }

    public static PersonHead Of(Staff member)
    {
        var face = new Portrait(faceSize);
        face.Avatar.SetFromStaff(member);
        var role = Utils.GetRoleString(member, showFavouredRole: false);
        return new(face, $"{role} · {member.GetAge()} · {Utils.GetCountryString(member._countryID)}", member._name,
            member.GetRating(), Utils.GetPlayingStyleString(member._preferredPlaystyle));
    }
}
