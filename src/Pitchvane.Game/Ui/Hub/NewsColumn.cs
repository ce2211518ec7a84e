namespace Pitchvane.Game;

/// <summary>A column of the league's news below its heading.</summary>
public sealed class NewsColumn : Column
{
    public NewsColumn(Phrase heading, string note, Element content) : base(gap: 16)
    {
        Add(new Column(gap: 4)
        {
            new Row(gap: 10, align: Align.End) { new Label(heading, Font.Head22), new Text(note, Font.Text14).Soft().Grow() },
            new Element().Height(2).Fill(Palette.Ink),
        });
        Add(Ui.IsUpright ? content : new ScrollArea { content.Grow() });
    }
}
