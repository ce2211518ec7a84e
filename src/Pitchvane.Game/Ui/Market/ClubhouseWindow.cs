namespace Pitchvane.Game;

/// <summary>A lit window in a brick wall with a sign above it. Who stands behind it looks out.</summary>
internal sealed class ClubhouseWindow : Tile
{
    private const float brickWidth = 58, brickHeight = 20, frame = 10, sill = 20;

    private static readonly Color white = Color.Hex(0xFBF8F0), glass = Color.Hex(0xCFE3EA), shade = Color.Hex(0xD9CDB4),
        brick = Color.Hex(0xCF9C7B), mortar = Color.Hex(0xDDB59A), pale = Color.Hex(0xD8A98A), dark = Color.Hex(0xC58F6F),
        stone = Color.Hex(0xEFE6D2), street = Color.Hex(0x8C8578);

    public ClubhouseWindow(Phrase sign, Color room, Action clicked, IReadOnlyList<Element> people) : base(clicked)
    {
        Align = Align.Stretch;
        Add(new Column(gap: 4, grow: 1)
        {
            new Row(padding: (0, 14), height: 44, fill: Palette.Club1)
            {
                new Label(sign, Font.Head28).Grow(), new Icon("chevron-right", 26),
            }.In(Theme.On(Palette.Club1)).Corner(3),
            new Layers(grow: 1)
            {
                new Drawing((canvas, box) => PaintBehind(canvas, box, room)),
                new Row(align: Align.End, justify: Justify.Centre) { people }.At(left: frame, top: frame, right: frame, bottom: sill)
                    .Clip(),
                new Drawing(PaintBefore),
            },
        });
    }

    public static void PaintWall(Canvas canvas, Rect box)
    {
        PaintBricks(canvas, box);
        canvas.Fill(new(0, box.Height - 20, box.Width, 20), street);
    }

    public static void PaintBricks(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box);
        canvas.Fill(box, brick);
        for (var row = 0; row * brickHeight < box.Height; row++)
        {
            canvas.Line(0, row * brickHeight, box.Width, row * brickHeight, mortar, 2);
            for (var column = 0; (column - 1) * brickWidth < box.Width; column++)
            {
                var x = (column - row % 2 * 0.5f) * brickWidth;
                var look = (column * 7 + row * 13 + column * row * 3) % 11;
                if (look is 0 or 5)
                    canvas.Fill(new(x + 1, row * brickHeight + 1, brickWidth - 2, brickHeight - 2), look == 0 ? dark : pale);
                canvas.Line(x, row * brickHeight, x, (row + 1) * brickHeight, mortar, 2);
            }
        }
        canvas.Restore();
    }

    private static void PaintBehind(Canvas canvas, Rect box, Color room)
    {
        canvas.Fill(box, white);
        canvas.Fill(new(frame, frame, box.Width - 2 * frame, box.Height - frame), room);
    }

    /// <summary>The open half of the sash above, the sill below.</summary>
    private static void PaintBefore(Canvas canvas, Rect box)
    {
        var (inner, panes) = (box.Width - 2 * frame, (int)Math.Max(2, box.Width / 130));
        canvas.Fill(new(frame, frame, inner, 30), glass);
        for (var i = 0; i < panes; i++)
        {
            var x = frame + inner * (i + 0.3f) / panes;
            canvas.FillShape(Shape.Polygon(new(x + 26, frame), new(x + 58, frame), new(x + 32, frame + 30), new(x, frame + 30)),
                Color.White.Fade(0.5f));
            if (i > 0) canvas.Fill(new(frame + inner * i / panes - 4, frame, 8, 30), white);
        }
        canvas.Fill(new(frame, frame + 30, inner, 8), white);
        canvas.Fill(new(frame, frame + 38, inner, 3), shade);
        canvas.Fill(new(-12, box.Height - sill, box.Width + 24, 14), stone);
        canvas.Fill(new(-12, box.Height - 6, box.Width + 24, 6), Color.Hex(0xA97355));
    }
}
