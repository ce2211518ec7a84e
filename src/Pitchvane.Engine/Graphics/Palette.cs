namespace Pitchvane.Engine;

/// <summary>The colours of the game: paper at the office, floodlit grass on match day, the user's club through both.</summary>
public static class Palette
{
    public static readonly Color Paper = Color.Hex(0xF2EDE1);
    public static readonly Color Sheet = Color.Hex(0xFBF8F0);
    public static readonly Color SheetAlt = Color.Hex(0xF7F2E6);
    public static readonly Color Rule = Color.Hex(0xDDD5C3);

    public static readonly Color Ink = Color.Hex(0x17201C);
    public static readonly Color InkSoft = Color.Hex(0x5C665F);
    public static readonly Color InkFaint = Color.Hex(0x7C857C);

    public static readonly Color Pitch = Color.Hex(0x1D6B49);
    public static readonly Color PitchDeep = Color.Hex(0x0E2A20);
    public static readonly Color Night = Color.Hex(0x0B1F18);
    public static readonly Color NightSheet = Color.Hex(0x10291F);
    public static readonly Color NightRule = Color.Hex(0x234236);
    public static readonly Color NightText = Color.Hex(0xEAF1EC);
    public static readonly Color NightSoft = Color.Hex(0xA9BDB2);
    public static readonly Color NightFaint = Color.Hex(0x7E978A);

    public static readonly Color NightGood = Color.Hex(0x5FCB6E);
    public static readonly Color NightWarn = Color.Hex(0xE39A2B);
    public static readonly Color NightBad = Color.Hex(0xFF7A68);

    /// <summary>The one main action of a screen, and goals.</summary>
    public static readonly Color Lime = Color.Hex(0xC9E265);

    public static readonly Color Good = Color.Hex(0x1A7A43);
    public static readonly Color Warn = Color.Hex(0xC77A08);
    public static readonly Color Bad = Color.Hex(0xB5281E);

    /// <summary>The two colours of the user's club.</summary>
    public static Color Club1 { get; set; } = Color.Hex(0x8E1B2E);

    public static Color Club2 { get; set; } = Color.Hex(0xF3C13A);

    /// <summary>White or ink, whichever reads better on the ground.</summary>
    public static Color TextOn(Color ground) => ground.Contrast(Color.White) >= ground.Contrast(Ink) ? Color.White : Ink;

    /// <summary>The colour, as much darker or lighter as small words in it need on the ground.</summary>
    public static Color Legible(Color color, Color ground)
    {
        var words = color;
        for (var step = 1; words.Contrast(ground) < 4.5f && step <= 10; step++) words = Color.Lerp(color, TextOn(ground), step / 10f);
        return words;
    }

    /// <summary>A club's colour this close to the paper needs a thin ink edge.</summary>
    public static bool NeedsEdge(Color club) => IsLostOn(Paper, club);

    /// <summary>A club's colour, where it has to stand out from its ground: a white club's marks are of ink.</summary>
    public static Color StandOut(Color club, Color ground) => IsLostOn(ground, club) ? TextOn(ground) : club;

    public static Color ClubOnPaper => StandOut(Club1, Paper);

    private static bool IsLostOn(Color ground, Color club) => club.Contrast(ground) < 1.5f;
}
