namespace Pitchvane.Game;

/// <summary>What the tables and rooms of a deal are made of.</summary>
internal static class DealRoom
{
    public static readonly Color Top = Color.Hex(0x6B452B), Deep = Color.Hex(0x4A2F1C), Frame = Color.Hex(0xF7F1E2),
        Sill = Color.Hex(0xCFC3A6);

    private static readonly Color edge = Color.Hex(0x94683F), groove = Color.Hex(0x3A2414), panel = Color.Hex(0xE7E0CF);

    /// <summary>A window with room for everything one below the other; a low and narrow one has none.</summary>
    public static bool IsTall => Ui.IsUpright && Ui.Size.Y >= 1000;

    /// <summary>Too little width for a note beside a man.</summary>
    public static bool IsNarrow => Ui.Size.X < 1100;

    /// <summary>The far half of a table: its edge, its top, and where the near half begins.</summary>
    public static void PaintTable(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Top);
        canvas.Fill(box with { Height = 9 }, edge);
        canvas.Fill(new(0, box.Height - 5, box.Width, 5), groove);
    }

    /// <summary>Papered above, panelled below.</summary>
    public static void PaintWall(Canvas canvas, Rect box, Color paper)
    {
        var stripe = Color.Lerp(paper, Palette.Ink, 0.08f);
        canvas.Fill(box, paper);
        for (var x = 8f; x < box.Width; x += 64) canvas.Fill(new(x, 0, 20, box.Height), stripe);
        canvas.Fill(new(0, box.Height - 46, box.Width, 46), panel);
        canvas.Fill(new(0, box.Height - 52, box.Width, 10), Frame);
        canvas.Fill(new(0, box.Height - 42, box.Width, 4), Sill);
    }
}
