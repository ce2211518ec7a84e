namespace Pitchvane.Game;

/// <summary>A column of figures: its caption, how wide it is, and what it says of each row.</summary>
internal sealed record FigureColumn<T>(Phrase Caption, int Width, Func<T, string> Figure, bool IsLarge = false)
{
    public FigureColumn(Phrase caption, int width, Func<T, int> count) : this(caption, width, x => $"{count(x)}") { }

    public Text Head => new Label(Caption, Font.Text12, align: TextAlign.Right).Soft();

    public Text Cell(T row, Font font, Font large) => new(Figure(row), IsLarge ? large : font, align: TextAlign.Right);
}
