namespace Pitchvane.Game;

/// <summary>Something to settle with whoever has stuck it to his wall.</summary>
internal sealed class StickyNote : Tile
{
    private static readonly Color[] papers = [Color.Hex(0xF6DC83), Color.Hex(0xBFDDE8), Color.Hex(0xD7E3B1)];

    public StickyNote(Phrase name, string words, Action settle, int place) : base(settle)
    {
        (Background, Theme, Turn) = (papers[place % papers.Length], Theme.Paper, place % 2 == 0 ? -1 : 0.8f);
        if (Ui.IsUpright) Width = 220;
        else MinHeight = Ui.IsLow ? 110 : 160;
        Add(new Column(gap: 6, padding: 16, grow: 1)
        {
            new Row(gap: 6) { new Label(name, Font.Head22, lines: 2).Grow(), new Icon("chevron-right", 18) },
            new Text(words, Ui.IsLow ? Font.Text15 : Font.Text20, lines: 0),
        });
    }
}
