namespace Pitchvane.Game;

/// <summary>The head of a card about somebody: before the cloth of his club, a player with his number, and below it his name.</summary>
public sealed class PersonHead : Column
{
    private const float tall = 150, figureWidth = 184, seen = 205;

    private static readonly Font numberFont = Font.Head66 with { Tabular = true };

    /// <param name="plates">In the corner, with his rating.</param>
    private PersonHead(Person who, Club? club, int number, string name, string about, int rating, params Element[] plates)
    {
        var cloth = Cloth.Of(club);
        var figure = new StandingFigure { Units = seen, Top = 8, Facing = 8 };
        figure.Avatar.Show(who.Before(cloth.Ground));
        Add(new Layers(height: tall)
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)),
            new Text(number > 0 ? $"{number}" : "", numberFont).At(right: 16, top: 12),
            figure.At(left: 0, top: 0, bottom: 0).Width(figureWidth),
            new Row(gap: 6) { plates, new RatingColour(rating, Font.Head20, 38, 28) }.At(right: 14, bottom: 12),
        }.In(cloth.Colours).Clip());
        Add(new Column(padding: new Sides(16, 10, 16, 0))
        {
            new Text(name, Font.Head28) { IsName = true }, new Text(about, Font.Text14, lines: 2).Soft(),
        });
    }

    public static PersonHead Of(Player player) => new(Person.Of(player), player.KitClub, player._shirtNumber, player._playerName,
        string.Join(" · ", Describe(player)), player.GetRoundedOverallRating(),
        PlayerInfoEntry.Flag(player._countryID, 22), PlayerInfoEntry.PositionPlate(player._position));

    public static PersonHead Of(Staff member) => new(Person.Of(member), member._currentClub, 0, member._name,
        $"{Utils.GetRoleString(member)} · {member.GetAge()} · "
            + Utils.GetPlayingStyleString(member._preferredPlaystyle),
        member.GetRating(), PlayerInfoEntry.Flag(member._countryID, 22));

    /// <summary>How good he may become, once somebody has found out; nothing of those who have become what they are.</summary>
    public static string CanReach(Player player)
    {
        if (!player.IsGrowing || !player.CanSeePotential()) return "";
        var (from, to) = player.GetPotentialRange();
        return Texts.Get("UI_CanReach", from, to);
    }

    private static IEnumerable<string> Describe(Player player)
    {
        yield return Texts.Get(player.RoleInWords);
        yield return $"{player.GetAge()}";
        yield return Texts.Get(player._dominantFoot is Side.Left or Side.LeftPrefersRight ? "UI_LeftFoot" : "UI_RightFoot");
        if (CanReach(player) is { Length: > 0 } future) yield return future;
    }
}
