namespace Pitchvane.Game;

/// <summary>A poster on a brick wall: a sign on a coloured ground, and below it what stands in the braces.</summary>
internal sealed class Poster : Column
{
    private static readonly Color brick = Color.Hex(0x9A5A44), mortar = Color.Hex(0x84493A), sheet = Color.Hex(0xFFFDF7);

    private readonly Column words = new(gap: 6, padding: 14, align: Align.Centre);

    public Poster(IconName icon, Color colour, float turn)
    {
        (Background, Turn) = (sheet, turn);
        base.Add(new Row(justify: Justify.Centre, grow: 1, fill: colour) { new Icon(icon, Ui.IsLow ? 52 : 84, Color.White) });
        base.Add(words);
    }

    public override void Add(Element? child) => words.Add(child);

    public static Scenery Wall() => new((canvas, box) =>
    {
        canvas.Fill(box, mortar);
        for (var row = 0; row * 20 < box.Height; row++)
            for (var x = row % 2 * -28f; x < box.Width; x += 56) canvas.Fill(new(x + 1, row * 20 + 1, 54, 18), brick);
    });
}
