namespace Pitchvane.Game;

/// <summary>
/// As long as few careers are known: the scoreboard of the ground with one's own best figure, oneself beside it, and what comes next.
/// </summary>
internal sealed class OwnScoreboard : Layers
{
    /// <summary>From here on the stand has enough people.</summary>
    public const int Careers = 10;

    private const int rowsShown = 2;
    private const float row = 56, around = 356, leastPlate = 120, highestPlate = 318, beside = 560;

    private static readonly GroundCamera fromTheLawn = new(-24, 4, 70, 40, new(0, -0.2f), Beyond: 20);
    private static readonly Color board = Color.Hex(0x17382C), slat = Color.Hex(0x102A21), frame = Color.Hex(0xF1EADB),
        plate = Color.Hex(0xFBF8F0), plateShade = Color.Hex(0xE2DAC8), dark = Color.Hex(0x244A3B);

    private static Color Figures => Palette.Legible(Palette.ClubOnPaper, plate);

    /// <param name="best">One's own.</param>
    /// <param name="next">The figure that would look good there next, and how much is missing.</param>
    public OwnScoreboard(IReadOnlyList<LeaderboardEntry> entries, Func<int, string> write, Func<LeaderboardEntry, bool> isUser,
        int best, int next) : base(grow: 1)
    {
        Clips = true;
        if (MyClub is { } club)
        {
            var ground = new GroundScene(fromTheLawn);
            ground.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Evening));
            Add(ground);
        }
        else Add(new Element { Background = Color.Hex(0x5E9550) });
        var (shown, width) = (write(best), Ui.IsUpright ? Ui.Size.X - 56 : Ui.Size.X - beside);
        var room = (width - 60 - 10 * shown.Length) / shown.Sum(WidthOf);
        var high = Math.Min(room, Ui.IsUpright ? 190 : Math.Clamp(Ui.Size.Y - around - TitleBand.Tall, leastPlate, highestPlate));
        var me = new StandingFigure { Units = 700, Top = 30, Facing = -14 };
        if (DataManager.CurrentUser is { } user) me.Avatar.Show(Person.Of(user) with { Mood = Mood.Proud });
        var scores = new Column(gap: 8, padding: 20, width: width)
        {
            new Row(gap: 10, justify: Justify.Centre) { shown.Select(x => Plate(x, high)) },
            new Spacer(), entries.Take(rowsShown).Select((x, i) => Seat(x, i, write(x.Value), isUser(x))),
            entries.Count < rowsShown ? new Row(padding: (0, 18), height: row, fill: dark)
            {
                new Label(best == 0 ? "UI_NobodySeated" : "UI_FreeSeats", Font.Text15, lines: 2).Grow(),
            }.Corner(4) : null,
        };
        scores = new Column(padding: 8, fill: frame) { scores.Fill(board).In(Theme.On(board)) };
        Add(Ui.IsUpright ? me.At(left: 0, bottom: 0).Size(440, 620) : me.At(top: 20, right: 180, bottom: 0).Width(380));
        Add(scores.Corner(4).At(left: 20, top: 20));
        Add(new Column(gap: 4, padding: 18, width: 230, fill: plate)
        {
            new Label("UI_NextOnBoard").Soft(), new Text(write(next), Font.Head66, Figures) { IsName = true },
            new Bar((float)best / next, Palette.ClubOnPaper, 10),
            new Text(Texts.Get("UI_MoreToGo", write(next - best)), Font.Text17, lines: 2),
        }.Corner(4).In(Theme.Paper).At(right: 20, bottom: 20));
    }

    /// <summary>A figure hangs from two hooks; points and commas are narrow.</summary>
    private static Element Plate(char sign, float high)
    {
        var isFigure = char.IsDigit(sign);
        var font = new Font(Face.Condensed, high * (isFigure ? 0.98f : 0.6f), high);
        var ink = isFigure ? Figures : Color.White;
        return new Drawing((canvas, box) =>
        {
            if (isFigure)
            {
                canvas.Fill(box.Move(6, 8), Color.Black.Fade(0.34f), 6);
                canvas.Fill(box, plate, 6);
                canvas.Fill(new(box.Width - 14, 0, 14, box.Height), plateShade, 6);
                foreach (var x in (ReadOnlySpan<float>)[0.16f, 0.8f]) canvas.Disc(new(box.Width * x, 12), 5, board);
            }
            canvas.Write($"{sign}", new(0, 0, box.Width - (isFigure ? 12 : 0), box.Height), font, ink, TextAlign.Centre);
        }).Size(high * WidthOf(sign), high);
    }

    /// <summary>Against its height.</summary>
    private static float WidthOf(char sign) => char.IsDigit(sign) ? 0.5f : 0.16f;

    private static Row Seat(LeaderboardEntry entry, int place, string value, bool isUser)
    {
        var ground = isUser ? plate : dark;
        return new Row(gap: 14, padding: (0, 18), height: row, fill: ground)
        {
            new Text($"{place + 1}", Font.Head28), LeaderboardSeat.Face(entry, 44),
            new Text(LeaderboardSeat.NameOf(entry), Font.Bold20) { IsName = true, Grow = 1 }, new Text(value, Font.Head28.AsWritten),
        }.Corner(4).In(Theme.On(ground));
    }

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, slat);
}
