namespace Pitchvane.Game;

/// <summary>Who may wear what. Faces from 16 on are the older ones.</summary>
public partial class Avatar
{
    internal static int GetRandWhiteSkin() => Rng.Next(0, 3);

    internal static int GetRandMedSkin() => Rng.Next(3, 6);

    internal static int GetRandBrownSkin() => Rng.Next(4, 7);

    internal static int GetRandBlackSkin() => Rng.Next(6, 8);

    internal static int GetRandYoungFace() => Rng.Next(0, 16);

    internal static int GetRandOldFace() => Rng.Next(16, 32);

    internal static int GetRandDarkerYoungFace() => OneOf([0, 4, 5, 8, 10, 11, 12, 13, 14]);

    internal static int GetRandDarkerOldFace() => OneOf([16, 18, 21, 24, 26, 27, 28, 29, 30]);

    internal static int GetRandAsianFace() => OneOf([3, 6, 13]);

    internal static int GetRandOlderAsianFace() => OneOf([19, 22, 29]);

    internal static int GetRandArianFace() => OneOf([1, 2, 6, 13, 14]);

    internal static int GetRandBlackHair() => OneOf([
        3, 6, 8, 10, 12, 13, 16, 21, 22, 23, 24, 26, 29, 33, 34, 37, 38, 39, 40, 41, 43, 44, 45, 48, 49, 51, 61]);

    internal static int GetRandMiddledAgedHair() => OneOf([
        0, 1, 2, 6, 7, 9, 11, 13, 15, 16, 17, 18, 19, 21, 22, 27, 28, 29, 30, 31, 35, 36, 42, 44, 45, 49, 50, 51, 52,
        53, 55, 56, 57, 58, 59]);

    internal static int GetRandOldHair() => OneOf([9, 18, 19, 20, 25, 54, 55, 56, 57, 58, 60, 62, 63]);

    internal static int GetRandYoungHair() => OneOf([
        0, 1, 2, 3, 5, 6, 8, 12, 16, 17, 19, 21, 24, 26, 27, 28, 29, 34, 37, 38, 39, 40, 41, 43, 44, 45, 46, 48, 59,
        61]);

    internal static int GetRandAsianHair() => OneOf([
        0, 4, 11, 14, 15, 16, 17, 19, 27, 28, 30, 31, 32, 33, 35, 36, 39, 40, 43, 44, 45, 46, 47, 49, 50, 52, 53, 58,
        59, 60, 61]);

    internal static int GetRandWomensHair() =>
        OneOf([0, 1, 2, 3, 4, 6, 7, 8, 9, 11, 12, 14, 15, 19, 21, 23, 24, 25, 26, 27]);

    internal static int GetRandWomensCurls() => OneOf([5, 7, 10, 13, 14, 18, 20, 29, 30, 31]);

    internal static int GetRandYoungFacialHair() => Rng.Next(6, 8);

    internal static int GetRandYoungExtendedFacialHair() => OneOf([2, 3, 5, 6, 7]);

    internal static int GetRandMedFacialHair() => Rng.Next(0, 8);

    internal static int GetRandBeardFacialHair() => Rng.Next(0, 4);

    internal static int GetRandOldHairColour() => Rng.Next(0, 2);

    internal static int GetRandYoungHairColour() => Rng.Next(3, 8);

    internal static int GetRandDarkHairColour() => Rng.Next(4, 8);

    internal static int GetRandBlackHairColour() => Rng.Next(6, 8);

    internal static int GetRandLightHairColour() => Rng.Next(2, 5);

    internal static int GetRandEyes() => Rng.Next(0, 8);

    internal static int GetDarkEyes() => OneOf([0, 1, 4, 5, 6]);

    internal static int GetMedEyes() => OneOf([0, 1, 2, 4, 5, 6, 7]);

    internal static int GetLightEyes() => OneOf([2, 3, 6, 7, 0]);

    internal static int GetRandAccessory() => Rng.Next(0, 8);

    internal static int GetNoAccessory() => Appearance.None;

    private static int OneOf(ReadOnlySpan<int> choices) => choices[Rng.Next(0, choices.Length)];
}
