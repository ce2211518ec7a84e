namespace Pitchvane.Game;

/// <summary>One question of tactics and its answers, each with its picture.</summary>
internal sealed class TacticChoice : Element
{
    private readonly List<Tile> tiles = [];
    private readonly bool isColumn;

    /// <param name="isColumn">The answers lie below each other and fill the height.</param>
    public TacticChoice(IEnumerable<(Phrase Name, string Icon)> answers, Action<int> chosen, bool isColumn = false)
    {
        Flow = isColumn ? Flow.Column : Flow.Row;
        (Gap, Padding, Corner, Align, this.isColumn) = (isColumn ? 8 : 2, isColumn ? 0 : 4, 4, Align.Stretch, isColumn);
        if (!isColumn) Background = Theme.Night.SheetAlt;
        foreach (var (name, icon) in answers)
        {
            var index = tiles.Count;
            var tile = new Tile(() => chosen(index), grow: 1)
            {
                new Column(gap: 4, padding: (6, 2), align: Align.Centre, justify: Justify.Centre, grow: 1)
                {
                    Picture(icon), new Label(name, Font.Bold14, align: TextAlign.Centre),
                },
            }.Corner(4);
            if (isColumn) tile.Basis = 0;
            tiles.Add(tile);
            Add(tile);
        }

    }

    /// <summary>The board lies on its side, and so do the ways across it.</summary>
    private static Icon Picture(string icon) =>
        new(icon, 22) { Turn = icon is "attack-left" or "attack-centre" or "attack-right" ? 90 : 0 };

    public int Selected
    {
        set
        {
            for (var i = 0; i < tiles.Count; i++)
            {
                tiles[i].Theme = i == value ? Theme.Paper : null;
                tiles[i].Background = i == value ? Theme.Night.Strong : isColumn ? Theme.Night.SheetAlt : null;
            }
        }
    }
}
