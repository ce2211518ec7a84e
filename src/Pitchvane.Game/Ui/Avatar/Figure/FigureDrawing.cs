using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A person who stands in the round. There is no model: he is painted from the shapes of his portrait, and each of their
/// points has a place in depth. A face lies on a ball, a coat round a barrel, an arm is a row of balls. To turn somebody is to
/// move the points and fill the shapes again, so facing you he is the portrait, point for point.
/// </summary>
public sealed partial class FigureDrawing
{
    private const float Middle = BodyShape.Middle, Degree = MathF.PI / 180;

    private readonly bool isWoman;
    private readonly BodyShape body;
    private readonly Cut cut;
    private readonly KitPattern pattern = KitPattern.Plain;
    private readonly Outfit outfit;
    private readonly Piece[] head, neck, ears, face, mouth, beard, glasses, clothes, collar;
    private readonly Haircut hair;
    private readonly Piece[][] eyes, lids;
    private readonly Piece coat, sleeve;
    private readonly Vector2[] darkSide, hem;
    private readonly (Color Lit, Color Shade) flesh;

    public FigureDrawing(Appearance look, Outfit outfit)
    {
        isWoman = look.Gender == 1;
        body = isWoman ? BodyShape.Woman : BodyShape.Man;
        this.outfit = outfit;
        var places = FacePainter.PlacesOf(look.Gender);
        var layers = new Wardrobe(isWoman, places);
        Func<Color, Color> skin = Complexion.Skin(look.SkinColor), ink = Complexion.Hair(look.HairColor), asPainted = x => x, cloth = x => x * outfit.First;
        flesh = (skin(Color.Hex(0xE8CDBE)), skin(Color.Hex(0xCFAEA1)));

        head = layers.Get(AvatarManager.GetHead(look.Gender), skin);
        (neck, ears) = (Array.FindAll(head, x => x.Name.StartsWith("neck")), Array.FindAll(head, x => x.Name.StartsWith("ear")));
        face = layers.Get(AvatarManager.GetFace(look.Face, look.Gender, look.Age), skin);
        eyes = layers.GetEyes(AvatarManager.GetEyes(look.Eyes), asPainted);
        lids = layers.GetEyes(Picture.Load("art/faces/eyelid.svg"), skin);
        mouth = layers.Get(Picture.Load("art/faces/mouth-open.svg"), asPainted, places.Mouth);
        beard = layers.Get(AvatarManager.GetFacialHair(look.FacialHair, look.Gender), ink);
        glasses = layers.Get(AvatarManager.GetAccessory(look.Accessory), asPainted, places.Glasses);

        var isInKit = outfit.Shirt != Outfit.Everyday;
        cut = isInKit ? Cut.Kit : Cut.Of(look.Clothes, isWoman);
        var worn = isInKit
            ? layers.Get(AvatarManager.GetPlayerClothes(Math.Clamp(outfit.Shirt, 0, 2)), cloth, places.Shirt)
            : layers.Get(AvatarManager.GetClothes(look.Clothes, look.Gender), cloth);
        worn = Array.FindAll(worn, x => x.Name is not ("sleeves" or "seams") && !x.Name.Contains("shade"));
        clothes = Array.ConvertAll(worn, Finish);
        coat = clothes[Array.FindIndex(worn, x => x.Name != "panels" && x.Width > 150)];
        sleeve = clothes.FirstOrDefault(x => x.Name == "panels") ?? coat;
        (darkSide, hem) = (ShadeSide(), KnittedHem());
        collar = [];
        if (outfit.Shirt > 0)
        {
            pattern = KitPattern.Of(outfit.Shirt - 1);
            collar = [.. layers.Get(AvatarManager.GetClothesPattern(Kit.KnownStyle(outfit.Shirt - 1)), x => x * outfit.Second,
                places.Shirt).Where(x => x.Name.Contains("collar"))];
        }

        skullWidth = Silhouette.HalfWidths(head.First(x => x.Name == "skull").Lines, 3);
        hair = new(layers.Get(AvatarManager.GetHair(look.HairStyle, look.Gender), ink), ink, skullWidth);
    }

    /// <summary>Where he begins; high hair counts.</summary>
    public float Top => hair.Top;

    private Piece Finish(Piece layer) => layer with
    {
        Lines = [.. layer.Lines.Select(x => cut.Finish(x, layer.Name, body)).Where(x => x.Length > 2)],
    };
}
