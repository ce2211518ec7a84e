using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A room of the club's own museum: a papered wall and a wooden floor.</summary>
internal sealed class Gallery(Phrase title, Action back, IEnumerable<Element> actions) : Page(title, back, actions: actions, gap: 24)
{
    private const float Floor = 88;

    private static readonly Color wall = Color.Hex(0x5E1220), paper = Color.Hex(0x6B1828),
        skirting = Color.Hex(0x3B0A13), joint = Color.Hex(0x94683F);
    private static readonly Color[] boards = [Color.Hex(0x7E5532), Color.Hex(0x8A5F39), Color.Hex(0x8A5F39)];

    /// <summary>Where the exhibits move past, there is only wall.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        var floor = box.Height - (Ui.IsUpright ? 0 : Floor);
        canvas.Fill(box, wall);
        for (var x = 0f; x < box.Width; x += 96) canvas.Fill(new(x, 0, 48, floor), paper);
        if (Ui.IsUpright) return;
        canvas.Fill(new(0, floor - 16, box.Width, 16), skirting);
        canvas.Fill(new(0, floor, box.Width, Floor), joint);
        canvas.Save();
        canvas.Clip(box);
        for (var row = 0; row * 28 < Floor; row++)
            for (var (x, i) = (row * 52f - 124, row); x < box.Width; x += 124, i++)
                canvas.Fill(new(x, floor + row * 28, 122, 26), boards[i % boards.Length]);
        canvas.Restore();
    }
}

/// <summary>A portrait in its golden frame, with a lamp above it.</summary>
internal sealed class PictureFrame : Layers
{
    private const float lamp = 16, rim = 9, edge = 14;

    private static readonly Color gold = Color.Hex(0xE0A82E), shade = Color.Hex(0xB07A16), canvasColour = Color.Hex(0x3F5B4A);

    public PictureFrame(Element face)
    {
        Padding = new(edge, lamp + edge, edge, edge);
        Add(new Layers(padding: new Sides(Top: 14)) { face }.Clip());
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var frame = new Rect(0, lamp, box.Width, box.Height - lamp);
        canvas.Fill(new(box.Width / 2 - 3, 4, 6, lamp), shade);
        canvas.Fill(new(box.Width * 0.3f, 0, box.Width * 0.4f, 7), gold);
        canvas.Fill(frame, gold);
        canvas.FillShape(Shape.Polygon(new Vector2(frame.Right, frame.Y), new(frame.Right, frame.Bottom), new(0, frame.Bottom)), shade);
        canvas.Fill(Inset(frame, rim), Palette.Sheet);
        canvas.Fill(Inset(frame, edge), canvasColour);
    }

    private static Rect Inset(Rect box, float by) => new(box.X + by, box.Y + by, box.Width - 2 * by, box.Height - 2 * by);
}

/// <summary>What an exhibit stands on, with the words about it. It reaches down to the floor.</summary>
internal sealed class Pedestal : Column
{
    private const float slab = 8, foot = 8;

    private static readonly Color wood = Color.Hex(0x5C3C22);

    public Pedestal(float gap) : base(gap: gap, padding: new Sides(10, slab + 10, 10, foot + 10), grow: 1) => Theme = Theme.Paper;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.SheetAlt);
        canvas.Fill(new(box.Width - 5, 0, 5, box.Height), Palette.Rule);
        canvas.Fill(new(0, 0, box.Width, slab), Palette.Sheet);
        canvas.Fill(new(0, slab, box.Width, 1), Palette.Rule);
        canvas.Fill(new(0, box.Height - foot, box.Width, foot), wood);
    }
}
