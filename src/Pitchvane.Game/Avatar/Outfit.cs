namespace Pitchvane.Game;

/// <summary>What a person wears: everyday clothes in one colour, or a player's shirt in two.</summary>
public readonly record struct Outfit(Color First, Color Second, int Shirt = Outfit.Everyday)
{
    public const int Everyday = -1;

    /// <summary>A player's, in the shirt's colour unless they have their own.</summary>
    public Color Shorts { get => field.A > 0 ? field : First; init; }

    /// <summary>Clothes as they are painted.</summary>
    public static readonly Outfit Plain = new(Color.White, Color.White);

    /// <summary>Everyday clothes in the club's first colour, or in the second where the first is black.</summary>
    public static Outfit Of(Club club)
    {
        var first = Utils.HexToColor(club._color1);
        return new(first == Color.Black ? Utils.HexToColor(club._color2) : first, Color.White);
    }

    /// <summary>A shirt of a club's kit style plus one; 0 is plain white.</summary>
    public static Outfit Player(int shirt, Color first, Color second) =>
        shirt > 0 ? new(first, second, shirt) : new(Color.White, Color.White, 0);

    /// <summary>What he plays in; a goalkeeper's is grey.</summary>
    public static Outfit KitOf(Player player) => player._position == PlayingPosition.GK
        ? Player(1, Color.Grey, Color.Grey)
        : Player(player.GetKitStyle(), player.GetKitColor(1), player.GetKitColor(2)) with { Shorts = player.GetKitColor(3) };
}
