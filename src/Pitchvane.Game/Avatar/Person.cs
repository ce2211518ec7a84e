namespace Pitchvane.Game;

/// <summary>
/// Somebody as he can be seen today. Only the code of his looks is stored: what else sets him apart from others with the same
/// face follows from his number, and what changes follows from his age and from how he feels.
/// </summary>
public readonly partial record struct Person(Appearance Look, int Number, int Age, Outfit Outfit, Mood Mood = Mood.Neutral)
{
    /// <summary>How old somebody seems whose age isn't known.</summary>
    private const int YoungerLook = 30, OlderLook = 56;

    /// <summary>Among the everyday clothes.</summary>
    private const int Coat = 8;

    /// <summary>It neither greys nor thins: the user wears what he chose.</summary>
    public bool KeepsHair { get; init; }

    /// <summary>Of whom nothing but his looks is known.</summary>
    public static Person Of(Appearance look, Outfit outfit) =>
        new(look, look.Face + 16 * look.SkinColor + 128 * look.Eyes, look.Age == 1 ? OlderLook : YoungerLook, outfit);

    public static Person Of(int code) => Of(Appearance.Unpack(code), Outfit.Plain);

    /// <summary>In what he plays in.</summary>
    public static Person Of(Player player) =>
        new(Appearance.Unpack(player.Look), player._pID, player.GetAge(), Outfit.KitOf(player), Feelings.Of(player));

    /// <summary>In the colour of his club.</summary>
    public static Person Of(Staff member)
    {
        if (member.IsYourself && DataManager.CurrentUser is { } user) return Of(user) with { Outfit = Outfit.Of(member) };
        var look = Appearance.Unpack(member._avatarID);
        var number = member.IsCaretaker ? Of(look, Outfit.Plain).Number : member._staffID;
        return new(look, number, member.GetAge(), Outfit.Of(member), Feelings.Of(member));
    }

    /// <summary>In what he chose, unless his work chooses for him.</summary>
    public static Person Of(PVXUser user)
    {
        var person = OfUser(Appearance.Unpack(user._avatar));
        return TradeOf(user) is var trade and not Trade.None ? person with { Outfit = Outfit.As(trade, person.Number) } : person;
    }

    public static Trade TradeOf(PVXUser user) =>
        user.IsOutOfWork ? Trade.Manager : user.userRole == PVXUser.UserRole.Chairman ? Trade.Chairman : Trade.None;

    /// <summary>As the user would be with these looks.</summary>
    public static Person OfUser(Appearance look) => Of(look, Outfit.Plain) with { KeepsHair = true };

    /// <summary>Whoever would be lost before a wall of his own colour puts on a coat.</summary>
    public Person Before(Color wall)
    {
        if (Outfit.Shirt != Outfit.Everyday || Outfit.Trade != Trade.None || !MatchKits.ColorClash(Outfit.First, wall)) return this;
        return this with { Look = Look with { Clothes = Coat }, Outfit = Outfit.CoatBefore(wall) };
    }
}
