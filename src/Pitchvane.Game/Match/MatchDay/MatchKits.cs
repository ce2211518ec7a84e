namespace Pitchvane.Game;

/// <summary>What both sides wear today, from the team sheet to the last whistle.</summary>
public static class MatchKits
{
    private const float leastDifference = 0.5f, leastFromAfar = 0.6f, leastWithoutHue = 0.35f;

    private const string white = "FFFFFF", black = "101010", yellow = "F2C230";

    /// <summary>Gold and purple, unless somebody else on the pitch wears that.</summary>
    private static readonly Color[] ofKeepers =
    [
        Color.Hex(0xC9A227), Color.Hex(0x7B5BB5), Color.Hex(0x868E8A), Color.Hex(0xE8702A), Color.Hex(0x2FA7B5), Color.Hex(0xE36AA0),
    ];

    private static readonly Color ofReferees = Color.Hex(0xF3C13A);

    /// <summary>One man in twelve sees red and green as one colour. This much of its light is red's; to some of them red is dark.</summary>
    private static readonly float[] sharesOfRed = [0.35f, 0.12f];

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
        Color[] free = [.. ofKeepers.Where(IsFree).OrderBy(IsTakenToSome)];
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

    /// <summary>Also from afar, and to those who can't tell red from green.</summary>
    public static bool LookAlike() => ColorClash(Home.color1, Away.color1) || Difference(FromAfar(Home), FromAfar(Away)) < leastFromAfar
        || Share(Home, Away) || Share(Away, Home) || AreAlikeToSome(ColoursOf(Home), ColoursOf(Away));

    /// <summary>Neither side plays in it.</summary>
    private static bool IsFree(Color color)
    {
        return !Shows(Home) && !Shows(Away);

        bool Shows(MatchKit kit) => ColorClash(kit.color1, color) || IsHalfAndHalf(kit) && ColorClash(kit.color2, color);
    }

    /// <summary>To those who can't tell red from green a side plays in it.</summary>
    private static bool IsTakenToSome(Color color) =>
        AreAlikeToSome((color, color), ColoursOf(Home)) || AreAlikeToSome((color, color), ColoursOf(Away));

    /// <summary>Red and white stripes can't be told from white and red, nor a shirt that is half black from a black one.</summary>
    private static bool Share(MatchKit halves, MatchKit other) => IsHalfAndHalf(halves) && ColorClash(halves.color2, other.color1)
        && (!IsHalfAndHalf(other) || ColorClash(halves.color1, other.color2));

    /// <summary>Stripes, hoops, halves and quarters show as much of the second colour as of the first.</summary>
    private static bool IsHalfAndHalf(MatchKit kit) => kit.kitStyle is 2 or 3 or 5 or 6;

    private static float Difference(Color a, Color b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B);

    /// <summary>Stripes are seen by everybody: only if both their colours are found on the other shirt are they like it.</summary>
    private static bool AreAlikeToSome((Color First, Color Second) one, (Color First, Color Second) other)
    {
        return AreOne(one.First, other.First) && AreOne(one.Second, other.Second)
            || AreOne(one.First, other.Second) && AreOne(one.Second, other.First);

        static bool AreOne(Color a, Color b) =>
            Array.Exists(sharesOfRed, x => Difference(WithoutHue(a, x), WithoutHue(b, x)) < leastWithoutHue);
    }

    private static (Color First, Color Second) ColoursOf(MatchKit kit) => (kit.color1, IsHalfAndHalf(kit) ? kit.color2 : kit.color1);

    private static Color WithoutHue(Color color, float red)
    {
        var both = MathF.Sqrt(color.R * color.R * red + color.G * color.G * (1 - red));
        return color with { R = both, G = both };
    }

    /// <summary>On a man as small as he is on the pitch the eye mixes both colours.</summary>
    private static Color FromAfar(MatchKit kit) => IsHalfAndHalf(kit) ? Color.Lerp(kit.color1, kit.color2, 0.5f) : kit.color1;

    private static void Wear(MatchKit kit, int style, string first, string second, string third) =>
        (kit.kitStyle, kit.color1, kit.color2, kit.color3) =
            ((sbyte)style, Utils.HexToColor(first), Utils.HexToColor(second), Utils.HexToColor(third));
}
