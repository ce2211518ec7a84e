namespace Pitchvane.Game;

/// <summary>What a person looks like. Records keep only the packed code; bit 31 stays clear.</summary>
public readonly record struct Appearance
{
    /// <summary>The choice of facial hair or glasses that means none.</summary>
    public const int None = 7;

    /// <summary>0 a man, 1 a woman.</summary>
    public int Gender { get; init; }

    /// <summary>0 the younger look, 1 the older one.</summary>
    public int Age { get; init; }

    public int Face { get; init; }

    public int SkinColor { get; init; }

    public int HairStyle { get; init; }

    public int FacialHair { get; init; }

    public int HairColor { get; init; }

    public int Accessory { get; init; }

    public int Clothes { get; init; }

    public int Eyes { get; init; }

    public int Pack() =>
        Gender | Age << 1 | Face << 2 | SkinColor << 6 | HairStyle << 9 | FacialHair << 15 | HairColor << 18
        | Accessory << 21 | Clothes << 24 | Eyes << 28;

    public static Appearance Unpack(int code) => new()
    {
        Gender = code & 1,
        Age = code >> 1 & 1,
        Face = code >> 2 & 15,
        SkinColor = code >> 6 & 7,
        HairStyle = code >> 9 & 63,
        FacialHair = code >> 15 & 7,
        HairColor = code >> 18 & 7,
        Accessory = code >> 21 & 7,
        Clothes = code >> 24 & 15,
        Eyes = code >> 28 & 7,
    };
}
