using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Two people of a club under a lamp, the ground at dusk in the window behind them. They lean on a table, each with a hand on the
/// place of the ribbon that he speaks of, or towards it.
/// </summary>
internal sealed class EveningRoom : Layers
{
    private const float hair = 14, drawnFor = 326, largest = 1.4f, narrowest = 850, body = 1.08f, seen = 480;
    private const float sleeve = 115, reach = 345, armsLength = 278;

    private static readonly Color wood = Color.Hex(0x6B452B), darkWood = Color.Hex(0x4A2F1D), dark = Color.Hex(0x1B0F08);

    private static readonly GroundCamera camera = new(8, 15, 112, 44, new(0, 0.14f));

    private static readonly float[] alone = [0.5f], inTheMiddle = [0.35f, 0.67f], nearTheEdges = [0.28f, 0.72f];

    private readonly float tableTop, size, width;
    private readonly Sitter[] people;

    /// <param name="sitters">From left to right, with the parts of the window's width that they point at.</param>
    public EveningRoom(Club club, float tableTop, float width, params (Person Who, float PointsAt)[] sitters)
    {
        (this.tableTop, this.width) = (tableTop, width);
        size = new[] { (tableTop - hair) / drawnFor, width / narrowest, largest }.Min();
        var seats = sitters.Length == 1 ? alone : Ui.IsUpright ? nearTheEdges : inTheMiddle;
        people = [.. sitters.Zip(seats, (x, seat) => new Sitter(x.Who, Seat(x.PointsAt, seat), x.PointsAt * width, size * body))];
        var ground = new GroundScene(camera);
        ground.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Evening));
        Add(new Layers { ground, new Drawing(PaintWindow) }.At(left: 0, top: 0, right: 0).Height(tableTop).Clip());
    }

    /// <summary>Where each has his head, and how much room it takes to both sides.</summary>
    public IReadOnlyList<float> Heads => [.. people.Select(x => x.Middle)];

    public float HalfHead => 100 * size;

    /// <summary>The hands lie upon what lies on the table: add it above everything else.</summary>
    public Element People => new Drawing((canvas, _) => Array.ForEach(people, x => x.Paint(canvas, tableTop, width)));

    protected override void Left() => Array.ForEach(people, x => x.Dispose());

    /// <summary>
    /// Near what he speaks of, but never on somebody else's side of the room. Whoever would sit right behind it moves on, so that his arm
    /// has room.
    /// </summary>
    private float Seat(float pointsAt, float middle)
    {
        var (place, least, most) = (pointsAt * width, (middle - 0.07f) * width, (middle + 0.07f) * width);
        var seat = Math.Clamp(place - 280 * size, least, most);
        if (Math.Abs(place - seat) >= armsLength * size) return seat;
        var isToRight = place < least || place <= most && middle >= 0.5f;
        return Math.Clamp(place + (isToRight ? 1 : -1) * armsLength * size, 0.2f * width, 0.8f * width);
    }

    private void PaintWindow(Canvas canvas, Rect box)
    {
        var (w, h) = (box.Width, box.Height);
        canvas.Fill(new(0, 0, w, 22), darkWood);
        canvas.Fill(new(0, 22, w, 5), Color.Hex(0x32200F));
        for (var post = 0; post < 5; post++)
        {
            var x = post * (w - 18) / 4 - 3;
            canvas.Fill(new(x, 22, 24, h), wood);
            canvas.Fill(new(x + 17, 22, 7, h), darkWood);
        }
        canvas.Fill(new(0, h - 26, w, 26), wood);
        canvas.Fill(new(0, h - 30, w, 6), Color.Hex(0x94683F));
        foreach (var (near, far, edge) in new[] { (w / 2 - 160, 150f, 0f), (w / 2 + 160, w - 150, w) })
            canvas.FillShape(Shape.Polygon(new Vector2(edge, 0), new(near, 0), new(far, h), new(edge, h)), dark.Fade(0.36f));
        canvas.Move(w / 2 - 100, 0);
        canvas.FillShape(Shape.Svg("M97 0h6v10h-6z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M70 10h60l36 30H34z"), Color.Hex(0x1F5A43));
        canvas.FillShape(Shape.Svg("M112 10h18l36 30h-34z"), Color.Hex(0x174534));
        canvas.FillShape(Shape.Svg("M34 40h132v5H34z"), Color.Hex(0xD9B04A));
        canvas.FillShape(Shape.Svg("M76 45h48q-4 11-24 11t-24-11z"), Color.Hex(0xFFF3CC));
    }

    /// <summary>One of the two: which arm he stretches out, and how far, follows from where he points.</summary>
    private sealed class Sitter : IDisposable
    {
        private const float nearest = 160, furthest = 240, finger = 91, resting = 215;

        private readonly float size;
        private readonly bool toRight;
        private readonly Person who;
        private readonly Pose pose;
        private PosedFigure? figure;

        public Sitter(Person who, float middle, float pointsAt, float size)
        {
            (this.who, Middle, this.size, toRight) = (who, middle, size, pointsAt >= middle);
            var far = Math.Abs(pointsAt - middle) / size - finger;
            var reaches = far is > nearest and < furthest; // or else his hand lies before the ribbon, and on no wrong place
            var pointing = ArmPose.To(new(reaches ? far : resting, reaches ? 326 : 270, 110), new(0.5f, 0.3f, -0.6f),
                new(0.55f, 0.6f, 0.5f), new(-0.2f, 0.9f, 0.1f), reaches ? HandShape.Pointing : HandShape.Flat);
            var behind = Gestures.Waits.Left;
            var way = toRight ? 1 : -1;
            pose = new Pose
            {
                Left = toRight ? behind : pointing,
                Right = toRight ? pointing : behind,
                Turn = 12 * way,
                Lean = 2 * way,
                Head = new(Turn: 8 * way, Tilt: 2, Nod: 2),
            };
        }

        public float Middle { get; }

        /// <summary>He sits behind the table; upon it lies no more of him than his arm.</summary>
        public void Paint(Canvas canvas, float tableTop, float width)
        {
            var arm = Middle + (toRight ? sleeve : -reach) * size;
            canvas.Save();
            canvas.Clip(Shape.Svg(FormattableString.Invariant(
                $"M0 0H{width:0}V{tableTop:0}H0zM{arm:0} {tableTop:0}h{(reach - sleeve) * size:0}v130h{(sleeve - reach) * size:0}z")));
            (figure ??= new(who, pose, size, seen)).Paint(canvas, new(Middle, hair));
            canvas.Restore();
        }

        public void Dispose()
        {
            figure?.Dispose();
            figure = null;
        }
    }
}
