namespace Pitchvane.Game;

/// <summary>The letter on top of the pile.</summary>
internal sealed class LetterSheet : Column
{
    private const int sheetsBelow = 2;
    private const float aside = 8, below = 7;

    private static readonly Color paper = Color.Hex(0xFFFDF8), edge = Color.Hex(0xCFC5AE);
    private static readonly Color[] pile = [Color.Hex(0xF0E9D9), Palette.SheetAlt];

    public LetterSheet() => Theme = Theme.Paper;

    protected override float Bleed => sheetsBelow * aside + 1;

    protected override void Paint(Canvas canvas, Rect box)
    {
        for (var i = sheetsBelow; i > 0; i--) PaintSheet(canvas, box.Move(i * aside, i * below), pile[sheetsBelow - i]);
        PaintSheet(canvas, box, paper);
    }

    private static void PaintSheet(Canvas canvas, Rect box, Color colour)
    {
        canvas.Fill(box, colour, 3);
        canvas.Frame(box, edge, 1, 3);
    }
}
