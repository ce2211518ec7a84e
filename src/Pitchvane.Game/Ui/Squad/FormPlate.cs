namespace Pitchvane.Game;

/// <summary>What somebody was worth in a match. There are many of them on a page, so they are pale.</summary>
public sealed class FormPlate : Plate
{
    private static readonly (float From, Color Ground, Color Ink)[] bands =
    [
        (7.5f, Color.Hex(0xCFE6CF), Color.Hex(0x0F5C2C)), (6.5f, Color.Hex(0xEDE3C4), Color.Hex(0x6B4A06)),
        (float.MinValue, Color.Hex(0xF3D3CC), Color.Hex(0x8E1F16)),
    ];

    private readonly Color ink;

    private FormPlate((float From, Color Ground, Color Ink) band, float rating, float width, float height)
        : base(Locale.Decimal(rating), band.Ground, height > 22 ? Font.Head17 : Font.Head15, width, height) =>
        (ink, Padding) = (band.Ink, 0);

    protected override Color TextColor => ink;

    /// <summary>Of his last three matches this season, the latest first.</summary>
    public static IEnumerable<FormPlate> Of(Player player, float width = 36, float height = 22) =>
        player._matchRating.Take(player._seasonStats._matchesPlayed).Select(x => x / 100f)
            .Select(x => new FormPlate(bands.First(band => x >= band.From), x, width, height));
}
