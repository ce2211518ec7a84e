using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A scout with his binoculars before his eyes.</summary>
internal sealed class LookingOut : Layers
{
    private static readonly Color lens = Color.Hex(0x5E8FA6), shine = Color.Hex(0xDCEDF3),
        light = Color.Hex(0xE8CDBE), shadow = Color.Hex(0xDCBDAF);

    public LookingOut(Staff? scout, float size) : base(width: size, height: size)
    {
        if (scout is null) return;
        var face = new Portrait(size);
        face.Avatar.SetFromStaff(scout);
        var skin = Complexion.Skin(face.Avatar.Appearance.SkinColor);
        Add(face);
        Add(new Drawing((canvas, _) => Paint(canvas, size / 256, skin, face.Avatar.Outfit.First)));
    }

    /// <summary>On the square of 256 that faces are drawn in.</summary>
    private static void Paint(Canvas canvas, float scale, Func<Color, Color> skin, Color sleeve)
    {
        canvas.Scale(scale);
        for (var side = 0; side < 2; side++)
        {
            canvas.Save();
            if (side == 1) canvas.Mirror(new(0, 0, 256, 256));
            canvas.FillShape(Shape.Svg("M-8 256L30 150l34 8-18 98z"), sleeve);
            canvas.FillShape(Shape.Svg("M34 150c-4-18 4-40 22-52l20 4 4 42-16 18z"), skin(light));
            canvas.Restore();
        }
        canvas.Fill(new(70, 76, 116, 46), Palette.Ink, 4);
        foreach (var x in (ReadOnlySpan<int>)[98, 158])
        {
            canvas.Disc(new Vector2(x, 100), 31, Palette.Ink);
            canvas.Disc(new Vector2(x, 100), 23, lens);
            canvas.StrokeShape(Shape.Arc(Rect.Around(new(x, 100), 30, 30), 180, 90), shine, 6);
        }
        for (var finger = 0; finger < 4; finger++)
        {
            var (left, colour) = (56 + finger * 1.5f, skin(finger % 2 == 0 ? light : shadow));
            canvas.Fill(new(left, 78 + finger * 12, 32, 12.5f), colour, 6);
            canvas.Fill(new(256 - 32 - left, 78 + finger * 12, 32, 12.5f), colour, 6);
        }
    }
}
