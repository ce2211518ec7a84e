namespace Pitchvane.Game;

/// <summary>Who is shown. He stays until the next person.</summary>
public sealed partial class Avatar
{
    public event Action? Changed;

    /// <summary>The last code applied by <see cref="SetFromSeed"/>.</summary>
    public int _seed { get; private set; }

    public Person Person { get; private set => Change(ref field, value); } = Person.Of(0);

    public Appearance Appearance { get => Person.Look; private set => Person = Person.Of(value, Outfit); }

    public Outfit Outfit { get => Person.Outfit; private set => Person = Person with { Outfit = value }; }

    /// <summary>A black silhouette.</summary>
    public bool IsNobody { get; private set => Change(ref field, value); }

    public void Show(Person person) => (_seed, Person, IsNobody) = (person.Look.Pack(), person, false);

    /// <summary>Somebody of whom only his looks are known.</summary>
    public void SetFromSeed(int code)
    {
        Show(Person.Of(code));
        _seed = code;
    }

    public void SetFromSeedAndClub(int code, Club? club)
    {
        SetFromSeed(code);
        if (club is not null) Outfit = Outfit.Of(club);
    }

    public void SetFromStaff(Staff staff) => Show(Person.Of(staff));

    public void Feel(Mood mood) => Person = Person with { Mood = mood };

    /// <summary>Until the next person.</summary>
    public void SetNullAvatar() => (Outfit, IsNobody) = (Outfit.Plain, true);

    /// <summary>A player's shirt: the club's kit style plus one, or 1, in the kit's first two colours; 0 is plain white.</summary>
    public void SetPlayerClothes(int id, Color colour1, Color colour2) => Outfit = Outfit.Player(id, colour1, colour2);

    public int GetSeed() => Appearance.Pack();

    /// <summary>A new look of this gender and age, 0 or 1 each; any other number leaves it to chance.</summary>
    public void Randomize(int gender, int age)
    {
        if (gender is not (0 or 1)) gender = Rng.Show.Next(0, 2);
        if (age is not (0 or 1)) age = Rng.Show.Next(0, 2);
        var older = age == 1;
        Outfit = Outfit.Plain;
        Appearance = new Appearance
        {
            Gender = gender,
            Age = age,
            Face = Rng.Show.Next(0, 16),
            SkinColor = Rng.Show.Next(0, 8),
            HairStyle = Rng.Show.Next(0, older ? 64 : 60),
            HairColor = Rng.Show.Next(older ? 0 : 2, 8),
            Accessory = older && Rng.Show.Next(0, 2) == 0 ? Rng.Show.Next(0, 7) : Appearance.None,
            FacialHair = Rng.Show.Next(0, 3) == 0 ? Rng.Show.Next(0, 5) : Rng.Show.Next(5, 8),
            Clothes = Rng.Show.Next(0, 8),
            Eyes = Rng.Show.Next(0, 8),
        };
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Changed?.Invoke();
    }
}
