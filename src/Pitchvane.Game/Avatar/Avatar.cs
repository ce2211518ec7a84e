namespace Pitchvane.Game;

/// <summary>What somebody looks like. It keeps the look it was given last and knows nothing of the person.</summary>
public sealed partial class Avatar
{
    public event Action? Changed;

    /// <summary>The last code applied by <see cref="SetFromSeed"/>.</summary>
    public int _seed { get; private set; }

    public Appearance Appearance { get; private set => Change(ref field, value); }

    public Outfit Outfit { get; private set => Change(ref field, value); } = Outfit.Plain;

    /// <summary>A black silhouette.</summary>
    public bool IsNobody { get; private set => Change(ref field, value); }

    public void SetFromSeed(int code)
    {
        _seed = code;
        (Appearance, Outfit, IsNobody) = (Appearance.Unpack(code), Outfit.Plain, false);
    }

    public void Show(int code, Outfit outfit)
    {
        SetFromSeed(code);
        Outfit = outfit;
    }

    public void SetFromSeedAndClub(int code, Club? club)
    {
        SetFromSeed(code);
        if (club is not null) Outfit = Outfit.Of(club);
    }

    /// <summary>In the colour of his club, in white without one.</summary>
    public void SetFromStaff(Staff staff) => SetFromSeedAndClub(staff._avatarID, staff._currentClub);

    /// <summary>Until the next person.</summary>
    public void SetNullAvatar() => (Outfit, IsNobody) = (Outfit.Plain, true);

    /// <summary>A player's shirt: the club's kit style plus one, or 1, in the kit's first two colours; 0 is plain white.</summary>
    public void SetPlayerClothes(int id, Color colour1, Color colour2) => Outfit = Outfit.Player(id, colour1, colour2);

    public void SetPlayerClothes(int id) => SetPlayerClothes(id, Color.Grey, Color.White);

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Changed?.Invoke();
    }
}
