namespace Pitchvane.Game;

/// <summary>A face changed feature by feature.</summary>
public partial class Avatar
{
    public int _genderID { get => look.Gender; set => SetGender(value); }

    public int _ageID { get => look.Age; set => SetAge(value); }

    public int _faceID { get => look.Face; set => SetFace(value); }

    public int _skinColorID { get => look.SkinColor; set => SetSkinColor(value); }

    public int _hairStyleID { get => look.HairStyle; set => SetHair(value); }

    public int _facialHairID { get => look.FacialHair; set => SetFacialHair(value); }

    public int _hairColorID { get => look.HairColor; set => SetHairColor(value); }

    public int _accessoryID { get => look.Accessory; set => SetAccessory(value); }

    public int _clothesID { get => look.Clothes; set => SetClothes(value); }

    public int _eyesID { get => look.Eyes; set => SetEyes(value); }

    public void SetGender(int id) => Show(look with { Gender = id }, Outfit.Plain, expression);

    public void SetAge(int id) => Show(look with { Age = id }, outfit, expression);

    public void SetFace(int id) => Show(look with { Face = id }, outfit, expression);

    public void SetSkinColor(int id) => Show(look with { SkinColor = id }, outfit, expression);

    public void SetHair(int id) => Show(look with { HairStyle = id }, outfit, expression);

    public void SetFacialHair(int id) => Show(look with { FacialHair = id }, outfit, expression);

    public void SetHairColor(int id) => Show(look with { HairColor = id }, outfit, expression);

    public void SetAccessory(int id) => Show(look with { Accessory = id }, outfit, expression);

    /// <summary>Everyday clothes as they are painted.</summary>
    public void SetClothes(int id) => Show(look with { Clothes = id }, Outfit.Plain, expression);

    public void SetEyes(int id) => Show(look with { Eyes = id }, outfit, expression);

    public int GetSeed() => look.Pack();

    /// <summary>A new look of this gender and age, 0 or 1 each; any other number leaves it to chance. The eyes stay.</summary>
    public void Randomize(int gender, int age)
    {
        if (gender is not (0 or 1)) gender = Rng.Show.Next(0, 2);
        if (age is not (0 or 1)) age = Rng.Show.Next(0, 2);
        var older = age == 1;
        Show(new Appearance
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
            Eyes = look.Eyes,
        }, Outfit.Plain, Expression.Calm);
    }

    public void Randomize(int country, int age, int staffType) => SetFromSeed(GetRandomSeed(country, age, staffType));

    /// <summary>Anyone at all.</summary>
    public int GenerateRandomSeed()
    {
        // A single draw stops one short of the highest code.
        SetFromSeed(Rng.Show.Next(0, 1 << 16) << 15 | Rng.Show.Next(0, 1 << 15));
        return _seed;
    }
}
