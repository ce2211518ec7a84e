namespace Pitchvane.Engine;

/// <summary>Which parts of the window have to be drawn anew.</summary>
public static partial class Ui
{
    private const int MostParts = 6;
    private static List<Rect> damage = [], drawn = [];

    /// <summary>Something waits to be drawn.</summary>
    public static bool IsDamaged => damage.Count > 0;

    internal static bool IsAllDamaged { get; private set; }

    public static void DamageAll()
    {
        damage.Clear();
        damage.Add(new(0, 0, Size.X, Size.Y));
        IsAllDamaged = true;
    }

    /// <summary>Draws what changed since the last time and says which part of the window that was.</summary>
    public static Rect Draw(Canvas canvas)
    {
        Layout();
        (damage, drawn) = (drawn, damage);
        IsAllDamaged = false;
        var all = default(Rect);
        foreach (var part in drawn)
        {
            canvas.Save();
            canvas.Clip(part);
            canvas.Clear(Palette.Paper);
            Desk.Draw(canvas, part);
            canvas.Restore();
            all = all.Union(part);
        }
        drawn.Clear();
        return all;
    }

    /// <summary>The whole window as it looks now.</summary>
    public static Bitmap TakePicture()
    {
        Layout();
        return Picture.Paint(Size.X, Size.Y, canvas =>
        {
            canvas.Clear(Palette.Paper);
            Desk.Draw(canvas, new(0, 0, Size.X, Size.Y));
        }, PixelScale);
    }

    /// <summary>On whole pixels, and together with those parts that it touches.</summary>
    internal static void Damage(Rect box)
    {
        box = box.Intersect(new(0, 0, Size.X, Size.Y));
        if (box.IsEmpty) return;
        var (left, top) = (MathF.Floor(box.X * PixelScale), MathF.Floor(box.Y * PixelScale));
        var (right, bottom) = (MathF.Ceiling(box.Right * PixelScale), MathF.Ceiling(box.Bottom * PixelScale));
        box = new(left / PixelScale, top / PixelScale, (right - left) / PixelScale, (bottom - top) / PixelScale);
        for (var i = damage.Count - 1; i >= 0; i--)
        {
            if (damage.Count < MostParts && !damage[i].Touches(box)) continue;
            box = box.Union(damage[i]);
            damage.RemoveAt(i);
            i = damage.Count;
        }
        damage.Add(box);
    }
}
