namespace Pitchvane.Game;

/// <summary>Who stands above it, how he has played, and what is left in his legs.</summary>
internal sealed class ManPlate : Column
{
    public const float Tall = 50;

    private const float good = 7.5f, fair = 6.5f;

    private static readonly (Color Ground, Color Words)
        gladly = (Color.Hex(0xCFE6CF), Color.Hex(0x0F5C2C)), fairly = (Color.Hex(0xEDE3C4), Color.Hex(0x6B4A06)),
        poorly = (Color.Hex(0xF3D3CC), Color.Hex(0x8E1F16));

    /// <summary>Too little for a long name and his mark beside each other.</summary>
    private static bool IsNarrow => Ui.IsUpright || Ui.Size.X < 1400;

    public ManPlate(Player player) : base(gap: IsNarrow ? 2 : 5, padding: IsNarrow ? (3, 4) : (5, 8), fill: Palette.Sheet)
    {
        (Theme, Corner, Height) = (Theme.Paper, 3, Tall);
        var surname = player.GetSurname();
        if (Ui.IsUpright) surname = surname.Split(' ')[^1];
        var name = new Text(surname, Ui.IsUpright ? Font.Head14.AsWritten : Font.Bold15) { IsName = true, Grow = 1 };
        var points = SquadController.GetPlayerMatchPoints(player);
        var colours = ColoursOf(points);
        var mark = new Plate(Locale.Decimal(points), colours.Ground, Font.Head17.Counting, 32, 22) { Shrink = 0 };
        mark.Words.Color = colours.Words;
        var condition = PlayerInfoEntry.ConditionBar(player.Condition).Tip(Locale.Entry("UI_Fitness", $"{player.Condition:0}"));
        Add(IsNarrow
            ? [name.Grow(0), new Row(gap: 4) { mark, condition.Grow() }]
            : new Element[] { new Row(height: 22) { name, mark }, condition });
    }

    /// <summary>A mark out of ten, on paper.</summary>
    public static (Color Ground, Color Words) ColoursOf(float points) => points >= good ? gladly : points >= fair ? fairly : poorly;
}
