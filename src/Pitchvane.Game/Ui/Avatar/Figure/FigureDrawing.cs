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

    private readonly Likeness he;
    private readonly BodyShape body;
    private readonly Cut cut;
    private readonly KitPattern pattern = KitPattern.Plain;
    private readonly Outfit outfit;
    private readonly int number;
    private readonly Piece[] ears, clothes, collar = [];
    private readonly Haircut hair;
    private readonly Piece coat, sleeve;
    private readonly Vector2[] darkSide, hem;
    private readonly (Color Lit, Color Shade) flesh;

    public FigureDrawing(Person who) : this(who, new Likeness(who))
    {
    }

    /// <summary>While his face changes from one mood to another, from 0 to 1.</summary>
    public FigureDrawing(Person who, Mood from, float way) : this(who, new Likeness(who, from, way))
    {
    }

    private FigureDrawing(Person who, Likeness likeness)
    {
        he = likeness;
        body = he.IsWoman ? BodyShape.Woman : BodyShape.Man;
        (outfit, number) = (who.Outfit, who.Number);
        flesh = (he.Skin(Color.Hex(0xE8CDBE)), he.Skin(Color.Hex(0xCFAEA1)));
        ears = Array.FindAll(he.Head, x => x.Name.StartsWith("ear", StringComparison.Ordinal));
        skullWidth = Silhouette.HalfWidths(he.Head.First(x => x.Name == "skull").Lines, 3);
        hair = new(he.Haircut, he.Hair, skullWidth);

        cut = Cut.Of(who.Look, outfit);
        var worn = Array.FindAll(he.Wardrobe.GetClothes(who.Look, outfit),
            x => x.Name is not ("sleeves" or "seams") && !x.Name.Contains("shade"));
        clothes = Array.ConvertAll(worn, Finish);
        coat = clothes[Array.FindIndex(worn, x => x.Name != "panels" && x.Width > 150)];
        sleeve = clothes.FirstOrDefault(x => x.Name == "panels") ?? coat;
        (darkSide, hem) = (ShadeSide(), KnittedHem());
        if (outfit.Shirt <= 0) return;
        pattern = KitPattern.Of(outfit.Shirt - 1);
        collar = Array.FindAll(he.Wardrobe.GetPattern(outfit), x => x.Name.Contains("collar"));
    }

    /// <summary>Where he begins; high hair counts.</summary>
    public float Top => hair.Top;

    private Piece Finish(Piece layer) => layer with
    {
        Lines = [.. layer.Lines.Select(x => cut.Finish(x, layer.Name, body)).Where(x => x.Length > 2)],
    };
}
