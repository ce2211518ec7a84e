namespace Pitchvane.Game;

/// <summary>The one library of people, kits and badges. What finds nothing gives null and is not drawn.</summary>
public static partial class AvatarManager
{
    private const int Woman = 1, FacesOfAnAge = 16, WomensFacesOfAnAge = 8;

    public static readonly PictureSet
        _eyes = new("faces/eyes-{0}", 8),
        _maleFaces = new("faces/face-m-{0:00}", 2 * FacesOfAnAge),
        _femaleFaces = new("faces/face-f-{0:00}", 2 * WomensFacesOfAnAge),
        _maleHairStyles = new("faces/hair-m-{0:00}", 64),
        _femaleHairStyles = new("faces/hair-f-{0:00}", 32),
        _facialHairStyles = new("faces/beard-{0}", 7),
        _accessories = new("faces/glasses-{0}", 7),
        _maleClothes = new("faces/clothes-m-{0:00}", 16),
        _femaleClothes = new("faces/clothes-f-{0:00}", 16),
        _playerClothes = new("faces/shirt-{0}", 3),
        _playerPatterns = new("faces/pattern-{0}", 10);

    public static Picture? GetHead(int gender) => gender switch
    {
        0 => Picture.Load("art/faces/head-m.svg"),
        Woman => Picture.Load("art/faces/head-f.svg"),
        _ => null,
    };

    public static Picture? GetEyes(int id) => _eyes[id % _eyes.Count];

    public static Picture? GetFace(int id, int gender, int age) => gender == Woman
        ? _femaleFaces[id % WomensFacesOfAnAge + (age == 1 ? WomensFacesOfAnAge : 0)]
        : _maleFaces[id + (age == 1 ? FacesOfAnAge : 0)];

    public static Picture? GetHair(int id, int gender) =>
        gender == Woman ? _femaleHairStyles[id % _femaleHairStyles.Count] : _maleHairStyles[id];

    public static Picture? GetFacialHair(int id, int gender) => gender == Woman ? null : _facialHairStyles[id];

    public static Picture? GetAccessory(int id) => _accessories[id];

    public static Picture? GetClothes(int id, int gender) => (gender == Woman ? _femaleClothes : _maleClothes)[id];

    public static Picture? GetPlayerClothes(int id) => _playerClothes[id];

    public static Picture? GetClothesPattern(int id) => _playerPatterns[id];

    public static Picture GetLogo() => Picture.Load("art/logo/logo.svg");

    public static int GetFaceCount(int gender) => (gender == Woman ? _femaleFaces : _maleFaces).Count;

    public static int GetHairCount(int gender) => (gender == Woman ? _femaleHairStyles : _maleHairStyles).Count;

    public static int GetClothesCount(int gender) => (gender == Woman ? _femaleClothes : _maleClothes).Count;

    /// <summary>None is one of the choices.</summary>
    public static int GetFacialHairCount() => _facialHairStyles.Count + 1;

    /// <summary>None is one of the choices.</summary>
    public static int GetAccessoryCount() => _accessories.Count + 1;
}
