namespace Pitchvane.Game;

/// <summary>What a person wears: everyday clothes in one colour, the clothes of his trade, or a player's shirt in two colours.</summary>
public readonly record struct Outfit(Color First, Color Second, int Shirt = Outfit.Everyday)
{
    public const int Everyday = -1;

    private const int Tones = 3;

    private static readonly Color darkCoat = Color.Hex(0x4A5258), paleCoat = Color.Hex(0xC9BFA8);

    /// <summary>A player's, in the shirt's colour unless they have their own.</summary>
    public Color Shorts { get => field.A > 0 ? field : First; init; }

    public Trade Trade { get; private init; }

    /// <summary>Seen where he is large enough.</summary>
    public ShirtPrint? Print { get; init; }

    /// <summary>Each <see cref="Trade"/> comes in three.</summary>
    public int Tone { get; private init; }

    /// <summary>Clothes as they are painted.</summary>
    public static readonly Outfit Plain = new(Color.White, Color.White);

    /// <summary>A player's white shirt, for whoever neither trains nor plays.</summary>
    public static readonly Outfit Patient = new(Color.White, Color.White, 0);

    /// <summary>Everyday clothes in the club's first colour, or in the second where the first is black.</summary>
    public static Outfit Of(Club club)
    {
        var first = Utils.HexToColor(club._color1);
        return new(first == Color.Black ? Utils.HexToColor(club._color2) : first, Color.White);
    }

    /// <summary>In the colour of his club; the badge of the last one is unpicked.</summary>
    public static Outfit Of(Staff member) => member._currentClub is { } club ? Of(club) : As(Trade.Manager, member._staffID);

    /// <param name="number">Of the person: it decides about the colour.</param>
    public static Outfit As(Trade trade, int number) => Plain with { Trade = trade, Tone = Math.Abs(number % Tones) };

    /// <summary>A dark one, or a pale one where the wall is as dark.</summary>
    public static Outfit CoatBefore(Color wall) => new(MatchKits.ColorClash(darkCoat, wall) ? paleCoat : darkCoat, Color.White);

    /// <summary>With a scarf of his club.</summary>
    public static Outfit OfFan(Club club, int number)
    {
        var (first, second) = club.Colours;
        return As(Trade.Fan, number) with { First = first, Second = second };
    }

    /// <summary>A shirt of a club's kit style plus one; 0 is plain white.</summary>
    public static Outfit Player(int shirt, Color first, Color second) =>
        shirt > 0 ? new(first, second, shirt) : Patient;

    /// <summary>What a goalkeeper plays in.</summary>
    public static Outfit Keeper(Color shirt) => Player(1, shirt, Palette.Ink) with { Shorts = shirt };

    /// <summary>What he plays in. Without a club he has nothing but his old tracksuit.</summary>
    public static Outfit KitOf(Player player) => player.KitClub is null ? As(Trade.Manager, player._pID)
        : (player._position == PlayingPosition.GK ? Keeper(MatchKits.OfKeeper(player.KitClub))
            : Player(player.GetKitStyle(), player.GetKitColor(1), player.GetKitColor(2)) with { Shorts = player.GetKitColor(3) })
            with
        { Print = ShirtPrint.Of(player) };
}
