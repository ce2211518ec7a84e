namespace Pitchvane.Game;

/// <summary>What a club's bars, cards and pennants are cut from: the pattern of its shirt, in its two colours.</summary>
public readonly record struct Cloth(ClothPattern Pattern, Color First, Color Second)
{
    /// <summary>Words on it have to be read.</summary>
    private const float leastContrast = 4.5f;

    /// <summary>Of somebody without a club.</summary>
    public static readonly Cloth Nobodys = new(ClothPattern.Plain, Palette.Ink, Palette.InkSoft);

    private static readonly ShapeBuilder cut = new();

    public static Cloth Of(Club? club) => club is null ? Nobodys : Of(Kit.Of(club), club._clubID);

    /// <param name="number">The club's; among plain shirts it chooses the pattern, for ever.</param>
    public static Cloth Of(Kit kit, int number) => new(ClothPatterns.Of(kit.Style, number), kit.First, kit.Second);

    /// <summary>What the visitors come in: whoever can't be told from the hosts turns his colours round.</summary>
    public static Cloth OfVisitors(Club visitors, Club hosts)
    {
        var own = Of(visitors);
        return MatchKits.ColorClash(own.First, Of(hosts).First) ? own with { First = own.Second, Second = own.First } : own;
    }

    /// <summary>The first colour; where neither white nor ink could be read on it, it gives way a little.</summary>
    public Color Ground
    {
        get
        {
            var (text, away) = First.Contrast(Color.White) >= First.Contrast(Palette.Ink) * 0.8f
                ? (Color.White, Palette.Ink)
                : (Palette.Ink, Color.White);
            var ground = First;
            for (var share = 0.02f; ground.Contrast(text) < leastContrast && share <= 0.3f; share += 0.02f)
                ground = Color.Lerp(First, away, share);
            return ground;
        }
    }

    /// <summary>The second colour under words: as strong as they allow, or a mere shade of the ground.</summary>
    public Color Soft
    {
        get
        {
            var ground = Ground;
            var text = Palette.TextOn(ground);
            var enough = Math.Min(leastContrast, ground.Contrast(text));
            for (var share = 0.3f; share > 0.11f; share -= 0.02f)
                if (Color.Lerp(ground, Second, share) is var mixed && mixed.Contrast(text) >= enough) return mixed;
            return Color.Lerp(ground, text == Color.White ? Palette.Ink : Color.White, 0.16f);
        }
    }

    /// <summary>Of what stands on it: soft words can be read on the pattern as well.</summary>
    public Theme Colours
    {
        get
        {
            var colours = Theme.On(Ground);
            return colours with { Soft = Palette.Legible(colours.Soft, Soft) };
        }
    }

    /// <param name="isUnderWords">The pattern holds back.</param>
    /// <param name="lean">How much further right its left end begins at the top than at the foot.</param>
    public void Draw(Canvas canvas, Rect place, bool isUnderWords = false, float lean = 0)
    {
        canvas.Save();
        canvas.Move(place.X, place.Y);
        cut.Add([new(lean, 0), new(place.Width, 0), new(place.Width, place.Height), new(0, place.Height)]);
        canvas.Clip(cut);
        canvas.Fill(place with { X = 0, Y = 0 }, Ground);
        ClothPatterns.Cut(cut, Pattern, place.Width, place.Height);
        canvas.FillShape(cut, isUnderWords ? Soft : Second);
        canvas.Restore();
    }
}
