namespace Pitchvane.Game;

/// <summary>
/// A chairman at his desk, his ground in the window behind him as it stands today. Everything is drawn for a room of
/// <see cref="High"/> units, of which it shows as much as the window is wide.
/// </summary>
internal sealed class ChairmansOffice : Layers
{
    public const float High = 680;

    private const float deskTop = 610, person = 1.46f;

    private static readonly Rect window = new(38, 34, 868, 440);
    private static readonly GroundCamera camera = new(-24, 22, 118, 46, new(-0.3f, 0.2f));

    private static readonly Color paper = Color.Hex(0xE4D8BE), stripe = Color.Hex(0xDCCFB2), panel = Color.Hex(0x7A5233),
        darkPanel = Color.Hex(0x5F3F27), ledge = Color.Hex(0x94683F), frame = Color.Hex(0xF7F1E2);

    private readonly float size;
    private readonly GroundScene ground = new(camera);
    private readonly StandingFigure figure;
    private readonly Text plate = new(new Font(Face.Condensed, 28, 32, 1, Capitals: true), Palette.Ink, TextAlign.Centre) { IsName = true };

    /// <param name="height">Its own, in pixels.</param>
    public ChairmansOffice(float height)
    {
        size = height / High;
        figure = new StandingFigure { Units = (deskTop - 52) / person, Top = 52 * size, Facing = 8 };
        Clips = true;
        Add(Drawn(PaintWall));
        Add(ground.At(left: window.X * size, top: window.Y * size).Size(window.Width * size, window.Height * size));
        Add(Drawn(PaintChair));
        Add(new Element { figure.At(0, 0, 0, 0) }.At(left: 128 * size, top: 0).Size(800 * size, deskTop * size).Clip());
        Add(Drawn(PaintDesk));
        Add(plate.At(left: 330 * size, top: 618 * size).Size(368 * size, 40 * size));
    }

    public Avatar3D Chairman => figure.Avatar;

    public void Show(Club? club, string name)
    {
        ground.Show(club is null ? Rooms.Outside : GroundDay.Of(club, DateManager.gameDate, DayHour.Noon));
        plate.Value = name;
        plate.Font = plate.Font with { Size = 28 * size, LineHeight = 40 * size };
    }

    private Scenery Drawn(Action<Canvas, float> paint) => new((canvas, box) =>
    {
        canvas.Scale(size);
        paint(canvas, box.Width / size);
    });

    private static void PaintWall(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, 0, wide, High), paper);
        for (var x = 8f; x < wide; x += 64) canvas.Fill(new(x, 0, 20, 470), stripe);
        canvas.Fill(new(0, 470, wide, High), panel);
        canvas.Fill(new(0, 462, wide, 12), ledge);
        canvas.Fill(new(0, 474, wide, 4), darkPanel);
        for (var x = 20f; x < wide; x += 176)
        {
            canvas.Fill(new(x, 496, 148, 100), Color.Hex(0x6B462B));
            canvas.Fill(new(x, 496, 148, 5), darkPanel);
            canvas.Fill(new(x, 496, 5, 100), darkPanel);
        }
        canvas.Fill(new(window.X - 18, window.Y - 18, window.Width + 36, window.Height + 30), frame);
        canvas.Fill(new(window.X - 18, window.Bottom + 6, window.Width + 36, 6), Color.Hex(0xCFC3A6));
    }

    private static void PaintChair(Canvas canvas, float wide)
    {
        canvas.Fill(new(window.X + window.Width * 0.27f, window.Y, 10, window.Height), frame);
        canvas.Fill(new(window.X + window.Width * 0.73f - 10, window.Y, 10, window.Height), frame);
        canvas.Fill(window with { Height = 8 }, Color.Black.Fade(0.16f));
        canvas.Fill(new(276, 260, 390, High), Color.Hex(0x4A2118), 40);
        canvas.Fill(new(296, 280, 350, High), Color.Hex(0x63301F), 32);
        for (var i = 0; i < 4; i++) canvas.Disc(new(338 + i * 88, 306), 5, Color.Hex(0xD9B04A));
    }

    private static void PaintDesk(Canvas canvas, float wide)
    {
        canvas.Fill(new(0, deskTop, wide, High), Color.Hex(0x6B452B));
        canvas.Fill(new(0, deskTop, wide, 9), ledge);
        canvas.FillShape(Shape.Svg("M338 606H690l16 66H322z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M346 613H682l12 50H334z"), Color.Hex(0xD9B04A));
        canvas.Save();
        canvas.Move(118, 566);
        canvas.Scale(1.3f);
        canvas.StrokeShape(Shape.Svg("M56 12h8a11 11 0 0111 11v8a11 11 0 01-11 11h-8"), Color.Hex(0xFBF8F0), 7);
        canvas.FillShape(Shape.Svg("M0 0h56v52a10 10 0 01-10 10H10A10 10 0 010 52z"), Color.Hex(0xFBF8F0));
        canvas.FillShape(Shape.Svg("M40 0h16v52a10 10 0 01-10 10h-9z"), Color.Hex(0xDDD5C3));
        canvas.Restore();
        canvas.Move(766, 628);
        canvas.FillShape(Shape.Svg("M0 26l120-18 4 8L4 36z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M96 11.6l28-4 4 8-29 5zM0 26l-16 8 20 2z"), Color.Hex(0xD9B04A));
    }
}
