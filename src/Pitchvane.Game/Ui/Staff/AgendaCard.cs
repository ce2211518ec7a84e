namespace Pitchvane.Game;

/// <summary>Things that can be done today, one below the other; each says what it brings and what it costs.</summary>
internal sealed class AgendaCard : Card
{
    /// <summary>Four of them fill what an office leaves.</summary>
    private static float PointHeight => Ui.IsUpright ? 64 : Math.Clamp((Ui.Size.Y - StaffOffice.Height - 276) / 4, 56, 84);

    public AgendaCard(Phrase heading, params IEnumerable<Element?> points) : base(padding: 0, gap: 0)
    {
        Add(new Row(padding: (0, 18), height: 44, fill: Palette.SheetAlt) { new Label(heading, Font.Head20) });
        foreach (var point in points.OfType<Element>())
        {
            Add(new Line());
            Add(point);
        }
        if (Children.Count > 1) return;
        Add(new Line());
        Add(new Label("UI_NothingToSettle", lines: 0).Soft().Padding((14, 18)));
    }

    /// <summary>Nothing when it cannot be done now. A price is in directors' points.</summary>
    public static Tile? Point(bool isOpen, Phrase name, string note, Action choose, int price = 0) => !isOpen ? null
        : new Tile(choose, gap: 14, padding: (6, 18), grow: 1)
        {
            new Column(gap: 2, grow: 1) { new Label(name, Font.Bold17), new Text(note, Font.Text14, lines: 2).Soft() },
            price == 0 ? null : new Row(gap: 5)
            {
                new Icon("directors-point", 16, Palette.Warn), new Text(Locale.Number(price), Font.Bold15),
            },
            new Icon("chevron-right", 20, Palette.InkFaint),
        }.Least(height: PointHeight);
}
