using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// What lies behind men who are seen from the lawn: the stand behind the goal as it is built where the match is played, in the light
/// of that hour, with whoever has come. Where none stands they lean on the rail.
/// </summary>
internal sealed class CloseGround : IDisposable
{
    /// <summary>Half a head against the height of a row.</summary>
    private const float head = 0.24f, personHigh = 1.75f, railHigh = 0.55f, boardsAt = 55.4f;

    /// <summary>So many fill all that is seen of a rail.</summary>
    private const int crowdAtRail = 500;

    private static readonly Color night = Color.Hex(0x07140F);

    private readonly GroundDay day, empty;
    private readonly HourLight light;
    private readonly ClipLight grass;
    private readonly StandKind? stand;
    private readonly Sponsor[] sponsors;
    private readonly Dictionary<(bool AreGlad, float Step), CrowdRows> people = [];

    public CloseGround(GroundDay day)
    {
        (this.day, empty) = (day, day with { Seats = default, IsMatchOn = false });
        (light, grass) = (HourLight.Of(day.Hour, day.Weather), new(day));
        stand = ClipStands.BehindUpperGoal(day);
        sponsors = ClipBoards.SponsorsAt(day.Plan);
    }

    /// <summary>How much of the stage: an upright window also sees what is above it, and the lawn at our feet.</summary>
    public Rect Seen { get; set; } = new(0, 0, LawnCamera.Wide, LawnCamera.High);

    private static float Tall => Ui.IsUpright ? 1.6f : 1;

    public void Dispose()
    {
        foreach (var rows in people.Values) rows.Dispose();
        people.Clear();
    }

    /// <summary>Its picture takes a while, so it is ordered before anybody scores.</summary>
    public static void Prepare(GroundDay day) => Find(day with { Seats = default, IsMatchOn = false }, isUrgent: false);

    /// <param name="zoom">How much nearer than from the other end of the pitch.</param>
    /// <param name="joy">From 0, when everybody waits, to 1.</param>
    public void Paint(Canvas canvas, LawnCamera eye, float zoom, float time, float joy)
    {
        canvas.Save();
        canvas.Move(0, Seen.Y);
        Skies.Paint(canvas, Seen with { Y = 0 }, light, eye.Horizon - Seen.Y);
        canvas.Restore();
        if (Find(empty, isUrgent: true) is { } picture)
        {
            var high = LawnCamera.High * Tall * zoom;
            var place = new Rect(LawnCamera.Wide / 2 * (1 - zoom), eye.Horizon - picture.Horizon * high, LawnCamera.Wide * zoom, high);
            canvas.Draw(picture.Picture, place);
            PaintPeople(canvas, picture, place, time, joy);
            canvas.Fill(Seen with { Height = eye.Horizon - Seen.Y + 4 }, night.Fade(Dimness * float.Lerp(1, 0.7f, joy)));
            PaintBoards(canvas, picture, place);
            PaintLawn(canvas, eye, eye.Reach(Y(picture, place, new(boardsAt, 0, 0))));
        }
        else PaintLawn(canvas, eye, ahead: 70);
    }

    /// <summary>Whoever plays stands out from the stand behind him.</summary>
    private float Dimness => light.IsDark ? 0.5f : stand is { Roof: not StandRoof.None } ? 0.36f : stand is null ? 0 : 0.24f;

    private static GroundPhotograph? Find(GroundDay day, bool isUrgent) => GroundAlbum.Find(day,
        GroundCamera.BehindGoal(Tall), (int)(LawnCamera.Wide * Ui.PixelScale), (int)(LawnCamera.High * Tall * Ui.PixelScale), () => { },
        isUrgent);

    private void PaintPeople(Canvas canvas, GroundPhotograph picture, Rect place, float time, float joy)
    {
        var front = StadiumTier.Of(day.Plan.Tier).HalfLength;
        if (stand is null)
        {
            var (feet, step) = (At(front, 0), At(front, 0) - At(front, personHigh));
            Rows(step, feet - 2 * step, At(front, railHigh)); // a row begins as high as its people leap
            return;
        }
        foreach (var deck in stand.Decks.Reverse())
        {
            var (top, foot) = (At(front + deck.Back, deck.Top + personHigh), At(front + deck.Front, deck.Foot));
            Rows((foot - top) / (deck.Rows + 1), top, foot);
        }

        float At(float x, float y) => Y(picture, place, new(x, y, 0));

        void Rows(float step, float top, float foot)
        {
            if (step <= 0) return;
            var box = new Rect(0, Math.Max(Seen.Y, top), LawnCamera.Wide, foot - Math.Max(Seen.Y, top));
            if (!people.TryGetValue((joy > 0, step), out var rows))
                people[(joy > 0, step)] = rows = new(MatchKits.Home, joy > 0 ? ClipTerrace.Mood.Glad : ClipTerrace.Mood.Waits, head * step,
                    light.IsDark ? 0.3f : stand?.Roof > StandRoof.None ? 0.22f : 0.05f, Full);
            rows.Paint(canvas, box, step, time, joy);
        }
    }

    /// <summary>How far down the stage something of the ground is seen.</summary>
    private static float Y(GroundPhotograph picture, Rect place, Vector3 thing) =>
        place.Y + (picture.Find(thing)?.Y ?? 0) * place.Height;

    private void PaintBoards(Canvas canvas, GroundPhotograph picture, Rect place)
    {
        const float first = -34.3f, length = 8.6f, gap = 0.3f;
        for (var i = 0; i < 8 && sponsors.Length > 0; i++)
        {
            var z = first + i * length;
            if (picture.Find(new(boardsAt, 1, z)) is not { } a || picture.Find(new(boardsAt, 0, z + length - gap)) is not { } b) continue;
            var (from, to) = (Vector2.Min(a, b), Vector2.Max(a, b));
            var board = new Rect(place.X + from.X * place.Width, place.Y + from.Y * place.Height, (to.X - from.X) * place.Width,
                (to.Y - from.Y) * place.Height);
            var sponsor = sponsors[i % sponsors.Length];
            canvas.Fill(board, Utils.HexToColor(sponsor.colour1));
            var font = Font.Head17 with { Size = 0.7f * board.Height, LineHeight = board.Height };
            canvas.Write(sponsor.name, board, font, Utils.HexToColor(sponsor.colour2), TextAlign.Centre);
        }
    }

    /// <summary>How many of the seats there somebody has bought.</summary>
    private float Full => Math.Clamp(day.Seats.Sold / (float)Math.Max(1, stand is null ? crowdAtRail : day.Seats.All), 0.05f, 1);

    /// <summary>Mown stripes that run to the horizon.</summary>
    private void PaintLawn(Canvas canvas, LawnCamera eye, float ahead)
    {
        const float near = 1.5f, wide = 5.5f;
        var far = eye.At(0, ahead).Y;
        canvas.Fill(new(0, far, LawnCamera.Wide, Seen.Bottom - far), grass.Dark);
        for (var i = -14; i < 14; i += 2)
        {
            var (left, right) = (i * wide, (i + 1) * wide);
            var stripe = Shape.Polygon(eye.At(left, near), eye.At(right, near), eye.At(right, ahead), eye.At(left, ahead));
            canvas.FillShape(stripe, grass.Middle);
        }
    }
}
