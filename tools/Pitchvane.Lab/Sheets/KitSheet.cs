namespace Pitchvane.Lab;

/// <summary>Every kit style in colours that clash, that almost match, and on the shoulders of a player.</summary>
public static class KitSheet
{
    private static readonly (int First, int Second, int Shorts)[] colours =
    [
        (0x8E1B2E, 0xF3C13A, 0xFFFFFF), (0xFFFFFF, 0x191919, 0x191919), (0xD0202E, 0x1D8A4A, 0x1B3F8B),
        (0xF2EDE1, 0xFFFFFF, 0xFFFFFF), (0x1B2A4A, 0x14203A, 0x1B2A4A), (0x191919, 0x2A2A2A, 0x191919),
        (0xE2561F, 0xE8721F, 0xE2561F), (0x6FADDE, 0xFFFFFF, 0x6FADDE),
    ];

    public static Bitmap Paint()
    {
        var sheet = new ContactSheet(1560);
        foreach (var (first, second, shorts) in colours)
        {
            for (var style = 0; style < Kit._primaryImages.Count; style++)
            {
                var kit = new Kit(style, Color.Hex(first), Color.Hex(second), Color.Hex(shorts));
                var look = Appearance.Unpack(Avatar.GetSeedForBoard(style + 5));
                sheet.Add(70, 122, (canvas, place) => kit.Draw(canvas, place, withShorts: true));
                sheet.Add(66, 66, (canvas, place) =>
                    canvas.Draw(FaceCache.Get(look, Outfit.Player(kit.Style + 1, kit.First, kit.Second), Expression.Calm, 66), place));
            }
            sheet.NewRow();
        }
        return sheet.Paint();
    }
}
