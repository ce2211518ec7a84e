namespace Pitchvane.Game;

/// <summary>A way into a career: shut until it is chosen, then open on the room where the work is done.</summary>
internal sealed class Door : Tile
{
    /// <summary>How much of the height lies above the floor.</summary>
    public const float FloorLine = 0.69f;

    private const float SignTop = 32, SignHeight = 48, FrameWidth = 256, FrameHeight = 480, WidestFrame = 0.6f;

    private static readonly Color frame = Color.Hex(0x3E2A1B), leaf = Color.Hex(0x7A5233),
        panel = Color.Hex(0x8B6040), shade = Color.Hex(0x6A4529);
    private static readonly Color brass = Color.Hex(0xD9B04A), shine = Color.Hex(0xF0CE72), light = Color.Hex(0xF3E6B0);
    private static readonly Font plate = Font.Head17 with { Spacing = 1 };

    private readonly Phrase sign;
    private readonly Action<Canvas> room;
    private readonly Column words;

    /// <param name="room">Paints what lies behind, from 0 to 232 across and 468 down.</param>
    public Door(Phrase sign, Phrase title, Phrase text, Action<Canvas> room, Action open) : base(open, grow: 1)
    {
        (this.sign, this.room) = (sign, room);
        Align = Align.Stretch;
        Add(new Column(grow: 1)
        {
            new Column { Grow = FloorLine, Basis = 0 },
            (words = new Column(gap: 6, padding: new Sides(8, 28, 8, 12))
            {
                new Label(title, Font.Head22, lines: 2), new Label(text, Font.Text15, lines: 0),
            })
                .With(x => (x.Grow, x.Basis) = (1 - FloorLine, 0)),
        });
    }

    protected override float Bleed => 40;

    protected override void Paint(Canvas canvas, Rect box)
    {
        words.Theme = Selected ? Theme.Paper : Theme.Night;
        var floor = box.Height * FloorLine;
        var signBox = new Rect(0, SignTop, box.Width, SignHeight);
        canvas.Fill(signBox, Palette.Ink, 4);
        if (IsHovered && !Selected) canvas.Frame(signBox, Palette.Lime, 2, 4);
        canvas.Write(Texts.Get(sign), signBox.Shrink(8), Font.Head28, Selected ? Palette.Lime : Palette.NightText, TextAlign.Centre);
        var tall = floor - signBox.Bottom - 16;
        var wide = Math.Min(box.Width, tall * WidestFrame);
        var left = (box.Width - wide) / 2;
        if (Selected) canvas.FillShape(Shape.Polygon(new(left + 12, floor), new(left + wide - 12, floor),
            new(box.Width, floor + 24), new(box.Width + 32, box.Height), new(-32, box.Height), new(0, floor + 24)), light);
        canvas.Save();
        canvas.Move(left, signBox.Bottom + 16);
        canvas.Scale(wide / FrameWidth, tall / FrameHeight);
        canvas.Fill(new(0, 0, FrameWidth, FrameHeight), frame);
        if (Selected) PaintOpen(canvas);
        else PaintShut(canvas);
        canvas.Restore();
    }

    protected override void PaintOver(Canvas canvas, Rect box) => PaintFocus(canvas, box);

    private void PaintOpen(Canvas canvas)
    {
        canvas.Save();
        canvas.Clip(new Rect(12, 12, 232, 468));
        canvas.Move(12, 12);
        room(canvas);
        canvas.Restore();
        canvas.FillShape(Shape.Svg("M12 12l44 26v468l-44-26z"), shade);
        canvas.FillShape(Shape.Svg("M18 40l30 18v150l-30-12zM18 264l30 14v150l-30-14z"), Color.Hex(0x7E5637));
        canvas.Fill(new(38, 244, 8, 26), shine, 3);
    }

    private static void PaintShut(Canvas canvas)
    {
        canvas.Fill(new(12, 12, 232, 468), leaf);
        foreach (var (x, y, height) in (ReadOnlySpan<(float, float, float)>)
            [(32, 32, 180), (140, 32, 180), (32, 280, 172), (140, 280, 172)])
        {
            canvas.Fill(new(x, y, 84, height), panel, 3);
            canvas.FillShape(Shape.Svg($"M{x} {y}h84v8H{x + 8}v{height - 8}h-8z"), shade);
        }
        canvas.Fill(new(214, 232, 14, 36), brass, 4);
        canvas.Fill(new(190, 240, 32, 8), shine, 4);
        canvas.Fill(new(68, 232, 104, 30), brass, 2);
        canvas.Write(Texts.Get("UI_Private"), new(72, 232, 96, 30), plate, frame, TextAlign.Centre);
    }
}
