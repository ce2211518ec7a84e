namespace Pitchvane.Game;

/// <summary>What a side wears today, where it has to be told apart on a dark ground.</summary>
public static class MatchColours
{
    private const float leastContrast = 1.8f;

    /// <summary>What a side's end of the band, its bars and its corner are cut from.</summary>
    public static Cloth ClothOf(Club? club, bool atHome)
    {
        var worn = atHome ? MatchKits.Home : MatchKits.Away;
        if (club is null) return Cloth.Nobodys;
        var second = worn.color2.Contrast(worn.color1) < leastContrast / 1.5f ? worn.color3 : worn.color2;
        return Cloth.Of(Kit.Of(worn), club._clubID) with { First = OnNight(worn), Second = second };
    }

    public static Cloth ClothOf(bool atHome)
    {
        var today = GameController.Instance?._todaysFixture;
        return ClothOf(atHome ? today?._homeTeam : today?._awayTeam, atHome);
    }

    /// <summary>The shirt's colour, lighter where it would drown.</summary>
    public static Color OnNight(MatchKit kit)
    {
        var color = kit.color1;
        for (var i = 0; i < 8 && color.Contrast(Palette.NightSheet) < leastContrast; i++) color = Color.Lerp(color, Color.White, 0.1f);
        return color;
    }
}
