namespace Pitchvane.Engine;

/// <summary>
/// The colours that a part of the screen is drawn in: paper at the office, night on match day, or a ground of its own such
/// as the band in the club's colour. What stands inside takes them over.
/// </summary>
public sealed record Theme
{
    public required Color Ground { get; init; }

    public required Color Sheet { get; init; }

    public required Color SheetAlt { get; init; }

    /// <summary>Thin lines between things.</summary>
    public required Color Rule { get; init; }

    public required Color Text { get; init; }

    public required Color Soft { get; init; }

    public required Color Faint { get; init; }

    /// <summary>Right, doubtful and wrong, each to be read on the sheet.</summary>
    public Color Good { get; init; } = Palette.Good;

    public Color Warn { get; init; } = Palette.Warn;

    public Color Bad { get; init; } = Palette.Bad;

    /// <summary>The empty part of a bar.</summary>
    public required Color Track { get; init; }

    /// <summary>Inside of fields and drop-downs, and their edge.</summary>
    public required Color Field { get; init; }

    public required Color FieldEdge { get; init; }

    /// <summary>Edge of buttons that are not filled.</summary>
    public required Color ButtonEdge { get; init; }

    /// <summary>Ground of filled buttons and of what is chosen, and the text on it.</summary>
    public required Color Strong { get; init; }

    public required Color OnStrong { get; init; }

    public static Theme Paper { get; } = new()
    {
        Ground = Palette.Paper,
        Sheet = Palette.Sheet,
        SheetAlt = Palette.SheetAlt,
        Rule = Palette.Rule,
        Text = Palette.Ink,
        Soft = Palette.InkSoft,
        Faint = Palette.InkFaint,
        Track = Color.Hex(0xE5DECD),
        Field = Color.White,
        FieldEdge = Color.Hex(0xC9C0AC),
        ButtonEdge = Palette.Ink,
        Strong = Palette.Ink,
        OnStrong = Color.White,
    };

    public static Theme Night { get; } = new()
    {
        Ground = Palette.Night,
        Sheet = Palette.NightSheet,
        SheetAlt = Color.Hex(0x0A1712),
        Rule = Palette.NightRule,
        Text = Palette.NightText,
        Soft = Palette.NightSoft,
        Faint = Palette.NightFaint,
        Good = Palette.NightGood,
        Warn = Palette.NightWarn,
        Bad = Palette.NightBad,
        Track = Color.Hex(0x2B4A3D),
        Field = Color.Hex(0x0A1712),
        FieldEdge = Color.Hex(0x4B6B5C),
        ButtonEdge = Color.Hex(0x4B6B5C),
        Strong = Palette.NightText,
        OnStrong = Palette.Ink,
    };

    /// <summary>On a colour of its own, a club's for instance: white or ink, whichever reads better.</summary>
    public static Theme On(Color ground)
    {
        var text = Palette.TextOn(ground);
        var strong = text == Color.White ? Color.White : Palette.Ink;
        var near = text == Color.White ? Night : Paper;
        return new()
        {
            Good = near.Good,
            Warn = near.Warn,
            Bad = near.Bad,
            Ground = ground,
            Sheet = Color.Lerp(ground, text, 0.06f),
            SheetAlt = Color.Lerp(ground, text, 0.1f),
            Rule = Color.Lerp(ground, text, 0.25f),
            Text = text,
            Soft = Palette.Legible(Color.Lerp(ground, text, 0.85f), ground),
            Faint = Color.Lerp(ground, text, 0.6f),
            Track = Color.Lerp(ground, text, 0.25f),
            Field = Color.Lerp(ground, text, 0.08f),
            FieldEdge = Color.Lerp(ground, text, 0.6f),
            ButtonEdge = text,
            Strong = strong,
            OnStrong = Palette.TextOn(strong),
        };
    }
}
