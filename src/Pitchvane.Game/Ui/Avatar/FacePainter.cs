namespace Pitchvane.Game;

/// <summary>Paints a person from the layers of his looks.</summary>
public static class FacePainter
{
    /// <summary>A square of this size on the canvas of the layers, from its left and top, holds head and shoulders.</summary>
    internal sealed record Places(
        float Size, float Left, float Top, Rect Shirt, Rect LeftEye, Rect RightEye, Rect Mouth, Rect Glasses);

    // A woman's canvas is taller; seen this way, both heads are equally large.
    private static readonly Places
        man = new(256, 0, 0, new(-6, 117.75f, 268.2f, 138.25f), new(82.7f, 88.4f, 42.7f, 15.1f),
            new(130, 88.4f, 42.7f, 15.1f), new(105, 133.2f, 46, 15.9f), new(78, 85.75f, 100, 28.2f)),
        woman = new(400, -72, 39.2f, new(-72, 232.5f, 400, 206.2f), new(74, 166.2f, 40, 23.6f),
            new(142, 166.2f, 40, 23.6f), new(98, 258, 60, 20.7f), new(60, 155.5f, 134.6f, 37.9f));

    /// <summary>Fills the square from the upper left corner with head and shoulders.</summary>
    public static void Paint(Canvas canvas, float side, Appearance look, Outfit outfit, Expression expression)
    {
        var places = PlacesOf(look.Gender);
        canvas.Save();
        canvas.Clip(new Rect(0, 0, side, side));
        canvas.Scale(side / places.Size);
        canvas.Move(-places.Left, -places.Top);
        if (expression == Expression.Nobody) PaintNobody(canvas, look);
        else PaintSomebody(canvas, places, look, outfit, expression);
        canvas.Restore();
    }

    internal static Places PlacesOf(int gender) => gender == 0 ? man : woman;

    private static void PaintNobody(Canvas canvas, Appearance look)
    {
        Draw(canvas, AvatarManager.GetHead(look.Gender), Color.Black);
        Draw(canvas, AvatarManager.GetClothes(look.Clothes, look.Gender), Color.Black);
    }

    private static void PaintSomebody(Canvas canvas, Places places, Appearance look, Outfit outfit, Expression expression)
    {
        var skin = Complexion.Skin(look.SkinColor);
        var hair = Complexion.Hair(look.HairColor);

        Draw(canvas, AvatarManager.GetHead(look.Gender), skin);
        if (outfit.Shirt == Outfit.Everyday)
        {
            Draw(canvas, AvatarManager.GetClothes(look.Clothes, look.Gender), outfit.First);
        }
        else
        {
            Draw(canvas, AvatarManager.GetPlayerClothes(Math.Clamp(outfit.Shirt, 0, 2)), places.Shirt, outfit.First);
            var pattern = outfit.Shirt > 0 ? AvatarManager.GetClothesPattern(Kit.KnownStyle(outfit.Shirt - 1)) : null;
            Draw(canvas, pattern, places.Shirt, outfit.Second);
        }

        Draw(canvas, AvatarManager.GetFace(look.Face, look.Gender, look.Age), skin);
        DrawEyes(canvas, places, AvatarManager.GetEyes(look.Eyes));
        if (expression.HasFlag(Expression.Blinking)) DrawEyes(canvas, places, Picture.Load("art/faces/eyelid.svg").Recolour(skin));
        if (expression.HasFlag(Expression.Talking)) Draw(canvas, Picture.Load("art/faces/mouth-open.svg"), places.Mouth, Color.White);
        Draw(canvas, AvatarManager.GetFacialHair(look.FacialHair, look.Gender), hair);
        Draw(canvas, AvatarManager.GetAccessory(look.Accessory), places.Glasses, Color.White);
        Draw(canvas, AvatarManager.GetHair(look.HairStyle, look.Gender), hair);
    }

    /// <summary>One picture serves both eyes.</summary>
    private static void DrawEyes(Canvas canvas, Places places, Picture? eye)
    {
        Draw(canvas, eye, places.LeftEye, Color.White);
        canvas.Save();
        canvas.Mirror(places.RightEye);
        Draw(canvas, eye, places.RightEye, Color.White);
        canvas.Restore();
    }

    // A layer made for one gender carries its own place on the canvas; the others are given one.
    private static void Draw(Canvas canvas, Picture? layer, Color color)
    {
        if (layer is not null) canvas.Draw(layer, color);
    }

    private static void Draw(Canvas canvas, Picture? layer, Func<Color, Color> color)
    {
        if (layer is not null) canvas.Draw(layer.Recolour(color));
    }

    private static void Draw(Canvas canvas, Picture? layer, Rect place, Color color)
    {
        if (layer is not null) canvas.Draw(layer, place, color);
    }
}
