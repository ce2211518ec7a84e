namespace Pitchvane.Engine;

/// <summary>The cuts that the game sets its texts in.</summary>
public enum Face { Regular, Medium, Bold, Narrow, NarrowBold, Condensed, Serif, SerifBold }

/// <summary>
/// How a text is set. Text15 is the running text; Head fonts are condensed capitals for titles, clubs and scores.
/// </summary>
/// <param name="Tabular">Figures are all of one width, for columns and clocks.</param>
public sealed record Font(Face Face, float Size, float LineHeight, float Spacing = 0, bool Capitals = false, bool Tabular = true)
{
    private static readonly float[] sizes = [12, 14, 15, 17, 20, 22, 28, 34, 38, 48, 66];

    public static readonly Font Text12 = new(Face.Medium, 12, 16);
    public static readonly Font Text14 = new(Face.Medium, 14, 18);
    public static readonly Font Text15 = new(Face.Medium, 15, 20);
    public static readonly Font Text17 = new(Face.Medium, 17, 22);
    public static readonly Font Text20 = new(Face.Medium, 20, 28);
    public static readonly Font Bold12 = Text12.Bold;
    public static readonly Font Bold14 = Text14.Bold;
    public static readonly Font Bold15 = Text15.Bold;
    public static readonly Font Bold17 = Text17.Bold;
    public static readonly Font Bold20 = Text20.Bold;

    /// <summary>Small spaced capitals over a figure or a group of things.</summary>
    public static readonly Font Caption = new(Face.Bold, 12, 16, 0.84f, Capitals: true);

    public static readonly Font Head12 = Head(12, 14);
    public static readonly Font Head14 = Head(14, 16);
    public static readonly Font Head15 = Head(15, 18);
    public static readonly Font Head17 = Head(17, 20);
    public static readonly Font Head20 = Head(20, 22);
    public static readonly Font Head22 = Head(22, 24);
    public static readonly Font Head28 = Head(28, 30);
    public static readonly Font Head34 = Head(34, 36);
    public static readonly Font Head38 = Head(38, 40);
    public static readonly Font Head66 = Head(66, 60);

    /// <summary>For newspapers and signatures.</summary>
    public static readonly Font Serif17 = new(Face.Serif, 17, 26);
    public static readonly Font Serif22 = new(Face.Serif, 22, 30);

    public Font Light => this with { Face = Face.Regular };

    public Font Bold => this with { Face = Face is Face.Serif or Face.SerifBold ? Face.SerifBold : Face.Bold };

    /// <summary>A condensed figure or word as it is written: neither capitals nor spacing.</summary>
    public Font AsWritten => this with { Capitals = false, Spacing = 0 };

    /// <summary>Figures of one width, for a score or a clock that must not jump about.</summary>
    public Font Counting => this with { Capitals = false, Spacing = 0, Tabular = true };

    /// <summary>One step down, for a text that does not fit; the smallest stays.</summary>
    public Font Smaller
    {
        get
        {
            var step = Array.FindLastIndex(sizes, x => x < Size);
            return step < 0 ? this : this with { Size = sizes[step], Spacing = Spacing * sizes[step] / Size };
        }
    }

    /// <summary>As tall, but less wide, for a text that does not fit; the condensed stay.</summary>
    public Font Narrower => Face switch
    {
        Face.Regular or Face.Medium => this with { Face = Face.Narrow, Spacing = 0 },
        Face.Bold => this with { Face = Face.NarrowBold, Spacing = 0 },
        _ => this,
    };

    private static Font Head(float size, float lineHeight) =>
        new(Face.Condensed, size, lineHeight, size * 0.02f, Capitals: true, Tabular: false);
}
