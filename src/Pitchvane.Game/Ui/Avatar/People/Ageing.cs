namespace Pitchvane.Game;

/// <summary>What the years do to a face and to hair.</summary>
internal static class Ageing
{
    private const float GreyTakes = 20, WhiteTakes = 15;
    private const int OlderFaceFrom = 40, NextHaircutAfter = 13;

    private static readonly Color grey = new(0.75f, 0.71f, 0.68f), white = new(0.9f, 0.89f, 0.88f);

    /// <summary>Haircuts that hair turns into when it goes, soon and later. Those that aren't listed stay.</summary>
    private static readonly (int Haircut, int Soon, int Later)[] thinner =
    [
        (0, 57, 20), (1, 55, 18), (2, 55, 56), (3, 51, 54), (5, 18, 18), (6, 51, 54), (7, 57, 18), (8, 51, 54),
        (9, 18, 56), (11, 58, 56), (12, 51, 63), (13, 51, 54), (15, 57, 20), (16, 51, 54), (17, 55, 56), (19, 57, 20),
        (21, 51, 54), (22, 51, 54), (24, 55, 56), (26, 51, 63), (27, 57, 20), (28, 55, 56), (29, 56, 25), (30, 57, 20),
        (31, 18, 25), (34, 51, 54), (35, 18, 56), (36, 57, 25), (37, 51, 54), (40, 51, 54), (42, 18, 56), (43, 55, 51),
        (44, 55, 56), (45, 58, 56), (46, 57, 20), (49, 55, 56), (50, 57, 18), (52, 55, 56), (53, 18, 25), (58, 56, 62),
        (59, 55, 56), (60, 18, 25), (61, 61, 63),
    ];

    /// <summary>The older of somebody's two faces shows from forty on, whichever his looks name.</summary>
    public static int FaceOf(Person who) => who.Age >= OlderFaceFrom ? 1 : 0;

    /// <summary>One picture at a time. In the forties the older face brings its own lines.</summary>
    public static Picture? LinesOf(Person who) => who.Age switch
    {
        < 30 or >= 40 and < 50 => null,
        < 40 => AvatarManager.GetLines(who.Look.Gender, 30),
        < 60 => AvatarManager.GetLines(who.Look.Gender, 50),
        < 68 => AvatarManager.GetLines(who.Look.Gender, 60),
        _ => AvatarManager.GetLines(who.Look.Gender, 68),
    };

    /// <summary>Every second man keeps less hair than he had.</summary>
    public static int HaircutOf(Person who)
    {
        var hair = who.Look.HairStyle;
        var stays = who.KeepsHair || who.Look.Gender == 1 || Dice.Between(who.Number, 21, 0, 1) > 0.5f;
        if (stays || Array.Find(thinner, x => x.Haircut == hair) is not { Soon: > 0 } cuts) return hair;
        var goesFrom = Dice.Between(who.Number, 22, 31, 50);
        return who.Age < goesFrom ? hair : who.Age < goesFrom + NextHaircutAfter ? cuts.Soon : cuts.Later;
    }

    /// <summary>It never gets darker than it was.</summary>
    /// <param name="ahead">Beards go first.</param>
    public static Color HairColourOf(Person who, int ahead = 0)
    {
        var colour = AvatarManager.GetHairColor(who.Look.HairColor);
        if (who.KeepsHair) return colour;
        var years = who.Age + ahead - Dice.Between(who.Number, 20, 38, 54);
        var greyed = Color.Lerp(colour, grey, Math.Clamp(years / GreyTakes, 0, 1));
        var whitened = Color.Lerp(greyed, white, Math.Clamp((years - GreyTakes) / WhiteTakes, 0, 1));
        return new(Math.Max(colour.R, whitened.R), Math.Max(colour.G, whitened.G), Math.Max(colour.B, whitened.B));
    }
}
