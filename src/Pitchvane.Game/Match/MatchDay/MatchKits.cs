namespace Pitchvane.Game;

/// <summary>What both sides wear today, from the team sheet to the last whistle.</summary>
public static class MatchKits
{
    private const float leastDifference = 0.5f, leastFromAfar = 0.6f;

    private const string white = "FFFFFF", black = "101010", yellow = "F2C230";

    /// <summary>Gold and purple, unless somebody else on the pitch wears that.</summary>
    private static readonly Color[] ofKeepers =
    [
        Color.Hex(0xC9A227), Color.Hex(0x7B5BB5), Color.Hex(0x868E8A), Color.Hex(0xE8702A), Color.Hex(0x2FA7B5), Color.Hex(0xE36AA0),
    ];

    private static readonly Color ofReferees = Color.Hex(0xF3C13A);

    public static MatchKit Home { get; } = new();

    public static MatchKit Away { get; } = new();

    /// <summary>The visitors change when the shirts would look alike.</summary>
    public static void Choose(Fixture fixture)
    {
        var (home, away) = (fixture._homeTeam!, fixture._awayTeam!);
        Wear(Home, home._kitStyle, home._color1, home._color2, home._color3);
        Wear(Away, away._kitStyle, away._color1, away._color2, away._color3);
        if (!LookAlike()) return;
        away.GetAwayKit(out var style, out var first, out var second, out var third);
        (int Style, string First, string Second, string Third)[] others =
        [
            (style, first, second, third), (style, second, first, third),
            (0, white, white, black), (0, black, black, white), (0, yellow, yellow, black),
        ];
        foreach (var kit in others)
        {
            Wear(Away, kit.Style, kit.First, kit.Second, kit.Third);
            if (!LookAlike()) return;
        }
    }

    public static bool ColorClash(Color a, Color b) => Difference(a, b) < leastDifference;

    /// <summary>Of the goalkeeper's shirt; no two are alike.</summary>
    public static Color OfKeeper(bool atHome)
    {
        var free = Array.FindAll(ofKeepers, IsFree);
        return free.Length > 1 ? free[atHome ? 0 : 1] : ofKeepers[atHome ? 0 : 1];
    }

    /// <summary>Yellow, unless one of the sides plays in that; then a colour that the goalkeepers leave.</summary>
    public static Outfit OfReferee()
    {
        var shirt = IsFree(ofReferees) ? ofReferees
            : ofKeepers.Where(x => IsFree(x) && x != OfKeeper(atHome: true) && x != OfKeeper(atHome: false)).FirstOrDefault(Palette.Ink);
        return Outfit.Player(1, shirt, Palette.Ink) with { Shorts = Palette.Ink };
    }

    /// <summary>What a club's keepers wear at home: the first colour that their own side doesn't.</summary>
    public static Color OfKeeper(Club club) => OfKeeper(club.Colours);

    public static Color OfKeeper((Color First, Color Second) side) =>
        ofKeepers.Where(x => !ColorClash(side.First, x) && !ColorClash(side.Second, x)).FirstOrDefault(ofKeepers[0]);

    /// <summary>Whoever doesn't start has nothing but the colour on his shirt.</summary>
    public static Outfit Of(Player player, bool atHome, bool isStarting = true)
    {
        var kit = atHome ? Home : Away;
        var worn = player._position == PlayingPosition.GK ? Outfit.Keeper(OfKeeper(atHome))
            : Outfit.Player(isStarting ? kit.kitStyle + 1 : 1, kit.color1, kit.color2) with { Shorts = kit.color3 };
        return worn with { Print = ShirtPrint.Of(player) };
    }

    /// <summary>Also from afar.</summary>
    public static bool LookAlike() => ColorClash(Home.color1, Away.color1) || Difference(FromAfar(Home), FromAfar(Away)) < leastFromAfar
        || Share(Home, Away) || Share(Away, Home);

    /// <summary>Neither side plays in it.</summary>
    private static bool IsFree(Color color)
    {
        return !Shows(Home) && !Shows(Away);

        bool Shows(MatchKit kit) => ColorClash(kit.color1, color) || IsHalfAndHalf(kit) && ColorClash(kit.color2, color);
    }

    /// <summary>Red and white stripes can't be told from white and red, nor a shirt that is half black from a black one.</summary>
    private static bool Share(MatchKit halves, MatchKit other) => IsHalfAndHalf(halves) && ColorClash(halves.color2, other.color1)
        && (!IsHalfAndHalf(other) || ColorClash(halves.color1, other.color2));

    /// <summary>Stripes, hoops, halves and quarters show as much of the second colour as of the first.</summary>
    private static bool IsHalfAndHalf(MatchKit kit) => kit.kitStyle is 2 or 3 or 5 or 6;

    private static float Difference(Color a, Color b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B);

    /// <summary>On a man as small as he is on the pitch the eye mixes both colours.</summary>
    private static Color FromAfar(MatchKit kit) => IsHalfAndHalf(kit) ? Color.Lerp(kit.color1, kit.color2, 0.5f) : kit.color1;

    private static void Wear(MatchKit kit, int style, string first, string second, string third) =>
        (kit.kitStyle, kit.color1, kit.color2, kit.color3) =
            ((sbyte)style, Utils.HexToColor(first), Utils.HexToColor(second), Utils.HexToColor(third));
}
