namespace Pitchvane.Game;

/// <summary>Single parts of a face in pictures of their own, for the editor of appearances.</summary>
public static partial class AvatarManager
{
    public static void SetHead(Image image, int id) => Put(image, GetHead(id));

    public static void SetEyes(Image image, int id) => Put(image, GetEyes(id));

    public static void SetFace(Image image, int id, int gender, int age) => Put(image, GetFace(id, gender, age));

    public static void SetHair(Image image, int id, int gender) => Put(image, GetHair(id, gender));

    public static void SetFacialHair(Image image, int id, int gender) => Put(image, GetFacialHair(id, gender));

    public static void SetAccessory(Image image, int id) => Put(image, GetAccessory(id));

    public static void SetClothes(Image image, int id, int gender) => Put(image, GetClothes(id, gender));

    /// <summary>Hidden for a country without leagues.</summary>
    public static void SetCountryBadge(int country, Image image) => Put(image, GetCountryBadge(country));

    private static void Put(Image image, Picture? picture)
    {
        image.Picture = picture ?? Picture.Empty;
        image.Visible = picture is not null;
    }
}
