namespace Pitchvane.Lab;

/// <summary>Kits, badges and the other pictures of the game, side by side.</summary>
internal static class BadgeSheets
{
    private static readonly (int First, int Second, int Third)[] colours =
    [
        (0x8E1B2E, 0xF3C13A, 0xFFFFFF), (0xFFFFFF, 0x191919, 0x191919), (0xD0202E, 0x1D8A4A, 0x1B3F8B),
        (0x1B3F8B, 0xFFFFFF, 0xFFFFFF), (0xF2EDE1, 0xFFFFFF, 0xFFFFFF), (0x1B2A4A, 0x14203A, 0x1B2A4A),
        (0xE2561F, 0xE8721F, 0xE2561F),
    ];

    private static readonly string[] competitions =
    [
        Catalogue.Friendly, .. Catalogue.Leagues.Where(x => x.Tier == 1).Select(x => x.ID),
        .. Catalogue.Cups.Where(x => x.Country == Country.England).Select(x => x.ID),
        .. CompetitionManager.ContinentalIDs, Catalogue.SuperCups[0].ID,
    ];

    /// <summary>Every kit style in colours that clash and that almost match, beside a player who wears it.</summary>
    public static Element Kits() =>
        FaceSheets.Sheet([.. colours.Select(row => Enumerable.Range(0, 10).SelectMany(style => Worn(style, row)))]);

    public static Element Badges() => FaceSheets.Sheet(
        Enumerable.Range(0, 41).Select(x => Badge(x, 60)),
        Enumerable.Range(0, 41).Select(x => Badge(x, 24)),
        competitions.Select(x => new CompetitionBadge(x, 48)),
        Pictures("coaching", 56, 56),
        Pictures("trophies", 45, 54));

    public static Element Flags() => FaceSheets.Sheet(Pictures("flags", 40, 30), Pictures("sponsors", 76, 38));

    private static IEnumerable<Element> Worn(int style, (int First, int Second, int Third) row)
    {
        var kit = new Kit(style, Color.Hex(row.First), Color.Hex(row.Second), Color.Hex(row.Third));
        yield return new KitColorer(62, withShorts: true) { Kit = kit };
        var player = FaceSheets.Player(Avatar.GetRandomWhiteSeed(20 + style), 60, style);
        player.Avatar.SetPlayerClothes(style + 1, kit.First, kit.Second);
        yield return player;
    }

    private static ClubBadge Badge(int badge, float size)
    {
        var made = new ClubBadge(size);
        var (first, second, _) = colours[badge % colours.Length];
        if (badge > 0) made.SetBadge(badge - 1, Color.Hex(first), Color.Hex(second));
        return made;
    }

    private static IEnumerable<Element> Pictures(string folder, float width, float height) =>
        Directory.GetFiles(Path.Combine(Assets.Root, "art", folder), "*.svg").Order(StringComparer.Ordinal)
            .Select(file => new Image(Picture.Load($"art/{folder}/{Path.GetFileName(file)}"), width, height));
}
