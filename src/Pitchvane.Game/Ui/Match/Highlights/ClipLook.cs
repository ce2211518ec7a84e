namespace Pitchvane.Game;

/// <summary>What one small figure wears and who it is.</summary>
internal sealed record ClipLook(ClipStrip Strip, Color Skin, Color? Hair, Color? Beard = null,
    bool HasLongHair = false, bool IsKeeper = false)
{
    private const int none = 7;

    private static readonly Color[] coats =
        [.. ((int[])[0x2B3A44, 0x4A3B2F, 0x1F3350, 0x55604F, 0x6B4A35, 0x7A7466, 0xB9A98A, 0x3F5A6B]).Select(Color.Hex)];

    private static readonly HashSet<int>
        bald = [6, 9, 25, 29, 51, 54, 55, 57, 62, 63],
        longHaired = [0, 10, 13, 14, 49, 50, 52];

    /// <summary>As on his portrait.</summary>
    public static ClipLook Of(Player player, bool atHome, bool isKeeper)
    {
        var face = Appearance.Unpack(player.Look);
        var hair = AvatarManager.GetHairColor(face.HairColor);
        return new(
            isKeeper ? ClipStrip.OfKeeper(atHome) : ClipStrip.Of(atHome ? MatchKits.Home : MatchKits.Away),
            AvatarManager.GetSkinColorforHL(face.SkinColor),
            bald.Contains(face.HairStyle) ? null : hair, face.FacialHair == none ? null : hair,
            longHaired.Contains(face.HairStyle), isKeeper);
    }

    /// <summary>Somebody from the village, now and then in the club's colour.</summary>
    public static ClipLook OfOnlooker(RandomSource random, (Color First, Color Second) club)
    {
        var coat = random.Next(0f, 1f) < 0.3f ? club.First : random.Pick(coats);
        var trousers = random.Pick(coats);
        return new(new(0, coat, coat, trousers, trousers, Palette.Ink), AvatarManager.GetSkinColorforHL(random.Next(0, 9)),
            AvatarManager.GetHairColor(random.Next(0, 9)), HasLongHair: random.Next(0, 3) == 0);
    }
}

/// <summary>The colours of a whole strip, down to the boots.</summary>
/// <param name="Style">The pattern of the shirt.</param>
public sealed record ClipStrip(int Style, Color First, Color Second, Color Shorts, Color Socks, Color Boots)
{
    private static readonly Color white = Color.Hex(0xF4F1E8), black = Color.Hex(0x17201C);

    public static readonly ClipStrip
        Linesman = new(0, Color.Hex(0x1A2320), Palette.NightText, Color.Hex(0x1A2320), Color.Hex(0x1A2320), white),
        Photographer = new(0, Color.Hex(0xE3E9E1), Color.Hex(0xE3E9E1), Color.Hex(0x2A332F), Color.Hex(0x2A332F), black);

    public static ClipStrip OfKeeper(bool atHome)
    {
        var colour = MatchKits.OfKeeper(atHome);
        return new(0, colour, black, colour, colour, white);
    }

    public static ClipStrip Of(MatchKit kit) => new(Kit.KnownStyle(kit.kitStyle), kit.color1, kit.color2, kit.color3, kit.color1,
        kit.color1.Contrast(white) < 1.5f ? black : white);
}
