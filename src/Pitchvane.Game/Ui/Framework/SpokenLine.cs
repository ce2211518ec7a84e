namespace Pitchvane.Game;

/// <summary>Somebody in a list with what he says: his face, his own words, and who he is. Pressed, it leads to him.</summary>
public sealed class SpokenLine : Tile
{
    /// <summary>Lower ones have no room to say who speaks and what about, without which many words make no sense.</summary>
    public const float LeastTall = 68;

    private static readonly Color wall = Color.Hex(0xE4DCC9);

    public SpokenLine(Person? who, string words, string about, Action? go, float height = 84, Font? font = null)
        : base(go, gap: 14, padding: new Sides(Left: 16, Right: 14), height: height)
    {
        Add(Face(who, height - 24).Fill(wall).Corner(4).Clip().With(x => x.Shrink = 0));
        Add(new Column(gap: 2, grow: 1)
        {
            new Text(words, font ?? Font.Bold17, lines: 2),
            new Text(about, Font.Text14).Soft().Shown(about.Length > 0 && height >= LeastTall),
        });
        if (go is not null) Add(new Icon("chevron-right", 18, Palette.InkSoft));
        Add(new Line().At(0, 0, 0));
    }

    private static Element Face(Person? who, float size)
    {
        if (who is not { } person) return new Row(justify: Justify.Centre) { new Icon("mail", size / 2) }.Size(size, size);
        var face = new Portrait(size);
        face.Avatar.Show(person);
        return face;
    }
}
