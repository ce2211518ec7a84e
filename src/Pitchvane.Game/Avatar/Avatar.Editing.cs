namespace Pitchvane.Game;

/// <summary>A face changed feature by feature.</summary>
public partial class Avatar
{
    public int _genderID { get => Appearance.Gender; set => SetGender(value); }

    public int _ageID { get => Appearance.Age; set => SetAge(value); }

    public int _faceID { get => Appearance.Face; set => SetFace(value); }

    public int _skinColorID { get => Appearance.SkinColor; set => SetSkinColor(value); }

    public int _hairStyleID { get => Appearance.HairStyle; set => SetHair(value); }

    public int _facialHairID { get => Appearance.FacialHair; set => SetFacialHair(value); }

    public int _hairColorID { get => Appearance.HairColor; set => SetHairColor(value); }

    public int _accessoryID { get => Appearance.Accessory; set => SetAccessory(value); }

    public int _clothesID { get => Appearance.Clothes; set => SetClothes(value); }

    public int _eyesID { get => Appearance.Eyes; set => SetEyes(value); }

    public void SetGender(int id) => (Appearance, Outfit) = (Appearance with { Gender = id }, Outfit.Plain);

    public void SetAge(int id) => Appearance = Appearance with { Age = id };

    public void SetFace(int id) => Appearance = Appearance with { Face = id };

    public void SetSkinColor(int id) => Appearance = Appearance with { SkinColor = id };

    public void SetHair(int id) => Appearance = Appearance with { HairStyle = id };

    public void SetFacialHair(int id) => Appearance = Appearance with { FacialHair = id };

    public void SetHairColor(int id) => Appearance = Appearance with { HairColor = id };

    public void SetAccessory(int id) => Appearance = Appearance with { Accessory = id };

    /// <summary>Everyday clothes as they are painted.</summary>
    public void SetClothes(int id) => (Appearance, Outfit) = (Appearance with { Clothes = id }, Outfit.Plain);

    public void SetEyes(int id) => Appearance = Appearance with { Eyes = id };

    public int GetSeed() => Appearance.Pack();

    /// <summary>A new look of this gender and age, 0 or 1 each; any other number leaves it to chance. The eyes stay.</summary>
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
            Eyes = Appearance.Eyes,
        };
    }

    public void Randomize(int country, int age, int staffType) => SetFromSeed(GetRandomSeed(country, age, staffType));
}
