namespace Pitchvane.Game;

/// <summary>In place of what is not there: a picture, why, and what can be done about it.</summary>
internal sealed class EmptyNote : Column
{
    private readonly Label why;

    public EmptyNote(string icon, Phrase why, Phrase heading = default, Element? way = null)
        : base(gap: 16, padding: 24, align: Align.Centre, justify: Justify.Centre, grow: 1)
    {
        Add(new Icon(icon, 72, Palette.InkFaint));
        if (!heading.IsNothing) Add(new Label(heading, Font.Head28, align: TextAlign.Centre, lines: 0));
        Add((this.why = new Label(why, Font.Text17, align: TextAlign.Centre, lines: 0) { IsSoft = true }).Most(width: 480));
        Add(way);
    }

    public Phrase Why { set => why.Value = value; }

    /// <summary>A whole page that only somebody with a club has.</summary>
    public static Card WithoutClub(Phrase why) => new(grow: 1)
    {
        new EmptyNote("club", why, "UI_WithoutClub",
            new Button("UI_FindAClub", () => Destinations.Go(new(Destination.Jobs)), ButtonStyle.Strong)),
    };
}
