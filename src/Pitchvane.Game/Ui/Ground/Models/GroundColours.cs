namespace Pitchvane.Game;

/// <summary>What grounds are made of. Only the club's two colours ever change.</summary>
internal static class GroundColours
{
    public static readonly Color Land = Color.Hex(0xA9BC93), Meadow = Color.Hex(0xB7C79F),
        Wheat = Color.Hex(0xC9C48C), Cabbage = Color.Hex(0x9DB57F);
    public static readonly Color Lawn = Color.Hex(0xC4D0AC), Mown = Color.Hex(0x7FAA70),
        Mud = Color.Hex(0xA79A6C), Sand = Color.Hex(0xDCCB98);
    public static readonly Color Turf = Color.Hex(0x2C7A54), TurfStripe = Color.Hex(0x35875F),
        Park = Color.Hex(0x3F8B5E), ParkStripe = Color.Hex(0x4A976A);
    public static readonly Color Rough = Color.Hex(0x6E9E63), RoughStripe = Color.Hex(0x7BA96D),
        Chalk = Color.Hex(0xF4F6F0), Cinders = Color.Hex(0xB9603F);
    public static readonly Color Gravel = Color.Hex(0xC9C2B0), Paving = Color.Hex(0xD5CDB9),
        PavingEdge = Color.Hex(0xC4BBA5), Tar = Color.Hex(0xA6A99F);
    public static readonly Color Road = Color.Hex(0x8F948C), RoadLine = Color.Hex(0xE9E4D6), Water = Color.Hex(0x7FB0C0);
    public static readonly Color Concrete = Color.Hex(0xCFC8B6), OldConcrete = Color.Hex(0xB9B2A0),
        Timber = Color.Hex(0xA8865A), Wood = Color.Hex(0x7A5A3C);
    public static readonly Color Steel = Color.Hex(0x7C857F), Iron = Color.Hex(0x3C4640),
        Ink = Color.Hex(0x2F3A40), Brick = Color.Hex(0xA8674B),
        PaleBrick = Color.Hex(0xB9795C);
    public static readonly Color Cream = Color.Hex(0xF2EDE1), White = Color.Hex(0xFBF8F0),
        Plaster = Color.Hex(0xE9E2D2), Slate = Color.Hex(0x5A6470),
        PaleSlate = Color.Hex(0x66707A);
    public static readonly Color Blue = Color.Hex(0x7E97A6), Glass = Color.Hex(0xA9C7D6),
        BrightGlass = Color.Hex(0xBFDCE8), DarkGlass = Color.Hex(0x5F7F8E);
    public static readonly Color RoofTop = Color.Hex(0xE4DDCB), RoofStripe = Color.Hex(0xD8D0BB),
        UnderRoof = Color.Hex(0x9A9484), Lamp = Color.Hex(0xFFFBE6);
    public static readonly Color Leaf = Color.Hex(0x4E8A58), BrightLeaf = Color.Hex(0x5F9B67), YellowLeaf = Color.Hex(0x6F9F58);
    public static readonly Color Amber = Color.Hex(0xC77A08), CraneYellow = Color.Hex(0xE0A82E),
        ClinicGreen = Color.Hex(0x1E8A4C), Navy = Color.Hex(0x1B3F8B);

    /// <summary>Whose ground is being built on this core; otherwise it is the user's.</summary>
    [ThreadStatic]
    private static (Color First, Color Second)? hosts;

    public static Color Club1 => hosts?.First ?? Palette.Club1;

    public static Color Club2 => hosts?.Second ?? Palette.Club2;

    public static Model BuildFor((Color First, Color Second) club, Func<Model> build)
    {
        hosts = club;
        try
        {
            return build();
        }
        finally
        {
            hosts = null;
        }
    }
}
