namespace Pitchvane.Game;

/// <summary>A scout beside his packed bag, who says what he thinks of the task.</summary>
internal sealed class ScoutWithBag : Layers
{
    private static readonly Color wall = Color.Hex(0xC9B48C), light = Color.Hex(0xD5C296),
        floor = Color.Hex(0x6E4B2E), skirting = Color.Hex(0x54371F);

    private readonly StandingFigure figure = new() { Facing = -12, Top = 8 };
    private readonly Text words = new(Ui.IsLow || DealRoom.IsTall ? Font.Text17 : Font.Text20, lines: 0);

    public ScoutWithBag(Staff scout)
    {
        Clips = true;
        figure.Avatar.Show(Person.Of(scout).Before(wall));
        Add(new Scenery(PaintRoom));
        Add(DealRoom.IsTall ? figure.At(left: 0, top: 16, bottom: 0).Width(Length.Part(0.5f))
            : figure.At(left: Length.Part(0.12f), top: Length.Part(0.28f), right: 0, bottom: 0));
        var speech = new Bubble(DealRoom.IsTall ? BubbleTip.Left : BubbleTip.Below, at: 0.55f) { words };
        Add(DealRoom.IsTall ? speech.At(left: Length.Part(0.5f), top: 24, right: 20) : speech.At(left: 24, top: 24, right: 24));
    }

    public void Say(string what)
    {
        if (words.Value == what) return;
        words.Value = what;
        figure.Avatar.PlayAnimation(Motions.For(what));
        Countdown.Start(2, () => figure.Avatar.PlayAnimation(Avatar3D.AvatarAnimation.Silent1));
    }

    private static void PaintRoom(Canvas canvas, Rect box)
    {
        var (w, h) = (box.Width, box.Height);
        canvas.Fill(box, wall);
        canvas.FillShape(Shape.Polygon(new(w * 0.3f, 0), new(w * 0.78f, 0), new(w * 0.35f, h), new(0, h), new(0, h * 0.52f)), light);
        canvas.Fill(new(0, h - 120, w, 120), floor);
        canvas.Fill(new(0, h - 120, w, 10), skirting);
        canvas.Move(16, h - 192);
        PaintBag(canvas, Palette.ClubOnPaper, Palette.Club2);
    }

    private static void PaintBag(Canvas canvas, Color leather, Color mark)
    {
        var shade = Color.Lerp(leather, Palette.Ink, 0.35f);
        canvas.StrokeShape(Shape.Svg("M36 0v-16q0-9 9-9h34q9 0 9 9v16"), Color.Hex(0x3A2A1C), 8);
        canvas.Fill(new(0, 0, 124, 176), leather, 8);
        canvas.Fill(new(96, 0, 28, 176), shade, 6);
        canvas.Fill(new(18, 0, 12, 176), Color.Hex(0xE2B23A));
        canvas.Fill(new(94, 0, 12, 176), Color.Hex(0xB98C2C));
        canvas.Disc(new(62, 84), 20, mark);
        canvas.Disc(new(62, 84), 11, Palette.Sheet);
    }
}
