namespace Pitchvane.Game;

/// <summary>Something about a person that is chosen from a row of samples. All else about him stays as it was.</summary>
internal sealed record LookPart(Phrase Name, Func<Appearance, int> Count, Func<Appearance, int> Get, Func<Appearance, int, Appearance> Set)
{
    private const int Colours = 8;

    public static readonly LookPart
        Face = new("UI_LookFace", x => AvatarManager.GetFaceCount(x.Gender), ReadFace, ChangeFace),
        Hair = new("UI_LookHair", x => AvatarManager.GetHairCount(x.Gender), x => x.HairStyle % AvatarManager.GetHairCount(x.Gender),
            (x, id) => x with { HairStyle = id }),
        Beard = new("UI_LookBeard", x => x.Gender == 0 ? AvatarManager.GetFacialHairCount() : 0,
            x => x.FacialHair, (x, id) => x with { FacialHair = id }),
        Glasses = new("UI_LookGlasses", _ => AvatarManager.GetAccessoryCount(), x => x.Accessory, (x, id) => x with { Accessory = id }),
        Clothes = new("UI_LookClothes", x => AvatarManager.GetClothesCount(x.Gender), x => x.Clothes, (x, id) => x with { Clothes = id }),
        Skin = new("UI_LookSkin", _ => Colours, x => x.SkinColor, (x, id) => x with { SkinColor = id }),
        HairColour = new("UI_LookHairColour", _ => Colours, x => x.HairColor, (x, id) => x with { HairColor = id }),
        Eyes = new("UI_LookEyes", _ => Colours, x => x.Eyes, (x, id) => x with { Eyes = id });

    /// <summary>Those with a chart of their own.</summary>
    public static readonly LookPart[] Charts = [Face, Hair, Beard, Glasses, Clothes];

    /// <summary>The younger faces come first.</summary>
    private static int ReadFace(Appearance look)
    {
        var ofAnAge = AvatarManager.GetFaceCount(look.Gender) / 2;
        return look.Face % ofAnAge + look.Age * ofAnAge;
    }

    private static Appearance ChangeFace(Appearance look, int id)
    {
        var ofAnAge = AvatarManager.GetFaceCount(look.Gender) / 2;
        return look with { Face = id % ofAnAge, Age = id / ofAnAge };
    }
}
