namespace Pitchvane.Game;

/// <summary>A shirt in the pattern of a club's kit style, with its shorts, and socks in the shirt's colour.</summary>
public readonly record struct Kit(int Style, Color First, Color Second, Color Shorts)
{
    private const float Side = 200, ShortsTop = 165, ShortsHeight = 184;

    /// <summary>For a shirt one wide.</summary>
    public const float HeightWithShorts = (ShortsTop + ShortsHeight) / Side;

    public static readonly PictureSet
        _primaryImages = new("kits/shirt-{0}-primary", 10),
        _secondaryImages = new("kits/shirt-{0}-secondary", 10);

    /// <summary>Plain in place of a pattern that nobody drew.</summary>
    public static int KnownStyle(int style)
    {
        if (_primaryImages[style] is not null) return style;
        Log.WarnOnce($"There is no kit style {style}");
        return 0;
    }

    public static Kit Of(Club club) =>
        new(club._kitStyle, Utils.HexToColor(club._color1), Utils.HexToColor(club._color2), Utils.HexToColor(club._color3));

    public static Kit Of(MatchKit worn) => new(worn.kitStyle, worn.color1, worn.color2, worn.color3);

    public static Kit AwayOf(Club club)
    {
        club.GetAwayKit(out var style, out var first, out var second, out var shorts);
        return new(style, Utils.HexToColor(first), Utils.HexToColor(second), Utils.HexToColor(shorts));
    }

    public void Draw(Canvas canvas, Rect place, bool withShorts)
    {
        var whole = new Rect(0, 0, Side, withShorts ? Side * HeightWithShorts : Side).FitInto(place);
        var scale = whole.Width / Side;
        if (withShorts)
        {
            var shorts = new Rect(whole.X, whole.Y + ShortsTop * scale, whole.Width, ShortsHeight * scale);
            canvas.DrawEdged(Picture.Load("art/kits/socks.svg"), shorts, First);
            canvas.DrawEdged(Picture.Load("art/kits/shorts.svg"), shorts, Shorts);
            canvas.Draw(Picture.Load("art/kits/shorts-trim.svg"), shorts, First);
        }
        var shirt = whole with { Height = whole.Width };
        var style = KnownStyle(Style);
        canvas.DrawEdged(_primaryImages[style]!, shirt, First);
        canvas.Draw(_secondaryImages[style]!, shirt, Second);
    }
}
