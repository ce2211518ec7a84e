using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The layers that people are made of, on one canvas, which is that of a man's face: a woman's is shrunk and moved, so that
/// heads are equally large.
/// </summary>
internal sealed class Wardrobe(bool isWoman)
{
    /// <summary>Where the pictures that men and women share stand on the canvas of each.</summary>
    private sealed record Places(Rect Shirt, Rect LeftEye, Rect RightEye, Rect Mouth, Rect Laugh, Rect Glasses);

    private static readonly Places
        mans = new(new(-6, 117.75f, 268.2f, 138.25f), new(82.7f, 88.4f, 42.7f, 15.1f), new(130, 88.4f, 42.7f, 15.1f),
            new(105, 133.2f, 46, 15.9f), new(103, 132.5f, 50, 18), new(78, 85.75f, 100, 28.2f)),
        womans = new(new(-72, 232.5f, 400, 206.2f), new(74, 166.2f, 40, 23.6f), new(142, 166.2f, 40, 23.6f),
            new(98, 258, 60, 20.7f), new(89, 257, 78, 29), new(60, 155.5f, 134.6f, 37.9f));

    private static readonly Matrix3x2 ontoMans = Matrix3x2.CreateScale(0.64f) * Matrix3x2.CreateTranslation(46.08f, -25.09f);

    private readonly Places places = isWoman ? womans : mans;

    /// <param name="move">Puts the points of a part, known by its name, somewhere else.</param>
    public Piece[] Get(Picture? picture, Func<Color, Color> color, Func<string, Func<Vector2, Vector2>>? move = null) =>
        Get(picture, color, Matrix3x2.Identity, move);

    public Piece[] GetMouth(Picture picture, Func<string, Func<Vector2, Vector2>> move) => GetInto(places.Mouth, picture, x => x, move);

    public Piece[] GetLaugh(Picture picture, Func<string, Func<Vector2, Vector2>> move) => GetInto(places.Laugh, picture, x => x, move);

    public Piece[] GetGlasses(Picture? picture, Func<string, Func<Vector2, Vector2>> move) =>
        GetInto(places.Glasses, picture, x => x, move);

    public Piece[] GetShirt(Picture? picture, Color color) => GetInto(places.Shirt, picture, x => x * color, null);

    /// <summary>One picture serves both eyes.</summary>
    /// <param name="size">Of the eyes, and how much further apart they are.</param>
    public Piece[] GetEye(
        bool isRight, Picture? picture, Func<Color, Color> color, float size, float apart, Func<string, Func<Vector2, Vector2>> move)
    {
        var place = isRight ? places.RightEye : places.LeftEye;
        var aside = (isWoman ? 1.56f : 1) * (isRight ? apart : -apart);
        var (width, height) = (place.Width * size, place.Height * size);
        return GetInto(new(place.Centre.X - width / 2 + aside, place.Centre.Y - height / 2, width, height), picture, color, move, isRight);
    }

    /// <summary>What he wears below his head. On a player's shirt lies its pattern.</summary>
    public Piece[] GetClothes(Appearance look, Outfit outfit) => outfit switch
    {
        { Shirt: not Outfit.Everyday } => GetShirt(AvatarManager.GetPlayerClothes(Math.Clamp(outfit.Shirt, 0, 2)), outfit.First),
        { Trade: Trade.None } => Get(AvatarManager.GetClothes(look.Clothes, look.Gender), x => x * outfit.First),
        _ => Array.ConvertAll(Get(AvatarManager.GetClothes(outfit.Trade, look.Gender, outfit.Tone), x => x), x => InClubColours(x, outfit)),
    };

    public Piece[] GetPattern(Outfit outfit) =>
        outfit.Shirt > 0 ? GetShirt(AvatarManager.GetClothesPattern(Kit.KnownStyle(outfit.Shirt - 1)), outfit.Second) : [];

    /// <summary>Only a fan's scarf has them.</summary>
    private static Piece InClubColours(Piece piece, Outfit outfit) => outfit.First == outfit.Second ? piece : piece.Name switch
    {
        "scarf" or "scarf-end" or "scarf-ends" => piece with { Color = outfit.First },
        "scarf-fold" => piece with { Color = outfit.First.Shaded() },
        "scarf-bands" or "scarf-stripes" => piece with { Color = outfit.Second },
        _ => piece,
    };

    private Piece[] GetInto(
        Rect place, Picture? picture, Func<Color, Color> color, Func<string, Func<Vector2, Vector2>>? move, bool isMirrored = false)
    {
        if (picture is null) return [];
        var (from, to) = (picture.Box, picture.Box.FitInto(place));
        var scale = to.Width / from.Width;
        return Get(picture, color, Matrix3x2.CreateTranslation(-from.X, -from.Y) * Matrix3x2.CreateScale(isMirrored ? -scale : scale, scale)
            * Matrix3x2.CreateTranslation(isMirrored ? to.Right : to.X, to.Y), move);
    }

    private Piece[] Get(Picture? picture, Func<Color, Color> color, Matrix3x2 put, Func<string, Func<Vector2, Vector2>>? move)
    {
        if (picture is null) return [];
        if (isWoman) put *= ontoMans;
        return Array.ConvertAll(picture.Outlines, outline =>
        {
            var moved = move?.Invoke(outline.Name);
            return new Piece(outline.Name, color(outline.Fill), Array.ConvertAll(outline.Lines, line => Array.ConvertAll(line, point =>
            {
                var at = Vector2.Transform(point, put);
                return moved is null ? at : moved(at);
            })));
        });
    }
}
