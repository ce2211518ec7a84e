namespace Pitchvane.Game;

/// <summary>A name and what belongs to it, the same on every card, file and letter.</summary>
internal static class Facts
{
    /// <summary>On a line of its own.</summary>
    /// <param name="mark">What stands for it in the picture above.</param>
    public static Row Line(Phrase caption, string? value, Color? color = null, Color? mark = null) => new(gap: 8)
    {
        mark is { } key ? new Element().Size(12, 12).Fill(key).Corner(2) : null, new Label(caption).Soft().Grow(),
        new Text(value ?? "", Font.Bold15, color, TextAlign.Right),
    };

    /// <summary>One of the club's five figures, by its name.</summary>
    public static Row Line(Purse purse, Pocket pocket) => Line(Purse.NameOf(pocket), Money(purse[pocket]), Sums.Warning(purse[pocket]));

    /// <summary>A line with the way to where it comes about.</summary>
    public static Tile Door(Phrase caption, string value, Destination room, Color? mark = null) =>
        new(() => Destinations.Go(new Way(room))) { Line(caption, value, mark: mark).Grow() };

    /// <summary>Two cells of a table.</summary>
    public static IEnumerable<Element> Cells(Phrase caption, string value) =>
        [new Label(caption).Soft(), new Text(value, Font.Bold15, align: TextAlign.Right)];

    /// <summary>Something out of a hundred, with its bar below.</summary>
    public static Column Gauge(Phrase caption, float value, Font? font = null, float gap = 2) => new(gap: gap)
    {
        new Row(gap: 6) { new Label(caption).Grow(), new Text($"{(int)value}", font ?? Font.Bold15) }, PlayerInfoEntry.ConditionBar(value),
    };

    public static Row Coins(int amount, Font? font = null, float coin = 18) => Sum("coin", amount, font, coin);

    public static Row Points(int amount, Font? font = null) => Sum("directors-point", amount, font, 18);

    public static Row Experience(int amount, Font? font = null) => Sum("xp", amount, font, 18);

    private static Row Sum(IconName icon, int amount, Font? font, float size) => new(gap: 6)
    {
        new Icon(icon, size, Palette.Warn), new Text(Locale.Number(amount), font ?? Font.Bold15),
    };
}
