namespace Pitchvane.Game;

public static partial class AvatarManager
{
    public static void GetInternationalKit(int country, out int kitStyle, out Color colour1, out Color colour2)
    {
        (kitStyle, var first, var second) = (Country)country switch
        {
            Country.Argentina => (3, "ffffff", "6ea7d5"),
            Country.Brazil => (2, "f3ce38", "1a8a41"),
            Country.England => (2, "ffffff", "252b3b"),
            Country.France => (4, "4c4d75", "3058ab"),
            Country.Germany => (2, "f2f2f2", "000000"),
            Country.Italy => (2, "034a8f", "ffffff"),
            Country.Mexico => (2, "1e592c", "e9e9eb"),
            Country.Netherlands => (2, "ff6d3c", "000b02"),
            Country.Portugal => (2, "bf011d", "009461"),
            Country.Russia => (2, "dd010f", "fffdfd"),
            Country.Scotland => (2, "273c57", "ffffff"),
            Country.Spain => (2, "e12e3b", "e3ad17"),
            Country.Turkey => (2, "f6f6f6", "be0029"),
            Country.US => (2, "f3f5f5", "282e56"),
            _ => (2, "ffffff", "000000"),
        };
        (colour1, colour2) = (Utils.HexToColor(first), Utils.HexToColor(second));
    }
}
