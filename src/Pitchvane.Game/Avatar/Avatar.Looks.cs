namespace Pitchvane.Game;

/// <summary>The looks that people are drawn from.</summary>
public partial class Avatar
{
    private const int FirstOlderAge = 40;
    private const int FirstOldAge = 61;

    public static int GetRandomWhiteSeed(int age) => Look.White.Draw(age);

    public static int GetRandomBlackSeed(int age) => Look.Black.Draw(age);

    public static int GetRandomMedSeed(int age) => Look.Mediterranean.Draw(age);

    public static int GetRandomMiddleEasternSeed(int age) => Look.MiddleEastern.Draw(age);

    public static int GetRandomAsianSeed(int age) => Look.Asian.Draw(age);

    public static int GetRandomAsianWhiteSeed(int age) => Look.AsianWhite.Draw(age);

    public static int GetRandomEasternEuropeanSeed(int age) => Look.EasternEuropean.Draw(age);

    public static int GetRandomNordicSeed(int age) => Look.Nordic.Draw(age);

    private sealed record Look
    {
        public static readonly Look White = new()
        {
            Skin = GetRandWhiteSkin,
            Eyes = GetRandEyes,
            FacialHair = (GetRandYoungFacialHair, GetRandYoungExtendedFacialHair, GetRandMedFacialHair),
            Hair = (GetRandYoungHair, GetRandOldHair),
            Face = (GetRandYoungFace, GetRandOldFace),
            HairColor = GetRandYoungHairColour,
        };

        public static readonly Look Black = new()
        {
            Skin = GetRandBlackSkin,
            Eyes = GetDarkEyes,
            FacialHair = (GetRandYoungFacialHair, GetRandMedFacialHair, GetRandMedFacialHair),
            Hair = (GetRandBlackHair, GetRandBlackHair),
            Face = (GetRandDarkerYoungFace, GetRandDarkerOldFace),
            HairColor = GetRandBlackHairColour,
        };

        public static readonly Look Mediterranean = new()
        {
            Skin = GetRandMedSkin,
            Eyes = GetMedEyes,
            FacialHair = (GetRandMedFacialHair, GetRandMedFacialHair, GetRandMedFacialHair),
            Hair = (GetRandMiddledAgedHair, GetRandMiddledAgedHair),
            Face = (GetRandDarkerYoungFace, GetRandDarkerOldFace),
            HairColor = GetRandDarkHairColour,
        };

        public static readonly Look MiddleEastern = Mediterranean with
        {
            Eyes = GetDarkEyes,
            FacialHair = (GetRandBeardFacialHair, GetRandBeardFacialHair, GetRandBeardFacialHair),
            Hair = (GetRandMiddledAgedHair, GetRandOldHair),
        };

        public static readonly Look Asian = MiddleEastern with
        {
            Skin = GetRandBrownSkin,
            FacialHair = (GetRandYoungExtendedFacialHair, GetRandYoungExtendedFacialHair, GetRandYoungExtendedFacialHair),
            GreyFrom = 65,
        };

        public static readonly Look AsianWhite = Asian with
        {
            Skin = GetRandWhiteSkin,
            FacialHair = (GetRandYoungFacialHair, GetRandYoungFacialHair, GetRandYoungFacialHair),
            Hair = (GetRandAsianHair, GetRandAsianHair),
            Face = (GetRandAsianFace, GetRandOlderAsianFace),
        };

        public static readonly Look EasternEuropean = White with
        {
            Eyes = GetLightEyes,
            FacialHair = (GetRandYoungFacialHair, GetRandYoungFacialHair, GetRandYoungFacialHair),
            Hair = (GetRandMiddledAgedHair, GetRandOldHair),
        };

        public static readonly Look Nordic = White with
        {
            Eyes = GetLightEyes,
            FacialHair = (GetRandYoungExtendedFacialHair, GetRandYoungExtendedFacialHair, GetRandYoungExtendedFacialHair),
            Face = (GetRandArianFace, GetRandOldFace),
            HairColor = GetRandLightHairColour,
        };

        public required Func<int> Skin { get; init; }

        public required Func<int> Eyes { get; init; }

        public required (Func<int> Young, Func<int> Older, Func<int> Old) FacialHair { get; init; }

        public required (Func<int> Young, Func<int> Older) Hair { get; init; }

        public required (Func<int> Young, Func<int> Older) Face { get; init; }

        public required Func<int> HairColor { get; init; }

        public int GreyFrom { get; init; } = FirstOldAge;

        public int Draw(int age)
        {
            var older = age >= FirstOlderAge;
            var facialHair = age >= FirstOldAge ? FacialHair.Old : older ? FacialHair.Older : FacialHair.Young;
            return new Appearance
            {
                Age = older ? 1 : 0,
                Face = (older ? Face.Older : Face.Young)() & 15,
                SkinColor = Skin(),
                HairStyle = (older ? Hair.Older : Hair.Young)(),
                FacialHair = facialHair(),
                HairColor = age >= GreyFrom ? GetRandOldHairColour() : HairColor(),
                Accessory = older && Rng.Next(0, 2) == 0 ? GetRandAccessory() : GetNoAccessory(),
                Clothes = Rng.Next(0, 8),
                Eyes = Eyes(),
            }.Pack();
        }
    }
}
