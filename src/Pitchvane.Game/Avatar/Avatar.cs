namespace Pitchvane.Game;

/// <summary>A person's face. It keeps the look it was given last and knows nothing of the person.</summary>
public partial class Avatar
{
    private Appearance look;
    private Outfit outfit = Outfit.Plain;
    private Expression expression;

    /// <summary>The last code applied by <see cref="SetFromSeed"/>.</summary>
    public int _seed { get; private set; }

    public void SetFromSeed(int code)
    {
        _seed = code;
        Show(Appearance.Unpack(code), Outfit.Plain, expression & ~Expression.Nobody);
    }

    public void SetFromSeedAndClub(int code, Club? club)
    {
        SetFromSeed(code);
        if (club is not null) Show(look, Outfit.Of(club), expression);
    }

    /// <summary>In the colour of his club, in white without one.</summary>
    public void SetFromStaff(Staff staff) => SetFromSeedAndClub(staff._avatarID, staff._currentClub);

    /// <summary>A black silhouette, until the next person.</summary>
    public void SetNullAvatar() => Show(look, Outfit.Plain, Expression.Nobody);

    /// <summary>A player's shirt: the club's kit style plus one, or 1, in the kit's first two colours; 0 is plain white.</summary>
    public void SetPlayerClothes(int id, Color colour1, Color colour2) =>
        Show(look, Outfit.Player(id, colour1, colour2), expression);

    public void SetPlayerClothes(int id) => SetPlayerClothes(id, Color.Grey, Color.White);

    private void Show(Appearance newLook, Outfit newOutfit, Expression newExpression)
    {
        if ((newLook, newOutfit, newExpression) == (look, outfit, expression)) return;
        (look, outfit, expression) = (newLook, newOutfit, newExpression);
        Repaint();
    }
}
